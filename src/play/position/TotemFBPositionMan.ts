import type { FuncId } from '../../protocol/FuncId'
import { LaterMan } from '../LaterMan'

/** The line-up for a stage of the totem trial. */
export class TotemFBPositionMan extends LaterMan {
  private static _totem?: TotemFBPositionMan

  static override getIns(): TotemFBPositionMan {
    return (TotemFBPositionMan._totem ??= new TotemFBPositionMan())
  }

  /**
   * @param handler begins the fight, once, when the line-up has been saved
   * @param _needNum how many heroes of the camp `_needCamp` the stage requires, 0 for none
   */
  showTotemFB(_funcId: FuncId, _handler: () => void, _needNum: number, _needCamp: number): void {
    this.openUI()
  }
}
