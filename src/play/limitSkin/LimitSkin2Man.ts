import { LimitSkinMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { skinShop } from './skinShop'

/** One skin, and a fight that shows it. */
export class LimitSkin2Man extends event('skinshop2', {
  funcId: FuncId.SKIN_MALL,
  dots: [DotId.SKIN_SHOP2],
  button: TopBtnId.SKIN_SHOP2,
  popup: true,
  data: LimitSkinMsg.DATA_REC,
  read: skinShop(2),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }
}
