import { LogicModule } from '../../frame/LogicModule'
import { RaceTowerMsg, TowerMsg } from '../../protocol'

/** Asks who cleared a floor fastest, and who with the least power. */
export function askRecords(floor: number, type: number): void {
  const floors = { combatNumBeg: floor, combatNumEnd: floor }
  if (type) LogicModule.sendMsg(RaceTowerMsg.RECORD_REQ, { ...floors, type: type - 1 })
  else LogicModule.sendMsg(TowerMsg.RECORD_REQ, floors)
}
