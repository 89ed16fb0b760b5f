/*
 * Checks the battle passes, first the plain rules for debts and the bar, then whole runs played
 * through the screens. All tests share one world, with its clock, wallet and stores, so what one
 * of them changes stays for the next unless it is put back. Changes of data reach the screen with
 * a later drawing, which is why time is passed between a press and the look at its result.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, press, textOf } from '../../../test/world'
import { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { owedBy, PalaceNotepadMsg } from '../../protocol'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { NotepadActiveMan, SummerNotepadActiveMan } from './PassActiveMan'
import { PassBuyMan } from './PassBuyMan'
import { placeOn } from './PassMan'
import { NotepadStore, SummerNotepadStore } from './PassStore'

enterWorld()
gm('level', 100)
LevelUpMan.getIns().closeUI()
const { notepadMan, palaceMan, palaceNotepadMan, summerNotepadMan, noticeMan } = Managers,
  { wallet } = GameData.getIns().master,
  told = vi.spyOn(noticeMan, 'showNotice'),
  dot = new Sprite()
// A bare sprite registered for the ladder's red dot, so that its state can be read without looking
// into a screen.
RedDotMan.regDot(DotId.NOTEPAD_PRIZE, dot)

test('a step owes what was not taken of the tracks that the player has; the bar follows the points between thresholds', () => {
  // The single step stands at 100 points: 99 owe nothing, and exactly 100 already count.
  const step = { id: 1, group: 1, point: 100, baseRwd: 'a', activeRwd: 'b' },
    cases: [point: number, active: boolean, got: number[], advanced: number[], owed: string][] = [
      [99, true, [], [], ''],
      [100, false, [], [], 'a'],
      [100, false, [1], [], ''],
      [100, true, [], [], 'a#b'],
      [100, true, [1], [], 'b'],
      [100, true, [1], [1], ''],
    ]
  // The points are part of both compared arrays, so a failing case shows which one it is.
  for (const [point, active, got, advanced, owed] of cases)
    expect([point, owedBy({ activityId: 1, point, active, got, advanced }, step)]).toEqual([point, owed])
  // Below the first threshold, 50 gives (50 / 100 - 1) / 2 = -0.25. Between the second and third,
  // 250 gives 1 + 50 / 100 = 1.5. From the last one on, the place stays at 2.5.
  expect([0, 50, 100, 250, 300, 999].map(point => placeOn([100, 200, 300], point))).toEqual([-0.5, -0.25, 0, 1.5, 2.5, 2.5])
})

test('points climb the ladder; after the purchase steps taken long ago pay once more', () => {
  notepadMan.openUI()
  pass(500)
  const { btnActive, btnBuy, expLab, tabType, prizeList, taskList } = notepadMan.uiView,
    row = (i: number) => prizeList.getCell(i)!.getChildByName<Sprite & { label: string }>('btnGet')!,
    labels = () => [0, 1, 2].map(i => (row(i).visible ? row(i).label : '')),
    choose = (tab: number) => {
      tabType.selectedIndex = tab
      // The tab's handler only asks for a later drawing, so a frame has to pass before the cells
      // are read.
      pass(16)
    }
  // the login of today
  expect([tabType.selectedIndex, dot.visible]).toEqual([1, false])
  // The screen opened on the daily tasks because no step was owed yet; this claim brings the first
  // 20 points.
  press(taskList.getCell(0)!.getChildByName('btnGet')!)
  pass(16)
  expect(textOf(expLab)).toBe('20')

  choose(0)
  // With 20 points the first step owes nothing, so the press brings a notice and no claim.
  press(row(0))
  expect([labels(), told.mock.lastCall]).toEqual([['未达成', '未达成', '未达成'], ['积分不足']])
  const { m1 } = wallet
  press(btnBuy)
  press(PassBuyMan.getIns().uiView.btnSure)
  pass(16)
  // The purchase costs 200 and brings 400 points, which makes 420 and passes the first three
  // thresholds.
  expect([m1 - GameData.getIns().master.wallet.m1, textOf(expLab), labels(), dot.visible]).toEqual([
    200,
    '420',
    ['领取', '领取', '领取'],
    true,
  ])
  for (const i of [0, 1]) press(row(i))
  pass(16)
  // A step that is reached and owes nothing hides its button, which the helper reports as an empty
  // label.
  expect(labels()).toEqual(['', '', '领取'])

  press(btnActive)
  const popup = NotepadActiveMan.getIns().uiView
  expect(popup.btnBuy.label).toBe('198元购买')
  press(popup.btnBuy)
  pass(500)
  expect([popup.btnBuy.label, popup.btnBuy.disabled, btnActive.visible]).toEqual(['已售完', true, false])
  NotepadActiveMan.getIns().closeUI()
  // The advanced track adds 500 points to the 420. Steps one and two had given their base prize
  // alone, so they now owe the advanced one.
  expect([textOf(expLab), labels()]).toEqual(['920', ['领取', '领取', '领取']])
  const stones = () => ItemUtil.getNumByItemStr('3:100052:0'),
    before = stones()
  press(row(0))
  expect(stones() - before).toBe(20)

  // a new run: all begins anew
  gm('hour', 28 * 24)
  // The store is checked beside the screen, since the popup that sells the track reads its state
  // from there.
  expect([textOf(expLab), NotepadStore.activeAdvanced, btnActive.visible]).toEqual(['0', false, true])
  notepadMan.closeUI()
})

test('the purchase shows each thing once, the points among them, and stays shut while the pass does not run', () => {
  // No summer run is on yet, so the store has no row and checkOpen refuses.
  SummerNotepadActiveMan.getIns().show()
  expect(SummerNotepadActiveMan.getIns().isOpen).toBe(false)
  gm('eventWeek', 3)
  summerNotepadMan.openUI()
  press(summerNotepadMan.uiView.btnActive)
  const { getPrizeList, totalPrizeList } = SummerNotepadActiveMan.getIns().uiView,
    names = totalPrizeList.array!.map(({ type, tid }) => `${type}:${tid}`)
  expect(getPrizeList.array!.map(({ tid, num }) => [tid, num])).toContainEqual([100212, 500])
  // A set as large as the list proves that no item stands there twice.
  expect([new Set(names).size, totalPrizeList.array!.find(({ tid }) => tid === 100213)!.num]).toEqual([names.length, 400])
  // points among the gifts add to those of the purchase; another ladder pays nothing here, and what has no payment id can't be bought
  const order = vi.spyOn(Managers.payMan, 'payOrderReq'),
    tpl = SummerNotepadStore.actTpl!
  // The lists are filled on opening, so the popup must be closed and shown again to take in the
  // changed row.
  SummerNotepadActiveMan.getIns().closeUI()
  // One changed row covers three cases: 20 points as a gift make 520 with the 500 bought, group 9
  // matches no steps, and payment id 0 sends no order.
  SummerNotepadStore.actTpl = { ...tpl, rwd: '3:100212:20#0:1:5', prizeGroup: 9, payItemId: 0 }
  SummerNotepadActiveMan.getIns().show()
  press(SummerNotepadActiveMan.getIns().uiView.btnBuy)
  expect([getPrizeList.array!.map(({ tid, num }) => [tid, num]), totalPrizeList.array, order.mock.calls]).toEqual([
    [
      [100212, 520],
      [1, 5],
    ],
    [],
    [],
  ])
  // The store is shared, so the real row is put back before the run goes on.
  SummerNotepadStore.actTpl = tpl
  // it ends under the open popup, and takes the points along
  gm('gain', '3:100212:50')
  Managers.comRwdMan.closeUI()
  gm('eventWeek', 4)
  // The end of the run clears the row in the store, and the popup closes itself at its next
  // drawing.
  expect([SummerNotepadActiveMan.getIns().isOpen, summerNotepadMan.isOpen, SummerNotepadStore.actTpl]).toEqual([false, false, undefined])
})

test("the maze's bosses bring the points of its pass, whose button stands in the maze", () => {
  palaceMan.openUI()
  press(palaceMan.uiView.btnNotepad)
  // Feeds in the message as if the server had sent it. Its number is the new total and replaces
  // the old points instead of adding to them.
  LogicModule.exeMsg(PalaceNotepadMsg.EXP_REC, { point: 150 })
  pass(16)
  expect([palaceNotepadMan.isOpen, textOf(palaceNotepadMan.uiView.expLab), palaceMan.uiView.dotNotepad.visible]).toEqual([
    true,
    '150',
    true,
  ])
})
