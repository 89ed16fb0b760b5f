import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TreasureStore } from './TreasureStore'

/** How often each prize of a plate is won. */
export class TreasureDataMan extends PopupMan<'TreasureData'> {
  static readonly getIns = single(() => new TreasureDataMan('TreasureData'))
  protected override taps = () => ({})

  show(mallId: number): void {
    this.openUI()
    this._ui.chanceList.array = TreasureStore.showChanceData[mallId] ?? []
  }
}
