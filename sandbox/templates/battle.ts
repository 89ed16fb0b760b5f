import type { Sample, Samples } from '../../src/protocol/tables'
import { beastModels, heroModels } from '../art/models'
import { ableTo, guardOf } from './guards'
import { hero } from './hero'
import { barePower } from './power'
import { skill } from './skill'

/** Where battles take place, by function; 0 is the battle lab. */
const grounds: Record<number, string> = {
  0: 'battle_bg1',
  1001: 'battle_bg1',
  // the towers
  1080: 'battle_bg3',
  1031: 'battle_bg1',
  1032: 'battle_bg4',
  1033: 'battle_bg2',
  1034: 'battle_bg5',
  1035: 'battle_bg6',
  // arena, expedition, sparring, maze
  1090: 'battle_bg7',
  1120: 'battle_bg8',
  5300: 'battle_bg7',
  5100: 'battle_bg9',
  // endless, daily, the dungeons of souls and totems, the sanctuary
  1100: 'battle_bg4',
  4000: 'battle_bg8',
  5000: 'battle_bg9',
  8600: 'battle_bg7',
  6000: 'battle_bg5',
  // the bosses of the world, of the zone and of guilds, the ladder, the championship
  14200: 'battle_bg6',
  14600: 'battle_bg5',
  3002: 'battle_bg2',
  91000: 'battle_bg4',
  9000: 'battle_bg7',
  // fights that show skins
  14800: 'battle_bg1',
}

/** Whom a camp fears, and who fears it, as the ring of the camps has it; gods and demons overcome each other. */
export const ring = [
  [3, 2],
  [1, 3],
  [2, 1],
  [5, 0],
  [4, 0],
]

/** Line-ups by name: heroes from slot 1 on, "-" where nobody stands. */
const lineUps: Record<string, string> = {
  初入三界: '石岳 - 青岚 - 弦娘 - 松翁 笠影 -',
  烈焰焚天: '- 炎魁 - 赤羽 - 幽烬 醉葫翁 - 延年公',
  风驰电掣: '雷鼓公 - 翠屏 - 霜见 - 鹤归云 - 棠梨',
  魔窟守军: '撼岳 炎魁 - 夜罗 - 蚀月 - 夜蝠 -',
}
/** With the highest star, or with that one. */
export const heroNamed = (name: string, star = 0) => hero.HERO.findLast(row => row.name === name && (!star || row.star === star))!
/**
 * Families of skills from the front to the back: who shields, who keeps others from acting, fighters, mages, helpers. Great skills
 * come first from the corners: bonds from the far one, where nobody falls early, would decide a fight.
 */
const ranks = ['heavy shield', 'ice thunder', 'sword arrow', 'fire wind water curse', 'heal bell']
/** Ready at hand: thousands of guards are chosen by them at each start. */
const rankOf = new Map(heroModels.map(({ name, skills }) => [name, ranks.findIndex(families => families.includes(skills))]))
const campOf = new Map(heroModels.map(({ name, camp }) => [name, camp]))
/** Whether somebody shields or heals instead of striking. */
const lasts = (name: string) => [0, 4].includes(rankOf.get(name)!)
/** Such a line-up as fights take it: "1:100105#5:100303". */
export const lineUp = (names: string) =>
  names
    .split(' ')
    .flatMap((name, i) => (name === '-' ? [] : `${i + 1}:${heroNamed(name).id}`))
    .join('#')

const HERO_INSTANCE: Sample<'HERO_INSTANCE'>[] = [],
  SIDE_INSTANCE: Sample<'SIDE_INSTANCE'>[] = []
/** Where so many stand: guards in front. */
const places = ['5', '25', '258', '1358', '13579']

/** The power of five guards on the way through the game, whose steps are the stages of the story. Fewer have their share. */
export function guardsAt(step: number, count = 5): number {
  // past the first stages only those come whose heroes were raised; from the second day on players gain by everything that has
  // opened, and after three weeks they would soon be through else
  const raised = 700 * Math.min(8, Math.max(0, step - 7)),
    power = 4600 + 14 * (step - 2) ** 2 + raised + 1800 * Math.max(0, step - 70) + 1500 * Math.max(0, step - 160)
  return Math.round((power * count) / 5)
}

interface Enemies {
  /** Of all together. */
  power: number
  count?: number
  /** The name of somebody who has to be there. */
  leader?: string
}
/**
 * Adds an enemy side to the tables and answers its id.
 * @param n counts the sides of the function, from 0
 */
export function enemies(funcId: number, n: number, { power, count = 5, leader }: Enemies): number {
  const id = funcId * 1000 + n,
    able = ableTo(power / count, count + 1).filter(name => name !== leader),
    lasting = able.filter(lasts),
    striking = able.filter(name => !lasts(name)),
    names = leader ? [leader] : [],
    // all in turn, in ever new company, and of all camps: else some players could hardly pass, and others without effort
    add = (all: string[], i: number) => {
      const others = all.filter(name => !names.some(there => campOf.get(there) === campOf.get(name))),
        from = others.length ? others : all
      names.push(from[(id + i * Math.floor(id / from.length)) % from.length])
    }
  // one who shields or heals: with two of them, hardly a fight ends in time
  if (names.length < count && lasting.length && !names.some(lasts)) add(lasting, 0)
  // and others from the slowest to the fastest: whoever strikes first needs less power
  const open = count - names.length,
    others = striking.length < open ? able.filter(name => !names.includes(name)) : striking,
    share = others.length / open
  for (let i = 0; i < open; i++) add(others.slice(Math.floor(i * share), Math.floor((i + 1) * share)), i + 1)
  names.sort((a, b) => rankOf.get(a)! - rankOf.get(b)!)
  // who shields in front makes a side harder than who heals
  let left = power * (rankOf.get(names[0]) ? 1.01 : 0.99)
  const guards = names.map((name, i) => {
    const guard = guardOf(name, left / (count - i))
    left -= barePower(guard)
    return guard
  })
  HERO_INSTANCE.push(...guards.map(({ tid, level }, i) => ({ id: id * 10 + i, heroId: tid, level })))
  SIDE_INSTANCE.push({ id, heros: guards.map((_, i) => `${id * 10 + i}:${places[count - 1][i]}`).join('#') })
  return id
}
/** The first of such a side, after whom it is named. */
export const leaderOf = (sideId: number) => HERO_INSTANCE.find(({ id }) => id === sideId * 10)!.heroId

/** Whoever wears the shape of a beast strikes as that does: the effects of its skills take the place of the hero's. */
const replaced = hero.SKIN.flatMap(({ id: skinId, heroProtoId }): Sample<'SKIN_SKILL_EFFECT_REPLACE'>[] => {
  const own = heroModels.find(model => model.id === heroProtoId)!.skills,
    other = beastModels.find(model => model.id === skinId)!.skills,
    change = (name: string) => name.replace(own, other)
  return skill.SKILL.filter(row => row.castSound.startsWith(`se_${own}_`) && row.heroSkill).map(row => ({
    skinId,
    skillId: row.id,
    castSound: change(row.castSound),
    castSoundDelay: row.castSoundDelay,
    flyEffect: '',
    castEffect: row.castEffect.map(change),
    settleSound: '',
    settleSoundDelay: 0,
    beatenEffect: row.beatenEffect.map(change),
    startEffect: row.startEffect.map(change),
    startSound: '',
    startSoundDelay: 0,
  }))
})

export const battle = {
  BATTLE_BG: Object.entries(grounds).map(([funcId, pic]) => ({ funcId: Number(funcId), pic })),
  BATTLE_TEST: [
    { id: 1, name: '演示全部招式', heros: '', play: 'showcase' },
    ...Object.entries(lineUps).map(([name, heros], i) => ({ id: i + 2, name, heros: lineUp(heros), play: '' })),
  ],
  HERO_INSTANCE,
  SIDE_INSTANCE,
  SKIN_SKILL_EFFECT_REPLACE: replaced,
  ADV_PLOT: [
    { id: 1, stage: 10, pic: 'heroPic1', content: '前面妖气冲天，此番凶险，千万当心！' },
    { id: 2, stage: 10, pic: 'heroPic2', content: '列阵！今日定要拿下此关！' },
  ],
} satisfies Samples
