import { clock } from '../../engine/Clock'
import { GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'

/** Ms after which the player is told that he waits for the network. */
const LONG = 1500
/** All who wait, and whether that is long already. */
const waiting = new Map<unknown, boolean>()
const isSlow = () => [...waiting.values()].includes(true)

/** Who waits for an answer of some server. */
export const Waits = {
  /** What the player is told. */
  TEXT: '网络不稳定，请稍候...',

  begin(who: unknown) {
    if (waiting.has(who)) return
    waiting.set(who, false)
    clock.once(LONG, who, tell, [who])
  },

  end(who: unknown) {
    clock.clear(who, tell)
    const isNews = waiting.get(who)
    waiting.delete(who)
    if (isNews && !isSlow()) LogicModule.sendCmd(GameCmd.NET_SLOW, false)
  },
}

function tell(who: unknown) {
  if (!isSlow()) LogicModule.sendCmd(GameCmd.NET_SLOW, true)
  waiting.set(who, true)
}
