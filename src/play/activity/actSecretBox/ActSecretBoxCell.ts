import { clock, type Sprite, stage } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { BaseCell } from '../../common/BaseCell'
import { EffectUtil } from '../../common/EffectUtil'
import { GridFactory } from '../../common/grid/GridFactory'

/** Ms for each half of a turn. */
export const FLIP = 75

/** A card of a round: open it has a prize row, 0 for the grand prize, and what that gives. */
interface Card {
  round: string
  tid?: number
  rwd?: string
  /** Whether it has a plus, since a grand prize must be chosen first. */
  asks: boolean
}

/** A card of the secret box. One that lay on its back in this round turns to its prize, whatever else is told meanwhile. */
export class ActSecretBoxCell extends BaseCell<Card> {
  private shown?: Card

  protected override fill(card: Card): void {
    const { shown } = this,
      { round, tid, rwd, asks } = card,
      isSame = shown?.round === round,
      grid = this.part('propGrid')!,
      back = this.part('backImg')!
    this.shown = card
    this.set('imgAdd', { visible: asks })
    if (isSame && shown!.tid === tid) return
    this.set('nextLab', { visible: tid === 0 })
    // the grand one leads to the next round, the others tell about their prize
    if (rwd) GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), grid).mouseEnabled = tid !== 0
    else GridFactory.removeGrid(grid)
    clock.stopTween(back)
    clock.stopTween(grid)
    const turns = isSame && tid !== undefined
    back.apply({ visible: turns || tid === undefined, scaleX: 1 })
    grid.scaleX = turns ? 0 : 1
    if (!turns) return
    // an impatient second tap doesn't mean what the first one has uncovered
    stage.input.surprise(this)
    EffectUtil.showEffect('shouhun/shouhundianji', this.part('boxEffect')!, 0, 0)
    clock.tween<Sprite>(back, { scaleX: 0 }, FLIP, () => {
      back.visible = false
      clock.tween<Sprite>(grid, { scaleX: 1 }, FLIP)
    })
  }
}
