import { clock, type Sprite } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { SoundMan } from '../../frame/SoundMan'

const FLASH_MS = 350,
  TWINKLE_MS = 500
/** How victory and defeat sound. */
export const WIN_SOUND = 'se_battlewin.wav',
  LOSE_SOUND = 'se_battlelose.wav'
const playing: UIEffect[] = []

/** The animations over the result of a fight, with their sounds. One popup shows them at a time. */
export const ResultEffects = {
  /** The last box lies behind the popup's ground, the others before it. */
  win([box1, box2, box3, box4]: readonly [Sprite, Sprite, Sprite, Sprite]): void {
    begin(WIN_SOUND)
    show('UI/shengli_2', box2, 105)
    clock.once(FLASH_MS, ResultEffects, () => show('UI/shengli_3', box3, 105))
    clock.once(TWINKLE_MS, ResultEffects, () => {
      show('UI/shengli_1', box1, 55, true)
      show('UI/shengli_4', box4, 55, true)
    })
  },

  /** @param y of the animation in the box */
  lose(box: Sprite, y: number): void {
    begin(LOSE_SOUND)
    show('UI/shibai_1', box, y)
  },

  clear(): void {
    clock.clearAll(ResultEffects)
    for (const effect of playing.splice(0)) effect.dispose()
  },
}

function begin(sound: string) {
  ResultEffects.clear()
  SoundMan.playFanfare(sound)
}

function show(name: string, box: Sprite, y: number, loop = false) {
  playing.push(box.addChild(new UIEffect(name, loop)).pos(box.width / 2, y))
}
