/*
 * Runs the exchange of world boss tokens for goods. The server's purchase counts are joined with
 * the table rows into what the cells show, and each row carries its own press function, which
 * leads through a confirmation to the request.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { WorldBossMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { findRow } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { TOKEN } from './WorldBossStore'

/** The explanation behind "?". */
const RULES = 1561

/** What the money of the world boss becomes. */
export class ActWBExchangeMan extends event('Exchange', {
  funcId: FuncId.WORLD_BOSS_EXCHANGE,
  dots: [DotId.WORLD_BOSS_EXCHANGE, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1065.png',
  data: WorldBossMsg.EXCHANGE_DATA_REC,
  read: record => record,
}) {
  protected override taps = () => ({ btnTips: () => ExplainTipsMan.showById(RULES) })

  override draw() {
    const { moneyBox, listCell } = this._ui
    moneyBox.dataSource = MoneyCellData.getOwnedData(TOKEN)
    // An item without a table row is dropped by flatMap. A limit of 5 with 2 bought leaves 3; more
    // bought than the limit leaves 0, which disables the button.
    listCell.array = this.srvData!.items.flatMap(({ tid, purchaseNum }) => {
      const tpl = findRow('WORLD_BOOS_GET', tid)
      return tpl ? { ...tpl, left: Math.max(0, tpl.limitNum - purchaseNum), press: () => this.trade(tid, tpl) } : []
    })
  }

  /**
   * Trades that can still be made do not count as something waiting.
   */
  protected override get ready(): boolean {
    return false
  }

  private trade(tid: number, { cost, rwd }: { cost: string; rwd: string }) {
    // Turns an item string into its name and amount for the question, so both sides of the trade
    // read alike.
    const say = (items: string) => {
      const { baseTpl, num } = ItemUtil.parseItemStr(items)
      return `${baseTpl.name}×${num}`
    }
    MsgBoxMan.confirm(
      () => `是否用${say(cost)}兑换${say(rwd)}？`,
      () => this.sendAlone(WorldBossMsg.EXCHANGE_REQ, { tid }),
    )
  }
}
