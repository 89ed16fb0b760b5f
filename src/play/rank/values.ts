import { WealthType } from '../../frame/util/WealthType'
import { type Money, MoneyCellData } from '../common/cell/MoneyCellData'

/** How boards tell what they count. */
export const stageName = (stage: number): string => `第${stage}关`
export const cups = (num: number): Money => MoneyCellData.getWealthTypeData(WealthType.P1, num)

/** A player's place, from 0 on, in a sentence. */
export const placeName = (rank = -1): string => (rank < 0 ? '未上榜' : `${rank + 1}名`)
