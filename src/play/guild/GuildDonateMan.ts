/*
 * Shows the popup in which the player donates to the guild and claims chests. Opening it asks the
 * server for the donation data; the answer is stored in MyGuildStore by GuildMan, and draw reads
 * it from there. Claiming a chest just sends a request, so a chest changes its state when the
 * store does.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { GuildMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { fillChests, type Milestone } from '../common/ChestCell'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

const RULES = 1202

/** Where members donate, and open the chests that all have filled together. */
export class GuildDonateMan extends GuildPopMan<'GuildDonate'> {
  static readonly getIns = single(() => new GuildDonateMan('GuildDonate'))

  protected override taps(): Taps<'GuildDonate'> {
    return { btnTips: () => ExplainTipsMan.showById(RULES) }
  }

  protected override afterOpen() {
    this.sendMsg(GuildMsg.GUILD_DONATE_DATA_ASK)
  }

  override draw() {
    const ui = this._ui,
      { level = 1 } = MyGuildStore.getMyGuildData() ?? {},
      next = TplMan.getTplInfo(TplName.GUILD, level + 1),
      { num } = MyGuildStore.donation
    ui.guildLevelLab.text = `${level}级`
    ui.nextLevelNum.visible = !!next
    ui.memberLab.text = `人数上限提升至${next?.memberNum}人`
    ui.donateList.array = TplMan.getTplInfo(TplName.GUILDDONATE) ?? []
    ui.guildDonateNum.text = `${num}`
    fillChests(ui.guildDonatePro, [ui.prizeBox0, ui.prizeBox1, ui.prizeBox2], this.milestones, num)
  }

  private get milestones(): Milestone[] {
    const { num: given, got } = MyGuildStore.donation
    return (TplMan.getTplInfo(TplName.GUILDDONATEPRIZE) ?? []).map(({ id, num, prize }) => ({
      num,
      rwd: prize,
      state: got.includes(id) ? 2 : given >= num ? 1 : 0,
      claim: () => this.sendMsg(GuildMsg.GUILD_DONATEPRIZE_ASK, { id }),
    }))
  }
}
