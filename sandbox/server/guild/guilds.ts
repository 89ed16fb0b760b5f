import { type GuildLog, GuildMsg, GuildPosition, type MsgId, type Sent } from '../../../src/protocol'
import { guild as tables } from '../../templates/guild'
import { now } from '../clock'
import { type Person, people, type Somebody, srvOf } from '../invented'
import { isLucky, one } from '../chance'
import type { Player } from '../Player'
import { playerOf } from '../presence'
import { keep, keepDaily, keepWorld } from '../Store'

/** A guild. Features keep what is theirs of it with `keep` and `keepDaily`, as of a role. */
export interface Guild {
  idHex: string
  name: string
  level: number
  /** Towards the next level. */
  exp: number
  /** The manifesto. */
  info: string
  /** Whether somebody has to agree to an application. */
  verify: boolean
  levelRequired: number
  /** By the ids of the players; `donate`: experience that he has given. */
  members: Record<string, { position: number; donate: number }>
  /** Ids of players who ask to join. */
  applicants: string[]
  kept: Record<string, unknown>
}

const names = '凌霄 万剑 烟雨 逍遥 青莲 听雪 藏锋 桃源 摘星 御风 九歌 不周'.split(' '),
  houses = '阁宗楼派门堂谷里台营社山'

/** The guilds of a server. The first ones are made of the invented players there; every thirteenth of those has none. */
export const guildsOf = keepWorld('guilds', srvCode => ({
  list: names.map((word, i): Guild => {
    const own = people.filter(({ srv }) => srv.code === srvCode).filter((_, n) => n % (names.length + 1) === i),
      // to ask for their power would make everybody's heroes
      [master, vice] = own.toSorted((a, b) => b.level - a.level),
      { index } = own[0].srv,
      name = word + houses[(i + index - 1) % houses.length],
      positionOf = (who: Somebody) => (who === master ? GuildPosition.MASTER : who === vice ? GuildPosition.VICE : GuildPosition.MEMBER)
    return {
      idHex: `${index}`.padStart(4, 'f') + `${i}`.padStart(20, 'f'),
      name,
      // the first one is full
      level: 1 + ((i * 5) % 12),
      exp: 700 * i,
      info: `${name}欢迎各位道友！`,
      verify: i % 2 === 1,
      levelRequired: i === 7 ? 100 : [22, 22, 30][i % 3],
      members: Object.fromEntries(own.map((who, n) => [who._idHex, { position: positionOf(who), donate: 900 + 370 * n }])),
      applicants: [],
      kept: {},
    }
  }),
}))

/** Somebody's guild, if he has one. */
export const guildOf = (who: Somebody): Guild | undefined => guildsOf(srvOf(who).code).list.find(({ members }) => who._idHex in members)

/** What its level allows. */
export const limitsOf = ({ level }: Guild) => tables.GUILD[level - 1]

/** The id of its head. */
export const masterOf = ({ members }: Guild): string =>
  Object.keys(members).find(idHex => members[idHex].position === GuildPosition.MASTER)!

/** Adds experience, and the levels that it leads to. */
export function grow(guild: Guild, exp: number): void {
  guild.exp += exp
  for (let needed = limitsOf(guild).exp; needed && guild.exp >= needed; needed = limitsOf(guild).exp) {
    guild.exp -= needed
    guild.level++
  }
}

/** Now and then one of the invented members of the player's guild does something. */
export function stirred({ role }: Player): Person | undefined {
  const members = isLucky(10) ? people.filter(({ _idHex }) => _idHex in (guildOf(role)?.members ?? {})) : []
  return one(members)
}

/** What members have done today: experience given, by their ids; who has fought the boss; recruiting notices, with the last one's leader and moment. */
export const todayOf = keepDaily('today', () => ({
  given: {} as Record<string, number>,
  fought: [] as string[],
  notices: 0,
  noticeBy: '',
  noticeTime: 0,
}))

/** All members who are there now. */
export const membersThere = ({ store }: Player, { members }: Guild): Player[] =>
  store.roles.flatMap(role => (role._idHex in members && playerOf(role)) || [])

/** Sends something to all of them, and what else has changed for them. */
export function tellGuild<I extends MsgId>(player: Player, guild: Guild, id: I, ...body: Sent<I>): void {
  for (const member of membersThere(player, guild)) {
    member.send(id, ...body)
    member.tellNews()
  }
}

const LOGS = 50
/** The newest first. */
export const logsOf = keep('logs', () => ({ list: [] as GuildLog[] }))

/** Notes what all members may read: the row of its text, and what fills that in. */
export function addLog(player: Player, guild: Guild, id: number, ...args: GuildLog['args']): void {
  const log = { id, time: now(), args },
    kept = logsOf(guild)
  kept.list = [log, ...kept.list].slice(0, LOGS)
  tellGuild(player, guild, GuildMsg.GUILD_LOGS_ADD, { list: [log] })
}
