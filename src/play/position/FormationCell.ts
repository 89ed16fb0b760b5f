/*
 * Fills one cell of the formation list from a choice that FormationMan builds; select marks the
 * formation in use, and the mark stays there while the player picks another one.
 */
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

interface Choice {
  tplInfo: Row<'FORMATION'>
  /** Whether the line-up has it now. */
  select: boolean
}

/** A formation to choose. */
export class FormationCell extends BaseCell<Choice> {
  protected override fill({ tplInfo: { icon, name }, select }: Choice): void {
    this.set('imgIcon', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `form${icon}`) })
    this.set('labName', { text: name })
    this.set('imgCur', { visible: select })
  }
}
