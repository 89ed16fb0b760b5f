/*
 * Runs the tree's window in a simulated world, with one window, wallet and red dot shared by both
 * tests. The first feeds made-up server data in and reads which parts show. The second goes
 * through a whole cycle of watering, waiting and picking, and checks money, growth and notices
 * against it.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, atLevel, enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { BodhiTreeMsg } from '../../protocol'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { Sprite } from '../../engine'
import { BodhiTreeStore } from './BodhiTreeStore'

enterWorld()
const { bodhiTreeMan: man, noticeMan } = Managers,
  { wallet } = GameData.getIns().master,
  told = vi.spyOn(noticeMan, 'showNotice'),
  dot = new Sprite(),
  HOUR = 3600_000
RedDotMan.regDot(DotId.BODHITREE_ENTER, dot)
atLevel(50)
man.openUI()
const { uiView: ui } = man
/**
 * Looks at each field's own visible flag and keeps the order given, so the expected texts list
 * names in that order.
 */
const shown = (...fields: (keyof typeof ui)[]) => fields.filter(field => (ui[field] as Sprite).visible)

test('the tree shows what it is, what costs nothing, and how much fruit it bears', () => {
  const now = TimeUtil.getTimeStamp(),
    faces = { ripe: 0, level: 1, grow: 0, water: now + HOUR, fertilize: now + HOUR }
  // Each call starts from the same plain face and changes only what is named, so no case depends
  // on the one before.
  const read = (face: Partial<typeof faces>) => {
    const { ripe, water, fertilize, ...tree } = { ...faces, ...face }
    LogicModule.exeMsg(BodhiTreeMsg.DATA_REC, { data: { ...tree, ripeTime: ripe, waterTime: water, fertilizeTime: fertilize } })
    pass(16)
    return shown(
      'treeMaxLvTip',
      'fruitBox0',
      'fruitBox1',
      'fruitBox3',
      'fruitOkTip',
      'waterFreeTip',
      'waterMoneyBox',
      'fertilizeFreeTip',
      'fertilizeMoneyBox',
      'fertilizeMaxTip',
    ).join(' ')
  }
  expect(read({})).toBe('fruitBox0 fruitOkTip waterMoneyBox fertilizeMoneyBox')
  expect(read({ water: 0, fertilize: 0 })).toBe('fruitBox0 fruitOkTip waterFreeTip fertilizeFreeTip')
  expect(read({ grow: 140, ripe: now + HOUR })).toBe('fruitBox1 waterMoneyBox fertilizeMoneyBox')
  expect(ui.fruit1Grid0.skin).toContain('Fruits2')
  // Level 20 is the last, and 300 is full. Neither care is free then, though both moments are 0,
  // and the price of fertiliser gives way to its tip.
  expect(read({ grow: 300, level: 20, water: 0, fertilize: 0 })).toBe('treeMaxLvTip fruitBox3 fruitOkTip waterMoneyBox fertilizeMaxTip')
  expect([ui.treeImg.skin, ui.fruit3Grid3.skin]).toEqual(['common/tree4.png', 'img/Tree/Fruits1.png'])
})

test('an impatient thumb waters once for nothing; the tree drinks until it is full, and its fruit is picked', () => {
  LogicModule.exeMsg(BodhiTreeMsg.DATA_REC, { data: { level: 1, grow: 0, ripeTime: Infinity, waterTime: 0, fertilizeTime: 0 } })
  pass(16)
  const { m0 } = wallet
  answerLate()
  for (let i = 0; i < 4; i++) {
    tap(ui.btnWater)
    tap(ui.btnFertilize)
    pass(230)
  }
  answerLate(0)
  pass(1200)
  // Eight taps before the first reply leave one watering, worth 20, and one level, with the money
  // untouched.
  expect([wallet.m0, ui.progLab.text, ui.treeLvLab.text]).toEqual([m0, '20', 'LV2'])
  expect(textOf(ui.fertilizeMoneyBox)).toContain('/40')

  for (let i = 0; i < 15; i++) {
    tap(ui.btnWater)
    pass(16)
  }
  expect(told).toHaveBeenLastCalledWith('菩提树已经喝饱了')
  // From 20, fourteen paid waterings of 20 reach 300 at 6000 each; the fifteenth is refused and
  // costs nothing.
  expect([wallet.m0, ui.progLab.text]).toEqual([m0 - 14 * 6000, '300'])
  expect(dot.visible).toBe(false)

  tap(ui.fruit3Grid2)
  expect(told.mock.lastCall![0]).toMatch(/^11:\d\d:\d\d后可摘取$/)
  gm('hour', 12)
  pass(16)
  expect([dot.visible, ui.fruitOkTip.visible, ui.fertilizeFreeTip.visible]).toEqual([true, true, true])
  press(ui.fruit3Grid2)
  expect(Managers.comRwdMan.isOpen).toBe(true)
  expect([BodhiTreeStore.state.grow, BodhiTreeStore.state.isRipe]).toEqual([0, false])

  // what the phone calls free costs nothing, though its clock is ahead
  const { m0: left } = wallet
  // Half a second before the free moment the watering already costs nothing: growth goes from 0 to
  // 20 and the wallet stays.
  pass(BodhiTreeStore.state.waterTime - TimeUtil.getTimeStamp() - 500)
  LogicModule.sendMsg(BodhiTreeMsg.WATER_REQ)
  expect([BodhiTreeStore.state.grow, wallet.m0]).toEqual([20, left])
})
