/*
 * Opens the screens of two draws on invented data. Each export is a function that, when called,
 * plays four server messages through LogicModule and then opens its screen. The messages of both
 * draws are sent whichever screen is wanted, so one helper serves them all.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { FuncId } from '../../protocol/FuncId'
import { ActivityMsg, KoiFishMsg } from '../../protocol'
import { ActLuckyBagNumMan, LuckFishNumMan } from '../activity/NumbersMan'
import { LuckFishAwardMan } from '../koiFish/LuckFishAwardMan'
import { Managers } from '../Managers'
import { rowsOf } from '../offer/rows'
import { ActLuckyBagAwardMan } from './ActLuckyBagAwardMan'
import { ActLuckyBagPlayerMan } from './ActLuckyBagPlayerMan'

const HOUR = TimeUtil.ONEHOURMILLISECONDS

/** Opens a screen on a day of the draws, before or after them. */
const during = (open: () => void, isDrawn = false) => {
  return () => {
    // Read at the call, not at import, so that the draw lies 3 hours ahead or 1 hour back whenever
    // the screen is opened. Three hours also keep clear of the pause in sales before the draw.
    const now = GameData.getIns().serverTime,
      drawTime = now + (isDrawn ? -1 : 3) * HOUR,
      day = TimeUtil.getDayEndTimeStamp(now) - 24 * HOUR,
      run = (funcId: number) => ({ activityId: funcId * 1000 + 4, end: now + 50 * HOUR }),
      ms = { ...GameData.getIns().master, _idHex: '1', profile: { name: '青丘客', headIcon: 3, headFrame: 1 } }
    // After the draw the statuses run 1, 2, 1, so 221 has won, matching the first entry of the
    // wins below.
    LogicModule.exeMsg(ActivityMsg.LUCKYBAG_MYDATA_REC, {
      ...run(FuncId.ACT_LUCKY_BAG),
      items: [1, 2, 3].map(tid => ({ tid, purchaseNum: tid === 2 ? 3 : 0 })),
      nums: [7, 221, 222].map((number, i) => ({ number, status: isDrawn ? 1 + (i % 2) : 0 })),
    })
    const wins = isDrawn ? [221, 491, 187, 101] : []
    // Four slots unlock four places: they are free before the draw and taken by the same winner
    // after it.
    LogicModule.exeMsg(ActivityMsg.LUCKYBAG_SRVDATA_REC, {
      sold: 606,
      drawTime,
      slots: [1, 2, 3, 4].map(() => (isDrawn ? { ms } : {})),
      wins,
    })
    LogicModule.exeMsg(KoiFishMsg.DATA_REC, {
      ...run(FuncId.KOI_FISH),
      nums: [478, 7, 120].map((num, i) => ({ num, changed: i === 1, draw: day })),
    })
    // The fourth prize has a name in the first of the 12 rows only; elsewhere it is blank.
    const names = Array.from({ length: 12 }, (_, i) =>
      ['江南客', '扶摇小仙', '长安散人', '北冥客'].map((name, prize) => (prize < 3 || !i ? name : '')),
    )
    // Before the draw the spread of false adds no key, so the message has no drawn number at all.
    LogicModule.exeMsg(KoiFishMsg.SRV_DATA_REC, { drawTime, ...(isDrawn && { drawn: 478 }), names: isDrawn ? names : [] })
    open()
  }
}
const lucky = () => Managers.actLuckyBagMan.openUI(),
  koi = () => Managers.koiFishMan.openUI()

export const ActLuckyBag = during(lucky)
export const ActLuckyBagDrawn = during(lucky, true)
export const ActLuckyBagAward = during(() => ActLuckyBagAwardMan.getIns().show(rowsOf('ACT_LUCKYBAG_PRIZE')[2]))
export const ActLuckyBagPlayer = during(() => ActLuckyBagPlayerMan.getIns().openUI())
export const ActLuckyBagWinners = during(() => ActLuckyBagPlayerMan.getIns().openUI(), true)
export const ActLuckyBagNum = during(() => ActLuckyBagNumMan.getIns().openUI(), true)
export const LuckFish = during(koi)
export const LuckFishDrawn = during(koi, true)
export const LuckFishNum = during(() => LuckFishNumMan.getIns().openUI())
export const LuckFishAward = during(() => LuckFishAwardMan.getIns().openUI())
