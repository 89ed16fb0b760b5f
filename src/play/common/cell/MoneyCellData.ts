import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Item } from '../../../frame/util/TplQuery'
import { ItemType } from '../../../protocol'

/** What a `MoneyCell` shows. */
export interface Money {
  item: Item
  /** Whether it is held against what the player owns. */
  isCost: boolean
}

/** Makes the data of money cells. */
export const MoneyCellData = {
  getWealthTypeData: (wealthType: number, num: number, isCost = false): Money =>
    MoneyCellData.getTypeData({ type: ItemType.WEALTH, tid: wealthType, num }, isCost),
  getTypeData: (item: Item, isCost = false): Money => ({ item, isCost }),
  getStrTypeData: (text: string, isCost = false): Money => ({ item: ItemUtil.parseItemStr(text), isCost }),
  /** How much the player has of what an item string names. */
  getOwnedData: (text: string): Money => MoneyCellData.getTypeData({ ...ItemUtil.parseItemStr(text), num: ItemUtil.getNumByItemStr(text) }),
  /** Of a price among the global values. */
  getGlobalData: (id: number, isCost = false): Money => MoneyCellData.getStrTypeData(TplMan.getGlobalValue(id, 1), isCost),
}
