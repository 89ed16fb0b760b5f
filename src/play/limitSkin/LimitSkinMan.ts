import { LimitSkinMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { skinShop } from './skinShop'

/** Two skins, alone or together. */
export class LimitSkinMan extends event('skinshop', {
  funcId: FuncId.SKIN_MALL,
  dots: [DotId.SKIN_SHOP],
  button: TopBtnId.SKIN_SHOP,
  popup: true,
  data: LimitSkinMsg.DATA_REC,
  read: skinShop(1),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
