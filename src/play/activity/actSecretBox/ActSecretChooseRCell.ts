/*
 * Draws one round of the grand prize popup: its heading gives the number in Chinese numerals, and
 * its prizes go on unchanged to a nested list.
 */
import type { List } from '../../../engine'
import { StrUtil } from '../../../frame/util/StrUtil'
import { BaseCell } from '../../common/BaseCell'
import type { GrandPrize } from './ActSecretBoxChooseCell'

interface Round {
  round: number
  list: GrandPrize[]
}

/** The grand prizes of a round. */
export class ActSecretChooseRCell extends BaseCell<Round> {
  protected override fill({ round, list }: Round): void {
    this.set('roundLab', { text: `第${StrUtil.num2Chinese(round)}轮` })
    this.part<List<GrandPrize>>('propList')!.array = list
  }
}
