/*
 * Drives the loader with a faked `loader.load` that only notes each address with its handler, so
 * that a test decides when a file arrives and whether it does. `bring` answers what has been
 * noted, and the clock is stepped by hand up to the two time limits. Both tests share the parsed
 * play, while `asked` starts empty for each.
 */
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
  SKILL: [
    { id: 5, flyEffect: 'bullet/a', castEffect: ['cast_1'], startEffect: [], beatenEffect: ['hit_1'], castSound: 'blow.wav' },
    { id: 6, flyEffect: '', castEffect: ['later_1'], startEffect: [], beatenEffect: ['hit_1'], skillSound: 'call.wav' },
  ],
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

/** Brings what has been asked for. */
function bring() {
  // Copied and emptied before answering, because the handlers ask for further files; those stay
  // noted for the next call.
  const now = [...asked]
  asked.clear()
  // A description without `frames` makes the loader ask for its `image` next, so an animation
  // needs two calls to be complete.
  for (const [address, answer] of now) answer(address.endsWith('.json') ? { image: `${address}.webp`, parts: [], motions: {} } : {})
}
const files = (names: string) => names.split(' ').map(name => `anim/${name}.json`)

test('a fight waits for its ground and figures, then a moment for the first round; sounds and later rounds come while it plays', () => {
  const done = vi.fn(),
    ahead = vi.spyOn(loader, 'loadAhead').mockReturnValue(),
    long = new BattlePlay(),
    { rounds } = play.origin
  // The second round uses skill 6. Its `hit_1` is already held for the first round, which leaves
  // `later_1` as the one effect to load ahead.
  long.parse({ ...play.origin, rounds: [...rounds, { ...rounds[0], actions: [{ ...actions[0], tid: 6 }] }] } as unknown as BattleScript)
  BattleResLoader.loadPlayRes(long, done)
  const scene = [...files('8/8 Herorace/heroracebattle_2 artifact/bell_battle'), 'common/ground.jpg']
  expect([...asked.keys()]).toEqual(scene)
  asked.get('anim/8/8.json')!(null) // missing, and no matter
  asked.delete('anim/8/8.json')
  // the descriptions, then the pictures that they lead to
  bring()
  bring()
  expect([...asked.keys()]).toEqual(expect.arrayContaining(files('bullet/a cast_1 hit_1 UI/lvguang state/state_burn state/state_light_1')))
  const sounds = ['blow', 'se_battlewin', 'se_battlelose', 'call'].map(name => `sound/${name}.wav`)
  // The sounds of the first round come first, then those of the result, then those of all rounds;
  // `blow` is thus named twice, hence the set.
  expect([...new Set(ahead.mock.calls.map(([address]) => address))]).toEqual([...sounds, ...files('later_1')])
  // The effects have not been answered, so the 500 ms granted to them run out and start the fight.
  // What arrives afterwards must not start it again.
  clock.step(499)
  expect(done).not.toHaveBeenCalled()
  clock.step(1)
  bring()
  clock.step(60_000)
  expect(done).toHaveBeenCalledTimes(1)
})

test('what never answers holds up a fight for ten seconds; a fight that was cleaned up hears of nothing', () => {
  const done = vi.fn(),
    stale = vi.fn()
  BattleResLoader.loadPlayRes(play, stale)
  // Taken before the second load notes its own handlers under the same addresses. That load
  // replaces the list of what is held, by which late descriptions are known to be stale.
  const late = [...asked.values()]
  BattleResLoader.loadPlayRes(play, done)
  for (const bring of late) bring(null)
  // The ten seconds count from the second load, since it cleared the timer of the first.
  clock.step(9_999)
  expect(done).not.toHaveBeenCalled()
  clock.step(1)
  BattleResLoader.loadPlayRes(play, stale)
  BattleResLoader.clean()
  clock.step(60_000)
  expect([done.mock.calls.length, stale.mock.calls.length]).toEqual([1, 0])
})
