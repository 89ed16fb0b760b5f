import { LaterMan } from '../LaterMan'
import type { TowerFloor } from './TowerFloorList'

/** The fights that hold the records of a floor. */
export class TowerVideoMan extends LaterMan {
  private static ins?: TowerVideoMan

  static override getIns(): TowerVideoMan {
    return (TowerVideoMan.ins ??= new TowerVideoMan())
  }

  show(_tpl: TowerFloor, _battleType: number): void {
    this.openUI()
  }
}
