/*
 * Tests the check on request bodies, and then the handlers with bodies made at random. For the
 * second part two players with plenty of goods share one store, and one of them sends each request
 * that the features answer, except the GM one. After each request the test looks for exceptions,
 * for impossible amounts and for changes to the other player's goods. One seeded generator feeds
 * both the bodies and Math.random, so a run can be repeated by its SEED.
 */
import { expect, test, vi } from 'vitest'
import type { WebSocket } from 'ws'
import { type ItemRecord, ItemType, walletFields, MailMsg, HeroMsg, MasterMsg, GMMsg } from '../../src/protocol'
import { random } from '../random'
import { answer } from './answer'
import { itemsOf, owned } from './bag/bag'
import { features } from './features'
import { Player } from './Player'
import { isSound, requests } from './requests'
import { type Account, Store } from './Store'

/**
 * More ROUNDS go through the whole list of requests again, and another SEED makes other bodies.
 * Values from the environment are strings, hence the Number calls below.
 */
const { ROUNDS = 1, SEED = 1 } = process.env

test('a request that brings anything but what it should is forged', () => {
  const hero = { heroIdHex: 'a' }
  // A list may be empty, and an optional field may be absent or undefined.
  const sound: [id: string, body?: unknown][] = [
    [MailMsg.MAIL_LIST_REQ],
    [HeroMsg.EQUIP_OFF_REQ, { ...hero, posList: [1, 2] }],
    [HeroMsg.EQUIP_OFF_REQ, { ...hero, posList: [] }],
    [HeroMsg.RUNE_SAVE_REQ, { runeIdHex: 'a' }],
    [HeroMsg.RUNE_SAVE_REQ, { runeIdHex: 'a', ...hero, pos: undefined }],
  ]
  // The name constructor is tried because looking it up on a plain object finds something
  // inherited, which a careless check could take for a match.
  const forged: typeof sound = [
    [MailMsg.MAIL_LIST_REQ, 1],
    [HeroMsg.EQUIP_OFF_REQ],
    [HeroMsg.EQUIP_OFF_REQ, null],
    [HeroMsg.EQUIP_OFF_REQ, hero],
    [HeroMsg.EQUIP_OFF_REQ, { ...hero, posList: 'constructor' }],
    [HeroMsg.EQUIP_OFF_REQ, { ...hero, posList: ['constructor'] }],
    [HeroMsg.EQUIP_OFF_REQ, { ...hero, posList: [[1]] }],
    [HeroMsg.RUNE_SAVE_REQ, { runeIdHex: 'a', pos: 1n }],
    [HeroMsg.RUNE_SAVE_REQ, { runeIdHex: 'a', more: 1 }],
    ...['1', 1.5, NaN, Infinity, 1n, null, true, [1], new Date()].map((level): [string, unknown] => [
      HeroMsg.LEVEL_UP_REQ,
      { _idHex: 'a', level },
    ]),
  ]
  // Filtering for the misjudged cases makes a failure print just those.
  expect(sound.filter(([id, body]) => !isSound(id, body))).toEqual([])
  expect(forged.filter(([id, body]) => isSound(id, body))).toEqual([])
})

test('whoever asks for anything, in any order, breaks nothing and harms nobody', () => {
  // Only Date is faked, and the test never advances it; timers stay real.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 6, 6, 12) })
  const next = random(Number(SEED)),
    pick = <T>(list: readonly T[]) => list[Math.floor(next() * list.length)],
    store = new Store('')
  // From here on an additional draw anywhere shifts all later ones, so the same SEED can lead to
  // other requests after a change in the code.
  vi.spyOn(Math, 'random').mockImplementation(next)
  function join(name: string) {
    // The socket is a stub that swallows every reply, as the test judges by the stored state
    // alone.
    const player = new Player({ send() {} } as unknown as WebSocket, store, { id: name } as Account, 's1')
    answer(player, MasterMsg.CREATE_MASTER_REQ, { name, gender: 0 })
    for (const [id, ...params] of [['veteran'], ['level', '80'], ['all'], ['guildPost', '2']])
      answer(player, GMMsg.EXECUTE_REQ, { id, params })
    return player
  }
  const [player, other] = ['青岚', '赤羽'].map(join),
    goodsOf = ({ role }: Player) => Object.values(ItemType).flatMap(type => (type ? itemsOf(role, type) : [])),
    moneyOf = ({ role }: Player) => Object.keys(walletFields).map(tid => owned(role, ItemType.WEALTH, Number(tid))),
    countsOf = (player: Player) => [...moneyOf(player), ...goodsOf(player).map(({ num }) => num)],
    numbers = [-1, 0, 1, 2, 3, 4, 5, 10, 1000, Number.MAX_SAFE_INTEGER],
    faults: unknown[] = []

  /** Something of the kind of an example: small numbers, and what the player or the other one owns, some of it twice. */
  function like(example: unknown, named: ItemRecord[]): unknown {
    // Lists get 0 to 3 entries, chosen among three things at most, so the same thing often comes
    // twice.
    if (Array.isArray(example)) return Array.from({ length: Math.floor(next() * 4) }, () => like(example[0], named.slice(0, 3)))
    if (typeof example === 'object') return Object.fromEntries(Object.entries(example!).map(([name, value]) => [name, like(value, named)]))
    // In three of ten cases the number is the tid of something owned, otherwise one from the list,
    // which includes -1 and the largest safe integer.
    if (typeof example === 'number') return next() < 0.3 ? pick(named).tid : pick(numbers)
    return typeof example === 'string' ? pick(named)._idHex : next() < 0.5
  }

  const ids = features.flatMap(({ answers = {} }) => Object.keys(answers)).filter(id => id !== GMMsg.EXECUTE_REQ)
  for (let round = 0; round < Number(ROUNDS); round++)
    for (const id of ids) {
      // An entry is either one example or a pair of needed and optional fields, and flat brings
      // both to one shape. Without an entry no body is sent. About one pick in three takes the
      // other player's things, so requests also reach for what the sender does not own.
      const [needs, more] = [requests[id as keyof typeof requests] ?? []].flat(),
        named = [ItemType.HERO, ItemType.PROP, ItemType.EQUIP].map(type => itemsOf(pick([player, player, other]).role, type)),
        body = needs && like({ ...needs, ...(next() < 0.5 && more) }, pick(named.filter(({ length }) => length))),
        before = JSON.stringify(goodsOf(other))
      // A throw is collected like any other fault, so one run shows them all together with the
      // bodies that caused them.
      try {
        answer(player, id, body)
      } catch (error) {
        faults.push([id, body, error])
      }
      // Catches amounts below zero as well as NaN, fractions and sums beyond the safe range.
      const odd = countsOf(player).filter(num => !Number.isSafeInteger(num) || num < 0)
      if (odd.length) faults.push([id, body, odd])
      if (JSON.stringify(goodsOf(other)) !== before) faults.push([id, body, 'harms'])
    }
  expect(faults).toEqual([])
  // Roles have to survive being written as JSON: a NaN would come back as null, and a Date as a
  // string.
  expect(JSON.parse(JSON.stringify(store.roles))).toEqual(store.roles)
})
