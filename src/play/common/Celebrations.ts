import { clock, guard } from '../../engine'
import type { Screen } from '../../frame/Screens'

interface Celebration {
  man: Screen
  show: () => void
  greets: boolean
}

const waiting: Celebration[] = []
/** Whose screen celebrates at the moment. */
let present: Screen | undefined
/** Whose popup greets the player: what he wins there is celebrated over it. */
let greeter: Screen | undefined

/** What there is to celebrate, one after the other: one message may bring a level, power and rewards. */
export const Celebrations = {
  /** Whether one is on the screen. */
  get isOn(): boolean {
    return !!present?.isOpen
  },

  /** `show` opens the manager's screen: now, or as soon as the celebrations before it have closed. Who only `greets` lets all others go first. */
  add(man: Screen, show: () => void, greets = false): void {
    waiting.push({ man, show, greets })
    next()
  },
}

function next() {
  if (present?.isOpen) return
  const first = waiting.find(({ greets }) => !greets) ?? (greeter?.isOpen ? undefined : waiting[0])
  if (!first) return
  const { man, show, greets } = first
  waiting.splice(waiting.indexOf(first), 1)
  if (greets) greeter = man
  else present = man
  guard(undefined, show)
  man.uiView?.on('undisplay', waiting, goOn)
  if (!man.isOpen) goOn()
}

/** A screen that closes has not gone before the next frame. */
function goOn() {
  clock.nextFrame(waiting, next)
}
