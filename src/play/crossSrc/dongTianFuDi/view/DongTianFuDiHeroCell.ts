import { ItemType } from '../../../../protocol'
import { BaseCell } from '../../../common/BaseCell'
import { GridFactory } from '../../../common/grid/GridFactory'
import { ProgBarBox } from '../../../common/ProgBarBox'

export interface Defender {
  heroId: number
  maxHp: number
  curHp: number
}

/** A hero of a line-up, where there is room for it with his health. */
export class DongTianFuDiHeroCell extends BaseCell<Defender> {
  protected override fill({ heroId, maxHp, curHp }: Defender): void {
    GridFactory.addItemGrid({ type: ItemType.HERO, tid: heroId }, this.part('boxCtn')!)
    const bar = this.part<ProgBarBox>('proBar')
    if (bar) bar.dataSource = ProgBarBox.getProgBarData(curHp, maxHp)
  }
}
