/*
 * Lists the souls of the handbook, one quality per tab, whether the player owns them or not. Each
 * table row that may be shown becomes an item made up on the spot, in the order of the ids.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Item, TplQuery } from '../../frame/util/TplQuery'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { SoulTabsMan } from './SoulTabsMan'

/** All destiny souls that there are. */
export class DestinyTuJMan extends SoulTabsMan<'DestinyTuJ', Item> {
  static readonly getIns = single(() => new DestinyTuJMan('DestinyTuJ'))
  protected override taps = () => ({})

  protected override entriesOf(quality: number): Item[] {
    const rows = (TplMan.getTplInfo(TplName.MING_GE) ?? []).filter(row => row.quality === quality && row.isShow === 1)
    return rows
      .toSorted((a, b) => a.id - b.id)
      .map(({ id }) => {
        const soul: Item = { type: ItemType.MING_GE, tid: id, num: 1 }
        // Called for what it does to `soul`: its result is not used, and the same object goes on
        // to the cell, which reads `baseTpl` from it.
        TplQuery.queryItem(soul)
        return soul
      })
  }
}
