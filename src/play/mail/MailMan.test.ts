/*
 * Plays through the mail screen, from the badge in the city to reading, emptying and deleting
 * letters. The tests share one player and build on each other: the second starts with the letters
 * that the first leaves behind.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import { MailDetailMan } from './MailDetailMan'

const player = enterWorld(),
  { mailMan, mainCityMan, comRwdMan } = Managers,
  { master } = GameData.getIns(),
  detail = MailDetailMan.getIns()
const badge = () => textOf(mainCityMan.uiView.btnMailNumBox),
  cells = () => mailMan.uiView.listMail.children.map(textOf)

test('a letter is read, emptied and thrown away', () => {
  pass(60_000)
  expect(badge()).toBe('5')
  tap(mainCityMan.uiView.btnMail)
  expect(cells().slice(0, 2)).toEqual(['欢迎来到三界 1分钟前 未读', '演武场每日奖励 1小时前 未读'])

  tap(mailMan.uiView.listMail.getCell(0)!)
  const { btnGet, btnDel, boxRwd } = detail.uiView,
    { m1 } = master.wallet
  expect(textOf(detail.uiView)).toContain('欢迎来到三界 1分钟前 上仙一路辛苦')
  // Opening the letter is enough to mark it read, so the badge falls from 5 to 4, while the reward
  // still keeps the delete button hidden.
  expect([badge(), cells()[0], boxRwd.visible, btnDel.visible]).toEqual(['4', '欢迎来到三界 1分钟前', true, false])
  tap(btnGet)
  expect([master.wallet.m1 - m1, comRwdMan.isOpen, boxRwd.visible, btnDel.visible]).toEqual([500, true, false, true])
  comRwdMan.closeUI()
  // whoever taps on has seen 领取 there
  tap(btnDel)
  // This tap follows the swap of the buttons too closely and has no effect; 1100 ms later the same
  // tap deletes.
  expect(detail.isOpen).toBe(true)
  pass(1100)
  tap(btnDel)
  expect([detail.isOpen, cells()[0]]).toEqual([false, '演武场每日奖励 1小时前 未读'])
})

test('all at once: what lies in the letters, then those that were read', () => {
  const { btnGetAll, btnDelRead, listMail, noAnythingBox } = mailMan.uiView,
    { m1 } = master.wallet
  tap(btnGetAll)
  comRwdMan.closeUI()
  // Taking a reward also marks its letter read, so 4 unread become 1, but no letter leaves the
  // list.
  expect([master.wallet.m1 - m1, badge(), listMail.array!.length]).toEqual([50, '1', 9])
  tap(btnDelRead)
  expect(cells()).toEqual(['挂机小提示 1天前 未读'])
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'mail', params: ['补偿', '0:1:5'] })
  pass(16)
  expect([badge(), cells()[0]]).toEqual(['2', '补偿 0秒前 未读'])
  for (const cell of [0, 1]) {
    tap(listMail.getCell(cell)!)
    detail.closeUI()
  }
  // Both letters are read by now, but 补偿 still holds its reward, so only 挂机小提示 goes.
  tap(btnDelRead)
  expect(cells()).toEqual(['补偿 0秒前'])
  tap(btnGetAll)
  comRwdMan.closeUI()
  tap(btnDelRead)
  expect([cells(), noAnythingBox.visible, badge()]).toEqual([[], true, ''])
  // after a month only what holds something is left
  for (const [title, rwd] of [
    ['问候', ''],
    ['补偿', '0:1:5'],
  ])
    gm('mail', title, rwd)
  pass(31 * 24 * 3600_000)
  player.enter()
  pass(16)
  expect(cells().filter(text => text.includes('31天前'))).toEqual(['补偿 31天前 未读'])
})
