/*
 * Tells TokenMan where the summer drop event finds its token, its shop and its messages. The
 * record read from the data message is joined with its row of the base table, and the getters
 * below take the token's id and the sample items from that row.
 */
import { type SummerDrop, SummerMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TokenMan } from '../../activity/hangDrop/TokenMan'
import { SummerDropShopMan } from '../../activity/hangDrop/TokenShopMan'
import { type Run, run } from '../../activity/run'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { DotId } from '../../redDot/DotId'

/** In summer idle fights drop ice. */
export class SummerDropMan extends TokenMan<'SummerDrop', Run<SummerDrop, 'SUMMER_DROP_BASE'>> {
  protected override readonly trade = { table: 'SUMMER_DROP_SHOP', buy: SummerMsg.DROP_GET_REQ, dot: DotId.SUMMERGIFT_DROP_GO } as const
  protected override readonly shop = SummerDropShopMan

  constructor() {
    super('SummerDrop', FuncId.SUMMER_HOLIDAY_CARNIVAL_HANG)
  }

  override get owned(): number {
    // Gives 0 until the record is there; tokenId and examples have no such fallback and must be
    // read after it.
    return this.srvData?.dropItemNum ?? 0
  }

  protected override get tokenId(): number {
    return this.srvData!.tpl.dropItemId
  }

  protected override get rules() {
    return {
      dots: [DotId.SUMMERGIFT_DROP_ENTER, DotId.SUMMERGIFT_DROP_GO, DotId.SUMMERGIFT_ENTER],
      button: TopBtnId.SUMMERGIFT,
      data: SummerMsg.DROP_DATA_REC,
      read: ({ data }: { data: SummerDrop }) => run('SUMMER_DROP_BASE')(data),
    }
  }

  protected override get examples(): string {
    return this.srvData!.tpl.showItem
  }
}
