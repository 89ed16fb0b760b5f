import { CampCell } from '../../common/cell/CampCell'
import { TotemStore } from './TotemStore'

/** The camp of a totem, with a dot while that can grow. */
export class TotemCampCell extends CampCell {
  protected override fill(camp: number): void {
    super.fill(camp)
    this.set('imgDot', { visible: TotemStore.checkDot(camp) })
  }
}
