/*
 * Draws a stage as the grid of its boss, greyed and ticked once the stage is passed.
 */
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { BaseCell } from './BaseCell'
import { GridFactory } from './grid/GridFactory'
import type { Stage } from './VolumePage'

/** A stage of a volume, with the face of its boss. */
export class StageCell extends BaseCell<Stage> {
  protected override fill({ heroId, isPassed }: Stage): void {
    // The stage's `heroId` is the key of a HERO_INSTANCE row, whose own `heroId` becomes the
    // template id; without a row both values are 0.
    const { heroId: tid = 0, level = 0 } = TplMan.getTplInfo(TplName.HERO_INSTANCE, heroId) ?? {},
      hero = { type: ItemType.HERO, tid, level },
      boxCtn = this.part('boxCtn')!
    GridFactory.addItemGrid(hero, boxCtn).mouseEnabled = false
    boxCtn.gray = isPassed
    this.set('imgOk', { visible: isPassed })
  }
}
