import { clock } from '../../engine'
import { DataMan } from '../../frame/DataMan'
import { LogicModule } from '../../frame/LogicModule'
import { SystemMsg } from '../../protocol'

/** Ms for which what has ended by itself stays: most of it begins anew at once. */
const PATIENCE = 1000

/** Asks the server what follows. Returns until when that may come, by the engine's clock; then everybody looks again. */
export function awaitNext(): number {
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  clock.once(PATIENCE, awaitNext, DataMan.dataChanged)
  return clock.now + PATIENCE
}
