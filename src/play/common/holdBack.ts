import { type Button, clock, type Sprite, stage, type TapEvent, View } from '../../engine'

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

/** Ms that a button rests in sight when its meaning has changed. */
const REST = 1000
/** What the next tap means, by the first of the buttons that take turns in one place. */
const meanings = new WeakMap<Sprite, unknown>()
/** Those that were pressed last, until the player turns to something else beside them. */
let pressed: Sprite[] = []
const press = (buttons: Sprite[]) => (pressed = buttons)
stage.on('press', meanings, ({ target }: TapEvent) => {
  const isElse = !pressed.some(button => button.contains(target) || target.contains(button))
  if (isElse && !isCovered(pressed)) pressed = []
})

/**
 * Lets a button rest when a tap has changed what the next one costs, or means: an impatient thumb doesn't know yet.
 * It wakes when nothing has lain over it for a second, or when the player turns to something else, such as another hero.
 * To be called in `draw()`; buttons that take turns in one place are named together.
 */
export function holdChanged(meaning: unknown, ...buttons: Sprite[]): void {
  const [first] = buttons
  if (!meanings.has(first)) for (const button of buttons) button.on('press', meanings, press, [buttons])
  else if (meanings.get(first) !== meaning) rest(buttons, clock.now)
  meanings.set(first, meaning)
}

function rest(buttons: Sprite[], since: number) {
  const last = isCovered(buttons) ? clock.now : since,
    disabled = pressed.some(({ onStage }) => onStage) && clock.now - last < REST
  for (const button of buttons) button.disabled = disabled
  if (disabled) clock.nextFrame(buttons[0], rest, [buttons, last])
}

/** Whether something lies over what the buttons' own screen shows of them. */
const isCovered = (buttons: Sprite[]) => buttons.some(button => isOut(button) && !stage.input.reaches(button))
const isOut = (node: Sprite | null): boolean => !node || node instanceof View || (node.visible && isOut(node.parent))
