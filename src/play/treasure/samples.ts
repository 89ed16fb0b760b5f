/*
 * Opens two treasure popups on demand with sample content: the second gets the first ten prizes of
 * TREASURE_PROP, or fewer when the table is shorter, and an `again` that does nothing.
 */
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TplName } from '../../protocol/tables'
import { TreasureDataMan } from './TreasureDataMan'
import { TreasureGetPLMan } from './TreasureGetPLMan'

export const TreasureData = () => TreasureDataMan.getIns().show(1)
export const TreasureGetPL = () => {
  const items = TplMan.getTplInfo(TplName.TREASURE_PROP)!.map(({ item }) => ItemUtil.parseItemStr(item))
  TreasureGetPLMan.getIns().show({ items: items.slice(0, 10), times: 10, again: () => {} })
}
