/*
 * Follows a practice fight from a friend's card to its result, sharing and replay, then the case
 * of a lost result and a tall screen. The tests share one world and depend on their order: the
 * first raises the player to level 30, without which the later fights would be refused.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, pass, tap } from '../../../test/world'
import { Image, stage } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { GMMsg } from '../../protocol'
import { FriendDataMan } from '../friend/FriendDataMan'
import { FriendStore } from '../friend/FriendStore'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { PVPViFaMan } from './PVPViFaMan'

enterWorld()
const { battleMan, learnFromMan: man, mainCityMan, noticeMan, videoMan, chatMan } = Managers,
  card = FriendDataMan.getIns(),
  result = PVPViFaMan.getIns(),
  { LEARN_FROM } = FuncId
GameData.getIns().zoneCode = 's1'
const friend = () => FriendStore.getFriendData().list[0].it,
  look = () => [man.isOpen, battleMan.isOpen && battleMan.funcId, result.isOpen]
/** From the card to the fight. */
const spar = () => {
  card.showDetail(friend())
  pass(16)
  tap(card.uiView.btnFight)
}

test('a player is fought from his card, the fight can be ended, told, and seen again', () => {
  const notice = vi.spyOn(noticeMan, 'showNotice')
  spar()
  expect([look(), notice.mock.lastCall]).toEqual([[false, false, false], ['主角等级10级开放']])
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'level', params: ['30'] })
  pass(16)
  // The new level brings up its own window, which is closed before the card is used again.
  LevelUpMan.getIns().closeUI()
  pass(500)

  spar()
  expect([look(), card.isOpen]).toEqual([[true, LEARN_FROM, false], false])
  pass(16)
  // Closing only skips the fight; the result then opens over a screen that is still there.
  tap(man.uiView.btnClose)
  pass(16)
  expect(look()).toEqual([true, LEARN_FROM, true])
  const told = vi.spyOn(chatMan, 'chatToServer').mockReturnValue(true)
  tap(result.uiView.btnGuildShare)
  expect([told.mock.calls.length, notice.mock.lastCall]).toEqual([0, ['你当前没有仙盟']])
  tap(result.uiView.btnChatShare)
  expect(told.mock.lastCall![1]).toContain(`[青岚VS${friend().profile.name}]`)
  expect(notice.mock.lastCall).toEqual(['分享成功请到聊天室查看'])

  // The replay is stubbed, so only its 24-character id is checked, and that both windows are gone.
  const play = vi.spyOn(videoMan, 'getVideo').mockReturnValue()
  tap(result.uiView.btnVideo)
  expect([look(), play.mock.lastCall![0].length]).toEqual([[false, false, false], 24])
})

test('a result that never comes leaves nobody in the fight', () => {
  spar()
  pass(16)
  // The message is reported as sent but goes nowhere, so no result can come; after 16 seconds the
  // fight must have closed by itself.
  const lost = vi.spyOn(LogicModule.connection!, 'sendMsg').mockReturnValue(true)
  tap(man.uiView.btnClose)
  pass(16_000)
  lost.mockRestore()
  expect(look()).toEqual([false, false, false])
})

test('on a long phone no tap reaches what lies behind', () => {
  const solid = vi.spyOn(Image.prototype, 'isSolid', 'get').mockReturnValue(true)
  // 1667 is taller than the usual 1334, which is put back at the end.
  stage.size(750, 1667)
  spar()
  pass(16)
  expect([man.isOpen, mainCityMan.uiView.isShown]).toEqual([true, false])
  man.closeUI()
  stage.size(750, 1334)
  solid.mockRestore()
})
