import type { Sprite } from '../../../engine'
import { type Item, TplQuery } from '../../../frame/util/TplQuery'
import { ItemType } from '../../../protocol'
import { ArtifactGrid } from './ArtifactGrid'
import { EquipGrid } from './EquipGrid'
import { FairyGrid } from './FairyGrid'
import { HeroGrid } from './HeroGrid'
import { ItemGrid } from './ItemGrid'
import { MingGeGrid } from './MingGeGrid'
import { PropGrid } from './PropGrid'
import { RuneGrid } from './RuneGrid'
import { SkillGrid } from './SkillGrid'
import { TotemGrid } from './TotemGrid'
import { WealthGrid } from './WealthGrid'

/** Kinds of items with icons of their own. Asked late, since an icon may open a popup that itself holds icons. */
const types = (): Record<number, new () => ItemGrid> => ({
  [ItemType.HERO]: HeroGrid,
  [ItemType.EQUIP]: EquipGrid as unknown as new () => ItemGrid,
  [ItemType.PROP]: PropGrid,
  [ItemType.RUNE]: RuneGrid as unknown as new () => ItemGrid,
  [ItemType.FAIRY]: FairyGrid as unknown as new () => ItemGrid,
  [ItemType.MING_GE]: MingGeGrid as unknown as new () => ItemGrid,
})

/** Puts icons into boxes. They fill their box, and a box holds one at a time, which serves one item after another. */
export const GridFactory = {
  /** Any item, hero or owned thing. It gets its template rows if it has none. */
  addItemGrid: (item: Item, box: Sprite): ItemGrid => put(kindOf(item), item, box),

  /** An icon that belongs to the caller. */
  getItemGrid: (item: Item): ItemGrid => make(kindOf(item), item),

  /** The small picture of a currency or prop, for a place beside an amount. */
  addWealthGridByInfo({ type, tid }: Item, box: Sprite): ItemGrid {
    const item: Item = { type, tid }
    TplQuery.queryItem(item)
    return put(WealthGrid, item, box)
  },
  addWealthGrid: (tid: number, box: Sprite): ItemGrid => GridFactory.addWealthGridByInfo({ type: ItemType.WEALTH, tid }, box),

  addSkillGrid: (skill: { tid: number }, box: Sprite): ItemGrid => put(SkillGrid, skill, box),
  addArtifactGrid: (artifact: { tid: number }, box: Sprite): ItemGrid => put(ArtifactGrid, artifact, box),
  addTotemGrid: (totem: { tid: number; grade: number }, box: Sprite): ItemGrid => put(TotemGrid, totem, box),

  removeGrid(box: Sprite): void {
    gridIn(box)?.dispose()
  },
}

const gridIn = (box: Sprite) => box.children.find(child => child instanceof ItemGrid)

function kindOf(item: Item): new () => ItemGrid {
  if (!item.baseTpl) TplQuery.queryItem(item)
  return types()[item.type!] ?? ItemGrid
}

function make<T extends Item>(Grid: new () => ItemGrid<T>, info: T): ItemGrid {
  const grid = new Grid()
  grid.info = info
  return grid as unknown as ItemGrid
}

/** An icon of the same kind stays, since a finger may be on it. A box without a size of its own takes that of the icon. */
function put<T extends Item>(Grid: new () => ItemGrid<T>, info: T, box: Sprite): ItemGrid {
  const old = gridIn(box),
    index = old ? box.getChildIndex(old) : box.children.length
  if (old?.constructor === Grid) return Object.assign(old, { info })
  old?.dispose()
  const grid = make(Grid, info),
    { width, height } = box,
    scale = Math.min(width / grid.width, height / grid.height)
  if (scale) grid.size(grid.width * scale, grid.height * scale).pos((width - grid.width) / 2, (height - grid.height) / 2)
  return box.addChildAt(grid, index)
}
