/*
 * Plays whole fights on one shared `BattleMan` and checks what the player sees and what the server
 * hears. Loading, network, sound and server time are replaced, and time passes only when `run`
 * steps the stage, so moments can be compared to the millisecond. Most tests spy on `BattleActor`
 * to note when it attacks or takes a result. The battle clock isn't set back between tests, so
 * moments are measured from a `start` taken just before a fight begins.
 */
import { TextureSource } from 'pixi.js'
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { makeFight } from '../../../sandbox/server/battle/fight'
import { showcase } from '../../../sandbox/server/battle/showcase'
import { troop } from '../../../sandbox/server/battle/sides'
import { samples } from '../../../sandbox/templates'
import { writeTemplates } from '../../../sandbox/templates/write'
import { StageConfig } from '../../boot/StageConfig'
import { faults as engineFaults, loader, Sprite, stage } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { Logger } from '../../frame/Logger'
import { LogicModule } from '../../frame/LogicModule'
import { NetClient } from '../../frame/NetClient'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { type ActionEntry, BattleActionType, type BattleScript, type ResultEntry } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { BattleMan } from './BattleMan'
import { BattleHero } from './script/BattleHero'
import { BattleActor } from './stage/BattleActor'
import { battleClock } from './stage/BattleClock'
import { BattlePlotMan } from './stage/BattlePlotMan'
import { VideoType } from './VideoType'

/**
 * The longest step, in milliseconds, that `run` gives the stage at once.
 */
const FRAME = 16
const { ADVENTURE_BOSS, ARENA, PREFACE_BATTLE, ZONE_BOSS } = FuncId
let man: BattleMan
/** What the server got, in short. */
let sent: string[]
/**
 * Texts given to `GlobalConfig.reportError`; the engine's own faults are silenced and not
 * collected here.
 */
let faults: string[]
let serverTime = 0

beforeAll(() => {
  vi.spyOn(Logger, 'log').mockReturnValue()
  StageConfig.init()
  // however busy the machine is, all is read at once
  const time = vi.spyOn(performance, 'now').mockReturnValue(0)
  // An error in the templates is thrown, so the setup fails at once and not some later test.
  TplMan.getIns().init(writeTemplates(samples), error => {
    throw error
  })
  // Only the reading needs a clock that stands still; the tests get the real one back.
  time.mockRestore()
  man = new BattleMan()
  // Code that reaches the fight through `Managers` has to find the same object that the tests
  // watch.
  Object.assign(Managers, { battleMan: man })
})
beforeEach(() => {
  sent = []
  faults = []
  serverTime = 0
  // One texture serves for every picture, and every `.json` is an effect of three frames, cut out
  // at x = 0, 10 and 20.
  const page = new TextureSource({ width: 64, height: 64 }),
    effect = { image: 'run.webp', rate: 10, frames: [0, 1, 2].map(i => [i * 10, 0, 10, 10, 0, 0]) },
    file = (address: string) => (address.endsWith('.json') ? effect : page)
  // Calls back before `load` returns, so loading takes no time unless a test puts in a loader of
  // its own.
  vi.spyOn(loader, 'load').mockImplementation((address, done) => (done as (file: unknown) => void)?.(file(address)))
  vi.spyOn(loader, 'get').mockImplementation(address => file(address) as never)
  // Keeps a message as its id and the values of its body, such as `4.1 1001,true`. `push` answers
  // the new length, so the sender is told true.
  vi.spyOn(NetClient.getIns(), 'sendMsg').mockImplementation((id, body) => sent.push(`${id} ${Object.values(body as object)}`) > 0)
  vi.spyOn(GlobalConfig, 'reportError').mockImplementation((_kind, text) => void faults.push(text))
  // Reads the variable at each call, so a test can move the server's time while a fight is on.
  vi.spyOn(GameData.getIns(), 'serverTime', 'get').mockImplementation(() => serverTime)
  vi.spyOn(engineFaults, 'report').mockReturnValue()
  // nobody sends results here
  vi.spyOn(man as unknown as { giveUp(): void }, 'giveUp').mockReturnValue()
})
afterEach(() => {
  // Has to come before the mocks are restored, so that whatever closing sends or plays still ends
  // up in them.
  man.closeUI()
  vi.restoreAllMocks()
})

/**
 * Short steps let timers come due one after another as in play. The last step is cut to fit: 100
 * ms are six steps of 16 and one of 4.
 */
function run(ms: number) {
  for (let left = ms; left > 0; left -= FRAME) stage.step(Math.min(FRAME, left))
}
/** Lets the rest of a fight pass. */
const runOut = () => run(60_000)
/**
 * With a start at 0, `serverTime` is the time that has passed since the fight began; the end lies
 * far out of the way.
 */
const fight = () => ({ ...showcase(), startTime: 0, endTime: 1e9 }) as BattleScript

/**
 * Rows with a `play` of their own are no line-ups and are left out.
 */
const lineUps = samples.BATTLE_TEST!.filter(({ play }) => !play).map(({ name, heros }) => troop(heros, { name, level: 100, artifact: 1 }))
test.each([
  ['the showcase', showcase],
  ['two line-ups', () => makeFight(lineUps[0], lineUps[3])],
])('%s: everybody acts in turn, rounds begin when the script says, and find the heroes as the script has them', (_what, make) => {
  const script = { ...make(), startTime: 0 },
    began: number[] = [],
    attacks: string[] = [],
    start = battleClock.now
  // Taken before the spies are set: each spy notes something and then calls the real method with
  // its own `this`, so the fight goes on unchanged.
  const { attack, updateBuffRound } = BattleActor.prototype
  vi.spyOn(BattleActor.prototype, 'attack').mockImplementation(function (this: BattleActor, skill) {
    attacks.push(`${this.data.pid} ${skill.id}`)
    attack.call(this, skill)
  })
  // Only what can be compared: an actor's hero carries more than the script says.
  const stateOf = ({ pid, hpCur, hpMax, alive, buffs }: BattleHero) => ({ pid, hpCur, hpMax, alive, buffs: buffs.map(b => [b.pid, b.hp]) })
  // An index past the last round means the end, which lists its teams in the same way.
  const entries = (index: number) => (script.rounds[index] ?? script.end).teams.flatMap(team => team.heros)
  // The script's entry goes through `BattleHero` too, so both sides are worked out alike. An actor
  // that is missing throws here and fails the test.
  const check = (index: number) => {
    for (const entry of entries(index)) expect(stateOf(man.getActor(entry.pid)!.data)).toEqual(stateOf(new BattleHero(entry)))
  }
  // Rounds count from 1, the script's from 0. The check comes before the real method, so it sees
  // what the steps of the round before have left behind.
  vi.spyOn(BattleActor.prototype, 'updateBuffRound').mockImplementation(function (this: BattleActor, round) {
    began[round - 1] = battleClock.now - start
    check(round - 1)
    updateBuffRound.call(this, round)
  })
  man.watchBattle(script, ADVENTURE_BOSS)
  // The showing may lag a little behind the script, so it gets 5 percent more time.
  run(script.end.at * 1.05)
  check(script.rounds.length)
  expect(began[0]).toBeCloseTo(2900)
  // Round 0 has been compared with 2900 above. The others may be off by less than 5 percent, which
  // is what one digit means to `toBeCloseTo`.
  for (const [i, { at }] of script.rounds.entries()) if (i) expect(began[i] / at).toBeCloseTo(1, 1)
  // The steps in which somebody is seen to strike: they have a skill with a motion, and their pid
  // isn't a multiple of ten, as that of an artifact is.
  const seen = script.rounds
    .flatMap(({ actions }) => actions)
    .filter(({ tid, pid }) => tid && pid % 10 && TplMan.getTplInfo(TplName.SKILL, tid)!.motion)
  expect(attacks).toEqual(seen.map(({ pid, tid }) => `${pid} ${tid}`))
  // The showing begins, the showing ends, and as no callback was given, the result is asked for.
  expect([sent, faults]).toEqual([['4.1 1001,true', '4.1 1001,false', '4.7 1001,false'], []])
})

/** A skill that strikes after 300 ms and lets the next step begin after 500. */
const plain = {
  ...samples.SKILL![0],
  id: 60000,
  type: 0,
  motion: 'atk',
  moveType: '0',
  attackType: 0,
  castDelay: 0,
  settleDelay: 300,
  actionTime: 500,
}
/**
 * A loss of 1, small enough to serve as a mark without changing how the fight goes.
 */
const lose = (pid: number): ResultEntry => ({ type: 1, pid, attrType: 0, attrValue: -1, reason: 1 })
const hit = [{ pid: 11, resultList: [lose(11)] }]
/**
 * Copies a hero from the second round of the showcase, so all fields are there, and gives it
 * another pid and slot. Pids above 10 belong to team 2.
 */
const heroEntry = (pid: number, pos: number) => {
  const [, { teams }] = fight().rounds
  return { ...teams[0].heros[0], pid, pos, team: pid > 10 ? 2 : 1 }
}
/** One round in which hero 1 and two others stand in their slots; after the given steps hero 12 loses something. */
function scriptOf(...steps: ActionEntry[]): BattleScript {
  const script = fight(),
    artifact = { pid: 10, tid: 1 }
  const teams: BattleScript['end']['teams'] = [
    { team: 1, artifact, heros: [heroEntry(1, 1)] },
    { team: 2, heros: [heroEntry(11, 1), heroEntry(12, 2)] },
  ]
  // Comes right after the steps under test and is the only one to touch hero 12 in most tests, so
  // the moment of this loss is the moment at which the next step began.
  const mark = { type: BattleActionType.BUFF, pid: -2, resultList: [lose(12)] }
  // The same teams stand at the beginning and at the end, since no test looks at the script's own
  // account of what was lost.
  return { ...script, watchTimes: 1, rounds: [{ at: 0, teams, actions: [...steps, mark] }], end: { at: 1e6, teams } }
}

test('every kind of step has its moments, and whatever is wrong with it, the next one begins exactly once', () => {
  // With a `castDelay` of 200 and a flight of 164 the hit comes at 364. The next step begins at
  // 664, which is 164 later than the 500 of bullets that nobody waits for.
  const bullets = { attackType: 1, castDelay: 200, castEffectOff: '', flySpeed: 1000 },
    skill = { type: BattleActionType.SKILL_ACTIVE, pid: 1, tid: plain.id, targetList: hit }
  // 164 ms is what a bullet takes from one front hero to the other
  const cases: [what: string, row: Partial<Row<'SKILL'>>, step: Partial<ActionEntry>, moments: string, faults?: number][] = [
    ['by hand, beside the target', { moveType: '1' }, {}, '100 attack, 400 hit, 600 next'],
    ['into the line of the target', { moveType: '2' }, {}, '100 attack, 400 hit, 600 next'],
    ['called out first', { type: 1 }, {}, '400 attack, 700 hit, 900 next'],
    ['without a motion', { motion: '', moveType: '1' }, {}, '300 hit, 500 next'],
    ['all at once', { settleDelay: 0, actionTime: 0 }, {}, '0 attack, 0 hit, 0 next'],
    ['bullets', bullets, {}, '0 attack, 364 hit, 664 next'],
    ['bullets that nobody waits for', { ...bullets, attackType: 4 }, {}, '0 attack, 364 hit, 500 next'],
    ['an effect over the field', { attackType: 2, castEffect: ['x'] }, {}, '0 attack, 300 hit, 500 next'],
    ['an effect on each target', { attackType: 3, castEffect: ['x'] }, {}, '0 attack, 300 hit, 500 next'],
    ['in confusion', { moveType: '1' }, { type: BattleActionType.SKILL_CHAOS }, '100 attack, 400 hit, 600 next'],
    ['an artifact', { castEffect: ['x'] }, { pid: 10 }, '300 hit, 500 next'],
    ['only results', {}, { type: BattleActionType.SKILL_POSITIVE }, '0 hit, 0 next'],
    ['what time does', {}, { type: BattleActionType.TIME, targetList: [], resultList: [lose(11)] }, '0 hit, 200 next'],
    ['a step of an unknown kind', {}, { type: 77, targetList: [], resultList: [lose(11)] }, '0 hit, 0 next'],
    ['a hero who stands in its slot goes back', {}, { type: BattleActionType.BACK }, '300 next'],
    ['somebody unknown goes back', {}, { type: BattleActionType.BACK, pid: 99 }, '0 next'],

    ['bullets without speed', { ...bullets, flySpeed: 0 }, {}, '0 attack, 200 hit, 500 next', 1],
    ['bullets at nobody', bullets, { targetList: [{ pid: 99, resultList: [lose(11)] }] }, '0 attack, 500 next', 1],
    ['a move to nobody', { moveType: '1' }, { targetList: [{ pid: 99, resultList: [lose(11)] }] }, '0 attack, 300 hit, 500 next', 1],
    ['an effect on nobody', { attackType: 3 }, { targetList: [{ pid: 99, resultList: [lose(11)] }] }, '0 attack, 300 hit, 500 next', 1],
    ['no effect for the field', { attackType: 2, castEffect: [] }, {}, '0 attack, 300 hit, 500 next', 1],
    ['an unknown way to attack', { attackType: 9 }, {}, '0 attack, 300 hit, 500 next'],
    ['a passive skill that strikes', { type: 2 }, {}, '300 hit, 500 next', 1],
    ['no results', {}, { targetList: [] }, '0 next', 1],
    ['no targets', {}, { targetList: [], noneTargetResultList: [lose(11)] }, '0 hit, 0 next', 1],
    ['by somebody unknown', {}, { pid: 99 }, '0 hit, 0 next'],
    ['an unknown skill', {}, { tid: 1e6 }, '0 hit, 0 next'],
    ['an artifact with an unknown skill', {}, { pid: 10, tid: 1e6 }, '0 hit, 0 next', 1],
  ]
  let moments: string[] = [],
    start = 0
  // Moments are rounded, as the clock may give fractions.
  const note = (what: string) => moments.push(`${Math.round(battleClock.now - start)} ${what}`)
  // The real method doesn't run: only the moment counts, and no motion can add to it.
  vi.spyOn(BattleActor.prototype, 'attack').mockImplementation(() => note('attack'))
  // Hero 12 is touched by the closing mark alone, so its result stands for the next step and any
  // other for a hit.
  vi.spyOn(BattleActor.prototype, 'resultUpdate').mockImplementation(({ pid }) => note(pid === 12 ? 'next' : 'hit'))
  // The table that the game itself reads, so a changed row counts from the next fight on.
  // Templates are read once for all tests, so the row stays changed until a test writes it again.
  const rows = TplMan.getIns().tplInsDic[TplName.SKILL].datas
  for (const [what, row, step, expected, wrong = 0] of cases) {
    // Later spreads win: a case changes only what it names. A move before the blow adds 100 to all
    // moments of `plain`: attack at 100, hit at 400, next at 600.
    rows[plain.id] = { ...plain, beatenMotion: 0, ...row }
    moments = []
    faults = []
    // The first step begins 1000 ms after the fight is opened, so that moment counts as 0.
    start = battleClock.now + 1000
    man.watchBattle(scriptOf({ ...skill, ...step }), ADVENTURE_BOSS)
    run(4000)
    // The name is compared too, so a failure tells which case it was. All moments are in one text,
    // so a second `next` would fail as well as a missing one.
    expect([what, moments.join(', '), faults.length]).toEqual([what, expected, wrong])
  }
})

test('a step that nobody has thought of costs time, not the fight', () => {
  const skill = { type: BattleActionType.SKILL_ACTIVE, pid: 1, tid: plain.id, targetList: hit },
    { resultUpdate } = BattleActor.prototype,
    thrown = vi.spyOn(globalThis, 'reportError').mockReturnValue()
  // Without delays of its own the skill takes no time, so whatever time passes comes from the
  // error.
  TplMan.getIns().tplInsDic[TplName.SKILL].datas[plain.id] = { ...plain, settleDelay: 0, actionTime: 0 }
  vi.spyOn(BattleActor.prototype, 'resultUpdate').mockImplementation(function (this: BattleActor, result) {
    // Thrown while the hit on hero 11 is shown, in both steps; the closing mark on hero 12 goes
    // through.
    if (result.pid === 11) throw new Error('unheard of')
    resultUpdate.call(this, result)
  })
  man.watchBattle(scriptOf(skill, skill), ADVENTURE_BOSS)
  // Each broken step holds the fight up for a while: after 15 seconds it still isn't over, 3
  // seconds later it has ended in the usual way.
  run(15_000)
  expect(sent).toEqual(['4.1 1001,true'])
  run(3000)
  expect(sent).toEqual(['4.1 1001,true', '4.1 1001,false', '4.7 1001,false'])
  // Once for each of the two steps, so the errors aren't swallowed.
  expect(thrown).toHaveBeenCalledTimes(2)
})

test('a skill is heard once for each target and once more, and darkens and shakes the ground; who strikes lies over all others until it goes back', () => {
  // As above, the first step begins 1000 ms after the opening, and the sounds are noted from
  // there.
  const start = battleClock.now + 1000,
    sounds: string[] = [],
    hear = (file: string) => void sounds.push(`${Math.round(battleClock.now - start)} ${file}`)
  vi.spyOn(SoundMan, 'playSound').mockImplementation(hear)
  vi.spyOn(SoundMan, 'playBattleVoice').mockImplementation(hear)
  // Takes chance out of the voice, so it is heard at the same moment in every run.
  vi.spyOn(Math, 'random').mockReturnValue(0)
  const look = {
    settleSound: 'hit',
    settleSoundDelay: 50,
    castSound: 'cast',
    castSoundDelay: 20,
    skillSound: 'voice',
    skillSoundDelay: '2|10',
  }
  TplMan.getIns().tplInsDic[TplName.SKILL].datas[plain.id] = { ...plain, ...look, shake: 1, dark: '2#400' }
  const step = {
    type: BattleActionType.SKILL_CHAOS,
    pid: 11,
    tid: plain.id,
    targetList: [12, 1].map(pid => ({ pid, resultList: [lose(pid)] })),
  }
  man.watchBattle(scriptOf(step, { type: BattleActionType.BACK, pid: 11 }), ADVENTURE_BOSS)
  const { boxShake, boxDark, boxPlayer } = man.uiView
  // Later children are drawn over earlier ones, so the last pid in the list lies on top. Other
  // things in the box are left out.
  const state = () => {
    const order = boxPlayer.children.flatMap(child => (child instanceof BattleActor ? [child.data.pid] : []))
    return [order.join(), man.getActor(11)!.modelScaleX, Math.round(boxDark.alpha * 100), boxDark.visible, boxShake.y]
  }
  // The waits add up: after the first 1000 the states are those at 0, 200, 325, 400, 500, 650 and
  // 700 ms of the skill.
  const seen = [1000, 200, 125, 75, 100, 150, 50].map(ms => {
    run(ms)
    return state()
  })
  // The ground darkens to 75 percent and shakes by 5 around 667 after the hit at 300. At 500 the
  // way back begins: hero 11 returns to its place below 12, and by 700 the ground is bright again.
  expect(seen).toEqual([
    ['1,12,11', 1, 0, true, 667],
    ['1,12,11', 1, 75, true, 667],
    ['1,12,11', 1, 75, true, 672],
    ['1,12,11', 1, 75, true, 662],
    ['1,11,12', 0, 75, true, 667],
    ['1,11,12', 0, 38, true, 667],
    ['1,11,12', 0, 0, false, 667],
  ])
  // The hit sounds at 350, which is the `settleDelay` of 300 and 50 more: once for each of the two
  // targets and once besides.
  expect(sounds).toEqual(['10 voice', '20 cast', '350 hit', '350 hit', '350 hit'])
})

test('who struck from its slot after a call rests until the skill is over; a death holds up the way back and what else happens to the dead', () => {
  // Notes pid and type of each result before the real method handles it, so the order is that in
  // which results reach the actors.
  const seen: string[] = [],
    { resultUpdate } = BattleActor.prototype
  const start = battleClock.now + 1000
  vi.spyOn(BattleActor.prototype, 'resultUpdate').mockImplementation(function (this: BattleActor, result) {
    seen.push(`${Math.round(battleClock.now - start)} ${this.data.pid}:${result.type}`)
    resultUpdate.call(this, result)
  })
  const rows = TplMan.getIns().tplInsDic[TplName.SKILL].datas
  rows[plain.id] = { ...plain, type: 1, skillTime: 900, beatenMotion: 0 }
  // Skill 1 has no motion and no delays, so nobody is seen to strike and its hit comes as soon as
  // the step begins.
  rows[1] = { ...rows[plain.id], motion: '', settleDelay: 0, actionTime: 0 }
  const skill = { type: BattleActionType.SKILL_ACTIVE, pid: 1, tid: plain.id, targetList: hit },
    back = { type: BattleActionType.BACK, pid: 1 }
  // The death, type 7, comes ahead of a loss for the same hero, so the loss has to wait until the
  // death is over.
  const kill = { ...skill, targetList: [{ pid: 11, resultList: [{ type: 7, pid: 11 } as const, lose(11)] }] }
  // The first skill and its way back take 1600, so the kill strikes at 2300. The death lasts until
  // 3300, when the loss that waited and the hit of the third skill arrive together. The last way
  // back takes 300, and the mark follows at 3600.
  man.watchBattle(scriptOf(skill, back, kill, back, { ...skill, tid: 1 }, back), ADVENTURE_BOSS)
  run(8000)
  // 900 when the next step may begin, 400 that the skill goes on, 300 of rest; what is not seen needs only the rest
  expect(seen).toEqual(['700 11:1', '2300 11:7', '3300 11:1', '3300 11:1', '3600 12:1'])
})

test('whenever a fight is closed, replaced, stopped or loses its place, nothing of it stays, and the next one plays as ever', () => {
  const host = new Sprite(),
    musics: string[] = []
  // Without a key the music is that of the city, noted under that name.
  vi.spyOn(SoundMan, 'playBGM').mockImplementation(key => void musics.push(key ?? 'city'))
  // Sounds go into the same list as messages, so one that is played after the end fails the test
  // too.
  vi.spyOn(SoundMan, 'playSound').mockImplementation(file => void sent.push(file))
  /** Everything that a fight changes on its screen. */
  const scene = () => {
    const { boxShake, boxDark, boxPlayer, boxLowEffect, boxSlot, boxArtifact1, imgSkillBCA, imgSkillBCB } = man.uiView,
      { x, y, scaleX } = boxShake
    // Counts children only: a fight that leaves something behind or takes too much away changes a
    // number.
    const full = [man.uiView, boxShake, boxPlayer, boxLowEffect, boxSlot].map(box => box.children.length)
    const shown = [boxDark, boxArtifact1, imgSkillBCA, imgSkillBCB].filter(sprite => sprite.visible).length
    return { x, y, scaleX, alpha: boxDark.alpha, full, shown, paused: battleClock.paused }
  }
  man.createUI()
  // Taken before any fight has used this screen, so it is the state to which every end has to lead
  // back.
  const clean = scene()
  const ends: Record<string, () => void> = {
    closed: () => man.stopWatch(ADVENTURE_BOSS),
    stopped: () => man.stopPlay(ADVENTURE_BOSS),
    'without its place': () => host.removeSelf(),
  }
  // while it loads, in the opening, as the heroes enter, in the midst of skills, while somebody dies, at the end
  for (const ms of [0, 300, 1000, 2000, 3200, 12_300, 25_700, 33_500, 80_000])
    for (const [way, end] of Object.entries(ends)) {
      stage.addChild(host)
      // Only the third way needs a place of its own, the host that is then taken off the stage.
      man.watchBattle(fight(), ADVENTURE_BOSS, way === 'without its place' ? host : null)
      run(ms)
      // One of the fights is ended while it is paused, since a pause that stayed would stop the
      // next one.
      if (ms === 2000) man.pause = true
      end()
      // Checked at once and again 5 seconds later, as a timer that was left running would show
      // itself only then.
      expect([ms, way, scene()]).toEqual([ms, way, clean])
      const calls = sent.length
      run(5000)
      expect([ms, way, scene(), sent.slice(calls)]).toEqual([ms, way, clean, []])
      man.closeUI()
      expect(musics.at(-1)).toBe('city')
    }

  // whoever hears of something may end the fight at once
  let end: (() => void) | undefined
  // Each of these is sent in the middle of the fight's own work, so the code after it has to bear
  // that the fight is already gone.
  for (const name of ['battleBossInit', 'battleRoundChange', 'battleLiftChange', 'battleBossCurhp'] as const) {
    LogicModule.regCmd(name, ends, () => end?.())
    // Set only now and cleared below: the listeners stay registered, but do nothing in the fights
    // that follow.
    end = () => man.stopWatch(ZONE_BOSS)
    man.watchBattle(fight(), ZONE_BOSS)
    runOut()
    expect([name, man.isOpen, scene()]).toEqual([name, false, clean])
    end = undefined
  }

  for (const ms of [300, 12_300]) {
    // Three fights in a row without closing: the second moves to the host, the third comes back
    // from it.
    man.watchBattle(fight(), ADVENTURE_BOSS)
    man.watchBattle(fight(), ADVENTURE_BOSS, stage.addChild(host))
    run(ms)
    sent = []
    const ended = vi.fn()
    man.watchBattle(fight(), ARENA, null, ended)
    // The old fight signs off before the new one signs on, and the host is empty again.
    expect([sent, host.children, man.checkWatching(ADVENTURE_BOSS)]).toEqual([['4.1 1001,false', '4.1 1090,true'], [], false])
    runOut()
    // The callback is called once, by the fight it was given to. The screen stays open, so the
    // arena's music goes on.
    expect([sent.at(-1), ended.mock.calls.length, musics.at(-1)]).toEqual(['4.1 1090,false', 1, 'pvp'])
  }
  expect(faults).toEqual([])
})

test('a fight that is opened late goes on with the running round, or ends at once; what is loaded too late changes nothing', () => {
  const [, second, third] = fight().rounds,
    { end } = fight()
  // A live fight counts the server's time, and the faster rate brings a round forward: at 1.3 the
  // third begins after `third.at / 1.3`. A time before the start counts as the start. One that is
  // joined after its `endTime` begins anew, and a replay doesn't look at the time.
  for (const [videoType, passed, rate, round] of [
    [VideoType.LIVE, -50, 1, 0],
    [VideoType.LIVE, second.at - 1, 1, 0],
    [VideoType.LIVE, second.at, 1, 1],
    [VideoType.LIVE, third.at / 1.3 + 1, 1.3, 2],
    [VideoType.LIVE, end.at, 1, 5],
    [VideoType.JOIN, third.at, 1, 2],
    [VideoType.JOIN, 1e9, 1, 0],
    [VideoType.REPLAY, third.at, 1, 0],
  ]) {
    man.createUI()
    // Set before the fight is opened, because the round to begin with depends on it; set back
    // below, as the same object serves all tests.
    man.playRate = rate
    serverTime = passed
    man.watchBattle(fight(), ADVENTURE_BOSS, null, null, videoType)
    expect([videoType, passed, man.roundIndex]).toEqual([videoType, passed, round])
    man.playRate = 1
  }
  // Opened at its very end, the fight has nothing left to show and asks for the result soon after.
  serverTime = end.at
  man.watchBattle(fight(), ADVENTURE_BOSS)
  run(1100)
  expect(sent.at(-1)).toBe('4.7 1001,false')

  // From here on nothing arrives until the test says so.
  const waiting: ((file: unknown) => void)[] = []
  vi.mocked(loader.load).mockImplementation((_address, done) => void waiting.push(done as never))
  man.watchBattle(fight(), ADVENTURE_BOSS)
  // Jumps to another round while the pictures are still on their way.
  man.goRound(1)
  // `splice` empties the list as it hands it over, so only what the next fight asks for is left
  // for the last part. Null stands for a file that didn't come.
  for (const arrive of waiting.splice(0)) arrive(null)
  run(5000)
  // The late arrival neither goes back to the first round nor changes the scale of the scene.
  expect([man.roundIndex, man.uiView.boxShake.scaleX]).toEqual([1, 1])
  man.watchBattle(fight(), ADVENTURE_BOSS)
  // Stopped before anything has arrived, so what comes afterwards must not put heroes on the
  // field.
  man.stopPlay(ADVENTURE_BOSS)
  for (const arrive of waiting) arrive(null)
  run(5000)
  expect(man.uiView.boxPlayer.children).toHaveLength(0)
})

test('whom the templates do not know is left out of the show', () => {
  // Copied, because the ids are changed deep inside and a shared script would carry them into
  // other tests.
  const script = structuredClone(fight()),
    [{ teams }] = script.rounds
  // No template has the id 1e6. It goes to a hero, to the artifact of its team and to the first
  // hero of side `a`.
  teams[0].heros[0].heroTid = teams[0].artifact!.tid = script.a.hs[0].tid = 1e6
  man.watchBattle(script, ADVENTURE_BOSS)
  run(3000)
  // The hero gets no actor and the artifact stays hidden, while the other side stands as usual.
  expect([man.getActor(teams[0].heros[0].pid), !!man.getActor(11), man.uiView.boxArtifact1.visible]).toEqual([undefined, true, false])
  runOut()
  // The fight still runs to its end and asks for the result.
  expect(sent.at(-1)).toBe('4.7 1001,false')
})

test('allies speak before the first showing of a fight against the boss of their stage, and fall silent when it ends', () => {
  const plot = BattlePlotMan.getIns(),
    script = { ...fight(), story: { funcId: ADVENTURE_BOSS, combat: 10 } },
    round = () => man.uiView.labRound.text,
    { boxButtons } = man.uiView
  man.watchBattle(script, ADVENTURE_BOSS)
  // The first round would have begun by now; the talk holds it back at 0 and hides the buttons.
  run(5000)
  expect([plot.isOpen, round(), boxButtons.visible]).toEqual([true, '第0/15回合', false])
  // One click for each line of the talk; the last one lets the fight begin.
  for (const _line of samples.ADV_PLOT!) plot.uiView.event('click', { target: plot.uiView })
  run(1000)
  expect([plot.isOpen, round(), boxButtons.visible]).toEqual([false, '第1/15回合', true])
  // The same fight once more: nobody speaks, and the first round is there after a second.
  man.watchBattle(script, ADVENTURE_BOSS)
  run(1000)
  expect([plot.isOpen, round()]).toEqual([false, '第1/15回合'])
  man.watchBattle({ ...script, watchTimes: 0 }, ADVENTURE_BOSS)
  run(5000)
  // Stopping has to close the talk as well and bring the buttons back, or the next fight would
  // lack them.
  man.stopPlay(ADVENTURE_BOSS)
  expect([plot.isOpen, boxButtons.visible]).toEqual([false, true])
})

test('who hears of the end, and whether the screen stays', () => {
  const short = () => scriptOf()
  // A result is asked for only when a live fight has no callback to tell. Joined fights and
  // replays send nothing, and of those here only the preface keeps the screen open.
  for (const [funcId, videoType, hasCallback, messages, isOpen] of [
    [ADVENTURE_BOSS, VideoType.LIVE, false, ['4.1 1001,true', '4.1 1001,false', '4.7 1001,false'], true],
    [ADVENTURE_BOSS, VideoType.LIVE, true, ['4.1 1001,true', '4.1 1001,false'], true],
    [ADVENTURE_BOSS, VideoType.JOIN, true, [], false],
    [0, VideoType.REPLAY, false, [], false],
    [PREFACE_BATTLE, VideoType.REPLAY, true, [], true],
  ] as const) {
    const callback = vi.fn()
    // Each row begins with a closed screen. The messages are cleared after that, as closing may
    // send some of its own.
    man.closeUI()
    sent = []
    man.watchBattle(short(), funcId, null, hasCallback ? callback : null, videoType)
    run(3000)
    expect([sent, callback.mock.calls.length, man.isOpen]).toEqual([messages, hasCallback ? 1 : 0, isOpen])
  }

  // a result that was asked for while the connection was down would never come
  const reconnect = () => {
    // Cleared first, so the answer holds only what the new connection sets off.
    sent = []
    LogicModule.sendCmd(GameCmd.SOCKET_RECONNECTED)
    return sent
  }
  man.watchBattle(short(), ADVENTURE_BOSS)
  // Before the end no result has been asked for, so there is nothing to repeat. After the end the
  // question is sent again, and once the fight is stopped nobody waits for it any more.
  expect(reconnect()).toEqual([])
  run(3000)
  expect(reconnect()).toEqual(['4.7 1001,false'])
  man.stopPlay(ADVENTURE_BOSS)
  expect(reconnect()).toEqual([])
})

test('buttons: the faster rate from a level on, the way out of some fights, the rounds of testers; a boss shows the damage it has taken', () => {
  const notice = vi.fn(),
    { master } = GameData.getIns()
  Object.assign(Managers, { noticeMan: { showNotice: notice } })
  // Clicks are handled by the screen, which tells the buttons apart by the target of the event.
  const press = (name: 'btnPalyRate' | 'btnSkip' | 'btnMaxRound' | 'btnAddRound' | 'btnSubRound' | 'btnGoRound' | 'btnRate') =>
    man.uiView.event('click', { target: man.uiView[name] })
  man.watchBattle(fight(), ZONE_BOSS)
  const { btnPalyRate, btnSkip, labGoRound, inputRate, labRound } = man.uiView
  sent = []
  // Level 9 only brings the notice; from 10 on the press counts, is sent as `4.2 true` and sets
  // the rate to 1.3.
  master.level = 9
  press('btnPalyRate')
  master.level = 10
  press('btnPalyRate')
  expect([notice.mock.calls, sent, btnPalyRate.label, man.playRate]).toEqual([[['10级开放加速功能']], ['4.2 true'], 'X2', 1.3])
  press('btnPalyRate')
  expect([btnSkip.visible, btnPalyRate.label]).toEqual([true, 'X1'])
  press('btnSkip')
  // Ends with true here, where a fight that ran to its end sends false.
  expect(sent.at(-1)).toBe('4.7 14600,true')
  // Zero and text that is no number are passed over, so the rate stays at 2. The last row sets it
  // back to 1 for what follows.
  for (const [text, rate] of [
    ['2', 2],
    ['0', 2],
    ['x', 2],
    ['1', 1],
  ] as const) {
    inputRate.text = text
    press('btnRate')
    expect(man.playRate).toBe(rate)
  }
  run(1)
  press('btnMaxRound')
  // Adding to the highest round changes nothing; it stays at 5. One less is 4, where the fight
  // then goes on.
  press('btnAddRound')
  expect(labGoRound.text).toBe('5')
  press('btnSubRound')
  press('btnGoRound')
  // The boss's health after the jump, before the fourth round has taken anything from it.
  const boss = man.getActor(11)!.data,
    before = boss.hpCur
  run(1100)
  expect(labRound.text).toBe('第4/15回合')
  runOut()
  // The boss dies, so the damage shown is all the health it had when the showing went on from that
  // round.
  expect([man.getBossDamage(), man.getActor(11)!.data.hpCur]).toEqual([before, 0])
})
