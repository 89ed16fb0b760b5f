import type { Equip } from '../../../frame/util/EquipParser'
import { StarGrid } from './StarGrid'

/** A piece of equipment, with its stars and the camp that it is marked for. */
export class EquipGrid extends StarGrid<Equip> {
  protected override updateInfo(): void {
    super.updateInfo()
    const { baseTpl, campMark } = this.info
    this.showMarks(baseTpl?.star ?? 0, campMark ? `camp${campMark}.png` : '')
  }
}
