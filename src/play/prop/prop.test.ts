/*
 * Plays through the popups for props and fragments in an entered world, from the tap to the change
 * in bag and wallet. The tests share one world and its single managers, so what one gains or
 * leaves open is there for the next. `gm` supplies the goods, and spies stand in where only the
 * request or the destination matters.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { backToCity, enterWorld, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Prop } from '../../frame/data/Bag'
import { TplName } from '../../protocol/tables'
import { GMMsg, BagMsg, SystemMsg } from '../../protocol'
import { GameAction } from '../action/GameAction'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { BagFragMergeMan } from './BagFragMergeMan'
import { BagITuseMan } from './BagITuseMan'
import { BagPropTipsMan } from './BagPropTipsMan'
import { BagPropUseMan } from './BagPropUseMan'
import { FragTipMan } from './FragTipMan'
import { OptionalGiftMan } from './OptionalGiftMan'
import { PropGetInfoMan } from './PropGetInfoMan'
import { PropSellMan } from './PropSellMan'

enterWorld()
const { bag, master } = GameData.getIns(),
  { comRwdMan, noticeMan } = Managers,
  [tip, count, gift, ways, info, frag, merge, sale] = [
    BagPropTipsMan,
    BagITuseMan,
    OptionalGiftMan,
    BagPropUseMan,
    PropGetInfoMan,
    FragTipMan,
    BagFragMergeMan,
    PropSellMan,
  ].map(Man => Man.getIns()) as [
    BagPropTipsMan,
    BagITuseMan,
    OptionalGiftMan,
    BagPropUseMan,
    PropGetInfoMan,
    FragTipMan,
    BagFragMergeMan,
    PropSellMan,
  ]
/**
 * Runs a command, closes the popup of rewards that it may have opened, and lets 16 ms pass. It
 * needs the real `sendMsg`, so it must not run while that is mocked.
 */
const gm = (id: string, ...params: string[]) => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })
  comRwdMan.closeUI()
  pass(16)
}
/**
 * The `!` is for convenience: for a prop that is gone the result is undefined, which the test of
 * expiry relies on.
 */
const own = (tid: number) => bag.prop.getTidItem(tid)!
const names = (box: Sprite) => box.children.filter(({ visible }) => visible).map(textOf)
const notice = vi.spyOn(noticeMan, 'showNotice')
beforeEach(() => {
  notice.mockClear()
})

test('where using a prop leads, and what it asks of the server', () => {
  // Each entry is type, id and number. Number and table row together decide the path: three of
  // 100003 open the count question, while one of 100002 is used at once.
  gm('gain', '3:100002:1#3:100003:3#3:100014:1#3:100025:1#3:100026:1#3:100044:1#3:100091:3')
  // Mocked only after the goods have arrived, so that the uses below are recorded and use nothing
  // up.
  const sent = vi.spyOn(LogicModule, 'sendMsg').mockReturnValue(true),
    led = vi.spyOn(GameAction, 'do').mockReturnValue()
  const { _idHex } = own(100091)
  // Each case names the prop, the popup that should open or null, and the message with its body if
  // one should be sent.
  const cases: [tid: number, opens: { isOpen: boolean; closeUI(): void } | null, ...request: unknown[]][] = [
    [100002, null, BagMsg.ITEM_USE_REQ, { type: 3, tid: 100002, num: 1 }],
    [100003, count],
    [100044, gift],
    [100091, null, BagMsg.ITEM_USE_REQ, { type: 3, _idHex, num: 1 }],
    [100025, ways],
    [100026, info],
    [100014, null],
  ]
  for (const [tid, opens, ...request] of cases) {
    BagPropTipsMan.useProp(own(tid))
    // `splice(0)` empties the record, so each round sees just its own requests.
    expect([tid, opens?.isOpen ?? false, ...(sent.mock.calls.splice(0) as unknown[][]).flat()]).toEqual([tid, !!opens, ...request])
    opens?.closeUI()
  }
  // a single way leads there at once
  expect(led.mock.calls).toEqual([[48]])
  // The tests below need real requests and real actions again.
  led.mockRestore()
  sent.mockRestore()
})

test('two of five rewards, out of four packs at once; a tap on what was won closes the celebration', () => {
  gm('gain', '3:100046:4')
  BagPropTipsMan.useProp(own(100046))
  // Taps with an offset, because a tap on the icon of a reward does not choose it.
  const { listCell, labDesc, btnSure } = gift.uiView,
    choose = (index: number) => tap(listCell.getCell(index)!, 0, 70)
  choose(0)
  tap(btnSure)
  // One of two is too few: the popup stays open and tells how many to choose.
  expect([gift.isOpen, notice.mock.lastCall]).toEqual([true, ['可选择2种奖励']])
  choose(2)
  choose(3)
  // With places 0 and 2 taken, the third choice is refused and the count stays at 2/2.
  expect([labDesc.text, notice.mock.lastCall]).toEqual(['请从以上奖励中选择2种(2/2)', ['最多选择2种奖励']])
  const { m1 } = master.wallet,
    tickets = bag.prop.getNum(100022)
  tap(btnSure)
  // Four packs are held, so the count question follows and starts at all four.
  expect([gift.isOpen, count.isOpen, count.uiView.labNum.text]).toEqual([false, true, '4'])
  tap(count.uiView.btnSure)
  // Each pack brings 200 ingots and 2 tickets, which makes 800 and 8 for four.
  expect([master.wallet.m1 - m1, bag.prop.getNum(100022) - tickets, bag.prop.getNum(100046)]).toEqual([800, 8, 0])
  pass(1000)
  tap(comRwdMan.uiView.listRwd.getCell(0)!)
  expect([comRwdMan.isOpen, tip.isOpen]).toEqual([false, false])
})

test('fragments become heroes: one at once, several after a question', () => {
  const id = 300000 + bag.hero.list[0].baseTpl.protoId,
    fragment = ItemUtil.parseItemStr(`4:${id}:1`),
    cost = (fragment.fragTpl as { cost: number }).cost
  frag.show(fragment)
  // A parsed fragment has no id of the bag, so the tip describes it but offers no buttons.
  expect([frag.uiView.boxHandle.visible, textOf(frag.uiView)]).toEqual([false, expect.stringContaining(`${cost}个碎片可合成`)])
  frag.closeUI()
  // One short of two heroes is the most that still merges without a question.
  gm('gain', `4:${id}:${cost * 2 - 1}`)
  const heroes = bag.hero.list.length,
    mergeAll = () => {
      frag.show(bag.fragment.getTidItem(id)!)
      tap(frag.uiView.btnMerge)
    }
  mergeAll()
  comRwdMan.closeUI()
  // One hero costs `cost`, and `cost - 1` fragments remain, which is one too few for the next.
  expect([bag.hero.list.length - heroes, merge.isOpen, bag.fragment.getNum(id)]).toEqual([1, false, cost - 1])
  mergeAll()
  expect(notice.mock.lastCall).toEqual(['数量不足'])
  // Added to the `cost - 1` left over, this makes exactly two heroes' worth, the least that opens
  // the question.
  gm('gain', `4:${id}:${cost + 1}`)
  mergeAll()
  expect([merge.isOpen, merge.uiView.labNum.text]).toEqual([true, '2'])
  tap(merge.uiView.btnSure)
  comRwdMan.closeUI()
  // One hero from the first merge and two from the question make three.
  expect([bag.hero.list.length - heroes, bag.fragment.getNum(id)]).toEqual([3, 0])
})

test('what there is of a prop decides what its tip offers; one that runs out goes, and its tip with it', () => {
  // Lends two for 30 hours; the label shows a little less, as some time has passed already.
  gm('lend', '3:100041:2', '30')
  tip.show(ItemUtil.parseItemStr('3:100041:1'))
  expect(tip.uiView.boxHandle.visible).toBe(false)
  tip.show(own(100041))
  const { boxHandle, labTime, btnSell } = tip.uiView
  expect([names(boxHandle), labTime.text]).toEqual([['出售', '来源', '使用'], '时限：1天5小时'])
  pass(7 * 3600_000)
  // After 7 of the 30 hours 23 are left, and below a day the label changes to a clock.
  expect(labTime.text).toBe('时限：23:00:00')
  const { m0 } = master.wallet
  tap(btnSell)
  expect(sale.uiView.labNum.text).toBe('1')
  tap(sale.uiView.btnSure)
  // The tip closed as the sale opened. One of the two was sold for 5000, and one stays.
  expect([tip.isOpen, master.wallet.m0 - m0, own(100041).num]).toEqual([false, 5000, 1])
  tip.show(own(100041))
  // The remaining 23 hours run out while the tip is open, and its timer closes it.
  pass(23 * 3600_000)
  expect(tip.isOpen).toBe(false)
  // The bag is looked at after a heartbeat request has gone out.
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect(own(100041)).toBeUndefined()
})

test('a decoration that the player has for ever is asked about, and gives ingots back for all of them', () => {
  // Answers yes to whatever is asked, so the use goes on at once.
  const asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => (callBack as (sure: boolean) => void)(true)),
    use = (num: number) => BagPropTipsMan.usePropCheck(own(100091) as Prop, num)
  // Lives on the three frames gained in the first test, whose use was mocked there: one is used
  // here and two below. The first makes the frame permanent, so it brings no question.
  use(1)
  expect(asked).not.toHaveBeenCalled()
  const { m1 } = master.wallet
  use(2)
  // The two left return 100 ingots each, and the question names the sum.
  expect(textOfHtml(asked.mock.lastCall![0])).toBe('头像框[青玉]已永久激活，继续使用将返还元宝×200')
  expect(master.wallet.m1 - m1).toBe(200)
  asked.mockRestore()
})
/**
 * Declared below the test that calls it, which works because the test bodies run after the module
 * has loaded.
 */
const textOfHtml = (html: string) => html.replace(/<[^>]*>/g, '')

test('every way to use a prop leads somewhere', () => {
  // Raises the level first, so that actions that depend on it can open their screens.
  gm('level', '80')
  for (const { title, actionId } of TplMan.getTplInfo(TplName.PROP_USE_INFO)!) {
    // Each round starts from the city, or a screen left open by the row before could pass for this
    // one's.
    backToCity()
    GameAction.do(actionId)
    // The title is compared with itself so that a failure names the row.
    expect([title, Screens.open.at(-1) !== Managers.mainCityMan]).toEqual([title, true])
  }
})
