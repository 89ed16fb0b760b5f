/*
 * Runs one FightOwner through whole fights: `arrive` sends a script as the server would, `end`
 * hands over a result, and taps or passing time close the popup. `look` then tells which fight and
 * popups are open, followed by what `closed` wrote to `ends`. World, screen and owner are shared
 * between the tests, so a script still without a result would show again when the next test opens
 * the screen; tests therefore finish the fights they begin.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { makeFight } from '../../../sandbox/server/battle/fight'
import { troop } from '../../../sandbox/server/battle/sides'
import { lineUp } from '../../../sandbox/templates/battle'
import { enterWorld, pass, tap, textOf } from '../../../test/world'
import { Image, stage } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { LogicModule } from '../../frame/LogicModule'
import { FuncId } from '../../protocol/FuncId'
import { BattleMsg } from '../../protocol'
import { Celebrations } from '../common/Celebrations'
import { Managers } from '../Managers'
import { BattleFailMan } from './BattleFailMan'
import { BattleStatisMan } from './BattleStatisMan'
import { BattleVictoryMan } from './BattleVictoryMan'
import { BattlebuffMan } from './battleBuff/BattlebuffMan'
import { FightOwner } from './FightOwner'

enterWorld()
const { TOWER, TOWER_REN } = FuncId,
  { battleMan, forgeMan, funcMan, heroMan, mainCityMan, noticeMan } = Managers,
  victory = BattleVictoryMan.getIns(),
  defeat = BattleFailMan.getIns(),
  statis = BattleStatisMan.getIns()
/** Whoever owns fights; what its owner hears of their ends. */
class TrialMan extends BaseMan<'LearnFrom'> {
  protected override taps = () => ({})
}
let ends: string[] = []
const man = new TrialMan('LearnFrom'),
  fights = new FightOwner(man, {
    owns: funcId => [TOWER, TOWER_REN].includes(funcId as never),
    // Decides whether victory shows its right-hand button: it does after TOWER, not after
    // TOWER_REN, which lets one owner cover both cases.
    hasNext: ({ funcId }) => funcId === TOWER,
    closed: ({ funcId }, { further, watched }) => ends.push(`${funcId} ${further ? 'further' : 'back'} ${watched ? 'watched' : 'unseen'}`),
  })

/**
 * Each call makes a new fight. `take` compares `_idHex` and treats an equal one as the same script
 * told again, so replacing a fight can only be tested with a fresh script.
 */
const play = () => makeFight(troop(lineUp('石岳 青岚'), { name: '甲', level: 90 }), troop(lineUp('石岳'), { name: '乙', level: 1 }))
/**
 * Scripts go through the message that the owner hears, results straight to `end`, as the manager
 * that holds the owner would pass them on.
 */
const arrive = (funcId: number) => LogicModule.exeMsg(BattleMsg.BATTLE_PLAY_REC, { funcId, play: play() }),
  end = (funcId: number, win = true) => fights.end({ funcId, win, reward: { items: [{ type: 0, tid: 1, num: 30 }] } })
/**
 * The first entry is the function of the fight on the screen, or false when none is open.
 */
const look = () => [battleMan.isOpen && battleMan.funcId, victory.isOpen, defeat.isOpen, ...ends]

beforeEach(() => {
  ends = []
  man.openUI()
})

test('a fight waits for its screen, shows, ends in its result and leads back', () => {
  man.closeUI()
  // With the screen closed the script is only kept; the OPEN_UI that follows from opening it makes
  // the owner look again.
  arrive(TOWER)
  expect(look()).toEqual([false, false, false])
  man.openUI()
  expect(look()).toEqual([TOWER, false, false])
  end(TOWER)
  // The fight is stopped but stays open beneath the popup until that closes, which is why `closed`
  // can still report it as watched.
  expect(look()).toEqual([TOWER, true, false])
  expect(textOf(victory.uiView)).toContain('当前战斗：玲珑塔 30 元宝 确定 挑战下一层 10秒后关闭')
  tap(victory.uiView.btnReturn)
  expect(look()).toEqual([false, false, false, '1080 further watched'])

  arrive(TOWER_REN)
  end(TOWER_REN)
  expect(textOf(victory.uiView)).not.toContain('挑战下一层')
  tap(victory.uiView.btnSure)
  expect(ends).toEqual(['1080 further watched', '1031 back watched'])
})

test('an impatient player sees the fight that counts', () => {
  man.openUI()
  arrive(TOWER)
  const first = battleMan.play
  // An owned fight is on the screen, so this script waits. The next one for TOWER replaces the
  // running fight at once, because the result will belong to the newest.
  arrive(TOWER_REN)
  expect(battleMan.play).toBe(first)
  arrive(TOWER)
  expect([battleMan.funcId, battleMan.play === first]).toEqual([TOWER, false])
  // Closing the first result makes the owner look for a waiting script, so TOWER_REN is on the
  // screen before its own result comes and counts as watched too.
  for (const funcId of [TOWER, TOWER_REN]) {
    end(funcId)
    tap(victory.uiView.btnSure)
  }
  expect(ends).toEqual(['1080 back watched', '1031 back watched'])
})

test('however a result closes, the owner hears of it once, and before the player is led elsewhere', () => {
  const ways: [win: boolean, close: () => void, heard: string[]][] = [
    [true, () => pass(10_000), ['1080 back watched']],
    [true, () => mainCityMan.openUI(), ['1080 back watched']],
    [false, () => tap(defeat.uiView.btnSure), ['1080 back watched']],
    [false, () => tap(defeat.uiView.btnReturn), ['1080 further watched']],
    // beside it
    [false, () => tap(defeat.uiView, 0, 500), ['1080 back watched']],
    [false, () => tap(defeat.uiView.btnHero), ['1080 back watched', 'Hero']],
    // on the name below the picture
    [false, () => tap(defeat.uiView.btnHero, 0, 55), ['1080 back watched', 'Hero']],
  ]
  // Puts the opening of the hero screen into the same list as the owner's reports, so that the
  // order of the two is compared as well.
  LogicModule.regCmd(GameCmd.OPEN_UI, ways, ({ uiName }) => uiName === heroMan.uiClass && ends.push(uiName))
  for (const [win, close, heard] of ways) {
    man.openUI()
    arrive(TOWER)
    end(TOWER, win)
    // Emptied only now, so that just the reports caused by closing are compared.
    ends = []
    close()
    // Twice the ten seconds after which a popup closes by itself: a countdown left running would
    // have time to report a second end.
    pass(20_000)
    expect(look()).toEqual([false, false, false, ...heard])
  }

  man.openUI()
  arrive(TOWER)
  end(TOWER, false)
  arrive(TOWER_REN)
  ends = []
  // The popup is still open for TOWER. Filling it anew answers that owner first, with "back", and
  // only then shows the second defeat, whose fight was not on the screen and so ends as unseen.
  end(TOWER_REN, false)
  expect(ends).toEqual(['1080 back watched'])
  expect(textOf(defeat.uiView)).toContain('当前战斗：人族塔')
  tap(defeat.uiView.btnSure)
  expect(look()).toEqual([false, false, false, '1080 back watched', '1031 back unseen'])
})

test('a result stands alone, waits until a new level was read, and offers no closed way', () => {
  const celebrates = vi.spyOn(Celebrations, 'isOn', 'get').mockReturnValue(true),
    overview = BattlebuffMan.getIns()
  arrive(TOWER)
  tap(battleMan.uiView.btnBuff)
  expect(overview.isOpen).toBe(true)
  end(TOWER)
  expect(overview.isOpen).toBe(false)
  // While a celebration is on, the countdown starts over again and again. One frame after it ends,
  // a full ten seconds begin, so another 9500 ms are not enough to close the popup.
  pass(9500)
  celebrates.mockRestore()
  pass(16)
  pass(9500)
  tap(victory.uiView.btnStatis)
  pass(9500)
  tap(statis.uiView.btnSure)
  // The time began anew when the statistics closed: 9500 ms leave the popup open, 1000 more bring
  // it to 10500 and past the limit.
  pass(9500)
  expect(victory.isOpen).toBe(true)
  pass(1000)
  expect(victory.isOpen).toBe(false)

  const closed = vi.spyOn(funcMan, 'checkFuncOpen').mockReturnValue(false)
  arrive(TOWER)
  end(TOWER, false)
  // A function that isn't open must not cost the player the popup: it stays until the same tap can
  // lead somewhere.
  tap(defeat.uiView.btnForge)
  expect(defeat.isOpen).toBe(true)
  // where he fought waits below
  closed.mockReturnValue(true)
  tap(defeat.uiView.btnForge)
  closed.mockRestore()
  expect([defeat.isOpen, forgeMan.isOpen, man.isOpen]).toEqual([false, true, true])
  forgeMan.closeUI()
})

test('on a long phone nothing of the page behind a fight is left', () => {
  const solid = vi.spyOn(Image.prototype, 'isSolid', 'get').mockReturnValue(true)
  arrive(TOWER)
  // Both orders are tried: here the stage grows under an open fight, below a fight opens on a
  // stage that is tall already.
  stage.size(750, 1667)
  pass(16)
  expect(man.uiView.isShown).toBe(false)
  battleMan.closeUI()
  arrive(TOWER)
  pass(16)
  expect(man.uiView.isShown).toBe(false)
  stage.size(750, 1334)
  solid.mockRestore()
  end(TOWER)
  tap(victory.uiView.btnSure)
})

test('a fight comes back when another that took its place is over', () => {
  arrive(TOWER)
  // the second one takes the place of the first
  for (let i = 0; i < 2; i++) {
    battleMan.watchBattle(play(), FuncId.LEARN_FROM, man.uiView.boxPlatform)
    // Gives `comeBack` its frame. In the second round it runs while the other fight still shows
    // and must leave both that fight and the waiting one as they are.
    pass(16)
    expect(battleMan.funcId).toBe(FuncId.LEARN_FROM)
  }
  battleMan.closeUI()
  pass(16)
  expect(look()).toEqual([TOWER, false, false])
  // as it does after a record of such a fight that was asked for before
  LogicModule.exeMsg(BattleMsg.VIDEO_DATA_REC, { funcId: TOWER, play: play() })
  battleMan.closeUI()
  pass(16)
  expect(battleMan.checkWatching(TOWER)).toBe(true)
  // one that was left waits for its screen, or the two would follow each other for ever
  battleMan.closeUI()
  battleMan.watchBattle(play(), FuncId.LEARN_FROM, man.uiView.boxPlatform)
  battleMan.closeUI()
  pass(16)
  // Closing the owned fight outright left `isAside` false, since no other fight had taken its
  // place, so the end of the other one brings nothing back.
  expect(battleMan.isOpen).toBe(false)
  man.openUI()
  end(TOWER)
  tap(victory.uiView.btnSure)
})

test('a fight that begins behind another one waits for its end', () => {
  battleMan.watchBattle(play(), FuncId.LEARN_FROM)
  // The page is covered by a fight of another feature, so the script is only marked as set aside
  // and shows one frame after that fight has closed.
  arrive(TOWER)
  expect(battleMan.funcId).toBe(FuncId.LEARN_FROM)
  battleMan.closeUI()
  pass(16)
  expect(look()).toEqual([TOWER, false, false])
  end(TOWER)
  tap(victory.uiView.btnSure)
})

test('a broken connection costs only fights that are not on the screen; a result without its fight closes it', () => {
  const report = vi.spyOn(GlobalConfig, 'reportError').mockReturnValue()
  arrive(TOWER)
  arrive(TOWER_REN)
  // Drops the script of TOWER_REN, which nobody watches, and keeps that of TOWER. The result for
  // TOWER_REN then finds no script: one error is reported, and the fight on the screen goes on.
  LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
  end(TOWER_REN)
  expect([look(), report.mock.calls.length]).toEqual([[TOWER, false, false], 1])
  end(TOWER)
  tap(victory.uiView.btnSure)
  expect(look()).toEqual([false, false, false, '1080 back watched'])
  report.mockRestore()
})

test('a fight whose result never comes lets the player go', () => {
  const notice = vi.spyOn(noticeMan, 'showNotice')
  arrive(TOWER)
  battleMan.skip()
  pass(9000)
  LogicModule.sendCmd(GameCmd.SOCKET_CLOSE, true)
  pass(9000)
  expect(look()).toEqual([TOWER, false, false])
  // Eighteen seconds with the connection closing half way left the fight open; sixteen without
  // that, through two skips, end it with a notice.
  for (const ms of [9000, 7000]) {
    battleMan.skip()
    pass(ms)
  }
  expect([look(), notice.mock.lastCall]).toEqual([[false, false, false], ['战斗已结束']])
  // The script has to be gone too, or opening the screen would show the fight again.
  man.closeUI()
  man.openUI()
  expect(battleMan.isOpen).toBe(false)
})

test('statistics: heroes in the order in which they stand, the best of each side marked', () => {
  const script = play(),
    [first, second] = script.a.hs,
    told = (idHex: string, pos: number, damage: number, heal: number) => ({ idHex, pos, performance: { damage, heal } })
  // Told against the order of `hs`: the hero at 2 must come before the one at 5, so healing reads
  // 0, then 30. Equal damage marks both, and 900.7 shows as 900, cut rather than rounded.
  script.teamEnd.a.heros = [told(second._idHex, 2, 900.7, 0), told(first._idHex, 5, 900.7, 30)]
  // A side without reported heroes still gets its row, with 0.
  script.teamEnd.b.heros = []
  const rows = () => [statis.uiView.listA, statis.uiView.listB].map(list => list.children.map(cell => textOf(cell)))
  const marks = () => statis.uiView.listA.children.map(cell => cell.getChildByName('imgMvp')!.visible)
  LogicModule.exeMsg(BattleMsg.REPORT_DATA_REC, { play: script })
  pass(16)
  expect([rows(), marks()]).toEqual([
    [['90 900', '90 900'], ['1 0']],
    [true, true],
  ])
  tap(statis.uiView.tabType.getChildByName('item1')!)
  expect([rows(), marks()]).toEqual([
    [['90 0', '90 30'], ['1 0']],
    [false, true],
  ])
  statis.closeUI()
  // Without a script nothing opens, even though one was shown just before.
  statis.show()
  expect(statis.isOpen).toBe(false)
})
