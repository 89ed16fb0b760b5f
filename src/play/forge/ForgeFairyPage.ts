/*
 * Lists the fairies that can be made of fragments, shows the cost of the chosen one and sends the
 * request for it. Opening or a tap on the list goes through `choose`, which only keeps the row and
 * asks for a later redraw; `draw` then fills everything from that row. The list is built anew on
 * each read, so its order follows what the player owns.
 */
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { HeroMsg, ItemType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { FairyUtil } from '../fairy/FairyUtil'
import { ForgeFairyRecordMan } from './ForgeFairyRecordMan'
import type { ForgeMan } from './ForgeMan'

const RULES = 205

/** A fairy comes out of its fragments. */
export class ForgeFairyPage {
  private fairy?: Row<'FAIRY'>
  readonly taps = {
    xqBtnForge: () => this.fairy && this.man.sendAlone(HeroMsg.FAIRY_FORGE_REQ, { tid: this.fairy.id }),
    xqBtnRecord: () => ForgeFairyRecordMan.getIns().openUI(),
    xqBtnTip: () => ExplainTipsMan.showById(RULES),
  }

  constructor(private readonly man: ForgeMan) {
    man.uiView.xqForgeList.clickHandler = ({ row }) => this.choose(row)
  }

  open(): void {
    this.man.uiView.xqForgeList.scrollTo(0)
    // With an empty list this chooses nothing, and the forge button then sends nothing.
    this.choose(this.fairies[0]?.row)
  }

  draw(): void {
    const { xqForgeList, xqTarGrid, xqCostList, xqMoneyBox } = this.man.uiView,
      { fairies, fairy } = this
    xqForgeList.array = fairies
    // Rows are compared by identity, so the mark follows the fairy when the order changes; without
    // a choice the index is -1.
    xqForgeList.selectedIndex = fairies.findIndex(({ row }) => row === fairy)
    if (!fairy) return
    GridFactory.addItemGrid({ type: ItemType.FAIRY, tid: fairy.id }, xqTarGrid)
    xqCostList.array = ItemUtil.splitStr2Arr(fairy.make)
    // Money is optional: an empty `make1` leaves `money` undefined and hides the box.
    const [money] = ItemUtil.splitStr2Arr(fairy.make1)
    xqMoneyBox.visible = !!money
    if (money) xqMoneyBox.dataSource = MoneyCellData.getTypeData(money, true)
  }

  /** Those that can be made come first. */
  private get fairies() {
    // Rows without fragments are left out, and ids decide among equals: with only 7 ready, 2, 5
    // and 7 come as 7, 2, 5.
    return (TplMan.getTplInfo(TplName.FAIRY) ?? [])
      .filter(({ make }) => ItemUtil.splitStr2Arr(make).length)
      .map(row => ({ row, isReady: FairyUtil.getFragOk(row.id) }))
      .sort((a, b) => Number(b.isReady) - Number(a.isReady) || a.row.id - b.row.id)
  }

  private choose(fairy?: Row<'FAIRY'>) {
    this.fairy = fairy
    Screens.drawLater(this.man)
  }
}
