/*
 * Checks players from the fetched description to the placed pictures, with the network, decoding
 * and fault reports stubbed. Each test puts its players on the shared stage, which starts the
 * loading, and gives them a `Clock` of its own. Loading settles in real time, while motion time
 * passes only through `clock.step`, so a test first waits for the load and then steps to exact
 * moments.
 */
import { type Sprite as Picture, TextureSource } from 'pixi.js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { FigureInfo, FramesInfo } from '../../protocol/assets'
import { Clock } from '../Clock'
import { faults } from '../fault'
import { loader } from '../Loader'
import { Sprite } from '../Sprite'
import { stage } from '../Stage'
import { AnimPlayer } from './AnimPlayer'
import { RoleModel } from './RoleModel'

/** An arm that turns about a body, which shifts. */
const figure = (width: number): FigureInfo => ({
  image: `anim/${width}.webp`,
  parts: [
    { name: 'arm', parent: 'body', joint: [10, 0], cut: [0, 0, width, 4, 0, -2] },
    { name: 'body', joint: [0, -20], cut: [20, 0, 8, 8, -4, -4] },
  ],
  motions: {
    idle: [
      {
        ms: 1000,
        keys: [
          [0, {}],
          [0.5, { body: { y: 8 } }],
          [1, {}],
        ],
      },
    ],
    atk: [
      {
        ms: 400,
        even: true,
        keys: [
          [0, {}],
          [1, { arm: { turn: 90, alpha: 0.5 }, body: { x: 100, alpha: 0.5 } }],
        ],
      },
    ],
  },
})
/**
 * Three frames at 10 a second last 300 ms. Frame i is cut at x = 10i and placed at (i, -5), so
 * either number tells which one shows.
 */
const run: FramesInfo = { image: 'anim/run.webp', rate: 10, frames: [0, 1, 2].map(i => [i * 10, 0, 10, 10, i, -5]) }
const files: Record<string, unknown> = { 'anim/1/1.json': figure(11), 'anim/2/2.json': figure(12), 'anim/run.json': run }

let reports: string[]
beforeEach(() => {
  reports = []
  vi.spyOn(faults, 'report').mockImplementation((kind, text) => reports.push(`${kind} ${text}`))
  vi.spyOn(loader, 'decode').mockImplementation(async () => new TextureSource({ width: 64, height: 64 }))
  // A picture only needs an answer that succeeds, since `decode` is stubbed; any other unlisted
  // address gets a 404.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async url => {
    const file = files[String(url)]
    return file || String(url).endsWith('.webp') ? new Response(JSON.stringify(file ?? '')) : new Response('', { status: 404 })
  })
})
afterEach(() => {
  stage.removeChildren()
  vi.restoreAllMocks()
})

/**
 * The first child of a player's view holds its pictures, in the order of `parts`: the arm comes
 * first although it hangs on the body.
 */
const inks = (player: Sprite) => player.view.children[0].children as Picture[]
const arrived = (player: Sprite) => vi.waitFor(() => expect(inks(player).length).toBeGreaterThan(0), 10_000)

test('parts follow their parents, and poses between the keys are blended', async () => {
  const clock = new Clock(),
    player = stage.addChild(new AnimPlayer('1/1', false, clock))
  // Nothing has loaded yet, so this only stores the motion; it begins once the pictures are in
  // place.
  player.play('atk')
  await arrived(player)
  const [arm, body] = inks(player)
  clock.step(200)
  expect([body.x, body.y, body.alpha]).toEqual([50, -20, 0.75])
  // Half of the 400 ms has passed. The arm stands at the body's (50, -20) plus its joint (10, 0),
  // and its own opacity 0.75 is multiplied by the body's. Poses are stored as 32-bit floats, hence
  // the rounding.
  expect([arm.x, arm.y, arm.angle, arm.alpha].map(Math.fround)).toEqual([60, -20, 45, 0.75 * 0.75].map(Math.fround))
  clock.step(1000)
  expect([arm.x, Math.round(arm.angle)]).toEqual([110, 90])
  // the gentle way of a motion that is not even
  player.play('idle', true)
  // The loop leaves 125 of 1000 ms, a quarter of the way to the key at 0.5; eased, 0.25² × (3 - 2
  // × 0.25) = 0.15625.
  clock.step(1125)
  expect(body.y).toBeCloseTo(-20 + 8 * 0.15625)
})

test('a run shows frame after frame at its own rate and place, follows its play rate, and rests on the last one', async () => {
  const clock = new Clock(),
    player = stage.addChild(new AnimPlayer('run', false, clock)),
    ends: string[] = []
  player.on('stopped', null, () => ends.push(`${clock.now}`))
  await arrived(player)
  const [ink] = inks(player),
    shown = () => [ink.texture.frame.x, ink.x, ink.y]
  clock.step(100)
  expect(shown()).toEqual([10, 1, -5])
  player.playRate = 0.5
  // The 100 ms already played are kept, and 199 more at half rate make 199.5, just short of frame
  // 2 at 200.
  clock.step(199)
  expect(shown()).toEqual([10, 1, -5])
  clock.step(300)
  // The 200 ms left at the change take 400 at half rate, so the end falls at 500, within this
  // step.
  expect([shown(), ends]).toEqual([[20, 2, -5], ['500']])
})

test('a role breathes again after a motion, and the last figure asked for shows', async () => {
  const clock = new Clock(),
    role = stage.addChild(new RoleModel(clock)),
    ends: string[] = []
  role.on('stopped', null, (motion: string) => ends.push(motion))
  role.changeSkin(1)
  role.changeSkin(2)
  await arrived(role)
  // Leaves the first skin time to arrive late; the widths 11 and 12 tell the two figures apart.
  await new Promise(resolve => setTimeout(resolve, 5))
  expect(inks(role)[0].texture.frame.width).toBe(12)
  role.play('a motion that nobody drew')
  clock.step(400)
  expect(ends).toEqual(['a motion that nobody drew'])
  clock.step(500)
  // Idle began again at 400, so 500 ms later it is at its middle key: -20 + 8 = -12.
  expect(inks(role)[1].position).toMatchObject({ x: 0, y: -12 })
})

test('what is missing leaves a gap and one report, and its end is told', async () => {
  const clock = new Clock(),
    ends: string[] = []
  for (const name of ['first', 'second']) stage.addChild(new AnimPlayer('none', false, clock)).on('stopped', null, () => ends.push(name))
  // Reported names are remembered for the whole module, so another test that expects this report
  // needs another name.
  await vi.waitFor(() => expect(reports).toEqual(['AnimLoadFail none']), 10_000)
  clock.step(1)
  expect(ends).toEqual(['first', 'second'])
})

test('hidden and far outside the stage it does not move, yet time goes on', async () => {
  const clock = new Clock(),
    box = stage.addChild(new Sprite()),
    player = box.addChild(new AnimPlayer('1/1', true, clock))
  await arrived(player)
  const [, body] = inks(player)
  const still = [() => (box.visible = false), () => (box.x = 5000)]
  for (const hide of still) {
    const y = body.y
    hide()
    clock.step(500)
    expect(body.y).toBe(y)
    Object.assign(box, { visible: true, x: 0 })
  }
  // The clock is now at 1500, which is 500 ms into the second round of the loop.
  clock.step(500)
  expect(body.y).toBe(-12)
})
