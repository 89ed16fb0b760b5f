import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil, type ItemObj } from '../../frame/util/ItemUtil'
import { FORGE_PIECES, ItemType, planForge } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'

const { bag, master } = GameData.getIns()
/** Asked after every change, so each part is looked for once. */
const tiers: Record<string, Row<'EQUIP'>[]> = {}
const tiersOf = (type: number, isRefine: number) =>
  (tiers[`${type}:${isRefine}`] ??= TplMan.getTplInfo(TplName.EQUIP, null, { type, isRefine }) ?? [])

/** What the forge can make of what the player has. */
export const ForgeData = {
  /** The pieces of a part that are made of others, the lowest tier first. */
  getProducts(part: number, isRefine: number): Row<'EQUIP'>[] {
    const all = tiersOf(part, isRefine)
    return all.filter(({ id }) => all.some(({ makeId }) => makeId === id))
  },

  /** What a piece is made of. */
  getSource: ({ id, type, isRefine }: Row<'EQUIP'>): Row<'EQUIP'> | undefined =>
    tiersOf(type, isRefine).find(({ makeId }) => makeId === id),

  /** How many of a piece can be made now. */
  getMost(product: Row<'EQUIP'>): number {
    const pieces = Math.floor(bag.equip.getNum(ForgeData.getSource(product)?.id ?? 0) / FORGE_PIECES)
    return product.makeM0 ? Math.min(pieces, Math.floor(master.wallet.m0 / product.makeM0)) : pieces
  },

  /** Whether anything of a part can be made. */
  canMake: (part: number, isRefine: number): boolean => ForgeData.getProducts(part, isRefine).some(row => ForgeData.getMost(row) > 0),

  /** All that can be made of a part at once, and the copper that it takes. */
  getOneKeyData(type: number): { list: ItemObj[]; m0: number } {
    const all = tiersOf(type, 0),
      counts = Object.fromEntries(all.map(({ id }) => [id, bag.equip.getNum(id)])),
      { list, m0 } = planForge(counts, all, master.wallet.m0)
    return { list: ItemUtil.splitStr2Arr(list.map(({ tid, num }) => `${ItemType.EQUIP}:${tid}:${num}`).join('#')), m0 }
  },
}
