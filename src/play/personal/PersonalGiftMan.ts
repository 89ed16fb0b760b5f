/*
 * Sends the typed gift code to the server, or asks for one if the field is empty.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { GiftCodeMsg } from '../../protocol'
import { Managers } from '../Managers'

/** Takes gift codes. It stays open: a code may be mistyped. */
export class PersonalGiftMan extends PopupMan<'PersonalGift'> {
  static readonly getIns = single(() => new PersonalGiftMan('PersonalGift'))

  protected override taps(): Taps<'PersonalGift'> {
    return {
      btnSure: () => {
        // Blanks around a pasted code are cut off, and a field of nothing but blanks counts as
        // empty.
        const code = this._ui.inputText.text.trim()
        if (code) this.sendMsg(GiftCodeMsg.SUBMIT_CODE_REQ, { code })
        else Managers.noticeMan.showNotice('请输入兑换码')
      },
    }
  }

  protected override afterOpen() {
    this._ui.inputText.text = ''
  }
}
