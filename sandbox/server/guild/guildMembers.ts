import { type GuildMember, GuildMsg, GuildPosition, mayInGuild } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { dropFight } from '../battle/fights'
import { now } from '../clock'
import { isLucky } from '../chance'
import { type Guild, guildOf, guildsOf, limitsOf, membersThere, tellGuild, todayOf } from './guilds'
import { donationOf } from './guildDonate'
import { activityOf } from './guildActivity'
import { sendMail } from '../friend/mail'
import { everybody, find, type Somebody, srvOf, summaryOf } from '../people'
import type { Feature, Player } from '../Player'
import { playerOf } from '../presence'
import type { Role } from '../Store'
import { refuse } from '../system'

const HOUR = 3600_000,
  /** Ms without a heartbeat. */
  SILENCE = 15_000,
  POSITIONS = ['成员', '副掌门', '掌门']

export const isFull = (guild: Guild) => Object.keys(guild.members).length >= limitsOf(guild).memberNum

/** The members as lists show them. */
export const membersOf = (player: Player, guild: Guild): GuildMember[] =>
  Object.entries(guild.members).map(([idHex, { position, donate }]) => {
    const who = find(player, idHex)!,
      it = summaryOf(who),
      { given, fought } = todayOf(guild)
    return {
      it,
      performance: {
        position,
        donate,
        dayDonate: given[idHex] ?? 0,
        activeLevel: 'fighters' in who ? Math.ceil(who.level / 12) : activityOf(who).level,
        time: it.online ? 0 : lastSeen(who),
        // he may have done so in another guild
        donated: idHex in given || (!('fighters' in who) && !!donationOf(who).type),
        fought: fought.includes(idHex),
      },
    }
  })
const lastSeen = (who: Somebody) => ('fighters' in who ? now() - ((who.level % 40) + 1) * HOUR : who.lastActiveTime)

const tellMembers = (player: Player, guild: Guild) =>
  tellGuild(player, guild, GuildMsg.GUILD_MEMBERS_REC, { members: membersOf(player, guild) })

/** Says something to somebody. Who is away finds a letter; and whose phone is silent, since nobody knows whether he has heard. */
function tellWho(who: Somebody, notice: string) {
  if ('fighters' in who) return
  const player = playerOf(who)
  if (player) refuse(player, notice)
  if (!player || now() > player.heardAt + SILENCE) sendMail({ role: who }, { title: '仙盟', text: notice })
}

/** Somebody has gained or lost his guild, and with it the fight against its boss. */
function move(who: Somebody, notice: string) {
  if (!('fighters' in who)) {
    dropFight(who, FuncId.GUILD_BOSS)
    const player = playerOf(who)
    player?.changed('guild')
    player?.tellNews()
  }
  tellWho(who, notice)
}

/** Makes somebody a member, whose applications are over then. */
export function join(player: Player, guild: Guild, who: Somebody, position: number = GuildPosition.MEMBER) {
  for (const other of guildsOf(srvOf(who).code).list) other.applicants = other.applicants.filter(id => id !== who._idHex)
  guild.members[who._idHex] = { position, donate: 0 }
  move(who, `你已加入仙盟${guild.name}`)
  tellMembers(player, guild)
}

export function part(player: Player, guild: Guild, who: Somebody, notice: string) {
  delete guild.members[who._idHex]
  move(who, notice)
  tellMembers(player, guild)
}

/** All lose it. */
function dissolve(player: Player, guild: Guild) {
  const kept = guildsOf(player.srvCode)
  kept.list = kept.list.filter(other => other !== guild)
  for (const role of player.store.roles) if (role._idHex in guild.members) move(role, '仙盟已解散')
}

/** Why somebody can't become a member; empty if he can. */
function joinRefusal(guild: Guild | undefined, who: Somebody): string {
  if (!guild) return '该仙盟已解散'
  if (guildOf(who)) return 'fighters' in who ? '对方已加入仙盟' : '已加入仙盟'
  if (isFull(guild)) return '仙盟人数已满'
  return who.level < guild.levelRequired ? `需达到${guild.levelRequired}级` : ''
}

/**
 * Answers a request that not every member may make.
 * @param change does it, or says why not
 */
export const byLeader =
  <B>(deed: Parameters<typeof mayInGuild>[1], change: (player: Player, guild: Guild, body: B) => string | undefined) =>
  (player: Player, body: B): void => {
    const guild = guildOf(player.role),
      refusal = guild
        ? mayInGuild(guild.members[player.role._idHex].position, deed)
          ? change(player, guild, body)
          : '权限不足'
        : '你还没有仙盟'
    if (refusal) refuse(player, refusal)
    else if (guild) for (const member of membersThere(player, guild)) member.tellNews()
  }

type Who = { idHex: string }
/** The same for what is done to another member. */
const toMember = (deed: 'appoint' | 'transfer' | 'remove', change: (player: Player, guild: Guild, who: Somebody) => string | undefined) =>
  byLeader(deed, (player, guild, { idHex }: Who) => {
    const own = guild.members[player.role._idHex],
      other = Object.hasOwn(guild.members, idHex) && guild.members[idHex]
    if (!other) return '对方已不在仙盟'
    return mayInGuild(own.position, deed, other.position) ? change(player, guild, find(player, idHex)!) : '权限不足'
  })

function setPosition(player: Player, guild: Guild, who: Somebody, position: number) {
  const member = guild.members[who._idHex]
  tellWho(who, position ? `你已成为${POSITIONS[position]}` : `你已不再是${POSITIONS[member.position]}`)
  member.position = position
  tellMembers(player, guild)
}

/** Somebody asks to join, and does so where nobody verifies. Answers why he can't. */
function apply(player: Player, guild: Guild | undefined, who: Somebody): string {
  const refusal = joinRefusal(guild, who)
  if (refusal || !guild) return refusal
  if (!guild.verify) join(player, guild, who)
  else if (!guild.applicants.includes(who._idHex)) guild.applicants.push(who._idHex)
  return ''
}

/** A guild that nobody verifies for any more, or that only invented players lead, takes whoever has asked. */
function hearAnswers(player: Player) {
  for (const guild of guildsOf(player.srvCode).list) {
    const isLed = player.store.roles.some(({ _idHex }) => guild.members[_idHex]?.position)
    if (guild.verify && isLed) continue
    for (const who of guild.applicants.map(id => find(player, id)!)) if (!joinRefusal(guild, who)) join(player, guild, who)
  }
}

/** Now and then somebody without a guild wants to join the player's. */
function beSought(player: Player) {
  const guild = guildOf(player.role),
    isLeader = guild && mayInGuild(guild.members[player.role._idHex].position, 'applications')
  if (isLeader && !guild.applicants.length && isLucky(10)) beApplied(player, 1)
}

/** For testers: the next one takes the master's post from the player, if he has it. Answers false where there is nobody. */
function handOn({ members }: Guild, { _idHex }: Role): boolean {
  const [next] = Object.entries(members).flatMap(([id, member]) => (id === _idHex ? [] : member))
  if (next && members[_idHex]?.position === GuildPosition.MASTER) next.position = GuildPosition.MASTER
  return !!next
}

/** For testers: gives the player a position, in a guild that has room where he has none. */
function setPost(player: Player, position: number) {
  const { role, srvCode } = player,
    guild = guildOf(role) ?? guildsOf(srvCode).list.find(guild => !isFull(guild))!
  if (!handOn(guild, role)) return
  if (position === GuildPosition.MASTER)
    for (const member of Object.values(guild.members)) if (member.position === position) member.position = GuildPosition.MEMBER
  if (guild.members[role._idHex]) setPosition(player, guild, role, position)
  else join(player, guild, role, position)
}

/** So many players without a guild want to join that of the player. */
function beApplied(player: Player, count: number) {
  const guild = guildOf(player.role),
    others = everybody(player).filter(who => 'fighters' in who && !joinRefusal(guild, who) && !guild!.applicants.includes(who._idHex))
  for (const who of others.slice(0, count)) apply(player, guild, who)
}

/** For testers: somebody removes the player. */
function beFired(player: Player) {
  const guild = guildOf(player.role)
  if (!guild) return
  if (handOn(guild, player.role)) part(player, guild, player.role, '你已被移出仙盟')
  else dissolve(player, guild)
}

/** Who belongs to a guild, who wants to, and who is what in it. */
export const guildMembers: Feature = {
  shows: {
    [GuildMsg.GUILD_MYAPPLYS_REC]: ({ role, srvCode }) => ({
      ids: guildsOf(srvCode)
        .list.filter(({ applicants }) => applicants.includes(role._idHex))
        .map(({ idHex }) => idHex),
    }),
    [GuildMsg.GUILD_APPLYS_REC](player) {
      const guild = guildOf(player.role),
        mayAnswer = guild && mayInGuild(guild.members[player.role._idHex].position, 'applications')
      return { list: mayAnswer ? guild.applicants.map(id => summaryOf(find(player, id)!)) : [] }
    },
  },
  after: {
    beat(player) {
      hearAnswers(player)
      beSought(player)
    },
  },
  answers: {
    [GuildMsg.GUILD_MEMBERS_ASK](player) {
      const guild = guildOf(player.role)
      player.send(GuildMsg.GUILD_MEMBERS_REC, { members: guild ? membersOf(player, guild) : [] })
    },

    [GuildMsg.GUILD_APPLY_ASK](player, { guildIdHex }) {
      const guild = guildsOf(player.srvCode).list.find(({ idHex }) => idHex === guildIdHex),
        refusal = apply(player, guild, player.role)
      if (refusal) refuse(player, refusal)
      else for (const member of membersThere(player, guild!)) member.tellNews()
    },
    [GuildMsg.GUILD_DO_APPLY_ASK]: byLeader('applications', (player, guild, { idHex, agree }: Who & { agree: boolean }) => {
      if (!guild.applicants.includes(idHex)) return '该申请已处理'
      const who = find(player, idHex)!,
        refusal = agree ? joinRefusal(guild, who) : ''
      // there may be room tomorrow
      if (refusal && !guildOf(who)) return refusal
      guild.applicants = guild.applicants.filter(id => id !== idHex)
      if (agree && !refusal) join(player, guild, who)
      return refusal
    }),

    [GuildMsg.GUILD_DISSOLUTION_ASK]: byLeader('dissolve', (player, guild) => {
      dissolve(player, guild)
    }),
    [GuildMsg.GUILD_QUIT_ASK](player) {
      const guild = guildOf(player.role)
      if (!guild) return void refuse(player, '你还没有仙盟')
      if (guild.members[player.role._idHex].position === GuildPosition.MASTER) refuse(player, '掌门不能退出仙盟，请先转让掌门')
      else part(player, guild, player.role, '你已退出仙盟')
    },
    [GuildMsg.GUILD_FIRE_ONE_ASK]: toMember('remove', (player, guild, who) => {
      part(player, guild, who, '你已被移出仙盟')
    }),
    [GuildMsg.GUILD_APPOINT_MASTER_ASK]: toMember('transfer', (player, guild, who) => {
      guild.members[player.role._idHex].position = GuildPosition.MEMBER
      setPosition(player, guild, who, GuildPosition.MASTER)
    }),
    [GuildMsg.GUILD_APPOINT_MASTER1_ASK]: toMember('appoint', (player, guild, who) => {
      const vices = Object.values(guild.members).filter(({ position }) => position === GuildPosition.VICE)
      if (vices.length >= limitsOf(guild).viceNum) return '副掌门人数已满'
      setPosition(player, guild, who, GuildPosition.VICE)
    }),
    [GuildMsg.GUILD_FIRE_MASTER1_ASK]: toMember('appoint', (player, guild, who) => {
      setPosition(player, guild, who, GuildPosition.MEMBER)
    }),
  },

  commands: {
    仙盟: {
      guildLevel: {
        name: '等级',
        desc: '设定仙盟等级',
        params: ['等级'],
        run: ({ role }, [level]) => Object.assign(guildOf(role) ?? {}, { level: Math.min(20, Number(level) || 1) }),
      },
      guildPost: {
        name: '职位',
        desc: '0成员，1副掌门，2掌门；没有仙盟时加入一个',
        params: ['职位'],
        run: (player, [position]) => setPost(player, Number(position) || 0),
      },
      guildApply: {
        name: '申请',
        desc: '有人申请加入仙盟',
        params: ['人数'],
        run: (player, [count]) => beApplied(player, Number(count) || 1),
      },
      guildFire: { name: '逐出', desc: '被移出仙盟', run: beFired },
    },
  },
}
