/*
 * Shows a fairy with what its decomposition gives back, and sends the request when the player
 * agrees. The page is filled once in show, after openUI, while draw merely checks that the fairy
 * is still in the bag. A fairy whose star reaches the global threshold counts as precious, which
 * brings a warning and a delayed button.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { Fairy } from '../../frame/data/Bag'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { HeroMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { holdBack } from '../common/holdBack'
import { FairyUtil } from './FairyUtil'

/** For how many seconds the button rests before it decomposes a precious fairy. */
const REST = 3

/** Asks whether to decompose a fairy. */
export class FairyCostume2Man extends PopupMan<'FairyCostume2'> {
  static readonly getIns = single(() => new FairyCostume2Man('FairyCostume2'))
  private fairy!: Fairy

  show(fairy: Fairy): void {
    this.fairy = fairy
    this.openUI()
    const { boxCtn, labName, labDesc, backList, resolveTip, btnSure } = this._ui,
      { name, quality, level, back } = fairy.baseTpl,
      owner = FairyUtil.getFairyHero(fairy),
      isPrecious = level >= TplMan.getGlobalValue(GlobalId.FAIRY_PRECIOUS)
    GridFactory.addItemGrid(fairy, boxCtn).mouseEnabled = false
    labName.apply({ text: name, color: QualityType.toColor(quality) })
    // A fairy tied to a hero names him; one without an owner is labelled as fit for general use.
    labDesc.text = owner ? `(${owner.name}专属仙器)` : '(通用型仙器)'
    backList.array = ItemUtil.splitStr2Arr(back)
    resolveTip.apply({ visible: isPrecious, text: `（被分解的是${level}星仙器，价值较高，请慎重分解）` })
    // A precious fairy holds the button for 3 seconds, others for 0.
    holdBack(btnSure, '分解', isPrecious ? REST : 0)
  }

  /** One that is gone closes. */
  override draw() {
    // Looked up by id on each draw, so a fairy that has left the bag can't be decomposed from a
    // stale page.
    if (!this.data.bag.fairy.getItem(this.fairy._idHex)) this.closeUI()
  }

  protected override taps(): Taps<'FairyCostume2'> {
    return {
      btnSure: () => {
        this.sendMsg(HeroMsg.FAIRY_DECOMPOSE_REQ, { fairyIdHex: this.fairy._idHex })
        // Closes without waiting for the answer, so the button can't send the same fairy twice.
        this.closeUI()
      },
      btnCancel: () => this.closeUI(),
      btnTip: () => ExplainTipsMan.showById(185),
    }
  }
}
