/*
 * Answers requests for leaderboards and announces the leaders of a server in its chat. Most boards
 * come from one maker that binds a reply and a value to a handler, while guilds are gathered,
 * summed and sorted here. The announcement hangs on the beat of players and shares one mark per
 * server, so whichever player's beat comes first in a new week speaks for all.
 */
import { type Bodies, type GuildRankEntry, RankMsg } from '../../../src/protocol'
import { SYSTEM, speak } from '../friend/chat'
import { missionOf } from '../trial/adventure'
import { topStage } from '../trial/endless'
import { type Guild, guildOf, guildsOf, masterOf } from '../guild/guilds'
import { servers } from '../LoginServer'
import { starsOf } from '../trial/mingGeFB'
import { thisWeek } from '../offer/periods'
import { cpOf, find, ranking, type Somebody, summaryOf } from '../people'
import type { Feature, Player } from '../Player'
import { keepWorld } from '../Store'
import { totemClears } from '../trial/totemFB'
import { climbers } from '../trial/tower'

/** What boards count, of invented players and of real ones. */
const cp = (who: Somebody) => ('fighters' in who ? who.power : cpOf(who)),
  stage = (who: Somebody) => ('fighters' in who ? who.stage : missionOf(who))

/** Answers with the best by a value; across: of all servers. */
const board =
  (reply: '97.102' | '97.402' | '97.502' | '97.602' | '97.902' | '97.2002', value: (who: Somebody) => number, across = false) =>
  (player: Player, { limit }: Bodies['97.101']) =>
    player.send(reply, ranking(value, player, limit, across))

/**
 * Every guild's power is summed before the list is cut to the limit, since neither the order nor
 * the player's own rank is known earlier. Each request therefore walks all members of all guilds
 * concerned.
 */
const guildBoard =
  (reply: '97.702' | '97.2004', across = false) =>
  (player: Player, { limit }: Bodies['97.701']) => {
    const codes = across ? servers.map(({ code }) => code) : [player.srvCode],
      places = codes
        .flatMap(code => guildsOf(code).list)
        .map(guild => ({ guild, power: powerOf(player, guild) }))
        .sort((a, b) => b.power - a.power),
      entry = ({ guild, power }: (typeof places)[number], i: number): GuildRankEntry => ({
        index: i + 1,
        guildName: guild.name,
        president: summaryOf(find(player, masterOf(guild))!),
        level: guild.level,
        memberNum: Object.keys(guild.members).length,
        power,
      }),
      own = guildOf(player.role),
      myRank = places.findIndex(({ guild }) => guild === own)
    // myRank counts from 0, while the index in an entry counts from 1: a guild in third place has
    // myRank 2 and index 3. Without a guild in the list myRank is -1, and my stays undefined.
    player.send(reply, { list: places.slice(0, limit).map(entry), myRank, my: places[myRank] && entry(places[myRank], myRank) })
  }

/** Of all members together. */
const powerOf = (player: Player, { members }: Guild) => Object.keys(members).reduce((sum, id) => sum + cp(find(player, id)!), 0)

/** When the players of a server last heard who leads. */
const toldOf = keepWorld('leaders', () => ({ since: 0 }))
/** They do every Monday. */
function tellLeaders(player: Player) {
  const told = toldOf(player.srvCode),
    { since } = thisWeek(player.role)!
  if (told.since === since) return
  // Marked before anything is said, so that later beats of the same week, from any player of this
  // server, return above.
  told.since = since
  // The keys are put into the message as the names of the boards, so players read them. Only the
  // first place of each is asked for.
  for (const [board, value] of Object.entries({ 战力排行: cp, 主线进度: stage }))
    for (const { owner } of ranking(value, player, 1).list) speak(player, undefined, SYSTEM, `恭喜${owner.profile.name}位居${board}榜首！`)
}

export const rank: Feature = {
  after: { beat: tellLeaders },
  answers: {
    [RankMsg.ENDLESS_REQ]: board(RankMsg.ENDLESS_REC, topStage),
    [RankMsg.MING_GE_FB_REQ]: board(RankMsg.MING_GE_FB_REC, who => ('fighters' in who ? who.level * 2 : starsOf(who))),
    [RankMsg.TOWER_RANK_ASK]: (player, { limit }) => player.send(RankMsg.TOWER_RANK_REC, climbers(player, limit, 0)),
    // Shifted by one because 0 is taken by the board above: type 0 asks climbers for 1.
    [RankMsg.NEW_TOWER_RANK_ASK]: (player, { limit, type }) => player.send(RankMsg.NEW_TOWER_RANK_REC, climbers(player, limit, type + 1)),
    [RankMsg.TOTEM_FB_REQ]: board(RankMsg.TOTEM_FB_REC, totemClears),
    [RankMsg.ADVENTURE_REQ]: board(RankMsg.ADVENTURE_REC, stage),
    [RankMsg.CP_REQ]: board(RankMsg.CP_REC, cp),
    [RankMsg.CP_KF_REQ]: board(RankMsg.CP_KF_REC, cp, true),
    [RankMsg.GUILD_REQ]: guildBoard(RankMsg.GUILD_REC),
    [RankMsg.GUILD_KF_REQ]: guildBoard(RankMsg.GUILD_KF_REC, true),
  },
}
