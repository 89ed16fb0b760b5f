import type { Fragment } from '../../frame/data/Bag'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** Fragments of a hero, and how far they are on the way to it. */
export class SacrificeFragCell extends BaseCell<Fragment> {
  protected override fill(fragment: Fragment): void {
    const { num, fragTpl } = fragment
    GridFactory.addItemGrid({ ...fragment, num: 0 }, this.part('boxCtn')!).mouseEnabled = false
    Object.assign(this.part('progBar')!, { value: num / fragTpl.cost })
    this.set('labNum', { text: `${num}/${fragTpl.cost}` })
  }
}
