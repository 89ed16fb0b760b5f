import { PopupMan, type ScreenName, type Taps, type ViewOf } from '../../frame/PopupMan'
import { QualityType } from '../../frame/def/QualityType'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Item, TplQuery } from '../../frame/util/TplQuery'
import type { countPopup } from '../../ui/pieces'
import { GridFactory } from './grid/GridFactory'

/** The colour of descriptions on the paper of these popups. */
const DESCRIPTION = 2461

/** The base of popups made with `countPopup()`, which ask how many of an item something shall happen to. */
export abstract class CountMan<S extends ScreenName> extends PopupMan<S> {
  /** For subclasses: does it to so many, one at least. */
  protected abstract use(num: number): void
  /** For subclasses: says what so many would bring. */
  protected showGain(_num: number): void {}

  /** Opens with the item and its description, for up to `most`. */
  protected ask(item: Item, most: number, chosen = most): void {
    if (!item.baseTpl) TplQuery.queryItem(item)
    this.openUI()
    const { boxCtn, labName, labDesc, subAdd } = this.fields
    GridFactory.addItemGrid({ ...item, num: 0 }, boxCtn).mouseEnabled = false
    const { name = '', quality = 0, desc = '' } = (item.baseTpl ?? {}) as { name?: string; quality?: number; desc?: string }
    labName.apply({ text: name, color: QualityType.toColor(quality) })
    labDesc.innerHTML = StrUtil.str2Html(desc, DESCRIPTION)
    subAdd.dataSource = { maxNum: most, nowNum: chosen, caller: this, callBack: this.showCount }
  }

  protected override taps(): Taps<S> {
    return { btnSure: () => this.confirm(), btnCancel: () => this.closeUI() } as unknown as Taps<S>
  }

  private confirm() {
    const { nowNum } = this.fields.subAdd
    if (nowNum) this.use(nowNum)
    this.closeUI()
  }

  private showCount() {
    const { labNum, subAdd } = this.fields
    labNum.text = subAdd.nowNum
    this.showGain(subAdd.nowNum)
  }

  private get fields() {
    return this._ui as unknown as ViewOf<ReturnType<typeof countPopup>>
  }
}
