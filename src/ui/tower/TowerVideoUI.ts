/*
 * Fills the shared records layout with the tower's own cell.
 */
import { records } from '../pieces'

export const TowerVideoUI = records('play/tower/TowerVideoCell', 2)
