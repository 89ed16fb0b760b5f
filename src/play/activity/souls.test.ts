/*
 * Checks the events around souls and skins by playing them: the chances of the rare souls, the
 * counted prayers with their prizes and the copper sent back, and the two skin shops. The tests
 * share one world, entered once, so the level, the spies and what was bought carry over from one
 * to the next. Each test that needs an event moves the calendar itself with the eventWeek command,
 * and passes time after a tap so that answers and drawing can follow.
 */
import { expect, test, vi } from 'vitest'
import { samples } from '../../../sandbox/templates'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { MingGePrayMsg } from '../../protocol'
import { chancesOf } from '../../protocol/tables/prayers'
import { ActSoulUpRwdMan } from '../actSoulUp/ActSoulUpRwdMan'
import { Managers } from '../Managers'
import { MailStore } from '../mail/MailStore'
import { LevelUpMan } from '../master/LevelUpMan'
import { MingGePrayMan } from '../mingGe/MingGePrayMan'
import { DecorateStore } from '../personal/DecorateStore'
import { LihuiMan } from '../skinWear/LihuiMan'
import { SkinGetMan } from '../skinWear/SkinGetMan'

enterWorld()
const { actSoulUpMan, limitSkinMan, limitSkin2Man, noticeMan, payMan, videoMan, comRwdMan } = Managers,
  told = vi.spyOn(noticeMan, 'showNotice')
// Set once for all tests; the popup of the new level is closed so that it does not lie over the
// screens below.
gm('level', 100)
LevelUpMan.getIns().closeUI()
// The popup of gains is silenced, so no test has to close it after a claim.
vi.spyOn(comRwdMan, 'show').mockImplementation(() => {})

/**
 * After every tenth prayer, when i is 9, 19 and so on, a second request goes out for what has
 * gathered, without selling it. So pray(10) sends it once, at the very end.
 */
function pray(times: number) {
  for (let i = 0; i < times; i++) {
    LogicModule.sendMsg(MingGePrayMsg.PRAY_REQ)
    if (i % 10 === 9) LogicModule.sendMsg(MingGePrayMsg.ZAWU_REQ, { sell: false })
  }
}

test('the rarest souls come twice as often, and all chances add up', () => {
  // The last three rows of the level count as rare. They are found again by identity, which holds
  // because slice keeps the same row objects.
  const rows = samples.MING_GE_PRAY_RWD!.filter(({ level }) => level === 4),
    rare = rows.slice(-3),
    chances = (rate?: number) => chancesOf(rows, row => rare.includes(row), rate),
    shareOf = (list: { chance: number }[]) => list.reduce((sum, { chance }) => sum + chance, 0)
  expect(shareOf(chances(2))).toBeCloseTo(1)
  expect(shareOf(chances(2).slice(-3))).toBeCloseTo(2 * shareOf(chances().slice(-3)))
})

test('prayers of the event are counted and pay; a part of the copper comes by mail when it is over', () => {
  gm('eventWeek', 2)
  gm('gain', '3:100007:11')
  pray(10)
  actSoulUpMan.openUI()
  pass(200)
  // The amount is read from the screen while the event still runs, to be compared with the letter
  // after its end.
  const ui = actSoulUpMan.uiView,
    prizes = ActSoulUpRwdMan.getIns(),
    back = Number(ui.labBackM0.text)
  // the first was free; pills stand for at least the lowest price
  expect(back).toBeGreaterThanOrEqual(9 * 2000)
  press(ui.btnRwd)
  pass(200)
  const rowAt = (i: number) => prizes.uiView.listCell.getCell(i)!,
    part = (i: number, name: string) => rowAt(i).getChildByName(name) as Sprite
  // Ten prayers fill the first threshold, which can be claimed; the second stands at 10 of 30 and
  // offers the way to the prayers instead.
  expect([textOf(rowAt(0)), part(0, 'btnGet').visible]).toEqual([expect.stringContaining('（10/10）'), true])
  expect([textOf(rowAt(1)), part(1, 'btnGo').visible]).toEqual([expect.stringContaining('（10/30）'), true])
  tap(part(0, 'btnGet'))
  pass(200)
  // A claimed row sinks to the fifth place on the screen, while the record keeps its order, so the
  // entry is still the first there. That is why the next tap on row 0 meets the button of the
  // second threshold.
  expect([part(4, 'imgGot').visible, actSoulUpMan.srvData!.list[0].got]).toEqual([true, true])
  tap(part(0, 'btnGo'))
  pass(200)
  expect([prizes.isOpen, actSoulUpMan.isOpen, MingGePrayMan.getIns().isOpen]).toEqual([false, false, true])

  gm('eventWeek', 3)
  const letters = MailStore.letters.filter(({ title }) => title === '兽魂UP金币返还')
  // Comparing the whole list also proves that just one letter came.
  expect(letters.map(({ rwd }) => rwd)).toEqual([`0:0:${back}`])
  expect(actSoulUpMan.actOpen).toBe(false)
})

test('a skin is bought for ever and worn; then the two are no longer sold together', () => {
  gm('eventWeek', 3)
  limitSkinMan.openUI()
  pass(200)
  const ui = limitSkinMan.uiView
  expect([ui.buyOnePriceTxt.text, ui.totalPriceTxt.text, ui.goTuy0.visible, ui.allBuy.disabled]).toEqual(['198元', '298元', false, false])
  press(ui.buyOne)
  pass(200)
  // Once one skin is owned the other keeps its single price, and the button for both is disabled.
  expect([ui.buyOnePriceTxt.text, ui.buyTwoPriceTxt.text, ui.goTuy0.visible, ui.allBuy.disabled]).toEqual(['已拥有', '198元', true, true])
  pass(3000)
  SkinGetMan.getIns().closeUI()
  // An order placed past the buttons ends with the notice that the skin is owned.
  payMan.payOrderReq(1480016)
  expect(told.mock.lastCall).toEqual(['已拥有'])
  tap(ui.goTuy0)
  expect([LihuiMan.getIns().isOpen, LihuiMan.getIns().uiView.heroName.text]).toEqual([true, '狐十七'])
  LihuiMan.getIns().closeUI()
})

test('the second shop shows its skin in a fight', () => {
  gm('eventWeek', 4)
  const watch = vi.spyOn(videoMan, 'getVideo')
  // The first shop is closed in the week of the second.
  expect(limitSkinMan.actOpen).toBe(false)
  limitSkin2Man.openUI()
  pass(200)
  press(limitSkin2Man.uiView.playVideo)
  pass(200)
  expect(watch).toHaveBeenCalledTimes(1)
  // The shop is opened again after the fight was shown, before its button is pressed.
  limitSkin2Man.openUI()
  press(limitSkin2Man.uiView.btnGet)
  expect(DecorateStore.isGotSkinForever(samples.SKIN![2].id)).toBe(true)
})
