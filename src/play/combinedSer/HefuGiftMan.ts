import { HefuGiftMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'

/** A gift for all whose server was joined with others. */
export class HefuGiftMan extends event('Hefugift', {
  funcId: FuncId.COMSER_TARGET,
  dots: [],
  popup: true,
  data: HefuGiftMsg.RWD_DATA_REC,
  read: record => record,
}) {
  protected override taps = () => ({})

  protected override get ready(): boolean {
    return !this.srvData!.got
  }
}
