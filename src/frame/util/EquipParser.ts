import { type EquipRecord, ItemType } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { type Attr, AttrType } from './AttrType'
import { TplQuery } from './TplQuery'

/** A piece of equipment as the client keeps it. */
export interface Equip extends EquipRecord {
  type: typeof ItemType.EQUIP
  baseTpl: Row<'EQUIP'>
  baseAttr?: Attr
  /** Combat power of the base attribute, and of what its mark adds for heroes of that camp. */
  baseCP: number
  campCP: number
}

export const EquipParser = {
  /** Completes a piece from the server, in place. */
  parseData(record: EquipRecord): Equip {
    const equip = record as Equip
    equip.type = ItemType.EQUIP
    TplQuery.queryItem(equip)
    const first = (attrs?: string) => AttrType.splitStr2Arr(attrs).slice(0, 1)
    const base = first(equip.baseTpl?.attr)
    equip.baseAttr = base[0]
    equip.baseCP = AttrType.attrArr2CP(base)
    equip.campCP = AttrType.attrArr2CP(first(equip.baseTpl?.campMarkAttr))
    return equip
  },
}
