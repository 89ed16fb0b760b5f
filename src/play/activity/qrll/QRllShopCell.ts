/*
 * Shows one pack of the carnival and sends the order for it. The price decides both the look and
 * the way to buy: a pack with a price is asked about first, a free one is ordered at once. Nothing
 * is counted down here; the number left changes when the cell is filled again.
 */
import type { List } from '../../../engine'
import { LogicModule } from '../../../frame/LogicModule'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import { TaskEventMsg } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { papers } from '../../../ui/pieces'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { MsgBoxMan } from '../../common/MsgBoxMan'

/** A pack of the carnival, and how often it can still be bought. */
export interface CarnivalPack {
  tpl: Row<'ACT_QRLL_SHOW'>
  leftNum: number
}

export const costOf = ({ price }: CarnivalPack['tpl']) => ItemUtil.parseItemStr(price)

/** One that costs nothing is gold, one that is sold out pale. */
export class QRllShopCell extends BaseCell<CarnivalPack> {
  override built(): void {
    // The pack is read at the click, so a cell that has been filled anew buys what it shows now.
    this.part('btnBuy')!.on('click', this, () => this.buy(this.dataSource.tpl))
  }

  protected override fill({ tpl, leftNum }: CarnivalPack): void {
    const cost = costOf(tpl),
      isLeft = leftNum > 0
    // Paper 0 is for a pack with a price, 1 for a free one, as !0 counts as 1, and 2 for one that
    // is sold out, whatever it cost.
    this.set('paper', { skin: papers[isLeft ? Number(!cost.num) : 2] })
    this.set('labDesc', { text: tpl.desc })
    this.part<List>('listGoods')!.array = ItemUtil.splitStr2Arr(tpl.goods)
    this.set('labNum', { text: `剩余：${leftNum}` })
    this.set('costNum', { text: `${cost.num}` })
    GridFactory.addWealthGridByInfo(cost, this.part('costBox')!).mouseEnabled = false
    this.set('btnBuy', { visible: isLeft })
    this.set('imgGot', { visible: !isLeft })
  }

  private buy(tpl: CarnivalPack['tpl']) {
    const cost = costOf(tpl),
      question = () => `是否花费${StrUtil.getHtmlByItem(cost)}购买该礼包`,
      ask = () => LogicModule.sendAlone(TaskEventMsg.QRLL_SHOP_BUY_REQ, { tid: tpl.id, num: 1 })
    // Asking and ordering are functions, so the order goes out only once the player agrees.
    if (cost.num > 0) MsgBoxMan.confirm(question, ask, '', () => tpl.id)
    else ask()
  }
}
