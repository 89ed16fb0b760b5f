import { LogicModule } from '../../frame/LogicModule'
import { Managers } from '../Managers'
import { RecruitData } from './RecruitData'
import { RecruitGetMan } from './RecruitGetMan'
import { RecruitPointMan } from './RecruitPointMan'
import { RecruitRewardMan } from './RecruitRewardMan'
import { RecruitRuleMan } from './RecruitRuleMan'
import { TempleRewardMan } from './TempleRewardMan'

export function Recruit() {
  LogicModule.exeMsg('2.100', { level: 50, exp: 0 })
  Managers.recruitMan.openUI()
}
export const RecruitPoint = () => RecruitPointMan.getIns().openUI()
export const RecruitRule = () => RecruitRuleMan.getIns().openUI()
export function RecruitGet() {
  const heroes = RecruitData.getRecruitGroupData(RecruitData.HEIGHT0).groupArr.flatMap(({ heroArr }) => heroArr.slice(0, 4))
  RecruitGetMan.getIns().showGetInfoList({
    type: RecruitData.HEIGHT1,
    heroes: heroes.slice(0, 10).map(({ heroId }) => heroId),
    items: '0:4:25000',
  })
}
export const RecruitReward = () => RecruitRewardMan.getIns().show(RecruitData.HEIGHT0)
export const TempleReward = () => TempleRewardMan.getIns().openDetailUi()
