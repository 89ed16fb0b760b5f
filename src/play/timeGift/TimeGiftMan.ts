import { SuperGiftMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { run } from '../activity/run'

/** Gifts that grow dearer with each purchase of a day. */
export class TimeGiftMan extends event('TimeGift', {
  funcId: FuncId.VALUE_PACK,
  dots: [DotId.VALUE_PACK],
  button: TopBtnId.SUPER_GIFT,
  data: SuperGiftMsg.SUPER_GIFT_REC,
  read: run('SUPER_GIFT_BASE'),
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return false
  }

  protected override initUI() {
    this.setLayer(0)
  }
}
