import { clock, type Sprite } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { SoundMan } from '../../frame/SoundMan'

const FLASH_MS = 350,
  TWINKLE_MS = 500
const playing: UIEffect[] = []

/** The animations over the result of a fight, with their sounds. One popup shows them at a time. */
export const ResultEffects = {
  /** The last box lies behind the popup's ground, the others before it. */
  win([box1, box2, box3, box4]: readonly [Sprite, Sprite, Sprite, Sprite]): void {
    begin('se_battlewin.wav')
    show('UI/shengli_2', box2, 105)
    clock.once(FLASH_MS, ResultEffects, () => show('UI/shengli_3', box3, 105))
    clock.once(TWINKLE_MS, ResultEffects, () => {
      show('UI/shengli_1', box1, 55, true)
      show('UI/shengli_4', box4, 55, true)
    })
  },

  /** @param y of the animation in the box */
  lose(box: Sprite, y: number): void {
    begin('se_battlelose.wav')
    show('UI/shibai_1', box, y)
  },

  clear(): void {
    clock.clearAll(ResultEffects)
    for (const effect of playing.splice(0)) effect.dispose()
  },
}

/** The music waits for the end of the sound, unless another fight has brought its own by then. */
function begin(sound: string) {
  ResultEffects.clear()
  SoundMan.stopMusic()
  SoundMan.playSound(sound, () => SoundMan.hasMusic || SoundMan.playBGM())
}

function show(name: string, box: Sprite, y: number, loop = false) {
  playing.push(box.addChild(new UIEffect(name, loop)).pos(box.width / 2, y))
}
