import { beastModels, heroModels } from '../art/models'
import { hero } from './hero'
import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { enemies, leaderOf } from './battle'
import { tiers } from './tiers'

/** The line of the server-wide bosses, one a day. */
const demons = ['千面', '小角', '夜蝠', '幽烬', '蚀月', '撼岳', '玄烛']
/** What such a boss is worth without his health, and the health that a whole server wears down in a day. */
const POWER = 31_500,
  HEALTH = 290_000_000

const hurts: [hurt: number, rwd: string][] = [
  [100_000, '0:0:50000#3:100001:30'],
  [500_000, '0:0:100000#3:100021:2'],
  [1_000_000, '0:1:10#3:100052:10'],
  [2_000_000, '0:1:10#4:390005:10'],
  [4_000_000, '0:1:10#4:390005:20#3:100016:1'],
]
const chests = ['0:0:50000#3:100021:1', '0:1:10#3:100001:50', '0:1:10#3:100052:10', '0:1:10#3:100007:5', '0:1:10#3:100021:5']

/** The beast of the world boss, by its name, and who can take its shape. */
const BEAST = '魇主',
  shape = hero.SKIN.find(({ id }) => id === beastModels.find(({ name }) => name === BEAST)!.id)!,
  wearer = heroModels.find(({ id }) => id === shape.heroProtoId)!.name
/** The damage of a whole fight that fells each of its levels, in thousands. */
const levels = [50, 150, 300, 500, 750, 1100, 1500, 2000, 2600, 3300]

export const boss = {
  WORLD_BOOS_BASE: [
    { id: 1, name: BEAST, skin: shape.id, fightId: enemies(FuncId.WORLD_BOSS, 1, { power: POWER, count: 1, leader: wearer }) },
  ],
  WORLD_BOOS_LEVEL: levels.map((thousands, i) => ({ id: i + 1, prizeGroup: i + 1, hurt: thousands * 1000 })),
  WORLD_BOOS_PRIZE: levels.flatMap((_, i) => [
    { id: i * 2 + 1, group: i + 1, rwd: `3:100066:10#0:0:${20000 + 5000 * i}` },
    { id: i * 2 + 2, group: i + 1, rwd: i % 2 ? `3:100021:${1 + Math.floor(i / 4)}` : '0:1:5' },
  ]),
  QUANFU_BOSS_BASE: [{ id: 1, days: demons.length }],
  QUANFU_BOSS_LEVEL: demons.map((name, i) => {
    const fightId = enemies(FuncId.ZONE_BOSS, i + 1, { power: POWER, count: 1, leader: name })
    return { id: i + 1, name, heroId: leaderOf(fightId), fightId, health: HEALTH }
  }),
  QUANFU_BOSS_HURT_RWD: hurts.map(([hurt, rwd], i) => ({ id: i + 1, hurt, rwd })),
  QUANFU_BOSS_HP_RWD: chests.map((rwd, i) => ({ id: i + 1, hp: 80 - 20 * i, rwd })),
  QUANFU_BOSS_RANK_RWD: tiers(n => `0:1:${5 * n}#3:100021:${2 * n}#0:0:${40000 * n}`),
  QUANFU_BOSS_BUFF: [1, 2, 3, 4, 5].map(id => ({ id, add: 8 * id, cost: `0:1:${20 * id}`, time: 3600 })),
} satisfies Samples
