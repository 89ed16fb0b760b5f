import { ItemType } from '../../protocol'
import { type Item, type ItemTpl, TplQuery } from './TplQuery'
import { WealthType } from './WealthType'

/** An entry of an item string, with its template row. */
export interface ItemObj extends Item {
  type: number
  num: number
  baseTpl: ItemTpl
}

/** Item strings name rewards, costs and prices: entries of kind, template id and count, such as "3:100210:5#0:0:2000". */
export const ItemUtil = {
  /** The entries in their order. Templates also write "0" or nothing where there is none. */
  splitStr2Arr: (text: string | undefined): ItemObj[] =>
    (text ?? '')
      .split('#')
      .filter(entry => entry.includes(':'))
      .map(entry => {
        const [type, tid, num] = entry.split(':').map(part => Number.parseInt(part, 10)),
          item = { type, tid, num }
        ItemUtil.parseItem(item)
        return item as ItemObj
      }),

  /** The first entry. */
  parseItemStr: (text: string): ItemObj => ItemUtil.splitStr2Arr(text)[0],

  /** Attaches the template row. */
  parseItem(item: Item): void {
    TplQuery.queryItem(item)
  },

  /** How many the player owns of what the first entry names. */
  getNumByItemStr(text: string): number {
    const { type, tid } = ItemUtil.parseItemStr(text)
    return ItemUtil.getNumByType(type, tid)
  },

  /** Currencies go by their item id too. */
  getNumByType: (type: number, tid: number): number =>
    (type === ItemType.WEALTH ? WealthType.toValue(tid) : WealthType.toTypeTidValue(type, tid)) ?? 0,

  /** Whether the player can pay it all. */
  checkEnough: (text: string | undefined): boolean =>
    ItemUtil.splitStr2Arr(text).every(({ type, tid, num }) => ItemUtil.getNumByType(type, tid) >= num),

  /** All that several item strings name, each item once. */
  totalOf(texts: string[]): ItemObj[] {
    const total: ItemObj[] = []
    for (const text of texts) ItemUtil.mergeItems(total, ItemUtil.splitStr2Arr(text))
    return total
  },

  /** Adds items to a list: to the count of the same item where it is already there. */
  mergeItems(target: { type?: number; tid: number; num?: number }[], items: { type?: number; tid: number; num?: number }[]): void {
    for (const item of items) {
      const same = target.find(({ type, tid }) => type === item.type && tid === item.tid)
      if (same) same.num = (same.num ?? 0) + (item.num ?? 0)
      else target.push(item)
    }
  },
}
