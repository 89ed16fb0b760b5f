/*
 * Shows the player's tree and sends what the player does with it to the server. A reply is only
 * put into BodhiTreeStore; drawing, the red dot and picking then read the state derived there, so
 * nothing about the tree is kept in this class. The number of marks reached decides which box of
 * fruit shows, and the moments in the state decide what is ripe, free or still counted down.
 */
import type { Label, Sprite } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { BodhiTreeMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { BodhiTreeStore, FULL } from './BodhiTreeStore'

const RULES = 903
/** So many levels look the same, and how large their trees are beside the last one. */
const LEVELS = 5,
  SIZES = [0.67, 0.78, 0.89, 1]

/** A tree that is watered to bear more fruit, and fertilised to bear better fruit. */
export class BodhiTreeMan extends BaseMan<'BodhiTree'> {
  constructor() {
    super('BodhiTree')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.BODHI_TREE)
  }

  /**
   * The reply replaces the whole record, so fields that it leaves out fall back to the defaults of
   * the store.
   */
  protected override hears(): Hears {
    return { [BodhiTreeMsg.DATA_REC]: ({ data }) => (BodhiTreeStore._bodhiTreeData = data) }
  }

  /**
   * The fruits of all four boxes share one handler, because a tap on any of them picks the whole
   * harvest.
   */
  protected override taps(): Taps<'BodhiTree'> {
    const { fruits } = this
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnWater: () => this.sendAlone(BodhiTreeMsg.WATER_REQ),
      btnFertilize: () => this.sendAlone(BodhiTreeMsg.FERTILIZE_REQ),
      ...Object.fromEntries(fruits.flat().map(fruit => [fruit, () => this.pick()])),
    }
  }

  /**
   * The look climbs by one every five levels and stops at the last size: level 17 gives ceil(17 /
   * 5) = 4, so tree4 at full scale, while level 1 gives tree1 at 0.67. The level needs a row in
   * the table, since the costs are read from it unchecked.
   */
  override draw() {
    const { _ui: ui } = this,
      tree = BodhiTreeStore.state,
      look = Math.min(SIZES.length, Math.ceil(tree.level / LEVELS)),
      { waterCost, fertilizeCost } = TplMan.getTplInfo(TplName.BODHITREE_BASE, tree.level)!
    ui.treeImg.skin = `common/tree${look}.png`
    ui.fruitsBox.scale(SIZES[look - 1])
    this.drawFruit()
    ui.treeLvLab.text = `LV${tree.level}`
    ui.treeLvBox.visible = !tree.isTop
    ui.treeMaxLvTip.visible = ui.fertilizeMaxTip.visible = tree.isTop
    ui.progBar.value = tree.grow / FULL
    ui.progLab.text = tree.grow
    showLeft(ui.fruitCdTimeBox, ui.fruitCdTimeLab, tree.ripeTime)
    ui.fruitOkTip.visible = tree.isRipe

    ui.btnWater.gray = tree.isFull
    ui.btnFertilize.gray = tree.isTop
    ui.dotWater.visible = ui.waterFreeTip.visible = tree.freeWater
    ui.dotFertilize.visible = ui.fertilizeFreeTip.visible = tree.freeFertilizer
    ui.waterMoneyBox.visible = !tree.freeWater
    ui.fertilizeMoneyBox.visible = !tree.freeFertilizer && !tree.isTop
    ui.waterMoneyBox.dataSource = MoneyCellData.getStrTypeData(waterCost, true)
    if (!tree.isTop) ui.fertilizeMoneyBox.dataSource = MoneyCellData.getStrTypeData(fertilizeCost, true)
    showLeft(ui.waterFreeCdTimeBox, ui.waterFreeCdTime, tree.waterTime)
    // A tree at its top level passes 0, a moment long past, which hides the countdown.
    showLeft(ui.fertilizeFreeCdTimeBox, ui.fertilizeFreeCdTime, tree.isTop ? 0 : tree.fertilizeTime)
    holdChanged(tree.freeWater ? '' : waterCost, ui.btnWater)
    holdChanged(tree.freeFertilizer ? '' : fertilizeCost, ui.btnFertilize)
  }

  /**
   * The dot is lit while the function is open and something is ripe or free. Since that changes
   * with time alone, the next look is set for the earliest moment still ahead; with none ahead the
   * minimum is Infinity.
   */
  protected override tell() {
    const { isRipe, freeWater, freeFertilizer, ripeTime, waterTime, fertilizeTime } = BodhiTreeStore.state,
      isOpen = Managers.funcMan.checkFuncOpen(FuncId.BODHI_TREE, false),
      next = [ripeTime, waterTime, fertilizeTime].filter(moment => moment > this.data.serverTime)
    RedDotMan.setDot(DotId.BODHITREE_ENTER, this, isOpen && (isRipe || freeWater || freeFertilizer))
    this.lookAgainAt(Math.min(...next))
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
  }

  /** One box shows, with as many fruits as the tree bears. */
  private drawFruit() {
    const { marks, isRipe } = BodhiTreeStore.state,
      { fruitBox0, fruitBox1, fruitBox2, fruitBox3 } = this._ui
    // The marks serve as index for the boxes and for the rows of fruits, so they must stay between
    // 0 and 3: growth of 140 gives 1 and shows fruitBox1.
    for (const [i, box] of [fruitBox0, fruitBox1, fruitBox2, fruitBox3].entries()) box.visible = i === marks
    for (const fruit of this.fruits[marks]) this._ui[fruit].skin = `img/Tree/Fruits${isRipe ? 1 : 2}.png`
  }

  /**
   * Row n holds the n + 1 fruits of box n. The constant type keeps the names exact, so that they
   * can serve as keys of the window.
   */
  private get fruits() {
    return [
      ['fruit0Grid0'],
      ['fruit1Grid0', 'fruit1Grid1'],
      ['fruit2Grid0', 'fruit2Grid1', 'fruit2Grid2'],
      ['fruit3Grid0', 'fruit3Grid1', 'fruit3Grid2', 'fruit3Grid3'],
    ] as const
  }

  private pick() {
    const { isRipe, ripeTime } = BodhiTreeStore.state
    if (isRipe) this.sendMsg(BodhiTreeMsg.FRUIT_PRIZE_REQ)
    else Managers.noticeMan.showNotice(`${TimeUtil.getLeftStr(ripeTime - this.data.serverTime)}后可摘取`)
  }
}

/** Only a moment to come is counted down to. */
function showLeft(box: Sprite, label: Label, moment: number) {
  // Infinity stands for a moment the server hasn't told, and would make no sense as a countdown.
  box.visible = moment > TimeUtil.getTimeStamp() && moment < Infinity
  if (box.visible) CdTimer.showLeft(label, moment)
}
