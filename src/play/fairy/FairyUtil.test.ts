/*
 * Checks the fairy rules on a handful of table rows, without a running game. Fairy 1 belongs to
 * hero 7 and has three stars, fairy 2 is for everybody, and fairy 3 names a hero who isn't in the
 * table. The first test covers attributes and score, the second owner texts, fragment skills and
 * further stars.
 */
import { expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import type { Fairy } from '../../frame/data/Bag'
import { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Attr } from '../../frame/util/AttrType'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { FairyUtil } from './FairyUtil'

/**
 * Star 12 differs by a single point of attribute 1 and still scores 1500, like star 11: the
 * fraction is floored away.
 */
const exclusive = { protoId: 1, type: 2, heroProtoId: 7, attr: '1:2000#3:200' }
useRows({
  HERO: [
    { id: 70, protoId: 7, name: '玄烛' },
    { id: 80, protoId: 8, name: '青岚' },
  ],
  SKILL: [{ id: 1, attr: '3:50#7:300' }],
  FAIRY_SKILL_SCORE: [{ id: 1, score: 300 }],
  FAIRY: [
    { ...exclusive, id: 10, level: 0, skillId: 0 },
    { ...exclusive, id: 11, level: 1, skillId: 1 },
    { ...exclusive, id: 12, level: 2, skillId: 1, attr: '1:2001#3:200' },
    { id: 20, protoId: 2, level: 0, type: 1, heroProtoId: 0, skillId: 0, attr: '' },
    { id: 30, protoId: 3, level: 0, type: 2, heroProtoId: 9, skillId: 1, attr: '' },
  ],
  FAIRY_FRAGMENT: [1, 2, 3].map(id => ({ id, fairyId: id * 10 })),
})
const fairy = (tid: number) => ({ type: ItemType.FAIRY, tid, baseTpl: TplMan.getTplInfo(TplName.FAIRY, tid) }) as Fairy
const textOf = (attrs: Attr[]) => attrs.map(({ type, value }) => `${type}:${value}`).join('#')

test('a fairy shares its skill only with its own hero; its score knows no wearer', () => {
  // Skill 1 adds 50 to attribute 3 and brings 300 of attribute 7, but only for hero 70. Its score
  // of 300 counts for any wearer: 1200 + 300 = 1500.
  const [owner, other] = [70, 80].map(tid => new HeroData({ _idHex: 'h', tid })),
    plain = '1:2000#3:200',
    cases: [tid: number, wearer: HeroData | undefined, attrs: string, score: number][] = [
      [11, owner, '1:2000#3:250#7:300', 1500],
      [11, other, plain, 1500],
      [11, undefined, plain, 1500],
      [10, owner, plain, 1200],
      [12, undefined, '1:2001#3:200', 1500],
      [20, owner, '', 0],
    ]
  for (const [tid, wearer, attrs, score] of cases) {
    const worn = fairy(tid)
    expect([tid, textOf(FairyUtil.getAttr(worn, wearer)), FairyUtil.getFairyCp(worn)]).toEqual([tid, attrs, score])
  }
  // Summed over both slots: 2000 + 2000, 200 + 250, and 300 from the one skill.
  owner.fairyDic = { 1: fairy(10), 2: fairy(11) }
  expect([FairyUtil.getHeroFairyAttr(owner), FairyUtil.getHeroFairyAttr(other)]).toEqual([{ 1: 4000, 3: 450, 7: 300 }, {}])
})

test('whom a fairy belongs to, what its fragments promise, and whether it can rise', () => {
  expect([11, 20, 30].map(tid => FairyUtil.getFairyHeroTip(fairy(tid)))).toEqual(['专属：玄烛', '通用仙器', ''])
  // the skill of the first star alone is no promise
  expect([1, 2, 3].map(tid => FairyUtil.getSkillId({ type: ItemType.FAIRYFRAG, tid }))).toEqual([1, undefined, undefined])
  // 12 is the last star of its line, and 20 the only one.
  expect([10, 12, 20].map(tid => FairyUtil.isLevelUp(fairy(tid)))).toEqual([true, false, false])
})
