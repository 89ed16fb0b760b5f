import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'

/** A talent that can be learned, with a dot while the player can pay it. */
export class TalentCell extends BaseCell<Row<'HERO_TALENT'>> {
  protected override fill({ id, name, learnCost }: Row<'HERO_TALENT'>): void {
    GridFactory.addSkillGrid({ tid: id }, this.part('boxCtn')!).mouseEnabled = false
    this.set('imgState', { visible: ItemUtil.checkEnough(learnCost) })
    this.set('labName', { text: name })
  }
}
