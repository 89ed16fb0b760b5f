/*
 * Shows one letter and sends the requests to read, empty or delete it. Only the id is kept: draw
 * looks the letter up in MailStore, so a replaced letter shows its new state and a deleted one
 * closes the window.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { MailMsg } from '../../protocol'
import { holdChanged } from '../common/holdBack'
import { MailStore } from './MailStore'

/** A letter to read, with what lies in it. */
export class MailDetailMan extends PopupMan<'MailDetail'> {
  static readonly getIns = single(() => new MailDetailMan('MailDetail'))
  private idHex = ''

  show(idHex: string): void {
    this.idHex = idHex
    this.openUI()
    // An id that is not found gives undefined, not false, so nothing is sent for it, nor for a
    // letter already read.
    if (MailStore.find(idHex)?.read === false) this.sendMsg(MailMsg.OPERATE_REQ, { _idHexList: [idHex], get: false })
  }

  protected override taps(): Taps<'MailDetail'> {
    return {
      btnGet: () => this.sendMsg(MailMsg.OPERATE_REQ, { _idHexList: [this.idHex], get: true }),
      btnDel: () => this.sendMsg(MailMsg.DELETE_REQ, { _idHexList: [this.idHex] }),
    }
  }

  /** A letter that is gone closes. */
  override draw() {
    const mail = MailStore.find(this.idHex)
    if (!mail) return this.closeUI()
    const { labTitle, labTime, htmlContent, boxRwd, listRwd, btnGet, btnDel } = this._ui,
      { title, text } = MailStore.contentOf(mail)
    labTitle.text = title
    labTime.text = MailStore.ageOf(mail)
    htmlContent.innerHTML = StrUtil.str2Html(text)
    listRwd.array = ItemUtil.splitStr2Arr(mail.rwd)
    boxRwd.visible = btnGet.visible = !!mail.rwd
    btnDel.visible = !mail.rwd
    // Taking the reward swaps the two buttons; a quick second tap meant for the first must not
    // delete the letter.
    holdChanged(!mail.rwd, btnGet, btnDel)
  }
}
