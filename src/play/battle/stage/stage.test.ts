/*
 * Plays heroes, effects, bullets and floating words on the stage with faked files, and compares
 * positions, transparency and counts at chosen times. The mocked loader answers at once, so
 * figures and effects can move from the start. `enter` puts a hero on the field, while `pass` and
 * `follow` step the clock that the battle clock runs on. Battle clock, word queue and field are
 * shared by all tests, so each test has to leave them empty, running and at rate 1.
 */
import { TextureSource } from 'pixi.js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../../test/rows'
import { clock, faults, loader, Sprite, stage } from '../../../engine'
import { SoundMan } from '../../../frame/SoundMan'
import { AttrChangeReason, BattleResultType, type HeroEntry } from '../../../protocol'
import type { FigureInfo, FramesInfo } from '../../../protocol/assets'
import { Managers } from '../../Managers'
import { BattleBuff } from '../script/BattleBuff'
import { BattleHero } from '../script/BattleHero'
import { BattlePlay } from '../script/BattlePlay'
import type { BattleResult } from '../script/BattleResult'
import { checkFlyWord } from '../staging/flyWords'
import { BattleActor } from './BattleActor'
import { BattleBullet } from './BattleBullet'
import { battleClock } from './BattleClock'
import { BattleTween } from './BattleTween'
import { EffectAnim } from './EffectAnim'
import { FlyWordQueue } from './FlyWordQueue'
import { FlyWordText } from './FlyWordText'

const skill = { id: 1, motion: 'atk', startEffect: [], beatenEffect: ['hit_1', 'hit_2'], beatenMotion: 1, beatenY: 0 }
// Templates 1 and 2 share the effect `up` but differ in mount point and offset, which shows whose
// place a shared effect takes. Template 3 has an effect but no sign, and template 4 is the only
// one with a team effect.
useRows({
  HERO: [{ id: 1, model: '1', star: 11, camp: 2, beatenY: 60, buffEffPos: '0#0|0#-50' }],
  BUFF: [
    { id: 1, icon: '1', show: 1, effect: 'up', teamEffect: '', effectPos: 1, effectOffset: '3#-4', type: 0 },
    { id: 2, icon: '2', show: 1, effect: 'up', teamEffect: '', effectPos: 0, effectOffset: '', type: 0 },
    { id: 3, icon: '3', show: 0, effect: 'burn#2', teamEffect: '', effectPos: 0, effectOffset: '', type: 0 },
    { id: 4, icon: '4', show: 1, effect: '', teamEffect: 'light_1', effectPos: 0, effectOffset: '', type: 33 },
    { id: 5, icon: '5', show: 1, effect: '', teamEffect: '', effectPos: 0, effectOffset: '', type: 0 },
  ],
})

/** Every figure strikes for 400 ms; every effect takes 300. */
const motion = (ms: number) =>
  [
    {
      ms,
      keys: [
        [0, {}],
        [1, { body: { x: 10 } }],
      ],
    },
  ] as unknown as FigureInfo['motions'][string]
/**
 * The head sets how high the words and signs of a hero can begin: its joint lies 600 up and its
 * cut reaches 4 further, so `headHeight` is 604 * 0.38, about 229.5.
 */
const figure: FigureInfo = {
  image: 'figure.webp',
  parts: [{ name: 'head', joint: [0, -600], cut: [0, 0, 8, 8, -4, -4] }],
  motions: { idle: motion(1000), atk: motion(400), hit: motion(200) },
}
/**
 * Three frames at a rate of 10 a second make the 300 ms of an effect.
 */
const run: FramesInfo = { image: 'run.webp', rate: 10, frames: [0, 1, 2].map(i => [i * 10, 0, 10, 10, 0, 0]) }

const ended: number[] = [],
  field = new Sprite()
beforeEach(() => {
  const battleMan = { checkLifeChangeEnd: (pid: number) => ended.push(pid), updateTeamBuff: vi.fn(), uiView: { isShown: true } }
  Object.assign(Managers, { battleMan })
  vi.spyOn(faults, 'report').mockReturnValue()
  const page = new TextureSource({ width: 64, height: 64 })
  // Pictures get a blank texture and the hero's model its figure; any other description is a run
  // of frames, whatever its name.
  const file = (address: string) => (address.endsWith('.webp') ? page : address === 'anim/1/1.json' ? figure : run)
  vi.spyOn(loader, 'load').mockImplementation((address, done) => (done as (file: unknown) => void)?.(file(address)))
  vi.spyOn(loader, 'get').mockImplementation(address => file(address) as never)
  stage.addChild(field)
})
afterEach(() => {
  // The tweens go first, so that no handler of theirs can run while the rest is taken down.
  BattleTween.clearAll()
  EffectAnim.disposeAll()
  FlyWordQueue.clear()
  // Walks a copy, because disposing a child takes it out of the list.
  for (const child of field.children.slice()) child.dispose()
  // Pause and rate belong to the one battle clock and would otherwise carry over into the next
  // test.
  BattleTween.resumeAll()
  BattleTween.playRate = 1
  ended.length = 0
  vi.restoreAllMocks()
})

/** Frames of 16 ms, as a screen shows them. */
function pass(ms: number) {
  // The last step is only what is left, so odd times are met exactly: 65 ms are four steps of 16
  // and one of 1.
  for (let left = ms; left > 0; left -= 16) clock.step(Math.min(16, left))
}

/**
 * Counts on through all tests, so no two heroes share a pid, and with it a channel of words.
 */
let pids = 0
function enter(team = 1, hp: [cur: number, max: number] = [100, 100]): BattleActor {
  const attr = { self: { raw: { 0: hp[0], 1: hp[1] } } },
    entry: HeroEntry = { pid: ++pids, heroTid: 1, team, pos: 1, level: 9, skin: 0, attr, buff: { list: [] } }
  const actor = field.addChild(new BattleActor())
  actor.init(new BattleHero(entry))
  return actor.pos(300, 600)
}
const hurt = (attrValue: number, reason: number = AttrChangeReason.SKILL_HURT): BattleResult => {
  return { type: BattleResultType.ATTR_CHANGE, pid: 0, attrType: 0, attrValue, reason }
}
const buff = (pid: number, tid: number, more = {}) => new BattleBuff({ pid, tid, roundRemove: 0, ...more })
const effects = (parent: Sprite) => parent.children.filter(child => child instanceof EffectAnim).map(effect => effect.skin)
/** What a probe says at each of these times. */
function follow<T>(times: number[], probe: () => T): T[] {
  let now = 0
  // The times count from the call of `follow`, and only the difference is stepped: 0, 150, 200
  // pass 0, 150 and 50 ms.
  return times.map(time => {
    pass(time - now)
    now = time
    return probe()
  })
}

test('a hero drops onto the field in 300 ms, and its signs appear after it', () => {
  const actor = enter(),
    { model, infoCtn } = actor as unknown as Record<string, Sprite>
  actor.showAppear()
  expect(effects(actor)).toEqual(['UI/lvguang'])
  // The figure falls 30 px in 300 ms, so it is at -15 and half visible after 150. The signs fade
  // in from 200 to 500 ms, which makes a third at 300 and a half at 350.
  const seen = follow([0, 150, 200, 300, 350, 500], () => [model.y, model.alpha, infoCtn.alpha])
  expect(seen).toEqual(
    [
      [-30, 0, 0],
      [-15, 0.5, 0],
      [-10, 2 / 3, 0],
      [0, 1, 1 / 3],
      [0, 1, 0.5],
      [0, 1, 1],
    ].map(row => row.map(n => expect.closeTo(n, 5))),
  )
  expect(effects(actor)).toEqual([])
})

test.each([
  [1, -25],
  [2, 25],
])('a blow throws a hero of team %i back, with its effects before and behind the figure', (team, back) => {
  const actor = enter(team),
    { model, modelCtn } = actor as unknown as Record<string, Sprite>,
    stopped: string[] = []
  actor.on('stopped', null, (name: string) => stopped.push(name))
  actor.showBeaten(skill as never, 0)
  const [behind, before] = ['hit_2', 'hit_1'].map(name => modelCtn.children.findIndex(child => (child as EffectAnim).skin === name))
  expect(behind).toBeLessThan(modelCtn.getChildIndex(model))
  // The first effect must lie directly on the figure, not merely somewhere above it.
  expect(before).toBe(modelCtn.getChildIndex(model) + 1)
  expect(modelCtn.children[before]).toMatchObject({ x: 0, y: -60, scaleX: -1 })
  // Thrown 25 px within 130 ms and back again by 260, hence half the way at 65 and at 195. The
  // `hit` motion of 200 ms has ended by then.
  expect(follow([65, 130, 195, 260], () => modelCtn.x)).toEqual([back / 2, back, back / 2, 0])
  expect(stopped).toEqual(['hit'])
})

test('an attack starts with the effects and the sound of the skin, before and behind the hero', () => {
  const sounds = vi.spyOn(SoundMan, 'playSound').mockReturnValue(),
    actor = enter(2)
  Object.assign(actor.data, { skin: 8 })
  const row = { startEffect: ['skin_1', 'skin_2'], startSound: 'skin.wav', startSoundDelay: 50, beatenEffect: ['skin_1'] }
  vi.spyOn(BattlePlay, 'getSkinSkillTpl').mockReturnValue(row as never)
  actor.attack({ ...skill, startEffect: ['own_1'], startSound: 'own.wav', startSoundDelay: 0 } as never)
  // The order of the children is the order of drawing: the second effect of the skin lies behind
  // the hero, the first before him, and `own_1` does not show at all.
  expect(field.children.map(child => (child === actor ? 'hero' : (child as EffectAnim).skin))).toEqual(['skin_2', 'hero', 'skin_1'])
  expect(field.children[0]).toMatchObject({ x: 300, y: 600, scaleX: -1 })
  pass(49)
  expect(sounds).not.toHaveBeenCalled()
  pass(1)
  expect(sounds.mock.calls).toEqual([['skin.wav']])
  // a skill without effects stays without
  actor.attack(skill as never)
  // Still the hero and the two effects of the first attack, which are 50 ms into their 300. The
  // empty list of the skill counts here, although the mocked skin row names effects.
  expect(field.children).toHaveLength(3)
  // nor is a fight heard that goes on under a page
  Object.assign(Managers.battleMan.uiView, { isShown: false })
  actor.attack({ ...skill, startSound: 'own.wav' } as never)
  // Longer than the 50 ms by which the skin delays its sound, so a sound that was merely late
  // would be noticed.
  pass(100)
  expect(sounds).toHaveBeenCalledTimes(1)
})

test('the dead blink and vanish, and both ways of coming back show them at once; either holds up results for a second', () => {
  const actor = enter(),
    { modelCtn } = actor as unknown as Record<string, Sprite>
  const state = () => [modelCtn.alpha, actor.deading, actor.resurrecting, ended.length]
  actor.resultUpdate({ type: BattleResultType.DEAD, pid: 0 })
  // The body stays for 300 ms, then switches every 80 ms between gone and visible until 620, and
  // is gone for good by 820. `ended` grows only when the full second is over.
  expect(follow([300, 380, 460, 540, 620, 820, 999, 1000], state)).toEqual([
    [1, true, false, 0],
    [0, true, false, 0],
    [1, true, false, 0],
    [0, true, false, 0],
    [1, true, false, 0],
    [0, true, false, 0],
    [0, true, false, 0],
    [0, false, false, 1],
  ])
  actor.resultUpdate({ type: BattleResultType.RESURRECT, pid: 0, hpCur: 30 })
  expect([state(), actor.data.hpCur, effects(field)]).toEqual([[1, false, true, 1], 30, ['301400/301400_s2_tx_1']])
  expect(follow([999, 1000], state)).toEqual([
    [1, false, true, 1],
    [1, false, false, 2],
  ])
  actor.resultUpdate({ type: BattleResultType.DEAD, pid: 0 })
  pass(1000)
  // The second way back is a gain of health whose reason is a resurrection. It ends at 50 and not
  // at 80, so death has taken the 30 that the hero had before.
  actor.resultUpdate(hurt(50, AttrChangeReason.SKILL_RESURRECT))
  expect([state(), actor.data.alive, actor.data.hpCur]).toEqual([[1, false, true, 3], true, 50])
})

test('lost health stays white until 300 ms after the last blow; healing ends that at once', () => {
  const actor = enter(),
    { hpBar } = actor as unknown as { hpBar: { scaleHP: number; scaleHP1: number } },
    shares = () => [hpBar.scaleHP, hpBar.scaleHP1]
  actor.resultUpdate(hurt(-20))
  pass(200)
  actor.resultUpdate(hurt(-20))
  // Times count from the second blow. The white part holds at 1 for 300 ms, then shrinks to 0.6
  // within another 300, passing 0.8 halfway. Had the wait of the first blow gone on, it would have
  // begun to shrink at 100.
  expect(follow([0, 300, 450, 600], shares)).toEqual([
    [0.6, 1],
    [0.6, 1],
    [0.6, expect.closeTo(0.8)],
    [0.6, 0.6],
  ])
  actor.resultUpdate(hurt(-30))
  // 100 ms into the shrinking, so the healing has a running tween to stop; one left alive would
  // pull the white part below 0.4.
  pass(400)
  actor.resultUpdate(hurt(10))
  expect(follow([0, 700], shares)).toEqual([
    [0.4, 0.4],
    [0.4, 0.4],
  ])
  // With a maximum of 0 the share must be 0, not the NaN that 0 / 0 gives.
  expect((enter(1, [0, 0]) as unknown as { hpBar: typeof hpBar }).hpBar.scaleHP).toBe(0)
})

test('buffs with one effect share it through every refresh, and the three lowest templates show their signs', () => {
  const actor = enter(),
    { modelCtn, infoCtn } = actor as unknown as Record<string, Sprite>,
    states = () => modelCtn.children.filter(child => child instanceof EffectAnim && child.skin.startsWith('state/')) as EffectAnim[],
    icons = () =>
      (infoCtn.children as EffectAnim[])
        .filter(({ visible, skin }) => visible && skin?.startsWith('icon/buff'))
        .sort((a, b) => a.x - b.x)
        .map(({ skin, x }) => `${skin} ${x}`)
  const add = (pid: number, tid: number) => actor.resultUpdate({ type: BattleResultType.BUFF_ADD, pid: 0, buff: buff(pid, tid) })
  const remove = (buffPid: number) => actor.resultUpdate({ type: BattleResultType.BUFF_REMOVE, pid: 0, buffPid })
  add(11, 2)
  add(12, 1)
  // Kept to prove by identity, further down, that a refresh leaves the same effect playing instead
  // of starting a new one.
  const [up] = states()
  // at the mount point of the buff that came first
  expect(states()).toEqual([expect.objectContaining({ skin: 'state/state_up', x: 0, y: 0 })])
  add(13, 3)
  expect(states()).toHaveLength(1)
  actor.updateBuffRound(2)
  expect(states().map(state => state.skin)).toEqual(['state/state_burn', 'state/state_up'])
  expect(modelCtn.children[0]).toBe(states()[0])
  // Buff 12 still needs `up`, so the effect outlives the buff that brought it and goes only with
  // the last one that shares it.
  remove(11)
  expect(states()).toContain(up)
  remove(12)
  expect([up.destroyed, states().length]).toEqual([true, 1])
  for (const [pid, tid] of [
    [21, 5],
    [22, 4],
    [23, 2],
    [24, 2],
  ])
    add(pid, tid)
  // Signs stand 24 px apart from -36 on, ordered by template and not by arrival. Template 2 is
  // there twice but shows one sign, and template 3 shows none.
  expect(icons()).toEqual(['icon/buff2.png -36', 'icon/buff4.png -12', 'icon/buff5.png 12'])
  add(25, 1)
  // A fourth template to show pushes out the highest one, 5.
  expect(icons()).toEqual(['icon/buff1.png -36', 'icon/buff2.png -12', 'icon/buff4.png 12'])
  expect(actor.getBuffDic()[2].map(({ pid }) => pid)).toEqual([23, 24])
  // Of all the buffs added, only number 22 has a template with a team effect.
  expect(Managers.battleMan.updateTeamBuff).toHaveBeenCalledTimes(1)
})

test('a shield tells what it has taken', () => {
  const push = vi.spyOn(FlyWordQueue, 'push'),
    actor = enter()
  actor.resultUpdate({ type: BattleResultType.BUFF_ADD, pid: 0, buff: buff(1, 4, { hp: 500 }) })
  for (const hp of [120, 300]) actor.resultUpdate({ type: BattleResultType.BUFF_UPDATE, pid: 0, buff: buff(1, 4, { hp }) })
  // Falling from 500 to 120 means 380 taken. The rise from 120 to 300 is no blow and brings no
  // word, so there is a single call.
  expect(push.mock.calls).toEqual([[expect.objectContaining({ text: 'X+380' }), field, actor.data.pid, 1]])
})

test('no word covers another one, and all of them show', () => {
  const actor = enter(),
    neighbour = enter().pos(310, 600)
  const words = new Set<Sprite>()
  // Finds the words wherever they hang and gives top and bottom of each in px of the stage. Their
  // position is that of their middle, hence half the height both ways; `words` collects every one
  // ever seen.
  const areas = () =>
    [...stage.children, ...field.children, ...actor.children]
      .filter(child => 'text' in child)
      .map(word => {
        words.add(word)
        const { y } = word.parent!.localToStage(0, word.y)
        return [y - word.height / 2, y + word.height / 2]
      })
  for (const text of ['中毒', '流血', '眩晕'])
    FlyWordQueue.push(new FlyWordText(0, -50, text, 24, '#fffcf0'), actor, actor.data.pid, 2, 150)
  // The neighbour stands only 10 px aside, so the numbers of the two heroes would overlap if they
  // began at the same height.
  for (const hero of [actor, neighbour]) for (const value of [-100, -20, 30]) checkFlyWord(hurt(value), hero)
  FlyWordQueue.push(new FlyWordText(300, 390, '格挡', 30, '#fffcf0'), field, actor.data.pid, 1)
  expect(areas()).toHaveLength(3)
  for (let time = 0; time < 3000; time += 16) {
    pass(16)
    const sorted = areas().sort(([a], [b]) => a - b)
    // Sorted from the top down, each word has to begin where the one above it ends or lower; the
    // small tolerance is for rounding.
    for (const [i, [top]] of sorted.entries()) if (i) expect(top).toBeGreaterThanOrEqual(sorted[i - 1][1] - 0.001)
  }
  // Three states, three numbers for each of two heroes and one more word make ten, and none is
  // left at the end.
  expect([words.size, areas().length]).toEqual([10, 0])
})

test('rate and pause reach figures, effects, bullets, words and waits', () => {
  const actor = enter(),
    news: string[] = []
  const tell = (name: string) => () => news.push(`${name} ${Math.round(time)}`)
  let time = 0
  const live = (ms: number) => {
    for (const end = time + ms; time < end; ) {
      // Moved on before the step, so that a handler called within it notes the time at which the
      // step ends.
      time += 10
      clock.step(10)
    }
  }
  actor.on('stopped', null, tell('figure')).attack(skill as never)
  field.addChild(new EffectAnim('once')).on('stopped', null, tell('effect'))
  const bullet = field.addChild(new BattleBullet('arrow', 0, 0, 100, 100, 500)),
    word = new FlyWordText(0, 0, '抵抗', 24, '#fffcf0')
  FlyWordQueue.push(word, field, 0, 0)
  BattleTween.to(news, { complete: tell('wait') }, 1000)
  BattleTween.playRate = 2
  live(100)
  BattleActor.pauseAll()
  live(1000)
  // 100 ms at rate 2 are 200 ms of battle: 200 of the bullet's 500 ms bring it to 40 of 100, and
  // the word rises 0.1 px a ms, thus 20. The 1000 ms of the pause add nothing.
  expect([bullet.x, bullet.rotation, word.y, news]).toEqual([40, 45, -20, []])
  EffectAnim.resumeAll()
  live(100)
  BattleActor.playRate = 1
  live(1000)
  // At 1100 ms the battle has lived through 200. The effect lacks 100 and the figure 200, which at
  // rate 2 take 50 and 100 ms. At 1200 the rate falls to 1 with 600 of the wait left, hence 1800.
  expect(news).toEqual(['effect 1150', 'figure 1200', 'wait 1800'])
  expect([bullet.destroyed, word.destroyed]).toEqual([true, true])
})

test('a figure can stand still alone', () => {
  const actor = enter(),
    stopped = vi.fn()
  actor.on('stopped', null, stopped).attack(skill as never)
  pass(200)
  actor.pause()
  // A paused figure runs at a rate of 1e-9, so this second adds next to nothing to the 200 ms
  // played. After 199 more the strike of 400 is still 1 ms short.
  pass(1000)
  actor.resume()
  pass(199)
  expect(stopped).not.toHaveBeenCalled()
  pass(2)
  expect(stopped).toHaveBeenCalledWith('atk')
})

test('whoever cleans up within a callback leaves nothing behind', () => {
  const actor = enter(),
    late = vi.fn()
  actor.showAppear()
  actor.chat('退后！')
  actor.resultUpdate({ type: BattleResultType.BUFF_ADD, pid: 0, buff: buff(1, 1) })
  for (const value of [-10, -20]) {
    actor.resultUpdate(hurt(value))
    checkFlyWord(hurt(value), actor)
  }
  actor.resultUpdate({ type: BattleResultType.DEAD, pid: 0 })
  field.addChild(new BattleBullet('arrow', 0, 0, 100, 100, 500))
  // Only the wait of 0 ms may end; the others are due after the cleaning at 99 ms, two of them
  // just 1 ms later.
  for (const ms of [0, 100, 100, 2000]) BattleTween.to(late, { complete: late }, ms)
  const clean = () => {
    BattleTween.clearAll()
    EffectAnim.disposeAll()
    FlyWordQueue.clear()
    actor.dispose()
  }
  BattleTween.to(field, { complete: clean }, 99)
  // One large step in which everything falls due, so the cleaning has to stop what the clock would
  // still have handled within this very step.
  clock.step(5000)
  expect([late.mock.calls.length, ended, field.children]).toEqual([1, [], []])
  // Looks into the clock's own lists, since a forgotten task or tween would not show on the field.
  const { tasks, tweens, frames } = battleClock as unknown as Record<string, unknown[]>
  expect([tasks, tweens, frames]).toEqual([[], [], []])
})
