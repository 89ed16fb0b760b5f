/*
 * Plays through the month funds in one simulated world, pressing real buttons and reading what the
 * screen then shows. The tests share that world and run in order: the first opens the screen and
 * moves the clock, and the second goes on with the open screen instead of opening it again.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, pass, press, textOf } from '../../../test/world'
import type { Image } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { MonthFundData } from './MonthFundData'
import { MonthRewardMan } from './MonthRewardMan'

enterWorld()
const { monthFundMan: man, mainCityMan } = Managers,
  { wallet } = GameData.getIns().master
gm('level', 20)
LevelUpMan.getIns().closeUI()

test('a fund bought at three quarters of its price pays a prize a day for thirty days', () => {
  press(mainCityMan.uiView.btnMonthFund)
  const { btnBuy, btnGet, buyBox, getBox, discountTimeBox, discountTipLab, getDaysLab, getTimeLimit, getPropGrid, dot0 } = man.uiView,
    { m1 } = wallet
  // The day's state as the player sees it: the button's label, whether it is disabled, the day
  // reached and the first tab's red dot.
  const state = () => [btnGet.label, btnGet.disabled, getDaysLab.text, dot0.visible]
  expect([btnBuy.label, discountTipLab.text, textOf(discountTimeBox)]).toEqual(['96元', '7.5', '首购折扣倒计时: 6天11小时'])
  press(btnBuy)
  expect([wallet.m1 - m1, buyBox.visible, getBox.visible, getTimeLimit.text]).toEqual([1280, false, true, '7月1日-7月30日'])
  expect(state()).toEqual(['领取', false, '1天', true])
  press(btnGet)
  // Taking the prize adds 200 to the 1280 of the purchase, and the day stays 1 until the date
  // changes.
  expect([wallet.m1 - m1, ...state()]).toEqual([1280 + 200, '已领取', true, '1天', false])
  gm('day')
  expect([...state(), MonthFundData.isDayPrize(1, 1), MonthFundData.isDayPrize(1, 2)]).toEqual(['领取', false, '2天', true, true, false])
  press(getPropGrid)
  const { prizeList } = MonthRewardMan.getIns().uiView
  expect([0, 1].map(i => prizeList.getCell(i)!.getChildByName('gotImg')!.visible)).toEqual([true, false])
  MonthRewardMan.getIns().closeUI()
  // it can be bought again, now for its full price
  gm('hour', 29 * 24)
  expect([getBox.visible, discountTimeBox.visible, btnBuy.label]).toEqual([false, false, '128元'])
})

// Odd cells are deep and even ones light, which gives a chequered pattern over five columns. line3
// is missing in the first column (0, 10) and line1 in the last (4, 9).
test('lines run between the five columns, fields take turns, each fund in its colours', () => {
  const { tabType, prizeList } = man.uiView
  tabType.selectedIndex = 1
  pass(500)
  const cells = [0, 4, 6, 9, 10, 11].map(i => {
    const part = (name: string) => prizeList.getCell(i)!.getChildByName<Image>(name)!
    return [part('line3').visible, part('line1').visible, part('backImg').skin, part('line0').skin]
  })
  const [light, deep, line] = ['bg2', 'bg1', 'line'].map(name => `img/fund/fund1_${name}.png`)
  expect(cells).toEqual([
    [false, true, light, line],
    [true, false, light, line],
    [true, true, light, line],
    [true, false, deep, line],
    [false, true, light, line],
    [true, true, deep, line],
  ])
})
