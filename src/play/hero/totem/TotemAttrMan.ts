/*
 * Lists the grades of a totem, marks the present one and scrolls to it.
 */
import { PopupMan } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { TplName } from '../../../protocol/tables'

/** All grades of a totem with what they give. */
export class TotemAttrMan extends PopupMan<'TotemAttr'> {
  static readonly getIns = single(() => new TotemAttrMan('TotemAttr'))
  protected override taps = () => ({})

  show(tid: number, grade: number): void {
    this.openUI()
    const { listCell } = this._ui,
      grades = Object.values(TplMan.getTplInfo(TplName.TOTEM_GRADE, tid) ?? {}).filter(row => row.grade > 0)
    listCell.array = grades.map(tpl => ({ tpl, cur: tpl.grade === grade }))
    // Row 0 was filtered out, so a grade stands one place before its number: grade 3 scrolls to
    // index 2. Grade 0 would give -1 and is kept at the top.
    listCell.scrollTo(Math.max(0, grade - 1))
  }
}
