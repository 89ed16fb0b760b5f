import { clock, guard, type Label, Sprite } from '../../engine'
import { TimeUtil } from './TimeUtil'

/** Gets the ms left, whether the time is up, and the time as a text. */
type Tick = (ms: number, isEnd: boolean, text: string) => unknown
interface Countdown {
  caller: unknown
  callback: Tick
  durationMs: number
  /** In the server's time, which goes on while the page sleeps. */
  end: number
  isUp: boolean
  format?: string
}

const UP = 2,
  SECOND = 1000
const running: Countdown[] = []

/** Time that runs out, or up to a limit, told every second. Caller and callback together name a countdown: started again, it replaces itself. That of a node ends when the node has left the stage. */
export const CdTimer = {
  /**
   * Calls back at once, and a last time when the time is up: that is always later, even if nothing is left.
   * Kind 2 counts up from `elapsedMs`: the text then shows the time gone by.
   */
  start(durationMs: number, caller: unknown, callback: Tick, kind?: 1 | 2 | null, format?: string | null, elapsedMs = 0) {
    CdTimer.stop(caller, callback)
    const isUp = kind === UP,
      end = TimeUtil.getTimeStamp() + durationMs - (isUp ? elapsedMs : 0)
    const countdown = { caller, callback, durationMs, end, isUp, format: format ?? undefined }
    running.push(countdown)
    goOn(countdown)
    tell(countdown, false)
  },

  /**
   * Lets a label say how much time is left until a moment, in days while there is one, or as `say` puts it. It ends with the label;
   * `ended` runs when the time is up while that is on the stage. What lasts for ever (0 or less) only stops it.
   */
  showLeft(label: Label, moment: number, ended?: () => unknown, say: (ms: number) => string = TimeUtil.getLeftStr) {
    CdTimer.stop(label)
    if (moment <= 0) return
    CdTimer.start(moment - TimeUtil.getTimeStamp(), label, (ms, isEnd) => {
      label.text = say(ms)
      if (isEnd) ended?.()
    })
  },

  /** The same for the time that has gone, up to a limit, in ms. */
  showGone(label: Label, elapsed: number, most: number) {
    CdTimer.stop(label)
    CdTimer.start(most, label, (_ms, _isEnd, text) => (label.text = text), UP, null, elapsed)
  },

  /** Without a callback, all countdowns of the caller. */
  stop(caller: unknown, callback?: Tick) {
    for (const countdown of running.filter(c => c.caller === caller && (!callback || c.callback === callback))) {
      running.splice(running.indexOf(countdown), 1)
      clock.clearAll(countdown)
    }
  },
}

/** The end is told in time, between two seconds too. */
function goOn(countdown: Countdown) {
  clock.once(Math.min(SECOND, leftOf(countdown) || SECOND), countdown, tick, [countdown])
}

function tick(countdown: Countdown) {
  const { caller, callback } = countdown,
    isGone = caller instanceof Sprite && !caller.onStage,
    isEnd = leftOf(countdown) === 0
  if (isEnd || isGone) CdTimer.stop(caller, callback)
  else goOn(countdown)
  if (!isGone) tell(countdown, isEnd)
}

function tell(countdown: Countdown, isEnd: boolean) {
  const { caller, callback, durationMs, isUp, format } = countdown,
    left = leftOf(countdown)
  guard(caller, callback, left, isEnd, TimeUtil.getCdTimeStrByMs(isUp ? durationMs - left : left, format))
}

const leftOf = ({ end }: Countdown) => Math.max(0, Math.round(end - TimeUtil.getTimeStamp()))
