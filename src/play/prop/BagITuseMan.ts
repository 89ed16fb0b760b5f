import type { Prop } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { CountMan } from '../common/CountMan'
import { BagPropTipsMan, type Chosen } from './BagPropTipsMan'

/** Asks how many of a prop to use at once. */
export class BagITuseMan extends CountMan<'BagITuse'> {
  static readonly getIns = single(() => new BagITuseMan('BagITuse'))
  private prop!: Prop
  private extra: Chosen | null = null

  /** `extra`: what was chosen of a gift pack, for each of them. */
  show(prop: Prop, extra: Chosen | null = null): void {
    this.prop = prop
    this.extra = extra
    this.ask(prop, prop.num)
  }

  protected override use(num: number) {
    BagPropTipsMan.usePropCheck(this.prop, num, this.extra)
  }
}
