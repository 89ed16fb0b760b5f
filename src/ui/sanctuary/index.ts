/*
 * Gathers the sanctuary screens, two made from a cell's path.
 */
import { records, volume } from '../pieces'

export * from './SanctuaryPreviewUI'
export const SanctuaryUI = volume('play/sanctuary/SanctuaryHeroCell')
export const SanctuaryVIdeoUI = records('play/sanctuary/SanctuaryVideoCell', 3)
