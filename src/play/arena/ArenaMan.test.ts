/*
 * Drives the arena from the player's side against the sandbox server: challenges, tickets, thumbs,
 * prizes and records, with much weight on answers that come late or get lost. One player and one
 * open screen serve all tests, and free challenges, tickets and the skip switch carry over from
 * one to the next. Expectations are therefore often relative to a value read at the start. Late
 * answers are switched on with answerLate() and off with answerLate(0); a test that leaves them on
 * would upset those after it.
 */
import { readFileSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { answer } from '../../../sandbox/server/answer'
import { admiredBy } from '../../../sandbox/server/arena/thumbs'
import { dropFight } from '../../../sandbox/server/battle/fights'
import { answerLate, enterWorld, gm, loseAnswer, meetOther, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ComRwdMan } from '../common/ComRwdMan'
import type { AnimInfos, FigureInfo } from '../../protocol/assets'
import { TplName } from '../../protocol/tables'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { ExchangeBuyMan } from '../shop/ExchangeBuyMan'
import { ArenaDataMan } from './ArenaDataMan'
import { ArenaRecordMan } from './ArenaRecordMan'
import { ArenaStore } from './ArenaStore'
import { ArenaVitOrFaMan } from './ArenaVitOrFaMan'
import { BattleMsg, ArenaMsg, GMMsg, RankMsg } from '../../protocol'

const player = enterWorld(),
  { arena: man, battleMan, noticeMan } = Managers,
  result = ArenaVitOrFaMan.getIns(),
  purchase = ExchangeBuyMan.getIns(),
  records = ArenaRecordMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
gm('level', 80)
LevelUpMan.getIns().closeUI()
pass(500)
man.openUI()
pass(16)

const ui = man.uiView,
  foe = (i: number) => ui.fightList.getCell(i)!,
  tickets = () => ItemUtil.getNumByItemStr('3:100024:1'),
  /** Free challenges, tickets, challenges of the week. */
  state = () => [ArenaStore.data!.free, tickets(), ArenaStore.data!.week],
  onTab = (tab: number) => {
    tap(ui.tabType.getChildByName(`item${tab}`)!)
    pass(16)
  },
  thanks = () => {
    pass(500)
    ComRwdMan.prototype.closeUI.call(Managers.comRwdMan)
  }

test('a screen that was opened while the connection broke shows all when that is back', () => {
  man.closeUI()
  // Emptied, so that the text found below can only stem from an answer that came after the break.
  ArenaStore.foes = []
  loseAnswer(player, () => man.openUI())
  pass(16)
  expect(textOf(foe(0))).toContain('免费挑战')
})

test('every hero whose figure a player may choose keeps his head', () => {
  const read = (file: string) => JSON.parse(readFileSync(`build/res/${file}`, 'utf8')),
    figures: AnimInfos = read(read('version.json')['anim.json']),
    highest = (model: string) => {
      const { parts } = figures[`${model}/${model}`] as FigureInfo,
        heightOf = (name?: string): number => {
          // Adds up the joints from a part to its root. Heights grow upwards while y grows
          // downwards, hence the minus: a joint at -10 on a parent at -100 lies 110 high. A part
          // without a parent finds nothing further and ends the sum at 0.
          const part = parts.find(part => part.name === name)
          return part ? heightOf(part.parent) - part.joint[1] : 0
        }
      return Math.max(...parts.map(({ name, cut }) => heightOf(name) - (cut?.[5] ?? 0)))
    },
    heights = TplMan.getTplInfo(TplName.AVATAR, null, { type: 1 })!.map(({ model }) => highest(model))
  // The tallest figure, at the scale in which the screen draws it, must fit into its box.
  expect(Math.max(...heights) * ui.boxModel.children[0].scaleY).toBeLessThanOrEqual(ui.boxModel.height)
})

test('a fight is watched, its result leads back; a skipped one shows only how it ended', () => {
  gm('gain', '3:100024:2')
  thanks()
  const own = tickets()
  expect(textOf(foe(0))).toMatch(/^\d+ \S+ 积分:\d+ 战力: \d+ 免费挑战$/)
  tap(foe(0).getChildByName('btnFreeFight')!)
  // The fight has begun, but neither the free challenges nor the week's count have moved; they do
  // so with the result, below.
  expect([battleMan.isOpen, result.isOpen, ...state()]).toEqual([true, false, 2, own, 0])
  pass(16)
  battleMan.skip()
  pass(16)
  expect([result.isOpen, ...state()]).toEqual([true, 1, own, 1])
  expect(textOf(result.uiView)).toMatch(/^当场战斗:演武场 80 青岚 \d+ -?\d+ \d+ \S+ \d+ -?\d+ .*10秒后关闭$/)
  // The result closes itself after its ten seconds and takes the battle with it, back to the
  // arena.
  pass(10_000)
  expect([result.isOpen, battleMan.isOpen, man.isOpen]).toEqual([false, false, true])

  tap(ui.btnFightSkip)
  // Set up after the first fight, so that it counts only what happens while skipping is on.
  const watched = vi.spyOn(battleMan, 'watchBattle')
  tap(foe(0).getChildByName('btnFreeFight')!)
  pass(16)
  expect([result.isOpen, watched.mock.calls.length, ...state()]).toEqual([true, 0, 0, own, 2])
  // the next one costs a ticket, and rests until that has been in sight for a moment
  pass(3000)
  tap(result.uiView.btnCancel)
  tap(foe(0).getChildByName('btnMoneyFight')!)
  // The tap right after the change from free to ticket had no effect: nobody is charged by a tap
  // meant for the free button.
  expect(state()).toEqual([0, own, 2])
  pass(1100)
  expect(textOf(foe(0))).toMatch(/1挑战$/)
  tap(foe(0).getChildByName('btnMoneyFight')!)
  pass(16)
  tap(result.uiView.btnSure)
  // A second later the same tap works and costs one ticket.
  expect(state()).toEqual([0, own - 1, 3])
})

test('a skipped fight whose question is lost with the connection ends all the same, and once; one that the server has forgotten hinders no other', () => {
  gm('gain', '3:100024:2')
  thanks()
  const before = state()
  answerLate()
  tap(foe(1).getChildByName('btnMoneyFight')!)
  // Every message now seems to be sent and goes nowhere, as with a connection that has broken
  // unnoticed.
  const lost = vi.spyOn(LogicModule.connection!, 'sendMsg').mockReturnValue(true)
  pass(5000)
  expect([lost.mock.lastCall, result.isOpen]).toEqual([[BattleMsg.BATTLE_RESULT_REQ, { funcId: 1090, skip: true }], false])
  lost.mockRestore()
  answerLate(0)
  // The return of the connection makes the client ask for the result again.
  LogicModule.sendCmd('socket_reconnected')
  pass(16)
  // One ticket and one challenge of the week, although the question was put more than once.
  expect([result.isOpen, state()]).toEqual([true, [0, (before[1] as number) - 1, (before[2] as number) + 1]])
  tap(result.uiView.btnSure)

  const fight = () => {
    // Gives a button that was just changed the time to wake up again.
    pass(2000)
    tap(foe(1).getChildByName('btnMoneyFight')!)
    pass(200)
  }
  answerLate()
  fight()
  // The server loses the fight before its result was asked for, so no result can come. The next
  // fight has to work all the same.
  dropFight(player.role, 1090)
  answerLate(0)
  pass(200)
  expect(result.isOpen).toBe(false)
  fight()
  expect(result.isOpen).toBe(true)
  tap(result.uiView.btnSure)
})

test('a switch that is tapped on, off and on again before the server has answered stays on', () => {
  // Skipping was on since an earlier test. This tap turns it off, and the three below make on,
  // off, on.
  tap(ui.btnFightSkip)
  answerLate()
  for (const _ of [1, 2, 3]) tap(ui.btnFightSkip)
  pass(500)
  answerLate(0)
  // Button and server must agree: a late answer to the first or second tap may not turn back the
  // third.
  expect([ui.btnFightSkip.selected, player.role.noteBook.arenaSkips]).toEqual([true, 1])
})

test('opponents whose list is lost with the connection are there when it comes back', () => {
  gm('gain', '3:100024:1')
  thanks()
  const names = () => ArenaStore.foes.map(({ ms }) => ms.profile.name),
    before = names()
  loseAnswer(player, () => tap(ui.btnFightRefresh))
  pass(3000)
  expect(names()).not.toEqual(before)
  // A fight with somebody from the new list proves that the server means the same opponents as the
  // screen.
  tap(foe(0).getChildByName('btnMoneyFight')!)
  pass(16)
  expect(result.isOpen).toBe(true)
  tap(result.uiView.btnSure)
})

test('without a ticket the purchase opens, up to what the VIP level allows', () => {
  gm('gain', '0:1:10000')
  thanks()
  // Uses up all tickets first; left is counted on its own, one fight for each.
  for (let left = tickets(); left; left--) {
    tap(foe(0).getChildByName('btnMoneyFight')!)
    pass(16)
    tap(result.uiView.btnSure)
  }
  tap(foe(0).getChildByName('btnMoneyFight')!)
  expect([purchase.isOpen, textOf(purchase.uiView)]).toEqual([true, expect.stringMatching(/演武券 50 限购\d+个/)])
  const allowed = GameData.getIns().master.vipTpl!.arenaPropBuyTimes
  tap(purchase.uiView.subAndAdd.getChildByName('btnMax')!)
  tap(purchase.uiView.btnBuy)
  pass(16)
  // No ticket was left, so those held now equal those bought, and both equal what the VIP level
  // allows.
  expect([tickets(), ArenaStore.ticketBuyTime]).toEqual([allowed, allowed])
  thanks()
  tap(ui.btnFightAdd)
  expect(textOf(purchase.uiView)).toContain('限购0个')
  tap(purchase.uiView.btnBuy)
  // With the limit used up the button closes the window and buys nothing.
  expect([purchase.isOpen, tickets()]).toEqual([false, allowed])
})

test('a thumb counts at once, stays dark, and goes to everybody once a day; the own place has its prize', () => {
  onTab(1)
  const row = () => ui.rankList.getCell(1)!,
    thumb = () => row().getChildByName('btnAdmired')!,
    count = () => Number(textOf(thumb())),
    before = count()
  answerLate()
  tap(thumb())
  // Drawn again before the server has answered: the thumb must come from what the client
  // remembers, not from the button alone.
  man.draw()
  expect([count(), thumb().disabled]).toEqual([before + 1, true])
  pass(300)
  answerLate(0)
  onTab(0)
  onTab(1)
  // The answer doesn't add a second one: still before + 1, while the data holds one entry of
  // thumbs given.
  expect([count(), thumb().disabled, ArenaStore.data!.admired.length]).toEqual([before + 1, true, 1])

  onTab(2)
  const { rank } = ArenaStore.data!
  // Ranks count from 0 in the data and from 1 on the screen, so a rank of 0 reads as 1.
  expect([ui.prizeMyRank.text, ui.prizeMyList.array!.length, ui.dayTipLab.visible, ui.seasonTipBox.visible]).toEqual([
    `${rank + 1}`,
    3,
    true,
    false,
  ])
  onTab(3)
  expect([ui.dayTipLab.visible, ui.seasonTipBox.visible]).toEqual([false, true])
  onTab(0)
})

test('an opponent tells of his heroes; records tell how fights ended, and show them again; refreshes need a pause', () => {
  const data = ArenaDataMan.getIns(),
    names = ArenaStore.foes.map(({ ms }) => ms.profile.name)
  // Aims beside the button, since a tap on it would begin a fight.
  tap(foe(0), -260, -40)
  expect([data.isOpen, textOf(data.uiView)]).toEqual([true, expect.stringContaining(names[0])])
  data.closeUI()
  tap(ui.btnRecord)
  pass(16)
  const first = records.uiView.recordList.getCell(0)!
  expect(textOf(first)).toMatch(/青岚 .* 进攻(成功|失败) \d{4}-\d\d-\d\d \d\d:\d\d:\d\d [+-]\d+$/)
  tap(first.getChildByName('btnWatch')!)
  expect(battleMan.isOpen).toBe(true)
  battleMan.closeUI()
  records.closeUI()

  tap(ui.btnFightRefresh)
  pass(16)
  expect(ArenaStore.foes.map(({ ms }) => ms.profile.name)).not.toEqual(names)
  tap(ui.btnFightRefresh)
  // The second refresh follows at once and is refused with a notice.
  expect(notice).toHaveBeenLastCalledWith('你点击过于频繁，3s再试！')
})

test('who was attacked sees a dot until he has read the records', () => {
  // as many as the other begins with
  gm('cups', 1000)
  const { ask, heard } = meetOther(player, '乐游'),
    own = player.role._idHex,
    points = ArenaStore.data!.points,
    attack = () => {
      // The list of opponents is drawn anew until the player is in it, as only somebody listed is
      // attacked here.
      do ask(ArenaMsg.ARENA_FIGHTLIST_ASK)
      while (heard[ArenaMsg.ARENA_FIGHTLIST_REC]!.list.every(({ ms }) => ms._idHex !== own))
      ask(ArenaMsg.ARENA_FIGHT_ASK, { _idHex: own })
    },
    end = () => {
      ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: 1090, skip: true })
      // The other's fight reaches the player with his next question for the arena's data.
      LogicModule.sendMsg(ArenaMsg.ARENA_DATA_ASK)
      pass(16)
    }
  for (const id of ['veteran', 'level']) ask(GMMsg.EXECUTE_REQ, { id, params: ['80'] })
  attack()
  // whoever sees that he loses can't fight somebody else instead
  const { play } = heard[BattleMsg.BATTLE_PLAY_REC]!
  ask(ArenaMsg.ARENA_FIGHT_ASK, { _idHex: heard[ArenaMsg.ARENA_FIGHTLIST_REC]!.list.find(({ ms }) => ms._idHex !== own)!.ms._idHex })
  // The second challenge brings back the fight that is still open, by the same id.
  expect(heard[BattleMsg.BATTLE_PLAY_REC]!.play._idHex).toBe(play._idHex)
  end()
  // The player was attacked, so his change of points is the one marked B.
  expect([ui.dotFightRecord.visible, ArenaStore.data!.points - points]).toEqual([true, heard[ArenaMsg.ARENA_OVERDATA_REC]!.pointsChangeB])
  tap(ui.btnRecord)
  pass(16)
  expect([ui.dotFightRecord.visible, textOf(records.uiView.recordList.getCell(0)!)]).toEqual([
    false,
    expect.stringMatching(/青岚 \d+ 乐游 防守(成功|失败) /),
  ])
  // while he reads
  gm('cups', heard[ArenaMsg.ARENA_OVERDATA_REC]!.pointsA)
  attack()
  end()
  records.closeUI()
  pass(16)
  // What came in while the list was open is shown there, and so counts as read.
  expect([records.uiView.recordList.array!.length, ui.dotFightRecord.visible]).toEqual([ArenaStore.data!.records.length, false])
  // so shortly before he closes them that he isn't told yet
  gm('cups', heard[ArenaMsg.ARENA_OVERDATA_REC]!.pointsA)
  // The other has fought twice by now; a ticket covers the third attack.
  ask(GMMsg.EXECUTE_REQ, { id: 'gain', params: ['3:100024:1'] })
  tap(ui.btnRecord)
  attack()
  // Without asking for the arena's data afterwards, unlike end: the player closes the list before
  // he could have seen this fight, and the dot has to show.
  ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: 1090, skip: true })
  records.closeUI()
  pass(16)
  expect(ui.dotFightRecord.visible).toBe(true)
})

test('after another connection a thumb still goes to whom the player has seen', () => {
  const { other, ask } = meetOther(player, '长乐')
  ask(RankMsg.ARENA_RANK_ASK, { limit: 3 })
  // An object that inherits from the other stands for his new connection: it has the same role,
  // but what is written to it stays off the old one. The index 0 must still find whom the ranking
  // showed.
  answer(Object.create(other), ArenaMsg.ARENA_THUMB_ASK, { index: 0 })
  expect(admiredBy(other.role)).toHaveLength(1)
})
