/*
 * Plays errands through the real popups against the test world, then checks the choice of heroes
 * by itself. The first three tests share one world and run in order: they build on the wallet and
 * the tasks left by those before. Time moves only through `pass`, which lets redraws, late answers
 * and ends of errands happen at chosen moments. The last test uses made-up heroes and calls
 * `RewardTaskData.choose` directly.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { Sprite } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import type { Row } from '../../protocol/tables'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { RewardTaskData } from './RewardTaskData'
import { RewardTaskDispatchMan } from './RewardTaskDispatchMan'

enterWorld()
const { rewardTaskMan: man, comRwdMan } = Managers,
  { master } = GameData.getIns(),
  dispatch = RewardTaskDispatchMan.getIns()

test('a task is taken with fitting heroes, runs down, tells of its end with all screens closed, and pays', () => {
  const dot = new Sprite()
  RedDotMan.regDot(DotId.ADV_REWARDTASK, dot)
  gm('level', '20')
  pass(1000)
  LevelUpMan.getIns().closeUI()
  gm('gain', '0:2:100')
  comRwdMan.closeUI()
  pass(500)
  man.openUI()
  const { taskList, tabType } = man.uiView,
    first = taskList.array!.findIndex(({ tid }) => tid === 1)
  expect(textOf(taskList.getCell(first)!)).toContain('采药-桃源')
  tap(taskList.getCell(first)!.getChildByName('btnGet')!)
  expect(dispatch.isOpen).toBe(true)
  // Nobody is chosen yet, so the conditions aren't met and the popup has to stay open.
  tap(dispatch.uiView.btnSend)
  expect(dispatch.isOpen).toBe(true)
  tap(dispatch.uiView.btnOneKey)
  pass(16)
  tap(dispatch.uiView.btnSend)
  pass(16)
  expect([dispatch.isOpen, master.wallet.m2, RewardTaskData.list.filter(({ state }) => state === 1).length]).toEqual([false, 95, 1])
  tap(tabType.getChildByName('item1')!)
  pass(16)
  expect(textOf(taskList.getCell(0)!)).toContain('00:01:00')
  // With the popup closed, the dot can't depend on `draw`; 61 seconds carry the clock past the
  // minute shown before.
  man.closeUI()
  expect(dot.visible).toBe(false)
  pass(61_000)
  expect(dot.visible).toBe(true)
  man.openUI()
  tap(tabType.getChildByName('item1')!)
  pass(500)
  const { m0 } = master.wallet
  tap(man.uiView.btnGetAllPrize)
  pass(16)
  expect([master.wallet.m0 - m0, dot.visible, comRwdMan.isOpen]).toEqual([30_000, false, true])
})

test('a task that only a newer client knows is left out', () => {
  const { list } = RewardTaskData,
    { taskList, tabType } = man.uiView
  tabType.selectedIndex = 0
  // No row has the id 9999, so `draw` must drop this task while the others stay.
  RewardTaskData.list = [...list, { ...list[0], _idHex: 'f', tid: 9999 }]
  man.draw()
  expect(taskList.array).toHaveLength(list.length)
  // The list is shared with the tests below, so it is put back.
  RewardTaskData.list = list
})

test('a late answer leaves the choice for another task open, but for those who are out now', () => {
  const { taskList, tabType, btnRefresh } = man.uiView,
    { btnOneKey, btnSend, sendHeroList } = dispatch.uiView,
    take = (task: number) => tap(taskList.getCell(task)!.getChildByName('btnGet')!)
  gm('gain', '0:2:100')
  press(tabType.getChildByName('item0')!)
  pass(500)
  answerLate()
  take(0)
  tap(btnOneKey)
  pass(16)
  tap(btnSend)
  // Closed before the answer comes. The second task is then offered the same heroes, since the
  // client doesn't know yet that they are out.
  dispatch.closeUI()
  take(1)
  tap(btnOneKey)
  pass(16)
  expect(sendHeroList.array).not.toContain(null)
  pass(300)
  // The answer for the first task has arrived: the popup for the second stays, but those who left
  // have made room, shown as null.
  expect([dispatch.isOpen, sendHeroList.array!.some(hero => !hero)]).toEqual([true, true])
  dispatch.closeUI()

  // The refresh is still unanswered when a task of the old list is opened; its answer replaces
  // that task, and the popup must close.
  tap(btnRefresh)
  take(0)
  expect(dispatch.isOpen).toBe(true)
  pass(300)
  expect(dispatch.isOpen).toBe(false)
  answerLate(0)
})

const hero = (name: string, camp: number, star: number) => ({ name, baseTpl: { camp, star } }) as unknown as HeroData
/**
 * Power is mocked below as the place in this list, so a is the weakest with 0 and e the strongest
 * with 4.
 */
const heroes = [hero('a', 1, 3), hero('b', 1, 5), hero('c', 2, 3), hero('d', 3, 3), hero('e', 3, 4)]

// The weakest who serves is expected: for star 4 that is b with power 1, not e with power 4. In
// the last case b brings star 5, c the camp 2, and a fills the free place as the weakest left.
test.each([
  ['nobody has the star', { heroNum: 1, camps: '', star: 6 }, undefined],
  ['any with the star', { heroNum: 1, camps: '', star: 4 }, 'b'],
  ['one hero serves camp and star', { heroNum: 1, camps: '3', star: 4 }, 'e'],
  ['the same camp twice', { heroNum: 2, camps: '1#1', star: 3 }, 'ab'],
  ['more of a camp than there are', { heroNum: 3, camps: '2#2', star: 3 }, undefined],
  ['the rest is free', { heroNum: 3, camps: '2', star: 5 }, 'bca'],
])('heroes against conditions: %s', (_what, asked, names) => {
  vi.spyOn(HeroUtil, 'getCP').mockImplementation(hero => heroes.indexOf(hero))
  const team = RewardTaskData.choose({ id: 1, ...asked } as Row<'REWARDTASK_DATA'>, heroes)
  // Without a team the whole chain gives undefined, not an empty text, and so matches the cases
  // that expect undefined.
  expect(team?.map(hero => (hero as unknown as { name: string }).name).join('')).toBe(names)
})
