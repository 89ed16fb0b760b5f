/*
 * Opens each popup of the server-wide boss by itself; the result popup gets an invented lost fight
 * with 2,864,000 damage, 57,200 of one item and no battle script.
 */
import { FuncId } from '../../protocol/FuncId'
import { ZoneBossRankMan } from './view/ZoneBossRankMan'
import { ZoneBossRewardMan } from './view/ZoneBossRewardMan'
import { ZoneBossVitoryMan } from './view/ZoneBossVitoryMan'

export const ZoneBossRank = () => ZoneBossRankMan.getIns().openUI()
export const ZoneBossReward = () => ZoneBossRewardMan.getIns().openUI()
export const ZoneBossVitory = () => {
  const coins = { type: 0, tid: 0, num: 57_200 }
  ZoneBossVitoryMan.getIns().show(
    { funcId: FuncId.ZONE_BOSS, win: false, hurt: 2_864_000, reward: { items: [coins] } },
    undefined as never,
    () => {},
  )
}
