/*
 * Sends messages through the decoders to the bag and the heroes, then checks which commands follow
 * and what state the items are in. Small tables replace the game's rows, so every expected figure
 * can be traced to them. Both managers and the bag exist once for all tests, so a test starts from
 * what the one before left and sends init messages for the lists it relies on.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import '../../../test/stage'
import { faults } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { MsgDecoders } from '../../frame/MsgDecoders'
import {
  type Bodies,
  type EquipRecord,
  type HeroRecord,
  ItemType,
  type MsgId,
  type RuneRecord,
  BagMsg,
  HeroMsg,
  TalentMsg,
  PersonalMsg,
  SystemMsg,
  ActHeroBackMsg,
  ForgeMsg,
} from '../../protocol'
import { HeroMan } from '../hero/HeroMan'
import { HeroUpGradeSuccMan } from '../hero/HeroUpGradeSuccMan'
import { Managers } from '../Managers'
import { BagMan } from './BagMan'

const { bag } = GameData.getIns()
// Hero 10 and hero 11 share a protoId and differ in star, so changing the tid from one to the
// other shows as a change of stars. Tids without a row here, such as 97 to 99, count as unknown to
// the tables.
useRows({
  GLOBAL: [
    { id: 4001, value: '5' },
    { id: 4002, value: '6' },
  ],
  HERO: [
    { id: 10, protoId: 1, star: 5, camp: 2, skill: '' },
    { id: 11, protoId: 1, star: 6, camp: 2, skill: '' },
  ],
  HERO_GRADE: [1, 2].map(grade => ({ id: grade, protoId: 1, grade })),
  EQUIP: [
    { id: 1, type: 1, attr: '3:10#1:5', campMarkAttr: '3:5' },
    { id: 2, type: 1, attr: '3:20', campMarkAttr: '' },
  ],
  PROP: [{ id: 9 }, { id: 100001 }],
  RUNE: [6, 7, 8, 9].map(id => ({ id })),
  FAIRY: [
    { id: 7, level: 1 },
    { id: 8, level: 2 },
  ],
})
// Keeps the screen from opening when a hero's grade changes; the tests look at commands and data
// only.
vi.spyOn(HeroUpGradeSuccMan.prototype, 'show').mockReturnValue()
Object.assign(Managers, { noticeMan: { showNotice: () => {} } })
// The instances are not kept: creating them is enough for their messages to be heard.
new HeroMan()
new BagMan()
/**
 * The listeners below read this variable at each call, so a new array can be put in it before each
 * message. A command without data is kept as its bare name, one with data as a pair.
 */
let news: unknown[] = []
// all but the screens that open because of it
for (const name of Object.values(GameCmd).filter(name => !name.endsWith('UI')))
  LogicModule.regCmd(name, news, (data: unknown) => news.push(data === undefined ? name : [name, data]))

/** Sends a message as it comes from the wire, and tells the commands that follow. */
function after<I extends MsgId>(id: I, body: Bodies[I]): unknown[] {
  news = []
  // The decoder gets a copy, so a body that a test sends twice is the same both times, whatever
  // decoding does to it.
  LogicModule.exeMsg(id, MsgDecoders.getIns().getDecodeData(id, structuredClone(body)))
  return news
}

const equip = (_idHex: string, tid = 1): EquipRecord => ({ _idHex, tid, num: 1, campMark: 0 })
const rune = (_idHex: string, tid: number, ...skillIds: number[]): RuneRecord => ({ _idHex, tid, num: 1, attrIds: [], skillIds })
const lock = { manual: false, heroReplace: false, limitChange: false, fetter: false }
/**
 * Wears a piece and a rune in slot 1 and a fairy in slot 2. What is given in more replaces whole
 * fields: an equip passed there takes the place of the entire map, not of single slots.
 */
const hero = (_idHex: string, more: Partial<HeroRecord> = {}): HeroRecord => ({
  _idHex,
  tid: 10,
  num: 1,
  level: 30,
  grade: 1,
  skin: 0,
  lock,
  equip: { equipMap: { 1: equip('worn') } },
  talent: { list: [] },
  rune: { map: { 1: rune('r1', 6, 100) } },
  birthChart: { map: {} },
  fairy: { fairyMap: { 2: { _idHex: 'f1', tid: 7, num: 1 } } },
  ...more,
})

test('items come, change and go; the same data again change nothing', () => {
  const props = { data: [{ _idHex: 'p1', tid: 100001, num: 3 }] }
  // The second round sends the same list again. Init replaces what is there, so one item remains,
  // not two.
  for (const _ of [1, 2]) {
    expect(after(BagMsg.PROP_INIT_REC, props)).toEqual(['itemInit'])
    expect(bag.prop.list).toEqual([expect.objectContaining({ tid: 100001, type: ItemType.PROP })])
  }
  // The list in the command holds tids, while the messages name items by _idHex.
  const change = (...list: number[]) => ['itemChangeNum', { type: 3, itemType: 3, list }]
  // The id that the bag does not have is skipped, so only the tid of p1 is told.
  expect(after(BagMsg.CHANGE_NUM_REC, { type: 3, changes: [{ _idHex: 'p1', num: 5 }, { _idHex: 'gone', num: 5 }] })).toEqual([change(100001)]) // biome-ignore format: one line reads better
  expect([bag.getNum(ItemType.PROP, 100001), bag.getNum(ItemType.PROP, 9)]).toEqual([5, 0])
  // A count of 0 takes the item out of the bag, yet it is told as a change of number and not as a
  // deletion.
  expect([after(BagMsg.CHANGE_NUM_REC, { type: 3, changes: [{ _idHex: 'p1', num: 0 }] }), bag.prop.list]).toEqual([[change(100001)], []])
  // costs in this prop are affordable from now on, and no longer afterwards
  expect(after(BagMsg.PROP_NEW_REC, { list: [{ _idHex: 'p2', tid: 9, num: 1 }] })).toEqual(['itemAddNew', change(9)])
  // The same item arriving again is told again with both commands, but does not get a second
  // entry.
  expect(after(BagMsg.PROP_NEW_REC, { list: [{ _idHex: 'p2', tid: 9, num: 1 }] })).toHaveLength(2)
  expect(bag.getList(ItemType.PROP)).toHaveLength(1)
  expect(after(BagMsg.DELETE_REC, { type: 3, _idHexList: ['p2', 'gone'] })).toEqual([
    ['itemDelete', { type: 3, itemType: 3, list: [9] }],
    change(9),
  ])
  // Nothing is left to delete, so no command follows at all.
  expect(after(BagMsg.DELETE_REC, { type: 3, _idHexList: ['p2'] })).toEqual([])
})

test('every change of a hero happens in place, and is told after it has happened', () => {
  after(BagMsg.HERO_INIT_REC, { data: [hero('h1'), hero('h2')] })
  // Fetched once and used by the checks below to the end of the test: a change that put another
  // object in the bag would leave this one stale and fail them.
  const own = bag.hero.getItem('h1')!,
    idHex = 'h1',
    at = { heroIdHex: 'h1', pos: 2 },
    slot = { idHex, pos: 2 }
  // Builds one tuple type for each message id and joins them into a union, so the compiler checks
  // every body against the id beside it.
  type Case = { [I in MsgId]: [id: I, body: Bodies[I], commands: unknown[], state: () => unknown, value: unknown] }[MsgId]
  // The cases run in this order and build on each other. Rune r2 goes into slot 2 with tid 6,
  // becomes 8, then 9, and is taken off, which leaves slot 1 alone. The messages that change r2
  // name no slot: the rune is found by its _idHex. Moving or removing a case changes what later
  // ones start from.
  const cases: Case[] = [
    [
      HeroMsg.UPDATE_BASE_REC,
      { _idHex: idHex, level: 31 },
      [
        ['heroBaseChange', idHex],
        ['heroLevelChange', { idHex, oldLevel: 30, newLevel: 31 }],
      ],
      () => [own.level, own.grade],
      [31, 1],
    ],
    [
      HeroMsg.UPDATE_BASE_REC,
      { _idHex: idHex, grade: 2 },
      [
        ['heroBaseChange', idHex],
        ['heroGradeChange', { idHex, oldGrade: 1, newGrade: 2 }],
      ],
      () => own.grade,
      2,
    ],
    [
      HeroMsg.UPDATE_BASE_REC,
      { _idHex: idHex, tid: 11 },
      [
        ['heroBaseChange', idHex],
        ['heroTidChange', { idHex }],
      ],
      () => [own.baseTpl.star, bag.hero.maxStar],
      [6, 6],
    ],
    [
      HeroMsg.EQUIP_ON_REC,
      { heroIdHex: idHex, equipList: [equip('new', 2)] },
      [['heroEquipOn', { idHex }]],
      () => own.equipDic[1].baseCP,
      40,
    ],
    [HeroMsg.EQUIP_OFF_REC, { heroIdHex: idHex, posList: [1] }, [['heroEquipOff', { idHex }]], () => own.equipList, []],
    [HeroMsg.RUNE_ON_REC, { ...at, rune: rune('r2', 6, 7) }, [['heroRuneOn', { idHex }]], () => own.runeDic[2].skillIds, [7]],
    [HeroMsg.RUNE_TUPO_REC, { heroIdHex: idHex, rune: rune('r2', 8, 7) }, [['heroRuneTupo', { idHex }]], () => own.runeDic[2].tid, 8],
    [
      HeroMsg.RUNE_LEVEL_UP_REC,
      { heroIdHex: idHex, rune: rune('r2', 9, 8) },
      [
        ['heroRuneLevelUp', { idHex, rune: expect.objectContaining({ tid: 9 }) }],
        ['runeSkillLevelUp', [{ before: 7, after: 8 }]],
      ],
      () => own.runeDic[2].tid,
      9,
    ],
    [HeroMsg.RUNE_OFF_REC, at, [['heroRuneOff', { idHex }]], () => Object.keys(own.runeDic), ['1']],
    [
      TalentMsg.UPDATE_REC,
      { heroIdHex: idHex, talent: { tid: 3, pos: 1 } },
      [['heroTalentChange', { idHex }]],
      () => own.talentDic[1].tid,
      3,
    ],
    [TalentMsg.FORGET_REC, { heroIdHex: idHex, pos: 1 }, [['heroTalentChange', { idHex }]], () => own.talentDic, {}],
    [PersonalMsg.CHANGE_SKIN_REC, { heroIdHex: idHex, skin: 5 }, [['heroSkinChange', { idHex }]], () => own.skin, 5],
    [
      HeroMsg.FAIRY_LEVELUP_REC,
      { ...at, fairy: { _idHex: 'f1', tid: 8, num: 1 } },
      [['heroFairyLevelUp', slot]],
      () => own.fairyDic[2].baseTpl.level,
      2,
    ],
    [HeroMsg.FAIRY_OFF_REC, at, [['heroFairyOff', slot]], () => own.fairyDic, {}],
    [
      HeroMsg.FAIRY_ON_REC,
      { ...at, fairy: { _idHex: 'f1', tid: 7, num: 1 } },
      [['heroFairyOn', slot]],
      () => own.fairyDic[2].baseTpl.level,
      1,
    ],
    [HeroMsg.FETTER_ON_REC, { ...at, fetter: { heroIdHex: 'h2', tid: 10 } }, [['heroFetterOn', slot]], () => own.isFetter, true],
    [HeroMsg.FETTER_OFF_REC, at, [['heroFetterOff', slot]], () => own.isFetter, false],
    [
      SystemMsg.LOCK_STATUS_REC,
      { lock: { ...lock, fetter: true, ownerObjType: 1, ownerIdHex: idHex } },
      [['heroLockStatus', { ownerIdHex: idHex }]],
      () => own.isFetterHero,
      true,
    ],
    [
      HeroMsg.HERO_REBORN_REC,
      { hero: hero('h1', { level: 1 }) },
      [['heroReborn', { idHex }]],
      () => [own.level, own.skin, own.lock],
      [1, 0, lock],
    ],
    // what it wore is in the bag again, and the talent forgotten whose slot is closed
    ...([HeroMsg.HERO_BACK_REC, ActHeroBackMsg.BACK_REC] as const).map(
      (id): Case => [
        id,
        { hero: hero('h1', { tid: 10, talent: { list: [0, 1].map(pos => ({ tid: 3, pos })) } }) },
        [['heroBaseChange', idHex], ['heroTidChange', { idHex }], 'heroBack'],
        () => [own.baseTpl.star, own.equipList, own.runeDic, Object.keys(own.talentDic)],
        [5, [], {}, ['0']],
      ],
    ),
  ]
  for (const [id, body, commands, state, value] of cases) {
    // The id stands on both sides so that a failure shows which message it was. The casts are
    // needed because the loop loses the tie between an id and its body; 5.1 merely picks one valid
    // type.
    expect([id, after(id as '5.1', body as Bodies['5.1'])]).toEqual([id, commands])
    // The state is a function because it must be read after the message, not when the table is
    // built.
    expect([id, state()]).toEqual([id, value])
  }
  // sent anew after a lost connection: who shows the hero still has the right one
  expect(after(BagMsg.HERO_INIT_REC, { data: [hero('h1', { level: 50 })] })).toEqual(['itemInit', 'heroInit'])
  // The new list lacks h2, which therefore goes, while h1 keeps its object and takes the new
  // level.
  expect([bag.hero.list.length, bag.hero.getItem('h1') === own, own.level]).toEqual([1, true, 50])
  // Only the last command is compared here, so others may come before it. The unknown id causes no
  // deletion of its own.
  expect(after(BagMsg.DELETE_REC, { type: 1, _idHexList: ['h1', 'gone'] }).at(-1)).toEqual(['heroDelete', { idHex }])
  // A late message about a deleted hero is ignored without a command.
  expect(after(HeroMsg.UPDATE_BASE_REC, { _idHex: 'h1', level: 60 })).toEqual([])
})

test('what may be worn or lie in the bag changes where it is, and only there', () => {
  after(BagMsg.HERO_INIT_REC, { data: [hero('h1')] })
  after(BagMsg.EQUIP_INIT_REC, { data: [equip('e1')] })
  after(BagMsg.RUNE_INIT_REC, { data: [rune('r9', 6, 1)] })
  after(BagMsg.FAIRY_INIT_REC, { data: [{ _idHex: 'f9', tid: 7, num: 1 }] })
  const marked = (piece: EquipRecord) => ({ ...piece, campMark: 2 })
  // No hero is named, so the piece is looked for in the bag.
  expect(after(ForgeMsg.EQUIP_MARK_REC, { result: 0, equip: marked(equip('e1')) })).toEqual(['bagEquipMark'])
  // A result other than 0 means that nothing was done: the tid 2 sent along must not reach the
  // piece, which the check below still finds with tid 1.
  expect(after(ForgeMsg.EQUIP_MARK_REC, { result: 1, equip: marked(equip('e1', 2)) })).toEqual([])
  // With a hero named, BagMan leaves the message to the heroes, and just the one command follows.
  expect(after(ForgeMsg.EQUIP_RECAST_REC, { result: 0, heroIdHex: 'h1', equip: marked(equip('worn')) })).toEqual([
    ['heroEquipRecast', { idHex: 'h1' }],
  ])
  const [piece] = bag.equip.getEquipByType(1),
    worn = bag.hero.list[0].equipDic[1]
  // Equip 1 has 3:10, which gives a baseCP of 20, and its mark 3:5 gives a campCP of 10, so
  // attribute 3 counts double. Its 1:5 adds nothing. In the same way the 3:20 of equip 2 gave 40
  // in the test before.
  expect([piece, worn].map(({ tid, campMark, baseCP, campCP }) => [tid, campMark, baseCP, campCP])).toEqual([
    [1, 2, 20, 10],
    [1, 2, 20, 10],
  ])
  // Fetched before the message in order to show that a rune in the bag is exchanged for another
  // object: this one keeps tid 6 while the bag answers with 7.
  const old = bag.rune.getItem('r9')
  expect(after(HeroMsg.RUNE_LEVEL_UP_REC, { rune: rune('r9', 7, 2) })).toEqual([
    ['bagRuneLevelUp', { rune: expect.objectContaining({ tid: 7 }) }],
    ['runeSkillLevelUp', [{ before: 1, after: 2 }]],
  ])
  expect([old?.tid, bag.rune.getItem('r9')?.tid]).toEqual([6, 7])
  // In the bag a fairy changes without any command, unlike a worn one, which is told as
  // heroFairyLevelUp.
  expect(after(HeroMsg.FAIRY_LEVELUP_REC, { fairy: { _idHex: 'f9', tid: 8, num: 1 } })).toEqual([])
  expect(bag.fairy.getItem('f9')?.baseTpl.level).toBe(2)
})

test('what the tables do not know yet is left out and reported once; all else of the message counts', () => {
  // The spy keeps the reports from going further and collects them for the last check.
  const report = vi.spyOn(faults, 'report').mockReturnValue(),
    heroes = () => bag.hero.list.map(({ idHex, tid, level, equipList }) => [idHex, tid, level, equipList.length])
  // Each case lists, after its message, all heroes there should be then, as id, tid, level and
  // number of worn pieces. An unknown hero is left out whole, an unknown piece leaves its hero
  // without it, and an unknown tid is dropped while the level beside it still counts.
  const stranger = hero('h2', { tid: 99 }),
    cases: [id: MsgId, body: object, ...heroes: unknown[][]][] = [
      [BagMsg.HERO_INIT_REC, { data: [hero('h1'), stranger] }, ['h1', 10, 30, 1]],
      [
        BagMsg.HERO_NEW_REC,
        { list: [stranger, hero('h3', { equip: { equipMap: { 1: equip('new', 98) } } })] },
        ['h1', 10, 30, 1],
        ['h3', 10, 30, 0],
      ],
      [HeroMsg.EQUIP_ON_REC, { heroIdHex: 'h1', equipList: [equip('new', 98)] }, ['h1', 10, 30, 1], ['h3', 10, 30, 0]],
      [HeroMsg.UPDATE_BASE_REC, { _idHex: 'h1', tid: 99, level: 31 }, ['h1', 10, 31, 1], ['h3', 10, 30, 0]],
    ]
  for (const [id, body, ...expected] of cases) {
    after(id, body as never)
    expect([id, ...heroes()]).toEqual([id, ...expected])
  }
  // nor what something has become, in the bag or worn
  const fairy = { _idHex: 'f1', tid: 97, num: 1 }
  // Tid 7 has a row, so this fairy really lies in the bag before it turns into something unknown.
  // Hero h1 wears one with the same id in slot 2.
  after(BagMsg.FAIRY_INIT_REC, { data: [{ ...fairy, tid: 7 }] })
  // The first round names no hero and reaches the bag, the second reaches the worn fairy.
  for (const where of [{}, { heroIdHex: 'h1', pos: 2 }]) after(HeroMsg.FAIRY_LEVELUP_REC, { ...where, fairy })
  expect([bag.fairy.list, bag.hero.getItem('h1')!.fairyDic]).toEqual([[], {}])
  // Hero 99 came three times, piece 98 and fairy 97 twice each, yet each pair of type and tid is
  // reported once.
  expect(report.mock.calls.map(([, text]) => text)).toEqual(['no row for item 1:99', 'no row for item 2:98', 'no row for item 7:97'])
})
