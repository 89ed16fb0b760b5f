/*
 * Checks the hero calculations against a small set of made-up table rows that the expected numbers
 * are built from. The tests of attributes, power and improvements walk through cases: a label, the
 * fields in which a hero differs from the plain record, and the result. The label is compared
 * along with the result, so a failing case names itself. Bag, wallet and line-ups are shared
 * state, emptied before each test and again before each case of what can be improved.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { type AttrMap, AttrType } from '../../frame/util/AttrType'
import type { HeroRecord } from '../../protocol'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'
import { HeroUtil } from './HeroUtil'

/**
 * The rows below spread this one, so a hero has five stars, camp 2 and 100 of attribute 3 unless
 * its row says otherwise.
 */
const hero = { protoId: 1, camp: 2, star: 5, job: 1, maxGrade: 2, maxLevel: 40, baseAttr: '3:100', growAttr: '', skill: '', nextStarId: 0 }
const skill = { protoId: 0, level: 1, attr: '', cp: 0, cpRate: 0 }
// The cases lean on a few relations between these rows. Hero 52 has protoId 0 and stands for any
// hero of five stars and camp 2. Grades exist for protoId 1 only, with level caps of 20, 30 and
// 40. Skills 12, 13 and 14 share protoId 10, which makes them levels of one skill. Changing a
// number here changes expected results further down.
useRows({
  GLOBAL: Object.entries({ 4001: 10, 4002: 11, 4003: 100, 4004: 7, 51001: 80, 51002: 100 }).map(([id, value]) => ({
    id: +id,
    value: `${value}`,
  })),
  HERO: [
    { ...hero, id: 1, growAttr: '3:10', skill: '1#2#3#4' },
    { ...hero, id: 2, protoId: 2, baseAttr: '1:1000#3:100#4:30', skill: '5#3' },
    { ...hero, id: 3, protoId: 3, nextStarId: 4, cost1: '1:1:1#12:52:2#', cost2: '0', cost3: '' },
    { ...hero, id: 6, protoId: 4, star: 4, camp: 3 },
    { ...hero, id: 7, protoId: 5, nextStarId: 8, cost1: '1:52:2#1:1:1', cost2: '0', cost3: '0' },
    { ...hero, id: 52, protoId: 0 },
    { ...hero, id: 9, protoId: 9, star: 11 },
  ],
  HERO_GRADE: [0, 1, 2].map(grade => ({
    id: grade,
    protoId: 1,
    grade,
    attr: grade ? '3:50' : '',
    skillNum: grade,
    maxLevel: 20 + grade * 10,
    costM0: 500,
    costItem: 5,
  })),
  HERO_LEVEL: [11, 21, 31, 40].map(level => ({ level, m0: 100, heroExp: 50 })),
  SKILL: [
    { ...skill, id: 1, protoId: 1, cp: 10 },
    { ...skill, id: 2, protoId: 2, cp: 20, attr: '1003:2000' },
    { ...skill, id: 3, protoId: 3, cp: 40, cpRate: 1000 },
    { ...skill, id: 4, protoId: 4, cp: 80 },
    { ...skill, id: 5, protoId: 5, cp: 50, cpRate: 1000 },
    { ...skill, id: 12, protoId: 10, level: 2, attr: '2:2', cp: 200 },
    { ...skill, id: 13, protoId: 10, level: 3, attr: '2:3', cp: 300 },
    { ...skill, id: 14, protoId: 10, level: 3, attr: '2:4', cp: 400 },
  ],
  EQUIP: [
    { id: 1, type: 1, attr: '3:50', campMarkAttr: '3:7', suitType: 1 },
    { id: 2, type: 2, attr: '1:10', campMarkAttr: '', suitType: 1 },
    { id: 3, type: 3, attr: '4:10', campMarkAttr: '4:20', suitType: 1 },
  ],
  EQUIP_SUIT: [2, 3].map(num => ({ id: num, suitType: 1, num, attr: `4:${num * 3}` })),
  RUNE: [
    { id: 5, quality: 1 },
    { id: 6, quality: 1 },
  ],
  RUNE_ATTR: [
    { id: 1, attr: '2:100' },
    { id: 2, attr: '2:1000' },
  ],
  HERO_TALENT: [
    { id: 1, level: 1, skillId: 12, isMax: 0, nextId: 2, learnCost: '3:12:1' },
    { id: 2, level: 2, skillId: 13, isMax: 1, nextId: 0, learnCost: '3:512:1' },
  ],
  FAIRY: [
    { id: 1, type: 2, heroProtoId: 1, skillId: 13 },
    { id: 2, type: 1, heroProtoId: 0, skillId: 13 },
  ],
  HERO_FETTERS: [{ id: 1, heroProtoId: 1, pos: 1, type: 1, value: 2, star: 5, minHeroStar: 5, maxHeroStar: 9, attrGroup: 8 }],
  HERO_FETTERS_ATTR: [{ id: 1, star: 5, group: 8, attr: '3:5#7:1' }],
  UPSTARPROP: [{ id: 100048, star: 5, camp: 2 }],
  MING_GE: [1, 2].map(quality => ({ id: quality, type: 1, protoId: 4, quality })),
  MING_GE_POSITION: [{ id: 1, heroStar: 5, type: 1, protoIds: '4|5', masterLevel: 1 }],
  FAIRY_POSTION: [{ id: 1, heroStar: 5, heroLevel: 1, type: 1 }],
})
const { bag, master } = GameData.getIns()

let ids = 0
/**
 * Records share this object and the one below, so a test that needs another lock replaces the
 * object instead of writing into it.
 */
const lock = { manual: false, heroReplace: false, limitChange: false, fetter: false }
const worn = { equip: { equipMap: {} }, talent: { list: [] }, rune: { map: {} }, birthChart: { map: {} } }
/**
 * Each record gets an id of its own from the counter. The given fields are spread last, so they
 * win, even an empty id.
 */
const record = (more: Partial<HeroRecord>): HeroRecord => ({
  _idHex: `h${ids++}`,
  tid: 1,
  num: 1,
  level: 1,
  grade: 0,
  skin: 0,
  lock,
  ...worn,
  ...more,
})
const item = (tid: number, more = {}) => ({ _idHex: `i${ids++}`, tid, num: 1, ...more })
/**
 * A skillId of 0 gives a rune without a skill.
 */
const rune = (tid: number, skillId: number, more = {}) => item(tid, { attrIds: [], skillIds: [skillId], ...more }) as never
/**
 * campMark is the camp whose bonus the piece carries; 0 means no mark.
 */
const equip = (tid: number, campMark = 0) => item(tid, { campMark }) as never

beforeEach(reset)
/**
 * A function declaration, so beforeEach can take it above. The loop over the improvements calls it
 * too, because each case fills the bag and the wallet for itself.
 */
function reset() {
  vi.restoreAllMocks()
  for (const store of [bag.hero, bag.equip, bag.prop, bag.rune, bag.mingGe, bag.fairy]) store.list = []
  Object.assign(master, { level: 1 })
  Object.assign(master.wallet, { m0: 0, heroExp: 0 })
  PositionStore.posDataArr = []
}

test('attributes: percentages scale what the hero has of itself, not what it wears', () => {
  // Level 10 adds nine growths: 100 + 9 × 10 = 190. At grade 2 the 50 of that grade's row joins
  // the base, and skill 2, open by then, adds 20 percent: 150 × 1.2 = 180. Equipment comes after
  // the percentage, so a piece makes it 230, not 240. Three pieces of a suit earn the 9 of the row
  // for three, without the 6 of the row for two. Rune 5 ignores its levelAttrIds and gives 100,
  // rune 6 gives 100 + 1000, and the unknown id 404 adds nothing.
  const cases: [what: string, hero: Partial<HeroRecord>, attrs: AttrMap][] = [
    ['no growth at level 0', { level: 0 }, { 3: 100 }],
    ['nor at level 1', {}, { 3: 100 }],
    ['nine times at level 10', { level: 10 }, { 3: 190 }],
    ['a grade adds, and opens skills', { grade: 2 }, { 3: (100 + 50) * 1.2 }],
    ['a piece comes on top', { grade: 2, equip: { equipMap: { 1: equip(1) } } }, { 3: 180 + 50 }],
    ['with its mark where that suits the camp', { equip: { equipMap: { 1: equip(1, 2) } } }, { 3: 157 }],
    ['and without where not', { equip: { equipMap: { 1: equip(1, 3) } } }, { 3: 150 }],
    [
      'a suit by the number of its pieces',
      { equip: { equipMap: { 1: equip(1), 2: equip(2), 3: equip(3) } } },
      { 1: 10, 3: 150, 4: 10 + 9 },
    ],
    [
      'one level of a skill, the highest, of equal ones the first',
      { rune: { map: { 1: rune(5, 12), 2: rune(5, 14) } }, talent: { list: [{ tid: 2, pos: 0 }] } },
      { 2: 4, 3: 100 },
    ],
    [
      'what levels gave a rune, above the fifth template',
      { rune: { map: { 1: rune(5, 0, { attrIds: [1], levelAttrIds: [2] }), 2: rune(6, 0, { attrIds: [1], levelAttrIds: [2, 404] }) } } },
      { 2: 1200, 3: 100 },
    ],
    ['fetters', { fetter: { map: { 1: { heroIdHex: 'x', tid: 2 } } } }, { 3: 105, 7: 1 }],
    ['nothing worn without an id', { _idHex: '', equip: { equipMap: { 1: equip(1) } } }, { 3: 100 }],
  ]
  for (const [what, source, attrs] of cases) expect([what, HeroUtil.getAttr(new HeroData(record(source)))]).toEqual([what, attrs])

  const report = vi.spyOn(GlobalConfig, 'reportError').mockReturnValue()
  // Hero 2 has no row for grade 3. It keeps its plain attributes, and the mistake is reported once
  // instead of thrown.
  expect(HeroUtil.getAttr(new HeroData(record({ tid: 2, grade: 3 })))).toEqual({ 1: 1000, 3: 100, 4: 30 })
  expect(report.mock.calls).toEqual([['normalError', '有英雄阶数不正确，阶数：3，ID:2']])
})

test('combat power: attributes by their weights, then what skills add and multiply', () => {
  // A point of attribute 3 is worth 2. At grade 2 that makes 180 × 2 = 360, to which the first
  // three skills add 10, 20 and 40; the third also multiplies by 1.1, and the fourth stays out.
  // Attributes go by skillNum, which opens only two skills at that grade, so the two counts
  // differ. Of the learned skills only level 3 counts, with 300 for itself and 19 for its
  // attribute.
  const cases: [what: string, hero: Partial<HeroRecord>, power: number][] = [
    ['the first skill at grade 0', { tid: 2 }, 803],
    ['one more with each grade, whatever is open', { grade: 2 }, Math.floor((360 + 10 + 20 + 40) * 1.1)],
    [
      'learned skills, the highest level of each',
      { rune: { map: { 1: rune(5, 12) } }, talent: { list: [{ tid: 2, pos: 0 }] } },
      200 + 19 + 10 + 300,
    ],
    ['a fairy of its own brings its skill, another one does not', { fairy: { fairyMap: { 1: item(1), 2: item(2) } } }, 200 + 19 + 10 + 300],
  ]
  for (const [what, source, power] of cases) expect([what, HeroUtil.getCP(new HeroData(record(source)))]).toEqual([what, power])
  const anybody = new HeroData(record({ tid: 3 }))
  // Attributes passed in replace the hero's own, whose 100 of attribute 3 would alone be worth
  // 200.
  expect(HeroUtil.getCP(anybody, { [AttrType.DEF]: 33 })).toBe(88)
  // 700 × 1.15 is a little less than 805 in floating point
  useRows({ SKILL: [{ ...skill, id: 1, cpRate: 1500 }] })
  // The skill adds no power of its own here: 350 × 2 = 700, and a rate of 1500 means 15 percent
  // more.
  expect(HeroUtil.getCP(new HeroData(record({})), { [AttrType.ATK]: 350 })).toBe(805)
})

test('what can be improved', () => {
  // own replaces the whole list of heroes, while stones adds to the props that are there.
  const own = (...heroes: Partial<HeroRecord>[]) => (bag.hero.list = heroes.map(more => new HeroData(record(more)))),
    soul = (quality: number, level = 0) => ({ tid: quality, level, baseTpl: { type: 1, protoId: 4, quality } }) as never,
    wallet = (m0: number, heroExp: number) => Object.assign(master.wallet, { m0, heroExp }),
    stones = (tid: number, num: number, type = 2) => bag.prop.list.push({ tid, num, baseTpl: { type } } as never),
    runes = (...isFood: number[]) => (bag.rune.list = isFood.map(isFood => ({ baseTpl: { isFood } }) as never)),
    equips = (...pieces: [cp: number, mark?: number, extra?: number][]) =>
      (bag.equip.list = pieces.map(([baseCP, campMark = 0, campCP = 0]) => ({ baseTpl: { type: 1 }, baseCP, campMark, campCP }) as never))
  type Check = (hero: HeroData) => boolean
  // The checks are called without HeroUtil in front of them, so they must not rely on this.
  const { canLevelOrGradeUp, canEquipBetter, canUpStar, canTalentLearnOrUp, canRuneOn, canMingGeOn, canFairyOn, canFetter } = HeroUtil
  // Level 20 is the cap of grade 0, so a hero there is asked for the price of a grade, 500 and
  // five stones, instead of that of a level. Hero 3 needs one hero 1 and two of five stars and
  // camp 2. Heroes 2, 1 and 7 suffice; with 6, which has four stars, hero 1 would have to count
  // twice. Hero 7 asks for the same in the other order, so the wide slot must not use up hero 1.
  // Souls are compared by quality first, and by level only where quality is equal.
  const cases: [what: string, check: Check, can: boolean, hero: Partial<HeroRecord>, given?: () => unknown][] = [
    ['the next level', canLevelOrGradeUp, true, { level: 10 }, () => wallet(100, 50)],
    ['copper alone', canLevelOrGradeUp, false, { level: 10 }, () => wallet(100, 49)],
    ['a grade at the cap', canLevelOrGradeUp, true, { level: 20 }, () => wallet(500, 0) && stones(100001, 5)],
    ['a stone too few', canLevelOrGradeUp, false, { level: 20 }, () => wallet(500, 0) && stones(100001, 4)],
    ['below the last cap, which is that of the template', canLevelOrGradeUp, true, { level: 39, grade: 2 }, () => wallet(100, 50)],
    ['nothing without the row of its grade', canLevelOrGradeUp, false, { tid: 2, level: 10, grade: 2 }, () => wallet(100, 50)],
    ['at the last cap', canLevelOrGradeUp, false, { level: 40, grade: 2 }, () => wallet(1e9, 1e9) && stones(100001, 99)],

    ['an empty part', canEquipBetter, true, {}, () => equips([0])],
    ['an equal piece', canEquipBetter, false, { equip: { equipMap: { 1: equip(1) } } }, () => equips([100])],
    ['a mark for its camp', canEquipBetter, true, { equip: { equipMap: { 1: equip(1) } } }, () => equips([90, 2, 11])],
    ['a mark for another camp', canEquipBetter, false, { equip: { equipMap: { 1: equip(1) } } }, () => equips([90, 3, 11])],

    ['a given hero and two of a kind', canUpStar, true, { tid: 3 }, () => own({ tid: 2 }, { tid: 1 }, { tid: 7 })],
    ['the given one does not count twice', canUpStar, false, { tid: 3 }, () => own({ tid: 2 }, { tid: 1 }, { tid: 6 })],
    ['nor where it is asked for last', canUpStar, false, { tid: 7 }, () => own({ tid: 1 }, { tid: 2 })],
    ['a prop in its place', canUpStar, true, { tid: 7 }, () => own({ tid: 1 }, { tid: 2 }) && stones(100048, 1, 11)],
    ['the last star', canUpStar, false, { tid: 1 }],

    ['no talent below ten stars', canTalentLearnOrUp, false, {}, () => stones(12, 1)],
    ['a first talent', canTalentLearnOrUp, true, { tid: 9 }, () => stones(12, 1)],
    ['not the same skill twice', canTalentLearnOrUp, false, { tid: 9, talent: { list: [{ tid: 2, pos: 1 }] } }, () => stones(12, 1)],
    ['the next level of a talent', canTalentLearnOrUp, true, { tid: 9, talent: { list: [{ tid: 1, pos: 0 }] } }, () => stones(512, 1)],

    ['a closed slot for runes', canRuneOn, false, { level: 99 }, () => runes(0)],
    ['an open one', canRuneOn, true, { level: 100 }, () => runes(1, 0)],
    ['but for what runes only eat', canRuneOn, false, { level: 100 }, () => runes(1)],
    [
      'a soul of better quality',
      canMingGeOn,
      true,
      { birthChart: { map: { 1: item(1, { level: 9 }) } } },
      () => (bag.mingGe.list = [soul(2)]),
    ],
    [
      'of equal quality with more levels',
      canMingGeOn,
      true,
      { birthChart: { map: { 1: item(1, { level: 2 }) } } },
      () => (bag.mingGe.list = [soul(1), soul(1, 3)]),
    ],
    ['no better', canMingGeOn, false, { birthChart: { map: { 1: item(2) } } }, () => (bag.mingGe.list = [soul(2)])],
    ['a fairy for an empty slot', canFairyOn, true, {}, () => (bag.fairy.list = [{ baseTpl: { type: 1 } } as never])],
    [
      'never for a filled one',
      canFairyOn,
      false,
      { fairy: { fairyMap: { 1: item(1) } } },
      () => (bag.fairy.list = [{ baseTpl: { type: 1 } } as never]),
    ],
    ['fetters', canFetter, true, {}],
    ['not for one who is a fetter', canFetter, false, { lock: { ...lock, fetter: true } }],
  ]
  for (const [what, check, can, source, given] of cases) {
    reset()
    const hero = new HeroData(record(source))
    given?.()
    // The hero joins after given has run, since own would otherwise throw it out of the list
    // again.
    bag.hero.list.push(hero)
    expect([what, check(hero)]).toEqual([what, can])
    // whatever can be improved lights the dot, but for fetters
    expect([what, HeroUtil.canOprateBetter(hero)]).toEqual([what, can && check !== canFetter])
  }
  const [hero, other] = own({}, { tid: 2 }),
    [slot] = [{ id: 1, heroProtoId: 1, pos: 1, type: 1, value: 2, star: 5, minHeroStar: 5, maxHeroStar: 9, attrGroup: 8 }]
  expect([hero, other].map(h => HeroUtil.canFetterOnOne(h, slot))).toEqual([true, true])
  // a dot that leads to nobody would never go out
  other.lock = { ...other.lock!, manual: true }
  // The bag holds just these two, so locking the other one leaves the hero without a candidate.
  expect(HeroUtil.canFetterOnOne(hero, slot)).toBe(false)
  // Below eleven stars the answer is 1. The 80 and 100 repeat the values of GLOBAL rows 51001 and
  // 51002, and beyond twelve stars it stays at 100.
  expect([10, 11, 12, 14].map(HeroUtil.getUpStarMasterLv)).toEqual([1, 80, 100, 100])
})

test('who may not be given away, and the one reason that is told', () => {
  const told: string[] = []
  Object.assign(Managers, { noticeMan: { showNotice: (text: string) => told.push(text) } })
  // The second hero is locked by hand, a deputy and in the story line-up all at once, and only the
  // first of these is told. Line-up 1002 holds nobody back, unlike 1001 and 91000.
  const cases: [lock: Partial<HeroRecord['lock']>, funcId: number, reason?: string][] = [
    [{}, 1002],
    [{ manual: true, fetter: true }, 1001, '该英雄已被手动锁定'],
    [{ fetter: true }, 0, '该英雄已经是副将了'],
    [{}, 1001, '该英雄在剧情阵容中已上阵'],
    [{}, 91000, '该英雄在天梯赛防守阵容中已上阵'],
  ]
  for (const [locks, funcId, reason] of cases) {
    const hero = new HeroData(record({ lock: { ...lock, ...locks } }))
    PositionStore.posDataArr = [{ funcId, tid: 1, grids: [{ _idHex: hero.idHex!, pos: 1 }] }]
    // Elements are evaluated from left to right, so told is emptied after both calls. A single
    // text in it shows that the call without true stays silent.
    expect([HeroUtil.checkLock(hero), HeroUtil.checkLock(hero, true), told.splice(0)]).toEqual([!!reason, !!reason, reason ? [reason] : []])
  }
})

test('the order of the roster', () => {
  const heroes = [{ tid: 9 }, { tid: 1, level: 2 }, { tid: 2, level: 2 }, { tid: 6, level: 9 }, { tid: 3, level: 3 }].map(
    more => new HeroData(record(more)),
  )
  // Hero 6 has the fewest stars of all, and comes first only because it stands in the story
  // line-up.
  PositionStore.posDataArr = [{ funcId: 1001, tid: 1, grids: [{ _idHex: heroes[3].idHex!, pos: 1 }] }]
  // After the story come stars, then level. Heroes 1 and 2 are equal in stars, level, camp and
  // job, so the lower tid decides.
  expect(HeroUtil.sort(heroes).map(({ tid }) => tid)).toEqual([6, 9, 3, 1, 2])
})
