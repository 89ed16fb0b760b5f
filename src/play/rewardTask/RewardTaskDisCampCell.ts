import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { BaseCell } from '../common/BaseCell'

/** What an errand asks for: a hero of a camp, or one with so many stars. */
export class RewardTaskDisCampCell extends BaseCell<{ camp?: number; star?: number }> {
  protected override fill({ camp, star }: { camp?: number; star?: number }): void {
    this.set('imgCamp', { skin: camp ? ResMan.getUrl(ResType.IMAGE_ICON, `camp${camp}`) : 'img/maoxian/task_star.png' })
    this.set('starLab', { text: `${star ?? ''}` })
  }
}
