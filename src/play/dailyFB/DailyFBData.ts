import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { DailyFB } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'

const none: DailyFB = { combatNumPass: 0, combatNumOpen: 0 }

/** How far the player is in the five daily dungeons. */
export const DailyFBData = {
  FB0: 1,
  FB1: 2,
  FB2: 3,
  FB3: 4,
  FB4: 5,
  FBLIST: [1, 2, 3, 4, 5],
  _dailyFBData: {} as Record<number, DailyFB>,

  getOneFBData: (type: number): DailyFB => DailyFBData._dailyFBData[type] ?? none,

  levelsOf: (type: number): Row<'DAILYFB'>[] => TplMan.getTplInfo(TplName.DAILYFB, null, { type }) ?? [],

  /** Plays left today: free ones, and those that cost ingots. */
  leftOf(type: number): { free: number; paid: number } {
    const { freeTimes, buyTimes } = DailyFBData.getOneFBData(type).playTimes ?? {},
      { dailyFBBuyTimes = 0 } = GameData.getIns().master.vipTpl ?? {}
    return {
      free: Math.max(0, TplMan.getGlobalValue(GlobalId.DAILY_FB_TIMES) - (freeTimes?.[1] ?? 0)),
      paid: Math.max(0, dailyFBBuyTimes - (buyTimes?.[1] ?? 0)),
    }
  },

  /** Locked (0), cleared (1) or open (2); once free plays are used up, cleared is 3 and open 4. */
  stateOf({ type, level }: Row<'DAILYFB'>): 0 | 1 | 2 | 3 | 4 {
    const { combatNumPass, combatNumOpen } = DailyFBData.getOneFBData(type),
      isUsedUp = !DailyFBData.leftOf(type).free
    if (level <= combatNumPass) return isUsedUp ? 3 : 1
    if (level > combatNumOpen) return 0
    return isUsedUp ? 4 : 2
  },

  /** The level to play next: the first that is not cleared, or the last that is open. */
  recommended(type: number): number {
    const { combatNumPass, combatNumOpen } = DailyFBData.getOneFBData(type)
    return Math.min(combatNumOpen, combatNumPass + 1)
  },
}
