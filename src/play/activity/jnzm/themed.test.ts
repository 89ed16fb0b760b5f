/*
 * Plays three of the themed events through their screens in a test world: gm commands choose the
 * week, fill counters and give items, presses claim, and the expectations read texts, dots and
 * list states. The world is entered once for the whole run, so what one test gains is still there
 * in the next. Each test therefore sets its week first, then opens its screen and lets time pass
 * before it reads anything.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, pass, press, textOf } from '../../../../test/world'
import { Kind } from '../../../../sandbox/templates/kinds'
import type { List } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { ItemType } from '../../../protocol'
import type { Quest } from '../../common/QuestCell'
import { Managers } from '../../Managers'
import { LevelUpMan } from '../../master/LevelUpMan'
import { ActivityAwardMan } from './ActivityAwardMan'
import { ActivityRechargeTaskMan } from './ActivityRechargeTaskMan'

enterWorld()
const { jnzmMan, yyxjMan, glbMan, mainCityMan } = Managers
gm('level', 100)
LevelUpMan.getIns().closeUI()
/** Fills all tasks of the day. */
const work = () => {
  for (const kind of [Kind.FLOOR, Kind.IDLE, Kind.QUICK, Kind.DAILY_FB, Kind.BOUNTY, Kind.ARENA, Kind.RECRUIT]) gm('count', kind, 10)
}
/** Takes all that waits in a list: it stands first. */
const takeFrom = (list: List<Quest>) => {
  // The array is read once for the loop, while the presses go to whatever stands first at that
  // moment. A row that is taken moves behind the open ones, so cell 0 then holds the next to
  // claim.
  for (const { state } of list.array!) if (state === 1) press(list.getCell(0)!.getChildByName('btnGet')!)
}
/**
 * Bags that one day brings once all its tasks are taken, the 10 of the first claim among them; two
 * days make 270.
 */
const DAY = 135

test('bags are gathered until the first secret opens; with the next day there are new tasks, with the next week new bags', () => {
  gm('eventWeek', 2)
  press(mainCityMan.uiView.btnJNZM)
  pass(100)
  const ui = jnzmMan.uiView,
    takeAll = () => takeFrom(ui.listTask)
  takeAll()
  expect([ui.itemNum.text, ui.dotRwd.visible]).toEqual(['10', false])
  work()
  takeAll()
  expect([ui.itemNum.text, ui.dotRwd.visible]).toEqual([`${DAY}`, true])
  press(ui.btnRwd)
  const { listCell } = ActivityAwardMan.getIns().uiView,
    states = () => listCell.array!.map(({ state }) => state)
  // 135 bags are past the 100 of the first secret but not enough for the second, so one state is
  // 1. Once taken, that row goes to the end as 2.
  expect([textOf(listCell.getCell(0)!).split(' ')[0], states()]).toEqual(['解锁锦囊之谜（积攒100个锦囊）', [1, 0, 0, 0, 0]])
  press(listCell.getCell(0)!.getChildByName('btnGo')!)
  expect([states(), ui.dotRwd.visible]).toEqual([[0, 0, 0, 0, 2], false])
  ActivityAwardMan.getIns().closeUI()
  gm('day')
  work()
  takeAll()
  press(ui.btnRwd)
  expect([ui.itemNum.text, states()]).toEqual([`${2 * DAY}`, [1, 0, 0, 0, 2]])
  gm('eventWeek', 3)
  expect([jnzmMan.isOpen, ActivityAwardMan.getIns().isOpen, ItemUtil.getNumByType(ItemType.PROP, 100219)]).toEqual([false, false, 0])
})

test('one task for payments shows out of many: the first that can be claimed, then the next', () => {
  gm('eventWeek', 4)
  yyxjMan.openUI()
  pass(100)
  const { boxRecharge, btnMore, itemNum } = yyxjMan.uiView,
    state = () => [boxRecharge.dataSource.desc, boxRecharge.dataSource.state]
  expect(state()).toEqual(['充值6元', 0])
  gm('count', Kind.YUAN, 30)
  expect(state()).toEqual(['充值6元', 1])
  press(boxRecharge.getChildByName('btnGet')!)
  // 30 paid meets both the task for 6 and the one for 30, so the box moves on to a task that can
  // be claimed at once.
  expect([...state(), itemNum.text]).toEqual(['充值30元', 1, '10'])
  press(btnMore)
  const { listTask } = ActivityRechargeTaskMan.getIns().uiView
  expect(listTask.array!.map(({ state }) => state)).toEqual([1, 0, 0, 0, 2])
  gm('count', Kind.YUAN, 1000)
  takeFrom(listTask)
  // With nothing left to claim or to reach, the box falls back to the first task, shown as taken.
  expect([...state(), btnMore.visible]).toEqual(['充值6元', 2, true])
})

test('merit raises the book level by level, and the bar shows the way to the next', () => {
  gm('eventWeek', 3)
  glbMan.openUI()
  pass(100)
  const ui = glbMan.uiView,
    state = () => [ui.labLevel.text, ui.labProg.text, ui.progBar.value, ui.listRwd.array!.length]
  expect(state()).toEqual(['1级', '0/80', 0, 3])
  gm('gain', '3:100222:130')
  // Of 130 merit the first level uses up 80; the other 50 are half of the 100 that the second
  // asks.
  expect(state()).toEqual(['2级', '50/100', 0.5, 3])
  gm('gain', '3:100222:1000')
  expect(state()).toEqual(['7级', '已满级', 1, 0])
})
