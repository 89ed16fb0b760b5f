/*
 * Plays the decoration window by taps against the sandbox server: heads, frames, figures and
 * titles are gained, worn and lost again. The tests share one new player and one window and build
 * on each other: the frame put on in the first is still worn when the skin test ends. What has run
 * out leaves the profile with a heartbeat, so a test that lets something end passes the time first
 * and then sends one.
 */
import { expect, test, vi } from 'vitest'
import { cpOf, summaryOf } from '../../../sandbox/server/people'
import { decorationsOf } from '../../../sandbox/server/personal/personal'
import { enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import type { List, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { SystemMsg } from '../../protocol'
import { BagPropTipsMan } from '../prop/BagPropTipsMan'
import { Managers } from '../Managers'
import { DecorateStore } from './DecorateStore'
import { PersonalDecorateMan } from './PersonalDecorateMan'

const player = enterWorld({ isNew: true }),
  man = PersonalDecorateMan.getIns(),
  { spaceMan, topBarMan, noticeMan } = Managers,
  said = vi.spyOn(noticeMan, 'showNotice'),
  { profile } = player.role,
  DAY = 24 * 3600_000
man.openUI()
const ui = man.uiView
/** The first one of a list, and the chosen one. */
const ids = ({ array, selectedItem }: List) => [array![0].tpl.id, selectedItem?.tpl.id]
function choose(list: List, id: number) {
  const index = list.array!.findIndex(({ tpl }) => tpl.id === id)
  list.scrollTo(index)
  tap(list.getCell(index)!)
}
const to = (tab: number) => press(ui.tabType.getChildByName(`item${tab}`)!)
/**
 * Gains one of the prop, closes the reward window and uses the prop out of the bag. The gain has
 * to come first, since the lookup counts on finding it there.
 */
function use(prop: number) {
  gm('gain', `3:${prop}:1`)
  Managers.comRwdMan.closeUI()
  BagPropTipsMan.useProp(GameData.getIns().bag.prop.getTidItem(prop)!)
  pass(300)
}

test('a frame out of a prop opens the popup on that frame; worn, it stands first and in the top bar', () => {
  // Closed first, so that the open window below can only come from using the prop.
  man.closeUI()
  use(100091)
  // Frame 1 is still worn and leads the list, while the new frame 2 is only chosen; the tap on the
  // button then makes it [2, 2].
  expect([man.isOpen, ids(ui.listFrame), ui.frameName.text, ui.frameTime.text]).toEqual([true, [1, 2], '青玉', '永久'])
  topBarMan.openUI()
  tap(ui.btnFrame)
  pass(16)
  expect([profile.headFrame, ids(ui.listFrame), topBarMan.uiView.imgFrame.skin]).toEqual([2, [2, 2], 'icon/headbox30002.png'])
  tap(ui.btnFrame)
  expect(said.mock.lastCall).toEqual(['正在穿戴中'])
  // there is a way to it, or no button
  choose(ui.listFrame, 3)
  expect([ui.btnFrame.label, ui.frameTime.text, ui.btnFrame.visible]).toEqual(['前往', '未获得', true])
})

test('a title of three days counts down, strengthens the heroes until then, and is gone from the profile afterwards', () => {
  const power = cpOf(player.role),
    label = () => ui.listTitle.getCell(0)!.getChildByName('cdTimeLab') as Sprite & { text: string }
  use(100092)
  tap(ui.btnTitle)
  pass(16)
  // A little of the three days has already gone by and the countdown drops the broken hour, so it
  // reads two days and 23 hours.
  expect([profile.titleId, ids(ui.listTitle), label().text]).toEqual([2, [2, 2], '倒计时:2天23小时'])
  expect(cpOf(player.role)).toBeGreaterThan(power)
  pass(3 * DAY)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  expect([profile.titleId, DecorateStore.isGotTitle(2), cpOf(player.role), GameData.getIns().master.cp]).toEqual([0, false, power, power])
  expect(decorationsOf(player.role).titles).toEqual([])
})

test('news leave order and choice alone', () => {
  to(0)
  choose(ui.listHead, 3)
  // Taken before the redraw, so that a list sorted anew would show.
  const order = ui.listHead.array!.map(({ tpl }) => tpl.id)
  man.draw()
  expect([ui.listHead.selectedItem?.tpl.id, ui.listHead.array!.map(({ tpl }) => tpl.id)]).toEqual([3, order])
})

test('what a head asks for; locked ones say so when they are put on', () => {
  const rows: [id: number, need: string][] = ui.listHead.array!.filter(({ tpl }) => tpl.needType !== 1).map(({ tpl }) => [tpl.id, ''])
  for (const row of rows) {
    choose(ui.listHead, row[0])
    // The text belongs to the chosen head, so each is chosen before its text is read; the last one
    // stays chosen for the checks below.
    row[1] = ui.headGet.text
  }
  const needs = new Set(rows.map(([, need]) => need))
  expect([...needs].slice(0, 3)).toEqual(['初始拥有', 'VIP5级', expect.stringMatching(/^激活皮肤\[.+\]\[.+\]之一$/)])
  expect([ui.btnHead.gray, ui.headTime.text]).toEqual([true, '未获得'])
  tap(ui.btnHead)
  pass(16)
  expect([said.mock.lastCall, ui.listHead.selectedItem!.tpl.id]).toEqual([['尚未解锁'], rows.at(-1)![0]])
})

test('a skin for some days lends its head and its figure; then the player looks as he did at first; a title that has run out is seen by nobody', () => {
  // needValue lists skins parted by #, and one of them is enough to unlock the head; the first is
  // taken here.
  const head = ui.listHead.array!.find(({ tpl }) => tpl.needValue.includes('#'))!.tpl,
    skin = Number(head.needValue.split('#')[0])
  // The second on top keeps at least a full day on the clock while the window is used, shown as
  // 1天0小时.
  decorationsOf(player.role).skins = [{ tid: skin, expireTime: Date.now() + DAY + 1000 }]
  gm('count', 1, 1)
  choose(ui.listHead, head.id)
  expect([ui.btnHead.gray, ui.headTime.text]).toEqual([false, '1天0小时'])
  tap(ui.btnHead)
  to(2)
  tap(ui.btnAvatarSkin)
  choose(ui.listAvatar, ui.listAvatar.array!.find(({ tpl }) => tpl.needValue === skin)!.tpl.id)
  expect(ui.avatarAttr.array!.length).toBeGreaterThan(0)
  tap(ui.btnAvatar)
  pass(16)
  const { avatarId } = profile
  expect([profile.headIcon, ids(ui.listAvatar)]).toEqual([head.id, [avatarId, avatarId]])
  // the one that is worn stands in the other list
  tap(ui.btnAvatarHero)
  // The worn figure is in the skin list, so nothing is chosen among the heroes; the grey button
  // still answers a tap, with a request to choose.
  expect([ui.listAvatar.selectedIndex, ui.boxAttr.visible, ui.btnAvatar.gray]).toEqual([-1, true, true])
  tap(ui.btnAvatar)
  expect(said.mock.lastCall).toEqual(['请先选择形象'])
  decorationsOf(player.role).titles = [{ tid: 12, expireTime: Date.now() + DAY }]
  profile.titleId = 12
  // Both the skin and the title end within this time. Until the heartbeat the profile still holds
  // title 12, yet the summary already gives 0.
  pass(DAY + 1000)
  expect([profile.titleId, summaryOf(player.role).profile.titleId]).toEqual([12, 0])
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  // Head and figure go back to 8 with the skin gone; frame 2 stays, as it was gained for good.
  expect([profile.headIcon, profile.avatarId, profile.headFrame, profile.titleId]).toEqual([8, 8, 2, 0])
})

test('a frame for a day leaves the top bar with that day', () => {
  gm('frame', 5, 1)
  to(1)
  choose(ui.listFrame, 5)
  expect(ui.frameTime.text).toBe('24:00:00')
  tap(ui.btnFrame)
  const { imgFrame } = topBarMan.uiView,
    worn = imgFrame.skin
  pass(DAY)
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
  pass(16)
  // The fallback is frame 1, not frame 2 that was worn before.
  expect([worn, imgFrame.skin, ids(ui.listFrame)]).toEqual(['icon/headbox30005.png', 'icon/headbox30001.png', [1, 1]])
})

test('deeds bring their frames and titles by themselves', () => {
  to(3)
  spaceMan.openUI()
  gm('level', 30)
  expect([DecorateStore.isGotTitleForever(1), DecorateStore.isGotTitleForever(2), DecorateStore.isGotTitle(3)]).toEqual([true, true, false])
  expect(textOf(ui.listTitle)).toContain('永久有效')
})
