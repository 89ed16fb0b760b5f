/*
 * Checks item strings against a small stock: a wallet, a bag and three template rows. The same
 * stock serves all the tests, which read it and leave it as it is. Counts of goods and of
 * currencies are asked for through ItemUtil, or straight from WealthType.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { ItemType, SystemMsg } from '../../protocol'
import { GameData } from '../GameData'
import { LogicModule } from '../LogicModule'
import { ItemUtil } from './ItemUtil'
import { WealthType } from './WealthType'

const { master, bag } = GameData.getIns()
useRows({
  PROP: [
    { id: 100001, name: '进阶石' },
    { id: 100210, name: '回退石' },
    { id: 200003, name: '铜钱' },
  ],
})
Object.assign(master.wallet, { m0: 100, m1: 5, p2: 7 })
// Two stacks share the id 100210, so the player owns 2 + 1 = 3 of it.
bag.prop.init([
  { _idHex: 'a', tid: 100210, num: 2 },
  { _idHex: 'b', tid: 100001, num: 9 },
  { _idHex: 'c', tid: 100210, num: 1 },
])

test('item strings', () => {
  // The currency 0:0 takes its name from the item row 200003.
  const names = (text: string) => ItemUtil.splitStr2Arr(text).map(({ type, tid, num, baseTpl }) => [type, tid, num, baseTpl?.name])
  expect(names('3:100210:5#0:0:2000')).toEqual([
    [3, 100210, 5, '回退石'],
    [0, 0, 2000, '铜钱'],
  ])
  // An entry without a colon is dropped, be it "0", nothing, or the rest after a last separator.
  expect([names(''), names('0'), names('3:100210:5#')]).toEqual([[], [], [[3, 100210, 5, '回退石']]])
  // The count within the string plays no part here: the answer is what the player owns.
  expect([ItemUtil.getNumByItemStr('3:100210:1'), ItemUtil.getNumByItemStr('0:1:1')]).toEqual([3, 5])
})

test('what the player can pay', () => {
  const cases: [cost: string, enough: boolean][] = [
    ['0:0:100', true],
    ['0:0:101', false],
    ['0:0:100#3:100210:3', true],
    ['0:0:100#3:100210:4', false],
    ['0:0:100#', true],
    ['0', true],
    ['', true],
    // nobody counts player experience here, so there is none to pay with
    ['0:3:1', false],
  ]
  for (const [cost, enough] of cases) expect([cost, ItemUtil.checkEnough(cost)]).toEqual([cost, enough])
})

test('merged items', () => {
  const list = ItemUtil.splitStr2Arr('3:100210:2#0:0:100')
  // An item is the same if both kind and id agree: 3:0 is appended although 0:0 is in the list.
  ItemUtil.mergeItems(list, ItemUtil.splitStr2Arr('3:100210:5#3:0:1'))
  expect(list.map(({ type, tid, num }) => [type, tid, num])).toEqual([
    [3, 100210, 7],
    [0, 0, 100],
    [3, 0, 1],
  ])
})

test('currencies by their own numbers and by their item ids', () => {
  const offerMore = vi.fn()
  LogicModule.regMsg(SystemMsg.SHORTAGE_REC, null, offerMore)
  // The false as third argument keeps a shortage quiet; without it, as for P2 below, the message
  // goes out and names the currency.
  expect([WealthType.isEnough(WealthType.M1, 5), WealthType.isEnough(WealthType.M1, 6, false)]).toEqual([true, false])
  expect([WealthType.isEnough(WealthType.UP_GRADE_STONE, 9), WealthType.isEnough(WealthType.EXP, 1, false)]).toEqual([true, false])
  expect(offerMore).not.toHaveBeenCalled()
  expect(WealthType.isEnough(WealthType.P2, 8)).toBe(false)
  expect(offerMore.mock.lastCall![0]).toEqual({ type: ItemType.WEALTH, tid: WealthType.P2 })
  // Undefined says that the id has no amount to look up, unlike 0, which is an amount. ItemUtil's
  // getNumByType turns both into 0.
  const amounts = [200004, 200006, 100210, 200021, 200001].map(id => WealthType.toTypeTidValue(ItemType.PROP, id))
  expect(amounts).toEqual([5, 7, 3, 0, undefined])
})
