import type { Hears, Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { GuildMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

/** Tells the whole server that the guild looks for members. */
export class GuildRecruitMan extends GuildPopMan<'GuildRecruit'> {
  static readonly getIns = single(() => new GuildRecruitMan('GuildRecruit'))

  protected override hears(): Hears {
    return { [GuildMsg.GUILD_RECURIT_REC]: () => this.closeUI() }
  }

  protected override taps(): Taps<'GuildRecruit'> {
    return { btnSure: () => this.sendMsg(GuildMsg.GUILD_RECRUIT_ASK), btnCancel: () => this.closeUI() }
  }

  /** The first notice of a day is free. */
  override draw() {
    const { times, freeTipBox, moneyTipBox, moneyTip0, moneyTip1 } = this._ui,
      notices = MyGuildStore.getMyGuildData()?.notices ?? 0
    times.text = `${notices}`
    freeTipBox.visible = notices === TplMan.getGlobalValue(GlobalId.GUILD_NOTICES)
    moneyTipBox.visible = !freeTipBox.visible
    moneyTip0.dataSource = MoneyCellData.getGlobalData(GlobalId.GUILD_NOTICE_PRICE)
    moneyTip1.dataSource = MoneyCellData.getGlobalData(GlobalId.GUILD_NOTICE_PRICE, true)
  }
}
