import type { HeroLock, HeroRecord } from '../../../src/protocol'
import { heroNamed } from '../../templates/battle'
import { hero as tables } from '../../templates/hero'
import { soulExp } from '../../templates/mingGe'
import { gradeAt } from '../../templates/power'
import { rowOf } from '../../templates/rows'
import { LEVEL_GROUP, runeAttrId } from '../../templates/rune'
import { sharedSkillId } from '../../templates/skill'
import { newHero } from '../bag/bag'
import { newId } from '../Store'

/** Who waits for a new player, by stars, and fights in the story. */
const first: [name: string, star: number][] = [
  ['白团', 3],
  ['小满', 3],
  ['灵芽', 2],
  ['阿禾', 1],
]

/** Who is with somebody who has played for long: name, stars, level, grade, and what locks him. The first five fight in the story. */
const company: [name: string, star: number, level: number, grade: number, lock?: keyof HeroLock][] = [
  ['青岚', 5, 16, 0],
  ['赤羽', 5, 20, 0],
  ['小满', 3, 8, 0],
  ['白团', 3, 1, 0],
  ['灵芽', 3, 1, 0],
  ['玄烛', 12, 200, 6],
  ['沧澜', 10, 140, 6],
  ['云将军', 9, 100, 5],
  ['玄烛', 8, 80, 4],
  ['狐十七', 7, 60, 3, 'manual'],
  ['月弦', 6, 40, 2, 'fetter'],
  ['玄烛', 5, 1, 0],
  ['玄烛', 5, 1, 0],
  ['玄烛', 5, 1, 0],
  ['松翁', 5, 30, 1],
  ['夜罗', 5, 1, 0],
  ['鹿鸣', 4, 10, 0],
  ['笠影', 4, 1, 0],
  ['墨生', 4, 1, 0],
  ['虎牙', 4, 1, 0],
  // material for a star of 小满
  ['小满', 3, 1, 0],
  ['小满', 3, 1, 0],
  ['小满', 3, 1, 0],
]

/** A hero who joins. */
export const join = (tid: number, level: number, grade: number): HeroRecord => ({
  ...newHero(),
  _idHex: newId(),
  tid,
  num: 1,
  level,
  grade,
})

const own = <T extends object>(tid: number, more = {} as T) => ({ _idHex: newId(), tid, num: 1, ...more })
/** A soul that was raised, with the best of its random attributes. */
const soul = (tid: number, level: number) => {
  const { quality, protoId } = rowOf('MING_GE', tid)!,
    kinds = rowOf('MING_GE_PROTO', protoId)!.attrType.split('#')
  return own(tid, {
    level,
    exp: soulExp(quality, level),
    randomAttrs: { 1: quality * 10 + Number.parseInt(kinds[0], 10), 2: quality * 10 + Number.parseInt(kinds[1], 10) },
  })
}
/** Something for every slot of a hero of the fifth camp. */
const outfit = (): Partial<HeroRecord> => ({
  equip: { equipMap: Object.fromEntries([2004, 2009, 2014, 2019].map((tid, i) => [i + 1, own(tid, { campMark: 5 })])) },
  rune: {
    map: {
      1: own(20, {
        attrIds: [runeAttrId(1, 7), runeAttrId(2, 7)],
        levelAttrIds: [runeAttrId(2, LEVEL_GROUP), runeAttrId(5, LEVEL_GROUP)],
        skillIds: [sharedSkillId(1, 3), sharedSkillId(6, 2)],
      }),
      2: own(4, { attrIds: [runeAttrId(3, 4), runeAttrId(4, 4)], skillIds: [sharedSkillId(3, 2)] }),
    },
  },
  birthChart: { map: Object.fromEntries([14, 24, 54, 64].map((tid, i) => [i + 1, soul(tid, [10, 6, 5, 1][i])])) },
  fairy: { fairyMap: { 1: own(205), 2: own(303) } },
  talent: { list: [sharedSkillId(2, 4), sharedSkillId(0, 2)].map((tid, pos) => ({ tid, pos })) },
})

export const formFirst = (): HeroRecord[] => first.map(([name, star]) => join(heroNamed(name, star).id, 1, 0))

export function formCompany(): HeroRecord[] {
  const heroes = company.map(([name, star, level, grade, lock]) => {
      const hero = join(heroNamed(name, star).id, level, grade)
      if (lock) hero.lock[lock] = true
      return hero
    }),
    named = (name: string) => heroes[company.findIndex(([other]) => other === name)],
    deputy = named('月弦')
  // one has everything, another one a deputy
  Object.assign(named('玄烛'), outfit())
  named('沧澜').fetter = { map: { 1: { heroIdHex: deputy._idHex, tid: deputy.tid } } }
  return heroes
}

/** As many heroes as a tester wants, of all lines, stars and levels, each with the grade that its level takes. */
export function formCrowd(count: number): HeroRecord[] {
  const rows = tables.HERO.filter(({ protoId }) => protoId)
  return Array.from({ length: count }, (_, i) => {
    const { id, maxLevel } = rows[(i * 37) % rows.length],
      level = 1 + ((i * 13) % maxLevel)
    return join(id, level, gradeAt(id, level))
  })
}
