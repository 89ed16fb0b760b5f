import type { Samples } from '../../src/protocol/tables'

/** The player levels that the main line asks for, with their rewards. */
const mainLine: [level: number, rwd: string][] = [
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

export const task = {
  MAINTASK: mainLine.map(([level, rwd], i) => ({ id: `${i + 1}`, desc: `主角达到${level}级`, num: `${level}`, rwd })),
} satisfies Samples
