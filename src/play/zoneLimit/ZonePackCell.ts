import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Bought } from '../../protocol'
import type { Row } from '../../protocol/tables'
import type { CustomProgBar } from '../../uiScript/CustomProgBar'
import { BaseCell } from '../common/BaseCell'
import { type ChestCell, fillChests, type Milestone } from '../common/ChestCell'
import { priceOf } from '../offer/OfferMan'

/** A pack that the whole server buys: what the player has bought of it, and all together. */
export interface ZonePack {
  myData: Bought
  srvData: Bought
  tpl: Row<'ZONE_LIMIT'>
  /** Chests for everybody, by what all have bought. */
  milestones: Milestone[]
  buy(): unknown
}

/** A pack with its counts and chests. In a list its parts have plain names; those of a box by itself end in its number. */
export class ZonePackCell extends BaseCell<ZonePack> {
  override built(): void {
    this.part(`btnBuy${this.no}`)!.on('click', this, () => this.dataSource.buy())
  }

  protected override fill({ myData, srvData, tpl, milestones }: ZonePack): void {
    const { no } = this,
      left = Math.max(0, tpl.limitNum - myData.purchaseNum),
      bought = this.part(`srvLimitTimes${no}`)!
    const chests = [0, 1, 2].map(i => this.part<ChestCell>(`zonePrize${no}Box${i}`)!)
    fillChests(this.part<CustomProgBar>(`zoneBuyPro${no}`)!, chests, milestones, srvData.purchaseNum)
    this.part<List>(`rwdList${no}`)!.array = ItemUtil.splitStr2Arr(tpl.prop)
    this.set(`nameLab${no}`, { text: tpl.propName })
    this.set(`oldPrice${no}`, { text: `${tpl.oldPrice}元` })
    this.set(`btnBuy${no}`, { label: left ? priceOf(tpl) : '已售完', disabled: !left })
    this.set(`myLimitTimes${no}`, { text: `${left}` })
    Object.assign(bought, { text: `${Math.min(srvData.purchaseNum, tpl.zoneLimitNum)}` })
    this.set(`srvLimitMaxTimes${no}`, { text: `/${tpl.zoneLimitNum}`, x: bought.x + bought.width + 1 })
  }

  private get no(): string {
    return this.name.replace('box', '')
  }
}
