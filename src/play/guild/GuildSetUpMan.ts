/*
 * Edits the guild's joining rules on two steppers. Opening puts the stored rules on them, and the
 * sure button reads them back and hands them to change with the request.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { GuildMsg } from '../../protocol'
import { GuildEditMan } from './GuildEditMan'
import { joinRules } from './GuildSetUpCell'
import { MyGuildStore } from './MyGuildStore'

/** Sets who can join the guild, and how. */
export class GuildSetUpMan extends GuildEditMan<'GuildSetUp'> {
  static readonly getIns = single(() => new GuildSetUpMan('GuildSetUp'))

  protected override taps(): Taps<'GuildSetUp'> {
    const { settingBox, levelBox } = this._ui
    return {
      btnSure: () => {
        const rules = joinRules.read(settingBox, levelBox)
        // The guild's data calls the level levelRequired, the request calls it level, so the rules
        // can't be sent as they are.
        this.change(rules, () => this.sendMsg(GuildMsg.GUILD_EDIT_SET_ASK, { verify: rules.verify, level: rules.levelRequired }))
      },
    }
  }

  protected override afterOpen() {
    super.afterOpen()
    joinRules.show(this._ui.settingBox, this._ui.levelBox, MyGuildStore.getMyGuildData()!)
  }
}
