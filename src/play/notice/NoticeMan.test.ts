/*
 * Plays long announcements and a broken connection through the notice manager, moving time on with
 * `pass`.
 */
import { expect, test } from 'vitest'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { Managers } from '../Managers'
import { MasterMsg } from '../../protocol'

enterWorld()

test('a long announcement waits until the one before it has been read', () => {
  const { noticeMan } = Managers,
    [first, second] = ['维护', '补偿'].map(word => word.repeat(40))
  // Each has 80 characters, over the limit of 60, so they go to the screen. The repeated `first`
  // is in the set of unread texts already, so two taps finish it.
  for (const text of [first, second, first]) noticeMan.announce(text)
  const { btnSure, htmlNotice } = noticeMan.uiView
  for (const text of [first, second]) {
    expect(htmlNotice.innerHTML).toContain(text)
    pass(1000)
    tap(btnSure)
    pass(100)
  }
  expect(noticeMan.isOpen).toBe(false)
})

test('a lost connection is told of until all data are back', () => {
  const told = () => textOf(Screens.notices)
  LogicModule.sendCmd(GameCmd.SOCKET_CLOSE, true)
  // The manager doesn't listen to this command, so the notice must still stand.
  LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
  expect(told()).toContain('正在重新连接')
  LogicModule.exeMsg(MasterMsg.INIT_COMPLETE_REC)
  expect(told()).toBe('')
})
