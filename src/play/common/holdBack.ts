import { type Button, clock, type Sprite } from '../../engine'
import { Managers } from '../Managers'

/**
 * Lets a button rest for some seconds, which it counts down behind its caption: "出售(3)". To be called when its popup has opened,
 * with 0 seconds too: the rest ends with the popup, whichever way that closes.
 * @param ready its caption afterwards, if that is another one
 */
export function holdBack(button: Button, caption: string, seconds: number, ready = caption): void {
  const left = button.onStage ? seconds : 0
  clock.clear(button, holdBack)
  button.disabled = left > 0
  button.label = left > 0 ? `${caption}(${left})` : ready
  if (left > 0) clock.once(1000, button, holdBack, [button, caption, left - 1, ready])
}

/** Ms that a button rests when its meaning has changed, and ms for which a tap counts as the one that has changed it. */
const REST = 1000,
  RECENT = 2000
const uses = new WeakMap<Sprite, { meaning: unknown; tapped: number }>()

/**
 * Lets a button rest for a second when the last tap has changed what the next one costs, or means: an impatient thumb doesn't know yet.
 * To be called in `draw()`; buttons that take turns in one place are named together.
 */
export function holdChanged(meaning: unknown, ...buttons: Sprite[]): void {
  let use = uses.get(buttons[0])
  if (!use) {
    const first = (use = { meaning, tapped: -Infinity })
    uses.set(buttons[0], first)
    for (const button of buttons) button.on('click', first, () => (first.tapped = clock.now))
  }
  if (use.meaning === meaning) return
  use.meaning = meaning
  if (clock.now - use.tapped > RECENT) return
  const rest = (disabled: boolean) => {
    for (const button of buttons) button.disabled = disabled
  }
  rest(true)
  // rewards hide the change until they close
  const { comRwdMan } = Managers
  if (comRwdMan.isOpen) comRwdMan.uiView.once('undisplay', use, () => clock.once(REST, use, rest, [false]))
  else clock.once(REST, use, rest, [false])
}
