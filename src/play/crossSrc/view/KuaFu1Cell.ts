import type { List } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { FuncId } from '../../../protocol/FuncId'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { Managers } from '../../Managers'
import { RedDotMan } from '../../redDot/RedDotMan'

/** The functions of modes that open later than the others, by the modes' ids. */
const funcs: Record<number, number> = { 1: FuncId.SKYBATTLE }

/** A mode that servers play together, with its rewards; one that is closed is grey, and says what opens it. */
export class KuaFu1Cell extends BaseCell<Row<'CROSS_SRC_BASE'>> {
  protected override fill({ id, pic, desc, rwd, dotId }: Row<'CROSS_SRC_BASE'>): void {
    const isOpen = !funcs[id] || Managers.funcMan.checkFuncOpen(funcs[id], false)
    this.set('imgBg', { skin: `img/crossSrc/${pic}.png`, gray: !isOpen })
    this.set('boxLock', { visible: !isOpen })
    this.set('labLock', { text: Managers.funcMan.getOpenTip(funcs[id]) })
    this.set('labDesc', { text: desc })
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(rwd)
    RedDotMan.regDot(dotId, this.part('imgDot')!)
  }
}
