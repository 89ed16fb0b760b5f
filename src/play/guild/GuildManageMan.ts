/*
 * Shows what the player may do about one member: remove him, make or unmake him vice master, or
 * hand him the master's post. operate keeps the member's id and opens the popup; draw and the taps
 * look him up anew by that id, so they go by his present position. Each tap acts through GuildMan
 * and closes the popup.
 */
import { escapeHtml, stage } from '../../engine'
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { type GuildMember, GuildPosition, mayInGuild } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

/** What a leader can do about a member. */
export class GuildManageMan extends GuildPopMan<'GuildManage'> {
  static readonly getIns = single(() => new GuildManageMan('GuildManage'))
  private idHex = ''

  operate({ it }: GuildMember): void {
    this.idHex = it._idHex
    this.openUI()
  }

  protected override taps(): Taps<'GuildManage'> {
    const { guildMan } = Managers
    return {
      btnFire: () => this.close(({ it }) => guildMan.fireMember(it._idHex)),
      // The popup closes at once, while the question stays. The request goes out when the player
      // confirms, and the name is escaped for the question's text.
      btnMaster: () =>
        this.close(({ it }) =>
          MsgBoxMan.show(
            `转让后你身份变为普通会员，是否确认将掌门职位转让给【${escapeHtml(it.profile.name)}】？`,
            sure => sure && guildMan.appointMaster(it._idHex),
          ),
        ),
      // The position is read at the tap: a vice master loses the post, anyone else gets it.
      btnMaster1: () =>
        this.close(({ it, performance }) =>
          performance.position === GuildPosition.VICE ? guildMan.fireMaster1(it._idHex) : guildMan.appointMaster1(it._idHex),
        ),
    }
  }

  /** It follows the positions, and closes when nothing can be done about the member any more. */
  override draw() {
    const { member } = this,
      { myPosition } = MyGuildStore
    // Also covers a member who has left, for whom the lookup finds nothing.
    if (!member || !mayInGuild(myPosition, 'remove', member.performance.position)) return this.closeUI()
    const { tipLab, btnBox, btnMaster, btnMaster1, btnFire } = this._ui
    tipLab.text = `你要对【${member.it.profile.name}】玩家执行的操作是`
    btnMaster.visible = btnMaster1.visible = mayInGuild(myPosition, 'appoint')
    // Worked out before it is set, because the old label is needed to notice that the button has
    // changed its meaning.
    const label = member.performance.position === GuildPosition.VICE ? '罢免副掌门' : '任命副掌门'
    // somebody else has been quicker
    if (label !== btnMaster1.label) stage.input.shift(btnMaster1)
    btnMaster1.label = label
    // In a box 200 high with a button of 60, the button goes to 170 below the other two, or to
    // 100, the middle, when it is alone.
    btnFire.y = btnMaster.visible ? btnBox.height - btnFire.height / 2 : btnBox.height / 2
  }

  private get member(): GuildMember | undefined {
    return MyGuildStore.getMyGuildData()?.getMemberByIdHex(this.idHex)
  }

  /** Does something about the member, and closes. */
  private close(act: (member: GuildMember) => unknown) {
    // If the member has gone since the last draw, nothing is sent and the popup just closes.
    const { member } = this
    if (member) act(member)
    this.closeUI()
  }
}
