import type { Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { CelebrationMan } from '../common/CelebrationMan'
import { holdChanged } from '../common/holdBack'

/** Prizes beside each other, and rows that show at once. */
const ACROSS = 5,
  ROWS = 2
const ROW = 144,
  BORDER = 202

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
    const { btnAgain, rwdList } = this._ui,
      rows = Math.min(ROWS, Math.ceil(hunt.items.length / ACROSS))
    this.hunt = hunt
    btnAgain.label = `寻宝${hunt.times}次`
    // whoever taps on wants to see these first
    holdChanged(hunt, btnAgain)
    rwdList.apply({ repeatX: Math.min(ACROSS, hunt.items.length), repeatY: rows })
    this.reveal(rwdList, hunt.items)
    this._ui.height = rows * ROW + BORDER
  }
}
