import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { BodhiTree } from '../../protocol'
import { TplName } from '../../protocol/tables'

/** What the tree holds at most of what watering adds, and for how much of it it bears one fruit more. */
export const FULL = 300
const STEP = 100

/** The player's tree, as the server last told of it. */
export const BodhiTreeStore = {
  _bodhiTreeData: {} as Partial<BodhiTree>,

  /** The last moments are past, as long as there are none. */
  get state() {
    const { level = 1, grow = 0, ripeTime = Infinity, waterTime = Infinity, fertilizeTime = Infinity } = BodhiTreeStore._bodhiTreeData,
      now = GameData.getIns().serverTime,
      isTop = !TplMan.getTplInfo(TplName.BODHITREE_BASE, level + 1),
      isFull = grow >= FULL
    return {
      level,
      grow,
      ripeTime,
      waterTime,
      fertilizeTime,
      isTop,
      isFull,
      /** How many marks are reached, each worth one fruit more. */
      marks: Math.floor(grow / STEP),
      isRipe: ripeTime <= now,
      freeWater: !isFull && waterTime <= now,
      freeFertilizer: !isTop && fertilizeTime <= now,
    }
  },
}
