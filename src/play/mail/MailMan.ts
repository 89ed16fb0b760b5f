/*
 * Carries mail messages between the server and MailStore, and draws the store as a list and as a
 * number in the city. The buttons only send requests; a letter changes or goes when the server's
 * answer has reached the store.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { MailMsg, MasterMsg } from '../../protocol'
import { Managers } from '../Managers'
import { MailDetailMan } from './MailDetailMan'
import { MailStore } from './MailStore'

/** The player's letters: keeps them, lists them, and tells in the city how many are unread. */
export class MailMan extends BaseMan<'Mail'> {
  constructor() {
    super('Mail')
  }

  protected override hears(): Hears {
    return {
      [MasterMsg.INIT_COMPLETE_REC]: () => this.sendMsg(MailMsg.MAIL_LIST_REQ),
      [MailMsg.MAIL_LIST_REC]: ({ list }) => MailStore.init(list),
      [MailMsg.NEW_MAIL_REC]: ({ mail }) => MailStore.add(mail),
      // Answers reading as well as taking, since both go out as OPERATE_REQ and differ only in
      // get.
      [MailMsg.OPERATE_REC]: ({ list }) => MailStore.update(list),
      [MailMsg.DELETE_REC]: ({ _idHexList }) => MailStore.delete(_idHexList),
    }
  }

  protected override taps(): Taps<'Mail'> {
    return { btnGetAll: () => this.takeAll(), btnDelRead: () => this.deleteRead() }
  }

  override draw() {
    // Most changes put a new array into the store, so it is fetched at each draw and not kept.
    this._ui.listMail.array = MailStore.letters
    this._ui.noAnythingBox.visible = !MailStore.letters.length
  }

  protected override tell() {
    // Counts unread letters, whatever they hold: one that was read but not emptied adds nothing.
    Managers.mainCityMan.showNum('btnMail', MailStore.letters.filter(({ read }) => !read).length)
  }

  protected override initUI() {
    this.setLayer(0)
    this._ui.listMail.clickHandler = ({ _idHex }) => MailDetailMan.getIns().show(_idHex)
  }

  private takeAll() {
    // Whether a letter was read does not matter here, only that it still holds something.
    const _idHexList = MailStore.letters.filter(({ rwd }) => rwd).map(({ _idHex }) => _idHex)
    if (_idHexList.length) this.sendMsg(MailMsg.OPERATE_REQ, { _idHexList, get: true })
    else Managers.noticeMan.showNotice('没有可领取的奖励')
  }

  /** What still holds something stays. */
  private deleteRead() {
    const _idHexList = MailStore.letters.filter(({ read, rwd }) => read && !rwd).map(({ _idHex }) => _idHex)
    if (_idHexList.length) this.sendMsg(MailMsg.DELETE_REQ, { _idHexList })
    else Managers.noticeMan.showNotice('没有可删除的邮件')
  }
}
