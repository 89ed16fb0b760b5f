/*
 * Fills a row from a member's profile and his performance in the guild, and binds the row's button
 * to the popup for managing him. Whether that button shows depends on two positions, the player's
 * own and the member's.
 */
import { GameData } from '../../frame/GameData'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type GuildMember, mayInGuild } from '../../protocol'
import { ink } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'
import { AllGuildStore } from './AllGuildStore'
import { GuildManageMan } from './GuildManageMan'
import { MyGuildStore } from './MyGuildStore'

/** A member of the guild; leaders can do something about him. */
export class GuildMemberCell extends BaseCell<GuildMember> {
  override built(): void {
    // The member is read at the click, not when the handler is bound, so the button acts on the
    // one whom the cell shows then.
    this.part('btnOperate')?.on('click', this, () => GuildManageMan.getIns().operate(this.dataSource))
  }

  protected override fill({ it, performance }: GuildMember): void {
    const { position, donate, dayDonate, activeLevel, time } = performance,
      away = StrUtil.time2Str1(TimeUtil.getTimeStamp() - time)
    PlayerHead.addPlayerHead(it, this.part('playerHeadBox')!)
    this.set('playerName', { text: it.profile.name })
    this.set('postionLab', { text: AllGuildStore.POSITIONNAMES[position] })
    this.set('allDonateLab', { text: `${donate}` })
    this.set('activeLab', { text: `${activeLevel}级` })
    this.set('dayDonateLab', { text: `${dayDonate}` })
    // A time of 0 stands for a member who is online; otherwise the text tells how long ago that
    // moment was.
    this.set('timeLab', { text: time ? `${away}前` : '在线', color: time ? ink.body : ink.enough })
    this.set('selfTag', { visible: it._idHex === GameData.getIns().master.idHex })
    this.set('btnOperate', { visible: mayInGuild(MyGuildStore.myPosition, 'remove', position) })
  }
}
