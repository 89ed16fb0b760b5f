import { Behaviour, type Sprite } from '../engine'
import { SoundMan } from '../frame/SoundMan'

/** Sounds when its owner is clicked. */
export class ClickSound extends Behaviour {
  soundName = 'se_button_click.wav'

  attach(owner: Sprite) {
    owner.on('click', this, this.play)
  }

  private play() {
    SoundMan.playSound(this.soundName)
  }
}
