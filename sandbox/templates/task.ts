import type { Samples } from '../../src/protocol/tables'
import { ask, Kind } from './kinds'

/** The main line asks for player levels and cleared stages in turn; with the rewards. */
const mainLine: [num: number, rwd: string][] = [
  [2, '0:1:50'],
  [5, '3:100021:2'],
  [8, '0:0:50000'],
  [12, '3:100022:1'],
  [16, '3:100001:200'],
  [20, '0:1:200'],
  [25, '3:100022:3'],
  [30, '0:4:100000'],
  [40, '0:1:500'],
  [50, '3:100022:10'],
]

/** Whether a task of the main line asks for stages. */
export const asksForStages = (tid: number) => tid % 2 === 0

/** What opens each artifact: a player level, a number of heroes, pieces made at the forge. */
const artifactTasks = [
  [25, 15, 5],
  [30, 25, 15],
  [35, 30, 30],
  [40, 40, 50],
  [50, 50, 80],
]

export const task = {
  TASK_DATA: artifactTasks.flatMap((nums, i) =>
    nums.map((num, j) => ({ id: i * 3 + j + 1, ...ask([Kind.LEVEL, Kind.HEROES, Kind.FORGE][j], num), rwd: `3:100014:${5 * (i + 1)}` })),
  ),
  MAINTASK: mainLine.map(([num, rwd], i) => ({
    id: `${i + 1}`,
    desc: asksForStages(i + 1) ? `通关关卡${num}关` : `主角达到${num}级`,
    num: `${num}`,
    rwd,
  })),
} satisfies Samples
