import type { Prop } from '../../frame/data/Bag'
import { LaterMan } from '../LaterMan'

/** What is to be known of a prop that gives a skin. */
export class LihuitipsMan extends LaterMan {
  private static popup?: LihuitipsMan

  static override getIns(): LihuitipsMan {
    return (LihuitipsMan.popup ??= new LihuitipsMan())
  }

  show(_prop: Prop): void {
    this.openUI()
  }
}
