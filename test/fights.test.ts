/*
 * Runs the battle code of the sandbox server directly, mostly without a client, and compares what
 * it returns with known numbers. The first tests go through a whole fight: it is started, settled
 * when the client asks for the result, and then found among the replays. The later ones fix
 * `Math.random` and change single attributes or the camp of a hero, so that a difference in the
 * outcome has one cause. Mocks and template rows are shared by the tests of the file, so whoever
 * changes them puts them back.
 */
import { expect, test, vi } from 'vitest'
import { makeFight } from '../sandbox/server/battle/fight'
import { fighter } from '../sandbox/server/battle/fighter'
import { dropFight, rewardOf, startFight, unfinished } from '../sandbox/server/battle/fights'
import { blowOf, careOf, holdOf } from '../sandbox/server/battle/odds'
import { findReplay, keptFights, replay } from '../sandbox/server/battle/replays'
import { hpLeft } from '../sandbox/server/battle/script'
import { monsters, sideOf, troop } from '../sandbox/server/battle/sides'
import { answer } from '../sandbox/server/answer'
import { Player } from '../sandbox/server/Player'
import { enemies, heroNamed, lineUp } from '../sandbox/templates/battle'
import { GameData } from '../src/frame/GameData'
import { HeroUtil } from '../src/play/hero/HeroUtil'
import { BattleResultType, type HeroEntry, type HeroRecord, MailMsg, BattleMsg } from '../src/protocol'
import { FuncId } from '../src/protocol/FuncId'
import { enterWorld } from './world'

const FUNC = FuncId.TOWER,
  weak = enemies(FUNC, 900, { power: 2000, count: 1 }),
  strong = enemies(FUNC, 901, { power: 500000 })

/** The same player over another connection. */
const comeBack = ({ store, account, role }: Player) => Object.assign(new Player({ send() {} } as never, store, account, 's1'), { role })

test('the server reckons the power of a hero as the client does, whatever it wears', () => {
  const { role } = enterWorld(),
    heroes = GameData.getIns().bag.hero.list
  // An empty list would make the comparison below pass without comparing anything.
  expect(heroes.length).toBeGreaterThan(10)
  expect(heroes.map(({ origin }) => fighter(origin as HeroRecord, role).power)).toEqual(heroes.map(hero => HeroUtil.getCP(hero)))
})

test('a fight is settled once, told once a connection, and can be watched again', () => {
  // Stands for what a feature does once a fight is over; the message it returns is what `ask`
  // looks for among all that is sent.
  const player = enterWorld(),
    end = vi.fn((player: Player, { won }: { won: boolean }) => {
      rewardOf(player, '0:1:5#0:1:5')
      return [MailMsg.DELETE_REC, { _idHexList: [String(won)] }] as [typeof MailMsg.DELETE_REC, { _idHexList: string[] }]
    }),
    ask = (player: Player) => {
      // Spying on the same player again gives back the same spy with its earlier calls, so they
      // are cleared; otherwise the second question would seem to be answered too.
      const send = vi.spyOn(player, 'send').mockClear()
      answer(player, BattleMsg.BATTLE_RESULT_REQ, { funcId: FUNC, skip: false })
      return send.mock.calls.filter(([id]) => id === MailMsg.DELETE_REC).map(([, body]) => body)
    }
  startFight(player, { funcId: FUNC, combat: 3, foe: monsters(strong, { name: '强敌' }) }, end)
  // A second start for the same FUNC takes the place of the first: the play below has combat 4,
  // and `end` is called once for both.
  startFight(player, { funcId: FUNC, combat: 4, foe: monsters(weak, { name: '弱敌' }) }, end)
  const play = unfinished(player.role, FUNC)!
  expect(play).toMatchObject({ story: { funcId: FUNC, combat: 4 }, winner: 1, a: { ms: { profile: { name: '青岚' } } } })
  // The first question settles the fight. The same connection hears nothing more, while a new
  // connection of the same role is told the result again, without `end` being called again.
  expect([ask(player), ask(player), ask(comeBack(player))]).toEqual([[{ _idHexList: ['true'] }], [], [{ _idHexList: ['true'] }]])
  expect(end).toHaveBeenCalledTimes(1)
  expect(unfinished(player.role, FUNC)).toBeUndefined()

  const [{ data }, ...others] = keptFights(player.role, FUNC)
  expect(others).toEqual([])
  expect(findReplay(player.store, data.replayProfile.replayIdHex)).toEqual(JSON.parse(JSON.stringify(play)))
  startFight(player, { funcId: FUNC, combat: 5, foe: monsters(weak, { name: '弱敌' }) }, end)
  // A dropped fight is not settled by a later question, so no message comes.
  dropFight(player.role, FUNC)
  expect(ask(player)).toEqual([])
})

test('sides bring what they have left, what strengthens them, and their formation; who falls has nothing left', () => {
  const { role, store } = enterWorld(),
    own = sideOf(role, FUNC),
    boss = monsters(weak, { name: '首领', health: 1000 }),
    half = { ...own, heros: own.heros.map(hero => ({ ...hero, hp: 0.5 })), boost: { 3: 100 } },
    play = makeFight(half, boss),
    [first] = play.rounds[0].teams[0].heros,
    { raw } = own.heros[0].hero.attr!.total,
    heroes = play.rounds[0].teams.flatMap(({ heros }) => heros),
    speeds = play.rounds[0].actions.flatMap(({ pid }) => heroes.find(hero => hero.pid === pid)?.attr.self?.raw[2] ?? [])
  // With fewer actions the order checked below would say little. `sort` works on a copy, as it
  // would otherwise change the list it is compared with.
  expect(speeds.length).toBeGreaterThan(2)
  expect(speeds).toEqual([...speeds].sort((a, b) => b - a))
  // raw[0] is the health at the start and raw[1] the full health: half of 1001 is 500.5, which
  // becomes 501. A boost of 100 for attribute 3 is a percentage on top, so the value doubles.
  expect(first.attr.self!.raw).toMatchObject({ 0: Math.ceil(Math.round(raw[1]) / 2), 3: Math.round(raw[3] * 2) })
  const [left] = Object.values(hpLeft(play, 'b'))
  // What is left is a share of the full health, not points. The boss lost some of it but less than
  // half, and side 2 wins.
  expect(left).toBeGreaterThan(0.5)
  expect(left).toBeLessThan(1)
  expect(play.winner).toBe(2)

  // `replay` only hands out an id. The fight is made when somebody first looks for it, and later
  // searches get the very same object.
  const make = vi.fn(() => makeFight(troop(lineUp('石岳 青岚'), { name: '甲', level: 200 }), monsters(weak, { name: '乙' }))),
    id = replay(make)
  expect(make).not.toHaveBeenCalled()
  expect(findReplay(store, id)).toMatchObject({ _idHex: id, winner: 1 })
  expect(findReplay(store, id)).toBe(findReplay(store, id))
  // Whoever has fallen is still listed, with 0, instead of being left out.
  expect(hpLeft(findReplay(store, id)!, 'b')).toEqual({ [findReplay(store, id)!.b.hs[0]._idHex]: 0 })
})

test('a blow is harder on a hero whose camp fears that of who strikes', () => {
  // With one fixed draw the blows can differ by camp alone.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  const row = heroNamed('石岳'),
    { camp } = row
  // Changes the camp in the template row itself, because the line-up is read from there, and takes
  // the first change of an attribute that the hero with pid 1 causes.
  const firstBlow = (camp: number) => {
    row.camp = camp
    const { rounds } = makeFight(troop(lineUp('青岚'), { name: '甲', level: 90 }), troop(lineUp('石岳'), { name: '乙', level: 90 })),
      results = rounds[0].actions
        .flatMap(({ pid, targetList = [] }) => (pid === 1 ? targetList : []))
        .flatMap(({ resultList }) => resultList)
    return results.flatMap(result => ('attrValue' in result ? result.attrValue : []))[0]
  }
  const [plain, ...others] = [2, 1, 3, 4, 5].map(firstBlow)
  // The row is shared by the whole file, so it gets its own camp back before anything is expected.
  row.camp = camp
  vi.restoreAllMocks()
  // The first camp tried, 2, is the measure. The others are 1, 3, 4 and 5, and only camp 3 takes
  // more: 138 percent.
  expect(others.map(blow => Math.round((blow / plain) * 100))).toEqual([100, 138, 100, 100])
})

test('what heroes wear counts in blows, in harmful buffs and in healing, within bounds', () => {
  const hero = (raw: Record<number, number>, name = '青岚') => ({ heroTid: heroNamed(name).id, attr: { self: { raw } } }) as HeroEntry,
    [warrior, mage] = ['青岚', '炎魁'],
    tooMuch = 1e6
  const random = vi.spyOn(Math, 'random')
  // Points count in ten-thousandths, and those of the target are taken off: 2000 in 14 against 500
  // in 15 leave 1500, a force of 1.15. A warrior uses the pair 16 and 17, 800 or 1.08, and a mage
  // the pair 18 and 19, 2500 or 1.25. The last two rows show the bounds: even with far too many
  // points a draw of 0.76 is not critical, and the force does not fall below 0.4.
  for (const [by, to, name, chance, crit, force] of [
    [{}, {}, warrior, 0.14, true, 1.5],
    [{}, {}, warrior, 0.15, false, 1],
    [{ 7: 1000 }, {}, warrior, 0.24, true, 1.5],
    [{ 7: 1000 }, { 8: 500 }, warrior, 0.21, false, 1],
    [{ 9: 2500 }, {}, warrior, 0, true, 1.75],
    [{ 14: 2000 }, { 15: 500 }, warrior, 0.9, false, 1.15],
    [{ 5: 400 }, { 6: 1000 }, warrior, 0.9, false, 0.97],
    [{ 16: 1000, 18: 3000 }, { 17: 200, 19: 500 }, warrior, 0.9, false, 1.08],
    [{ 16: 1000, 18: 3000 }, { 17: 200, 19: 500 }, mage, 0.9, false, 1.25],
    [{ 7: tooMuch, 9: tooMuch, 14: tooMuch }, {}, warrior, 0.74, true, 7.5],
    [{ 7: tooMuch }, { 15: tooMuch }, warrior, 0.76, false, 0.4],
  ] as const) {
    random.mockReturnValue(chance)
    const blow = blowOf(hero(by, name), hero(to))
    // The attributes stand on both sides so that a failure shows which row it belongs to.
    expect([by, to, blow.crit, blow.force]).toEqual([by, to, crit, expect.closeTo(force)])
  }
  // 1000 points of control give one draw in ten a third round: 0.05 does, 0.15 does not. Against
  // 3000 of resistance 2000 remain, so 0.15 is resisted and 0.25 holds for the usual two.
  // Resistance has a bound as well, since a draw of 0.75 still holds.
  for (const [control, resistance, chance, rounds] of [
    [0, 0, 0, 2],
    [1000, 0, 0.05, 3],
    [1000, 0, 0.15, 2],
    [1000, 3000, 0.15, 0],
    [1000, 3000, 0.25, 2],
    [0, tooMuch, 0.75, 2],
  ]) {
    random.mockReturnValue(chance)
    expect([control, resistance, holdOf(hero({ 10: control }), hero({ 11: resistance }))]).toEqual([control, resistance, rounds])
  }
  const care = [
    [0, 0],
    [1000, 500],
    [tooMuch, 0],
  ].map(([given, received]) => careOf(hero({ 12: given }), hero({ 13: received })))
  // What is given and what is received add up: 1000 and 500 make 1.15. More than double is not
  // possible.
  expect(care).toEqual([1, 1.15, 2])
  random.mockRestore()
})

test('who resists a harmful buff shows it, and keeps nothing of it', () => {
  const own = troop(lineUp('- 霜见'), { name: '甲', level: 90 }),
    foe = troop(lineUp('石岳'), { name: '乙', level: 90 })
  // 7000 is a share of 0.7, which is above the draw of 0.6 set below, so the buff is resisted.
  foe.heros[0].hero.attr!.total.raw[11] = 7000
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.6),
    { rounds } = makeFight(own, foe, undefined, 2)
  random.mockRestore()
  const results = rounds.flatMap(({ actions }) => actions.flatMap(({ targetList = [] }) => targetList.flatMap(target => target.resultList)))
  // Without the results that change an attribute, the failure has to be the only thing left for
  // pid 11: no buff is added and none ends later.
  expect(results.filter(result => result.pid === 11 && !('attrValue' in result))).toEqual([
    { type: BattleResultType.BUFF_ADD_FAIL, pid: 11, buffTid: 15 },
  ])
})
