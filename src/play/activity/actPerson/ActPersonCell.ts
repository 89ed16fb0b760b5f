/*
 * Draws one pack and offers the step that comes next: choosing its contents, buying it, or nothing
 * once it is sold out. The row brings its own `choose` and `buy`, so the cell knows neither the
 * popup nor the payment behind them.
 */
import type { List } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { PickedPack } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { priceOf } from '../../offer/OfferMan'
import { findRow } from '../../offer/rows'

interface Choosable extends PickedPack {
  tpl: Row<'ACT_PRIVATE_GOODS'>
  choose(): unknown
  buy(): unknown
}

/** A pack whose contents the player chooses before he can buy it. */
export class ActPersonCell extends BaseCell<Choosable> {
  override built(): void {
    // The handlers read `dataSource` at the tap, so a cell that has been given another row acts
    // for that one.
    this.part('btnGo')!.on('click', this, () => this.dataSource.choose())
    this.part('btnGet')!.on('click', this, () => this.dataSource.buy())
    this.part<List>('listRwd')!.clickHandler = () => {
      // `choose` is called without its object here, so it must not depend on `this`; ActPersonMan
      // supplies an arrow function.
      const { purchaseNum, tpl, choose } = this.dataSource
      if (purchaseNum < tpl.limitNum) choose()
    }
  }

  protected override fill({ tpl, purchaseNum, picks }: Choosable): void {
    // Exactly one of the three signs is visible. With 1 of 2 bought and 3 of 3 picks set it is
    // `btnGet`; with only 2 picks it is `btnGo`; with 2 of 2 bought it is `imgGot`, whatever the
    // picks are.
    const isThere = purchaseNum < tpl.limitNum,
      isChosen = picks.length >= tpl.picks,
      isForSale = isThere && isChosen
    this.set('labDesc', { text: tpl.info })
    this.set('labNum', { text: `限购 ${purchaseNum}/${tpl.limitNum}` })
    GridFactory.addItemGrid(ItemUtil.parseItemStr(tpl.rwd), this.part('boxCtn')!)
    // One entry for each place, also for those without a pick: their `rwd` is undefined, which
    // ActPersonGridCell shows as a plus sign.
    this.part<List>('listRwd')!.array = Array.from({ length: tpl.picks }, (_, i) => ({ rwd: findRow('ACT_PRIVATE_PRIZE', picks[i])?.rwd }))
    this.set('btnGet', { visible: isForSale, label: priceOf(tpl) })
    this.set('btnGo', { visible: isThere && !isChosen })
    this.set('imgGot', { visible: !isThere })
  }
}
