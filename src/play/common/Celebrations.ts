import { clock, guard } from '../../engine'
import type { Screen } from '../../frame/Screens'

interface Celebration {
  man: Screen
  show: () => void
}

const waiting: Celebration[] = []
/** Whose screen celebrates at the moment. */
let present: Screen | undefined

/** What there is to celebrate, one after the other: one message may bring a level, power and rewards. */
export const Celebrations = {
  /** Whether one is on the screen. */
  get isOn(): boolean {
    return !!present?.isOpen
  },

  /** `show` opens the manager's screen: now, or as soon as the celebrations before it have closed. */
  add(man: Screen, show: () => void): void {
    waiting.push({ man, show })
    if (!present?.isOpen) next()
  },
}

function next() {
  const celebration = present?.isOpen ? undefined : waiting.shift()
  if (!celebration) return
  present = celebration.man
  guard(undefined, celebration.show)
  present.uiView?.on('undisplay', waiting, goOn)
  if (!present.isOpen) goOn()
}

/** A screen that closes has not gone before the next frame. */
function goOn() {
  clock.nextFrame(waiting, next)
}
