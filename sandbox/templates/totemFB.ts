/*
 * Lays out five sanctuaries, one for each camp, with thirty levels each. The place in `bosses` is
 * the camp's number less one and picks all that belongs to it: the row of `ring`, the background,
 * the pictures and the first argument of `enemies`. One power per level goes both into `recCP` and
 * to `enemies`, so the two cannot drift apart.
 */
import { FuncId } from '../../src/protocol/FuncId'
import type { Sample, Samples } from '../../src/protocol/tables'
import { beastModels, shapes } from '../art/models'
import { enemies, guardsAt, heroNamed, ring } from './battle'
import { tiers } from './tiers'

const LEVELS = 30
/** The beast of each camp, as its pictures show it, and its sanctuary. */
const bosses = [
  ['磐公', '磐石'],
  ['沧溟君', '沧溟'],
  ['九绫', '九绫'],
  ['朱翎', '朱翎'],
  ['魇主', '魇梦'],
]
const wearerOf = (beast: string) => shapes.find(([, shape]) => shape === beast)![0]

export const totemFB = {
  TOTEM_FB: bosses.map(([, name], i) => ({ type: i + 1, name: `${name}圣殿`, openDay: i + 1 })),
  TOTEM_FB_BOSS: bosses.map(([name], i) => ({
    type: i + 1,
    pic: `totemBoss${i + 1}`,
    name,
    camp: i + 1,
    strong: ring[i][0],
    weak: ring[i][1],
    bg: `battle_bg${[1, 4, 2, 5, 6][i]}`,
    heroId: heroNamed(wearerOf(name)).id,
    skin: beastModels.find(model => model.name === name)!.id,
  })),
  TOTEM_FB_LEVEL: bosses.flatMap(([name], i) =>
    Array.from({ length: LEVELS }, (_, j): Sample<'TOTEM_FB_LEVEL'> => {
      const type = i + 1,
        level = j + 1,
        power = guardsAt(10 + 5.8 * level)
      // `needNum` rises every five levels and stops at 3: none up to level 5, one from 6, two from
      // 11, three from 16 on.
      return {
        id: type * 100 + level,
        type,
        level,
        recCP: power,
        needNum: Math.min(3, Math.floor(j / 5)),
        needCamp: ring[i][0],
        firstRwd: `0:1:${10 + level}#3:100061:${20 * level}#3:100062:${level}`,
        rwd: `3:100061:${10 * level}#3:100062:${1 + Math.floor(level / 3)}`,
        battleId: enemies(FuncId.TOTEM_FB + type, level, { power, leader: wearerOf(name) }),
      }
    }),
  ),
  TOTEM_FB_RANK_RWD: tiers(n => `0:1:${30 * n}#3:100061:${200 * n}#3:100062:${10 * n}`),
} satisfies Samples
