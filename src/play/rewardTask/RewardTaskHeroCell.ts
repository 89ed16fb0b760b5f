import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { Candidate } from './RewardTaskDispatchMan'

/** A hero who may be sent out, is chosen, or is out already. */
export class RewardTaskHeroCell extends BaseCell<Candidate> {
  protected override fill({ heroData, isChosen, isOut }: Candidate): void {
    GridFactory.addItemGrid(heroData, this.part('boxCtn')!).mouseEnabled = false
    this.set('imgMask', { visible: isChosen || isOut })
    this.set('okTag', { visible: isChosen })
    this.set('ingLab', { visible: isOut })
  }
}
