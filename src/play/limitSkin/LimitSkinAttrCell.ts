/*
 * Draws one attribute as a row: its name followed by a full-width colon, then its value after a
 * plus sign.
 */
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { BaseCell } from '../common/BaseCell'

/** What a skin adds to its hero. */
export class LimitSkinAttrCell extends BaseCell<Attr> {
  protected override fill({ type, value }: Attr): void {
    this.set('nameTxt', { text: `${AttrType.toName(type)}：` })
    this.set('proTxt', { text: `+${AttrType.toStr(type, value)}` })
  }
}
