/*
 * Plays music, effects and voices through `SoundMan` and the engine's sound code, with `Player`
 * taking the place of the browser's audio source. A started sound stands in `playing` until it
 * stops, and `heard` lets frames and promises pass before it reads the file names there. The
 * modules are loaded afresh before each test, since they keep the wanted music and the running
 * voices in module variables.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { Clock } from '../engine/Clock'
import type { SoundMan as Sounds } from './SoundMan'

/** What the page plays now, and how it is touched. */
let playing: Player[], touch: () => void, letMusicIn: () => void
/**
 * Filled after the reset, so that the clock stepped here is the one that `SoundMan` waits on.
 */
let SoundMan: typeof Sounds, clock: Clock

class Player {
  onended = () => {}
  connect = <Node>(node: Node) => node
  constructor(
    _: unknown,
    public sound: { buffer: string; loop: boolean },
  ) {}
  start = () => playing.push(this)
  /**
   * Reports its end like a real source, so a test can also call this to let a sound run out.
   */
  stop() {
    playing = playing.filter(p => p !== this)
    this.onended()
  }
}
const heard = async () => {
  // what ends or fails in one frame may begin something else in the next
  for (let frame = 0; frame < 2; frame++) {
    clock.step(16)
    // Real time, in which the promises of fetching and decoding settle; the engine's clock doesn't
    // move them.
    await new Promise(resolve => setTimeout(resolve, 5))
  }
  return playing.map(p => p.sound.buffer)
}

beforeEach(async () => {
  playing = []
  vi.stubGlobal(
    'AudioContext',
    class {
      resume() {}
      decodeAudioData = async (file: ArrayBuffer) => new TextDecoder().decode(file)
    },
  )
  vi.stubGlobal('AudioBufferSourceNode', Player)
  vi.stubGlobal(
    'GainNode',
    class {
      gain = { setTargetAtTime() {} }
      connect() {}
    },
  )
  vi.stubGlobal('addEventListener', (_: string, listener: () => void) => (touch = listener))
  vi.stubGlobal('document', { addEventListener() {} })
  // The body is the file's own name: "sound/click.wav" without its first 6 characters is
  // "click.wav", which decoding turns into the `buffer`.
  vi.stubGlobal('fetch', async (address: string) => new Response(address.slice(6), { status: address.includes('missing') ? 404 : 200 }))
  vi.resetModules()
  SoundMan = (await import('./SoundMan')).SoundMan
  letMusicIn = (await import('../engine/sound')).letMusicIn
  clock = (await import('../engine/Clock')).clock
})

test('music waits for the first touch and for what is fetched before it, and there is one at a time', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch')
  SoundMan.playMusic('bgm_launch.mp3')
  await heard()
  SoundMan.playBGM()
  letMusicIn()
  expect(await heard()).toEqual([])
  touch()
  expect(await heard()).toEqual(['bgm_city.mp3'])
  // One fetch, for the city: the launch music had been replaced before `letMusicIn`, so its file
  // was never asked for.
  expect(fetched).toHaveBeenCalledTimes(1)
  const city = playing[0]
  SoundMan.playBGM()
  SoundMan.stopBGM('pve')
  expect([await heard(), playing[0]]).toEqual([['bgm_city.mp3'], city])
  SoundMan.playBGM('pve')
  expect(await heard()).toEqual(['bgm_pve.mp3'])
  // one fight ends, and the next one begins at once
  const fight = playing[0]
  // `wanted` goes through three values within one frame; `follow` sees just the last, which equals
  // `music.file`, and keeps the player.
  SoundMan.stopBGM('pve')
  SoundMan.playBGM()
  SoundMan.playBGM('pve')
  expect([await heard(), playing[0]]).toEqual([['bgm_pve.mp3'], fight])
  SoundMan.stopBGM('pve')
  SoundMan.musicOn = false
  SoundMan.playBGM()
  expect(await heard()).toEqual([])
})

test('a fanfare brings the music back when it is over: heard, missing, muted, before any touch; the next fight cuts it short', async () => {
  letMusicIn()
  const win = (file: string) => SoundMan.playFanfare(file)
  win('se_battlewin.wav')
  touch()
  expect(await heard()).toEqual(['bgm_city.mp3'])
  win('se_battlewin.wav')
  expect(await heard()).toEqual(['se_battlewin.wav'])
  playing[0].stop()
  expect(await heard()).toEqual(['bgm_city.mp3'])
  win('se_battlewin.wav')
  await heard()
  // The city's music doesn't cut the fanfare, so both sound; in `follow` other music does.
  SoundMan.playBGM()
  expect(await heard()).toEqual(['se_battlewin.wav', 'bgm_city.mp3'])
  SoundMan.playBGM('pve')
  expect(await heard()).toEqual(['bgm_pve.mp3'])
  // A file that can't be had still runs `done`, which brings the city's music.
  win('missing.wav')
  expect(await heard()).toEqual(['bgm_city.mp3'])
  SoundMan.soundOn = false
  win('se_battlewin.wav')
  expect(await heard()).toEqual(['bgm_city.mp3'])
})

test('a screen has one voice, a battle many', async () => {
  touch()
  SoundMan.playUIVoice('a.wav')
  SoundMan.playUIVoice('b.wav')
  expect(await heard()).toEqual(['b.wav'])
  // The second "c.wav" stops the first, as voices in battle are kept by file name.
  for (const line of ['c.wav', 'd.wav', 'c.wav']) SoundMan.playBattleVoice(line)
  expect((await heard()).sort()).toEqual(['b.wav', 'c.wav', 'd.wav'])
})

test('an effect is heard with what it belongs to or not at all, and again when the connection is back', async () => {
  const { fetch } = globalThis,
    tap = () => SoundMan.playSound('click.wav')
  touch()
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('network')))
  tap()
  // Over 20 seconds of failing requests, after which the effect must still be obtainable.
  for (let i = 0; i < 20; i++) {
    clock.step(1000)
    await heard()
  }
  let arrive = () => {}
  vi.stubGlobal('fetch', (address: string) => new Promise(resolve => (arrive = () => resolve(fetch(address)))))
  for (let i = 0; i < 3; i++) tap()
  await heard()
  // The file arrives 3 seconds after the taps, too late to belong to them. The next tap then
  // sounds once, so none of the three was saved up.
  clock.step(3000)
  arrive()
  expect(await heard()).toEqual([])
  tap()
  expect(await heard()).toEqual(['click.wav'])
})
