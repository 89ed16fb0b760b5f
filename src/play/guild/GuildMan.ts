/*
 * Keeps the client's picture of the player's guild and shows the hub that leads to its parts.
 * Server messages come in through hears, which writes them to MyGuildStore or AllGuildStore; draw
 * and tell then read the stores for the hub and the red dots. When the guild's id changes,
 * setGuild sends MYGUILD_INIT, and moveOver answers it by closing what belonged to the old guild
 * and taking the player to the hub or the city. Other guild screens send some of their requests
 * through the methods here.
 */
import { clock } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { type Bodies, GuildBossMsg, GuildMsg, mayInGuild, type MyGuild } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers, Popups } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { AllGuildStore } from './AllGuildStore'
import { GuildBossMan } from './boss/GuildBossMan'
import { guildDots } from './guildDots'
import { GuildActiveUpMan } from './GuildActiveUpMan'
import { GuildManifestoMan } from './GuildManifestoMan'
import { GuildMemberMan } from './GuildMemberMan'
import { GuildNameMan } from './GuildNameMan'
import { GuildNoticeMan } from './GuildNoticeMan'
import { GuildPopMan } from './GuildPopMan'
import { GuildRecruitMan } from './GuildRecruitMan'
import { GuildSetUpMan } from './GuildSetUpMan'
import { levelRow } from './levelRow'
import { MyGuildStore } from './MyGuildStore'

/** What the tall pictures lead to; the last one is still to come. */
const cards = ['GuildActiveMan', 'GuildBossMan', 'GuildSkillMan', undefined] as const
const TAB = 4,
  CITY_TAB = 0

/** Whether nothing lies over the main screen. */
const isBare = () => Screens.open.every(({ placement }) => placement === 'main' || placement === 'standing')

/** The player's guild: hears all that the server says of guilds, and shows the way to everything in it. */
export class GuildMan extends BaseMan<'Guild'> {
  constructor() {
    super('Guild')
    // replays of its fights ask for their ground
    GuildBossMan.getIns()
  }

  /** Who has no guild looks for one instead. */
  override checkOpen() {
    // Checked first, so that a player for whom guilds aren't open yet doesn't get the list of
    // guilds either.
    if (!Managers.funcMan.checkFuncOpen(FuncId.GUILD)) return false
    if (!MyGuildStore.hasGuild()) Managers.guildJoinMan.openUI()
    return MyGuildStore.hasGuild()
  }

  lightGuildSkill(job: number): void {
    this.sendAlone(GuildMsg.GUILD_SKILL_LIGHT_ASK, { job })
  }
  resetGuildSkill(job: number): void {
    this.sendMsg(GuildMsg.GUILD_SKILL_RESET_ASK, { job })
  }
  donateGuild(id: number): void {
    this.sendAlone(GuildMsg.GUILD_DONATE_ASK, { id })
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
      // The first guild data after a login carries true, and nobody is moved. A later change
      // carries undefined, and the screens follow.
      [GameCmd.MYGUILD_INIT]: isFirst => isFirst || this.moveOver(),
      [GameCmd.MYGUILD_ACTIVE_LV]: rise => GuildActiveUpMan.getIns().show(rise),
      [GuildMsg.GUILD_MYDATA_REC]: ({ guild }) => this.setGuild(guild),
      [GuildMsg.GUILD_DATA_REC]: ({ guild }) => this.setGuild(guild),
      [GuildMsg.GUILD_BASIC_REC]: ({ guild }) => store.update(guild),
      [GuildMsg.GUILD_RECURIT_REC]: body => store.update(body),
      // The number is taken from the same list, so the count in the hub can't differ from the
      // members shown.
      [GuildMsg.GUILD_MEMBERS_REC]: ({ members }) => store.update({ members, memberNum: members.length }),
      [GuildMsg.GUILD_MYPERFORMANCE_REC]: ({ position, skills }) => Object.assign(store, { myPosition: position, skills }),
      [GuildMsg.GUILD_MYAPPLYS_REC]: ({ ids }) => Object.assign(store, { applied: ids }),
      [GuildMsg.GUILD_APPLYS_REC]: ({ list }) => Object.assign(store, { applications: list }),
      [GuildMsg.GUILD_MYACTIVE_REC]: body => this.setActive(body),
      [GuildMsg.GUILD_MYDONATE_DATA_REC]: ({ type }) => Object.assign(store, { myDonateType: type }),
      [GuildMsg.GUILD_DONATE_DATA_REC]: body => Object.assign(store, { donation: body }),
      [GuildMsg.GUILD_LOGS_REC]: ({ list }) => Object.assign(store, { logs: list }),
      // Added logs go before those already there and keep their own order: a and b added to c give
      // a, b, c.
      [GuildMsg.GUILD_LOGS_ADD]: ({ list }) => store.logs.unshift(...list),
      // Replaces the skill of this one job and leaves those of the other jobs as they are.
      [GuildMsg.GUILD_SKILL_ONE_REC]: ({ job, skill }) => Object.assign(store.skills, { [job]: skill }),
      [GuildMsg.GUILD_MYENVELOPE_REC]: ({ left }) => Object.assign(store, { envelopesLeft: left }),
      [GuildMsg.GUILD_ENVELOPE_REC]: body => store.setEnvelopes(body),
      [GuildMsg.GUILD_BOSS_REC]: ({ boss }) => store.setBoss(boss),
      [GuildMsg.GUILD_BOSSBUFF_REC]: ({ boss }) => store.setBoss(boss),
      [GuildMsg.GUILD_BOSSRANK_REC]: body => Object.assign(store, { bossRank: body }),
      // Without a ranking, or when it lacks this owner, the number is written to an empty object
      // and so dropped. The next ranking replaces the whole list anyway.
      [GuildMsg.GUILD_BOSSLIKE_REC]: ({ idHex, admiredTimes }) =>
        Object.assign(store.bossRank?.list.find(({ owner }) => owner._idHex === idHex) ?? {}, { admiredTimes }),
      [GuildBossMsg.GUILDBOSS_REC]: body => Object.assign(store, { _myGuildBossData: body }),
      [GuildMsg.GUILD_LIST_REC]: ({ list }) => AllGuildStore.setList(list),
      // Kept apart from the general list, which is still there when the player returns from a
      // search.
      [GuildMsg.GUILD_SEARCHLIST_REC]: ({ list }) => AllGuildStore.setFound(list),
    }
  }

  protected override taps(): Taps<'Guild'> {
    return {
      btnChangeName: () => GuildNameMan.getIns().openUI(),
      btnInfoEdit: () => GuildManifestoMan.getIns().openUI(),
      btnLogs: () => GuildNoticeMan.getIns().openUI(),
      btnRecruit: () => this.lead('recruit', GuildRecruitMan.getIns()),
      btnMembers: () => GuildMemberMan.getIns().openUI(),
      btnSetting: () => this.lead('settings', GuildSetUpMan.getIns()),
      btnShop: () => Managers.shopMan.openTabUi(2, 2),
      btnMoney: () => Popups.GuildEnvelopeMan.getIns().openUI(),
      btnDonate: () => Popups.GuildDonateMan.getIns().openUI(),
      btnRank: () => Popups.GuildRankMan.getIns().openUI(),
    }
  }

  protected override initUI() {
    const { extList } = this._ui
    // The position in cards is also the number of the picture. The entry without a name becomes
    // gray, and a tap on it gives a notice instead of a popup. A new card needs its picture at the
    // same position.
    extList.array = cards.map((name, i) => ({ skin: `img/Guild/card_${i}.jpg`, gray: !name }))
    extList.clickHandler = (_, i) => (cards[i] ? Popups[cards[i]].getIns().openUI() : Managers.noticeMan.showNotice('功能尚未开放'))
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(TAB)
    this.sendMsg(GuildMsg.GUILD_DATA_ASK)
    this.sendMsg(GuildMsg.GUILD_LOGS_ASK)
  }

  override draw() {
    const ui = this._ui,
      guild = MyGuildStore.getMyGuildData()
    // setGuild empties the store before moveOver closes the hub, so the hub can be open without a
    // guild to show.
    if (!guild) return
    const { guildName, presidentName, level, exp, memberNum, info } = guild,
      row = levelRow('GUILD', level)
    ui.guildNameLab.text = guildName
    ui.guildMasterNameLab.text = presidentName
    ui.guildLevelLab.text = `${level}级`
    // The row of the highest level has no experience to reach; its text says so instead of a
    // fraction.
    ui.guildExpLab.text = row.exp ? `${exp}/${row.exp}` : '已满级'
    ui.guildMembersLab.text = `${memberNum}/${row.memberNum}`
    ui.guildInfoLab.text = info
    ui.btnChangeName.visible = mayInGuild(MyGuildStore.myPosition, 'name')
    ui.btnInfoEdit.visible = mayInGuild(MyGuildStore.myPosition, 'info')
    // The names in guildDots are also the names of the hub's dots: an entry added there needs a
    // part of that name in this screen.
    for (const name of Object.keys(guildDots) as (keyof typeof guildDots)[]) ui[name].visible = guildDots[name]()
  }

  protected override tell() {
    Managers.mainCityMan.showEnvelope(guildDots.dotEnvelope())
    // Without a guild the dot is dark, and the single dots aren't even asked. Otherwise one lit
    // dot in the hub is enough to light the entrance.
    RedDotMan.setDot(DotId.GUILD_ENTER, this, MyGuildStore.hasGuild() && Object.values(guildDots).some(isOn => isOn()))
  }

  /** Opens what only leaders may use. */
  private lead(deed: 'recruit' | 'settings', man: GuildRecruitMan | GuildSetUpMan) {
    // Unlike the pens, these two buttons aren't hidden by draw from those who may not use them, so
    // the refusal is told at the tap.
    if (mayInGuild(MyGuildStore.myPosition, deed)) man.openUI()
    else Managers.noticeMan.showNotice('权限不足')
  }

  /** Popups of a lost guild close, and what they have asked. The player stays at whatever else lies over the hub, or over the list of guilds. */
  private moveOver() {
    // Collected before the first is closed, because closing a popup takes it out of the open
    // screens.
    const popups = Screens.open.filter(screen => screen instanceof GuildPopMan)
    // A question is dismissed just when popups of the guild are open, as it may be theirs. Without
    // them it belongs to something else and stays.
    if (popups.length) MsgBoxMan.dismiss()
    for (const popup of popups) popup.closeUI()
    if (MyGuildStore.hasGuild()) return this.moveIn()
    if (!this.isOpen) return
    // With nothing over the hub, opening the city takes its place and sets the tab as well.
    if (isBare()) return Managers.mainCityMan.openUI()
    // Something else lies over the hub. Opening the city would disturb it, so the hub is closed
    // behind it and the tab is set by hand.
    this.closeUI()
    Managers.bottomBarMan.selectEnter(CITY_TAB)
  }

  /** From the list of guilds to the hub, as soon as the player sees that list again. */
  private moveIn() {
    // Asked anew on each try, since the player may have left the list or lost the guild while
    // waiting. This also ends the waiting.
    if (!Managers.guildJoinMan.isOpen || !MyGuildStore.hasGuild()) return
    if (isBare()) this.openUI()
    else clock.nextFrame(this, this.moveIn)
  }

  /** A guild gained or lost is told to all, but not what the player comes with. */
  private setGuild(guild?: MyGuild) {
    // Read before the store is changed, or there would be nothing to compare. An id of undefined
    // means that no guild data has come yet; being without a guild has to be a different value, or
    // joining one later would pass for a first login and move nobody. Data of the same guild, as
    // each opening of the hub asks for, sends no command.
    const { myGuildIdHex: before } = MyGuildStore
    MyGuildStore.setMyGuild(guild)
    if (before !== MyGuildStore.myGuildIdHex) this.sendCmd(GameCmd.MYGUILD_INIT, before === undefined || undefined)
  }

  private setActive(active: Bodies['18.8']) {
    // The first data is compared with itself, so logging in celebrates nothing. If level 3 comes
    // first and 4 after it, the second message reports a rise from 3 to 4. A level that falls is
    // stored without a word.
    const before = MyGuildStore.active?.level ?? active.level
    MyGuildStore.active = active
    if (active.level > before) this.sendCmd(GameCmd.MYGUILD_ACTIVE_LV, { before, now: active.level })
  }
}
