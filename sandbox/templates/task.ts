/*
 * Builds the sample tasks and the tables that present them. Lists of kinds and target numbers go
 * through ask, which supplies the columns that describe the goal, and ids are counted up from a
 * base for each list: 1, 1001, 1101, 2001 and 3001. The lists meet in books, from which one flat
 * task table is made, while narrower tables repeat the ids with names, groups or points. The main
 * line stands apart, with text ids and descriptions of its own.
 */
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
  [40, '0:1:300'],
  [50, '3:100022:5'],
  [45, '0:1:300'],
  [65, '3:100022:5'],
  [50, '0:1:300'],
  [80, '0:0:500000'],
  [55, '3:100022:5'],
  [100, '0:1:300'],
  [60, '0:4:500000'],
  [120, '3:100022:5'],
  [70, '0:1:300'],
  [140, '0:0:1000000'],
  [80, '3:100022:5'],
  [160, '0:1:400'],
  [90, '0:4:1000000'],
  [180, '3:100022:10'],
  [100, '0:1:500'],
  [200, '3:100022:10'],
  [110, '0:1:500'],
  [220, '3:100022:10'],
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
].flatMap((nums, i) =>
  nums.map((num, j) => ({ id: i * 3 + j + 1, ...ask([Kind.LEVEL, Kind.HEROES, Kind.FORGE][j], num), rwd: `3:100014:${5 * (i + 1)}` })),
)

/** Tasks of a day or a week, with the activity points that they bring. */
const active = (first: number, tasks: [kind: Kind, num: number, active: number, rwd: string][]) =>
  tasks.map(([kind, num, active, rwd], i) => ({ id: first + i, ...ask(kind, num), rwd, active }))
/**
 * Ids follow the order, from 1001 on, and must stay below 1101, where the weekly ones begin. The
 * points add up to 125 while the highest chest stands at 100, which leaves 25 to spare.
 */
const daily = active(1001, [
  [Kind.LOGIN, 1, 10, '0:0:20000'],
  [Kind.IDLE, 2, 10, '0:4:20000'],
  [Kind.QUICK, 1, 10, '0:1:10'],
  [Kind.RECRUIT, 1, 10, '3:100021:1'],
  [Kind.GIFT, 3, 10, '0:5:20'],
  [Kind.BOUNTY, 2, 15, '0:1:10'],
  [Kind.DAILY_FB, 2, 20, '3:100001:100'],
  [Kind.FLOOR, 2, 20, '0:1:20'],
  [Kind.SHOP, 1, 10, '0:0:50000'],
  [Kind.GOLD, 1, 10, '0:1:10'],
])
/**
 * Eight tasks of 15 points make 120, so leaving out one still gives 105, but leaving out two gives
 * 90, less than the last chest's 100.
 */
const weekly = active(1101, [
  [Kind.LOGIN, 5, 15, '0:1:50'],
  [Kind.RECRUIT, 10, 15, '3:100022:1'],
  [Kind.BOUNTY, 10, 15, '0:1:50'],
  [Kind.FLOOR, 10, 15, '3:100052:20'],
  [Kind.DAILY_FB, 10, 15, '3:100001:500'],
  [Kind.EXPEDITION, 6, 15, '0:1:80'],
  [Kind.ARENA, 10, 15, '0:1:80'],
  [Kind.STAR, 2, 15, '3:100022:2'],
])

/** Achievements, each of five steps. */
const achievements = (
  [
    ['步步高升', Kind.LEVEL, [10, 20, 35, 50, 80]],
    ['广结英豪', Kind.HEROES, [10, 20, 40, 60, 100]],
    ['持之以恒', Kind.LOGIN, [2, 7, 15, 30, 60]],
    ['踏破山河', Kind.STAGE, [5, 20, 50, 100, 180]],
    ['登高望远', Kind.TOWER, [5, 20, 50, 100, 180]],
    ['富甲一方', Kind.YUAN, [6, 98, 500, 2000, 5000]],
    ['神兵利器', Kind.FORGE, [3, 15, 50, 150, 400]],
    ['缘聚八方', Kind.RECRUIT, [10, 50, 150, 400, 1000]],
    ['行侠仗义', Kind.BOUNTY, [5, 30, 100, 250, 600]],
    ['星光熠熠', Kind.HERO5, [1, 3, 6, 12, 20]],
    ['威震三界', Kind.POWER, [10000, 50000, 150000, 400000, 1000000]],
    ['百战不殆', Kind.ARENA, [5, 30, 100, 300, 800]],
  ] as [name: string, kind: Kind, nums: number[]][]
).flatMap(([name, kind, nums], i) =>
  nums.map((num, j) => ({
    id: 2001 + i * 5 + j,
    ...ask(kind, num),
    rwd: j % 2 ? `3:100022:${j}` : `0:1:${30 * (j + 1)}`,
    name,
    group: i + 1,
  })),
)

/**
 * Must equal the length of numerals, as ids step by it from type to type; a thirteenth numeral
 * would run into the next type. The third challenge for heroes gets id 3001 + 12 + 2 = 3015, asks
 * for 6 * 3 = 18 and gives '0:1:20#3:100001:150'.
 */
const STEPS = 12,
  numerals = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二']
/** Challenges, twelve of each type. */
const challenges = (
  [
    ['修行', Kind.LEVEL, 8],
    ['英雄', Kind.HEROES, 6],
    ['冒险', Kind.STAGE, 15],
    ['登塔', Kind.TOWER, 15],
    ['财富', Kind.SPENT, 2000],
  ] as [name: string, kind: Kind, pace: number][]
).flatMap(([name, kind, pace], i) =>
  numerals.map((numeral, j) => ({
    id: 3001 + i * STEPS + j,
    ...ask(kind, pace * (j + 1)),
    rwd: `0:1:${10 + 5 * j}#3:100001:${50 * (j + 1)}`,
    name: `${name}${numeral}`,
    type: i + 1,
  })),
)

/** The tasks that count for each function. */
export const books = { artifacts: artifactTasks, daily, weekly, achievements, challenges }

/**
 * The first part of the reward grows with the step: a worth of 5 gives 5, 10, 15 and 20. The
 * second part is 3:100021:1 for three chests and 3:100022:1 for the last.
 */
const chests = (worth: number) =>
  [25, 50, 75, 100].map((num, i) => ({ id: i + 1, num, rwd: `0:1:${worth * (i + 1)}#3:10002${i < 3 ? 1 : 2}:1` }))

/**
 * Columns are picked by name so that name, group, type and active stay out of TASK_DATA; the
 * ACHIEVEMENT tables carry them under the same ids. In MAINTASK the place decides what is asked:
 * the third entry, 8, is a player level and the fourth, 12, a number of stages. One entry added or
 * removed in the middle would swap the meaning of all that follow, so change them in pairs.
 */
export const task = {
  TASK_DATA: Object.values(books)
    .flat()
    .map(({ id, info, kind, num, rwd, actionId }) => ({ id, info, kind, num, rwd, actionId })),
  ACHIEVEMENT_DAILY: daily.map(({ id, active }) => ({ id, active })),
  ACHIEVEMENT_BOXPRIZE: chests(5),
  ACHIEVEMENT_WEEK: weekly.map(({ id, active }) => ({ id, active })),
  ACHIEVEMENT_WEEKPRIZE: chests(10),
  ACHIEVEMENT_NORMAL: achievements.map(({ id, name, group }) => ({ id, name, group })),
  ACHIEVEMENT_HARD: challenges.map(({ id, name, type }) => ({ id, name, type })),
  MAINTASK: mainLine.map(([num, rwd], i) => ({
    id: `${i + 1}`,
    desc: asksForStages(i + 1) ? `冒险通关${num}关` : `主角达到${num}级`,
    num: `${num}`,
    rwd,
  })),
} satisfies Samples
