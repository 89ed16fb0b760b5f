/*
 * Opens the line-up guide, either folded or with the analysis of row 1.
 */
import { ComStrongerMan } from './ComStrongerMan'

export const ComStronger = () => ComStrongerMan.getIns().openUI()
/** With an analysis open. */
export const ComStrongerOpen = () => {
  ComStronger()
  ComStrongerMan.getIns().onClickIndex(1)
}
