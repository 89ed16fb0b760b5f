/*
 * Plays through the domains as a player would, by taps and by time that pass() lets go by. The
 * tests share one player and need their order: the second and third go on with the popup that the
 * first has opened, and levels, claims and money carry over. Where a tap can't bring about a
 * state, a gm command or a message put in by hand does.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, gm, loseAnswer, pass, press, tap, textOf } from '../../../../test/world'
import type { Sprite } from '../../../engine'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { Screens } from '../../../frame/Screens'
import { DongTianFuDiMsg } from '../../../protocol'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { LevelUpMan } from '../../master/LevelUpMan'
import { Managers } from '../../Managers'
import { chestStage } from './DongTianFuDiSelfMan'
import { HappySpace2Man } from './HappySpace2Man'
import { HappySpace3Man } from './HappySpace3Man'
import { HappySpace4Man } from './HappySpace4Man'
import { HappySpace5Man } from './HappySpace5Man'
import { HappySpace7Man } from './HappySpace7Man'

const player = enterWorld(),
  { dongTianFuDiSelfMan: own, dongTianFuDiMainMan: domains, kuaFu1Man, noticeMan } = Managers,
  claim = HappySpace4Man.getIns(),
  map = HappySpace5Man.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice'),
  { bag, master } = GameData.getIns(),
  { wallet } = master,
  MINUTE = 60_000,
  question = () => Screens.open.find(screen => screen.uiView.name === 'MsgBox')?.uiView as unknown as Record<'btnSure' | 'htmlDesc', Sprite>
// The last test counts on this level for which domains are open.
gm('level', 80)
LevelUpMan.getIns().closeUI()
pass(500)

test('the chest fills in four stages', () => {
  // The extra 999 ms show that begun seconds don't count: 99.999 s of 400 is still stage 0, as 99
  // × 4 / 400 is below 1. With 401 s, 100 s give 400 / 401 and stay at 0, while 101 s give 404 /
  // 401 and reach 1.
  const stages = [0, 99, 100, 199, 200, 299, 300, 400, 9999].map(seconds => chestStage(seconds * 1000 + 999, 400))
  expect([stages, chestStage(0, 401), chestStage(100_000, 401), chestStage(101_000, 401), chestStage(-5000, 400)]).toEqual([
    [0, 0, 1, 1, 2, 2, 3, 3, 3],
    0,
    0,
    1,
    0,
  ])
})

test('the own domain opens from the list; a claim needs a minute, and pays what its popup has listed', () => {
  kuaFu1Man.openUI()
  pass(16)
  tap(kuaFu1Man.uiView.listCell.getCell(1)!)
  pass(16)
  tap(domains.uiView.list.getCell(0)!.getChildByName('enterBtn')!)
  pass(16)
  const ui = own.uiView
  expect([domains.isOpen, own.isOpen, ui.nameLevelTxt.text, ui.searchTimeTxt.text]).toEqual([false, true, '洞天福地1级', '00:00:00'])
  pass(59_000)
  tap(ui.boxHangRwd)
  expect([claim.isOpen, notice.mock.lastCall]).toEqual([false, ['需要累计至少一分钟才能领取']])
  pass(1000)
  tap(ui.boxHangRwd)
  expect(claim.isOpen).toBe(true)
  claim.closeUI()
  pass(150 * MINUTE - 1000)
  tap(ui.boxHangRwd)
  pass(16)
  const items = claim.uiView.prizeList.array as { type: number; tid: number; num: number }[],
    { m0 } = wallet
  // 59 s, 1 s and 150 minutes less 1 s make 9059 s, shown as 02:30:59. The 150 full minutes at 200
  // each pay 30,000; the 59 s beyond them add nothing.
  expect([textOf(claim.uiView.rwd1), items.map(({ num }) => num), claim.uiView.timesLab.text]).toEqual([
    '200/分',
    [30_000, 15_000, 150, 1],
    '02:30:59',
  ])
  tap(claim.uiView.btnGet)
  pass(16)
  expect([claim.isOpen, wallet.m0 - m0, own.elapsed < MINUTE]).toEqual([false, 30_000, true])
})

test('whoever claims every hour finds equipment, too; the popup doesn’t come back empty after a second tap', () => {
  const pieces = () => bag.equip.list.reduce((sum, { num }) => sum + num, 0),
    before = pieces()
  for (const _ of [1, 2]) {
    pass(60 * MINUTE)
    press(own.uiView.boxHangRwd)
    pass(500)
    tap(claim.uiView.btnGet)
    pass(16)
  }
  // Two claims, an hour apart, bring one piece between them.
  expect(pieces() - before).toBe(1)
  pass(MINUTE)
  press(own.uiView.boxHangRwd)
  pass(500)
  // The claim's answer is held up, so the second tap on the chest comes while the request is under
  // way, and the own domain turns it away instead of opening the popup again.
  answerLate()
  tap(claim.uiView.btnGet)
  pass(100)
  tap(own.uiView.boxHangRwd)
  pass(500)
  answerLate(0)
  expect(claim.isOpen).toBe(false)
})

test('a raised level earns more and costs more, until the last one; what is out of bounds counts as the nearest', () => {
  const ui = own.uiView,
    shown = () => [ui.nameLevelTxt.text, ui.levelUpBtnTxt.text, ui.levelUpBtn.gray, ui.levelUpDot.visible]
  gm('gain', '0:0:9000000')
  press(ui.levelUpBtn)
  pass(16)
  // the next level costs more than whoever taps on has seen
  tap(ui.levelUpBtn)
  pass(16)
  expect(shown()).toEqual(['洞天福地2级', '升级', false, true])
  pass(1000)
  // The answer to this level-up gets lost. Level 3 shows all the same, because the own domain asks
  // for its data again after a reconnection.
  loseAnswer(player, () => press(ui.levelUpBtn))
  pass(500)
  expect(shown()[0]).toBe('洞天福地3级')
  gm('domain', 9)
  pass(1000)
  press(ui.levelUpBtn)
  pass(16)
  expect(shown()).toEqual(['洞天福地10级', '已满级', true, false])
  const { lastHangGotTime } = own.dataAll!
  // Hands the own domain an answer as if the server had sent it. The claim time stays as it was,
  // so only the level differs: 12 is drawn as 10, and 0 as 1.
  const at = (currentLevel: number) => {
    LogicModule.exeMsg(DongTianFuDiMsg.SELF_DATA_REC, { data: { currentLevel, lastHangGotTime } })
    pass(16)
    return shown()[0]
  }
  expect([at(12), at(0)]).toEqual(['洞天福地10级', '洞天福地1级'])
})

test('a full chest is told once, wherever the player is, after what he is asked already; a claim before puts it off', () => {
  gm('domain', 1)
  own.closeUI()
  // On level 1 the chest is full after 8 hours. The claim after 7 starts it anew, so 2 hours
  // later, 9 after the start, nothing is asked yet.
  pass(7 * 60 * MINUTE)
  LogicModule.sendMsg(DongTianFuDiMsg.SELF_GET_RWD_REQ)
  pass(2 * 60 * MINUTE)
  expect(question()).toBeUndefined()
  MsgBoxMan.show('是否购买？')
  // Now 9 hours have gone since the claim, but the question already open keeps its place. The own
  // domain looks again every second, so its message shows within 1000 ms of the answer.
  pass(7 * 60 * MINUTE)
  expect(textOf(question().htmlDesc)).toBe('是否购买？')
  tap(question().btnSure)
  pass(1000)
  expect(textOf(question().htmlDesc)).toBe('您的收益达到上限，请前往出击界面领取')
  Managers.comRwdMan.closeUI()
  tap(question().btnSure)
  pass(500)
  expect(own.isOpen).toBe(true)
  press(own.uiView.boxHangRwd)
  pass(2000)
  expect(claim.uiView.timesLab.text).toBe('08:00:00')
  tap(claim.uiView.btnGet)
  // The chest is full once more, but isFull is still set from the first time, so no second message
  // comes.
  pass(9 * 60 * MINUTE)
  expect(question()).toBeUndefined()
  own.closeUI()
})

test('other domains open from a level on; the map asks for its strongholds, which show their guards', () => {
  const sent = vi.spyOn(LogicModule.connection!, 'sendMsg')
  Managers.comRwdMan.closeUI()
  domains.openUI()
  pass(500)
  // The list has to outlast this tap, as its cells are needed next.
  tap(domains.uiView, -370)
  const enter = (i: number) => domains.uiView.list.getCell(i)!.getChildByName('enterBtn')!
  // Cell 0 is the player's own domain, so cell i is the i-th of the others. The fifth still asks
  // for a higher level.
  expect([1, 4, 5].map(i => enter(i).disabled)).toEqual([false, false, true])
  tap(enter(3))
  pass(500)
  expect([map.isOpen, sent.mock.calls.find(([id]) => id === DongTianFuDiMsg.MAP_DATA_REFRESH_REQ)]).toEqual([
    true,
    [DongTianFuDiMsg.MAP_DATA_REFRESH_REQ, { from: 301, to: 310 }],
  ])
  // another one, from the list over the map
  tap(map.uiView.btnTop)
  pass(500)
  tap(enter(2))
  pass(500)
  for (const [k, popup] of [
    [1, HappySpace3Man.getIns()],
    [2, HappySpace2Man.getIns()],
  ] as const) {
    // Box 1 is odd and leads to HappySpace3Man, box 2 to HappySpace2Man. The fifth cell, index 4,
    // proves that all the defenders are listed with full health.
    tap(map.uiView.contentBox.getChildByName(`box${k}`)!)
    expect([k, popup.isOpen, textOf(popup.uiView.list.getCell(4)!)]).toEqual([k, true, expect.stringContaining('1000/1000')])
    popup.closeUI()
    pass(500)
  }
  tap(map.uiView.btnReport)
  expect(HappySpace7Man.getIns().isOpen).toBe(true)
})
