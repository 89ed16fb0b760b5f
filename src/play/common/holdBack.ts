import { type Button, clock } from '../../engine'

/**
 * Lets a button rest for some seconds, which it counts down behind its caption: "出售(3)". To be called when its popup has opened,
 * with 0 seconds too: the rest ends with the popup, whichever way that closes.
 */
export function holdBack(button: Button, caption: string, seconds: number): void {
  const left = button.onStage ? seconds : 0
  clock.clear(button, holdBack)
  button.disabled = left > 0
  button.label = left > 0 ? `${caption}(${left})` : caption
  if (left > 0) clock.once(1000, button, holdBack, [button, caption, left - 1])
}
