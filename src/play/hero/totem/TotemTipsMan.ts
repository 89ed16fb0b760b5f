/*
 * Fills a small window for one totem. The name and grade attributes come from the tables through
 * TotemStore, and the level comes from the player's own totem.
 */
import { single } from '../../../frame/single'
import { AttrType } from '../../../frame/util/AttrType'
import { GridFactory } from '../../common/grid/GridFactory'
import { TipMan } from '../../common/TipMan'
import { nameOf, TotemStore } from './TotemStore'

/** What a totem gives at a grade. */
export class TotemTipsMan extends TipMan<'TotemTips'> {
  static readonly getIns = single(() => new TotemTipsMan('TotemTips'))
  protected override taps = () => ({})

  show(totem: { tid: number; grade: number }): void {
    this.openUI()
    const { boxCtn, labName, htmlAttr0, htmlAttr1, htmlAttr2 } = this._ui,
      lines = [htmlAttr0, htmlAttr1, htmlAttr2],
      attrs = AttrType.splitStr2Arr(TotemStore.getGradeTpl(totem.tid, totem.grade)?.attr)
    Object.assign(GridFactory.addTotemGrid(totem, boxCtn), { mouseEnabled: false, showLevel: true })
    // The caller passes only tid and grade, so the level is looked up; a totem the player doesn't
    // have shows as Lv.1.
    labName.text = `${nameOf(totem.tid)}Lv.${TotemStore.getTotemData(totem.tid)?.level ?? 1}`
    // Every line is set at each show, so nothing stays from the totem before. With two attributes
    // the third line is emptied and hidden; a fourth attribute would have no line.
    for (const [i, line] of lines.entries())
      line.apply({ visible: i < attrs.length, innerHTML: attrs[i] ? AttrType.toNameValueStr(attrs[i], '+') : '' })
    this.stack(166, 12, ...lines)
  }
}
