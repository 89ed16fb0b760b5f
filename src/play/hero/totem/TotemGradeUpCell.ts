/*
 * Draws a totem at the grade that it is handed, with icon, name and attributes. The player's own
 * totem isn't consulted, so a grade already passed can be shown beside the present one.
 */
import type { List } from '../../../engine'
import { AttrType } from '../../../frame/util/AttrType'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { nameOf, TotemStore } from './TotemStore'

/** A totem at one of its grades. */
export class TotemGradeUpCell extends BaseCell<{ tid: number; grade: number }> {
  protected override fill({ tid, grade }: { tid: number; grade: number }): void {
    const icon = GridFactory.addTotemGrid({ tid, grade }, this.part('boxCtn')!)
    Object.assign(icon, { showLevel: true, mouseEnabled: false })
    this.set('labName', { text: `${nameOf(tid)}${grade}阶` })
    this.part<List>('listAttr')!.array = AttrType.splitStr2Arr(TotemStore.getGradeTpl(tid, grade)?.attr)
  }
}
