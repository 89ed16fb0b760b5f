import { Behaviour, type Sprite, type TapEvent } from '../engine'
import { SoundMan } from '../frame/SoundMan'

const USUAL = 'se_button_click.wav'
/** What has a sound of its own. */
const sounds = new WeakMap<Sprite, string>()
/** The last tap that sounded. */
let heard: TapEvent | undefined

/** Sounds when its owner is clicked. Of owners that stand in each other only the innermost sounds, and each only once. */
export class ClickSound extends Behaviour {
  soundName = ''

  attach(owner: Sprite) {
    if (this.soundName) nameSound(owner, this.soundName)
    owner.on('click', owner, play)
  }
}

/** How a click on this sounds from now on; as usual without a name. */
export function nameSound(owner: Sprite, name = USUAL) {
  sounds.set(owner, name)
}

function play(this: Sprite, event: TapEvent) {
  if (event !== heard) SoundMan.playSound(sounds.get(this) ?? USUAL)
  heard = event
}
