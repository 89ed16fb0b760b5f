import type { List } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { RedDotMan } from '../../redDot/RedDotMan'

/** A mode that servers play together, with its rewards. */
export class KuaFu1Cell extends BaseCell<Row<'CROSS_SRC_BASE'>> {
  protected override fill({ pic, desc, rwd, dotId }: Row<'CROSS_SRC_BASE'>): void {
    this.set('imgBg', { skin: `img/crossSrc/${pic}.png` })
    this.set('labDesc', { text: desc })
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(rwd)
    RedDotMan.regDot(dotId, this.part('imgDot')!)
  }
}
