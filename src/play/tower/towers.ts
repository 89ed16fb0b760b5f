import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { RaceTowerMsg, TowerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { Floors } from '../floors/Floors'
import { PositionStore } from '../position/PositionStore'
import { RaceTowerPositionMan } from '../position/RaceTowerPositionMan'
import { TowerData } from './TowerData'
import { TowerFloorList } from './TowerFloorList'

const SOLD_OUT = '今日已无购买次数'
/** The function of each tower, by its type. */
export const towerFuncs = [FuncId.TOWER, FuncId.TOWER_REN, FuncId.TOWER_XIAN, FuncId.TOWER_YAO, FuncId.TOWER_SHEN, FuncId.TOWER_MO]

/** The tower, where cleared floors can be fought on again. */
const tower = new Floors({
  passed: TowerData.getPassLevel,
  count: () => TowerFloorList.getIns().count(0),
  tries: TowerData.triesOf(false),
  soldOut: SOLD_OUT,
  request: (combatNum, mop) => LogicModule.sendAlone(TowerMsg.BATTLE_REQ, { combatNum, mop }),
  refusal: floor => (floor <= TowerData.getPassLevel() && !TowerData.getLeftTimes(false) ? '今日已无挑战次数' : ''),
  lineUp: (_floor, go) => RaceTowerPositionMan.getIns2().showRace(FuncId.TOWER, go, 0, 0, 999),
  onward: {},
})

/** The tower of a camp, which asks for heroes of that camp. So many floors a day can be cleared in all five. */
const raceTower = (type: number) => {
  const funcId = towerFuncs[type],
    heroNumOf = (floor: number) => TowerFloorList.getIns().getCurShowList(type, floor)[floor - 1]?.tpl.heroNum ?? 1,
    usedUp = () => (TowerData.getCanPassedNum() ? '' : `每天最多只能通关${TplMan.getGlobalValue(GlobalId.RACE_FLOORS)}关`)
  return new Floors({
    passed: () => TowerData.getNewPassLevel(type),
    count: () => TowerFloorList.getIns().count(type),
    tries: TowerData.triesOf(true),
    soldOut: SOLD_OUT,
    request: (combatNum, mop) => LogicModule.sendAlone(RaceTowerMsg.BATTLE_REQ, { combatNum, mop, type: type - 1 }),
    refusal: usedUp,
    lineUp: (floor, go) => RaceTowerPositionMan.getIns2().showRace(funcId, go, type, heroNumOf(floor), TowerData.getNewTargetLevel(type)),
    onward: {
      refusal: floor => usedUp() || (countCamp(funcId, type) < heroNumOf(floor) ? `至少需要上阵${heroNumOf(floor)}个种族英雄才能开打` : ''),
    },
  })
}

/** The tower and those of the five camps, by type. */
export const towers = [tower, ...[1, 2, 3, 4, 5].map(raceTower)]

/** How many heroes of a camp stand in the saved line-up. */
function countCamp(funcId: FuncId, camp: number): number {
  const heroes = GameData.getIns().bag.hero.list.map(heroData => ({ heroData })),
    { grids } = PositionStore.clonePosData(funcId, heroes)
  return grids.filter(({ _idHex }) => PositionStore.getHeroData(_idHex, heroes)?.baseTpl.camp === camp).length
}
