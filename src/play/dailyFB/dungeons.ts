/*
 * Describes each daily dungeon to Floors, which does the fighting and sweeping that DailyFBMan
 * asks for. What is passed are mostly functions, so progress and plays are read from DailyFBData
 * when needed and not when the module loads. Texts for refusals and for sold-out plays are worked
 * out below from the same data and the tables.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { WealthType } from '../../frame/util/WealthType'
import { DailyFBMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { Floors } from '../floors/Floors'
import { Managers } from '../Managers'
import { DailyFBData } from './DailyFBData'

/** The daily dungeons as floors, by type − 1. */
export const dungeons = DailyFBData.FBLIST.map(
  type =>
    new Floors({
      passed: () => DailyFBData.getOneFBData(type).combatNumPass,
      count: () => DailyFBData.levelsOf(type).length,
      tries: {
        // A getter, because the number falls with each play; a plain value would stay as it was at
        // loading.
        get left() {
          return DailyFBData.leftOf(type).free
        },
        // the button tells the price
        ask(_what, _none, go) {
          // Plays that can still be bought are checked before the ingots, and go runs only if both
          // suffice.
          if (!DailyFBData.leftOf(type).paid) Managers.noticeMan.showNotice(soldOut())
          else if (WealthType.isEnough(WealthType.M1, TplMan.getGlobalValue(GlobalId.DAILY_FB_PRICE))) go()
        },
      },
      soldOut: '',
      request: (level, mop) => LogicModule.sendAlone(DailyFBMsg.DAILYFB_FIGHT_ASK, { type, level, mop }),
      refusal: level => refusalOf(type, level),
      onward: { isOpen: level => level <= DailyFBData.getOneFBData(type).combatNumOpen },
    }),
)

/** Where nothing that the client knows speaks against a closed level, the server decides. */
function refusalOf(type: number, level: number): string {
  const { combatNumPass, combatNumOpen } = DailyFBData.getOneFBData(type),
    { openLevel, openPower } = DailyFBData.levelsOf(type)[level - 1],
    { master } = GameData.getIns()
  // With 0 cleared and 3 open, level 1 gives an empty text, which means no objection, and level 2
  // asks for the one before it.
  if (level <= combatNumOpen) return level > combatNumPass + 1 ? '通关前置关卡后开启' : ''
  // The level is checked before the power, so a player short of both reads of the level first.
  if (master.level < openLevel) return `${openLevel}级开启`
  return master.cp < openPower ? `战力${openPower}开启` : ''
}

/** A higher VIP level may sell more. */
function soldOut(): string {
  // Without a VIP row the player counts as having 0 plays to buy, so the first row that sells any
  // is named.
  const now = GameData.getIns().master.vipTpl?.dailyFBBuyTimes ?? 0,
    next = TplMan.getTplInfo(TplName.VIP)?.find(({ dailyFBBuyTimes }) => dailyFBBuyTimes > now)
  return next ? `VIP等级达到${next.level}级可继续购买` : '挑战次数已用完！'
}
