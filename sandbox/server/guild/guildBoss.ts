import {
  GUILD_BOOST,
  GUILD_BOSS_NOTICE,
  type GuildBoss,
  GuildBossMsg,
  GuildMsg,
  guildBossTiers,
  type ItemCount,
} from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { guild as tables } from '../../templates/guild'
import { Kind } from '../../templates/kinds'
import { pay } from '../bag/bag'
import { ATK } from '../battle/FightRecord'
import { rewardOf, startFight } from '../battle/fights'
import { damageIn } from '../battle/script'
import { BOSS_ROUNDS, boss, sideOf } from '../battle/sides'
import { speak } from '../friend/chat'
import { now } from '../clock'
import { hasTry, playTimesOf, takeTry } from '../trial/floors'
import { byLeader } from './guildMembers'
import { addLog, type Guild, guildOf, stirred, tellGuild, todayOf } from './guilds'
import { sendMail } from '../friend/mail'
import { cpOf, find, ranking, type Somebody } from '../people'
import { midnight } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { contest } from '../arena/season'
import { keep, type Role } from '../Store'
import { refuse } from '../system'
import { admiredBy, giveThumb, thumbsOf } from '../arena/thumbs'

const funcId = FuncId.GUILD_BOSS,
  stages = tables.GUILD_BOSS
/** The log's texts about a fight, and about the boss's fall. */
const FOUGHT = 2,
  FELLED = 3
/** The letter that brings the prize for that. */
const LETTER = 2
const GUILD = 1,
  PLACES = 100
const BOOST = { cost: 50, ms: 2 * 3600_000 }
/** How often an invented member fights a day. */
const FIGHTS = 2

/** What the members of a guild have done to its bosses; damage by their ids. */
const keptOf = keep('boss', () => ({
  /** How many have fallen: the next one stands there, and has lost so much. */
  fallen: 0,
  lost: 0,
  /** The most that each has done to him in one fight. */
  best: {} as Record<string, number>,
  /** The midnight before the damage of the day. */
  day: 0,
  hurt: {} as Record<string, number>,
  /** The last ranking in which each had a place: when it ended, and who stood there. */
  places: {} as Record<string, { end: number; place: number; stage: number }>,
  boost: 0,
  boostEnd: 0,
  noticeTime: 0,
  /** Damage for each point of power, as a real member's last fight has shown it. */
  strength: 1,
}))

const stageOf = ({ fallen }: { fallen: number }) => stages[Math.min(fallen, stages.length - 1)]

/** What somebody has done on the last day that saw a fight. Whoever has left the guild has no place among the others. */
const hurtOf = (guild: Guild, id: string) => (id in guild.members && keptOf(guild).hurt[id]) || 0

/** How a guild stands. Whoever comes first after midnight closes the ranking of the day before, for all. */
function battleOf(guild: Guild) {
  const kept = keptOf(guild),
    day = midnight(now())
  if (kept.day === day) return kept
  const ids = Object.keys(kept.hurt)
    .filter(id => hurtOf(guild, id))
    .sort((a, b) => kept.hurt[b] - kept.hurt[a])
  for (const [i, id] of ids.entries()) kept.places[id] = { end: midnight(kept.day, 1), place: i + 1, stage: stageOf(kept).id }
  return Object.assign(kept, { day, hurt: {} })
}

const boostOf = ({ boost, boostEnd }: { boost: number; boostEnd: number }) => (boostEnd > now() ? boost : 0)

/** The places of the day. */
function rankingOf(player: Player, guild: Guild, limit: number) {
  battleOf(guild)
  return ranking(({ _idHex }) => hurtOf(guild, _idHex), player, limit)
}

function bossOf(player: Player, guild: Guild): GuildBoss {
  const kept = battleOf(guild),
    { id, health } = stageOf(kept)
  return {
    id,
    hp: health - kept.lost,
    hpMax: health,
    top: rankingOf(player, guild, 3).list,
    boost: boostOf(kept),
    boostEnd: kept.boostEnd,
    boostCost: BOOST.cost,
    noticeTime: kept.noticeTime,
  }
}

/** Counts what a member has done, in the ranking even if the boss that he fought has fallen meanwhile. */
function strike(player: Player, guild: Guild, who: Somebody, hurt: number, fallen = battleOf(guild).fallen) {
  const kept = battleOf(guild),
    { _idHex, profile } = who,
    { bossName, health, killPrize } = stageOf({ fallen })
  kept.hurt[_idHex] = (kept.hurt[_idHex] ?? 0) + hurt
  todayOf(guild).fought.push(_idHex)
  if (fallen === kept.fallen) {
    kept.lost = Math.min(health, kept.lost + hurt)
    kept.best[_idHex] = Math.max(kept.best[_idHex] ?? 0, hurt)
  }
  addLog(player, guild, FOUGHT, profile.name, bossName, hurt)
  if (fallen !== kept.fallen || kept.lost < health) return
  Object.assign(kept, { fallen: fallen + 1, lost: 0, best: {} })
  for (const role of player.store.roles) if (role._idHex in guild.members) sendMail({ role }, { contentId: LETTER, rwd: killPrize })
  addLog(player, guild, FELLED, profile.name, bossName)
}

/** What a fight or a sweep brings the player himself. */
function finish(player: Player, guild: Guild, hurt: number, fallen?: number): { items: ItemCount[] } {
  const { damagePrize } = stageOf({ fallen: fallen ?? battleOf(guild).fallen })
  strike(player, guild, player.role, hurt, fallen)
  player.changed('counted', { kind: Kind.GUILD_BOSS, num: 1 })
  return rewardOf(player, damagePrize)
}

function fight(player: Player, guild: Guild) {
  const { role } = player,
    { fallen, lost } = battleOf(guild),
    { id, battleId, bossName, health, skin } = stageOf({ fallen }),
    own = { ...sideOf(role, funcId), boost: { [ATK]: boostOf(battleOf(guild)) } },
    foe = boss(battleId, bossName, health, 1 - lost / health)
  foe.heros[0].hero.skin = skin
  startFight(player, { funcId, combat: id, isFinal: true, own, foe, rounds: BOSS_ROUNDS }, (player, { won, play }) => {
    // whoever fells him has taken all that was left
    const damage = won ? health - lost : Math.round(damageIn(play)),
      // guild and last try may have gone meanwhile
      counts = guildOf(player.role) === guild && takeTry(player, funcId, play.startTime)
    if (counts && !won) keptOf(guild).strength = damage / cpOf(player.role)
    const reward = counts ? finish(player, guild, damage, fallen) : { items: [] }
    return [GuildBossMsg.GUILDBOSS_FIGHTOVER_REC, { funcId, win: won, damage, mop: false, reward }]
  })
}

function sweep(player: Player, guild: Guild) {
  const damage = battleOf(guild).best[player.role._idHex]
  if (!damage) return refuse(player, '请先挑战一次')
  takeTry(player, funcId)
  const reward = finish(player, guild, damage)
  player.send(GuildBossMsg.GUILDBOSS_FIGHTOVER_REC, { funcId, win: true, damage, mop: true, reward })
}

/** An invented member fights as well as a real one did last, by his power. */
function stir(player: Player) {
  const who = stirred(player),
    guild = guildOf(player.role)
  if (!who || !guild || todayOf(guild).fought.filter(id => id === who._idHex).length >= FIGHTS) return
  strike(player, guild, who, Math.round(who.power * keptOf(guild).strength))
}

/** For members alone. */
const inGuild =
  <B>(act: (player: Player, guild: Guild, body: B) => unknown) =>
  (player: Player, body: B): void => {
    const guild = guildOf(player.role)
    if (guild) act(player, guild, body)
    else refuse(player, '你还没有仙盟')
  }

/** The last ranking in which somebody had a place, if that was in his present guild. */
const placeOf = ({ role }: { role: Role }) => {
  const guild = guildOf(role)
  return guild && battleOf(guild).places[role._idHex]
}
// each boss pays prizes of his own
for (const row of stages)
  contest({
    title: `${row.name}伤害排名奖励`,
    due: player => {
      const last = placeOf(player)
      return last?.stage === row.id ? last.end : undefined
    },
    placeOf: player => placeOf(player)!.place,
    tiers: guildBossTiers(row),
  })

/** The boss whom all members of a guild wear down together. */
export const guildBoss: Feature = {
  shows: {
    [GuildBossMsg.GUILDBOSS_REC]({ role }) {
      const guild = guildOf(role)
      return { playTimes: playTimesOf(role, funcId), best: (guild && battleOf(guild).best[role._idHex]) ?? 0 }
    },
    [GuildMsg.GUILD_BOSS_REC](player) {
      const guild = guildOf(player.role)
      return guild ? { boss: bossOf(player, guild) } : {}
    },
  },
  after: { beat: stir },
  answers: {
    [GuildMsg.GUILD_BOSS_ASK]: player => player.tell(GuildMsg.GUILD_BOSS_REC),

    [GuildBossMsg.GUILDBOSS_FIGHT_ASK]: inGuild((player, guild, { mop }: { mop: boolean }) => {
      if (!hasTry(player, funcId)) return
      if (mop) sweep(player, guild)
      else fight(player, guild)
    }),

    [GuildMsg.GUILD_BOSSRANK_ASK]: inGuild((player, guild) => {
      const { list, myRank } = rankingOf(player, guild, PLACES),
        shown = list.map(entry => ({ ...entry, admiredTimes: thumbsOf(find(player, entry.owner._idHex)!) }))
      player.send(GuildMsg.GUILD_BOSSRANK_REC, { list: shown, myRank, my: shown[myRank], liked: admiredBy(player.role) })
    }),
    [GuildMsg.GUILD_BOSSLIKE_ASK]: inGuild((player, guild, { idHex }: { idHex: string }) => {
      if (!Object.hasOwn(guild.members, idHex)) return
      giveThumb(player, idHex)
      player.send(GuildMsg.GUILD_BOSSLIKE_REC, { idHex, admiredTimes: thumbsOf(find(player, idHex)!) })
    }),

    /** It lets the time begin anew. */
    [GuildMsg.GUILD_BOSSBUFF_ASK]: inGuild((player, guild) => {
      const kept = battleOf(guild),
        boost = boostOf(kept)
      if (boost >= GUILD_BOOST.most) return refuse(player, '激励已达上限')
      if (!pay(player, `0:1:${BOOST.cost}`)) return
      Object.assign(kept, { boost: boost + GUILD_BOOST.step, boostEnd: now() + BOOST.ms })
      tellGuild(player, guild, GuildMsg.GUILD_BOSSBUFF_REC, { boss: bossOf(player, guild) })
    }),

    [GuildBossMsg.GUILDBOSS_NOTICE_ASK]: byLeader('bossNotice', (player, guild) => {
      const kept = battleOf(guild)
      if (kept.noticeTime + GUILD_BOSS_NOTICE > now()) return '稍后才能再次通知'
      kept.noticeTime = now()
      speak(player, player.role, GUILD, `${stageOf(kept).bossName}等待各位道友讨伐！<link20 2207 [前往仙盟副本]>`)
    }),
  },

  commands: {
    仙盟: {
      guildBoss: {
        name: '首领',
        desc: '仙盟首领剩余的血量',
        params: ['百分比'],
        run({ role }, [percent]) {
          const guild = guildOf(role)
          if (guild) battleOf(guild).lost = Math.round(stageOf(battleOf(guild)).health * (1 - (Number(percent) || 1) / 100))
        },
      },
    },
  },
}
