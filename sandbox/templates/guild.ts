/*
 * Generates the guild tables from a few short lists and formulas, so that most rows take their id
 * from their place in a list. Skill rows draw on the lights of each job, while the boss rows walk
 * through the shapes and pick chapter, numeral and skin by the same index. Reordering one of these
 * lists therefore renumbers or re-pairs rows. Each boss also asks the battle templates for its
 * enemies and stores the battle id it gets back.
 */
import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { shapes } from '../art/models'
import { enemies, leaderOf } from './battle'
import { hero } from './hero'

/**
 * Guild level and guild activity share the first length, and in both the last level has an `exp`
 * of 0.
 */
const LEVELS = 20,
  SKILL_LEVELS = 40

/** What the six lights of each job add on every level: the attribute, its value, and what each level adds to that. */
const lights: [type: number, value: number, growth: number][][] = [
  [3, 7, 1, 9, 4, 5],
  [3, 5, 1, 7, 2, 9],
  [1, 4, 8, 13, 11, 6],
  [1, 12, 2, 10, 4, 13],
].map(types => types.map(type => [type, ...(({ 1: [60, 12], 2: [1, 0], 3: [6, 1.2], 4: [4, 0.8] } as const)[type] ?? [20, 0])]))
/**
 * Jobs count from 0 here but levels from 1, so the first level gives the plain value. Fractions
 * are dropped only after the growth is added: job 0 on level 2 has 6 + 1.2 = 7.2 for type 3, which
 * gives `3:7`, and 60 + 12 = 72 for type 1.
 */
const skillAttr = (job: number, level: number) =>
  lights[job].map(([type, value, growth]) => `${type}:${Math.floor(value + growth * (level - 1))}`).join('#')

/** Where the bosses live, in the order in which they are met. */
const chapters = '村帮 山寨 水泊 黑风岭 枯骨洞 迷雾泽 焚天谷 幽冥渡'.split(' '),
  numerals = '一二三四五六七八'

/** Tasks of the day, then of the week: what to do, how often it counts, the points, the way there, what is counted. */
const tasks: [desc: string, times: number, active: number, actionId: number, kind: number][][] = [
  [
    ['仙盟捐献', 1, 60, 17, 33],
    ['挑战仙盟副本', 2, 30, 20, 34],
    ['抢仙盟红包', 3, 10, 57, 36],
    ['爬塔获胜或扫荡', 3, 10, 7, 11],
    ['召唤英雄', 1, 20, 2, 9],
  ],
  [
    ['发仙盟红包', 1, 100, 67, 35],
    ['点亮仙盟技能', 10, 10, 19, 37],
    ['通关无尽试炼', 20, 5, 3, 20],
  ],
]

/**
 * Ingots come first: 30 and 500 give `0:1:30#0:12:500`.
 */
const rankPrize = (ingots: number, points: number) => `0:1:${ingots}#0:12:${points}`

/**
 * Tasks are numbered after both lists are joined, so the daily ones get 1 to 5 and the weekly ones
 * 6 to 8; a new daily task shifts the weekly ids. The 24 skill lights are four jobs of six in the
 * order of `lights`: id 8 is job 2, light 2.
 */
export const guild = {
  GUILD: Array.from({ length: LEVELS }, (_, i) => ({
    level: i + 1,
    memberNum: 10 + i,
    exp: i + 1 < LEVELS ? 5000 * (i + 1) : 0,
    viceNum: i + 1 < 10 ? 1 : 2,
  })),
  GUILDDONATE: [
    { id: 1, cost: '0:0:50000', tip: '滴水成川，聚沙成塔', donateNum: 100, expNum: 100 },
    { id: 2, cost: '0:1:50', tip: '众人拾柴，火焰更高', donateNum: 300, expNum: 300 },
    { id: 3, cost: '0:1:200', tip: '一掷千金，豪气干云', donateNum: 1000, expNum: 1000 },
  ],
  GUILDDONATEPRIZE: [
    { id: 1, num: 1000, prize: '0:12:50#0:0:20000' },
    { id: 2, num: 2000, prize: '0:12:100#3:100001:50' },
    { id: 3, num: 3000, prize: '0:12:150#0:1:30' },
  ],
  GUILD_LOGS: [
    { id: 1, type: 0, text: '{}捐献，仙盟经验+{}' },
    { id: 2, type: 1, text: '{}对{}造成{}伤害' },
    { id: 3, type: 1, text: '{}击败了{}' },
  ],
  GUILD_ACTIVE: Array.from({ length: LEVELS }, (_, i) => ({
    id: i + 1,
    exp: i + 1 < LEVELS ? 200 * (i + 1) : 0,
    // new players gain nothing yet
    attr: i ? `1:${100 * i}#3:${10 * i}` : '',
    prize: '0:12:100',
  })),
  GUILD_ACTIVE_TASK: tasks
    .flatMap((list, i) => list.map(([desc, times, active, actionId, kind]) => ({ type: i + 1, desc, times, active, actionId, kind })))
    .map((row, i) => ({ id: i + 1, ...row })),
  GUILD_SKILL: Array.from({ length: SKILL_LEVELS }, (_, i) => ({
    id: i + 1,
    m0: 5000 * (i + 1),
    p2: 10 * (i + 1),
    job0: skillAttr(0, i + 1),
    job1: skillAttr(1, i + 1),
    job2: skillAttr(2, i + 1),
    job3: skillAttr(3, i + 1),
    resetm1: 300 + 20 * (i + 1),
  })),
  GUILD_SKILL_ATTR: Array.from({ length: 24 }, (_, i) => ({
    id: i + 1,
    job: 1 + Math.floor(i / 6),
    lightTime: 1 + (i % 6),
    icon: `skill${i + 1}`,
  })),
  GUILD_BOSS: shapes.map(([leader, bossName], i) => {
    // This comes before the row because both `battleId` and `heroId` depend on the id it returns.
    const battleId = enemies(FuncId.GUILD_BOSS, i, { power: 15000, count: 1, leader })
    // `hero.SKIN` is built from the same shapes, so index i is the skin of this boss. Chapters and
    // numerals have eight entries each, which limits how many shapes can be named. Health grows by
    // half each time: the third boss has 5,000,000 * 2.25 = 11,250,000.
    return {
      id: i + 1,
      name: `第${numerals[i]}章 ${chapters[i]}`,
      bossName,
      heroId: leaderOf(battleId),
      skin: hero.SKIN[i].id,
      bg: `battle_bg${i + 1}`,
      health: Math.round(5_000_000 * 1.5 ** i),
      battleId,
      damagePrize: `0:12:${50 + 10 * i}#0:0:${50000 + 10000 * i}`,
      killPrize: `0:1:${50 + 10 * i}#0:12:${200 + 50 * i}`,
      rank1: rankPrize(30, 500),
      rank2: rankPrize(25, 400),
      rank3: rankPrize(20, 300),
      rank4: rankPrize(15, 200),
      rank11: rankPrize(10, 100),
    }
  }),
  GUILD_ENVELOPE: [
    { tip: '愿君日进斗金', dec: '你和元宝一样迷人！', envelopeNum: 8, money: '0:1:200', cost: '0:1:200', prize: '0:12:100' },
    { tip: '大家都来沾沾喜气', dec: '快来膜拜土豪！', envelopeNum: 10, money: '0:1:1000', cost: '0:1:1000', prize: '0:12:500' },
    { tip: '铜钱虽小，情意深重', dec: '试问谁不喜欢金币？', envelopeNum: 10, money: '0:0:1000000', cost: '0:1:100', prize: '0:12:50' },
  ].map((row, i) => ({ id: i + 1, nameImg: `img/Guild/envelope_name_${i}.png`, icon: `img/Guild/envelope_${i}.png`, ...row })),
  GUILD_INFO: [
    '同心同德，共登仙途。',
    '来者皆是道友，聚首便是一家。',
    '每日捐献不忘，首领讨伐不缺。',
    '不问出处，只问初心。',
    '三界虽大，有盟便有家。',
    '勤修苦练，早日登顶仙盟排名！',
    '佛系修仙，随缘上线，开心就好。',
    '剑指九霄，舍我其谁！',
  ].map((text, i) => ({ id: i + 1, text })),
} satisfies Samples
