/*
 * Offers to send a recruiting notice and shows whether the next one is free. The number left today
 * comes from the store; draw derives the free or the paid box from it, and the sure button passes
 * one less to change together with the request.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { GuildMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { GuildEditMan } from './GuildEditMan'
import { MyGuildStore } from './MyGuildStore'

/** Tells the whole server that the guild looks for members. */
export class GuildRecruitMan extends GuildEditMan<'GuildRecruit'> {
  static readonly getIns = single(() => new GuildRecruitMan('GuildRecruit'))

  protected override taps(): Taps<'GuildRecruit'> {
    return {
      btnSure: () => this.change({ notices: this.notices - 1 }, () => this.sendMsg(GuildMsg.GUILD_RECRUIT_ASK)),
      btnCancel: () => this.closeUI(),
    }
  }

  /** The first notice of a day is free. */
  override draw() {
    super.draw()
    const { times, freeTipBox, moneyTipBox, moneyTip0, moneyTip1 } = this._ui,
      { notices } = this
    times.text = `${notices}`
    // Free only while the full daily number is left: with 3 a day, 3 left means free, and 2 left
    // means paid.
    freeTipBox.visible = notices === TplMan.getGlobalValue(GlobalId.GUILD_NOTICES)
    moneyTipBox.visible = !freeTipBox.visible
    moneyTip0.dataSource = MoneyCellData.getGlobalData(GlobalId.GUILD_NOTICE_PRICE)
    moneyTip1.dataSource = MoneyCellData.getGlobalData(GlobalId.GUILD_NOTICE_PRICE, true)
  }

  private get notices(): number {
    // Without guild data there are 0 notices left.
    return MyGuildStore.getMyGuildData()?.notices ?? 0
  }
}
