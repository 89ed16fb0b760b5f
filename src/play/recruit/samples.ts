/*
 * Opens the recruiting and temple screens one by one, each with enough made-up data to show
 * something. Some functions call a screen directly with fixed arguments; others first pass a
 * message body to LogicModule.exeMsg, so that the data goes through the handlers of that message.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { MasterMsg, RecruitMsg, TempleMsg } from '../../protocol'
import { Managers } from '../Managers'
import { RecruitData } from './RecruitData'
import { RecruitGetMan } from './RecruitGetMan'
import { RecruitPointMan } from './RecruitPointMan'
import { RecruitRewardMan } from './RecruitRewardMan'
import { RecruitRuleMan } from './RecruitRuleMan'
import { TempleRewardMan } from './TempleRewardMan'
import { TempleRwdMan } from './TempleRwdMan'
import { TempleShopMan } from './TempleShopMan'

export function Recruit() {
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  Managers.recruitMan.openUI()
}
export const RecruitPoint = () => RecruitPointMan.getIns().openUI()
export const RecruitRule = () => RecruitRuleMan.getIns().openUI()
export function RecruitGet() {
  // Takes at most four heroes from each group, so that several groups are seen; of three full
  // groups the first ten are 4, 4 and 2.
  const heroes = RecruitData.getRecruitGroupData(RecruitData.HEIGHT0).groupArr.flatMap(({ heroArr }) => heroArr.slice(0, 4))
  LogicModule.exeMsg(RecruitMsg.RECRUIT_CALL_REC, {
    result: { type: RecruitData.HEIGHT1, heroes: heroes.slice(0, 10).map(({ heroId }) => heroId), items: '0:4:25000' },
  })
}
/** A hero who is shown alone. */
export function RecruitGetRare() {
  // The first row whose hero has five stars or more; the tables must have one, or the
  // destructuring throws.
  const { heroId } = TplMan.getTplInfo(TplName.RECRUIT_GROUP)!.find(({ heroId }) => TplMan.getTplInfo(TplName.HERO, heroId)!.star > 4)!
  RecruitGetMan.getIns().showGetInfoList({ type: RecruitData.HEIGHT0, heroes: [heroId], items: '' })
}
export const RecruitReward = () => RecruitRewardMan.getIns().show(RecruitData.HEIGHT0)
export function Temple() {
  // TempleMan.checkOpen leaves it to funcMan whether the temple is open, so the level is set
  // before the screen is asked for.
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  Managers.templeMan.openTabUi(0)
}
export function TempleChange() {
  LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 50, exp: 0 })
  Managers.templeMan.openTabUi(1)
  const hero = GameData.getIns().bag.hero.list.find(({ baseTpl }) => baseTpl.name === '松翁')!
  // The same message that TempleMan sends for HeroChange, here without picking a hero on the
  // screen.
  LogicModule.sendMsg(TempleMsg.TEMPLE_CHANGE_ASK, { heroIdHex: hero.idHex! })
}
/**
 * The 1 is the fortune that btnAgain would call once more.
 */
export const TempleRwd = () => TempleRwdMan.getIns().show(1, '4:301001:10#0:8:10')
export const TempleReward = () => TempleRewardMan.getIns().openDetailUi()
export const TempleShop = () => TempleShopMan.getIns().openUI()
export const TempleShop1 = () => TempleShopMan.getIns1().openUI()
