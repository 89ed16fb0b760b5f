import { clock } from '../engine/Clock'
import { answer, type Callback } from '../engine/Handler'
import type { TapEvent } from '../engine/Input'
import { loader } from '../engine/Loader'
import { playLoop, playOnce, type Stop } from '../engine/sound'

/** The file of the music that should sound, and what does. */
let wanted = ''
let music = { file: '', stop: () => {} }
let fanfare: Stop = () => {}
/** The last tap that sounded. */
let heard: TapEvent | undefined
let playingUIVoice: Stop | undefined
const playingBattleVoiceDic: Record<string, Stop> = {}

const fileOf = (key = 'city') => `bgm_${key}.mp3`
const say = (file: string): Stop => (SoundMan.voiceOn ? playOnce(`sound/${file}`) : () => {})

/** Everything that sounds, by the names of its files. There is one music at a time. */
export const SoundMan = {
  /** What the player wants to hear. */
  musicOn: true,
  soundOn: true,
  voiceOn: true,

  /** The handler runs when the sound is over, heard or not. */
  playSound(file: string, handler?: Callback) {
    if (SoundMan.soundOn) playOnce(`sound/${file}`, handler)
    else answer(handler)
  },

  /** A tap is heard once, by the first that has a sound for it: the innermost thing. */
  playTap(event: TapEvent, file = 'se_button_click.wav') {
    if (event !== heard) SoundMan.playSound(file)
    heard = event
  },

  /** Fetches effects that will soon be wanted: one that comes too late is not heard. */
  prepare(files: Iterable<string>) {
    if (SoundMan.soundOn) for (const file of files) loader.loadAhead(`sound/${file}`)
  },

  /** In place of the music; then the city's begins, unless other music has by then, which cuts the fanfare short. */
  playFanfare(file: string) {
    SoundMan.stopMusic()
    const done = () => SoundMan.hasMusic || SoundMan.playBGM()
    if (SoundMan.soundOn) fanfare = playOnce(`sound/${file}`, done)
    else done()
  },

  get hasMusic(): boolean {
    return !!wanted
  },

  playMusic(file: string) {
    if (SoundMan.musicOn) want(file)
  },

  /** Music by its occasion: "pve", "pvp" or "raceTower", else that of the city. */
  playBGM(key?: string) {
    SoundMan.playMusic(fileOf(key))
  },

  /** Stops this music, not another one that has taken its place. */
  stopBGM(key?: string) {
    if (wanted === fileOf(key)) SoundMan.stopMusic()
  },

  stopMusic() {
    want('')
  },

  /** A hero speaks on a screen and silences the one before. */
  playUIVoice(file: string) {
    playingUIVoice?.()
    playingUIVoice = say(file)
  },

  /** A hero speaks in a battle. Others may speak too, but nobody says the same thing twice at once. */
  playBattleVoice(file: string) {
    playingBattleVoiceDic[file]?.()
    playingBattleVoiceDic[file] = say(file)
  },
}

/** From the next frame on: music that stops and is wanted again at once, as from one fight to the next, goes on. */
function want(file: string) {
  wanted = file
  clock.nextFrame(SoundMan, follow)
}

function follow() {
  if (music.file === wanted) return
  music.stop()
  // the city's suits it
  if (wanted && wanted !== fileOf()) fanfare()
  music = { file: wanted, stop: wanted ? playLoop(`sound/${wanted}`) : () => {} }
}
