import { type GuildEnvelope, GuildMsg } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { Kind } from '../../templates/kinds'
import { globalNumber, rowOf } from '../../templates/rows'
import { gain, parse, pay } from '../bag/bag'
import { now } from '../clock'
import { type Guild, guildOf, stirred, tellGuild } from './guilds'
import { find, type Somebody, summaryOf } from '../people'
import type { Feature, Player } from '../Player'
import { keep, keepDaily, newId } from '../Store'
import { refuse, reward } from '../system'

const HOUR = 3600_000,
  /** Invented members send no further ones on a day on which the guild, or the player in all his guilds, has had so many. */
  ENOUGH = 3

/** An envelope as the guild keeps it: whoever has to do with it goes by his id, for names and positions change. */
type Envelope = Omit<GuildEnvelope, 'issuerName' | 'issuerPos' | 'members'> & { claims: { id: string; amount: number; time: number }[] }

/** The newest first; and what each member has sent so far: its price in ingots, and how many. */
const keptOf = keep('envelopes', () => ({ list: [] as Envelope[], senders: {} as Record<string, { value: number; num: number }> }))
/** In a guild, and by invented members for a player. */
const sentToday = keepDaily('envelopesToday', () => ({ num: 0 }))
const leftToday = (guild: Guild) => globalNumber(GlobalId.GUILD_ENVELOPES) - sentToday(guild).num

/** Those that are still open, or were emptied not long ago. */
function listOf(guild: Guild): Envelope[] {
  const kept = keptOf(guild),
    hours = globalNumber(GlobalId.GUILD_ENVELOPE_HOURS)
  kept.list = kept.list.filter(({ issueTime }) => issueTime + hours * HOUR > now())
  return kept.list
}

/** An envelope as members see it. */
function shown(player: Player, { members }: Guild, { claims, ...envelope }: Envelope): GuildEnvelope {
  const positionOf = (id: string) => members[id]?.position ?? 0
  return {
    ...envelope,
    issuerName: find(player, envelope.issuerId)!.profile.name,
    issuerPos: positionOf(envelope.issuerId),
    members: claims.map(claim => ({ ...claim, position: positionOf(claim.id), it: summaryOf(find(player, claim.id)!) })),
  }
}

function bodyOf(player: Player) {
  const guild = guildOf(player.role)
  if (!guild) return { list: [], senders: [] }
  const senders = Object.entries(keptOf(guild).senders).map(([id, sent]) => ({ owner: summaryOf(find(player, id)!), ...sent }))
  return { list: listOf(guild).map(envelope => shown(player, guild, envelope)), senders: senders.sort((a, b) => b.value - a.value) }
}
const sendAll = (player: Player) => player.send(GuildMsg.GUILD_ENVELOPE_REC, bodyOf(player))
const tellAll = (player: Player, guild: Guild) => tellGuild(player, guild, GuildMsg.GUILD_ENVELOPE_REC, bodyOf(player))

/** Somebody hands an envelope of a kind to his guild. */
function issue(player: Player, guild: Guild, { _idHex }: Somebody, id: number) {
  const { money, cost } = rowOf('GUILD_ENVELOPE', id)!,
    [{ tid: mtype, num: remainAmount }] = parse(money),
    { senders } = keptOf(guild),
    sent = (senders[_idHex] ??= { value: 0, num: 0 })
  listOf(guild).unshift({ _idHex: newId(), id, issuerId: _idHex, issueTime: now(), remainAmount, mtype, claims: [] })
  sentToday(guild).num++
  sent.value += parse(cost)[0].num
  sent.num++
  tellAll(player, guild)
}

const sharesLeft = ({ id, claims }: Envelope) => rowOf('GUILD_ENVELOPE', id)!.envelopeNum - claims.length
const hasShare = ({ claims }: Envelope, who: Somebody) => claims.some(({ id }) => id === who._idHex)

/** Takes a share by luck; at least 1 remains for each of the others, and the last one gets the rest. */
function grab(envelope: Envelope, { _idHex }: Somebody): number {
  const shares = sharesLeft(envelope),
    most = Math.min((2 * envelope.remainAmount) / shares, envelope.remainAmount - shares + 1),
    amount = shares > 1 ? 1 + Math.floor(Math.random() * most) : envelope.remainAmount
  envelope.remainAmount -= amount
  envelope.claims.push({ id: _idHex, amount, time: now() })
  return amount
}

/** An invented member takes a share, but never the last one, or sends an envelope when nothing is left for the player. */
function stir(player: Player) {
  const who = stirred(player),
    guild = guildOf(player.role)
  if (!who || !guild) return
  const list = listOf(guild),
    open = list.find(envelope => sharesLeft(envelope) > 1 && !hasShare(envelope, who))
  if (open) {
    grab(open, who)
    tellAll(player, guild)
  } else if (
    [guild, player.role].every(had => sentToday(had).num < ENOUGH) &&
    !list.some(envelope => sharesLeft(envelope) && !hasShare(envelope, player.role))
  ) {
    sentToday(player.role).num++
    // the dearest is left to players
    issue(player, guild, who, sentToday(guild).num % 2 ? 1 : 3)
  }
}

/** Members hand out money in envelopes, and grab shares of it. */
export const guildEnvelope: Feature = {
  enter: sendAll,
  shows: {
    [GuildMsg.GUILD_MYENVELOPE_REC]({ role }) {
      const guild = guildOf(role)
      return { left: guild ? leftToday(guild) : 0 }
    },
  },
  after: { guild: sendAll, beat: stir },
  answers: {
    [GuildMsg.GUILD_MYENVELOPE_ASK]: player => player.tell(GuildMsg.GUILD_MYENVELOPE_REC),
    [GuildMsg.GUILD_ENVELOPE_ASK]: sendAll,

    [GuildMsg.GUILD_ENVELOPE_SEND_ASK](player, { id }) {
      const guild = guildOf(player.role),
        row = rowOf('GUILD_ENVELOPE', id)
      if (!row) return
      if (!guild) return void refuse(player, '你还没有仙盟')
      if (leftToday(guild) <= 0) return void refuse(player, '今日仙盟可发红包已用完')
      if (!pay(player, row.cost)) return
      reward(player, row.prize)
      player.changed('counted', { kind: Kind.ENVELOPE, num: 1 })
      issue(player, guild, player.role, id)
    },

    [GuildMsg.GUILD_ENVELOPE_GET_ASK](player, { _idHex }) {
      const { role } = player,
        guild = guildOf(role)
      if (!guild) return void refuse(player, '你还没有仙盟')
      const envelope = listOf(guild).find(envelope => envelope._idHex === _idHex)
      if (!envelope) return void refuse(player, '红包已过期')
      if (hasShare(envelope, role)) return void refuse(player, '已抢过该红包')
      const amount = sharesLeft(envelope) ? grab(envelope, role) : 0
      if (amount) {
        gain(player, `0:${envelope.mtype}:${amount}`)
        player.changed('counted', { kind: Kind.GRAB, num: 1 })
      }
      player.send(GuildMsg.GUILD_ENVELOPE_GET_REC, { envelope: shown(player, guild, envelope), amount })
      if (amount) tellAll(player, guild)
    },
  },

  commands: {
    仙盟: {
      guildEnvelope: {
        name: '红包',
        desc: '有人发红包：1元宝，2土豪，3铜钱',
        params: ['种类'],
        run(player, [id]) {
          const guild = guildOf(player.role),
            who = guild && Object.keys(guild.members).find(idHex => idHex !== player.role._idHex)
          if (who) issue(player, guild, find(player, who)!, rowOf('GUILD_ENVELOPE', Number(id)) ? Number(id) : 1)
        },
      },
    },
  },
}
