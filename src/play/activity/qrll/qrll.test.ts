/*
 * Plays the trial carnival from its first day to its end: tasks and the first chest, then the
 * packs, then the notice that closes it. The world, the open screen and the purse are shared, so
 * the tests build on each other and have to run in this order. Amounts are compared as
 * differences, as the purse is not empty at the start.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, press, textOf } from '../../../../test/world'
import { answer, type Sprite } from '../../../engine'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { LevelUpMan } from '../../master/LevelUpMan'

enterWorld()
const { qrllMan, mainCityMan, noticeMan } = Managers,
  { wallet } = GameData.getIns().master,
  notice = vi.spyOn(noticeMan, 'showNotice')
gm('level', 100)
gm('opening')
LevelUpMan.getIns().closeUI()
press(mainCityMan.uiView.btnQRLL)
pass(100)
const ui = qrllMan.uiView
const part = <T extends Sprite>(row: Sprite, name: string) => row.getChildByName<T>(name)!
const stateOf = (day: Sprite) => textOf(part(day, 'labState'))

test('tasks of the day are taken until the first chest opens; later days are closed and say so', () => {
  expect([stateOf(ui.box0), stateOf(ui.box1), part(ui.box0, 'selectBox').visible]).toEqual(['进行中', '第2天开启', true])
  press(ui.box1)
  expect(notice.mock.lastCall).toEqual(['第2天开启'])
  const count = Number(ui.doneNum.text),
    [first] = ui.listTask.array!
  // The login task is done on the first day without any help, so there is something to claim at
  // once.
  expect([first.desc, first.state]).toEqual(['累计登录1天', 1])
  press(part(ui.listTask.getCell(0)!, 'btnGet'))
  expect(ui.listTask.array!.at(-1)).toMatchObject({ desc: '累计登录1天', state: 2 })
  // The task was counted when it was done, so taking its reward leaves the number as it is.
  expect(Number(ui.doneNum.text)).toBe(count)
  const { m1 } = wallet
  press(ui.chest0)
  // The first chest is still shut, and pressing it must pay nothing.
  expect(wallet.m1).toBe(m1)
  Managers.mainCityMan.openUI()
  // Three midnights lead from day 1 to day 4, which is why the fourth box is the current one
  // below.
  for (const _ of [2, 3, 4]) gm('day')
  for (const kind of [3, 7, 8, 11, 12, 14, 29]) gm('count', kind, 100)
  qrllMan.openUI()
  pass(100)
  expect([Number(ui.doneNum.text) >= 25, ui.chest0.dataSource.state, stateOf(ui.box0), stateOf(ui.box3)]).toEqual([
    true,
    1,
    '已开启',
    '进行中',
  ])
  const before = wallet.m1
  press(ui.chest0)
  expect([wallet.m1 - before, ui.chest0.dataSource.state]).toEqual([100, 2])
})

test('a pack for nothing is taken at once, others are asked about, and each is sold out in the end', () => {
  // The player says no at first, so that the test can tell asking from buying.
  const ask = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => answer(callBack, false)),
    buy = (i: number) => press(part(ui.listShop.getCell(i)!, 'btnBuy')),
    left = () => ui.listShop.array!.map(({ leftNum }) => leftNum)
  gm('gain', '0:1:5000')
  press(ui.tabType.getChildByName('item3')!)
  pass(100)
  expect([left(), ui.dot3.visible]).toEqual([[1, 2, 2], true])
  buy(0)
  // The free pack went without a question, and as it was all that waited in this tab, the dot is
  // out.
  expect([left(), ask.mock.calls.length, ui.dot3.visible]).toEqual([[0, 2, 2], 0, false])
  buy(1)
  // The second pack was asked about and refused, so its number stays at 2.
  expect([left(), textOf(ui.listShop.getCell(0)!).includes('剩余：0')]).toEqual([[0, 2, 2], true])
  ask.mockImplementation((_html, callBack) => answer(callBack, true))
  const { m1 } = wallet
  buy(1)
  buy(1)
  // Two purchases at 120 each make 240; with none left the button is gone, while the third pack is
  // untouched.
  expect([left(), m1 - wallet.m1, part(ui.listShop.getCell(1)!, 'btnBuy').visible]).toEqual([[0, 0, 2], 240, false])
})

test('the server may end it while somebody looks', () => {
  // No time has run out here: the notice alone must close the screen and take the button from the
  // city.
  LogicModule.exeMsg(TaskEventMsg.END_NOTICE_REC, { funcId: FuncId.ACT_QRLL })
  pass(16)
  expect([qrllMan.isOpen, mainCityMan.uiView.btnQRLL.visible]).toEqual([false, false])
})
