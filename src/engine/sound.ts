import { clock } from './Clock'
import { faults } from './fault'
import { answer, type Callback } from './Handler'
import { loader } from './Loader'

/** Ends a sound. Nobody is told. */
export type Stop = () => void

/** Ms after which an effect that is still on its way has lost its sense: several taps would sound at once, long after them. */
const LATEST = 1000
/** Seconds in which a sound ends that is stopped: cut off in the midst of a wave it would click. */
const FADE = 0.03
/** Browsers differ in which of these lets a page sound. */
const touches = ['pointerdown', 'pointerup', 'touchend', 'keydown']
let context: AudioContext | undefined, wake: () => void
const awake = new Promise<void>(resolve => (wake = resolve))
/** Begins to fetch music. It is large: what the eye waits for is asked for before. */
export let letMusicIn: () => void
const letIn = new Promise<void>(resolve => (letMusicIn = resolve))
const effects = new Map<string, Promise<AudioBuffer | null>>()

if (globalThis.AudioContext) {
  for (const type of touches) addEventListener(type, touched, true)
  document.addEventListener('visibilitychange', () => (document.hidden ? context?.suspend() : context?.resume()))
}

/** Plays a sound once. `done` runs when it is over: at once where it can't be heard, as before the first touch and without a screen. */
export function playOnce(address: string, done?: Callback): Stop {
  if (!context) {
    answer(done)
    return () => {}
  }
  const buffer = effects.get(address) ?? decode(address, 'load')
  effects.set(address, buffer)
  return play(buffer, false, done)
}

/** Plays music over and over without a gap, from the first touch on, once music is let in. */
export function playLoop(address: string): Stop {
  let stopped = false
  // decoded music is large: it is not kept
  const stop = play(
    Promise.all([awake, letIn]).then(() => (stopped ? null : decode(address, 'loadAhead'))),
    true,
  )
  return () => {
    stopped = true
    stop()
    loader.cancel(address)
  }
}

function play(sound: Promise<AudioBuffer | null>, loop: boolean, done?: Callback): Stop {
  const asked = clock.now
  let stopped = false,
    fade = () => {}
  sound.then(buffer => {
    if (stopped) return
    if (!buffer || (!loop && clock.now - asked > LATEST)) return answer(done)
    const device = context!,
      source = new AudioBufferSourceNode(device, { buffer, loop }),
      volume = new GainNode(device)
    fade = () => {
      volume.gain.setTargetAtTime(0, device.currentTime, FADE / 5)
      source.stop(device.currentTime + FADE)
    }
    source.onended = () => stopped || answer(done)
    source.connect(volume).connect(device.destination)
    source.start()
  })
  return () => {
    stopped = true
    fade()
  }
}

async function decode(address: string, load: 'load' | 'loadAhead'): Promise<AudioBuffer | null> {
  const bytes = await new Promise<unknown>(resolve => loader[load](address, resolve))
  // it may be there the next time
  if (bytes === undefined) effects.delete(address)
  // decoding uses its bytes up, and the loader keeps these
  const buffer = bytes ? await context!.decodeAudioData((bytes as ArrayBuffer).slice(0)).catch(() => null) : null
  if (!buffer) faults.report('SoundLoadFail', address)
  return buffer
}

function touched() {
  context ??= new AudioContext()
  context.resume()
  wake()
}
