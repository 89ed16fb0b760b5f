import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'

/** A floor of a camp's tower has more to tell than one of the tower. */
export type TowerFloor = Row<'TOWER'> & Partial<Row<'RACE_TOWER_TYPE_1'>>
export interface FloorEntry {
  tpl: TowerFloor
}

/** So many locked floors show above the one that the player is on. */
const AHEAD = 10
const { TOWER, RACE_TOWER_TYPE_1, RACE_TOWER_TYPE_2, RACE_TOWER_TYPE_3, RACE_TOWER_TYPE_4, RACE_TOWER_TYPE_5 } = TplName
const tables = [TOWER, RACE_TOWER_TYPE_1, RACE_TOWER_TYPE_2, RACE_TOWER_TYPE_3, RACE_TOWER_TYPE_4, RACE_TOWER_TYPE_5]

/** The floors of the six towers. */
export class TowerFloorList {
  static readonly getIns = single(() => new TowerFloorList())

  /** From the first floor of a tower on up to ten above the given one. */
  getCurShowList(type: number, level: number): FloorEntry[] {
    return this.all(type)
      .slice(0, level + AHEAD)
      .map(tpl => ({ tpl }))
  }

  count(type: number): number {
    return this.all(type).length
  }

  private all(type: number): TowerFloor[] {
    return (TplMan.getTplInfo(tables[type]) ?? []) as TowerFloor[]
  }
}
