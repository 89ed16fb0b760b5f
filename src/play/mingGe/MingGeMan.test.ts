import { beforeEach, expect, test } from 'vitest'
import { useRows } from '../../../test/rows'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { type Bodies, type HeroRecord, ItemType, type MsgId } from '../../protocol'
import { MingGeMan } from './MingGeMan'

useRows({ HERO: [{ id: 10, star: 9 }], MING_GE: [{ id: 14, quality: 4 }], MING_GE_QUALITY: [{ id: 4, name: '橙' }] })
const { bag } = GameData.getIns(),
  soul = (_idHex: string) => ({ _idHex, tid: 14, num: 1, level: 1 })
new MingGeMan()

/** Each command with the souls as its listeners find them. */
let news: unknown[] = []
const souls = () => ({ worn: { ...bag.hero.getItem('h')?.mingGeDic[2] }, own: { ...bag.mingGe.getItem('own') } })
for (const name of Object.values(GameCmd)) LogicModule.regCmd(name, souls, (data: unknown) => news.push([name, data, souls()]))

beforeEach(() => {
  bag.hero.init([{ _idHex: 'h', tid: 10, birthChart: { map: { 2: soul('worn') } } } as unknown as HeroRecord])
  bag.mingGe.init([soul('own')])
  news = []
})

test('a soul has changed, wherever it is, before anybody hears of it', () => {
  const slot = { heroIdHex: 'h', pos: 2 },
    temp = { 1: 42 }
  const cases: { [I in MsgId]?: [body: Bodies[I], command: string, data: unknown, change: object][] } = {
    '5.106': [
      [
        { ...slot, birthChart: { ...soul('worn'), level: 5, exp: 90 } },
        'mingGeLevelExpChange',
        { ...slot, idHex: 'worn' },
        { level: 5, exp: 90 },
      ],
      [{ birthChart: { ...soul('own'), level: 3 } }, 'mingGeLevelExpChange', { idHex: 'own' }, { level: 3 }],
    ],
    '5.108': [
      [
        { birthChart: { ...soul('own'), randomNum: 7, randomAttrsTemp: temp } },
        'mingGeRandomAttr',
        undefined,
        { randomNum: 7, randomAttrsTemp: temp },
      ],
    ],
    '5.110': [
      [
        { ...slot, birthChart: { ...soul('worn'), randomAttrs: temp } },
        'mingGeRandomAttrSave',
        { heroIdHex: 'h' },
        { randomAttrs: temp, randomAttrsTemp: {} },
      ],
    ],
  }
  for (const [id, list] of Object.entries(cases))
    for (const [body, command, data, change] of list as [object, string, unknown, object][]) {
      const held = 'heroIdHex' in body ? bag.hero.getItem('h')!.mingGeDic[2] : bag.mingGe.getItem('own')!
      LogicModule.exeMsg(id as MsgId, body as never)
      expect(news.splice(0)).toEqual([[command, data, expect.objectContaining({ ['heroIdHex' in body ? 'worn' : 'own']: expect.objectContaining(change) })]]) // biome-ignore format: one line reads better
      expect(held).toMatchObject(change)
    }
  LogicModule.exeMsg('5.106', { birthChart: soul('gone') })
  expect(news).toEqual([])
})

test('souls are put on and taken off', () => {
  LogicModule.exeMsg('5.102', { heroIdHex: 'h', pos: 3, birthChart: soul('new') })
  expect(bag.hero.getItem('h')!.mingGeDic[3]).toMatchObject({ type: ItemType.MING_GE, baseTpl: { quality: 4 }, qualityTpl: { name: '橙' } })
  LogicModule.exeMsg('5.104', { heroIdHex: 'h', pos: 3 })
  expect([bag.hero.getItem('h')!.mingGeDic[3], news.map(([name]: any) => name)]).toEqual([undefined, ['heroMingGeOn', 'heroMingGeOff']])
})
