import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { PrayerChance } from './DestinyPrayRwdMan'

/** Something that a prayer may bring, with its chance: "12.5%". */
export class MGPrayRwdCell extends BaseCell<PrayerChance> {
  protected override fill({ item, rate }: PrayerChance): void {
    GridFactory.addItemGrid(item, this.part('boxCtn')!)
    this.set('labRate', { text: `${Number(rate.toFixed(2))}%` })
  }
}
