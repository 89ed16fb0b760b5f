/*
 * Plays through the shop screens in a test world: buying, limits, refreshes and the merchant,
 * besides checks of ShopStore and of the tables themselves. The tests share one player and the
 * same screens, so their order counts, and sums such as the first balance rest on the setup at the
 * top. A typical test opens a shop with GameAction.do, changes the player with gm, taps, lets time
 * run with pass, and then reads the texts or the store.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType, type Mall, ShopMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { GameAction } from '../action/GameAction'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { waysTo } from '../prop/ways'
import { ExchangeBuyMan } from './ExchangeBuyMan'
import { type OfferedGoods, rowOf } from './ShopCell'
import { ShopStore } from './ShopStore'
import { TimeUtil } from '../../frame/util/TimeUtil'

const player = enterWorld()
const { shopMan, comRwdMan, mainCityMan, noticeMan } = Managers,
  popup = ExchangeBuyMan.getIns(),
  HOUR = 3600_000
gm('level', '40')
gm('gain', '0:1:20000#0:6:1000')
pass(500)
tap(mainCityMan.uiView)
comRwdMan.closeUI()

test('three of something: less currency, less left; then it is sold out, and says so', () => {
  GameAction.do(21)
  const { propList, moneyNum } = shopMan.uiView,
    card = () => propList.getCell(2)!,
    buy = () => tap(card().getChildByName('btnBuy')!),
    confirm = () => {
      // The reward window is closed and a moment passes before anything is read, so that the card
      // shows the state after the purchase.
      tap(popup.uiView.btnBuy)
      comRwdMan.closeUI()
      pass(16)
      return [moneyNum.text, textOf(card()), ItemUtil.getNumByItemStr('3:100045:0')]
    }
  expect([moneyNum.text, textOf(card())]).toEqual(['21780', '女娲石 1 每日限购0/5 100'])
  buy()
  // The count starts at 1, so two taps make it 3; at 100 each the balance falls from 21780 to
  // 21480.
  for (const _ of [1, 2]) tap(popup.uiView.subAndAdd.getChildByName('btnAdd')!)
  expect(confirm()).toEqual(['21480', '女娲石 1 每日限购3/5 100', 4])
  buy()
  // With 3 of 5 bought, the most is 2: 200 less currency, and 6 of the item instead of 4.
  tap(popup.uiView.subAndAdd.getChildByName('btnMax')!)
  expect(confirm()).toEqual(['21280', '女娲石 1 每日限购5/5 100', 6])
  const notice = vi.spyOn(noticeMan, 'showNotice')
  buy()
  // The limit is checked before the popup opens, so only the notice appears.
  expect([popup.isOpen, notice.mock.calls]).toEqual([false, [['已经卖完了']]])
  notice.mockRestore()
  // A new day sets the daily count back to 0.
  gm('day')
  pass(16)
  expect(textOf(card())).toContain('0/5')
})

test('what a shop has begun to sell reaches those who were there before; what only a newer client knows is left out', () => {
  // Taking the last goods out of the kept data makes this player one who came before they were on
  // sale.
  const { malls } = player.role.kept.shop as { malls: Record<number, Mall> },
    newest = malls[10].itemList.pop()!.tid
  gm('day')
  const mall = ShopStore.getShowData(10)!,
    { itemList } = mall
  expect(itemList.at(-1)!.tid).toBe(newest)
  // The goods with tid 9 go in front of a list that is otherwise unchanged; if they are left out,
  // the store holds exactly what it held before.
  LogicModule.exeMsg(ShopMsg.SHOP_LIST_REC, { mallDetail: { ...mall, itemList: [{ ...itemList[0], tid: 9 }, ...itemList] } })
  expect(ShopStore.getShowData(10)).toEqual(mall)
})

test('what may not be bought says why: first VIP, then the limit, then what is short', () => {
  // NaN plays the part of an empty table field: vip < NaN is false, and NaN || Infinity is
  // Infinity. That is why the first case may be bought even after 99 purchases.
  const [first] = ShopStore.getShowData(10)!.itemList,
    offer = (tpl: object, purchaseNum = 0): OfferedGoods => ({
      ...first,
      purchaseNum,
      tpl: { ...rowOf(first), limitVip: Number.NaN, limitTimes: Number.NaN, moneyType: '0:1:10', ...tpl },
    }),
    notice = vi.spyOn(noticeMan, 'showNotice'),
    ways = vi.spyOn(PropGetInfoMan.getIns(), 'showGetInfoDetail').mockReturnValue()
  // Some cases break two rules at once to fix the order: the second fails on VIP and on the limit
  // but names only VIP, the third is sold out and too dear but says only sold out.
  const cases: [goods: OfferedGoods, may: boolean, says: unknown[]][] = [
    [offer({}, 99), true, []],
    [offer({ limitVip: 3, limitTimes: 1 }, 1), false, ['vip3以上可买']],
    [offer({ limitTimes: 2, moneyType: '0:1:999999' }, 3), false, ['已经卖完了']],
    [offer({ limitTimes: 2, moneyType: '0:1:10#3:200003:99999999' }, 1), false, [1, 0]],
    [offer({ moneyType: '0:1:10#3:200003:5' }), true, []],
  ]
  // Both spies are emptied after each case, so that no message counts for the next one.
  for (const [goods, may, says] of cases)
    expect([shopMan.canShowDetail(goods), [...notice.mock.calls.splice(0), ...ways.mock.calls.splice(0)].flat()]).toEqual([may, says])
  notice.mockRestore()
})

test('who lacks something is led to a shop that sells it', () => {
  // The closing colon keeps an item from matching a longer tid that begins with the same digits.
  const goods = TplMan.getTplInfo(TplName.SHOPGOODS)!,
    sells = (shop: number, item: string) => goods.some(({ shopId, propStr }) => shopId === shop && propStr.startsWith(`${item}:`)),
    // the behaviours that lead to the shops
    shops = [21, 22, 23, 24, 25, 26, 28].map((id): [actionId: number, shop: number] => {
      // The screen itself tells which shop the behaviour led to, so the pairs can't drift from
      // what the player would see.
      GameAction.do(id)
      return [id, shopMan.getNowShopId()]
    }),
    wrong = new Set<string>()
  for (const { propStr } of goods) {
    const item = ItemUtil.parseItemStr(propStr)
    // money and equipment name their ways themselves
    if (item.type <= ItemType.EQUIP) continue
    const ways = waysTo(item).map(({ id }) => TplMan.getTplInfo(TplName.PROPGETINFO, id)!.actionId)
    for (const [actionId, shop] of shops) {
      // An item is wrong for a shop in two cases: its ways name the shop but it isn't sold there,
      // or it is sold there unnamed although fewer than five ways are listed.
      const isNamed = ways.includes(actionId),
        isSold = sells(shop, `${item.type}:${item.tid}`)
      // of what is paid everywhere, only the best ways are named
      if (isNamed ? !isSold : isSold && ways.length < 5) wrong.add(`${item.baseTpl.name} ${shop}`)
    }
  }
  // Mismatches are gathered first, so a failure lists them all at once.
  expect([...wrong]).toEqual([])
})

test('free refreshes count as soon as they fall due, and the time left is that until the next one', () => {
  const one = TimeUtil.getRefreshTimeStamp('13:00')
  // The clock is set to 13:00, which makes the hours in the table exact.
  GameData.getIns().serverTime = one
  // Shop 20 has its next refresh 5 hours on, at 18:00. A count made at 12:30 adds nothing, one
  // made at 11:00 adds one. After 48 hours, 2 held become only 3, the maximum, and whoever already
  // holds 3 has no time to wait for. Shop 10 gives neither tries nor time.
  const cases: [shop: number, held: number, countedHoursAgo: number, free: number, hoursLeft: number][] = [
    [20, 0, 0.5, 0, 5],
    [20, 0, 2, 1, 5],
    [20, 2, 48, 3, 5],
    [20, 3, 48, 3, 0],
    [10, 0, 48, 0, 0],
  ]
  for (const [id, freeTimes, ago, free, hoursLeft] of cases) {
    const mall = { id, freeTimes, lastFreeRefreshTime: one - ago * HOUR } as Mall
    expect(ShopStore.refreshOf(mall)).toEqual({ free, ms: hoursLeft * HOUR })
  }
})

test('a refresh brings other goods: free ones first, then for ingots', () => {
  const { btnFreeRefresh, btnMoneyRefresh, refreshTimesLab, jiFenPropCtn } = shopMan.uiView,
    ids = () => ShopStore.getShowData(20)!.itemList.map(({ _idHex }) => _idHex)
  GameAction.do(22)
  gm('day')
  pass(6000)
  expect([btnFreeRefresh.label, btnMoneyRefresh.visible]).toEqual(['免费刷新(3/3)', false])
  const before = ids()
  // Uses up the three free refreshes, after which the paid button takes the place of the free one.
  for (const _ of [1, 2, 3]) {
    tap(btnFreeRefresh)
    // the player looks at them
    pass(1000)
  }
  // None of the first goods may remain, and no paid try is used yet.
  expect([ids().some(id => before.includes(id)), textOf(btnMoneyRefresh), refreshTimesLab.text]).toEqual([false, '30重置', '5/5'])
  tap(btnMoneyRefresh)
  expect(refreshTimesLab.text).toBe('4/5')
  pass(1000)
  // while the answer is on its way, a second tap pays for nothing
  answerLate()
  // Both taps fall before the answer. The tries go from 4 to 3, not to 2, which shows that only
  // one refresh was paid for.
  for (const _ of [1, 2]) tap(btnMoneyRefresh)
  answerLate(0)
  pass(300)
  expect(refreshTimesLab.text).toBe('3/5')
  GameAction.do(26)
  // This behaviour leads to a shop within the points shop, so the other container shows and the id
  // comes from the second row of tabs.
  expect([jiFenPropCtn.visible, shopMan.getNowShopId()]).toEqual([true, 34])
})

test('the merchant asks first, sells each thing once, and lets the player back to the city', () => {
  const { shopElfMan } = Managers,
    notice = vi.spyOn(noticeMan, 'showNotice')
  GameAction.do(40)
  gm('gain', '0:0:1000000')
  comRwdMan.closeUI()
  const { propList, btnClose } = shopElfMan.uiView,
    buy = () => tap(propList.getCell(0)!.getChildByName('btnBuy')!),
    question = () => Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan | undefined,
    sold = () => ShopStore.getShowData(60)!.itemList[0].purchaseNum
  buy()
  // The tap alone buys nothing; the purchase waits for the player's yes.
  expect(sold()).toBe(0)
  tap(question()!.uiView.btnSure)
  comRwdMan.closeUI()
  pass(16)
  buy()
  // Once the goods are sold, a tap brings the notice and no question, and the count stays at 1.
  expect([sold(), question(), notice.mock.calls]).toEqual([1, undefined, [['已经卖完了']]])
  tap(btnClose)
  expect([shopElfMan.isOpen, mainCityMan.isOpen]).toEqual([false, true])
})
