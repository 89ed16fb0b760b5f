import { type Pack, PackCell } from '../../offer/PackCell'

/** A pack of an event's shop, where all prices are in yuan. */
export class ActShopCell extends PackCell {
  protected override fill(pack: Pack): void {
    super.fill(pack)
    this.set('btnGet', { label: `${pack.tpl.price}元` })
  }
}
