/*
 * Builds the tables of a campaign of eight chapters with ten missions each: chapters, their paths,
 * missions, challenges and chests. Mission ids run on from chapter to chapter, and the guards'
 * power, the battle and both rewards are worked out from them. Missions name their challenges by
 * position in the list, so reordering that list changes what they ask for.
 */
import { FuncId } from '../../src/protocol/FuncId'
import type { Sample, Samples } from '../../src/protocol/tables'
import { chapterWays } from '../art/pictures/common'
import { enemies, guardsAt, leaderOf } from './battle'

/**
 * The list of pairs needs one entry for each of these, since missions pick theirs by the
 * remainder.
 */
const MISSIONS = 10
const numerals = '一二三四五六七八'
/**
 * A camp's number is its place here, from 1. Six challenges come before those of the camps, so 神
 * is camp 4 and challenge 10.
 */
const camps = ['人', '仙', '妖', '神', '魔']

/** What a mission may ask for: a victory; at most so many fallen; at most so many rounds; so many heroes of a camp. */
const challenges: [desc: string, kind: 1 | 2 | 3 | 4, num: number, camp?: number][] = [
  ['战斗胜利', 1, 0],
  ['没有英雄死亡', 2, 0],
  ['最多<c0392b#1名>英雄死亡', 2, 1],
  ['<c0392b#10回合>内获胜', 3, 10],
  ['<c0392b#8回合>内获胜', 3, 8],
  ['<c0392b#6回合>内获胜', 3, 6],
  ...camps.map((camp, i): [string, 4, number, number] => [`至少上阵<c0392b#2名>${camp}族英雄`, 4, 2, i + 1]),
]
/** The second and third condition of a chapter's missions; the first is the victory. */
const pairs = ['4:3', '5:2', '3:7', '4:2', '5:8', '2:9', '4:3', '6:10', '3:11', '6:2']

export const mingGeFB = {
  MING_GE_FB_CHAPTER: Array.from(numerals, (numeral, i) => ({
    id: i + 1,
    name: `第${numeral}章`,
    pic: `img/Destiny/chapter${i + 1}.png`,
    path: (i % chapterWays.length) + 1,
    bg: `battle_bg${i + 1}`,
  })),
  MING_GE_FB_PATH: chapterWays.map((way, i) => ({
    id: i + 1,
    pic: `common/mg_lujing${i + 1}.png`,
    points: way.map(point => point.join(':')).join('#'),
  })),
  MING_GE_FB_MISSION: Array.from({ length: numerals.length * MISSIONS }, (_, i): Sample<'MING_GE_FB_MISSION'> => {
    // Mission 25, for example, is the fifth of chapter 3, has guards at 62.5 and the challenges
    // 1:5:8.
    const id = i + 1,
      power = guardsAt(10 + 2.1 * id),
      battleId = enemies(FuncId.MING_GE_FB, id, { power })
    return {
      id,
      chapter: 1 + Math.floor(i / MISSIONS),
      mission: 1 + (i % MISSIONS),
      heroId: leaderOf(battleId),
      recCP: power,
      challenge: `1:${pairs[i % MISSIONS]}`,
      firstRwd: `3:100036:${20 + id}#6:100037:${2 + Math.floor(id / 10)}#0:7:${10 + id}`,
      rwd: `3:100036:${5 + Math.floor(id / 4)}#6:100037:1#0:7:${5 + Math.floor(id / 4)}`,
      battleId,
    }
  }),
  MING_GE_FB_CHALLENGE: challenges.map(([desc, kind, num, camp = 0], i) => ({ id: i + 1, desc, kind, num, camp })),
  MING_GE_FB_CHEST: Array.from(numerals, (_, i) =>
    [10, 20, 30].map((star, j) => ({ id: i * 3 + j + 1, chapter: i + 1, star, rwd: `3:100007:${3 * (i + j + 1)}#0:1:${50 * (j + 1)}` })),
  ).flat(),
} satisfies Samples
