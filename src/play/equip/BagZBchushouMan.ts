import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { Equip } from '../../frame/util/EquipParser'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BagMsg } from '../../protocol'
import { holdBack } from '../common/holdBack'

/** From this quality on a sale is thought over. */
const PRECIOUS = 4
/** Seconds for which the button rests then. */
const REST = 3

/** Tells what a sale of many pieces brings, and sells them. */
export class BagZBchushouMan extends PopupMan<'BagZBchushou'> {
  static readonly getIns = single(() => new BagZBchushouMan('BagZBchushou'))
  private sale: { _idHex: string; num: number }[] = []

  /** Stacks are sold whole, with the counts that they have now. */
  show(pieces: Equip[]): void {
    this.sale = pieces.map(({ _idHex, num }) => ({ num, _idHex }))
    this.openUI()
    holdBack(this._ui.btnSure, '出售', this._ui.tipLab.visible ? REST : 0)
  }

  /** What an earlier sale has taken meanwhile stays out of it. */
  override draw() {
    const { numLab, tipLab, prizeList } = this._ui,
      ownedOf = (idHex: string) => this.data.bag.equip.getItem(idHex)
    this.sale = this.sale.map(({ _idHex, num }) => ({ num: Math.min(num, ownedOf(_idHex)?.num ?? 0), _idHex })).filter(({ num }) => num)
    if (!this.sale.length) return this.closeUI()
    const pieces = this.sale.map(({ _idHex, num }) => ({ num, ...ownedOf(_idHex)!.baseTpl })),
      price = pieces.reduce((sum, piece) => sum + piece.num * piece.price, 0)
    numLab.text = `本次出售包括${pieces.reduce((sum, { num }) => sum + num, 0)}件装备，可获得如下奖励：`
    tipLab.visible = pieces.some(({ quality }) => quality >= PRECIOUS)
    prizeList.array = ItemUtil.splitStr2Arr(`0:0:${price}`)
  }

  protected override taps(): Taps<'BagZBchushou'> {
    return { btnCancel: () => this.closeUI(), btnSure: () => this.sell() }
  }

  private sell() {
    if (this.sendAlone(BagMsg.EQUIP_SELL_REQ, { list: this.sale })) this.closeUI()
  }
}
