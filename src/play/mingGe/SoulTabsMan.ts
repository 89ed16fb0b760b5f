import { PopupMan, type ScreenView } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'

/** The base of popups that show souls, or what comes with them, by the four qualities. */
export abstract class SoulTabsMan<S extends 'DestinyPrayRwd' | 'DestinyShop' | 'DestinyTuJ', Entry> extends PopupMan<S> {
  /** Which tab shows first. */
  protected first = 0

  protected abstract entriesOf(quality: number): Entry[]

  protected override initUI() {
    this.tabs.tabType.selectHandler = () => {
      this.tabs.listCell.scrollTo(0)
      Screens.drawLater(this)
    }
  }

  protected override afterOpen() {
    this.tabs.tabType.selectedIndex = this.first
  }

  override draw() {
    this.tabs.listCell.array = this.entriesOf(this.tabs.tabType.selectedIndex + 1) as never
  }

  /** All three layouts have these. */
  private get tabs() {
    return this._ui as unknown as Pick<ScreenView<'DestinyTuJ'>, 'tabType' | 'listCell'>
  }
}
