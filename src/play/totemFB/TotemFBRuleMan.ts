import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'

/** The first of the texts: the mode, its tries, its ranking. */
const FIRST = 811
/** From a heading to its text, and from there to the next heading. */
const HEADING = 52,
  GAP = 24

/** The rules of the totem trial. */
export class TotemFBRuleMan extends PopupMan<'TotemFBRule'> {
  static readonly getIns = single(() => new TotemFBRuleMan('TotemFBRule'))

  protected override taps(): Taps<'TotemFBRule'> {
    return {}
  }

  protected override afterOpen() {
    const { title0, title1, title2, html0, html1, html2, panelCtn } = this._ui
    let y = 0
    for (const [i, [title, html]] of [
      [title0, html0],
      [title1, html1],
      [title2, html2],
    ].entries()) {
      title.y = y
      html.apply({ innerHTML: StrUtil.getHtmlExplainTipById(FIRST + i), y: y + HEADING })
      y = html.y + html.height + GAP
    }
    panelCtn.refresh()
  }
}
