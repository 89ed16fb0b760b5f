/*
 * Opens the popup of stage records through its single instance.
 */
import { SanctuaryVIdeoMan } from './SanctuaryVIdeoMan'

export const SanctuaryVIdeo = () => SanctuaryVIdeoMan.getIns().openUI()
