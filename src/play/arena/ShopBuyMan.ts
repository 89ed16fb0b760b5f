import { single } from '../../frame/single'
import { LaterMan } from '../LaterMan'

/** Tickets for the arena. */
export class ShopBuyMan extends LaterMan {
  static override readonly getIns = single(() => new ShopBuyMan())

  /** Opens with a count to begin with. */
  showBuyDetail(_count = 1): void {
    this.openUI()
  }
}
