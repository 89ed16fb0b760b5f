/*
 * Plays the week cards and the two-tier soul gift through their real screens, with gm commands
 * moving the week, the day and the player's level. One player is entered at the top and shared, so
 * each test goes on from the state the last one left. The first two tests buy and claim with the
 * button a player would tap and compare labels, prize counts and letters. The last one speaks for
 * the server: it feeds messages in by `exeMsg` and reads back whether the card runs and whether
 * its dot is lit.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, pass, press } from '../../../test/world'
import { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { RechargeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { MailStore } from '../mail/MailStore'
import { Managers } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

enterWorld()
const { soulGift, totemGift, runeGift, runeReforgeGift } = Managers
gm('level', 100)
LevelUpMan.getIns().closeUI()
const single = [
  [1, runeReforgeGift, '98元'],
  [3, totemGift, '128元'],
  [4, runeGift, '98元'],
] as const

test.each(single)('the card of week %i is bought, pays once a day, and the rest comes in one letter', (week, card, price) => {
  gm('eventWeek', week)
  card.openUI()
  pass(16)
  const ui = card.uiView,
    state = () => [ui.btnBuy.label, ui.btnBuy.disabled, `${ui.labelTimeTile.text}${ui.labTime.text}`, ui.prizeList.array!.length]
  expect(state()).toEqual([price, false, '活动倒计时:6天23小时', 3])
  // Kept from before the purchase, because buying must not move the end of the card's run.
  const { end } = card.srvData!
  press(ui.btnBuy)
  expect([...state(), card.srvData!.end]).toEqual(['领取', false, '已领取:0天', 2, end])
  // The same button now claims: the first press bought the card, this one takes the first day's
  // prize and disables it.
  press(ui.btnBuy)
  expect(state()).toEqual(['已领取', true, '已领取:1天', 2])
  gm('day')
  press(ui.btnBuy)
  pass(2000)
  expect(state()).toEqual(['已领取', true, '已领取:2天', 2])
  MailStore.init([])
  // Goes to the following week and wraps at four: 1 gives 2, 3 gives 4, 4 gives 1. The letters
  // were emptied just before, so what is found below comes from this change.
  gm('eventWeek', (week % 4) + 1)
  const [first] = ui.prizeList.array!
  // The run lasts seven days and two were claimed, so the letter owes five times the daily prize.
  expect(MailStore.letters.filter(({ title }) => title.endsWith('周卡奖励')).map(({ rwd }) => rwd.split('#')[0])).toEqual([
    `${first.type}:${first.tid}:${first.num! * 5}`,
  ])
  expect(card.isOpen).toBe(false)
})

test('two tiers are bought and claimed apart', () => {
  gm('eventWeek', 2)
  soulGift.openUI()
  pass(16)
  const ui = soulGift.uiView,
    state = () => [ui.btnBuy.label, ui.labDay.text, ui.imgBuyTag.visible, ui.btnBuy1.label, ui.labDay1.text, ui.imgBuyTag1.visible]
  expect(state()).toEqual(['98元', '0', false, '198元', '0', false])
  press(ui.btnBuy1)
  press(ui.btnBuy1)
  expect(state()).toEqual(['98元', '0', false, '已领取', '1', true])
  press(ui.btnBuy)
  expect(state()).toEqual(['领取', '0', true, '已领取', '1', true])
  expect(ui.labTime1.text).toBe(ui.labTime.text)
})

test('the newest word of a card holds, and one that does not run shows nothing', () => {
  const dot = new Sprite()
  RedDotMan.regDot(DotId.RUNE_GIFT, dot)
  // An `activityId` of 0 stays 0 and gets an `end` of 0, which stands for a card that does not
  // run.
  const tell = (activityId: number, active: boolean, gotToday: boolean) =>
      LogicModule.exeMsg(RechargeMsg.RUNE_GIFT_REC, {
        runeCard: {
          activityId: activityId && FuncId.CYCLE_RUNE_CARD * 1000 + activityId,
          end: activityId ? GameData.getIns().serverTime + 1e6 : 0,
          items: [{ tid: 1, active, gotToday, gotTime: 1 }],
        },
      }),
    state = () => {
      pass(16)
      return [runeGift.actOpen, dot.visible]
    }
  tell(4, true, false)
  expect(state()).toEqual([true, true])
  LogicModule.exeMsg(RechargeMsg.RUNE_GIFT_ONE_REC, { item: { tid: 9, active: true, gotToday: true, gotTime: 2 } })
  // The single-item message puts the dot out although its tid is 9, while the entry in the list
  // keeps its own tid 1.
  expect([...state(), runeGift.srvData!.list[0].tid]).toEqual([true, false, 1])
  tell(4, true, false)
  expect(state()).toEqual([true, true])
  tell(0, true, false)
  expect(state()).toEqual([false, false])
})
