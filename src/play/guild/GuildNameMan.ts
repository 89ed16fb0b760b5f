/*
 * Checks a new guild name and sends it for a price. A name passes two gates before change gets it:
 * no rename may be under way, and getNameRefusal must have no objection. An objection is shown as
 * a notice, and the popup stays as it is.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import { GuildMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { Managers } from '../Managers'
import { GuildEditMan } from './GuildEditMan'

/** Gives the guild another name. */
export class GuildNameMan extends GuildEditMan<'GuildName'> {
  static readonly getIns = single(() => new GuildNameMan('GuildName'))

  protected override taps(): Taps<'GuildName'> {
    return {
      btnSure: () => {
        // A second press while the first rename is still unanswered does nothing.
        if (this.isUnderWay(GuildMsg.GUILD_EDIT_NAME_ASK)) return
        const name = this._ui.inputText.text,
          refusal = StrUtil.getNameRefusal(name)
        if (refusal) Managers.noticeMan.showNotice(refusal)
        else this.change({ guildName: name }, () => this.sendAlone(GuildMsg.GUILD_EDIT_NAME_ASK, { name }))
      },
    }
  }

  protected override afterOpen() {
    super.afterOpen()
    // The field starts empty at each opening, so an earlier attempt isn't offered again.
    this._ui.inputText.text = ''
  }

  override draw() {
    super.draw()
    this._ui.moneyBox.dataSource = MoneyCellData.getGlobalData(GlobalId.GUILD_NAME_PRICE, true)
  }
}
