/*
 * Reports one player in a popup. The form is cleared and his messages are listed in showDetail,
 * which also keeps his id. The send button passes that id, the index of the chosen reason and the
 * typed text to friendMan, then closes the popup, so showDetail has to come before a send.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { Profile } from '../../protocol'
import { ChatChannel } from '../chat/ChatChannel'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'

/** Its rules. */
const TIP = 904
/** So many of his messages can be ticked. */
const MOST_SAID = 10

/** Says what is wrong with somebody. */
export class FriendReportMan extends PopupMan<'FriendReport'> {
  static readonly getIns = single(() => new FriendReportMan('FriendReport'))
  private idHex = ''

  showDetail({ _idHex, profile }: { _idHex: string; profile: Pick<Profile, 'name'> }): void {
    this.idHex = _idHex
    this.openUI()
    this._ui.palyerNameLab.text = profile.name
    this._ui.resonRadioGroup.selectedIndex = 0
    this._ui.inputText.text = ''
    const said = Object.values(ChatChannel.allChatData)
      .flat()
      .filter(({ sender }) => sender.id === _idHex)
    // A negative start counts from the end: of 14 messages those at 4 to 13 stay, and of ten or
    // fewer all do.
    this._ui.listSaid.array = said.slice(-MOST_SAID).map(record => ({ record, isTicked: false }))
    this._ui.noAnythingBox.visible = !said.length
  }

  protected override taps(): Taps<'FriendReport'> {
    return {
      btnTip: () => ExplainTipsMan.showById(TIP),
      btnSend: () => {
        Managers.friendMan.reportPlayer(this.idHex, this._ui.resonRadioGroup.selectedIndex, `${this._ui.inputText.text}`)
        this.closeUI()
      },
    }
  }
}
