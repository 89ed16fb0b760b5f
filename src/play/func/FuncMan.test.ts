/*
 * Checks when functions open, what a closed one tells and how pictures follow. The levels are set
 * on shared game data by reach, which sends nothing, so a test decides when FuncMan hears of them.
 * Each test gets a new manager, and two listeners write what it announces into news.
 */
import { beforeEach, expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import { Sprite } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Managers } from '../Managers'
import { FuncMan } from './FuncMan'

const { LEVEL_CHANGE, VIP_CHANGE, WORLDLEVEL_CHANGE } = GameCmd
const { master, crossSrv } = GameData.getIns()
let man: FuncMan, news: unknown[], notices: string[]

useRows({
  FUNC_OPEN: [
    { id: 5000, level: 30, vip: Number.NaN },
    { id: 900, level: 31, vip: 0, worldLevel: 0 },
    { id: 880, level: 40, vip: 5, worldLevel: 3 },
    { id: 710, level: Number.NaN, vip: 0, worldLevel: Number.NaN },
    { id: 720, level: 0, vip: 2 },
  ],
})
/** What the player has reached; the commands that tell of it are sent by the test. */
const reach = (level: number, vip = 0, worldLevel = 0) => {
  Object.assign(master, { level, vip })
  crossSrv.worldLevel = worldLevel
}
/**
 * Sends a first value for each level; the last of the three makes FuncMan work out its open
 * functions from what reach has set before.
 */
const first = () => {
  for (const name of [LEVEL_CHANGE, VIP_CHANGE, WORLDLEVEL_CHANGE]) LogicModule.sendCmd(name, true)
}

beforeEach(() => {
  LogicModule.getIns().init()
  news = []
  notices = []
  Object.assign(Managers, { noticeMan: { showNotice: (text: string) => notices.push(text) } })
  man = new FuncMan()
  // who hears of a function finds it open
  LogicModule.regCmd(GameCmd.FUNC_OPEN, news, (id: number) => news.push(id, man.checkFuncOpen(id, false)))
  LogicModule.regCmd(GameCmd.FUNC_INIT, news, () => news.push('init'))
})

test('nothing is open until all three levels have come, in whatever order', () => {
  reach(50, 9, 9)
  LogicModule.sendCmd(WORLDLEVEL_CHANGE, true)
  LogicModule.sendCmd(LEVEL_CHANGE, true)
  // A change that is not a first value opens nothing while another level is still awaited.
  LogicModule.sendCmd(LEVEL_CHANGE)
  expect([man.checkFuncOpen(710), man.checkFuncOpen(12345), notices, news]).toEqual([false, false, [], []])
  LogicModule.sendCmd(VIP_CHANGE, true)
  // A function without a row, such as 12345, lacks nothing and counts as open, but only after the
  // start.
  expect([man.checkFuncOpen(710), man.checkFuncOpen(12345), notices, news]).toEqual([true, true, [], ['init']])
})

test('a rise opens functions one by one in the order of their ids, and a fall closes none', () => {
  reach(29)
  first()
  // The listeners look up the variable when they are called, so they go on writing into the new
  // array.
  news = []
  reach(31)
  // a query knows before the command has come
  expect(man.checkFuncOpen(5000)).toBe(true)
  LogicModule.sendCmd(LEVEL_CHANGE)
  LogicModule.sendCmd(VIP_CHANGE)
  reach(1)
  LogicModule.sendCmd(LEVEL_CHANGE)
  // Level 31 opens both 900 and 5000, and 900 is told first though its row was given later. The
  // VIP command finds them open already and tells nothing.
  expect([news, man.checkFuncOpen(900)]).toEqual([[900, true, 5000, true], true])
})

test('a closed function tells what is missing first, and its entry what opens it', () => {
  // Needs are told in the order level, VIP, world level: with level 40 and VIP 4, function 880
  // lacks the world level too, yet only the VIP is named.
  const cases: [id: number, reached: Parameters<typeof reach>, notice: string | undefined, tip: string][] = [
    [880, [10], '主角等级40级开放', '40级 VIP5开启'],
    [880, [40, 4], 'VIP等级5级开放', '40级 VIP5开启'],
    [880, [40, 5, 2], '世界等级3级开放', '40级 VIP5开启'],
    [880, [40, 5, 3], undefined, '40级 VIP5开启'],
    [5000, [1], '主角等级30级开放', '30级开启'],
    [720, [1], 'VIP等级2级开放', 'VIP2开启'],
    [710, [0], undefined, ''],
    [12345, [0], undefined, ''],
  ]
  // No command is sent in the loop, so only 710, open from the start, is remembered, and a case
  // that meets its needs leaves nothing open for the next.
  reach(0)
  first()
  for (const [id, reached, notice, tip] of cases) {
    reach(...reached)
    notices = []
    expect([id, man.checkFuncOpen(id, false), notices]).toEqual([id, !notice, []])
    man.checkFuncOpen(id)
    expect([id, notices, man.getOpenTip(id)]).toEqual([id, notice ? [notice] : [], tip])
  }
})

test('pictures follow a function', () => {
  const pictures = [0, 1, 2, 3].map(mode => {
    const picture = new Sprite()
    man.regFuncImg(900, picture, mode)
    // Registering a picture twice in the same mode adds nothing, as its modes are a set.
    man.regFuncImg(900, picture, mode)
    return picture
  })
  const look = () => pictures.map(({ gray, visible }) => (gray ? 'grey' : visible ? 'shown' : 'hidden'))
  expect(look()).toEqual(['grey', 'shown', 'hidden', 'hidden'])
  reach(30)
  first()
  expect(look()).toEqual(['grey', 'shown', 'hidden', 'hidden'])
  reach(31)
  LogicModule.sendCmd(LEVEL_CHANGE)
  expect(look()).toEqual(['shown', 'hidden', 'shown', 'shown'])
})
