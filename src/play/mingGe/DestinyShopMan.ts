import { LaterMan } from '../LaterMan'

/** Sells destiny souls. */
export class DestinyShopMan extends LaterMan {
  private static popup?: DestinyShopMan

  static override getIns(): DestinyShopMan {
    return (DestinyShopMan.popup ??= new DestinyShopMan())
  }
}
