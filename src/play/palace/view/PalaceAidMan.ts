/*
 * Lists the heroes that a cell offers and sends the place of the one picked. Each entry carries
 * its own hire function, which the cell's button calls.
 */
import { HeroData } from '../../../frame/data/HeroData'
import { single } from '../../../frame/single'
import { TplQuery } from '../../../frame/util/TplQuery'
import type { PalaceCell } from '../../../protocol'
import { HeroUtil } from '../../hero/HeroUtil'
import { AidCell } from '../../trial/AidCell'
import { CellPopupMan } from './CellPopupMan'

interface Stranger {
  heroData: HeroData
  cp: number
  hire: () => void
}

/** Heroes of strangers, of whom one joins the team for the run. */
export class PalaceAidMan extends CellPopupMan<'PalaceAid'> {
  static readonly getIns = single(() => new PalaceAidMan('PalaceAid'))
  protected override taps = () => ({})

  protected override fill({ heros = [] }: PalaceCell) {
    // Unknown heroes are left out, but `place` stays the index in the cell's full list, which is
    // what the action sends.
    this._ui.listAidMe.array = heros.flatMap((hero, place): Stranger | [] => {
      const heroData = new HeroData(hero)
      return TplQuery.isKnown(heroData) ? { heroData, cp: HeroUtil.getCP(heroData), hire: () => this.hire(place) } : []
    })
  }

  private hire(place: number) {
    this.act(place)
    this.closeUI()
  }
}

export class PalaceAidCell extends AidCell<Stranger> {
  override built(): void {
    super.built()
    // Reads dataSource at the click, so the button hires whoever the cell shows at that moment.
    this.part('btnSelect')!.on('click', this, () => this.dataSource.hire())
  }
}
