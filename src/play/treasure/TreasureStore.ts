import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { ItemType, type TreasureLog, type TreasurePool } from '../../protocol'
import { TplName } from '../../protocol/tables'

/** A prize of the plate, and how often of a hundred hunts it is won. */
export interface Chance {
  name: string
  chance: string
}

/** The two pools of the treasure hunt, by their ids, as the server last told of them. */
export const TreasureStore = {
  normalMallId: 1,
  highMallId: 2,
  rewardPropNum: 8,
  /** The tickets. */
  mallPropId: { 1: 100005, 2: 100006 } as Record<number, number>,
  allTreasureData: {} as Record<number, TreasurePool>,
  treasureLogData: {} as Record<number, TreasureLog[]>,
  showChanceData: {} as Record<number, Chance[]>,

  setPool(mallId: number, pool: TreasurePool): void {
    TreasureStore.allTreasureData[mallId] = pool
    TreasureStore.showChanceData[mallId] = chancesOf(pool)
  },

  /** The chests on the bar of a pool, with their states as `Chest` has them. */
  chestsOf(mallId: number) {
    const { luck = 0, boxes = [] } = TreasureStore.allTreasureData[mallId] ?? {},
      rows = TplMan.getTplInfo(TplName.TREASURE_BOXPRIZE, null, { mallId }) ?? []
    return rows.map(({ luck: num, rwd }, index) => ({ num, rwd, state: boxes.includes(index) ? 2 : luck < num ? 0 : 1 }))
  },

  isFree: (mallId: number): boolean => (TreasureStore.allTreasureData[mallId]?.freeTime ?? Infinity) <= TimeUtil.getTimeStamp(),

  /** New prizes cost nothing, and there is a ticket to win one; or a chest can be claimed. */
  isWaiting: (mallId: number): boolean =>
    (TreasureStore.isFree(mallId) && ItemUtil.getNumByType(ItemType.PROP, TreasureStore.mallPropId[mallId]) > 0) ||
    TreasureStore.chestsOf(mallId).some(({ state }) => state === 1),
}

function chancesOf({ goods }: TreasurePool): Chance[] {
  const rows = goods.flatMap(id => TplMan.getTplInfo(TplName.TREASURE_PROP, id) ?? []),
    all = rows.reduce((sum, { weight }) => sum + weight, 0)
  return rows.map(({ item, weight }) => {
    const { baseTpl, num } = ItemUtil.parseItemStr(item)
    return { name: `${baseTpl?.name}×${num}`, chance: `${((weight / all) * 100).toFixed(2)}%` }
  })
}
