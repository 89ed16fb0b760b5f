/*
 * Brings up the arena's windows one by one, some with made-up results or records. Those that need
 * opponents open the arena first, which asks for them if there are none, and go on 300 ms later.
 * By then ArenaStore must hold the opponents, and for the attacks its data too.
 */
import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { BattleMsg, type ItemCount } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { ArenaDataMan } from './ArenaDataMan'
import { ArenaRecordMan } from './ArenaRecordMan'
import { ArenaStore } from './ArenaStore'
import { ArenaTipsMan } from './ArenaTipsMan'
import { ArenaVitOrFaMan } from './ArenaVitOrFaMan'

/**
 * The tab is set after opening, because the arena's afterOpen turns back to the first one.
 */
const onTab = (tab: number) => () => {
  Managers.arena.openUI()
  Managers.arena.uiView.tabType.selectedIndex = tab
}
export const ArenaRanking = onTab(1)
export const ArenaDayPrizes = onTab(2)
export const ArenaSeasonPrizes = onTab(3)

/** One of those who are offered. */
export const ArenaData = () => {
  Managers.arena.openUI()
  clock.once(300, ArenaDataMan, () => ArenaDataMan.getIns().show(ArenaStore.foes[0]))
}
export const ArenaRecord = () => ArenaRecordMan.getIns().openUI()
/** As if all who are offered had attacked. */
export const ArenaAttacks = () => {
  Managers.arena.openUI()
  clock.once(300, ArenaRecordMan, () => {
    const [a, b, c] = ArenaStore.foes.map(({ ms }) => ms),
      time = TimeUtil.getTimeStamp()
    // Replaces the records in ArenaStore until the server sends the arena data anew. As long as
    // the player isn't a, ArenaRecordCell swaps the sides and takes winner 1 for his success: the
    // first record is a lost defence with -16, the second a won one with +30.
    ArenaStore.data!.records = [
      { time, a, b, winner: 0, change: -16, replayIdHex: 'a' },
      { time, a: b, b: c, winner: 1, change: 30, replayIdHex: 'b' },
      { time, a: c, b: a, winner: 1, change: 5 },
    ]
    ArenaRecord()
  })
}
export const ArenaTips = () => ArenaTipsMan.getIns().openUI()

/** As soon as the server has sent a fight. */
const ended = (win: boolean) => () => {
  Managers.arena.openUI()
  // The listener is in place before the request goes out below, so the reply can't be missed.
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, ArenaVitOrFaMan, ({ play }) => {
    const [{ ms }] = ArenaStore.foes,
      change = win ? 16 : -16,
      reward = { items: ItemUtil.splitStr2Arr('0:11:20') as ItemCount[] }
    // A win gives 1016 and 1008 points with changes of 16 and -16; a defeat gives 984 and 1040
    // with -16 and 16.
    const points = { pointsA: 1000 + change, pointsB: 1024 - change, pointsChangeA: change, pointsChangeB: -change }
    ArenaVitOrFaMan.getIns().openOverUi(
      { funcId: FuncId.ARENA, win, winner: win ? 1 : 2, ma: ms, mb: ms, ...points, reward },
      play,
      () => {},
    )
  })
  clock.once(300, ArenaVitOrFaMan, () => LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 }))
}
export const ArenaVitOrFa = ended(true)
export const ArenaDefeat = ended(false)
