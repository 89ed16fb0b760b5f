/*
 * Checks packs from the first user to the sweep that frees them, with the real loader and clock
 * but a stubbed fetch and decoder. The stub answers from a table of files and notes each address
 * asked for or aborted, while faults and user errors end up in one list of reports. Shelves and
 * loader outlive a single test, so the clock runs on after each one until idle packs are freed;
 * loaded descriptions may still stay behind.
 */
import { TextureSource } from 'pixi.js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AnimPlayer } from './anim'
import { clock } from './Clock'
import { FramePack } from './FramePack'
import { faults } from './fault'
import { Image } from './Image'
import { loader } from './Loader'
import { ResPack } from './ResPack'
import { stage } from './Stage'
import { device } from './device'

/**
 * The first number of a frame is where it is cut from the picture, the last two are its offset
 * when shown.
 */
const info = {
  image: 'anim/fire.png',
  rate: 12,
  frames: [
    [0, 0, 4, 4, -2, -2],
    [4, 0, 4, 4, -1, -3],
  ],
}
/** What the resource server has, and the addresses asked for. */
let files: Record<string, unknown>, asked: string[], aborted: string[], reports: string[], seen: unknown[], away: boolean

beforeEach(() => {
  files = { 'img/a.png': {}, 'img/b.png': {}, 'anim/fire.json': info, 'anim/smoke.json': info, 'anim/fire.png': {} }
  away = false
  asked = []
  aborted = []
  reports = []
  seen = []
  faults.report = (kind, text) => reports.push(`${kind} ${text}`)
  // The stub sends JSON even for pictures, which no real decoder would take. A width of 8 holds
  // both frames of 4 side by side.
  loader.decode = async () => new TextureSource({ width: 8, height: 4 })
  vi.stubGlobal('reportError', (error: Error) => reports.push(error.message))
  vi.stubGlobal('fetch', async (address: string, { signal }: { signal: AbortSignal }) => {
    asked.push(address)
    signal.onabort = () => aborted.push(address)
    if (away) throw new TypeError('network')
    return new Response(JSON.stringify(files[address]), { status: address in files ? 200 : 404 })
  })
})
/** Everything idle is freed. */
afterEach(() => clock.step(60_000))

const loaded = () => new Promise(resolve => setTimeout(resolve, 5))
/**
 * The second load of a run of frames asks for the picture only, as its description stays in the
 * loader when the pack is freed.
 */
const kinds = [
  {
    name: 'a file',
    Pack: ResPack,
    key: 'img/a.png',
    loads: ['img/a.png'],
    again: ['img/a.png'],
    grace: 30_000,
    missing: 'ResPackLoadFail img/none.png',
    none: 'img/none.png',
  },
  {
    name: 'a run of frames',
    Pack: FramePack as unknown as typeof ResPack,
    key: 'fire',
    loads: ['anim/fire.json', 'anim/fire.png'],
    again: ['anim/fire.png'],
    grace: 10_000,
    missing: 'FramePackLoadFail none',
    none: 'none',
  },
]

test.each(kinds)(
  '$name is loaded once, tells its users the last one first, and outlives them by its grace period',
  async ({ Pack, key, loads, again: reloads, grace }) => {
    const users = ['first', 'second', 'broken'].map(name => ({ name }))
    function ready(this: { name: string }) {
      seen.push(this.name)
      if (this.name === 'broken') throw new Error('user fault')
    }
    const packs = users.map(user => Pack.getRes(key, user, ready))
    await loaded()
    expect([asked, seen, reports]).toEqual([loads, ['broken', 'second', 'first'], ['user fault']])
    for (const user of users) Pack.delRes(packs[0], user)
    // One release too many must not bring the count below zero, or the next user would not be
    // counted.
    Pack.delRes(packs[0], users[0])
    expect(packs[0].count).toBe(0)
    // 28 of 30 seconds for a file, 8 of 10 for frames: still within the grace period, so the same
    // pack comes back and calls at once.
    clock.step(grace - 2000)
    const again = Pack.getRes(key, users[0], () => seen.push('at once'))
    expect([again === packs[0], seen.at(-1)]).toEqual([true, 'at once'])
    clock.step(60_000)
    Pack.delRes(again, users[0])
    // The sweep runs every 2000 ms, so a pack may outlive its grace period by nearly that much.
    clock.step(grace + 2000)
    Pack.delRes(
      Pack.getRes(key, users[0], () => {}),
      users[0],
    )
    await loaded()
    expect(asked).toEqual([...loads, ...reloads])
  },
)

test.each(kinds)('$name that is missing is reported once, and its users still hear of it', async ({ Pack, none, missing }) => {
  const ready = (value: unknown) => seen.push(value),
    users = [{}, {}]
  const packs = users.map(user => Pack.getRes(none, user, ready))
  await loaded()
  // Users get the pack's value whether or not the load worked: the address for a file, an empty
  // list for frames.
  expect(seen).toEqual(Pack === ResPack ? [none, none] : [[], []])
  Pack.delRes(packs[0], users[0])
  Pack.getRes(none, users[0], ready)
  expect([seen.length, reports]).toEqual([3, [missing]])
  for (const user of users) Pack.delRes(packs[0], user)
})

test('who changes to another file is not called for the first, whose load ends when nobody else wants it', async () => {
  const user = {},
    ready = (address: string) => seen.push(address)
  const first = ResPack.getRes('img/a.png', user, ready)
  const same = ResPack.getRes('img/a.png', user, ready, first)
  expect([same, first.count]).toEqual([first, 1])
  const second = ResPack.getRes('img/b.png', user, ready, same)
  // On a native device a file is kept for 1000 ms only, so the sweeps within these 4000 ms free
  // the first one. Nothing has been awaited yet, so its request is still open and gets aborted.
  device.native = true
  clock.step(4000)
  device.native = false
  await loaded()
  expect([seen, aborted]).toEqual([['img/b.png'], ['img/a.png']])
  ResPack.delRes(second, user)
})

test('frames are cut from one picture in their order, with their places', async () => {
  const user = {},
    pack = FramePack.getRes('fire', user, frames => seen.push(...frames.map(f => [f.texture.frame.x, f.x, f.y])))
  await loaded()
  expect(seen).toEqual([
    [0, -2, -2],
    [4, -1, -3],
  ])
  FramePack.delRes(pack, user)
})

test('what the server could not give while it was away appears by itself when it is back', async () => {
  // Goes in small steps because each retry sets its timer only after the failure before it has
  // come through; one long step would fire just the first.
  const pass = async (seconds: number) => {
    for (let i = 0; i < seconds; i++) {
      clock.step(1000)
      await loaded()
    }
  }
  // of one moving picture the description is there already
  const shown = [new Image('img/a.png'), new AnimPlayer('fire'), new AnimPlayer('smoke'), new Image('img/none.png')],
    drawn = () => shown.map(({ view }) => view.getLocalBounds().width)
  away = true
  for (const node of shown) stage.addChild(node)
  await pass(60)
  expect(drawn()).toEqual([0, 0, 0, 0])
  expect(reports.sort()).toEqual([
    'AnimLoadFail fire',
    'AnimLoadFail smoke',
    'FramePackLoadFail fire',
    'ResPackLoadFail img/a.png',
    'ResPackLoadFail img/none.png',
  ])
  away = false
  // Neither the loader's longest retry wait nor the pause before a failed pack asks again exceeds
  // 8000 ms, so nine seconds reach the next try.
  await pass(9)
  expect(drawn()).toEqual([8, 4, 4, 0])
  asked = []
  await pass(60)
  // What has loaded is kept, and the 404 for the missing picture is final, so neither is asked for
  // again.
  expect(asked).toEqual([])
  stage.removeChildren()
})
