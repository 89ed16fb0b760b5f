import type { FuncId } from '../../protocol/FuncId'
import { TotemFBPositionMan } from './TotemFBPositionMan'

/** The line-up for a floor of the tower, or of a camp's own tower. */
export class RaceTowerPositionMan extends TotemFBPositionMan {
  private static _ins2?: RaceTowerPositionMan

  static getIns2(): RaceTowerPositionMan {
    return (RaceTowerPositionMan._ins2 ??= new RaceTowerPositionMan())
  }

  /**
   * @param handler begins the fight, once, when the line-up has been saved
   * @param raceType the tower's camp, 0 for the tower of all
   * @param heroNum how many heroes of that camp the floor requires
   * @param targetLevel the next floor of the tower; the first one begins without a line-up
   */
  showRace(_funcId: FuncId, _handler?: () => void, _raceType = 0, _heroNum = 0, _targetLevel = 0): void {
    this.openUI()
  }
}
