import { ColorDef } from '../../frame/def/ColorDef'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { StarSlot } from './StarCost'

/** Whom or what a star asks for: how many are put in, or owned, of those needed, and a dot while more could be put in. */
export class HeroUpStarCell extends BaseCell<StarSlot> {
  protected override fill({ costItem, selectedNum, canSelectNum }: StarSlot): void {
    const { type, tid, num, baseTpl } = costItem,
      there = selectedNum ?? ItemUtil.getNumByType(type, tid),
      color = there >= num ? ColorDef.NORMAL_GREEN : (canSelectNum ?? there) < num ? ColorDef.NORMAL_RED : ColorDef.NORMAL_BASE2
    GridFactory.addItemGrid({ ...costItem, num: 0 }, this.part('imgCtn')!).mouseEnabled = false
    this.set('labName', { text: baseTpl?.name ?? '' })
    this.set('labNum', { text: `${there}/${num}`, color })
    this.set('imgDot', { visible: there < num && (canSelectNum ?? 0) > there })
  }
}
