/*
 * Plays the towers through their screens: a player enters a world served by the sandbox, taps
 * buttons, and texts, notices and TowerData are compared. The tests share one player and one set
 * of screens, so what one of them clears or leaves open is still there for the next. `gm` puts the
 * account into a wanted state, and `pass` lets time go by, often one frame of 16 ms, before
 * anything is read.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { now } from '../../../sandbox/server/clock'
import { climbers } from '../../../sandbox/server/trial/tower'
import { recordsOf } from '../../../sandbox/server/trial/towerRecords'
import { enterWorld, gm, meetOther, pass, tap, textOf } from '../../../test/world'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { NetClient } from '../../frame/NetClient'
import { FuncId } from '../../protocol/FuncId'
import { DONE } from '../../protocol/wire'
import { RaceTowerMsg, BattleMsg, TowerMsg, GMMsg } from '../../protocol'
import { BattleFailMan } from '../battle/BattleFailMan'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { isWithinReach, areaOf } from '../guide/control'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { RaceTowerPositionMan } from '../position/RaceTowerPositionMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { TowerData } from '../tower/TowerData'
import { TowerDetailMan } from '../tower/TowerDetailMan'
import { TowerTGRwdMan } from '../tower/TowerTGRwdMan'

/**
 * These are shared instances, the ones the screens themselves reach. The spy records the notices
 * and still lets them through.
 */
const player = enterWorld(),
  { raceTowerMan: hub, raceTowerInfoMan: floors, towerMan: tower, battleMan, mainCityMan, comRwdMan, noticeMan } = Managers,
  victory = BattleVictoryMan.getIns(),
  defeat = BattleFailMan.getIns(),
  lineUp = RaceTowerPositionMan.getIns2(),
  detail = TowerDetailMan.getIns(),
  notice = vi.spyOn(noticeMan, 'showNotice')
/** The row of a floor in the open list; the first one in sight is counted from the top. */
const row = (floor: number) => {
  // Looks a floor up by its id, since its place in the list depends on how far the player has
  // come. A floor that isn't listed gives -1, so ask for listed floors.
  const { list } = floors.uiView
  return list.getCell(list.array!.findIndex(({ data }) => data.tpl.id === floor))!
}
const part = (floor: number, name: string) => row(floor).getChildByName(name)!
const shownFloors = () => floors.uiView.list.children.map(cell => textOf(cell.getChildByName('levelContent')!))
/**
 * The swords are a child called 'battle' that is there while a fight runs and gone afterwards, so
 * its presence is the answer.
 */
const isFighting = () => !!mainCityMan.uiView.boxTower.getChildByName('battle')
/** Sees a fight through and reads what levels bring. */
const finish = () => {
  // Skipping asks for the result at once; the frame after it lets the answer reach the screens.
  battleMan.skip()
  pass(16)
}

// Raising the level can bring up the level-up window, which is closed before a test taps anything.
// Clearing the spy keeps lastCall from answering with a notice of an earlier test.
beforeEach(() => {
  gm('level', 60)
  LevelUpMan.getIns().closeUI()
  gm('tries')
  notice.mockClear()
  mainCityMan.openUI()
})

test('floor after floor is fought with one line-up; swords over the city tell of it', () => {
  floors.show(0)
  pass(16)
  // With nothing cleared, floor 1 can be challenged and floor 2 has no button yet.
  expect([textOf(part(1, 'battleBtn')), part(2, 'battleBtn').visible]).toEqual(['挑战', false])
  tap(part(1, 'battleBtn'))
  tap(lineUp.uiView.btnOneKey)
  tap(lineUp.uiView.btnBattle)
  expect([battleMan.funcId, isFighting(), textOf(battleMan.uiView)]).toEqual([1080, true, expect.stringContaining('玲珑塔1层')])
  // btnReturn on the victory screen goes straight on to the next floor without asking for a
  // line-up: after floor 1 is won, the fight for floor 2 is already running.
  for (const floor of [1, 2]) {
    finish()
    expect([victory.isOpen, TowerData.getPassLevel(), isFighting()]).toEqual([true, floor, false])
    tap(victory.uiView.btnReturn)
    expect([battleMan.isOpen, battleMan.play?.origin.story?.combat]).toEqual([true, floor + 1])
  }
  // Floor 3 is won as well, but btnSure leaves. So floor 4 has the button now, and that of floor 3
  // offers a sweep.
  finish()
  tap(victory.uiView.btnSure)
  expect([battleMan.isOpen, floors.isOpen, part(4, 'battleBtn').visible, textOf(part(3, 'battleBtn'))]).toEqual([false, true, true, '扫荡'])
  tap(part(3, 'battleBtn'))
  expect(comRwdMan.isOpen).toBe(true)
  comRwdMan.closeUI()
  // The label has to change after the first sweep of the day, so the row must be drawn anew and
  // not just the reward shown.
  expect(textOf(part(3, 'battleBtn'))).toBe('50扫荡')
})

test('the next floor opens as the second row, where the guide can point at its button', () => {
  // With 40 floors cleared the next one is 41, and 42 stands above it as the first row.
  gm('floors', 1080, 40)
  floors.show(0)
  pass(16)
  expect(shownFloors().slice(0, 2)).toEqual(['第42层', '第41层'])
  const { guidBox } = floors.uiView,
    area = areaOf(guidBox, '')
  // The guide's box hangs outside the button and only lies over it, so its place has to be
  // compared on the stage. A difference of less than 12 pixels is let pass.
  expect([isWithinReach(guidBox, area), part(41, 'battleBtn').contains(guidBox.parent!)]).toEqual([true, false])
  const at = part(41, 'battleBtn').localToStage(0, 0)
  expect(Math.abs(at.y - area.y)).toBeLessThan(12)
})

test('a lost fight leads back to its tower, over the city', () => {
  // Floor 220 is more than this line-up can beat, so the fight is lost.
  gm('floors', 1080, 219)
  floors.show(0)
  pass(16)
  // A loss leaves floor 220 as the next one, so the same fight serves for both buttons.
  for (const [button, back] of [
    ['btnReturn', true],
    ['btnSure', true],
  ] as const) {
    tap(part(220, 'battleBtn'))
    tap(lineUp.uiView.btnBattle)
    finish()
    expect(textOf(defeat.uiView)).toContain('当前战斗：玲珑塔')
    tap(defeat.uiView[button])
    pass(16)
    expect([floors.isOpen, battleMan.isOpen]).toEqual([back, false])
  }
})

test('a fight that is left while the connection is away waits for its result', () => {
  // Back to an untouched tower, since an earlier test left 219 floors cleared.
  gm('floors', 1080, 0)
  floors.show(0)
  pass(16)
  tap(part(1, 'battleBtn'))
  tap(lineUp.uiView.btnBattle)
  // The cast opens private members: the socket is swapped, and frames can be handed in as if they
  // had arrived.
  const client = NetClient.getIns() as unknown as { socket: object; receive(frame: Uint8Array): void },
    { socket } = client
  // A readyState of 3 means closed for a WebSocket, and send swallows whatever still goes out.
  client.socket = { readyState: 3, send() {} }
  battleMan.skip()
  pass(15_000)
  // After 15 seconds without an answer the fight is still on the screen, neither won nor dropped.
  expect([battleMan.isOpen, victory.isOpen]).toEqual([true, false])
  client.socket = socket
  // The socket has to be back before this command, because the result is fetched in answer to it.
  LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
  pass(16)
  expect([victory.isOpen, TowerData.getPassLevel()]).toEqual([true, 1])
  tap(victory.uiView.btnSure)

  tap(part(2, 'battleBtn'))
  tap(lineUp.uiView.btnBattle)
  // the server has nothing to say
  client.socket = { readyState: 1, send: () => client.receive(DONE) }
  // Now the connection is open but answers with DONE and no result. Within 16 seconds the wait has
  // to end, and both the fight and the swords are gone without a victory.
  battleMan.skip()
  pass(16_000)
  pass(16)
  client.socket = socket
  expect([battleMan.isOpen, isFighting()]).toEqual([false, false])
})

test('the hub: stage before weekday, and every tower at weekends', () => {
  const boxes = () => [0, 1, 2, 3, 4].map(i => textOf(hub.uiView[`race${i as 0}Box`]))
  hub.openUI()
  gm('stage', 5)
  pass(16)
  // Stage 5 is below the 10 that this tower asks for, and closedBy looks at the stage before the
  // day.
  expect(boxes()[0]).toBe('主线剧情10层开启 人族塔')
  // the world begins on a Monday
  gm('stage', 80)
  gm('floors', 1031, 7)
  pass(16)
  // On Monday, day 1, the first and fourth tower are open. The second lists 2 and 5, to which
  // closedBy adds 6 and 7, so it is closed by day; the last is closed because stage 80 is below
  // 90.
  expect(boxes()).toEqual(['人族塔 第7层', '周2/5/6/7开启 仙族塔', '周3/6/7开启 妖族塔', '神族塔 第0层', '主线剧情90层开启 魔族塔'])
  tap(hub.uiView.race1Box)
  expect(notice.mock.lastCall).toEqual(['只有周2/5/6/7开启'])
  // its floors may still be open from before midnight
  gm('floors', 1032, 3)
  // Sent past the buttons, so that the refusal has to come from the server.
  LogicModule.sendMsg(RaceTowerMsg.BATTLE_REQ, { type: 1, combatNum: 3, mop: true })
  expect([notice.mock.lastCall, comRwdMan.isOpen]).toEqual([['只有周2/5/6/7开启'], false])
  // Five days after Monday is Saturday, day 6, which closedBy adds for every tower. Just the one
  // that waits for stage 90 stays shut.
  for (let day = 0; day < 5; day++) gm('day')
  pass(16)
  expect(boxes().filter(text => text.includes('开启'))).toEqual(['主线剧情90层开启 魔族塔'])
})

test('a camp tower asks for heroes of its camp, and so many floors a day', () => {
  gm('stage', 100)
  gm('floors', 1031, 10)
  floors.show(1)
  pass(16)
  tap(part(11, 'battleBtn'))
  expect(textOf(lineUp.uiView)).toContain('至少上阵2人族英雄')
  lineUp.closeUI()
  // one is enough for the tenth floor, but not for the next
  gm('floors', 1031, 9)
  // One hero of camp 1 and one from elsewhere with more than nine stars: strong enough to win, yet
  // just one of them counts for the camp.
  const heroes = GameData.getIns().bag.hero.list,
    team = [heroes.find(({ baseTpl }) => baseTpl.camp === 1)!, heroes.find(({ baseTpl }) => baseTpl.camp !== 1 && baseTpl.star > 9)!]
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, {
    funcId: 1031,
    tid: 1,
    grids: team.map(({ idHex }, i) => ({ _idHex: idHex!, pos: i + 1 })),
  })
  pass(16)
  tap(part(10, 'battleBtn'))
  tap(lineUp.uiView.btnBattle)
  finish()
  // The win has to reach the ranking of this tower with its value and a fresh time, less than a
  // second old.
  const { my } = climbers(player, 100, 1)
  expect([my?.value, now() - my!.time! < 1000]).toEqual([10, true])
  tap(victory.uiView.btnReturn)
  // Floor 11 needs two heroes of the camp, so going on is refused. One of the day's ten floors is
  // used, which leaves 9.
  expect([notice.mock.lastCall, battleMan.isOpen, TowerData.getCanPassedNum()]).toEqual([['至少需要上阵2个种族英雄才能开打'], false, 9])
  // This message is made up, so the client alone believes that ten floors are done today. It has
  // to refuse before the line-up opens.
  LogicModule.exeMsg(RaceTowerMsg.DATA_REC, { data: { passed: [10, 0, 0, 0, 0], passedToday: 10 } })
  pass(16)
  tap(part(11, 'battleBtn'))
  expect([notice.mock.lastCall, lineUp.isOpen]).toEqual([['每天最多只能通关10关'], false])
})

test('milestones: taken from the first one on, and the dots go out', () => {
  // A plain object stands in for the sprite of a dot. It is read right after regDot, so
  // registering must set visible at once.
  const dot = () => {
    const probe = { visible: false } as never
    RedDotMan.regDot(DotId.TOWER_TG_RWD, probe)
    return (probe as { visible: boolean }).visible
  }
  // Twelve floors reach the milestones at 5 and 10 but not the one at 20.
  gm('floors', 1080, 12)
  floors.show(0)
  pass(16)
  expect([dot(), floors.uiView.dotRwd.visible]).toEqual([true, true])
  tap(floors.uiView.btnRwd)
  const { listCell } = TowerTGRwdMan.getIns().uiView
  // The second turn looks in cell 1, so a claimed milestone has to keep its place and not sink to
  // the end.
  for (const [i, text] of ['通关5关 5/5', '通关10关 10/10'].entries()) {
    expect(textOf(listCell.getCell(i)!)).toContain(text)
    tap(listCell.getCell(i)!.getChildByName('btnGet')!)
    comRwdMan.closeUI()
    pass(16)
  }
  expect([dot(), floors.uiView.dotRwd.visible, textOf(listCell.getCell(2)!)]).toEqual([
    false,
    false,
    expect.stringContaining('通关20关 12/20'),
  ])
})

test('the detail of a floor: what the first clear brings, then what sweeps bring; only its own records show', () => {
  gm('floors', 1080, 11)
  floors.show(0)
  pass(16)
  tap(part(12, 'levelInfo'))
  const { labFast, btnBattle, btnSweep, listRwd } = detail.uiView
  // Reads three things: whether the floor can be fought, whether it can be swept, and how many
  // rewards belong to the first clear.
  const look = () => [btnBattle.visible, btnSweep.visible, listRwd.array!.filter(({ first }) => first).length]
  expect(look()).toEqual([true, false, 1])
  // What stands there until the records of this floor arrive.
  const holder = labFast.text
  // A late answer about floor 13 must not show while floor 12 is open, so the text stays as it
  // was.
  LogicModule.exeMsg(TowerMsg.RECORD_REC, { recordList: [{ id: 13 }] })
  pass(16)
  expect([holder.length > 1, labFast.text]).toEqual([true, holder])
  // An empty list is an answer too: nobody holds a record on this floor.
  LogicModule.exeMsg(TowerMsg.RECORD_REC, { recordList: [] })
  pass(16)
  expect(labFast.text).toBe('虚位以待')
  detail.closeUI()
  tap(part(11, 'levelInfo'))
  // A cleared floor offers both buttons, and its first reward is gone from the list.
  expect(look()).toEqual([true, true, 0])
  detail.closeUI()
  tap(part(13, 'levelInfo'))
  // Floor 13 comes after the next one, so it can be looked at but neither fought nor swept.
  expect(look()).toEqual([false, false, 1])
  LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
})

test("the floors stay where they were scrolled to, though a browser's bar comes and goes", () => {
  const { list } = floors.uiView
  list.scrollTo(9)
  list.height -= 60
  // A row is 362 high, so index 9 lies at 3258, and a list that gets 60 lower has to stay there.
  expect(list.scroller.value).toBe(9 * 362)
})

test('records of a floor are held by anybody on the server', () => {
  // A second player does all the work here; the first one just reads the records.
  const { other, ask } = meetOther(player, '石岳')
  ask(GMMsg.EXECUTE_REQ, { id: 'veteran', params: [] })
  for (const name of ['青岚', '石岳', '弦娘']) ask(GMMsg.EXECUTE_REQ, { id: 'star', params: [name, '13'] })
  // where nobody invented has been
  ask(GMMsg.EXECUTE_REQ, { id: 'floors', params: ['1080', '60'] })
  ask(TowerMsg.BATTLE_REQ, { combatNum: 61, mop: false })
  ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.TOWER, skip: true })
  // Asks for floor 61 alone. Its single winner holds both records, the fastest and the lowest.
  const [{ fast, lowest }] = recordsOf(player, 0, 61, 61)
  expect([fast, lowest].map(record => record?.owner._idHex)).toEqual([other.role._idHex, other.role._idHex])
})

test('the tower from outside: both of its lists move as one, and taps reach the floors below the upper one', () => {
  gm('floors', 1080, 30)
  tower.openUI()
  pass(16)
  // Both lists are searched by the index of one array, so they must hold the floors in the same
  // order.
  const { listTower, listTower1, curPointer } = tower.uiView,
    at = (floor: number) => listTower.array!.findIndex(({ tpl }) => tpl?.id === floor),
    stateOf = (floor: number) => textOf(listTower1.getCell(at(floor))!)
  // With 30 floors cleared, 31 can be entered and 30 swept; the floors on either side say nothing.
  expect([32, 31, 30, 29].map(stateOf)).toEqual(['', '点击进入', '可扫荡', ''])
  expect(curPointer.y - listTower.y).toBe(142)
  tap(listTower.getCell(at(32))!)
  expect([notice.mock.lastCall, detail.isOpen]).toEqual([['关卡尚未开启！'], false])
  tap(listTower.getCell(at(31))!)
  expect(detail.isOpen).toBe(true)
  detail.closeUI()
  // Just one list is scrolled; the other has to follow to the same value.
  listTower1.scrollTo(at(25))
  pass(16)
  expect([listTower.scroller.value, listTower.getCell(at(25))!.y]).toEqual([listTower1.scroller.value, listTower1.getCell(at(25))!.y])
  gm('floors', 1080, 999)
  pass(16)
  // Once the tower is cleared there is no next floor, so the pointer goes and an entry marked top
  // takes its place near the head.
  expect([listTower.array![1], curPointer.visible]).toEqual([{ top: true }, false])
})
