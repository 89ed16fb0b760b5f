/*
 * Draws one boss of the row as a hero icon, with images laid over it for locked and hit. Flags
 * left out count as false.
 */
import { ItemType } from '../../../protocol'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'

interface BossIcon {
  data: { heroId: number }
  isLock?: boolean
  isBeHit?: boolean
  isOver?: boolean
}

/** A boss of the line, and what has become of it. */
export class ZoneBossIconCell extends BaseCell<BossIcon> {
  protected override fill({ data, isLock = false, isBeHit = false, isOver = false }: BossIcon): void {
    const boxCtn = this.part('boxCtn')!
    GridFactory.addItemGrid({ type: ItemType.HERO, tid: data.heroId }, boxCtn)
    // `isOver` has no image of its own and shows only as gray.
    boxCtn.gray = isLock || isBeHit || isOver
    this.set('lockImg', { visible: isLock })
    this.set('behitImg', { visible: isBeHit })
  }
}
