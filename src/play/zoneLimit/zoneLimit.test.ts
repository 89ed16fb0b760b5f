/*
 * Plays both popups of server-wide packs in a simulated world, through taps, passing time and `gm`
 * commands. The player, the wallet and the mocked message box are set up once and shared by the
 * tests. Each step builds on the counts left by the one before, so their order matters.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { answer, faults, type Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { SystemMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'

const player = enterWorld()
const { actZoneLimit, zoneLimit, comRwdMan } = Managers,
  { wallet } = GameData.getIns().master
gm('level', 100)
LevelUpMan.getIns().closeUI()
/**
 * Every question is answered with yes at once, unless a test replaces this for a single call.
 */
const asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_html, callBack) => answer(callBack, true))

/**
 * Searches the cell itself and then its children, depth first, and returns the first node of that
 * name.
 */
const part = (cell: Sprite, name: string): Sprite => {
  const within = (node: Sprite): Sprite | undefined => (node.name === name ? node : node.children.map(within).find(Boolean))
  return within(cell)!
}
/**
 * Closes the reward popup before the tap and lets 300 ms go by, so that one left from the last
 * press is out of the way.
 */
const press = (cell: Sprite, name: string) => {
  comRwdMan.closeUI()
  pass(300)
  tap(part(cell, name))
  pass(16)
}

test('the whole server buys, and its purchases open chests for everybody', () => {
  gm('eventWeek', 4)
  actZoneLimit.openUI()
  pass(16)
  const [first, second] = actZoneLimit.uiView.giftList.children,
    counts = (cell: Sprite) => ['myLimitTimes', 'srvLimitTimes', 'btnBuy'].map(name => textOf(part(cell, name)))
  const [left, before, price] = counts(first)
  expect([left, price]).toEqual(['3', '6元'])
  // Three purchases use up the limit of 3: the player's count falls to 0, the server's rises by 3,
  // and the price gives way to the sold-out label.
  for (const _ of [1, 2, 3]) press(first, 'btnBuy')
  // another server buys for itself
  player.store.roles.push({ ...player.role, srvCode: 's2' })
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(16)
  expect(counts(first)).toEqual(['0', `${Number(before) + 3}`, '已售完'])
  // ingots are asked about; while the question stands there others buy, and the rows are filled anew
  asked.mockImplementationOnce(() => {})
  press(second, 'btnBuy')
  // The callback is kept while the question is open. Answered after the rows were filled anew, it
  // must still buy the same pack, taking the count from 2 to 1.
  const [question, sure] = asked.mock.lastCall!
  gm('hour', 1)
  expect([question, counts(second)[0]]).toEqual(['是否花费300元宝购买礼包', '2'])
  answer(sure, true)
  pass(16)
  expect(counts(second)[0]).toBe('1')

  // others buy while he looks on
  gm('hour', 24)
  // The wallet is compared only after both taps, so a reward paid twice would show in the
  // difference.
  const { m1 } = wallet
  press(first, 'zonePrizeBox0')
  press(first, 'zonePrizeBox0')
  expect(wallet.m1 - m1).toBe(20)
  // in the end they have left a fifth of all to those who play
  gm('hour', 6 * 24 - 3)
  expect(textOf(part(first, 'srvLimitTimes'))).toBe('121')
  // At the end the server's counts come back empty. `ZonePackMan` keeps the last ones, as
  // otherwise each pack without a count would be reported as a fault.
  const error = vi.spyOn(faults, 'report')
  gm('hour', 3)
  expect([actZoneLimit.isOpen, error.mock.calls]).toEqual([false, []])
})

test('a new server has three packs of its own, each bought once', () => {
  gm('opening')
  zoneLimit.openUI()
  pass(16)
  const { box0, box2 } = zoneLimit.uiView
  press(box2, 'btnBuy2')
  // The untouched first box keeps its price while the third is sold out after one purchase. Part
  // names here end in the number of their box.
  expect([textOf(part(box0, 'btnBuy0')), textOf(part(box2, 'btnBuy2'))]).toEqual(['6元', '已售完'])
})
