/*
 * Opens guild pages in a chosen state, each by a function of its own that needs no arguments. Some
 * only open the page, others hand invented data to its manager. A third group first writes a
 * position, logs or skills into the shared guild store and opens the page afterwards, so that it
 * can draw from them. Nothing here puts the old values back, so what one function has written is
 * still there for those called later.
 */
import { TimeUtil } from '../../frame/util/TimeUtil'
import { GuildPosition } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { GuildBossMan } from './boss/GuildBossMan'
import { GuildBossRankMan } from './boss/GuildBossRankMan'
import { GuildBossRewardMan } from './boss/GuildBossRewardMan'
import { GuildVitoryMan } from './boss/GuildVitoryMan'
import { GuildEnvelopeGetMan } from './envelope/GuildEnvelopeGetMan'
import { GuildEnvelopeMan } from './envelope/GuildEnvelopeMan'
import { GuildActiveMan } from './GuildActiveMan'
import { GuildActiveUpMan } from './GuildActiveUpMan'
import { GuildApplyMan } from './GuildApplyMan'
import { GuildDissolutionMan } from './GuildDissolutionMan'
import { GuildDonateMan } from './GuildDonateMan'
import { GuildManageMan } from './GuildManageMan'
import { GuildMemberMan } from './GuildMemberMan'
import { GuildManifesto1Man } from './GuildManifesto1Man'
import { GuildManifestoMan } from './GuildManifestoMan'
import { GuildNameMan } from './GuildNameMan'
import { GuildNoticeMan } from './GuildNoticeMan'
import { GuildRecruitMan } from './GuildRecruitMan'
import { GuildRewardMan } from './GuildRewardMan'
import { GuildSetUpMan } from './GuildSetUpMan'
import { MyGuildStore } from './MyGuildStore'
import { GuildSkillMan } from './skill/GuildSkillMan'
import { GuildSkillResetMan } from './skill/GuildSkillResetMan'

/** The first page, and one more. */
export const GuildJoin = () => Managers.guildJoinMan.openUI()
export function GuildCreate() {
  Managers.guildJoinMan.openUI()
  // Tabs count from 0, so this is the second one. It is set on the view once the page has been
  // opened.
  Managers.guildJoinMan.uiView.tabType.selectedIndex = 1
}
export function GuildSearch() {
  Managers.guildJoinMan.openUI()
  Managers.guildJoinMan.uiView.tabType.selectedIndex = 2
}
export const GuildSetUp = () => GuildSetUpMan.getIns().openUI()
export const GuildName = () => GuildNameMan.getIns().openUI()
export const GuildManifesto = () => GuildManifestoMan.getIns().openUI()
/**
 * The callback is empty, so nothing is done here with what gets chosen.
 */
export const GuildManifesto1 = () => GuildManifesto1Man.getIns().choose(() => {})
export const GuildRecruit = () => GuildRecruitMan.getIns().openUI()
export const GuildMember = () => GuildMemberMan.getIns().openUI()
/** Who has not donated yet. */
export const GuildIdle = () => GuildMemberMan.getIns().showIdle(0)
/**
 * The position is set to master before the page opens for the first member whose own position is
 * the plain one. The guild data must hold at least one such member.
 */
export function GuildManage() {
  MyGuildStore.myPosition = GuildPosition.MASTER
  const { members } = MyGuildStore.getMyGuildData()!
  GuildManageMan.getIns().operate(members.find(({ performance }) => performance.position === GuildPosition.MEMBER)!)
}
export function GuildApply() {
  MyGuildStore.myPosition = GuildPosition.MASTER
  GuildApplyMan.getIns().openUI()
}
export const GuildDissolution = () => GuildDissolutionMan.getIns().openUI()
export function GuildNotice() {
  // Two of the names hold characters that could be taken for markup or for a pattern, which lets
  // one see how the page copes with them. All three logs share one id and the same 300.
  MyGuildStore.logs = ['<b>甲', '青岚', '{@*}丙'].map(name => ({ id: 1, time: Date.now(), args: [name, 300] }))
  GuildNoticeMan.getIns().openUI()
}
export function GuildSkill() {
  // Keyed by attribute type, the way the skill page looks the values up.
  const raw = { 1: 264, 2: 0, 3: 26, 4: 16, 5: 80, 7: 80, 9: 60 }
  // Replaces the skills of all jobs and sets job 1 alone. At level 3 with lightTime 4, four lights
  // burn and the fifth is next. M0 and P2 are the sums spent, from which the reset page reckons
  // what comes back, and a resetTime of 0 makes it a first reset.
  MyGuildStore.skills = { 1: { level: 3, lightTime: 4, attr: { raw }, M0: 183000, P2: 366, resetTime: 0 } }
  GuildSkillMan.getIns().openUI()
}
export function GuildSkillReset() {
  // Runs first because the reset page reads the spent sums of job 1 from the store.
  GuildSkill()
  GuildSkillResetMan.getIns().openJobReset(1)
}
export const GuildDonate = () => GuildDonateMan.getIns().openUI()
export const GuildActive = () => GuildActiveMan.getIns().openUI()
export const GuildActiveUp = () => GuildActiveUpMan.getIns().show({ before: 6, now: 7 })
export const GuildReward = () => GuildRewardMan.getIns().openUI()

export const GuildBoss = () => GuildBossMan.getIns().openUI()
export const GuildBossRank = () => GuildBossRankMan.getIns().openUI()
export const GuildBossReward = () => GuildBossRewardMan.getIns().openUI()
export const GuildVitory = () => {
  const items = [
    { type: 0, tid: 12, num: 50 },
    { type: 0, tid: 0, num: 50_000 },
  ]
  GuildVitoryMan.getIns().show({ funcId: FuncId.GUILD_BOSS, win: true, damage: 1_384_200, mop: false, reward: { items } })
}

export const GuildEnvelope = () => GuildEnvelopeMan.getIns().openUI()
export const GuildEnvelopeGrab = () => GuildEnvelopeMan.getIns().openTabIndex(1)
export const GuildEnvelopeRank = () => GuildEnvelopeMan.getIns().openTabIndex(2)
/** An envelope that some members have grabbed from. */
export function GuildEnvelopeGet() {
  // The first member acts as the sender, so the guild must have one. He is also the first of those
  // who grab.
  const { members } = MyGuildStore.getMyGuildData()!,
    [{ it: issuer }] = members,
    now = TimeUtil.getTimeStamp()
  // The amounts come out as 12, 29, 46, 23, 40 and 17: all different and not in order, so sorting
  // and the single largest one can be seen. The claims lie at most 5 × 60,000 back and the issue
  // 600,000, so nobody grabs before the envelope exists. A guild with fewer than six members gives
  // fewer rows.
  GuildEnvelopeGetMan.getIns().openGetDetail({
    _idHex: '',
    id: 2,
    issuerId: issuer._idHex,
    issuerName: issuer.profile.name,
    issuerPos: 2,
    issueTime: now - 600_000,
    members: members.slice(0, 6).map(({ it, performance: { position } }, i) => ({
      id: it._idHex,
      amount: 12 + ((i * 17) % 40),
      time: now - i * 60_000,
      position,
      it,
    })),
    remainAmount: 800,
    mtype: 1,
  })
}
