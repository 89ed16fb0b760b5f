/*
 * Previews what dissolving a number of fragments of one kind yields, and sends the request on
 * confirmation. `show` stores kind and number, `draw` limits the number to what is owned, and
 * `confirm` sends that same limited number.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { SacrificeMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'

/** Shows what a number of fragments brings, before they are dissolved. */
export class SacrificeFrag extends PopupMan<'SacrificeFrag'> {
  static readonly getIns = single(() => new SacrificeFrag('SacrificeFrag'))
  private tid = 0
  private num = 0

  show(tid: number, num: number): void {
    Object.assign(this, { tid, num })
    this.openUI()
  }

  override draw() {
    // The limited number is written back, so that preview and request agree: with 10 asked for and
    // 7 left, both use 7. With none left the popup closes.
    const { tid } = this,
      num = (this.num = Math.min(this.num, this.data.bag.fragment.getNum(tid)))
    if (!num) return this.closeUI()
    const { htmlDesc, listItem } = this._ui,
      { name = '', quality = 0 } = TplMan.getTplInfo(TplName.PROP, tid) ?? {},
      count = StrUtil.getHtmlByColor(num, ColorDef.NORMAL_GREEN),
      fragment = StrUtil.getHtmlByColor(`【${name}】`, QualityType.toColor(quality)),
      gifts = ItemUtil.splitStr2Arr(TplMan.getTplInfo(TplName.FRAGMENT, tid)?.sacrificeItem)
    htmlDesc.innerHTML = `本次分解${count}个${fragment}可获得以下资源：`
    // The table lists what a single fragment gives, so a gift of 5 becomes 60 for 12 fragments.
    listItem.array = gifts.map(gift => ({ ...gift, num: gift.num * num }))
  }

  protected override initUI() {
    this._ui.htmlDesc.apply({ color: ColorDef.NORMAL_BASE, bold: true })
  }

  protected override taps(): Taps<'SacrificeFrag'> {
    return { btnSure: () => this.confirm(), btnCancel: () => this.closeUI() }
  }

  private confirm() {
    // Stays open when `sendAlone` returns false.
    if (this.sendAlone(SacrificeMsg.FRAG_SACRIFICE_REQ, { id: this.tid, num: this.num })) this.closeUI()
  }
}
