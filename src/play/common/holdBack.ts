import { type Button, clock, FINGER, type Sprite, stage, type TapEvent } from '../../engine'
import { screenOf } from '../guide/control'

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
/** The one of them that was pressed last, until the player turns to something else beside it, and where. */
let last: Sprite | undefined, at: TapEvent
const press = (event: TapEvent) => {
  last = event.target
  at = event
}
stage.on('press', meanings, ({ target, stageX, stageY }: TapEvent) => {
  if (!last || target.contains(last) || isCovered(last)) return
  // who taps on ends what lies between one result and the next
  if (Math.hypot(stageX - at.stageX, stageY - at.stageY) >= FINGER) last = undefined
})
// the rows that it brings into sight are others, and nobody has tapped for them
stage.on('letGo', meanings, () => {
  if (stage.input.isScrolling) last = undefined
})

/**
 * Lets a button rest when a tap has changed what the next one costs, or means: an impatient thumb doesn't know yet.
 * It wakes when nothing has lain over it for a second, or when the player turns to something else, such as another hero.
 * To be called in `draw()`; buttons that take turns in one place are named together.
 */
export function holdChanged(meaning: unknown, ...buttons: Sprite[]): void {
  const [first] = buttons
  if (!meanings.has(first)) for (const button of buttons) button.on('press', meanings, press)
  else if (meanings.get(first) !== meaning) rest(buttons, clock.now)
  meanings.set(first, meaning)
}

/** The same for the button of a row whose place another one may take: it rests only for the finger that has pressed it there. */
export function holdMoved(meaning: unknown, button: Sprite): void {
  if (last !== button && meanings.has(button)) meanings.set(button, meaning)
  holdChanged(meaning, button)
}

/** Counts a tap where a button is still to appear as one on the button; with any other the player turns to something else. */
export function pressAhead(button: Sprite, event: TapEvent): void {
  const { x, y } = button.stageToLocal(event.stageX, event.stageY)
  last = x >= 0 && y >= 0 && x < button.width && y < button.height ? button : undefined
  at = event
}

function rest(buttons: Sprite[], since: number) {
  // a press on another screen says nothing of this one
  const isOwn = !!last?.onStage && screenOf(last) === screenOf(buttons[0]),
    seen = isOwn && isCovered(last!) ? clock.now : since,
    resting = isOwn && clock.now - seen < REST
  for (const button of buttons) button.resting = resting
  if (resting) clock.nextFrame(buttons[0], rest, [buttons, seen])
}

/** Whether another screen has come to lie over the one in which a button stands. */
function isCovered(button: Sprite): boolean {
  if (!button.onStage) return false
  const screen = screenOf(button)!,
    { x, y } = screen.localToStage(screen.width / 2, screen.height / 2)
  return !screen.contains(stage.input.find(x, y))
}
