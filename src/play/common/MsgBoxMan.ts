import { answer, type Callback, clock, type HtmlText } from '../../engine'
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { ColorDef } from '../../frame/def/ColorDef'

/** The client's one confirm box. Closed other than by its buttons, it answers nothing. */
export class MsgBoxMan extends BaseMan<'MsgBox'> {
  private static _ins?: MsgBoxMan
  private callBack?: Callback<[sure: boolean]> | null
  /** Seconds for which the sure button still rests. */
  private enabledSureTime = 0
  private btnSureStr = ''

  /** Asks a question. The callback gets true for the sure button and false for the other one. */
  static show(html: string, callBack?: Callback<[sure: boolean]> | null, title = '', sure = '', cancel = '', delay = 0, align = '') {
    const man = (MsgBoxMan._ins ??= new MsgBoxMan('MsgBox'))
    man.openUI()
    man.ask(html, title || '提示', sure || '确定', cancel || '取消', delay, align || 'left')
    man.callBack = callBack
  }

  protected override initUI() {
    this.setLayer(1, 2, 2, 1)
    this._ui.htmlDesc.apply({ color: ColorDef.NORMAL_BASE, bold: true, leading: 5 })
  }

  protected override afterOpen() {
    this.forget()
  }

  protected override afterClose() {
    this.forget()
  }

  protected override taps(): Taps<'MsgBox'> {
    return { btnSure: () => this.reply(true), btnCancel: () => this.reply(false) }
  }

  private reply(sure: boolean) {
    const { callBack } = this
    // closed first: the answer may ask the next question
    this.closeUI()
    answer(callBack, sure)
  }

  private ask(html: string, title: string, sure: string, cancel: string, delay: number, align: string) {
    const { labTitle, btnCancel, htmlDesc, boxHtml } = this._ui
    labTitle.text = title
    btnCancel.label = cancel
    htmlDesc.apply({ align, innerHTML: html, y: 0, width: boxHtml.width })
    if (align === 'left') breakEvenly(htmlDesc)
    htmlDesc.x = align === 'left' ? (boxHtml.width - htmlDesc.textWidth) / 2 : 0
    htmlDesc.y = (boxHtml.height - htmlDesc.textHeight) / 2
    this.btnSureStr = sure
    this.enabledSureTime = delay
    this.countDown()
  }

  /** The sure button rests for the seconds that it shows. */
  private countDown() {
    const { btnSure } = this._ui,
      left = this.enabledSureTime--
    btnSure.disabled = left > 0
    btnSure.label = left > 0 ? `${this.btnSureStr}(${left})` : this.btnSureStr
    if (left > 0) clock.once(1000, this, this.countDown)
  }

  private forget() {
    clock.clear(this, this.countDown)
    this.callBack = null
  }
}

/** Makes a text as narrow as its number of lines allows, so that no word stands alone on the last one. */
function breakEvenly(text: HtmlText) {
  const { textHeight, fontSize } = text
  while (text.textHeight === textHeight && text.width > fontSize * 4) text.width -= fontSize
  text.width += fontSize
}
