import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Bought } from '../../protocol'
import type { PackRow } from '../../protocol/tables/offer'
import { papers } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'
import { holdMoved } from '../common/holdBack'
import { priceOf } from './OfferMan'

/** A pack with its row. */
export interface Pack extends Bought {
  tpl: PackRow
  /** Buys or takes it. */
  press(): unknown
}

/** How often it can still be bought. */
export const leftOf = ({ tpl, purchaseNum }: Pack) => Math.max(0, tpl.limitNum - purchaseNum)
export const isFree = ({ price, payItemId, m1Price }: PackRow) => !price && !payItemId && !m1Price

/** The row `pack` of the layouts. One that costs nothing is gold, one that is sold out pale. */
export class PackCell extends BaseCell<Pack> {
  override built(): void {
    this.part('btnGet')?.on('click', this, () => this.dataSource.press())
  }

  protected override fill(pack: Pack): void {
    const left = leftOf(pack)
    this.set('paper', { skin: papers[left ? Number(isFree(pack.tpl)) : 2] })
    // the next one takes the place of what is sold out
    holdMoved(pack.tid, this.part('btnGet')!)
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(pack.tpl.rwd)
    this.set('leftLab', { text: `${left}` })
    this.set('btnGet', { visible: left > 0, label: priceOf(pack.tpl) })
    this.set('imgGot', { visible: !left })
  }
}
