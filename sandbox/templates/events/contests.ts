import { FuncId } from '../../../src/protocol/FuncId'
import type { Samples } from '../../../src/protocol/tables'
import { ask, Kind } from '../kinds'

/** What each event of tasks counts, how much of it six tasks ask for, what they pay besides ingots, and whether it has a ranking. */
const taskEvents: [funcId: number, kind: Kind, nums: number[], thing: string, isRanked?: true][] = [
  [FuncId.ACT_TASK_TOWER, Kind.FLOOR, [3, 10, 20, 40, 70, 100], '3:100052', true],
  [FuncId.ACT_TASK_EXPEDITION, Kind.EXPEDITION, [3, 9, 18, 36, 60, 90], '3:100001', true],
  [FuncId.ACT_TASK_ENDLESS, Kind.ENDLESS, [5, 15, 30, 60, 100, 150], '3:100001', true],
  [FuncId.ACT_TASK_RWD_TASK, Kind.BOUNTY, [2, 5, 10, 20, 35, 50], '0:2', true],
  [FuncId.ACT_TASK_ARENA, Kind.ARENA, [3, 10, 20, 35, 60, 100], '3:100024', true],
  [FuncId.ACT_TASK_SIGN, Kind.LOGIN, [1, 2, 3, 4, 5, 7], '3:100022'],
  [FuncId.ACT_TASK_UP_STAR, Kind.STAR, [1, 3, 6, 10, 15, 25], '3:100001'],
  [FuncId.ACT_TASK_QUICK_BATTLE, Kind.QUICK, [1, 3, 6, 10, 15, 21], '3:100002'],
  [FuncId.ACT_TASK_RECHARGE, Kind.YUAN, [6, 30, 98, 198, 328, 648], '3:100022'],
  [FuncId.ACT_TASK_GOLD, Kind.GOLD, [2, 5, 10, 15, 25, 40], '3:100021', true],
  [FuncId.ACT_RUNE_REFORGE, Kind.REFORGE, [1, 5, 10, 25, 50, 100], '3:100025'],
  [FuncId.ACT_SOUL_PRAY, Kind.PRAY, [5, 20, 50, 100, 200, 400], '3:100007', true],
]
export const taskFuncs = taskEvents.map(([funcId]) => funcId)
/** How many of each thing the first task pays; the sixth pays six times as many. */
const amounts: Record<string, number> = { '3:100052': 10, '3:100001': 50, '0:2': 200, '3:100002': 3, '3:100025': 5, '3:100007': 2 }

/** What places bring. */
const places: [start: number, end: number, m1: number, tickets: number][] = [
  [1, 1, 200, 3],
  [2, 2, 150, 2],
  [3, 3, 120, 2],
  [4, 10, 100, 2],
  [11, 50, 60, 1],
  [51, 100, 30, 1],
]

/** Contests and tasks. */
export const contests = {
  ACT_TASK_LIST: taskEvents.flatMap(([funcId, kind, nums, thing]) =>
    nums.map((num, i) => ({
      id: (funcId % 1000) * 10 + i + 1,
      ...ask(kind, num),
      rwd: `0:1:${10 + 5 * i}#${thing}:${(amounts[thing] ?? 1) * (i + 1)}`,
      funcId,
    })),
  ),
  ACT_TASK_RANK: taskEvents
    .filter(([, , , , isRanked]) => isRanked)
    .flatMap(([funcId]) =>
      places.map(([start, end, m1, tickets], i) => ({
        id: (funcId % 1000) * 10 + i + 1,
        start,
        end,
        prize: `0:1:${m1}#3:100022:${tickets}`,
        funcId,
      })),
    ),
} satisfies Samples
