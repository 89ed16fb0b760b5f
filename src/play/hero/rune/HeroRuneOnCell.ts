/*
 * Shows one rune as a row to choose from, with its icon, attributes and skills. The tap on its
 * button is passed on to RuneChooseMan, which knows the hero and the slot.
 */
import type { List } from '../../../engine'
import type { OwnRune } from '../../../frame/data/RuneBag'
import type { Attr } from '../../../frame/util/AttrType'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { RuneChooseMan } from '../../rune/RuneChooseMan'
import { RuneUtil } from '../../rune/RuneUtil'

/** A rune that a hero could wear, with all that it gives. */
export class HeroRuneOnCell extends BaseCell<OwnRune> {
  /**
   * The handler reads the data source at the tap, so a refilled cell sends the rune that it shows
   * then.
   */
  override built(): void {
    this.part('btnSelect')!.on('click', this, () => RuneChooseMan.getIns().runeOn(this.dataSource._idHex))
  }

  protected override fill(rune: OwnRune): void {
    GridFactory.addItemGrid(rune, this.part('boxCtn')!).mouseEnabled = false
    this.part<List<Attr>>('listAttr')!.array = RuneUtil.getAttrs([...rune.attrIds, ...RuneUtil.getLevelIds(rune)])
    this.part<List<number>>('listSkill')!.array = rune.skillIds
  }
}
