/*
 * Checks the pages and popups that sell packs by driving them as a player would, with gm commands
 * for week, level and midnight. Rewards are silenced and questions are answered with yes, so that
 * a purchase runs through without a popup in between. The tests share one world and run in order:
 * some go on with a screen that the test before has left open, so they can't be moved or run alone
 * without opening it themselves.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { answer, type List, Sprite } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ActivityMsg, MasterMsg } from '../../protocol'
import { middleOf, tapAt } from '../../workbench/hand'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { type Feature, Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import type { Pack } from '../offer/PackCell'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

enterWorld()
const { comRwdMan, actDailyLimitMan, actShopMan, mainCityMan, payMan, summerShopMan } = Managers
gm('level', 100)
LevelUpMan.getIns().closeUI()
vi.spyOn(comRwdMan, 'show').mockImplementation(() => {})
// Each question is answered with yes as soon as it is asked, so packs with a price are bought
// without a tap on the box.
vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => answer(callBack, true))

const listOf = (man: object) => (man as { uiView: { listCell: List<Pack> } }).uiView.listCell
/**
 * The 200 ms after the tap let the answer arrive and the list be drawn again, before the next
 * press looks for its row.
 */
const press = (row: Sprite) => {
  tap(row.getChildByName('btnGet')!)
  pass(200)
}

// The dot must be lit before the page is opened, and go out by the opening alone, with nothing
// bought.
test('the summer sale has a dot until somebody looks at it', () => {
  const dot = new Sprite()
  RedDotMan.regDot(DotId.SUMMERGIFT_SHOP_ENTER, dot)
  gm('eventWeek', 3)
  expect(dot.visible).toBe(true)
  summerShopMan.openUI()
  pass(16)
  expect(dot.visible).toBe(false)
})

// Goes on with the sale that the test before has opened, in the same week.
test('who buys the last pack of the sale twice gets the same one', () => {
  const { listCell } = summerShopMan.uiView,
    order = vi.spyOn(payMan, 'payOrderReq'),
    last = listCell.array!.at(-1)!
  listCell.scrollTo(listCell.array!.length - 1)
  pass(500)
  // The point is worked out once, before the first tap. Both taps hit the same place on the glass,
  // so a list that jumped back or changed its order after the first purchase would sell another
  // pack the second time.
  const { x, y } = middleOf(listCell.getCell(listCell.array!.length - 1)!.getChildByName('btnGet')!)
  for (let i = 0; i < 2; i++) {
    tapAt(x, y)
    pass(1000)
  }
  expect(order.mock.calls).toEqual([[last.tpl.payItemId], [last.tpl.payItemId]])
})

test('a free pack calls those for whose level it is, as soon as they are there', () => {
  const dot = new Sprite()
  RedDotMan.regDot(DotId.ACT_SHOP, dot)
  gm('eventWeek', 1)
  // The level record is fed in directly, first 1000 and then 100. At 1000 no free pack fits, at
  // 100 one does, and the dot has to follow without the page being opened.
  const lit = [1000, 100].map(level => {
    LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level, exp: 0 })
    pass(16)
    return dot.visible
  })
  expect(lit).toEqual([false, true])
})

test('each page and popup of packs sells and gives in its week', () => {
  gm('gain', '0:1:5000')
  const shops: [week: number, targets: Feature[]][] = [
    [1, ['actShopMan', 'actDailyLimitMan', 'actWeekShopMan', 'actTotemShopMan', 'actWBMallMan']],
    [2, ['actLuckMan', 'actSoulUpShopMan']],
    [3, ['actGiftLingYuMan', 'limitEliteUpShopMan', 'timeChangeShopMan', 'limitSkinBagMan', 'summerShopMan']],
    [4, ['heroBackShopMan', 'actSecretBoxMall', 'limitSkin2BagMan', 'comSerShop']],
  ]
  for (const [week, targets] of shops) {
    gm('eventWeek', week)
    gm('merge')
    for (const target of targets) {
      const man = Managers[target] as unknown as { openUI(): void; closeUI(): void; isOpen: boolean }
      man.openUI()
      pass(16)
      expect([week, target, man.isOpen]).toEqual([week, target, true])
      const list = listOf(man),
        first = list.array![0],
        left = first.tpl.limitNum
      // Buys the first pack until its limit is reached. It has to stay first up to the last
      // purchase, or the presses would go to another pack and the count below would not match.
      for (let i = 0; i < left; i++) press(list.children[0])
      expect([target, list.array!.find(({ tid }) => tid === first.tid)!.purchaseNum]).toEqual([target, left])
      // Sold out, it has sunk to the end of the list.
      expect([target, list.array!.at(-1)!.tid]).toEqual([target, first.tid])
      man.closeUI()
    }
  }
})

test('daily packs are there again after midnight, while somebody looks at them', () => {
  gm('eventWeek', 1)
  actDailyLimitMan.openUI()
  const list = listOf(actDailyLimitMan)
  press(list.children[0])
  // The daily pack may be bought once, so one purchase sends it to the end; midnight sets its
  // count to 0 and brings it back to the front.
  expect(list.array!.at(-1)).toMatchObject({ tid: 2, purchaseNum: 1 })
  gm('day')
  expect(list.array![0]).toMatchObject({ tid: 2, purchaseNum: 0 })
})

// Relies on the daily page still being open from the test before.
test('whoever looks at an event while its next run begins goes on looking', () => {
  const endOf = () => actDailyLimitMan.srvData!.end!,
    end = endOf()
  answerLate()
  // Stops 16 ms before the run ends, so that the first step below lands on the end itself.
  pass(end - TimeUtil.getTimeStamp() - 16)
  // Looks 16, 116, 216 and 2216 ms after that point. With late answers the old end still stands at
  // the first two looks and the new one is there from the third on; page and button must stay
  // throughout, also in the gap.
  const seen = [16, 100, 100, 2000].map(ms => {
    pass(ms)
    return [actDailyLimitMan.isOpen, mainCityMan.uiView.btnLimitTime.visible, endOf() > end]
  })
  answerLate(0)
  expect(seen).toEqual([
    [true, true, false],
    [true, true, false],
    [true, true, true],
    [true, true, true],
  ])
})

test('news of one pack take its place', () => {
  gm('eventWeek', 1)
  actShopMan.openUI()
  const list = listOf(actShopMan)
  expect(textOf(list.children[0].getChildByName('btnGet')!)).toBe('0元')
  expect(textOf(list.children[1])).toContain('剩余: 2')
  // The record holds one pack only, not the list: one bought of two leaves one, and the row
  // changes where it stands.
  LogicModule.exeMsg(ActivityMsg.ACTSHOP_ONE_REC, { item: { tid: 2, purchaseNum: 1 } })
  pass(16)
  expect(textOf(list.children[1])).toContain('剩余: 1')
})
