import { PopupMan, type ScreenName, type Taps } from '../../frame/PopupMan'
import { Managers } from '../Managers'

/** The base of popups that belong to an event: they open and close with it. */
export abstract class EventPopMan<S extends ScreenName> extends PopupMan<S> {
  protected abstract get event(): { actOpen: boolean }
  /** Shows what the event's record says, while there is one. */
  protected abstract fill(): void

  override draw() {
    if (this.event.actOpen) this.fill()
    else this.closeUI()
  }

  override checkOpen(): boolean {
    const { actOpen } = this.event
    if (!actOpen) Managers.noticeMan.showNotice('活动已结束')
    return actOpen
  }

  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }
}
