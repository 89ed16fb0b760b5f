import type { Hears } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { type Bodies, GuildBossMsg, GuildMsg, type MyGuild } from '../../protocol'
import { LaterMan } from '../LaterMan'
import { AllGuildStore } from './AllGuildStore'
import { MyGuildStore } from './MyGuildStore'

/** The player's guild: hears all that the server says of guilds, and shows the way to everything in it. */
export class GuildMan extends LaterMan {
  lightGuildSkill(job: number): void {
    this.sendMsg(GuildMsg.GUILD_SKILL_LIGHT_ASK, { job })
  }
  resetGuildSkill(job: number): void {
    this.sendMsg(GuildMsg.GUILD_SKILL_RESET_ASK, { job })
  }
  donateGuild(id: number): void {
    this.sendMsg(GuildMsg.GUILD_DONATE_ASK, { id })
  }
  fireMember(idHex: string): void {
    this.sendMsg(GuildMsg.GUILD_FIRE_ONE_ASK, { idHex })
  }
  /** Hands the master's post over. */
  appointMaster(idHex: string): void {
    this.sendMsg(GuildMsg.GUILD_APPOINT_MASTER_ASK, { idHex })
  }
  appointMaster1(idHex: string): void {
    this.sendMsg(GuildMsg.GUILD_APPOINT_MASTER1_ASK, { idHex })
  }
  fireMaster1(idHex: string): void {
    this.sendMsg(GuildMsg.GUILD_FIRE_MASTER1_ASK, { idHex })
  }

  protected override hears(): Hears {
    const store = MyGuildStore
    return {
      [GuildMsg.GUILD_MYDATA_REC]: ({ guild }) => this.setGuild(guild),
      [GuildMsg.GUILD_DATA_REC]: ({ guild }) => this.setGuild(guild),
      [GuildMsg.GUILD_BASIC_REC]: ({ guild }) => store.update(guild),
      [GuildMsg.GUILD_RECURIT_REC]: body => store.update(body),
      [GuildMsg.GUILD_MEMBERS_REC]: ({ members }) => store.update({ members, memberNum: members.length }),
      [GuildMsg.GUILD_MYPERFORMANCE_REC]: ({ position, skills }) => Object.assign(store, { myPosition: position, skills }),
      [GuildMsg.GUILD_MYAPPLYS_REC]: ({ ids }) => Object.assign(store, { applied: ids }),
      [GuildMsg.GUILD_APPLYS_REC]: ({ list }) => Object.assign(store, { applications: list }),
      [GuildMsg.GUILD_MYACTIVE_REC]: body => this.setActive(body),
      [GuildMsg.GUILD_MYDONATE_DATA_REC]: ({ type }) => Object.assign(store, { myDonateType: type }),
      [GuildMsg.GUILD_DONATE_DATA_REC]: body => Object.assign(store, { donation: body }),
      [GuildMsg.GUILD_LOGS_REC]: ({ list }) => Object.assign(store, { logs: list }),
      [GuildMsg.GUILD_LOGS_ADD]: ({ list }) => store.logs.unshift(...list),
      [GuildMsg.GUILD_SKILL_ONE_REC]: ({ job, skill }) => Object.assign(store.skills, { [job]: skill }),
      [GuildMsg.GUILD_MYENVELOPE_REC]: ({ left }) => Object.assign(store, { envelopesLeft: left }),
      [GuildMsg.GUILD_ENVELOPE_REC]: body => Object.assign(store, { envelopes: body }),
      [GuildMsg.GUILD_BOSS_REC]: ({ boss }) => Object.assign(store, { boss }),
      [GuildMsg.GUILD_BOSSBUFF_REC]: ({ boss }) => Object.assign(store, { boss }),
      [GuildMsg.GUILD_BOSSRANK_REC]: body => Object.assign(store, { bossRank: body }),
      [GuildBossMsg.GUILDBOSS_REC]: body => Object.assign(store, { _myGuildBossData: body }),
      [GuildMsg.GUILD_LIST_REC]: ({ list }) => AllGuildStore.setList(list),
      [GuildMsg.GUILD_SEARCHLIST_REC]: ({ list }) => AllGuildStore.setFound(list),
    }
  }

  /** A guild gained or lost is told to all, but not what the player comes with. */
  private setGuild(guild?: MyGuild) {
    const { myGuildIdHex: before } = MyGuildStore
    MyGuildStore.setMyGuild(guild)
    if (before !== MyGuildStore.myGuildIdHex) this.sendCmd(GameCmd.MYGUILD_INIT, before === undefined || undefined)
  }

  private setActive(active: Bodies['18.8']) {
    const before = MyGuildStore.active?.level ?? active.level
    MyGuildStore.active = active
    if (active.level > before) this.sendCmd(GameCmd.MYGUILD_ACTIVE_LV, { before, now: active.level })
  }
}
