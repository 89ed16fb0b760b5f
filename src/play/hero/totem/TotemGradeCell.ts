/*
 * Shows one grade of a totem with its name, its attributes and a mark if it is the present one.
 */
import type { List } from '../../../engine'
import { AttrType } from '../../../frame/util/AttrType'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { nameOf } from './TotemStore'

/** A grade of a totem among all that there are. */
export class TotemGradeCell extends BaseCell<{ tpl: Row<'TOTEM_GRADE'>; cur: boolean }> {
  protected override fill({ tpl, cur }: { tpl: Row<'TOTEM_GRADE'>; cur: boolean }): void {
    this.set('labName', { text: `${nameOf(tpl.totemId)}${tpl.grade}阶` })
    this.set('boxCur', { visible: cur })
    // The mark is copied into the attributes, since their cells see nothing else of the grade and
    // need it for the colour.
    this.part<List>('listAttr')!.array = AttrType.splitStr2Arr(tpl.attr).map(attr => ({ ...attr, cur }))
  }
}
