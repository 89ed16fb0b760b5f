import { answer, type Callback, type HtmlText } from '../../engine'
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { LogicModule } from '../../frame/LogicModule'
import type { MsgId } from '../../protocol'
import { holdBack } from './holdBack'

/** The client's one confirm box. Closed other than by its buttons, it answers nothing. */
export class MsgBoxMan extends BaseMan<'MsgBox'> {
  private static _ins?: MsgBoxMan
  private callBack?: Callback<[sure: boolean]> | null
  /** Why the player is asked: without a reason the question goes. */
  private static reason?: () => unknown
  /** What he has last agreed to, and what that has sent. */
  private static agreed: { terms?: unknown; requests: MsgId[] } = { requests: [] }

  /** Asks a question. The callback gets true for the sure button and false for the other one. */
  static show(html: string, callBack?: Callback<[sure: boolean]> | null, title = '', sure = '', cancel = '', delay = 0, align = '') {
    const man = (MsgBoxMan._ins ??= new MsgBoxMan('MsgBox'))
    MsgBoxMan.reason = undefined
    man.openUI()
    man.ask(html, title || '提示', sure || '确定', cancel || '取消', delay, align || 'left')
    man.callBack = callBack
  }

  /**
   * Asks before something is paid, used up or ended. When the player agrees, the question is put once more to the data:
   * the same words act, others are asked anew, and where there are none any more, the question closes. Nothing is asked twice before the first
   * yes is answered, and nothing at all after a lost connection until all data are back: he may have paid already.
   * @param terms what he agrees to, where the words say more than that, or would ask for something else too
   */
  static confirm(question: () => string | false | null | undefined, act: () => unknown, align = '', terms: () => unknown = question) {
    const words = question(),
      agreed = terms(),
      last = MsgBoxMan.agreed
    if (!words || LogicModule.connection?.isBehind || (last.terms === agreed && LogicModule.isUnderWay(...last.requests))) return
    const reply = (sure: boolean) => {
      if (!sure || LogicModule.connection?.isBehind) return
      if (!question() || terms() !== agreed) return MsgBoxMan.confirm(question, act, align, terms)
      MsgBoxMan.agreed = { terms: agreed, requests: LogicModule.noteRequests(act).map(([id]) => id) }
    }
    MsgBoxMan.show(words, reply, '', '', '', 0, align)
    MsgBoxMan.reason = question
  }

  /** The same before what often needs no question: then it is done at once. */
  static askFirst(question: () => string | false | null | undefined, act: () => unknown) {
    if (question()) MsgBoxMan.confirm(question, act)
    else act()
  }

  /** Whether the player is asked something: what nobody has tapped for waits with its own question. */
  static get isAsking(): boolean {
    return !!MsgBoxMan._ins?.isOpen
  }

  /** Takes back a question that has lost its sense. */
  static dismiss() {
    MsgBoxMan._ins?.closeUI()
  }

  override draw() {
    if (MsgBoxMan.reason && !MsgBoxMan.reason()) this.closeUI()
  }

  protected override initUI() {
    this.setLayer(1, 2, 2, 1)
    this._ui.htmlDesc.apply({ color: ColorDef.NORMAL_BASE, bold: true, leading: 5 })
  }

  protected override afterClose() {
    this.callBack = null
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
    const { labTitle, btnCancel, btnSure, htmlDesc, boxHtml } = this._ui
    labTitle.text = title
    btnCancel.label = cancel
    htmlDesc.apply({ align, innerHTML: html, y: 0, width: boxHtml.width })
    if (align === 'left') breakEvenly(htmlDesc)
    htmlDesc.x = align === 'left' ? (boxHtml.width - htmlDesc.textWidth) / 2 : 0
    htmlDesc.y = (boxHtml.height - htmlDesc.textHeight) / 2
    holdBack(btnSure, sure, delay)
  }
}

/** Makes a text as narrow as its number of lines allows, so that no word stands alone on the last one. */
function breakEvenly(text: HtmlText) {
  const { textHeight, fontSize } = text
  while (text.textHeight === textHeight && text.width > fontSize * 4) text.width -= fontSize
  text.width += fontSize
}
