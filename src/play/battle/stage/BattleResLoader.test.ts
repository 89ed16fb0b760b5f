import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../../test/rows'
import { clock, faults, loader } from '../../../engine'
import { BattleResultType, type BattleScript } from '../../../protocol'
import { Managers } from '../../Managers'
import { BattlePlay } from '../script/BattlePlay'
import { BattleResLoader } from './BattleResLoader'

useRows({
  HERO: [{ id: 1, model: '7', star: 10, camp: 2 }],
  BUFF: [{ id: 1, effect: 'burn#2', teamEffect: 'light_1#array' }],
  SKILL: [{ id: 5, flyEffect: 'bullet/a', castEffect: ['cast_1'], startEffect: [], beatenEffect: ['hit_1'] }],
  ARTIFACT_BASE: [{ id: 3, model: 'artifact/bell_UI' }],
})
const play = new BattlePlay()
const hero = { pid: 1, heroTid: 1, team: 1, pos: 1, level: 1, skin: 8, attr: {}, buff: { list: [] } }
const teams = [
  { team: 1, heros: [hero], artifact: { pid: 9, tid: 3 } },
  { team: 2, heros: [] },
]
const buff = { type: BattleResultType.BUFF_ADD, pid: 1, buff: { pid: 1, tid: 1, roundRemove: 0 } }
const actions = [{ type: 2, pid: 1, tid: 5, targetList: [{ pid: 1, resultList: [buff] }] }]
play.parse({ roundMax: 1, rounds: [{ at: 0, teams, actions }], end: { at: 1, teams } } as unknown as BattleScript)

/** What is on its way: calling it brings the file, or nothing. */
let asked: Map<string, (file: unknown) => void>
beforeEach(() => {
  asked = new Map()
  Object.assign(Managers, { battleMan: { uiView: { imgBg: { skin: 'common/ground.jpg' } } } })
  vi.spyOn(faults, 'report').mockReturnValue()
  vi.spyOn(loader, 'load').mockImplementation((address, done) => void asked.set(address, done as () => void))
})
afterEach(() => {
  BattleResLoader.clean()
  vi.restoreAllMocks()
})

test('a fight begins once everything that it shows has come or failed', () => {
  const done = vi.fn()
  BattleResLoader.loadPlayRes(play, done)
  const names = [...asked.keys()].filter(address => address.startsWith('anim/'))
  const wanted = ['8/8', 'Herorace/heroracebattle_2', 'artifact/bell_battle', 'bullet/a', 'cast_1', 'hit_1', 'UI/lvguang']
  expect(asked.has('common/ground.jpg')).toBe(true)
  const states = ['burn', 'light_1', 'array'].map(name => `state/state_${name}`)
  expect(names).toEqual(expect.arrayContaining([...wanted, ...states].map(name => `anim/${name}.json`)))
  // each description leads to a picture
  for (const address of names.slice(1)) asked.get(address)!({ image: `${address}.webp`, parts: [], motions: {} })
  for (const [address, bring] of [...asked]) if (!names.includes(address)) bring({})
  expect(done).not.toHaveBeenCalled()
  asked.get(names[0])!(null)
  expect([done.mock.calls.length, BattleResLoader.packLoadedNum]).toEqual([1, asked.size - names.length + 1])
  clock.step(60_000)
  expect(done).toHaveBeenCalledTimes(1)
})

test('what never answers holds up a fight for ten seconds; a fight that was cleaned up hears of nothing', () => {
  const done = vi.fn(),
    stale = vi.fn()
  BattleResLoader.loadPlayRes(play, stale)
  const late = [...asked.values()]
  BattleResLoader.loadPlayRes(play, done)
  for (const bring of late) bring(null)
  clock.step(9_999)
  expect(done).not.toHaveBeenCalled()
  clock.step(1)
  BattleResLoader.loadPlayRes(play, stale)
  BattleResLoader.clean()
  clock.step(60_000)
  expect([done.mock.calls.length, stale.mock.calls.length]).toEqual([1, 0])
})
