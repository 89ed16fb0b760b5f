/*
 * Opens each panel with fixed, invented arguments, so it can be shown without playing up to it.
 */
import { FuncId } from '../../protocol/FuncId'
import { FormationMan } from './FormationMan'
import { PositionCampMan } from './PositionCampMan'
import { PositionPanelMan } from './PositionPanelMan'
import { RaceTowerPositionMan } from './RaceTowerPositionMan'

export const BattlePosition = () => new PositionPanelMan('BattlePosition').show(FuncId.DAILY_FB)
/**
 * Camp 4 needs two heroes; floor 8 isn't the first, so the line-up isn't emptied.
 */
export const TotemFBPosition = () => RaceTowerPositionMan.getIns2().showRace(FuncId.TOWER_SHEN, undefined, 4, 2, 8)
export const Formation = () => FormationMan.getIns().show(3, () => {})
export const PositionCamp = () => PositionCampMan.getIns().show([3, 3, 3, 1, 1])
