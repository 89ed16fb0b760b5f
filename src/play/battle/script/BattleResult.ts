import type { Result, ResultEntry } from '../../../protocol'
import { BattleBuff } from './BattleBuff'

/** One change to one hero. */
export type BattleResult = Result<BattleBuff>
/** A change of one kind: `ResultOf<typeof BattleResultType.DEAD>`. */
export type ResultOf<T extends BattleResult['type']> = BattleResult & { type: T }

export const readResult = (entry: ResultEntry): BattleResult =>
  'buff' in entry ? ({ ...entry, buff: new BattleBuff(entry.buff) } as BattleResult) : entry
