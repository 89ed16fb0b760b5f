/*
 * Plays the endless trial through its screens against the sandbox server, while pass moves the
 * time on. The tests share one player and must keep their order: the second finishes the stage
 * that the first began, and the third quits the run that the second leaves at stage 3. Some
 * helpers tap as a player would, others change the server's record to reach rare situations.
 */
import { expect, test, vi } from 'vitest'
import { dismiss, heroesOf } from '../../../sandbox/server/hero/hero'
import { endless } from '../../../sandbox/templates/endless'
import { answerLate, atLevel, enterWorld, gm, loseAnswer, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { SoundMan } from '../../frame/SoundMan'
import { BattleMsg, EndlessMsg, type Run } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { BattleFailMan } from '../battle/BattleFailMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'
import { EndlessBuffMan } from './EndlessBuffMan'
import { EndlessData } from './EndlessData'
import { EndlessPositionMan } from './EndlessPositionMan'
import { EndlessRankMan } from './EndlessRankMan'

const player = enterWorld(),
  { endlessMan, battleMan, mainCityMan, comRwdMan, noticeMan, payMan } = Managers,
  { master } = GameData.getIns(),
  choice = EndlessBuffMan.getIns(),
  panel = EndlessPositionMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
atLevel(50)
/** Sees a stage to its end. */
const finish = () => LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.ENDLESS, skip: true })
/**
 * Goes the whole way from the trial's page through the line-up to a new run, so it needs a player
 * without a run: the page's button stands for nothing else.
 */
const begin = () => {
  endlessMan.openUI()
  pass(16)
  tap(endlessMan.uiView.btnBattle)
  tap(panel.uiView.btnOneKey)
  tap(panel.uiView.btnBattle)
}
const take = (index: number) => tap(choice.uiView.listBuff.getCell(index)!.getChildByName('btnChose')!)
/** What the server keeps of the trial. */
const kept = () => player.role.kept.endless as { run: Run & { team: string[] } }
/** Takes the blessing that lets everybody strike harder, whichever are on offer. */
const strengthen = () => {
  // This is the server's own object, so blessing 1 becomes a valid choice whatever was drawn. The
  // request goes out directly, because the cards on the screen may still show the former offer.
  const { run } = kept()
  run.options = [1]
  LogicModule.sendMsg(EndlessMsg.BATTLE_REQ, { stage: run.stage, buff: 1 })
  pass(16)
}
/** Whether a choice waits, whether a stage is fought, the run's stage and what it has gathered. */
const look = () => [choice.isOpen, battleMan.checkWatching(FuncId.ENDLESS), EndlessData.run?.stage, EndlessData.run?.rwd]

test('a blessing, a stage, the next blessing: the last ground stays behind the choice', () => {
  answerLate()
  begin()
  // an impatient thumb
  tap(endlessMan.uiView.btnBattle)
  pass(300)
  answerLate(0)
  // The second tap can open the line-up again while the answer is on its way. When the choice
  // arrives, follow closes it.
  expect(panel.isOpen).toBe(false)
  expect(look()).toEqual([true, false, 1, ''])
  take(0)
  expect(look()).toEqual([false, true, 1, ''])
  const { m0 } = master.wallet,
    music = vi.spyOn(SoundMan, 'playMusic')
  finish()
  // The second true is the fight of stage 1, which is held behind the choice until the next fight
  // replaces it.
  expect(look()).toEqual([true, true, 2, '0:0:2000#0:4:1000#3:100001:5'])
  expect([SoundMan.hasMusic, music.mock.lastCall]).toEqual([true, ['bgm_pve.mp3']])
  pass(16)
  const { cLevel, cListRwd, panel: page } = endlessMan.uiView
  // What a stage brings is only gathered in the run, so the wallet must not have changed yet.
  expect([textOf(cLevel), cListRwd.array!.length, page.visible, master.wallet.m0 - m0]).toEqual(['第2关', 3, false, 0])
  // blessings add up
  const { 3: before = 0 } = kept().run.boost
  // The first blessing was whichever came first and may have raised the same value. From 0 the
  // share goes to 5, from 5 it would go to 10.
  strengthen()
  expect(look()).toEqual([false, true, 2, '0:0:2000#0:4:1000#3:100001:5'])
  expect([kept().run.boost[3], textOf(endlessMan.uiView.cBuff)]).toEqual([before + 5, expect.stringContaining(`攻击+${before + 5}%`)])
})

test('a run waits for the player, but not for ever', () => {
  // first until he has paid, and sees it again
  payMan.openUI()
  // The stage ends while the payment screen covers the trial, so the choice has to wait until the
  // trial is seen and drawn again.
  finish()
  pass(16)
  expect(choice.isOpen).toBe(false)
  Screens.open.at(-1)!.closeUI()
  pass(16)
  expect(choice.isOpen).toBe(true)
  endlessMan.closeUI()
  mainCityMan.openUI()
  // The choice waits for about a minute: after 18 seconds and two short steps some 41.97 seconds
  // are left, which the label rounds to 42.
  pass(18_000)
  const { boxEndlessBuff, btnEndlessBuff } = mainCityMan.uiView
  expect([choice.isOpen, textOf(boxEndlessBuff)]).toEqual([false, '无尽Buff (42S)'])
  // also through a new login
  player.enter()
  tap(btnEndlessBuff)
  // The new login has dropped the held fight, hence false for the ground although the choice is
  // back at the same stage.
  expect([look().slice(0, 3), boxEndlessBuff.visible]).toEqual([[true, false, 3], false])
  endlessMan.closeUI()
  // Together with the 18 seconds this passes the minute. The end of the countdown asks the server,
  // which goes on without a choice: the options are gone and stage 3 is fought.
  pass(43_000)
  expect([boxEndlessBuff.visible, EndlessData.run?.options]).toEqual([false, undefined])
  endlessMan.openUI()
  expect(look().slice(0, 3)).toEqual([false, true, 3])
})

test('whoever quits or loses gets all that was gathered, once', () => {
  // Both are read before quitting, since the run and its gathered string are gone afterwards.
  const rwd = EndlessData.run!.rwd,
    { m0 } = master.wallet
  answerLate()
  tap(endlessMan.uiView.cQuit)
  tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView.btnSure)
  // an impatient thumb is asked nothing that is decided
  tap(endlessMan.uiView.cQuit)
  // While the request is under way the question yields false, so no second box opens.
  expect(MsgBoxMan.isAsking).toBe(false)
  pass(300)
  answerLate(0)
  comRwdMan.closeUI()
  // Two stages were finished: 2000 came from the first, so 2200 from the second. Stage 3 was only
  // begun and adds nothing. The last check ties the payment to the first entry of the gathered
  // string.
  expect([look(), master.wallet.m0 - m0, rwd.startsWith(`0:0:${master.wallet.m0 - m0}#`)]).toEqual([
    [false, false, undefined, undefined],
    4200,
    true,
  ])

  // the first stage of a day is lost by who can hardly stand
  gm('day')
  gm('stages', '199')
  begin()
  const { run } = kept()
  // A thousandth of each hero's health is left, so that the stage is lost.
  run.hp = Object.fromEntries(run.team.map(idHex => [idHex, 0.001]))
  strengthen()
  finish()
  const defeat = BattleFailMan.getIns()
  if (defeat.isOpen) tap(defeat.uiView.btnSure)
  pass(16)
  const { panel: page, dotBattle } = endlessMan.uiView
  // The page is back, yet its dot stays dark because the day's first run has been begun.
  expect([look(), page.visible, dotBattle.visible]).toEqual([[false, false, undefined, undefined], true, false])
})

test('a blessing gives life to a fallen hero who is still there', () => {
  gm('stages', '1')
  begin()
  const { run } = kept(),
    [gone, fallen] = run.team,
    { id } = endless.ENDLESS_BUFF.find(({ revive }) => revive)!
  // Both heroes have fallen, but one is dismissed before the reviving blessing is taken. Only the
  // other may lose his zero entry.
  run.hp = { [gone]: 0, [fallen]: 0 }
  run.options = [id]
  dismiss(
    player,
    heroesOf(player.role).filter(({ _idHex }) => _idHex === gone),
  )
  LogicModule.sendMsg(EndlessMsg.BATTLE_REQ, { stage: run.stage, buff: id })
  expect(run.hp).toEqual({ [gone]: 0 })
  // Ends the run, so that the next test can begin one of its own.
  LogicModule.sendMsg(EndlessMsg.QUIT_CHALLENGE_REQ)
})

test('a run whose last hero is gone ends with what it has gathered', () => {
  gm('stages', '1')
  begin()
  take(0)
  finish()
  // Read after the first stage is won, so the 2000 below can only come from the payment at the end
  // of the run.
  const { m0 } = master.wallet,
    team = PositionStore.getHeroIdHexArr(FuncId.ENDLESS)
  expect(look().slice(0, 3)).toEqual([true, true, 2])
  dismiss(
    player,
    heroesOf(player.role).filter(({ _idHex }) => team.includes(_idHex)),
  )
  // Nobody is left to fight the chosen stage, so the server answers with the end of the run
  // instead of a battle.
  take(0)
  expect([look(), comRwdMan.isOpen, master.wallet.m0 - m0]).toEqual([[false, false, undefined, undefined], true, 2000])
  comRwdMan.closeUI()
})

test('a connection that breaks costs neither the run nor a choice nor its fight, and keeps nobody in a run that he has ended', () => {
  gm('stages', '1')
  // The answer to the start is lost. The data told after reconnecting must bring the run, open the
  // choice and close the line-up that the second tap opened.
  loseAnswer(player, () => {
    begin()
    tap(endlessMan.uiView.btnBattle)
  })
  pass(16)
  expect([panel.isOpen, choice.isOpen]).toEqual([false, true])
  loseAnswer(player, () => take(0))
  pass(16)
  expect(look().slice(0, 2)).toEqual([false, true])
  // nor does a run go on that the player has ended
  loseAnswer(player, () => {
    tap(endlessMan.uiView.cQuit)
    tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView.btnSure)
  })
  // Here the data arrive without a run while quits is still set, which makes EndlessMan leave the
  // fight.
  pass(16)
  expect(look().slice(0, 3)).toEqual([false, false, undefined])
})

test('whoever has cleared all stages is told so', () => {
  gm('stages', '220')
  tap(endlessMan.uiView.btnBattle)
  // With 220 stages cleared the table has no row for the next one, so begin shows the notice
  // instead of the line-up.
  expect([panel.isOpen, notice.mock.lastCall]).toEqual([false, ['当前关卡全部完成，敬请期待后续']])
})

test('the ranking shows what its places bring', () => {
  const rank = EndlessRankMan.getIns()
  tap(endlessMan.uiView.btnRank)
  tap(rank.uiView.tabType.getChildByName('item1')!)
  expect([rank.uiView.tabType.selectedIndex, rank.uiView.listRwd.parent!.visible]).toEqual([1, true])
  rank.closeUI()
})

test('the first victories bring something more, in their order', () => {
  const { labFirstRwd, btnGetFirst } = endlessMan.uiView
  expect(labFirstRwd.text).toBe('第5关首通奖励')
  tap(btnGetFirst)
  comRwdMan.closeUI()
  pass(16)
  // The claim moves the next reward from stage 5 to 10, which the cleared stages still cover. With
  // only 9 cleared, 10 is out of reach and the button hides.
  expect([labFirstRwd.text, btnGetFirst.visible]).toEqual(['第10关首通奖励', true])
  gm('stages', '9')
  pass(16)
  expect(btnGetFirst.visible).toBe(false)
})
