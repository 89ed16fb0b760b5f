/*
 * Drives the count popup through a table of limits, prices and holdings, comparing its texts on
 * opening, its texts at the most, and what the handler gets on buying.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, tap, textOf } from '../../../test/world'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { ExchangeBuyMan } from './ExchangeBuyMan'

enterWorld()

test('as many as are left and can be paid; whoever is too poor for one is led to more', () => {
  const man = ExchangeBuyMan.getIns(),
    [item, cost] = ItemUtil.splitStr2Arr('3:100022:1#0:1:1'),
    asked = vi.spyOn(MsgBoxMan, 'show').mockReturnValue()
  // With 500 owned at 120 each, 4 can be paid (480), below the limit of 8; with 5000 the limit of
  // 2 decides. A price of 0 leaves only the limit, and without one 9999 is the cap.
  const cases: [left: number, price: number, owned: number, now: string, most: string, bought: number[]][] = [
    [8, 120, 500, '1 120', '4 480', [4]],
    [2, 120, 5000, '1 120', '2 240', [2]],
    [5, 0, 0, '1 0', '5 0', [5]],
    [8, 120, 100, '0 0', '0 0', []],
    [0, 120, 100, '0 0', '0 0', []],
    [Infinity, 1, 20000, '1 1', '9999 9999', [9999]],
  ]
  for (const [left, price, owned, now, most, bought] of cases) {
    const buy = vi.fn()
    man.showBuyDetail(item, left, cost, price, owned, buy)
    const { propName, propLimitInfo, buyNumNum, buyPricePrice, subAndAdd, btnBuy } = man.uiView,
      shown = () => `${buyNumNum.text} ${buyPricePrice.text}`
    expect([textOf(propName), textOf(propLimitInfo), shown()]).toEqual(['高级召唤券', left < Infinity ? `限购${left}个` : '', now])
    tap(subAndAdd.getChildByName('btnMax')!)
    expect(shown()).toBe(most)
    tap(btnBuy)
    // A count of 0 never reaches the handler, yet the popup closes.
    expect([buy.mock.calls.flat(), man.isOpen]).toEqual([bought, false])
    // splice empties the record, so each row sees only its own question.
    expect(asked.mock.calls.splice(0).map(([question]) => question)).toEqual(left && owned < price ? ['元宝不够，是否前往充值'] : [])
  }
})
