import { TplMan } from '../../../frame/tpl/TplMan'
import { PropType } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { StarGrid } from './StarGrid'

/** A prop. Those that stand for heroes show the stars and the camp, those that bring a skin how rare it is. */
export class PropGrid extends StarGrid {
  protected override updateInfo(): void {
    super.updateInfo()
    const { tid, baseTpl } = this.info,
      { type } = (baseTpl ?? {}) as Partial<Row<'PROP'>>,
      { star, camp } = (type === PropType.UP_STAR && TplMan.getTplInfo(TplName.UPSTARPROP, tid)) || { star: 0, camp: 0 },
      tag = type === PropType.SKIN && TplMan.getTplInfo(TplName.SKIN_ACTIVE_ITEM, tid)?.tag
    this.showMarks(star, camp ? `camp${camp}.png` : tag ? `pifu${tag}.png` : '')
  }
}
