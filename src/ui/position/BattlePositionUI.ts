/*
 * Builds the line-up popup for a fight out of the shared hero cell.
 */
import { beforeFight, choice } from './pieces'

export const BattlePositionUI = beforeFight(choice)
