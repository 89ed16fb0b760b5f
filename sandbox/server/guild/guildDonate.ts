import { GuildMsg } from '../../../src/protocol'
import { guild as tables } from '../../templates/guild'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { pay } from '../bag/bag'
import { addLog, type Guild, grow, guildOf, stirred, todayOf } from './guilds'
import type { Person, Somebody } from '../people'
import type { Feature, Player } from '../Player'
import { keepDaily } from '../Store'
import { refuse, reward } from '../system'

/** The log's text about a donation. */
const LOG = 1

/** What a player has done today: the kind that he has donated, 0 for none, and the chests that he has taken. */
export const donationOf = keepDaily('donation', () => ({ type: 0, got: [] as number[] }))
/** Experience that all members have given today. */
const givenTo = (guild: Guild) => Object.values(todayOf(guild).given).reduce((sum, num) => sum + num, 0)

/** What an invented member donates: the higher his VIP level, the more. */
const giftOf = ({ vip }: Person) => tables.GUILDDONATE[vip < 3 ? 0 : vip < 9 ? 1 : 2].expNum

/** The guild gains by it, and all read of it. */
function give(player: Player, guild: Guild, who: Somebody, num: number) {
  const { given } = todayOf(guild)
  given[who._idHex] = num
  guild.members[who._idHex].donate += num
  grow(guild, num)
  addLog(player, guild, LOG, who.profile.name, num)
}

/** Members donate once a day; what all have given fills chests for each of them. */
export const guildDonate: Feature = {
  shows: {
    [GuildMsg.GUILD_MYDONATE_DATA_REC]: ({ role }) => ({ type: donationOf(role).type }),
    [GuildMsg.GUILD_DONATE_DATA_REC]({ role }) {
      const guild = guildOf(role)
      return { num: guild ? givenTo(guild) : 0, got: donationOf(role).got }
    },
  },
  after: {
    beat(player) {
      const who = stirred(player),
        guild = guildOf(player.role)
      if (who && guild && !(who._idHex in todayOf(guild).given)) give(player, guild, who, giftOf(who))
    },
  },
  answers: {
    [GuildMsg.GUILD_DONATE_DATA_ASK]: player => player.tell(GuildMsg.GUILD_DONATE_DATA_REC),

    [GuildMsg.GUILD_DONATE_ASK](player, { id }) {
      const { role } = player,
        guild = guildOf(role),
        own = donationOf(role),
        row = rowOf('GUILDDONATE', id)
      if (!row) return
      if (!guild) return void refuse(player, '你还没有仙盟')
      if (own.type) return void refuse(player, '今日已捐献')
      if (!pay(player, row.cost)) return
      own.type = id
      reward(player, `0:12:${row.donateNum}`)
      player.changed('counted', { kind: Kind.DONATE, num: 1 })
      give(player, guild, role, row.expNum)
    },

    [GuildMsg.GUILD_DONATEPRIZE_ASK](player, { id }) {
      const guild = guildOf(player.role),
        { got } = donationOf(player.role),
        chest = rowOf('GUILDDONATEPRIZE', id)
      if (!chest) return
      if (!guild) return void refuse(player, '你还没有仙盟')
      if (got.includes(id)) return void refuse(player, '奖励已领取')
      if (givenTo(guild) < chest.num) return void refuse(player, '今日捐献不足')
      got.push(id)
      reward(player, chest.prize)
    },
  },
}
