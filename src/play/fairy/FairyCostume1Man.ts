/*
 * Lets the player pick a number of fragments, from 1 up to all he owns, shows what they give back
 * and sends the request. The counting is left to CountMan; this class supplies the gain and the
 * final step.
 */
import type { Taps } from '../../frame/BaseMan'
import type { FairyFrag } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { HeroMsg } from '../../protocol'
import { CountMan } from '../common/CountMan'
import { ExplainTipsMan } from '../common/ExplainTipsMan'

/** Asks how many fragments of a fairy to decompose. */
export class FairyCostume1Man extends CountMan<'FairyCostume1'> {
  static readonly getIns = single(() => new FairyCostume1Man('FairyCostume1'))
  private fragment!: FairyFrag

  show(fragment: FairyFrag): void {
    // Set before ask, since showGain and use both read it.
    this.fragment = fragment
    this.ask(fragment, fragment.num, 1)
    this._ui.labDesc.innerHTML = `(拥有${fragment.num}个)`
  }

  protected override taps(): Taps<'FairyCostume1'> {
    return { ...super.taps(), btnTip: () => ExplainTipsMan.showById(185) }
  }

  protected override showGain(count: number) {
    // Copies each item with its number multiplied: 5 apiece for 3 fragments shows 15.
    this._ui.backList.array = ItemUtil.splitStr2Arr(this.fragment.baseTpl.back).map(item => ({ ...item, num: item.num * count }))
  }

  protected override use(num: number) {
    this.sendMsg(HeroMsg.FAIRYFARG_DECOMPOSE_REQ, { fairyFragIdHex: this.fragment._idHex, num })
  }
}
