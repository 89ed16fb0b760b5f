/*
 * Opens the tower's screens and popups directly, each with fixed sample values. The two full
 * screens first send a message that names a tower and a number of floors, and open after a delay.
 */
import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import { TowerDetailMan } from './TowerDetailMan'
import { TowerFloorList } from './TowerFloorList'
import { TowerRankMan } from './TowerRankMan'
import { TowerTGRwdMan } from './TowerTGRwdMan'
import { TowerVideoMan } from './TowerVideoMan'
import { towerFuncs } from './towers'

/** The floors of a tower for somebody who has climbed a little. */
function climb(type: number, floors: number) {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'floors', params: [`${towerFuncs[type]}`, `${floors}`] })
  // The screen takes the cleared floors from the data held when it draws, hence the wait after
  // sending.
  clock.once(300, Managers.raceTowerInfoMan, Managers.raceTowerInfoMan.show, [type])
}

export const RaceTower1 = () => climb(0, 12)
export const RaceTower1Race = () => climb(5, 26)
/**
 * Index 12 is the thirteenth floor, so the table must have at least that many rows.
 */
export const TowerDetail = () => TowerDetailMan.getIns().show(TowerFloorList.getIns().getCurShowList(0, 13)[12].tpl, 0)
export const TowerVideo = () => TowerVideoMan.getIns().show(TowerFloorList.getIns().getCurShowList(0, 13)[12].tpl, 0)
export const TowerRank = () => TowerRankMan.getIns().show(0)
export const TowerTGRwd = () => TowerTGRwdMan.getIns().openUI()
