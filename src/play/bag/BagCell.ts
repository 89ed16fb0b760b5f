/*
 * Draws one bag item of whatever kind and decides whether it is ready to be used or made into
 * something. The cell places the grid first, then sets its marks by the names of parts. The same
 * readiness check lights the tab dots in BagMan, so a change to it shows in both places.
 */
import type { Equip } from '../../frame/util/EquipParser'
import type { Fairy, FairyFrag, Fragment, MingGe, Prop } from '../../frame/data/Bag'
import type { OwnRune } from '../../frame/data/RuneBag'
import { ItemType } from '../../protocol'
import type { Row } from '../../protocol/tables'
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'

export type BagItem = Prop | Equip | Fragment | OwnRune | MingGe | Fairy | FairyFrag

/** An item in the bag, of any kind: each layout has the marks of its own. */
export class BagCell extends BaseCell<BagItem> {
  protected override fill(item: BagItem): void {
    const { type, num } = item,
      boxCtn = this.part('boxCtn')!,
      icon = GridFactory.addItemGrid(item, boxCtn)
    icon.mouseEnabled = false
    if (this.part('labNum')) icon.updateNum(0)
    boxCtn.gray = !num
    this.set('labNum', { text: `${num}` })
    this.set('dotUse', { visible: isReady(item) })
    this.set('dotMake', { visible: isReady(item) })
    this.set('imgTime', { visible: !!(item as Prop).expireTime })
    // Comes after the plain count, since it writes the same label again: 30 of 50 reads 30/50,
    // with the bar at 0.6.
    if (type === ItemType.FRAGMENT) this.showProgress(item as Fragment)
  }

  private showProgress({ num, fragTpl: { cost } }: Fragment) {
    this.part<ProgBar>('progBar')!.value = num / cost
    this.set('labNum', { text: `${num}/${cost}` })
  }
}

/** Whether the player can make something of it at once. */
export function isReady(item: BagItem): boolean {
  if (item.type === ItemType.PROP) return !!(item.baseTpl as Row<'PROP'>).canUse
  if (item.type === ItemType.FRAGMENT) return item.num >= (item as Fragment).fragTpl.cost
  // A count alone does not decide here: BagMan keeps the set of fairies whose fragments are
  // complete.
  return item.type === ItemType.FAIRYFRAG && Managers.bagMan.isFairyFragOK((item as FairyFrag).baseTpl.fairyId)
}
