import { PopupMan, type ScreenName, type Taps } from '../../../frame/PopupMan'
import type { Quest } from '../../common/QuestCell'

/** One of the themed events, as its popups know it. */
interface Themed {
  isOpen: boolean
  rewards: Quest[]
  recharges: Quest[]
}

/** A popup over one of the themed events. It shows the record of that, and closes with it. */
export abstract class ThemedPopupMan<S extends ScreenName> extends PopupMan<S> {
  protected event!: Themed

  show(event: Themed): void {
    this.event = event
    this.openUI()
  }

  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  protected override tell() {
    if (this.isOpen && !this.event.isOpen) this.closeUI()
  }
}
