/** How to open the screens that show something given, by their names. */
import { LogicModule } from '../../frame/LogicModule'
import { BattleMsg } from '../../protocol'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { BattleScript, ItemCount } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { BattleFailMan } from './BattleFailMan'
import { BattleLoadingMan } from './BattleLoadingMan'
import { BattleStatisMan } from './BattleStatisMan'
import { BattleVictoryMan } from './BattleVictoryMan'
import { BattlebuffdataMan } from './battleBuff/BattlebuffdataMan'
import { BattlebuffMan } from './battleBuff/BattlebuffMan'
import { BattlePlay } from './script/BattlePlay'
import { battleClock } from './stage/BattleClock'
import { BattlePlotMan } from './stage/BattlePlotMan'

/** The round of the showcase in which both artifacts strike, as soon as the server has sent it. */
export const Battle = () => {
  Managers.battleTestMan.openUI()
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, Managers, () => Managers.battleMan.goRound(2))
  LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 })
}
export const Plot = () => BattlePlotMan.getIns().showPlot([{ pic: 'heroPic1', content: '前方便是魔族的地界，诸位当心。' }], () => {})

/** Shows something of a fight, as soon as the server has sent one. */
const withFight = (show: (play: BattleScript) => void) => () => {
  let isFirst = true
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, Managers, ({ play }) => {
    if (isFirst) show(play)
    isFirst = false
  })
  LogicModule.sendMsg(BattleMsg.TEST_BATTLE_REQ, { a: 1 })
}
const spoils = () => ItemUtil.splitStr2Arr('0:1:200#3:100022:5#0:0:50000') as ItemCount[]
export const BattleVictory = withFight(play => BattleVictoryMan.getIns().show(FuncId.TOWER, play, spoils(), () => {}))
export const BattleFail = withFight(play => BattleFailMan.getIns().show(FuncId.TOWER, play, () => {}))
export const BattleStatis = withFight(play => BattleStatisMan.getIns().show(play))

/** In the middle of the showcase, where most heroes hold some. */
export const Battlebuff = () => {
  Battle()
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, Managers, () => {
    const { play } = Managers.battleMan
    Managers.battleMan.goRound(3)
    // heroes hold their buffs from the beginning of the round
    battleClock.step(1000)
    // the fight may have been left before the server sent it
    if (play) BattlebuffMan.getIns().show(play)
  })
}
export const Battlebuffdata = () => {
  Battlebuff()
  LogicModule.regMsg(BattleMsg.TEST_BATTLE_REC, BattlebuffdataMan, () => BattlebuffdataMan.getIns().show(1))
}
export const BattleLoading = withFight(play => {
  const fight = new BattlePlay()
  fight.parse(play)
  BattleLoadingMan.getIns().show(fight)
})
