/*
 * Shows one guild as a row and applies to it when its button is tapped. The row is given just the
 * guild's id: fill looks the guild up in AllGuildStore, and in MyGuildStore whether the player has
 * applied already.
 */
import type { Button } from '../../engine'
import { BaseCell } from '../common/BaseCell'
import { Managers } from '../Managers'
import { AllGuildStore } from './AllGuildStore'
import { levelRow } from './levelRow'
import { MyGuildStore } from './MyGuildStore'

/** A guild that the player may join. */
export class GuildJoinCell extends BaseCell<{ guildIdHex: string }> {
  override built(): void {
    // The id is read at the tap, so the one handler serves whichever guild the row shows by then.
    this.part('btnJoin')?.on('click', this, () => Managers.guildJoinMan.joinGuild(this.dataSource.guildIdHex))
  }

  protected override fill({ guildIdHex }: { guildIdHex: string }): void {
    const guild = AllGuildStore.getOneGuildData(guildIdHex)!,
      { guildName, level, presidentName, memberNum, levelRequired } = guild,
      hasApplied = MyGuildStore.hasSendJoin(guildIdHex)
    this.set('guildNameLevel', { text: `${guildName}(${level}级)` })
    this.set('guildMasterName', { text: presidentName })
    this.set('guildMemberNum', { text: `${memberNum}/${levelRow('GUILD', level).memberNum}` })
    this.set('joinTip', { text: `需达到${levelRequired}级` })
    this.part<Button>('btnJoin')!.apply({ disabled: hasApplied, label: hasApplied ? '已申请' : '申请加入' })
  }
}
