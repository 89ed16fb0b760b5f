import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'

/** A VIP level to look at; the list marks the chosen one. */
export class VipLevelCell extends BaseCell<Row<'VIP'> & { hasDot: boolean }> {
  protected override fill({ level, levelRwdDesc: text, hasDot }: Row<'VIP'> & { hasDot: boolean }): void {
    for (const name of ['labLevel', 'labLevel1']) this.set(name, { text: `VIP${level}` })
    for (const name of ['labDesc', 'labDesc1']) this.set(name, { text })
    this.set('imgDot', { visible: hasDot })
  }
}
