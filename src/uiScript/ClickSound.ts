import { Behaviour, type Sprite, type TapEvent } from '../engine'
import { SoundMan } from '../frame/SoundMan'

/** What has a sound of its own. */
const sounds = new WeakMap<Sprite, string | undefined>()

/** For taps with a sound of their own, and those that no screen hears: all others sound by themselves. */
export class ClickSound extends Behaviour {
  soundName = ''

  attach(owner: Sprite) {
    if (this.soundName) nameSound(owner, this.soundName)
    owner.on('click', owner, play)
  }
}

/** How a click on this sounds from now on; as usual without a name. */
export function nameSound(owner: Sprite, name?: string) {
  sounds.set(owner, name)
}

function play(this: Sprite, event: TapEvent) {
  SoundMan.playTap(event, sounds.get(this))
}
