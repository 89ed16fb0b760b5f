/*
 * Builds the tables of VIP levels, their rights and the purchases for money. A level is the place
 * of its entry in the points, from 0 to 15, and both VIP tables are worked out from it. The rights
 * repeat in words what the VIP rows hold as numbers, so a formula changed in one place has to
 * change in the other.
 */
import type { Samples } from '../../src/protocol/tables'

/** Points that each VIP level asks for before the next. */
const points = [10, 50, 140, 300, 500, 1000, 2000, 3000, 5000, 10000, 20000, 30000, 50000, 80000, 120000, 0]
/** Ingots by their price in yuan. */
const tiers = [
  [6, 60],
  [30, 300],
  [68, 680],
  [98, 980],
  [198, 1980],
  [328, 3280],
  [488, 4880],
  [648, 6480],
]

/** What a VIP level allows, each in a line; new is what the level before didn't have. */
function rightsOf(level: number) {
  // Halved or quartered levels only grow at every second or fourth one, hence the remainders:
  // level 6 brings 11 hours instead of 10, but still 2 guild boss purchases.
  const lines: [desc: string, isNew: boolean][] = [
    [`挂机金币和英雄经验增加<398f00#${level * 10}%>`, level > 0],
    [`挂机冒险经验增加<398f00#${level * 5}%>`, level > 0],
    [`摇钱树金币增加<398f00#${level * 10}%>`, level > 0],
    [`挂机时间上限<398f00#${8 + (level >> 1)}小时>`, level % 2 === 0],
    [`日常副本和玲珑塔每日可购买<398f00#${1 + (level >> 1)}次>`, level % 2 === 0],
    [`仙盟首领每日可购买<398f00#${1 + (level >> 2)}次>`, level % 4 === 0],
    [`演武场每日可购买演武券<398f00#${5 + level}张>`, true],
  ]
  // Levels 0 and 1 mark nothing as new, whatever the lines say.
  return lines.map(([desc, isNew]) => ({ level, desc, isNew: Number(isNew && level > 1) }))
}

/**
 * The Ext values are whole factors, not additions: level 5 has 1.25 where its right says 25%.
 */
export const recharge = {
  VIP: points.map((exp, level) => ({
    level,
    exp,
    levelRwdDesc: `VIP${level}特权礼包`,
    levelRwdPic: `item${[10022, 10004, 10044][level % 3]}`,
    giftRwd: `3:100022:${level + 1}#3:100001:${500 * (level + 1)}`,
    oldPrice: 500 * (level + 1),
    nowPrice: 100 * (level + 1),
    dailyRwd: `0:0:${20000 * (level + 1)}#3:100021:${1 + (level >> 1)}`,
    hangExpExt: 1 + level / 20,
    hangM0Ext: 1 + level / 10,
    hangHeroExpExt: 1 + level / 10,
    goldShopExt: 1 + level / 10,
    maxHangTime: 8 + (level >> 1),
    dailyFBBuyTimes: 1 + (level >> 1),
    towerBuyTimes: 1 + (level >> 1),
    guildBossBuyTimes: 1 + (level >> 2),
    arenaPropBuyTimes: 5 + level,
  })),
  VIP_RIGHT: points.flatMap((_, level) => rightsOf(level)).map((right, i) => ({ id: i + 1, ...right })),
  SVIP: [{ id: 1, rwd: '3:100022:20#3:100053:5#3:100045:10#0:1:3000', rmb: 298, payItemId: 72201 }],
  PAY: tiers.map(([rmb, m1], i) => ({ id: i + 1, icon: `${i + 1}`, rmb, m1, giftM1: m1, payItemId: 1001 + i })),
} satisfies Samples
