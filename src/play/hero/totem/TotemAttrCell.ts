import { ColorDef } from '../../../frame/def/ColorDef'
import { type Attr, AttrType } from '../../../frame/util/AttrType'
import { BaseCell } from '../../common/BaseCell'

/** What a grade of a totem gives, green for the present one. */
export class TotemAttrCell extends BaseCell<Attr & { cur: boolean }> {
  protected override fill({ type, value, cur }: Attr & { cur: boolean }): void {
    this.set('imgType', { skin: AttrType.toSkin(type) })
    this.set('labValue', {
      text: `图腾${AttrType.toName(type)}属性+${AttrType.toStr(type, value)}`,
      color: cur ? ColorDef.NORMAL_GREEN : ColorDef.NORMAL_BASE,
    })
  }
}
