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
    const sum = (of: (piece: Equip) => number) => pieces.reduce((total, piece) => total + of(piece), 0),
      isPrecious = pieces.some(({ baseTpl }) => baseTpl.quality >= PRECIOUS)
    this.sale = pieces.map(({ _idHex, num }) => ({ num, _idHex }))
    this.openUI()
    const { numLab, tipLab, prizeList, btnSure } = this._ui
    numLab.text = `本次出售包括${sum(({ num }) => num)}件装备，可获得如下奖励：`
    tipLab.visible = isPrecious
    prizeList.array = ItemUtil.splitStr2Arr(`0:0:${sum(({ num, baseTpl }) => num * baseTpl.price)}`)
    holdBack(btnSure, '出售', isPrecious ? REST : 0)
  }

  protected override taps(): Taps<'BagZBchushou'> {
    return { btnCancel: () => this.closeUI(), btnSure: () => this.sell() }
  }

  private sell() {
    this.sendMsg(BagMsg.EQUIP_SELL_REQ, { list: this.sale })
    this.closeUI()
  }
}
