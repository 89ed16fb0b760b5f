import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { Prop } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { BagITuseMan } from './BagITuseMan'
import { BagPropTipsMan } from './BagPropTipsMan'
import type { Choice } from './OptionalGiftCell'

/** Lets the player choose what he gets out of a gift pack. */
export class OptionalGiftMan extends PopupMan<'OptionalGift'> {
  static readonly getIns = single(() => new OptionalGiftMan('OptionalGift'))
  private prop!: Prop
  private choices: Choice[] = []
  /** How many different ones he gets. */
  private maxNum = 0

  /** A prop that the tables know no rewards of opens nothing. */
  show(prop: Prop): void {
    const pack = TplMan.getTplInfo(TplName.GIFT_PACK, prop.tid)
    if (!pack) return
    const selectFun = (index: number, selected: boolean) => this.select(index, selected)
    this.prop = prop
    this.maxNum = pack.num
    this.choices = ItemUtil.splitStr2Arr(pack.rwd).map((item, index) => ({ index, item, select: false, selectFun }))
    this.openUI()
    this._ui.listCell.scrollTo(0)
  }

  override draw() {
    const { listCell, labDesc } = this._ui,
      { maxNum } = this
    listCell.array = this.choices
    labDesc.text = `请从以上奖励中选择${maxNum}种(${this.chosen.length}/${maxNum})`
  }

  protected override taps(): Taps<'OptionalGift'> {
    return { btnSure: () => this.confirm() }
  }

  private get chosen(): number[] {
    return this.choices.filter(({ select }) => select).map(({ index }) => index)
  }

  private select(index: number, selected: boolean) {
    const isFull = selected && this.chosen.length >= this.maxNum
    // a single choice moves
    if (isFull && this.maxNum === 1) for (const choice of this.choices) choice.select = false
    if (isFull && this.maxNum > 1) return Managers.noticeMan.showNotice(`最多选择${this.maxNum}种奖励`)
    this.choices[index].select = selected
    this.draw()
  }

  private confirm() {
    const { prop, chosen: indexes, maxNum } = this
    if (indexes.length !== maxNum) return Managers.noticeMan.showNotice(`可选择${maxNum}种奖励`)
    if (prop.baseTpl.batchUse && prop.num > 1) BagITuseMan.getIns().show(prop, { indexes })
    else BagPropTipsMan.usePropReq(prop, 1, { indexes })
    this.closeUI()
  }
}
