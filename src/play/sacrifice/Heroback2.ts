/*
 * Lets the player pick one hero within a range of stars and hands its id to a callback. `show`
 * stores the range, the preselected id and the callback before opening, and `draw` rebuilds the
 * entries from the bag with them. Taps on heroes come back through `HeroChoice` and update the
 * stored id, so the choice is still marked after a redraw.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { type Choice, HeroChoice } from '../hero/HeroChoice'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'

/** Chooses a hero that falls back. */
export class Heroback2 extends PopupMan<'Heroback2'> {
  static readonly getIns = single(() => new Heroback2('Heroback2'))
  private choice!: HeroChoice
  private _idHex?: string
  /**
   * Both ends of the range are included: 10 and 15 admit heroes of exactly 10 and of exactly 15
   * stars.
   */
  private min = 0
  private max = 0
  private _callBack?: ((idHex: string) => void) | null

  show(idHex: string, minStar: number, maxStar = 15, callBack: ((idHex: string) => void) | null = null): void {
    Object.assign(this, { _idHex: idHex, min: minStar, max: maxStar, _callBack: callBack })
    this.openUI()
    // The instance is reused, so the camp picked on an earlier opening has to be reset.
    this._ui.list0Camp.selectedIndex = 0
    this.showChosen()
  }

  override draw() {
    const { list0Hero, list0Camp, noAnythingBox } = this._ui,
      inRange = this.data.bag.hero.list.filter(({ baseTpl: { star } }) => star >= this.min && star <= this.max),
      entries = HeroUtil.sort(inRange).map(
        (heroData): Choice => ({ heroData, selected: heroData.idHex === this._idHex, lock: HeroUtil.checkLock(heroData) ? 1 : 0 }),
      )
    // At most one hero can be chosen. The visibility below is read from the list's array, so it
    // must come after this call.
    this.choice.show(entries, 1, list0Camp.selectedIndex)
    list0Hero.visible = list0Hero.array!.length > 0
    noAnythingBox.visible = !list0Hero.visible
  }

  protected override initUI() {
    const { list0Hero, list0Camp } = this._ui
    // With nobody chosen the id becomes undefined, and `confirm` then refuses.
    this.choice = new HeroChoice(list0Hero, { changed: () => (this._idHex = this.choice.chosen[0]?.heroData?.idHex) })
    list0Camp.array = [0, 1, 2, 3, 4, 5]
    list0Camp.selectedIndex = 0
    list0Camp.selectHandler = () => {
      Screens.draw(this)
      this.showChosen()
    }
  }

  protected override taps(): Taps<'Heroback2'> {
    return { btnSure: () => this.confirm() }
  }

  /** Scrolls to the chosen hero, or to the first one. */
  private showChosen() {
    const { list0Hero } = this._ui
    // `findIndex` gives -1 when the chosen hero is not in the list, which becomes 0, the first
    // row.
    list0Hero.scrollTo(
      Math.max(
        0,
        list0Hero.array!.findIndex(choice => choice?.selected),
      ),
    )
  }

  private confirm() {
    const { _idHex } = this
    if (!_idHex) return void Managers.noticeMan.showNotice('请选择一个英雄')
    // The popup closes before the callback runs, so the caller redraws with it already gone.
    this.closeUI()
    this._callBack?.(_idHex)
  }
}
