/*
 * Writes an attribute's name and value into one label, and empties that label when the cell is
 * cleared.
 */
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { BaseCell } from './BaseCell'

/** An attribute in one line of text. */
export class AttrCell2 extends BaseCell<Attr> {
  protected override fill(data: Attr): void {
    this.set('labAttr', { text: AttrType.toNameValueStr(data) })
  }

  protected override clear(): void {
    this.set('labAttr', { text: '' })
  }
}
