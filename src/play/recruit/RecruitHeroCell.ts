import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** A prize of a draw, as an item string, with its chance in per cent. */
export class RecruitHeroCell extends BaseCell<{ prize: string; gl: string }> {
  protected override fill({ prize, gl }: { prize: string; gl: string }): void {
    GridFactory.addItemGrid(ItemUtil.parseItemStr(prize), this.part('heroGrid')!)
    this.set('gaiLvLab', { text: `${gl}%` })
  }
}
