import { answer, type Callback } from '../engine/Handler'
import { playLoop, playOnce, type Stop } from '../engine/sound'

let music: { file: string; stop: Stop } | undefined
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

  get hasMusic(): boolean {
    return !!music
  },

  playMusic(file: string) {
    if (!SoundMan.musicOn || music?.file === file) return
    SoundMan.stopMusic()
    music = { file, stop: playLoop(`sound/${file}`) }
  },

  /** Music by its occasion: "pve", "pvp" or "raceTower", else that of the city. */
  playBGM(key?: string) {
    SoundMan.playMusic(fileOf(key))
  },

  /** Stops this music, not another one that has taken its place. */
  stopBGM(key?: string) {
    if (music?.file === fileOf(key)) SoundMan.stopMusic()
  },

  stopMusic() {
    music?.stop()
    music = undefined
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
