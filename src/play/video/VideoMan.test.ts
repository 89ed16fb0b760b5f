/*
 * Drives the screen of recorded fights through taps and messages against the sandbox server, and
 * checks what the lists, labels and red dots then show. The tests share one player, one open
 * screen and VideoStore, so they depend on their order: the chosen tabs, the sorting and the
 * number of likes carry over from one to the next. `press` taps a button inside a list cell, and
 * `entries` lets a pending drawing happen before it reads the list. Only the last test does
 * without the screen and calls `slotsOf` directly.
 */
import { expect, test, vi } from 'vitest'
import { makeFight } from '../../../sandbox/server/battle/fight'
import { startFight } from '../../../sandbox/server/battle/fights'
import { idOf, keepFightFor } from '../../../sandbox/server/battle/replays'
import { troop } from '../../../sandbox/server/battle/sides'
import type { Role } from '../../../sandbox/server/Store'
import { lineUp } from '../../../sandbox/templates/battle'
import { atLevel, enterWorld, loseAnswer, meetOther, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { MailMsg, BattleMsg, GMMsg, VideoMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { BattleStatisMan } from '../battle/BattleStatisMan'
import { Managers } from '../Managers'
import { slotsOf } from './VideoCell'
import { VideoStore } from './VideoStore'

const player = enterWorld(),
  { videoMan, battleMan, chatMan, mainCityMan, noticeMan } = Managers,
  notice = vi.spyOn(noticeMan, 'showNotice')
atLevel(12)
videoMan.openUI()
const { tabType, jiFenTab, listContent, listType, cbLevelCs, btnTypeChoose, choseType, labType, noAnythingBox, likeNum, dotOwn } =
  videoMan.uiView

/**
 * Looks among the direct children first and then searches each child in depth, since buttons can
 * sit inside boxes of the cell.
 */
const part = (cell: Sprite, name: string): Sprite =>
  cell.getChildByName(name) ?? cell.children.map(child => part(child, name)).find(Boolean)!
const press = (cell: number, name: string) => tap(part(listContent.getCell(cell)!, name))
/**
 * VideoMan puts its drawing off with Screens.drawLater, so time must pass before the list shows a
 * change.
 */
const entries = () => {
  pass(16)
  return listContent.array ?? []
}

test('fights of others are watched, liked once and kept as favourites', () => {
  const [first] = entries(),
    id = first.data.replayProfile.replayIdHex,
    news: string[] = []
  expect(entries()).toHaveLength(6)
  for (const cmd of [GameCmd.VIDEO_PLAYSTART, GameCmd.VIDEO_PLAYOVER]) LogicModule.regCmd(cmd, news, () => news.push(cmd))
  press(0, 'btnToReplay')
  expect([battleMan.checkWatching(FuncId.VIDEO), battleMan.play!.origin._idHex]).toEqual([true, id])
  tap(battleMan.uiView.btnVideoClose)
  // VIDEO_PLAYOVER is sent on BATTLE_CLEAN only while VideoMan's `isPlaying` is set, which
  // happened when the replay began.
  expect([battleMan.isOpen, videoMan.isOpen, news]).toEqual([false, true, ['videoplaystart', 'videoplayover']])

  press(0, 'btnAdmired')
  press(0, 'btnAdmired')
  press(0, 'btnCollect')
  // The second tap on the like button adds nothing. The one play was counted because the entry
  // stands in group 3, not 0.
  expect(entries()[0]).toMatchObject({ isCollect: 1, isCanAdmire: false, data: { playedTimes: 1, admiredTimes: 1 } })
  press(0, 'btnDataShow')
  expect(BattleStatisMan.getIns().isOpen).toBe(true)
  BattleStatisMan.getIns().closeUI()

  tabType.selectedIndex = 2
  expect(entries().map(({ data }) => data.replayProfile.replayIdHex)).toEqual([id])
  press(0, 'btnCollect')
  // The empty box appears only for a list that the server has told; its answer about own fights
  // makes group 2 known as well.
  expect([entries(), noAnythingBox.visible]).toEqual([[], true])
  tabType.selectedIndex = 0
})

test('a list stands in the chosen order, and without those far from the player', () => {
  jiFenTab.selectedIndex = 2
  const [, , third] = entries()
  // Patching the store draws nothing by itself; the new order chosen below brings the drawing.
  VideoStore.patch(third.data.replayProfile.replayIdHex, ({ data }) => (data.playedTimes = 9))
  tap(btnTypeChoose)
  expect(choseType.visible).toBe(true)
  tap(listType.getCell(1)!)
  expect([entries()[0] === third, textOf(labType), choseType.visible]).toEqual([true, '播放最多', false])
  const levels = () => entries().flatMap(({ data: { replayProfile } }) => [replayProfile.A.ms.level, replayProfile.B.ms.level])
  // Proves that somebody far from the player is in the list, without which the next check would
  // show nothing.
  expect(Math.max(...levels())).toBeGreaterThan(23)
  tap(cbLevelCs)
  // At level 12 one fighter must be between 2 and 22, but his opponent may lie outside that range,
  // hence the slightly wider limit.
  expect(Math.max(0, ...levels())).toBeLessThan(24)
  // The filter must go off again: the level 1 fighters of a later test are 11 levels away from the
  // player and would be hidden.
  tap(cbLevelCs)
})

test('a list that was chosen while the connection was lost is there when that is back', () => {
  loseAnswer(player, () => (jiFenTab.selectedIndex = 1))
  expect(entries().length).toBeGreaterThan(0)
  jiFenTab.selectedIndex = 2
})

test('own fights arrive as they end; likes of others light the dot until the player looks', () => {
  const foe = troop(lineUp('石岳'), { name: '乙', level: 1 })
  startFight(player, { funcId: FuncId.ARENA, combat: 0, foe }, () => [MailMsg.DELETE_REC, { _idHexList: [] }])
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.ARENA, skip: true })
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'praise', params: ['3'] })
  pass(16)
  const dot = mainCityMan.uiView.btnVideo.children.find(({ name }) => name === 'dot')!
  // Three likes are more than the number seen in the note book, which lights both dots.
  expect([dot.visible, dotOwn.visible]).toEqual([true, true])
  tabType.selectedIndex = 1
  // `entries()` has to come first in the array, because its drawing writes the seen likes to the
  // note book and so puts out the dot read after it.
  expect([entries().length, textOf(likeNum), dot.visible]).toEqual([1, '3', false])
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'praise', params: ['1'] })
  // The player is still looking at his own list, so the new like counts as seen with the next
  // drawing.
  expect([entries().length, textOf(likeNum), dot.visible]).toEqual([1, '4', false])

  // `share` stops when the chat refuses the text, so the mock must return true for VIDEO_SHARE_REQ
  // to be sent.
  const say = vi.spyOn(chatMan, 'chatToServer').mockReturnValue(true)
  press(0, 'btnShare')
  tap(videoMan.uiView.btnShareToWorld)
  expect(say.mock.calls).toEqual([
    [
      2,
      expect.stringMatching(
        /^我分享了演武场战斗<link\{"replayIdHex":"\w+","type":1001,"time":"\d+"\} 2208 \[青岚VS乙\]>,请点击查看录像！$/,
      ),
    ],
  ])
  expect(entries()[0].data.sharedTimes).toBe(1)
})

test('a like counts for all who have fought, whatever has been fought since', () => {
  const { other, heard, ask } = meetOther(player, '青云'),
    foe = troop(lineUp('石岳'), { name: '丙', level: 1 }),
    fight = (...roles: Role[]) => {
      // One play is kept for every role given, so all of them share its id.
      const play = makeFight(foe, foe, { funcId: FuncId.ARENA, combat: 0 })
      for (const role of roles) keepFightFor(role, play)
      return play._idHex
    },
    likes = () => entries().map(({ data }) => data.admiredTimes)
  const theirs = fight(other.role)
  tabType.selectedIndex = 0
  jiFenTab.selectedIndex = 0
  // An earlier test left the list sorted by plays; the newest must lead again for `theirs` to be
  // in cell 0.
  tap(btnTypeChoose)
  tap(listType.getCell(0)!)
  expect(idOf(entries()[0])).toBe(theirs)
  for (let i = 0; i < 6; i++) fight(other.role)
  press(0, 'btnAdmired')
  expect([entries()[0], heard[VideoMsg.VIDEO_SELF_LIKE_REC]]).toMatchObject([{ isCanAdmire: false }, { num: 1 }])
  // Ten fights have now followed `theirs`: after six it could still be liked, after ten it can't
  // be collected.
  for (let i = 0; i < 4; i++) fight(other.role)
  press(0, 'btnCollect')
  expect(notice.mock.lastCall).toEqual(['录像已过期'])

  // on the ladder players of several servers meet
  other.role.srvCode = 's2'
  const ours = fight(player.role, other.role)
  // This newer fight belongs to the player alone and pushes `ours` to the second place in his
  // list.
  fight(player.role)
  const before = VideoStore.likeNum
  ask(VideoMsg.VIDEO_DO_LIKE_REQ, { group: 3, replayIdHex: ours })
  // The asker fought in `ours` himself, so his like changes nothing for either fighter.
  expect([VideoStore.likeNum - before, heard[VideoMsg.VIDEO_DO_LIKE_REC]]).toEqual([0, undefined])
  const { ask: askThird } = meetOther(player, '丹朱')
  askThird(VideoMsg.VIDEO_DO_LIKE_REQ, { group: 3, replayIdHex: ours })
  // A like from a third player reaches both fighters; the other one had 1 from before and now has
  // 2.
  expect([VideoStore.likeNum - before, heard[VideoMsg.VIDEO_SELF_LIKE_REC]]).toEqual([1, { num: 2 }])
  LogicModule.sendMsg(VideoMsg.VIDEO_SHARE_REQ, { group: 1, replayIdHex: ours, channel: 2 })
  tabType.selectedIndex = 1
  expect(likes().slice(0, 2)).toEqual([0, 3])
})

test('the front columns of both line-ups face each other, and nobody stands in for a hero without a record', () => {
  const play = makeFight(troop('1:100105#9:100303', { name: '甲', level: 9 }), troop('1:100105#9:100303', { name: '乙', level: 9 }))
  const cell = (side: 'a' | 'b') =>
    slotsOf({ ...play[side], hs: play[side].hs.slice(0, 1) }, side).map(({ heroData }) => heroData?.tid ?? 0)
  expect([cell('a'), cell('b')]).toEqual([
    [0, 0, 100105, 0, 0, 0, 0, 0, 0],
    [100105, 0, 0, 0, 0, 0, 0, 0, 0],
  ])
})
