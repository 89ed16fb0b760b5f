/*
 * Fills a row of the odds list with the prize's item grid and its chance, which arrives as text
 * and gets its percent sign here.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A prize with its chance in per cent. */
export class GoldenEggTipCell extends BaseCell<{ rwd: string; gl: string }> {
  protected override fill({ rwd, gl }: { rwd: string; gl: string }): void {
    GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), this.part('propBox')!)
    this.set('chance', { text: `${gl}%` })
  }
}
