/*
 * Keeps a chosen kind of fragment and a number to dissolve, and passes both to the `SacrificeFrag`
 * popup. Buttons, typing and redraws all change the number through `setNum`, which keeps field and
 * input in step.
 */
import type { ScreenView } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { SacrificeFrag } from './SacrificeFrag'

/** The page on which fragments are dissolved: one kind, as many as the player says. */
export class SacrificeFragPage {
  /** The chosen fragment. */
  private tid = 0
  private num = 1
  readonly taps = {
    btn1Minus: () => this.isChosen && this.setNum(this.num - 1),
    btn1Plus: () => this.isChosen && this.setNum(this.num + 1),
    // Infinity is cut down to the owned number by `setNum`.
    btn1Max: () => this.isChosen && this.setNum(Number.POSITIVE_INFINITY),
    btn1Sacrifice: () => this.isChosen && this.sacrifice(),
  }

  constructor(private readonly ui: ScreenView<'Sacrifice'>) {
    ui.list1Frag.clickHandler = ({ tid }) => this.choose(tid)
    ui.input1Num.on('input', this, () => this.setNum(Number(ui.input1Num.text)))
  }

  show(): void {
    const { list1Camp, list1Frag, noFragBox, noAnythingBox } = this.ui,
      camp = list1Camp.selectedIndex,
      fragments = GameData.getIns().bag.fragment.list.filter(({ fragTpl }) => !camp || fragTpl.camp === camp)
    list1Frag.array = fragments
    // The selection follows the kind, not the row. If the camp filter hides it, the index is -1
    // and the buttons only show a notice.
    list1Frag.selectedIndex = fragments.findIndex(({ tid }) => tid === this.tid)
    noFragBox.visible = !fragments.length
    noAnythingBox.visible = false
    this.setNum(this.num)
  }

  private choose(tid: number) {
    this.tid = tid
    this.setNum(Number.POSITIVE_INFINITY)
  }

  /** One at least, and no more than the player owns. */
  private setNum(num: number) {
    // Anything that is not a number, or 0, counts as 1, and fractions are cut: 3.7 gives 3. The
    // outer `Math.max` wins, so the result is 1 even when none is owned.
    this.num = Math.max(1, Math.min(Math.floor(num) || 1, this.owned))
    this.ui.input1Num.text = this.num
  }

  private get owned(): number {
    return GameData.getIns().bag.fragment.getNum(this.tid)
  }

  /** Says so where no fragment is. */
  private get isChosen(): boolean {
    const isChosen = this.ui.list1Frag.selectedIndex >= 0
    if (!isChosen) Managers.noticeMan.showNotice('请选择碎片')
    return isChosen
  }

  private sacrifice() {
    const { tid, num, ui } = this
    this.setNum(Number(ui.input1Num.text) || num)
    SacrificeFrag.getIns().show(tid, this.num)
  }
}
