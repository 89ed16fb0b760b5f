/*
 * Draws one type of challenges as a tab, with the share taken as a bar and as a percentage.
 */
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from '../common/BaseCell'

/** A type of challenges, and how many of them were taken. */
export interface ChallengeType {
  type: number
  taken: number
  of: number
  isChosen: boolean
  hasDot: boolean
}

export class AchieveHardTabCell extends BaseCell<ChallengeType> {
  protected override fill({ type, taken, of, isChosen, hasDot }: ChallengeType): void {
    this.set('imgType', { skin: `img/achievement/type${type}.png` })
    // `of` must be above 0, or the share is no number.
    this.part<ProgBar>('pro')!.value = taken / of
    // Rounded down, so 1 of 12 reads 8%, and 199 of 200 still 99%.
    this.set('lab', { text: `${Math.floor((taken / of) * 100)}%` })
    this.set('selectBox', { visible: isChosen })
    this.set('dot', { visible: hasDot })
  }
}
