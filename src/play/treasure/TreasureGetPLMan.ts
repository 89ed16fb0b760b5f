import type { Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { CelebrationMan } from '../common/CelebrationMan'

interface Hunt {
  items: Item[]
  times: number
  /** Hunts as often again. */
  again(): void
}

/** What a hunt has brought. */
export class TreasureGetPLMan extends CelebrationMan<'TreasureGetPL', Hunt> {
  static readonly getIns = single(() => new TreasureGetPLMan('TreasureGetPL'))
  protected override sound = 'se_gift.wav'
  private hunt?: Hunt

  show(hunt: Hunt): void {
    this.celebrate(hunt)
  }

  protected override taps = (): Taps<'TreasureGetPL'> => ({
    btnSure: () => this.closeUI(),
    btnAgain: () => {
      this.closeUI()
      this.hunt?.again()
    },
  })

  protected override fill(hunt: Hunt) {
    const { btnAgain, rwdList } = this._ui
    this.hunt = hunt
    btnAgain.label = `寻宝${hunt.times}次`
    rwdList.repeatX = Math.min(5, hunt.items.length)
    this.reveal(rwdList, hunt.items)
  }
}
