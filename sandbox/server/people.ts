import {
  type HeroRecord,
  ItemType,
  type PlayerDetail,
  type PlayerSummary,
  type RankEntry,
  type RankReply,
  type Team,
} from '../../src/protocol'
import { FuncId } from '../../src/protocol/FuncId'
import { rowOf } from '../templates/rows'
import { itemsOf } from './bag/bag'
import { fighter, heroBg } from './battle/fighter'
import { shown } from './battle/script'
import { sideOf } from './battle/sides'
import { now } from './clock'
import { guildOf } from './guild/guilds'
import { OWN, type Person, people, type Somebody, srvOf } from './invented'
import { profileOf } from './personal/personal'
import type { Player } from './Player'
import { playerOf } from './presence'
import type { Role } from './Store'

export { type Person, type Somebody, srvOf } from './invented'

/** As many of each other server are known here. */
const ABROAD = 20

/** Real roles and invented players of the player's own server, or of all. */
export function everybody({ store, srvCode }: Player, across = false): Somebody[] {
  const isNear = (who: Somebody) => srvOf(who).code === srvCode
  return [...store.roles.filter(role => across || isNear(role)), ...people.filter((who, i) => isNear(who) || (across && i % OWN < ABROAD))]
}

/** The share of a recommended power with which somebody may have won. */
const ENOUGH = 0.8
/** Those invented on the player's server who have come so far, and may have won where a power is recommended: the weakest first. */
export const winners = (player: Player, power: number, hasCome: (who: Person) => boolean): Person[] =>
  everybody(player)
    .filter((who): who is Person => 'fighters' in who && hasCome(who) && who.power >= ENOUGH * power)
    .sort((a, b) => a.power - b.power)

/** Anybody by his id. */
export const find = ({ store }: Player, idHex: string): Somebody | undefined =>
  store.roles.find(role => role._idHex === idHex) ?? people.find(({ _idHex }) => _idHex === idHex)

/** Whether somebody has the level of a function. What the invented do in a time, they do if they had it as that began. */
export const isOpenTo = (who: Somebody, funcId: number, since = now()) =>
  ('fighters' in who ? who.levelAt(since) : who.level) >= rowOf('FUNC_OPEN', funcId)!.level

/** Somebody as lists show him. */
export function summaryOf(who: Somebody): PlayerSummary {
  const { _idHex, level } = who,
    summary = { _idHex, profile: profileOf(who), level, srv: srvOf(who), guildName: guildOf(who)?.name ?? '' }
  if ('fighters' in who) return { ...summary, vip: who.vip, power: who.power, online: who.online }
  return { ...summary, vip: who.vip.level, power: cpOf(who), online: !!playerOf(who) }
}

/** Somebody as the player card shows him, with his main line-up. */
export function detailOf(who: Somebody): PlayerDetail {
  const summary = summaryOf(who),
    role = 'fighters' in who ? undefined : who,
    fighters = 'fighters' in who ? who.fighters : mainTeam(who).map(({ hero }) => hero)
  return { ...summary, guild: { guildName: summary.guildName }, fighters, heroBgList: fighters.map(hero => heroBg(hero!, role)) }
}

/** Somebody with the line-up that he has for a function; his power is that of this line-up. */
export function teamOf(who: Somebody, funcId: number, side = sideOf(who, funcId)): Team {
  const team = shown(side)
  return { ...team, ms: { ...summaryOf(who), power: team.ms.power } }
}

const mainTeam = (role: Role) => sideOf(role, FuncId.ADVENTURE_BOSS).heros
/** A role's combat power: that of its main line-up. */
export const cpOf = (role: Role) => mainTeam(role).reduce((cp, { hero }) => cp + hero.power!, 0)

/** The power of all heroes of a role, the strongest first. */
export const powersOf = (role: Role) =>
  (itemsOf(role, ItemType.HERO) as HeroRecord[]).map(hero => fighter(hero, role).power!).sort((a, b) => b - a)

/** That of the five best together. */
export const strengthOf = (role: Role) => powersOf(role).slice(0, 5).reduce((sum, power) => sum + power, 0) // biome-ignore format: one line reads better

/** The best by what a board counts. Whoever has none of it has no place. */
export function ranking(value: (who: Somebody) => number, player: Player, limit: number, across = false): RankReply {
  const places = everybody(player, across)
      .map(who => ({ who, value: value(who) }))
      .filter(({ value }) => value > 0)
      .sort((a, b) => b.value - a.value),
    myRank = places.findIndex(({ who }) => who === player.role),
    entry = ({ who, value }: (typeof places)[number]): RankEntry => ({ owner: summaryOf(who), value })
  return { list: places.slice(0, limit).map(entry), myRank, my: places[myRank] && entry(places[myRank]) }
}
