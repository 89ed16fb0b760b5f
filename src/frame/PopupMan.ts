import { clock } from '../engine'
import { BaseMan, type ScreenName } from './BaseMan'
import { LogicModule } from './LogicModule'
import type { Placement } from './Screens'

export type { Hears, ScreenName, ScreenView, Taps, ViewOf } from './BaseMan'

/** The base of everybody who drives a popup. It grows over what is open, and a tap beside it closes it. */
export abstract class PopupMan<S extends ScreenName = never> extends BaseMan<S> {
  override placement: Placement = 'popup'
  override level = 1
  override cover = 1
  override grows = true

  /** What the player has chosen stays with him when the lost connection has dropped it. */
  override closeUI(): void {
    if (LogicModule.droppedAt !== clock.now) super.closeUI()
  }
}
