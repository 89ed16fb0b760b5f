/*
 * Plays through the events that follow a server merge, in one world shared by all tests. The setup
 * reaches level 100 and then merges; the tests move the same clock and wallet onwards, so their
 * order matters. Rewards are checked by the ingots that a tap adds.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { ComSerTargetPrizeMan } from './ComSerTargetPrizeMan'

enterWorld()
const { comSerRepay, comSerSign, comSerTarget, comSerTask, hefuGiftMan, mainCityMan } = Managers,
  { wallet } = GameData.getIns().master
gm('level', 100)
LevelUpMan.getIns().closeUI()
/**
 * Must be in place before the merge, as the greeting it records is caused by that command; the
 * mock also keeps the window from opening by itself.
 */
const greeted = vi.spyOn(mainCityMan, 'openAtReturn').mockReturnValue()
gm('merge')
const notice = vi.spyOn(Managers.noticeMan, 'showNotice')
/** Presses when the rewards of the last tap have been looked at; answers the ingots that it brings. */
function gains(press: () => unknown): number {
  Managers.comRwdMan.closeUI()
  pass(1100)
  // Read after the wait, so that only what the press brings is counted.
  const { m1 } = wallet
  press()
  pass(16)
  return wallet.m1 - m1
}

test('everybody finds one gift when he comes back to the city', () => {
  expect(greeted).toHaveBeenCalledWith(hefuGiftMan)
  hefuGiftMan.openUI()
  const { btnGet, btnGetLab } = hefuGiftMan.uiView
  // The second tap brings 0 because the gift can be taken once.
  expect([1, 2].map(() => gains(() => tap(btnGet)))).toEqual([1000, 0])
  expect([btnGetLab.text, btnGet.disabled]).toEqual(['已领取', true])
  hefuGiftMan.closeUI()
})

test('whoever pays on a day gets the gift of that day, and it begins anew', () => {
  comSerRepay.openUI()
  const { btnGet } = comSerRepay.uiView
  expect(btnGet.label).toBe('前往')
  gains(() => tap(btnGet))
  expect(Managers.rechargeMan.isOpen).toBe(true)
  gm('buy', 1001)
  comSerRepay.openUI()
  // The array is evaluated from left to right, so the label is read before the tap and again after
  // it.
  expect([btnGet.label, gains(() => tap(btnGet)), btnGet.label]).toEqual(['领取', 500, '已领取'])
  // A day later both the payment and the taken gift no longer count, which brings back the first
  // label.
  gm('hour', 24)
  expect(btnGet.label).toBe('前往')
})

test('a tap on a day signs in, on one still to come it says so', () => {
  comSerSign.openUI()
  const { boxDays } = comSerSign.uiView,
    sign = (day: number) => gains(() => tap(boxDays.children[day - 1]))
  // Each lastCall is read right after its tap: the second tap on day 1 and the early one on day 7
  // pay nothing and give a notice instead.
  expect([sign(1), sign(1), notice.mock.lastCall, sign(7), notice.mock.lastCall]).toEqual([200, 0, ['已领取'], 0, ['第7天可领取']])
})

test('the whole server reaches targets that pay everybody', () => {
  comSerTarget.openUI()
  const { progBox, rwdImage, dotPrize } = comSerTarget.uiView,
    before = dotPrize.visible
  gm('hour', 24)
  expect([textOf(progBox), before, dotPrize.visible]).toEqual([expect.stringMatching(/^\d+\/2500$/), false, true])
  tap(rwdImage)
  pass(16)
  const { listCell } = ComSerTargetPrizeMan.getIns().uiView
  expect(gains(() => tap(listCell.children[0].getChildByName('btnGet')!))).toBe(100)
  ComSerTargetPrizeMan.getIns().closeUI()
})

test('tasks are paid, and all ends after a week', () => {
  comSerTask.openUI()
  gm('count', 12, 10)
  const { listCell } = comSerTask.uiView
  // Finds the finished task by its progress text, not by its place in the list.
  const done = listCell.children.find(cell => textOf(cell).includes('10/10'))!
  expect(gains(() => tap(done.getChildByName('btnGet')!))).toBe(150)
  // Two earlier tests moved the clock by 24 hours each, so this reaches nine days after the merge.
  // The window still open has to close by itself.
  gm('hour', 7 * 24)
  expect([comSerTask.isOpen, comSerTask.actOpen, hefuGiftMan.actOpen]).toEqual([false, false, false])
})
