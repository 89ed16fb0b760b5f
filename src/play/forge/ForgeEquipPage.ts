/*
 * Lets the player pick a part and a product, choose how many to make, and send the request.
 * `ForgeParts` keeps the picked product and calls `begin` when the choice changes; `draw` then
 * hands the limit and the count to the number chooser, which reports back through `showCount`. The
 * count lives in `num`, so redrawing keeps it.
 */
import { Screens } from '../../frame/Screens'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { FORGE_PIECES, ForgeMsg, ItemType } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { ProgBarBox } from '../common/ProgBarBox'
import { ForgeData } from './ForgeData'
import type { ForgeMan } from './ForgeMan'
import { ForgeParts } from './ForgeParts'
import { ForgeRecordMan } from './ForgeRecordMan'
import { ForgeSynthesisMan } from './ForgeSynthesisMan'

/** Three pieces of equipment become one of the next tier. */
export class ForgeEquipPage {
  private parts: ForgeParts
  /** How many the player wants. */
  private num = 1
  readonly taps = {
    zbBtnForge: () => this.forge(),
    // Tabs count from 0, parts from 1.
    zbBtnOneKey: () => ForgeSynthesisMan.getIns().openOneKey(this.man.uiView.zbTabType.selectedIndex + 1),
    zbBtnRecord: () => ForgeRecordMan.getIns().openUI(),
  }

  constructor(private readonly man: ForgeMan) {
    const { zbTabType, zbList, zbWuQiRed, zbYiFuRed, zbTouKuiRed, zbXieZiRed, zbMoneyIcon } = man.uiView
    this.parts = new ForgeParts(zbTabType, zbList, [zbWuQiRed, zbYiFuRed, zbTouKuiRed, zbXieZiRed], 0, () => this.begin())
    GridFactory.addWealthGrid(WealthType.M0, zbMoneyIcon)
  }

  open(): void {
    this.parts.open()
  }

  draw(): void {
    const { zbGridCell0, zbGridCell1, zbNumChoose } = this.man.uiView,
      { product } = this.parts
    this.parts.draw()
    // Without a product there is no source to look up; the grids and the chooser stay as they are.
    if (!product) return
    GridFactory.addItemGrid({ type: ItemType.EQUIP, tid: ForgeData.getSource(product)!.id }, zbGridCell0)
    GridFactory.addItemGrid({ type: ItemType.EQUIP, tid: product.id }, zbGridCell1)
    zbNumChoose.dataSource = { maxNum: ForgeData.getMost(product), nowNum: this.num, caller: this, callBack: this.showCount }
  }

  private begin() {
    // A count chosen for another product may be more than this one allows, so it starts at 1
    // again.
    this.num = 1
    Screens.drawLater(this.man)
  }

  private showCount() {
    const { zbNumChoose, zbProgBar, zbMoneyNum } = this.man.uiView,
      product = this.parts.product!,
      owned = this.man.owned(ForgeData.getSource(product)!.id)
    // The chooser's number is copied back first, because both the next `draw` and `forge` read
    // `num`.
    this.num = zbNumChoose.nowNum
    // what one takes shows even where there is too little for it
    const wanted = Math.max(1, this.num)
    zbProgBar.dataSource = ProgBarBox.getProgBarData(owned, wanted * FORGE_PIECES)
    zbMoneyNum.text = StrUtil.num2Str(wanted * product.makeM0)
  }

  /** The server says what is short. */
  private forge() {
    const { product } = this.parts
    // A count of 0 is sent as 1, in line with the cost on show.
    if (product) this.man.sendAlone(ForgeMsg.FORGE_EQU, { tid: product.id, num: Math.max(1, this.num) })
  }
}
