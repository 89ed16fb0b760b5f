/*
 * Lets a simulated player tap about at random and stops at the first thing that goes wrong. Each
 * step may jump to some action, taps the least tapped of twelve random places, lets time pass, and
 * then looks through errors, unanswered requests, notices and the texts on the screens. Client and
 * server run in this one process, so at the end the goods and heroes on both sides can be compared
 * directly. The random numbers come from one seeded sequence, which makes a walk repeatable.
 */
import { expect, test, vi } from 'vitest'
import { fighter } from '../sandbox/server/battle/fighter'
import { itemsOf } from '../sandbox/server/bag/bag'
import { guildsOf } from '../sandbox/server/guild/guilds'
import { people } from '../sandbox/server/invented'
import { type Sprite, stage } from '../src/engine'
import { BaseMan } from '../src/frame/BaseMan'
import { GameData } from '../src/frame/GameData'
import { LogicModule } from '../src/frame/LogicModule'
import { Screens } from '../src/frame/Screens'
import { actions, GameAction } from '../src/play/action/GameAction'
import { HeroUtil } from '../src/play/hero/HeroUtil'
import { type Body, GMMsg, type HeroRecord, ItemType, SystemMsg } from '../src/protocol'
import { tapAt, textOf } from '../src/workbench/hand'
import { answerLate, backToCity, enterWorld, pass, unanswered } from './world'

const { TAPS = 1000, SEED = 1 } = process.env,
  /** Ms that answers take: whoever waits taps once more. */
  late = Number(process.env.LATE ?? 0),
  /** Taps after which the player goes somewhere else. */
  STAY = 30
let seed = Number(SEED)
/**
 * The product stays far below 2^53, so it is exact. From seed 1 the next is 48271, which gives
 * about 0.0000225. Results lie between 0 and 1 without reaching either, so `pick` stays inside its
 * list. SEED must not be 0: the sequence would never leave it.
 */
const random = () => (seed = (seed * 48271) % 0x7fffffff) / 0x7fffffff
const pick = <T>(list: T[]) => list[Math.floor(random() * list.length)]

/**
 * A node keeps the name it was first found under, so its taps go on being counted together. The
 * map is weak and does not hold on to nodes of screens that are gone.
 */
const names = new WeakMap<Sprite, string>()
/** A button by its screen and field, anything else by its class. */
function nameOf(node: Sprite): string {
  let name = names.get(node)
  if (!name) names.set(node, (name = findName(node)))
  return name
}

function findName(node: Sprite): string {
  for (const { uiClass, uiView } of Screens.open.filter(screen => screen instanceof BaseMan)) {
    // `parent` is left out because it leads up and out of the view: what contains a screen is not
    // one of its fields.
    const field = Object.entries(uiView).find(([name, value]) => value === node && name !== 'parent')
    if (field) return `${uiClass}.${field[0]}`
  }
  return `${node.parent?.constructor.name}/${node.constructor.name}`
}

test('whoever taps about breaks nothing, and owns on the server what he sees', () => {
  const trail: string[] = [],
    faults: string[] = [],
    taps = new Map<string, number>(),
    fault = (what: string) => void faults.push(`${what}\nafter ${trail.slice(-6).join(' > ')}`)
  // Errors in callbacks become faults with the last six steps of the trail, and no longer reach
  // the collector in `thrown.ts`.
  vi.stubGlobal('reportError', (error: Error) => fault(error.stack!))
  vi.spyOn(console, 'error').mockImplementation((...told) => {
    // the card of a player who is still to come
    if (!late || !told.includes('打开人物详情界面没有拿到人物数据')) fault(told.join(' '))
  })
  // Client and server draw from the same sequence as the taps. One more call to `Math.random`
  // anywhere therefore changes the rest of the walk.
  vi.spyOn(Math, 'random').mockImplementation(random)
  // whoever shows a name has to bear these too
  for (const [i, name] of ['<b>甲', '&lt;乙', '{@*}丙', `"丁'>`, '<a 1>', 'WWWWWW'].entries()) people[i * 9 + 4].profile.name = name
  // The role is read right after this, so it has to exist by then. That is why answers are made
  // late only further down.
  const player = enterWorld({ isNew: true }),
    { role } = player,
    said = vi.spyOn(player, 'send'),
    { bag } = GameData.getIns(),
    gm = (id: string, ...params: string[]) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })
  Object.assign(guildsOf(role.srvCode).list[4], { name: '<b>青莲', info: `<a 1>{@*}&lt;"'欢迎<br>来到青莲门#5:9` })
  gm('level', `${1 + Math.floor(random() * 40)}`)

  answerLate(late)
  for (let i = 0; i < Number(TAPS) && !faults.length; i++) {
    // the first steps are those of a newcomer, to whom much is closed; then he gets other heroes, whom no open popup knows
    if (i === Math.floor(Number(TAPS) / 5)) {
      backToCity()
      for (const [id, ...params] of [['veteran'], ['level', '80'], ['all'], ['guildPost', '2']]) gm(id, ...params)
    }
    if (i % STAY === 0) {
      const id = pick(Object.keys(actions))
      trail.push(`action ${id}`)
      GameAction.do(Number(id))
    }
    // what was tapped least is the most interesting
    const [{ name, x, y }] = Array.from({ length: 12 }, () => {
      const [x, y] = [random() * stage.width, random() * stage.height]
      return { name: nameOf(stage.input.find(x, y)), x, y }
    }).sort((a, b) => (taps.get(a.name) ?? 0) - (taps.get(b.name) ?? 0))
    taps.set(name, (taps.get(name) ?? 0) + 1)
    trail.push(name)
    tapAt(x, y)
    // With LATE=300 the second tap comes after 150 ms, before the first is answered. `random` is
    // not called here without LATE, so the same SEED then leads to another walk.
    if (late && random() < 0.3) {
      pass(late / 2)
      tapAt(x, y)
    }
    pass(pick([16, 100, 400, 3000]))
    // what an earlier tap has changed meanwhile needs no word
    for (const request of unanswered.splice(0)) if (!late) fault(`the server says nothing to ${request}`)
    // Taking the calls out leaves each step with its own messages only. A notice ending in 级开放
    // says that something opens at a certain level, so the client has asked too early.
    for (const [id, body] of said.mock.calls.splice(0))
      if (id === SystemMsg.NOTICE_REC && /级开放$/.test((body as Body<'10000.11'>).text))
        fault(`it asks for what is closed: ${JSON.stringify(body)}`)
    // Traces of missing values in any open screen, with up to 20 characters on either side to find
    // the place by.
    const [odd] = Screens.open
      .map(({ uiView }) => /.{0,20}(undefined|NaN|null|\[object|Infinity).{0,20}/.exec(textOf(uiView)))
      .filter(Boolean)
    if (odd) fault(`it says: ${odd[0]}`)
  }

  expect(faults).toEqual([])
  // Requests still on their way get time to arrive, or the two sides would differ for no fault.
  answerLate(0)
  pass(1000)
  // Sorted, since the order of goods may differ between client and server; the heroes below must
  // agree in their order as well.
  const counts = (list: { _idHex?: string; num?: number }[]) => list.map(({ _idHex, num }) => `${_idHex} ${num}`).sort()
  for (const { type, list } of [bag.equip, bag.prop, bag.fragment]) expect(counts(list)).toEqual(counts(itemsOf(role, type)))
  const heroes = itemsOf(role, ItemType.HERO) as HeroRecord[]
  // Each side works out a hero's power with its own code, so this also holds the two calculations
  // together.
  expect(bag.hero.list.map(hero => [hero.idHex, HeroUtil.getCP(hero)])).toEqual(
    heroes.map(hero => [hero._idHex, fighter(hero, role).power]),
  )
})
