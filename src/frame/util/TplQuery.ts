import { faults } from '../../engine'
import { ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { toItemId } from '../def/wealthProps'
import { TplMan } from '../tpl/TplMan'

/** What the template row of every item tells, whatever its kind. */
export interface ItemTpl {
  name: string
  icon: string | number
  quality: number
}

/** An item with its template rows, once they are attached. */
export interface Item {
  type?: number
  tid: number
  num?: number
  baseTpl?: ItemTpl
  /** Of a destiny soul. */
  qualityTpl?: Row<'MING_GE_QUALITY'>
  /** Of a fragment. */
  fragTpl?: Row<'FRAGMENT'>
}

/** The table of each kind of item. Currencies and fragments stand among the props. */
const tables = {
  [ItemType.WEALTH]: TplName.PROP,
  [ItemType.HERO]: TplName.HERO,
  [ItemType.EQUIP]: TplName.EQUIP,
  [ItemType.PROP]: TplName.PROP,
  [ItemType.FRAGMENT]: TplName.PROP,
  [ItemType.RUNE]: TplName.RUNE,
  [ItemType.MING_GE]: TplName.MING_GE,
  [ItemType.FAIRY]: TplName.FAIRY,
  [ItemType.FAIRYFRAG]: TplName.FAIRY_FRAGMENT,
}

const unknown = new Set<string>()

/** Attaches template rows to records, in place. */
export const TplQuery = {
  queryItem(item: Item, itemType = item.type) {
    const tid = itemType === ItemType.WEALTH ? toItemId(item.tid) : item.tid
    const tpl: ItemTpl | null = TplMan.getTplInfo(tables[itemType as keyof typeof tables], tid ?? '')
    item.baseTpl = tpl ?? undefined
    if (itemType === ItemType.MING_GE) item.qualityTpl = TplMan.getTplInfo(TplName.MING_GE_QUALITY, tpl?.quality ?? '') ?? undefined
    if (itemType === ItemType.FRAGMENT) item.fragTpl = TplMan.getTplInfo(TplName.FRAGMENT, item.tid) ?? undefined
  },

  /** Whether the tables have a row for an item. The server may know more than a page that was opened before: that is left out, and reported once. */
  isKnown({ type, tid, baseTpl }: Item): boolean {
    const item = `${type}:${tid}`
    if (!baseTpl && !unknown.has(item)) faults.report('normalError', `no row for item ${item}`)
    if (!baseTpl) unknown.add(item)
    return !!baseTpl
  },

  /** A skill without a row stays without one. */
  querySkill(skill: { tid: number; baseTpl?: Row<'SKILL'> }) {
    const tpl = TplMan.getTplInfo(TplName.SKILL, skill.tid)
    if (tpl) skill.baseTpl = tpl
  },
}
