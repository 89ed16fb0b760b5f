import type { List } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Item, TplQuery } from '../../frame/util/TplQuery'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'

/** From the popup's upper edge to the ways, what one of them takes, how many show without scrolling, and what the paper needs below. */
const TOP = 236,
  WAY = 124,
  MOST = 4,
  BELOW = 46

/** The tables of ways to get things, and of ways to use them. */
export type WayTable = typeof TplName.PROPGETINFO | typeof TplName.PROP_USE_INFO

export interface Way {
  id: number
  /** Whether its function is open to the player. */
  open: boolean
  isRecommend: boolean
}

/** The ways that a template row names by their ids, those that are open first. */
export function waysOf(table: WayTable, ids?: string): Way[] {
  const ways = StrUtil.splitToNumArr(ids).flatMap(id => {
    const way = TplMan.getTplInfo(table, id)
    return way ? { id, open: !way.funcId || Managers.funcMan.checkFuncOpen(way.funcId, false), isRecommend: false } : []
  })
  return ways.sort((a, b) => Number(b.open) - Number(a.open))
}

/** The ways to more of an item. */
export function waysTo(item: Item): Way[] {
  if (!item.baseTpl) TplQuery.queryItem(item)
  return waysOf(TplName.PROPGETINFO, (item.baseTpl as { getInfo?: string } | undefined)?.getInfo)
}

/** Makes the list as high as its ways, and tells the height of the popup. */
export function heightOf(list: List<Way>): number {
  list.height = Math.min(MOST, Math.max(1, list.array!.length)) * WAY
  return TOP + list.height + BELOW
}
