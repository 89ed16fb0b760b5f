import type { MingGe } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Chooses a soul of a kind for a slot of a hero, in place of the one there. */
export class MingGeChooseMan extends LaterMan {
  static override readonly getIns = single(() => new MingGeChooseMan())

  show(_type: number, _soul: MingGe | null, _heroIdHex: string, _pos: number): void {
    this.openUI()
  }
}
