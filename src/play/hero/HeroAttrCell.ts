import type { Attr } from '../../frame/util/AttrType'
import { AttrCell } from '../common/AttrCell'

/** An attribute of a hero, whose name stands apart from its value and needs no colon. */
export class HeroAttrCell extends AttrCell {
  protected override fill(data: Attr): void {
    super.fill({ gap: '', ...data })
  }
}
