/*
 * Shows guilds to players and lets them found, search, edit and advertise one. Requests are
 * checked first, then paid for, and only then change the guild, so a refusal costs nothing. Full
 * guild data and its log go out together on entry and after a guild event, while the smaller views
 * are built afresh from the same guild record. Handlers wrapped by byLeader hand back a refusal
 * text, or an empty value when there is nothing to object to.
 */
import { GUILD_INFO, GUILD_LEVELS, type GuildInfo, GuildMsg, GuildPosition, type MyGuild } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { globalNumber, rowOf } from '../../templates/rows'
import { pay } from '../bag/bag'
import { now } from '../clock'
import { speak } from '../friend/chat'
import { byLeader, join, membersOf } from './guildMembers'
import { type Guild, guildOf, guildsOf, logsOf, masterOf, todayOf } from './guilds'
import { refusalOf } from '../personal/names'
import { find } from '../people'
import type { Feature, Player } from '../Player'
import { newId } from '../Store'
import { refuse } from '../system'

/** The channel that all players of a server hear. */
const ZONE = 2

/** Ms after the notice of one leader in which no other one publishes his. */
const PAUSE = 3000

const globalOf = (id: number) => rowOf('GLOBAL', id)!.value

/** A guild as lists show it. */
function infoOf(player: Player, guild: Guild): GuildInfo {
  // The president's name is looked up through the master's id, so a guild without a findable
  // master would make this throw.
  const { idHex, name, level, levelRequired, verify, members } = guild
  return {
    guildIdHex: idHex,
    guildName: name,
    level,
    levelRequired,
    verify,
    presidentName: find(player, masterOf(guild))!.profile.name,
    memberNum: Object.keys(members).length,
  }
}

/** What its members know besides; `members` come on their own. */
const basicsOf = (player: Player, guild: Guild): Omit<MyGuild, 'members'> => ({
  ...infoOf(player, guild),
  exp: guild.exp,
  info: guild.info,
  notices: globalNumber(GlobalId.GUILD_NOTICES) - todayOf(guild).notices,
})
const ownOf = (player: Player): { guild?: MyGuild } => {
  const guild = guildOf(player.role)
  // Without a guild the key is left out altogether, so the client gets an empty object.
  return guild ? { guild: { ...basicsOf(player, guild), members: membersOf(player, guild) } } : {}
}
const sendLogs = (player: Player) => {
  const guild = guildOf(player.role)
  player.send(GuildMsg.GUILD_LOGS_REC, { list: guild ? logsOf(guild).list : [] })
}
function sendGuild(player: Player) {
  player.send(GuildMsg.GUILD_MYDATA_REC, ownOf(player))
  sendLogs(player)
}

/**
 * Spreading counts code points rather than UTF-16 units, so a simple emoji counts as one
 * character; a text of exactly GUILD_INFO characters still passes.
 */
const infoRefusal = (info: string) => ([...info].length <= GUILD_INFO ? '' : '仙盟宣言过长')
const levelRefusal = (level: number) => (GUILD_LEVELS.includes(level) ? '' : '入盟要求不可用')

/** Guilds as all see them, and what their leaders say of them. */
export const guild: Feature = {
  enter: sendGuild,
  shows: {
    [GuildMsg.GUILD_BASIC_REC](player) {
      const guild = guildOf(player.role)
      return { guild: guild ? basicsOf(player, guild) : {} }
    },
    // Position 0 stands for a player who is in no guild.
    [GuildMsg.GUILD_MYPERFORMANCE_REC]: ({ role }) => ({ position: guildOf(role)?.members[role._idHex].position ?? 0 }),
  },
  after: { guild: sendGuild },
  answers: {
    [GuildMsg.GUILD_DATA_ASK]: player => player.send(GuildMsg.GUILD_DATA_REC, ownOf(player)),
    [GuildMsg.GUILD_LOGS_ASK]: sendLogs,

    [GuildMsg.GUILD_LIST_ASK](player, { key }) {
      const all = guildsOf(player.srvCode).list.map(guild => infoOf(player, guild))
      // A missing key asks for the full list, whereas a blank one is a search that finds nothing.
      if (key === undefined) player.send(GuildMsg.GUILD_LIST_REC, { list: all })
      else player.send(GuildMsg.GUILD_SEARCHLIST_REC, { list: all.filter(({ guildName }) => key.trim() && guildName.includes(key.trim())) })
    },

    [GuildMsg.GUILD_CREATE_ASK](player, { name, info, verify, level }) {
      // The chain stops at the first text that isn't empty, so the player hears one reason at a
      // time.
      const { role } = player,
        vip = globalNumber(GlobalId.GUILD_VIP),
        refusal =
          (guildOf(role) && '已加入仙盟') ||
          (role.vip.level < vip && `需达VIP${vip}才可创建仙盟`) ||
          refusalOf(name, player) ||
          infoRefusal(info) ||
          levelRefusal(level)
      if (refusal) return void refuse(player, refusal)
      // Payment comes after all checks and before anything is stored.
      if (!pay(player, globalOf(GlobalId.GUILD_PRICE))) return
      const made: Guild = {
        idHex: newId(),
        name,
        level: 1,
        exp: 0,
        info,
        verify: !!verify,
        levelRequired: level,
        members: {},
        applicants: [],
        kept: {},
      }
      // The guild is listed with no members yet, so join must follow directly to give it the
      // master that infoOf needs.
      guildsOf(player.srvCode).list.push(made)
      join(player, made, role, GuildPosition.MASTER)
    },

    [GuildMsg.GUILD_EDIT_NAME_ASK]: byLeader('name', (player, guild, { name }: { name: string }) => {
      const refusal = refusalOf(name, player, guild.name)
      if (refusal) return refusal
      // If the payment fails, the old name stays.
      if (pay(player, globalOf(GlobalId.GUILD_NAME_PRICE))) guild.name = name
    }),
    [GuildMsg.GUILD_EDIT_INFO_ASK]: byLeader('info', (_, guild, { info }: { info: string }) => {
      const refusal = infoRefusal(info)
      if (!refusal) guild.info = info
      return refusal
    }),
    [GuildMsg.GUILD_EDIT_SET_ASK]: byLeader('settings', (_, guild, { verify, level }: { verify: boolean; level: number }) => {
      const refusal = levelRefusal(level)
      if (!refusal) Object.assign(guild, { verify: !!verify, levelRequired: level })
      return refusal
    }),
    /** The first notice of a day is free. */
    [GuildMsg.GUILD_RECRUIT_ASK]: byLeader('recruit', (player, guild) => {
      // The pause binds only other leaders: after a notice at 10000 ms they wait until 13000,
      // while its author may go on at once.
      const today = todayOf(guild),
        { _idHex } = player.role
      // what he has read of its price is over
      if (today.noticeBy !== _idHex && now() < today.noticeTime + PAUSE) return '刚有道友发布了招募公告'
      if (today.notices >= globalNumber(GlobalId.GUILD_NOTICES)) return '今日招募次数已用完'
      // With a limit of 3, the first notice skips pay, the second and third cost, and a fourth has
      // already been refused above.
      if (today.notices && !pay(player, globalOf(GlobalId.GUILD_NOTICE_PRICE))) return
      // Counting after payment means a failed one uses up no notice. It must also precede the
      // reply, which reads the new count: 3 - 1 leaves 2.
      Object.assign(today, { notices: today.notices + 1, noticeBy: _idHex, noticeTime: now() })
      speak(player, player.role, ZONE, `仙盟【${guild.name}】招募道友，欢迎加入！<link47 2207 [前往仙盟]>`)
      player.send(GuildMsg.GUILD_RECURIT_REC, { notices: globalNumber(GlobalId.GUILD_NOTICES) - today.notices })
    }),
  },
}
