import type { Taps } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { type GuildMember, GuildMsg, GuildPosition, mayInGuild } from '../../protocol'
import { ChatChannel } from '../chat/ChatChannel'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { holdBack } from '../common/holdBack'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { GuildApplyMan } from './GuildApplyMan'
import { GuildDissolutionMan } from './GuildDissolutionMan'
import { guildDots } from './guildDots'
import { GuildPopMan } from './GuildPopMan'
import { levelRow } from './levelRow'
import { MyGuildStore } from './MyGuildStore'

const TIP = 1201
/** Where the button at the foot stands: beside that of the applications, or without it. */
const BESIDE = 500,
  ALONE = 350
/** Seconds from one reminder to the next. */
const PAUSE = 10
/** What every member can do each day, as the kinds of logs have it. */
const duties = [
  { done: 'donated', tip: '仙盟捐献今日还未捐献的玩家：', reminder: '还没有捐献的道友，今日别忘了捐献！<link17 2207 [前往捐献]>' },
  { done: 'fought', tip: '仙盟副本今日还未挑战的玩家：', reminder: '还没有挑战首领的道友，今日别忘了出战！<link20 2207 [前往挑战]>' },
] as const

/** Leaders first, then whoever is there, then the strongest. */
const inOrder = (a: GuildMember, b: GuildMember) =>
  b.performance.position - a.performance.position || Number(b.it.online) - Number(a.it.online) || b.it.power - a.it.power

/** All members of the guild, or those who have not yet done their duty today. */
export class GuildMemberMan extends GuildPopMan<'GuildMember'> {
  static readonly getIns = single(() => new GuildMemberMan('GuildMember'))
  private duty?: (typeof duties)[number]

  /** Who has not donated yet today, 0, or not fought, 1. */
  showIdle(kind: number): void {
    this.openUI()
    this.duty = duties[kind]
    Screens.drawLater(this)
  }

  protected override taps(): Taps<'GuildMember'> {
    return {
      btnTips: () => ExplainTipsMan.showById(TIP),
      btnApply: () => GuildApplyMan.getIns().openUI(),
      btnRemind: () => this.remind(),
      btnDissolution: () => GuildDissolutionMan.getIns().openUI(),
      btnQuit: () =>
        MsgBoxMan.confirm(
          () => MyGuildStore.hasGuild() && '是否确定退出仙盟？',
          () => this.sendMsg(GuildMsg.GUILD_QUIT_ASK),
          'center',
        ),
    }
  }

  protected override afterOpen() {
    this.duty = undefined
    this.sendMsg(GuildMsg.GUILD_MEMBERS_ASK)
  }

  override draw() {
    const ui = this._ui,
      { duty } = this,
      { members = [], level = 1 } = MyGuildStore.getMyGuildData() ?? {},
      row = levelRow('GUILD', level),
      vices = members.filter(({ performance }) => performance.position === GuildPosition.VICE),
      shown = duty ? members.filter(({ performance }) => !performance[duty.done]) : members,
      isLeader = mayInGuild(MyGuildStore.myPosition, 'applications'),
      isMaster = MyGuildStore.myPosition === GuildPosition.MASTER
    ui.memberList.array = shown.toSorted(inOrder)
    ui.memberLab.text = `${members.length}/${row.memberNum}`
    ui.master1Lab.text = `${vices.length}/${row.viceNum}`
    ui.unActiveTip.text = duty?.tip ?? ''
    ui.unActiveNum.text = `${shown.length}/${members.length}`
    ui.memberLabBox.visible = ui.master1LabBox.visible = !duty
    ui.donateLabBox.visible = !!duty
    ui.btnRemind.visible = !!duty && shown.length > 0
    ui.btnApply.visible = ui.boxDesc.visible = isLeader && !duty
    ui.btnDissolution.visible = isMaster && !duty
    ui.btnQuit.visible = !isMaster && !duty
    ui.dotApply.visible = guildDots.dotMember()
    ui.noAnythingBox.visible = !shown.length
    for (const button of [ui.btnRemind, ui.btnDissolution, ui.btnQuit]) button.x = ui.btnApply.visible ? BESIDE : ALONE
  }

  /** All members read it: not again at once. */
  private remind() {
    const { chatMan, noticeMan } = Managers
    if (!chatMan.chatToServer(ChatChannel.TPYE_GUILD, this.duty!.reminder)) return
    noticeMan.showNotice('已在仙盟频道提醒')
    holdBack(this._ui.btnRemind, '一键提醒', PAUSE)
  }
}
