import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import {
  type Bodies,
  type GuildBoss,
  type GuildEnvelope,
  type GuildLog,
  type GuildMember,
  type JobSkill,
  lightCost,
  type MyGuild,
  type PlayerSummary,
} from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { findRow } from '../offer/rows'
import { levelRow } from './levelRow'

/** The player's guild, as `getMyGuildData` answers it. */
export interface OwnGuild extends MyGuild {
  getMemberByIdHex(idHex: string): GuildMember | undefined
}

const LIGHTS = 6,
  HOUR = 3600_000
const unlit: JobSkill = { level: 1, lightTime: 0, attr: { raw: {} }, M0: 0, P2: 0, resetTime: 0 }

/** What belongs to a guild, and goes with it. */
const outside = () => ({
  _myGuildData: {} as Partial<OwnGuild>,
  myPosition: 0,
  /** Who asks to join; only leaders are told. */
  applications: [] as PlayerSummary[],
  /** The newest first. */
  logs: [] as GuildLog[],
  donation: { num: 0, got: [] } as Bodies['18.401'],
  envelopes: { list: [], senders: [] } as Bodies['18.501'],
  /** So many can still be sent today. */
  envelopesLeft: 0,
  /** Undefined until the server has sent it. */
  boss: undefined as GuildBoss | undefined,
  bossRank: undefined as Bodies['18.2004'] | undefined,
})

/** The player's own guild, and what he is and has in it. `GuildMan` keeps it as the server says. */
export const MyGuildStore = {
  /** The global values that name the skills of the four jobs. */
  GUILDSKILLNAME: [9023, 9024, 9025, 9026],
  /** The notebook's key for the moment when the player last read the logs. */
  GUILDREADTIME: 'guildReadTime',

  ...outside(),
  /** Undefined until the server has told it, then empty without a guild. */
  myGuildIdHex: undefined as string | undefined,
  /** The player's tries, and his most damage to the present boss. */
  _myGuildBossData: { playTimes: {}, best: 0 } as Bodies['85.2'],
  /** The kind of today's donation, 0 for none. */
  myDonateType: 0,
  /** His activity; undefined until the server has told it. */
  active: undefined as Bodies['18.8'] | undefined,
  skills: {} as Record<number, JobSkill>,
  applied: [] as string[],

  hasGuild: (): boolean => !!MyGuildStore.myGuildIdHex,
  getMyGuildData: (): OwnGuild | undefined => (MyGuildStore.hasGuild() ? (MyGuildStore._myGuildData as OwnGuild) : undefined),

  /** Without a guild, all that belongs to one is forgotten; what the player has earned stays his. */
  setMyGuild(guild?: MyGuild): void {
    if (guild?.guildIdHex !== MyGuildStore.myGuildIdHex) Object.assign(MyGuildStore, outside())
    MyGuildStore.myGuildIdHex = guild?.guildIdHex ?? ''
    MyGuildStore._myGuildData = guild
      ? {
          ...guild,
          getMemberByIdHex(idHex) {
            return this.members?.find(({ it }) => it._idHex === idHex)
          },
        }
      : {}
  },
  /** Some of it has changed. */
  update(guild: Partial<MyGuild>): void {
    Object.assign(MyGuildStore._myGuildData, guild)
  },

  // what a newer server has more is left out
  setEnvelopes({ list, senders }: Bodies['18.501']): void {
    MyGuildStore.envelopes = { list: list.filter(({ id }) => findRow('GUILD_ENVELOPE', id)), senders }
  },
  setBoss(boss?: GuildBoss): void {
    MyGuildStore.boss = boss && findRow('GUILD_BOSS', boss.id) ? boss : undefined
  },

  isCanDonateToday: (): boolean => !MyGuildStore.myDonateType,
  hasSendJoin: (guildIdHex: string): boolean => MyGuildStore.applied.includes(guildIdHex),

  getMyJobSkill: (job: number): JobSkill => MyGuildStore.skills[job] ?? unlit,

  /** What the next light of a job costs; nothing when there is none any more. */
  getLightCost(job: number): ReturnType<typeof lightCost> | undefined {
    const { level, lightTime } = MyGuildStore.getMyJobSkill(job),
      row = TplMan.getTplInfo(TplName.GUILD_SKILL, level),
      isFull = lightTime >= LIGHTS && !TplMan.getTplInfo(TplName.GUILD_SKILL, level + 1)
    return row && !isFull ? lightCost(row, lightTime) : undefined
  },
  /** Whether there is a next light of a job, and it can be paid. */
  canLightJobSkill(job: number): boolean {
    const cost = MyGuildStore.hasGuild() && MyGuildStore.getLightCost(job)
    return !!cost && WealthType.isEnough(WealthType.M0, cost.m0, false) && WealthType.isEnough(WealthType.P2, cost.p2, false)
  },

  /** What the player's skills add to each of his heroes of a job, and his activity level to all. */
  getJobSkillAttr: (job: number, _source?: unknown): Attr[] => AttrType.attrDic2Arr(MyGuildStore.getMyJobSkill(job).attr.raw),
  getActiveLevelAttr: (_source?: unknown): Attr[] => AttrType.splitStr2Arr(levelRow('GUILD_ACTIVE', MyGuildStore.active?.level ?? 1)?.attr),

  /** Ms that an envelope stays open, not below 0. */
  getEnvelopeTime: ({ issueTime }: GuildEnvelope): number =>
    Math.max(0, issueTime + TplMan.getGlobalValue(GlobalId.GUILD_ENVELOPE_HOURS) * HOUR - TimeUtil.getTimeStamp()),
  /** Whether there is something in an envelope for the player. */
  canGrab(envelope: GuildEnvelope): boolean {
    const { remainAmount, members } = envelope
    return (
      remainAmount > 0 && MyGuildStore.getEnvelopeTime(envelope) > 0 && !members.some(({ id }) => id === GameData.getIns().master.idHex)
    )
  },

  /** The ground of a fight against the boss of that stage. */
  getBossBattleBg: (combat: number): string => `common/${TplMan.getTplInfo(TplName.GUILD_BOSS, combat)?.bg}.jpg`,
}
