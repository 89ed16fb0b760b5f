import { beforeEach, expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import type { MingGe } from '../../frame/data/Bag'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import type { HeroRecord, MsgId } from '../../protocol'
import { MingGeMan } from './MingGeMan'

useRows({ HERO: [{ id: 10, star: 9 }], MING_GE: [{ id: 14, quality: 4 }], MING_GE_QUALITY: [{ id: 4, name: '橙' }] })
const { bag } = GameData.getIns(),
  soul = (_idHex: string) => ({ _idHex, tid: 14, num: 1, level: 1 }),
  worn = (pos: number) => bag.hero.getItem('h')!.mingGeDic[pos]
new MingGeMan()

/** The soul that somebody shows, and each command with that soul as its listeners find it. */
let held: MingGe | undefined
let news: unknown[] = []
for (const name of Object.values(GameCmd)) LogicModule.regCmd(name, soul, (data: unknown) => news.push([name, data, { ...held }]))

beforeEach(() => {
  bag.hero.init([{ _idHex: 'h', tid: 10, birthChart: { map: { 2: soul('worn') } } } as unknown as HeroRecord])
  bag.mingGe.init([soul('own')])
  news = []
})

test('a soul has changed, worn or not, before anybody hears of it', () => {
  const slot = { heroIdHex: 'h', pos: 2 },
    roll = { 1: 42 }
  const cases: [id: MsgId, where: object, change: object, command: string, data?: object][] = [
    ['5.106', slot, { level: 5, exp: 90 }, 'mingGeLevelExpChange', { ...slot, idHex: 'worn' }],
    ['5.106', {}, { level: 3, exp: 10 }, 'mingGeLevelExpChange', { idHex: 'own' }],
    ['5.108', {}, { randomNum: 7, randomAttrsTemp: roll }, 'mingGeRandomAttr'],
    ['5.110', {}, { randomAttrs: roll, randomAttrsTemp: {} }, 'mingGeRandomAttrSave', {}],
    ['5.110', slot, { randomAttrs: roll, randomAttrsTemp: {} }, 'mingGeRandomAttrSave', { heroIdHex: 'h' }],
  ]
  for (const [id, where, change, command, data] of cases) {
    held = where === slot ? worn(2) : bag.mingGe.getItem('own')!
    LogicModule.exeMsg(id, { ...where, birthChart: { ...soul(held._idHex), ...change } } as never)
    expect([id, ...news.splice(0)]).toEqual([id, [command, data, expect.objectContaining(change)]])
  }
  LogicModule.exeMsg('5.106', { birthChart: soul('gone') })
  expect(news).toEqual([])
})

test('souls are put on and taken off', () => {
  held = undefined
  LogicModule.exeMsg('5.102', { heroIdHex: 'h', pos: 3, birthChart: soul('new') })
  expect(worn(3)).toMatchObject({ baseTpl: { quality: 4 }, qualityTpl: { name: '橙' } })
  LogicModule.exeMsg('5.104', { heroIdHex: 'h', pos: 3 })
  expect(worn(3)).toBeUndefined()
  expect(news).toEqual(['heroMingGeOn', 'heroMingGeOff'].map(name => [name, { idHex: 'h', pos: 3 }, {}]))
})
