import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { chancesOf } from '../../protocol/tables/prayers'
import { Managers } from '../Managers'
import { SoulTabsMan } from './SoulTabsMan'

/** Whether a find is a soul of the highest quality. */
export const isRarest = ({ type, baseTpl }: Item) => type === ItemType.MING_GE && baseTpl?.quality === 4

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
    const rows = (TplMan.getTplInfo(TplName.MING_GE_PRAY_RWD) ?? [])
      .filter(row => row.level === level)
      .map(row => ({ ...row, item: ItemUtil.parseItemStr(row.item) }))
    return chancesOf(rows, ({ item }) => isRarest(item), Managers.actSoulUpMan.rate)
      .toSorted((a, b) => a.chance - b.chance || a.id - b.id)
      .map(({ item, chance }) => ({ item, rate: chance * 100 }))
  }
}
