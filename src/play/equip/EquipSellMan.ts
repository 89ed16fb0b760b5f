/*
 * Sells a chosen number of pieces from one stack. `show` keeps the stack and sets the counter to
 * 1, the counter calls back `showPrice` for the proceeds, and `sell` sends the number and closes
 * without waiting for a reply.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { Equip } from '../../frame/util/EquipParser'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { BagMsg } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'

/** Sells pieces of one stack. */
export class EquipSellMan extends PopupMan<'EquipSell'> {
  static readonly getIns = single(() => new EquipSellMan('EquipSell'))
  private equip!: Equip

  show(equip: Equip): void {
    this.equip = equip
    this.openUI()
    const { boxCtn, labName, boxSellItem, subAdd } = this._ui
    GridFactory.addItemGrid(equip, boxCtn).mouseEnabled = false
    GridFactory.addWealthGrid(WealthType.M0, boxSellItem)
    labName.text = equip.baseTpl.name
    subAdd.dataSource = { maxNum: equip.num, nowNum: 1, caller: this, callBack: this.showPrice }
  }

  protected override taps(): Taps<'EquipSell'> {
    // the count hears its buttons itself
    return { btnMinus: () => {}, btnPlus: () => {}, btnSell: () => this.sell() }
  }

  private showPrice() {
    // Multiplies before formatting: 3 pieces at a price of 200 are passed on as 600.
    this._ui.labM0.text = StrUtil.num2Str(this._ui.subAdd.nowNum * this.equip.baseTpl.price)
  }

  private sell() {
    // A count of 0 sends nothing, but the popup closes all the same.
    const num = this._ui.subAdd.nowNum
    if (num) this.sendMsg(BagMsg.EQUIP_SELL_REQ, { list: [{ num, _idHex: this.equip._idHex }] })
    this.closeUI()
  }
}
