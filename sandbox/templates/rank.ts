import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'

/** The functions whose boards stand on this server's tab, then those across servers. */
const tabs = [
  [FuncId.ADVENTURE, FuncId.TOWER, FuncId.GUILD, FuncId.ARENA, FuncId.RANK],
  [FuncId.CORSSSER_ENTER, FuncId.CORSSSER_ENTER, FuncId.SKYBATTLE],
]

export const rank = {
  RANK_LIST: tabs.flatMap((funcIds, tab) => funcIds.map(funcId => ({ tab, funcId }))).map((row, i) => ({ banner: i + 1, ...row })),
} satisfies Samples
