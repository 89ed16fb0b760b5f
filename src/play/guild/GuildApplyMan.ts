/*
 * Lists the guild's applications from `MyGuildStore`, with a notice when there are none.
 */
import { single } from '../../frame/single'
import { mayInGuild } from '../../protocol'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

/** Who asks to join the guild. */
export class GuildApplyMan extends GuildPopMan<'GuildApply'> {
  static readonly getIns = single(() => new GuildApplyMan('GuildApply'))
  protected override taps = () => ({})

  override draw() {
    const { applications, myPosition } = MyGuildStore
    // The player's position may change while the list is open; a redraw then closes it for whoever
    // lacks the right.
    if (!mayInGuild(myPosition, 'applications')) return this.closeUI()
    this._ui.applyList.array = applications
    this._ui.noListShow.visible = !applications.length
  }
}
