import { beforeFight } from './pieces'

export const BattlePositionUI = beforeFight
