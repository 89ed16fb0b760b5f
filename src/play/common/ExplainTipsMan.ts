import { PopupMan } from '../../frame/PopupMan'
import { StrUtil } from '../../frame/util/StrUtil'

/** The highest text that shows without scrolling, and what the paper needs besides. */
const HIGHEST = 800,
  FRAME = 140

/** The rules behind the "?" buttons. A tap beside them closes them. */
export class ExplainTipsMan extends PopupMan<'ExplainTips'> {
  private static _ins?: ExplainTipsMan
  protected override taps = () => ({})

  /** A text of the template table. */
  static showById(id: number): void {
    ExplainTipsMan.show(StrUtil.getHtmlExplainTipById(id))
  }

  static show(html: string): void {
    const man = (ExplainTipsMan._ins ??= new ExplainTipsMan('ExplainTips'))
    man.openUI()
    man.fill(html)
  }

  private fill(html: string) {
    const { htmlTip, panelTip } = this._ui
    htmlTip.innerHTML = html
    panelTip.height = Math.min(HIGHEST, htmlTip.textHeight)
    panelTip.scroller.value = 0
    this._ui.height = panelTip.height + FRAME
  }
}
