import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { TplName } from '../../protocol/tables'
import { SoulTabsMan } from './SoulTabsMan'

export interface PrayerChance {
  item: Item
  /** In per cent. */
  rate: number
}

/** What a prayer may bring at each level, the likeliest last. */
export class DestinyPrayRwdMan extends SoulTabsMan<'DestinyPrayRwd', PrayerChance> {
  static readonly getIns = single(() => new DestinyPrayRwdMan('DestinyPrayRwd'))
  protected override taps = () => ({})

  /** Opens the tab of a level. */
  show(level: number): void {
    this.first = level - 1
    this.openUI()
  }

  protected override entriesOf(level: number): PrayerChance[] {
    const rows = (TplMan.getTplInfo(TplName.MING_GE_PRAY_RWD) ?? []).filter(row => row.level === level),
      all = rows.reduce((sum, { weight }) => sum + weight, 0)
    return rows
      .toSorted((a, b) => a.weight - b.weight || a.id - b.id)
      .map(({ item, weight }) => ({ item: ItemUtil.parseItemStr(item), rate: (weight / all) * 100 }))
  }
}
