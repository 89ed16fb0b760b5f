/*
 * Plays the maze from its first choice to its last boss, tapping the real screens and sending
 * messages to a sandbox server, then compares the run with what the popups show. One player, one
 * run and the popups' single instances are shared by the tests, so their order matters: the guard
 * test starts from the cells that the choice of difficulty opened. Most steps go from a tap on the
 * map through a popup to the server, whose answers change the run. Cheat commands move the team,
 * wound it or let days pass. In a cell's state 0 lies ahead, 1 can be taken, 2 is taken and 3 was
 * passed by.
 */
import { expect, test, vi } from 'vitest'
import { mazeOf, take } from '../../../sandbox/server/palace/palaceRun'
import { atLevel, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type PalaceCell, PalaceCellType, BattleMsg, PalaceMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { cellsOf, type MapStyle } from '../../ui/palace/map'
import { BattleFailMan } from '../battle/BattleFailMan'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { PositionStore } from '../position/PositionStore'
import type { ProgBar } from '../../uiScript/ProgBar'
import type { GuestEntry } from '../trial/GuestPositionMan'
import { compareBy, heroOrders } from './view/heroOrder'
import { PalaceAidMan } from './view/PalaceAidMan'
import { PalaceBossMan } from './view/PalaceBossMan'
import { PalaceBuffChooseMan } from './view/PalaceBuffChooseMan'
import { PalaceChooseMan } from './view/PalaceChooseMan'
import { PalaceCureMan } from './view/PalaceCureMan'
import { PalaceLifeMan } from './view/PalaceLifeMan'
import { PalacePositionMan } from './view/PalacePositionMan'
import { PalaceShopMan } from './view/PalaceShopMan'
import { PalaceTongGMan } from './view/PalaceTongGMan'

/**
 * The run is read through a function because the manager swaps the whole object when the server
 * sends new data; one kept from before would go stale.
 */
const player = enterWorld(),
  { palaceMan, battleMan, noticeMan, comRwdMan } = Managers,
  { bag, master } = GameData.getIns(),
  boss = PalaceBossMan.getIns(),
  told = vi.spyOn(noticeMan, 'showNotice'),
  run = () => palaceMan.run!,
  statesOf = (...xs: number[]) => xs.map(x => run().cells[x].state),
  next = (type?: number) => run().cells.find(cell => cell.state === 1 && (!type || cell.type === type))!
atLevel(50)

/** Taps a cell on the map. */
function tapCell({ x }: PalaceCell) {
  // The floor puts its map into this box when it is first drawn, so the screen must have been
  // drawn in the run's present style.
  const [map] = palaceMan.uiView[`mapContent${run().style as MapStyle}`].children
  // Longer than the figure's hop (420 ms) and the scrolling of the map (500 ms), so the tap meets
  // a map at rest.
  pass(600)
  // Only x of the given cell counts: the listener looks the cell up in the run again, so an
  // outdated cell still leads to the present one.
  tap(map.getChildByName<Sprite>(`${cellsOf(run().style as MapStyle)[x].name}EventBox`)!)
}
/** Fights for a cell, from its popup to the closed result. */
function fight(cell: PalaceCell, meanwhile = () => {}): boolean {
  tapCell(cell)
  tap(boss.uiView.kaizhanBtn)
  expect([boss.isOpen, battleMan.funcId]).toEqual([false, FuncId.MAZE])
  // Runs after the fight has begun and before its result is asked for.
  meanwhile()
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.MAZE, skip: true })
  // Whatever does not open the victory screen counts as lost.
  const won = BattleVictoryMan.getIns().isOpen
  if (won) BattleVictoryMan.getIns().closeUI()
  else BattleFailMan.getIns().closeUI()
  pass(16)
  return won
}
/** Chooses the first talisman, when it has been read. */
function chooseTalisman() {
  const card = PalaceBuffChooseMan.getIns().uiView.list.getCell(0)!.getChildByName('ContentBox')!,
    button = card.getChildByName('btnImg')!
  // the last taps on the result of the fight, and a look at the card
  tap(button)
  // The tap before this wait must have no effect, and the one on the card after it only looks.
  pass(700)
  tap(card)
  pass(600)
  // Holds only while the run has no talisman yet, so this helper suits the first choice of a run.
  expect(run().fuZhao).toEqual([])
  tap(button)
  pass(600)
}
/** Brings the team before a cell of a type that lies on the next row. */
function reach(type: number): PalaceCell {
  for (let i = 0; i < 200; i++) {
    // Nine rows of each of the three floors in turn: i = 20 gives floor 3, row 2, and i = 27
    // starts again at floor 1, row 0. The run stays where the search ended, so callers find floor
    // and position changed.
    gm('maze', 1 + (Math.floor(i / 9) % 3), i % 9)
    if (next(type)) return next(type)
  }
  throw new Error(`no cell of type ${type}`)
}

test('a run begins with the choice of its difficulty, which no tap beside it closes', () => {
  palaceMan.openUI()
  pass(16)
  expect([textOf(palaceMan.uiView.labTitle), statesOf(0, 1, 2, 3)]).toEqual(['天界迷宫·一层', [1, 0, 0, 0]])
  tapCell(run().cells[1])
  expect(told.mock.lastCall).toEqual(['尚未到达'])
  tapCell(run().cells[0])
  const choose = PalaceChooseMan.getIns()
  // A tap beside the panel, which would close an ordinary popup.
  tap(choose.uiView, 0, 560)
  expect(choose.isOpen).toBe(true)
  tap(choose.uiView.hardBtn)
  // The entrance is taken by the choice itself, and both cells of the next row open.
  expect([choose.isOpen, run().difficulty, statesOf(0, 1, 2, 3)]).toEqual([false, 2, [2, 1, 1, 0]])
})

// Rows of two and three cells alternate after the entrance: 1–2, 3–5, 6–7. A cell in a row of two
// leads to two of the three beyond; the edge of a row of three leads to one, its middle to two.
// Cell 23 is the last and leads nowhere.
test.each([
  [0, '1 2'],
  [1, '3 4'],
  [2, '4 5'],
  [3, '6'],
  [4, '6 7'],
  [5, '7'],
  [7, '9 10'],
  [18, '21'],
  [19, '21 22'],
  [21, '23'],
  [23, ''],
])('from cell %i the way goes on to %s', (x, next) => {
  // A clone, since the later tests go on with the server's own run.
  const { difficulty, strength, ...floor } = structuredClone(mazeOf(player.role))
  // With all states cleared, each 1 found afterwards was set by this one step.
  for (const cell of floor.cells) cell.state = 0
  take({ difficulty, strength, ...floor }, floor.cells[x])
  expect(floor.cells.flatMap(cell => (cell.state === 1 ? [cell.x] : [])).join(' ')).toBe(next)
})

test('a guard is worn down in two fights, and leaves a talisman; the others of his row are passed by', () => {
  const weakest = bag.hero.list.reduce((weak, hero) => (hero.level < weak.level ? hero : weak)),
    cell = next()
  // The weakest hero stands alone, so that the first fight is lost and the guard keeps his wounds
  // for the second.
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.MAZE, tid: 1, grids: [{ _idHex: weakest.idHex!, pos: 1 }] })
  // coming back heals no wounds, even in the midst of a fight
  const comeBack = () => {
    player.leave()
    player.enter()
    // The wounds are already in the run although no result has been asked for: the hero has
    // fallen, and the state of five foes is kept.
    expect([run().hp[weakest.idHex!], Object.keys(run().cells[cell.x].foes!).length]).toEqual([0, 5])
  }
  expect(fight(cell, comeBack)).toBe(false)

  tapCell(cell)
  tap(boss.uiView.kaizhanBtn)
  // The only hero in the line-up has fallen, so the popup stays open and no fight begins.
  expect([boss.isOpen, told.mock.lastCall]).toEqual([true, ['至少需要上阵一个英雄']])
  tap(boss.uiView.buzhengBtn)
  const panel = PalacePositionMan.getIns()
  expect(panel.uiView.btnBattle.label).toBe('保存布阵')
  tap(panel.uiView.btnOneKey)
  tap(panel.uiView.btnBattle)
  expect([panel.isOpen, PositionStore.getHeroIdHexArr(FuncId.MAZE).length]).toEqual([false, 5])
  boss.closeUI()
  const { p4 } = master.wallet
  expect(fight(cell)).toBe(true)
  // Victory alone does not take the cell: both cells of the row stay at 1 until a talisman is
  // chosen.
  expect([master.wallet.p4 - p4, run().cells[cell.x].offers?.length, statesOf(1, 2)]).toEqual([20, 3, [1, 1]])

  // the choice waits, also after a new login
  PalaceBuffChooseMan.getIns().closeUI()
  player.enter()
  // Goes past the screen, to see that the server itself refuses another cell while a choice waits.
  LogicModule.sendMsg(PalaceMsg.PALACE_ACT_REQ, { uiName: 'PalaceBoss', x: 2, y: -1 })
  expect(told.mock.lastCall).toEqual(['请先选择符诏'])
  // Cell 2 has a guard of its own, but while talismans wait a tap on any open cell brings back
  // their choice.
  tapCell(run().cells[2])
  palaceMan.closeUI()
  PalaceBuffChooseMan.getIns().closeUI()
  // Opening the screen shows the waiting choice again, which the next helper needs.
  palaceMan.openUI()
  const [offered] = run().cells[cell.x].offers!
  chooseTalisman()
  // Cell 1 is taken and its neighbour 2 passed by; 3 and 4 open, while 5 can be reached only from
  // 2.
  expect([run().fuZhao, run().at, statesOf(1, 2, 3, 4, 5)]).toEqual([[offered], 1, [2, 3, 1, 1, 0]])
})

test('a chest pays once, however often it is tapped', () => {
  const cell = reach(PalaceCellType.CHEST),
    stars = () => ItemUtil.getNumByItemStr('3:100065:0'),
    before = stars()
  tapCell(cell)
  comRwdMan.closeUI()
  // The same request once more, without the screen: a second payment would double the sum checked
  // below, which is 6 on floor 1 and 10 on floor 3.
  LogicModule.sendMsg(PalaceMsg.PALACE_GET_RWD_REQ, { x: cell.x, index: 0 })
  expect([stars() - before, run().at]).toEqual([2 * (2 + run().level), cell.x])
})

test('whoever has taken a chest beside the guard before the fight came is not held by what the guard would have left', () => {
  let chest: PalaceCell
  do chest = reach(PalaceCellType.CHEST)
  while (!next(PalaceCellType.GUARD))
  const { x } = next(PalaceCellType.GUARD)
  // Changes the server's live run, not a copy, so that the guard is weak enough for a sure
  // victory.
  mazeOf(player.role).cells[x].power = 1
  LogicModule.sendMsg(PalaceMsg.PALACE_ACT_REQ, { uiName: 'PalaceBoss', x, y: -1 })
  // The chest is taken between the start of the fight and its result, which moves the team away
  // from the guard's row.
  LogicModule.sendMsg(PalaceMsg.PALACE_GET_RWD_REQ, { x: chest.x, index: 0 })
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.MAZE, skip: true })
  // The victory still counts, but the team stays at the chest. Offers left on the guard's cell
  // would make every later tap on an open cell show them.
  expect([BattleVictoryMan.getIns().isOpen, run().at, run().cells[x].offers]).toEqual([true, chest.x, undefined])
  BattleVictoryMan.getIns().closeUI()
  comRwdMan.closeUI()
  pass(16)
})

test('a hired hero stands in list, line-up and fight', () => {
  const cell = reach(PalaceCellType.AID)
  tapCell(cell)
  const { listAidMe } = PalaceAidMan.getIns().uiView,
    [{ heroData, cp }] = listAidMe.array!
  expect([listAidMe.array!.length, cp > 0]).toEqual([4, true])
  tap(listAidMe.getCell(0)!.getChildByName('btnSelect')!)
  expect([PalaceAidMan.getIns().isOpen, run().heros.map(({ _idHex }) => _idHex), run().at]).toEqual([false, [heroData.idHex], cell.x])
  // This order puts hired heroes first, so he is at index 0.
  expect(palaceMan.heroes('stone')[0]).toMatchObject({ hire: 1, heroData: { idHex: heroData.idHex } })
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.MAZE, tid: 1, grids: [{ _idHex: heroData.idHex!, pos: 1 }] })
  expect(PositionStore.getHeroIdHexArr(FuncId.MAZE)).toEqual([heroData.idHex])
  fight(reach(PalaceCellType.GUARD))
  PalaceBuffChooseMan.getIns().closeUI()
  expect(battleMan.isOpen).toBe(false)
  // The path is an array so that the id is taken as one key. An entry for him shows that the fight
  // has recorded his health.
  expect(run().hp).toHaveProperty([heroData.idHex!])
})

test('a stone heals all; a spring heals who stands, a temple brings somebody back, and both ask first where they help nobody', () => {
  // The question is answered with yes at once, until a later step replaces the answer.
  const cure = PalaceCureMan.getIns(),
    life = PalaceLifeMan.getIns(),
    asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation((_question, sure) => (sure as (sure: boolean) => void)(true))
  // The number is the health left in percent: 0 fells the whole team, 50 leaves half.
  gm('wounds', 0)
  gm('gain', '3:100045:1')
  comRwdMan.closeUI()
  tap(palaceMan.uiView.btnLife)
  tap(life.uiView.clickToUse)
  // Unhurt heroes have no entry, so a healed team is an empty record.
  expect([life.isOpen, run().hp, run().rage]).toEqual([false, {}, true])
  // a question from the last run heals nobody in this one
  asked.mockImplementation((_question, sure) => {
    life.closeUI()
    ;(sure as (sure: boolean) => void)(true)
  })
  const heal = vi.spyOn(palaceMan, 'reqUseNvWaShi')
  tap(palaceMan.uiView.btnLife)
  tap(life.uiView.clickToUse)
  expect(heal).not.toHaveBeenCalled()
  asked.mockImplementation(() => {})

  gm('wounds', 50)
  tapCell(reach(PalaceCellType.SPRING))
  tap(cure.uiView.btnFuHuo)
  // The set folds equal values into one: each hero has gone from 0.5 to 0.8.
  expect([cure.isOpen, new Set(Object.values(run().hp))]).toEqual([false, new Set([0.8])])

  tapCell(reach(PalaceCellType.TEMPLE))
  tap(cure.uiView.btnFuHuo)
  // Nobody has fallen at half health, so the temple asks first; without an answer the popup stays
  // and the cell is not used up.
  expect([cure.isOpen, asked.mock.lastCall?.[0]]).toEqual([true, '当前没有阵亡英雄，使用复活神殿将不会有效果，是否继续？'])
  cure.closeUI()
  asked.mockRestore()
  gm('wounds', 0)
  tapCell(next(PalaceCellType.TEMPLE))
  tap(cure.uiView.btnFuHuo)
  // Dropping the zeros leaves exactly one hero, back with 0.7, while the others remain fallen.
  expect(Object.values(run().hp).filter(Boolean)).toEqual([0.7])
})

// The two values of asks stand for spring and temple. A spring helps only who is hurt but
// standing, a temple only the fallen: at 0.4 the spring acts at once and the temple asks.
test.each([
  { hp: undefined, bar: 1, isFallen: false, asks: [true, true] },
  { hp: 0, bar: 0, isFallen: true, asks: [true, false] },
  { hp: 0.4, bar: 0.4, isFallen: false, asks: [false, true] },
  { hp: 1, bar: 1, isFallen: false, asks: [true, true] },
])('who has $hp of his health', ({ hp, bar, isFallen, asks }) => {
  const cure = PalaceCureMan.getIns(),
    [{ heroData }] = palaceMan.heroes('spring'),
    asked = vi.spyOn(MsgBoxMan, 'show').mockImplementation(() => {}),
    act = vi.spyOn(palaceMan, 'callAction').mockImplementation(() => {})
  // Handed to the client as if the server had sent it. It replaces the whole record, so nobody but
  // this hero can be hurt.
  LogicModule.exeMsg(PalaceMsg.PALACE_TO_HERO_STATE_REC, { hp: hp === undefined ? {} : { [heroData.idHex!]: hp }, rage: false })
  for (const [i, type] of [PalaceCellType.SPRING, PalaceCellType.TEMPLE].entries()) {
    cure.show(1, { ...run().cells[0], type })
    const cell = cure.uiView.list.getCell(0)!
    expect([cell.getChildByName<ProgBar>('progHP')!.value, cell.getChildByName('imgDead')!.visible]).toEqual([bar, isFallen])
    tap(cure.uiView.btnFuHuo)
    // Either the question or the action, never both; as the mocked question gives no answer, no
    // action can follow it.
    expect([asked.mock.calls.length, act.mock.calls.length]).toEqual(asks[i] ? [1, 0] : [0, 1])
    cure.closeUI()
    // Forgets the calls but keeps the mocked behaviour for the second popup.
    for (const spy of [asked, act]) spy.mockClear()
  }
  for (const spy of [asked, act]) spy.mockRestore()
})

test('the market sells each thing once, and is left by a button', () => {
  const cell = reach(PalaceCellType.SHOP),
    shop = PalaceShopMan.getIns()
  gm('gain', '0:14:2000')
  comRwdMan.closeUI()
  tapCell(cell)
  const { itemList, giveUpBtn } = shop.uiView,
    soldOut = () => itemList.array!.map(({ sold }) => sold)
  for (let i = 0; i < 2; i++) {
    tap(itemList.getCell(0)!.getChildByName('btnBuy')!)
    comRwdMan.closeUI()
    pass(16)
  }
  // The first round buys the thing, the second only brings the notice, and the other three stay
  // for sale.
  expect([soldOut(), told.mock.lastCall]).toEqual([[true, false, false, false], ['该商品已售罄']])
  tap(giveUpBtn)
  expect([shop.isOpen, run().at]).toEqual([false, cell.x])
})

test('the next floor begins, and the last boss ends the run', () => {
  // Row 10 holds only cell 23, the boss, so the floor counts as cleared and the button to the next
  // one shows. Row 9 on floor 3, further down, leaves just the last fight.
  gm('maze', 2, 10)
  pass(16)
  tap(palaceMan.uiView.btnNext)
  pass(16)
  expect([textOf(palaceMan.uiView.labTitle), statesOf(0, 1, 2, 3), run().style]).toEqual(['天界迷宫·三层', [2, 1, 1, 0], 3])
  gm('maze', 3, 9)
  const best = PositionStore.getOnekeyHero(1, palaceMan.heroes('stone'))
  LogicModule.sendMsg(BattleMsg.POSITION_SET_REQ, { funcId: FuncId.MAZE, tid: 1, grids: best })
  const { p1 } = master.wallet,
    stones = bag.prop.getNum(100045)
  // The team is healed before each try while the boss keeps his wounds, so repeated fights wear
  // him down. Twenty tries bound the loop should he never fall.
  for (let tries = 0; tries < 20 && !run().over; tries++) {
    gm('wounds', 100)
    fight(next())
  }
  expect([run().over, run().fuZhao, run().at, PalaceTongGMan.getIns().isOpen]).toEqual([true, [], 23, true])
  PalaceTongGMan.getIns().closeUI()
  pass(16)
  // The sum of the run is only shown, not paid again: the wallet reads as it did before the
  // fights.
  expect([comRwdMan.isOpen, master.wallet.p1]).toEqual([true, p1])
  comRwdMan.closeUI()
  expect(palaceMan.uiView.boxOver.visible).toBe(true)

  // whoever left in the last fight hears of it when he comes back
  palaceMan.closeUI()
  // Comes while the screen is closed; the manager keeps the sum until the next drawing shows it.
  LogicModule.exeMsg(PalaceMsg.PALACE_TOTOTAL_REWARD_REC, { items: '0:1:300' })
  palaceMan.openUI()
  pass(16)
  expect(PalaceTongGMan.getIns().isOpen).toBe(true)
  PalaceTongGMan.getIns().closeUI()
  pass(16)
  comRwdMan.closeUI()

  // a stone would help nobody now
  gm('gain', '3:100045:1')
  comRwdMan.closeUI()
  LogicModule.sendMsg(PalaceMsg.PALACE_USE_FHS_REQ)
  // The stone just gained is still there, so the refused request has cost nothing.
  expect([bag.prop.getNum(100045), told.mock.lastCall]).toEqual([stones + 1, ['本次历险已完成']])

  // three days later everything begins anew at the foot of the map, and what is open of the old run closes
  const { scroller } = palaceMan.uiView.mapGrid,
    top = scroller.value
  PalaceLifeMan.getIns().openUI()
  for (let day = 0; day < 3; day++) gm('day')
  expect([run().over, run().difficulty, run().heros, PalaceLifeMan.getIns().isOpen]).toEqual([false, 0, [], false])
  // The boss stands at the top of the map and the entrance at its foot, so a new run scrolls far
  // down.
  expect(scroller.value).toBeGreaterThan(top + 1000)

  // whoever is in the last fight then gets what it brings, and the new run stays as it is
  gm('maze', 3, 9)
  const { x } = next(),
    { m1 } = master.wallet
  mazeOf(player.role).cells[x].power = 1
  LogicModule.sendMsg(PalaceMsg.PALACE_ACT_REQ, { uiName: 'PalaceBoss', x, y: -1 })
  // The run is replaced between the start of the fight and its result.
  for (let day = 0; day < 3; day++) gm('day')
  LogicModule.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: FuncId.MAZE, skip: true })
  BattleVictoryMan.getIns().closeUI()
  pass(16)
  expect([master.wallet.m1 - m1, PalaceTongGMan.getIns().isOpen]).toEqual([300, true])
  // The late victory pays and shows its sum, yet the new run still waits at its entrance for a
  // difficulty.
  expect([run().over, run().level, run().difficulty, statesOf(0, 1)]).toEqual([false, 1, 0, [1, 0]])
})

test('the fallen stand first where a stone is used; at a spring only among heroes of as many stars', () => {
  const hero = (name: string, star: number, hpExtend?: number, hire: 0 | 1 = 0) =>
    ({ name, hire, hpExtend, heroData: { level: 1, baseTpl: { star, camp: 1, job: 1, id: 1 } } }) as unknown as GuestEntry & {
      name: string
    }
  // Health left out means unhurt and 0 means fallen. The hero with the most stars comes last here,
  // so that an unsorted list cannot pass.
  const heroes = [hero('whole', 5), hero('hurt', 5, 0.4), hero('fallen', 4, 0), hero('guest', 3, 1, 1), hero('best', 6, 1)],
    sorted = (order: keyof typeof heroOrders) =>
      heroes.toSorted(compareBy(heroOrders[order])).map(entry => (entry as { name: string } & GuestEntry).name)
  // The fallen hero of four stars comes before the one of six here; at the spring, stars count
  // first and he drops behind those of five.
  expect(sorted('stone')).toEqual(['guest', 'fallen', 'best', 'whole', 'hurt'])
  expect(sorted('spring')).toEqual(['guest', 'best', 'whole', 'hurt', 'fallen'])
})
