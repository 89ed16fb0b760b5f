/*
 * Plays the forge through its screens against the sandbox server and compares bag, notices, popups
 * and records with what should come of it. The first test checks the plan for one-key synthesis
 * alone. The others share one player and one set of screens, created at module level, and build on
 * what earlier tests left: the level that opens the forge, the open screen, the pieces in the bag.
 * They therefore have to run in their order.
 */
import { expect, test, vi } from 'vitest'
import { gain } from '../../../sandbox/server/bag/bag'
import { countOf } from '../../../sandbox/server/task/counts'
import { Kind } from '../../../sandbox/templates/kinds'
import { answerLate, enterWorld, loseAnswer, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { planForge, GMMsg } from '../../protocol'
import { GameAction } from '../action/GameAction'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { ForgeFairyRecordMan } from './ForgeFairyRecordMan'
import { ForgeRecordMan } from './ForgeRecordMan'
import { ForgeRuneChoseMan } from './ForgeRuneChoseMan'
import { ForgeRunePointMan } from './ForgeRunePointMan'
import { ForgeRuneTipMan } from './ForgeRuneTipMan'
import { ForgeSynthesisMan } from './ForgeSynthesisMan'
import { JLDZMaterialMan } from './JLDZMaterialMan'

// The fourth case, traced: seven of tier 1 give two of tier 2 for 20, which with the one owned
// make one of tier 3 for 40, so 60 is spent and three pieces are made. `used` names only what came
// out of the bag: six of tier 1 and one of tier 2. With 59 the last step lacks one coin, so both
// new pieces of tier 2 stay in the result.
test('everything that pieces and copper allow is made, from the lowest tier on', () => {
  const tiers = [1, 2, 3].map(id => ({ id, makeId: id < 3 ? id + 1 : 0, makeM0: [0, 10, 40][id - 1] }))
  const cases: [counts: Record<number, number>, m0: number, list: object[], used: object[], spent: number, made: number][] = [
    [{ 1: 3 }, 10, [{ tid: 2, num: 1 }], [{ tid: 1, num: 3 }], 10, 1],
    [{ 1: 3 }, 9, [], [], 0, 0],
    [{ 1: 2, 2: 2 }, 99, [], [], 0, 0],
    // what is made is used for the next tier at once
    [{ 1: 7, 2: 1 }, 60, [{ tid: 3, num: 1 }], [{ tid: 1, num: 6 }, { tid: 2, num: 1 }], 60, 3], // biome-ignore format: one line reads better
    [{ 1: 7, 2: 1 }, 59, [{ tid: 2, num: 2 }], [{ tid: 1, num: 6 }], 20, 2],
  ]
  for (const [counts, m0, list, used, spent, made] of cases)
    expect([counts, planForge(counts, tiers, m0)]).toEqual([counts, { list, used, m0: spent, made }])
})

const player = enterWorld(),
  { role } = player
const { bag, master } = GameData.getIns(),
  { forgeMan, comRwdMan, noticeMan, mainCityMan } = Managers,
  notice = vi.spyOn(noticeMan, 'showNotice'),
  won = () => {
    pass(1000)
    const text = textOf(comRwdMan.uiView.listRwd)
    comRwdMan.closeUI()
    pass(16)
    return text
  }
const gm = (id: string, ...params: string[]) => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })
  // Rewards of the command itself are dismissed here, so that the next won() in a test reads only
  // what the forge gave.
  while (comRwdMan.isOpen) won()
  pass(16)
}
/**
 * Fixes each random draw until mockRestore(); a test that left it in place would decide the luck
 * of those after it.
 */
const luck = (chance: number) => vi.spyOn(Math, 'random').mockReturnValue(chance)

test('three swords become a better one, and one key does the rest', () => {
  forgeMan.openUI()
  // The player's level is still too low, so openUI() only gives a notice.
  expect([forgeMan.isOpen, notice.mock.lastCall![0]]).toEqual([false, expect.stringContaining('20级')])
  gm('level', '20')
  LevelUpMan.getIns().closeUI()
  gm('gain', '2:1001:7#2:1002:3#0:0:1000000')
  for (const screen of [forgeMan, ForgeRunePointMan.getIns()]) screen.createUI()
  const ui = forgeMan.uiView
  GameAction.do(15)
  expect([ui.zbBox.visible, ui.zbProgBar.getChildByName<typeof ui.zbMoneyNum>('lab')!.text, ui.zbMoneyNum.text]).toEqual([
    true,
    '12/3',
    '2000',
  ])
  tap(ui.zbNumChoose.getChildByName('btnAdd')!)
  // what the player chose stays through other news
  gm('gain', '0:0:1')
  expect(ui.zbNumChoose.nowNum).toBe(2)
  tap(ui.zbBtnForge)
  // Twelve of 1001 were there; two swords take six of them and raise 1002 from three to five.
  expect([won(), bag.equip.getNum(1001), bag.equip.getNum(1002)]).toEqual(['2 寒铁剑', 6, 5])
  const all = ForgeSynthesisMan.getIns(),
    { m0 } = master.wallet
  tap(ui.zbBtnOneKey)
  expect(textOf(all.uiView)).toContain('20000以及材料合成以下装备')
  tap(all.uiView.btnSure)
  // The other six of 1001 become two more of 1002 for 4000. That makes seven, of which six become
  // two of the next tier for the remaining 16000, and one is left.
  expect([won(), m0 - master.wallet.m0, bag.equip.getNum(1002)]).toEqual(['2 流云剑', 20000, 1])
  // what was made on the way counts as well
  expect(countOf(role, Kind.FORGE)).toBe(6)
  tap(ui.zbBtnOneKey)
  expect([all.isOpen, notice.mock.lastCall]).toEqual([false, ['暂时无法合成装备或金币不足']])
  tap(ui.zbBtnRecord)
  const records = ForgeRecordMan.getIns()
  // The newest comes first: the one-key run for 20000, then the two swords at 2000 each.
  expect(records.uiView.recordList.children.slice(0, 2).map(textOf)).toEqual([
    expect.stringMatching(/^2 20000 2024-07-01 12:\d\d:\d\d$/),
    expect.stringMatching(/^2 4000 /),
  ])
  tap(records.uiView.btnSure)
})

/** Puts the material of that place in the list into a slot. */
const take = (slot: Sprite, index: number) => {
  tap(slot)
  const { uiView } = JLDZMaterialMan.getIns()
  tap(uiView.listCell.getCell(index)!)
  tap(uiView.btnSelect)
}

test('a refined piece out of three chosen ones; their marks raise the chance of one', () => {
  gm('gain', '2:2001:2')
  const { tabType, imgJL0, imgJL1, imgJL2, jlRate1, btnJLHC } = forgeMan.uiView,
    chooser = JLDZMaterialMan.getIns()
  tap(tabType.getChildByName('item2')!)
  // Index 0 is the same stack both times: a stack stays on offer until the slots hold as many as
  // it has.
  take(imgJL0, 0)
  take(imgJL1, 0)
  // a stack of two fills two slots
  tap(imgJL2)
  // Both pieces of the stack are placed, so the third slot has nothing to offer.
  expect([chooser.uiView.listCell.array!.length, chooser.uiView.boxNone.visible]).toEqual([0, true])
  chooser.closeUI()
  tap(btnJLHC)
  expect(notice.mock.lastCall).toEqual(['请放入三件材料'])
  gm('all')
  tap(imgJL2)
  const marked = chooser.uiView.listCell.array!.findIndex(({ piece }) => piece.campMark)
  chooser.closeUI()
  take(imgJL2, marked)
  expect(jlRate1.text).toBe('30%')
  // 0.2 lies below the 30% that one marked piece gives and above the 10% without any, so the
  // marked result depends on that piece.
  const chance = luck(0.2)
  tap(btnJLHC)
  chance.mockRestore()
  // The answer empties the slots, which brings the shown chance back to 10%.
  expect([won(), bag.equip.list.some(({ tid, campMark }) => tid === 2002 && campMark === 2), jlRate1.text]).toEqual(['寒铁剑', true, '10%'])
})

test('another material chosen before the answer pays for no second piece', () => {
  const { btnJLHC, imgJL0, imgJL1, imgJL2 } = forgeMan.uiView
  // Two stacks that differ in their mark, so that the second request would name other pieces than
  // the first.
  for (const campMark of [0, 1]) gain(player, '2:2001:5', { campMark })
  pass(16)
  for (const slot of [imgJL0, imgJL1, imgJL2]) take(slot, 0)
  const before = bag.equip.getNum(2001)
  answerLate()
  tap(btnJLHC)
  take(imgJL0, 1)
  // The first request is still waiting for its answer, so sendAlone() has to hold this one back
  // although its content differs.
  tap(btnJLHC)
  pass(300)
  answerLate(0)
  while (comRwdMan.isOpen) won()
  expect(before - bag.equip.getNum(2001)).toBe(3)
})

test('when the answer is lost with the connection, the slots are empty: no second piece is paid for', () => {
  gm('gain', '2:2001:6')
  const { btnJLHC, imgJL0, imgJL1, imgJL2 } = forgeMan.uiView
  for (const slot of [imgJL0, imgJL1, imgJL2]) take(slot, 0)
  const before = bag.equip.getNum(2001)
  // The pieces are paid although the answer never arrives, so the client can learn of it only from
  // the bag after reconnecting.
  loseAnswer(player, () => tap(btnJLHC))
  while (comRwdMan.isOpen) won()
  // Enough pieces remain to pay again; clearing the slots on SOCKET_RECONNECTED is what turns this
  // tap into a notice.
  tap(btnJLHC)
  expect([before - bag.equip.getNum(2001), notice.mock.lastCall]).toEqual([3, ['请放入三件材料']])
})

test('runes of one kind around their target; a failure leaves one of them', () => {
  const { tabType, fwRuneList, fwForgeTip, fwBtnOneKey, fwBtnForge, fwProp0, fwProp2, dotFw } = forgeMan.uiView,
    tip = ForgeRuneTipMan.getIns(),
    chooser = ForgeRuneChoseMan.getIns(),
    count = () => [1, 2].map(tid => bag.rune.getNum(tid))
  tap(tabType.getChildByName('item1')!)
  expect(fwRuneList.array!.every(({ rune }) => rune.tid < 5)).toBe(true)
  // a roll that isn't saved yet stays out of it
  const reforged = fwRuneList.array!.find(({ rune }) => rune.tid === 1)!.rune
  // An unsaved roll marks the rune as one that the one-key choice must pass over, though it stays
  // in the list.
  reforged.temp = { attrIds: [], skillIds: [] }
  tap(fwBtnOneKey)
  expect([fwForgeTip.text, forgeMan.runes.includes(reforged)]).toEqual(['成功率100%', false])
  tap(fwProp0)
  tap(tip.uiView.btnCancel)
  expect(fwForgeTip.text).toBe('成功率80%')
  tap(fwProp2)
  tap(tip.uiView.btnCancel)
  // Three runes remain and have moved to the front, so the last slot is empty and opens the
  // chooser with those three ticked.
  tap(forgeMan.uiView.fwProp4)
  const choose = (tid: number) => {
    const index = chooser.uiView.propList.array!.findIndex(({ runeData, selected }) => runeData.tid === tid && !selected)
    chooser.uiView.propList.scrollTo(index)
    tap(chooser.uiView.propList.getCell(index)!)
  }
  choose(2)
  expect(notice.mock.lastCall).toEqual(['只能选择同一种玺印'])
  // The first two taps fill the slots up to five; the third is refused.
  for (const _ of [1, 2, 3]) choose(1)
  expect([notice.mock.lastCall, chooser.uiView.chooseNumLab.text]).toEqual([['玺印数已经满了'], '(已选择:5/5)'])
  // Closed without confirming, so the forge still holds the three runes from before, at a chance
  // of 60%.
  chooser.closeUI()
  const [low, high] = count(),
    chance = luck(0.7)
  tap(fwBtnForge)
  // 0.7 misses the 60%: three runes are used and one comes back, which makes two fewer, and no
  // better rune is gained.
  expect([notice.mock.lastCall, ...count()]).toEqual([['合成失败，返还1枚玺印'], low - 2, high])
  chance.mockReturnValue(0.3)
  gm('gain', '5:1:200')
  // Each round fills all five slots with the lowest kind, so the chance is 100% and 0.3 succeeds
  // each time.
  for (let i = 0; i < 20; i++) {
    tap(fwBtnOneKey)
    tap(fwBtnForge)
    expect(won()).toBe('赤火印')
  }
  chance.mockRestore()
  // The smelting points of these rounds have reached the goal, which lights the dot on the tab.
  expect([count()[1], dotFw.visible]).toEqual([high + 20, true])
  const points = ForgeRunePointMan.getIns(),
    before = bag.rune.getNum(5)
  tap(forgeMan.uiView.fwSmeltBox)
  expect(points.uiView.tipLab.text).toBe('熔炼值达1000点后可领取[白泽玺印]✖1')
  tap(points.uiView.btnGet)
  won()
  // Claiming brings the points below the goal again, so the button and the dot both go back.
  expect([bag.rune.getNum(5) - before, points.uiView.btnGet.disabled, dotFw.visible]).toEqual([1, true, false])
  points.closeUI()
})

test('runes that are used up while others are chosen are among the chosen no longer', () => {
  const { fwBtnOneKey, fwBtnForge, fwProp0, fwProp4 } = forgeMan.uiView,
    chooser = ForgeRuneChoseMan.getIns()
  tap(fwBtnOneKey)
  tap(fwProp0)
  tap(ForgeRuneTipMan.getIns().uiView.btnCancel)
  // The answer is held back so that the chooser opens while the four runes are still in the bag.
  answerLate()
  tap(fwBtnForge)
  tap(fwProp4)
  const { chooseNumLab } = chooser.uiView,
    before = chooseNumLab.text
  pass(300)
  answerLate(0)
  // Luck isn't fixed here: success uses up all four chosen runes, failure gives one back, so 0 or
  // 1 may remain ticked.
  expect([before, chooseNumLab.text]).toEqual(['(已选择:4/5)', expect.stringMatching(/[01]\/5/)])
  while (comRwdMan.isOpen) won()
  chooser.closeUI()
})

test('a fairy comes out of its fragments', () => {
  mainCityMan.openUI()
  GameAction.do(87)
  const { xqBtnForge, xqBtnRecord, xqForgeList } = forgeMan.uiView,
    { name, make } = xqForgeList.array![0].row,
    fragments = ItemUtil.getNumByItemStr(make)
  expect(textOf(xqForgeList.getCell(0)!)).toBe(`${fragments}/60`)
  tap(xqBtnForge)
  expect([won(), fragments - ItemUtil.getNumByItemStr(make)]).toEqual([name, 60])
  tap(xqBtnRecord)
  expect(ForgeFairyRecordMan.getIns().uiView.recordList.array).toHaveLength(1)
  ForgeFairyRecordMan.getIns().closeUI()
})
