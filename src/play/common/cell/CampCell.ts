import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { BaseCell } from '../BaseCell'

/** One choice of a camp filter: a camp, or 0 for all. */
export class CampCell extends BaseCell<number> {
  protected override fill(camp: number): void {
    this.set('imgCamp', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `camp${camp}`) })
  }
}
