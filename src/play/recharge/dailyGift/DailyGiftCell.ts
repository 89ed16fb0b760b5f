/*
 * Draws one pack of the day and hands a tap on its button to the pack's own `press()`. The
 * listener looks up `dataSource` at the tap, so a cell that has been filled anew sells the pack it
 * shows now.
 */
import type { List } from '../../../engine'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Row } from '../../../protocol/tables'
import { papers } from '../../../ui/pieces'
import { BaseCell } from '../../common/BaseCell'
import { holdMoved } from '../../common/holdBack'
import { leftOf, type Pack } from '../../offer/PackCell'
import type { DoubledItem } from './DailyGiftGridCell'

/** A pack of the day. Its first reward counts twice. */
export class DailyGiftCell extends BaseCell<Pack> {
  override built(): void {
    this.part('btnBuy')!.on('click', this, () => this.dataSource.press())
  }

  protected override fill(pack: Pack): void {
    const { id, name, price, rateRwd, otherRwd, giftValue } = pack.tpl as unknown as Row<'DAILY_GIFT'>,
      left = leftOf(pack),
      doubled = ItemUtil.parseItemStr(rateRwd)
    this.set('paper', { skin: papers[left ? 0 : 2] })
    this.set('imgQua', { skin: `img/recharge/daily_quality${id}.png` })
    this.set('labName', { text: name })
    this.set('labDesc', { text: `立赠${doubled.num}元宝和价值${giftValue}元宝超值礼包` })
    this.set('labLimit', { text: `限购${left}次` })
    // With one purchase left and a price of 30 the button reads `30元`; with none left it reads
    // `已售完` and is disabled.
    this.set('btnBuy', { label: left ? `${price}元` : '已售完', disabled: !left })
    // the next one takes the place of what is sold out
    holdMoved(id, this.part('btnBuy')!)
    // Only the first reward carries `double`, which makes `DailyGiftGridCell` show the ribbon. Its
    // `num` stays the single amount.
    this.part<List<DoubledItem>>('listRwd')!.array = [{ ...doubled, double: true }, ...ItemUtil.splitStr2Arr(otherRwd)]
  }
}
