import type { Item } from '../../frame/util/TplQuery'
import { GridFactory } from '../common/grid/GridFactory'
import { type Quest, QuestCell } from '../common/QuestCell'

/** A step of the growth and login funds: two sums in place of a list. What can't be taken leads nowhere. */
export class FundCell extends QuestCell {
  protected override fill(quest: Quest): void {
    super.fill(quest.closed ? { ...quest, closed: '未达成' } : quest)
  }

  protected override showRewards(rewards: Item[]): void {
    for (const [i, label] of ['labBase', 'labExtra'].entries()) {
      GridFactory.addWealthGridByInfo(rewards[i], this.part(`wealth${i}`)!)
      this.set(label, { text: `x${rewards[i].num}` })
    }
  }
}
