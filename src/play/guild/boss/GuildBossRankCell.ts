/*
 * Fills one row of the boss damage ranking and lets the player give a thumb to another member. The
 * ids already liked live in MyGuildStore.bossRank, which this cell's own store reads and extends,
 * while sendThumb sends the request.
 */
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { StrUtil } from '../../../frame/util/StrUtil'
import { GuildMsg, type RankEntry } from '../../../protocol'
import { AdmireCell } from '../../rank/AdmireCell'
import { MyGuildStore } from '../MyGuildStore'

const liked = () => MyGuildStore.bossRank?.liked ?? []

/** A member's damage of the day. */
export class GuildBossRankCell extends AdmireCell {
  protected override readonly store = {
    // Nobody can like himself, nor an id that is in the list already.
    isCanAdmired: (idHex: string) => idHex !== GameData.getIns().master.idHex && !liked().includes(idHex),
    admire: (idHex: string) => void liked().push(idHex),
  }

  protected override fill(entry: RankEntry): void {
    super.fill(entry)
    this.set('damage', { text: StrUtil.num2Str(entry.value) })
  }

  protected override sendThumb(): void {
    LogicModule.sendMsg(GuildMsg.GUILD_BOSSLIKE_ASK, { idHex: this.dataSource.owner._idHex })
  }
}
