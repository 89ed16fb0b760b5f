/*
 * Checks that messages from the server change the souls first and are announced afterwards.
 * Messages are fed in through `LogicModule`, a listener on each command writes down what it hears,
 * and the tests compare these notes. Bag and notes are set up anew before each test, while the
 * manager and the listeners are registered once for both.
 */
import { beforeEach, expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import type { MingGe } from '../../frame/data/Bag'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { HeroMsg, type HeroRecord, type MsgId } from '../../protocol'
import { MingGeMan } from './MingGeMan'

// Soul 14 has quality 4, and that quality has a row of its own; the second test relies on this
// chain to find both templates on a soul that was put on.
useRows({ HERO: [{ id: 10, star: 9 }], MING_GE: [{ id: 14, quality: 4 }], MING_GE_QUALITY: [{ id: 4, name: '橙' }] })
const { bag } = GameData.getIns(),
  soul = (_idHex: string) => ({ _idHex, tid: 14, num: 1, level: 1 }),
  worn = (pos: number) => bag.hero.getItem('h')!.mingGeDic[pos]
// Made for what its constructor sets up; the tests reach it only through messages.
new MingGeMan()

/** The soul that somebody shows, and each command with that soul as its listeners find it. */
let held: MingGe | undefined
let news: unknown[] = []
// Copies the soul at the moment of the command. A reference would also show changes that came
// later, and the test couldn't tell the order. Without a held soul the copy is `{}`.
for (const name of Object.values(GameCmd)) LogicModule.regCmd(name, soul, (data: unknown) => news.push([name, data, { ...held }]))

beforeEach(() => {
  // The hero wears a soul in place 2, so place 3 is free for the second test.
  bag.hero.init([{ _idHex: 'h', tid: 10, birthChart: { map: { 2: soul('worn') } } } as unknown as HeroRecord])
  bag.mingGe.init([soul('own')])
  news = []
})

test('a soul has changed, worn or not, before anybody hears of it', () => {
  const slot = { heroIdHex: 'h', pos: 2 },
    roll = { 1: 42 }
  // Each case gives the message, where the soul is, what changes, and the command with its data.
  // An empty `where` means the bag.
  const cases: [id: MsgId, where: object, change: object, command: string, data?: object][] = [
    [HeroMsg.MING_GE_LEVEL_UP_REC, slot, { level: 5, exp: 90 }, 'mingGeLevelExpChange', { ...slot, idHex: 'worn' }],
    [HeroMsg.MING_GE_LEVEL_UP_REC, {}, { level: 3, exp: 10 }, 'mingGeLevelExpChange', { idHex: 'own' }],
    [HeroMsg.MING_GE_RANDOM_ATTR_REC, {}, { randomNum: 7, randomAttrsTemp: roll }, 'mingGeRandomAttr'],
    [HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REC, {}, { randomAttrs: roll, randomAttrsTemp: {} }, 'mingGeRandomAttrSave', {}],
    [HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REC, slot, { randomAttrs: roll, randomAttrsTemp: {} }, 'mingGeRandomAttrSave', { heroIdHex: 'h' }],
  ]
  for (const [id, where, change, command, data] of cases) {
    // Compares by identity: only the very object `slot` means the worn soul.
    held = where === slot ? worn(2) : bag.mingGe.getItem('own')!
    LogicModule.exeMsg(id, { ...where, birthChart: { ...soul(held._idHex), ...change } } as never)
    // `splice(0)` empties the notes, so each case sees its own command and no other. The id on
    // both sides shows in a failure which message it was.
    expect([id, ...news.splice(0)]).toEqual([id, [command, data, expect.objectContaining(change)]])
  }
  // A soul that is neither worn nor in the bag causes no command.
  LogicModule.exeMsg(HeroMsg.MING_GE_LEVEL_UP_REC, { birthChart: soul('gone') })
  expect(news).toEqual([])
})

test('souls are put on and taken off', () => {
  // Makes the copied soul in the notes `{}`, as the last comparison expects.
  held = undefined
  LogicModule.exeMsg(HeroMsg.MING_GE_TAKE_ON_REC, { heroIdHex: 'h', pos: 3, birthChart: soul('new') })
  expect(worn(3)).toMatchObject({ baseTpl: { quality: 4 }, qualityTpl: { name: '橙' } })
  LogicModule.exeMsg(HeroMsg.MING_GE_TAKE_OFF_REC, { heroIdHex: 'h', pos: 3 })
  expect(worn(3)).toBeUndefined()
  // One command for each message, in the order sent, naming the hero as `idHex`.
  expect(news).toEqual(['heroMingGeOn', 'heroMingGeOff'].map(name => [name, { idHex: 'h', pos: 3 }, {}]))
})
