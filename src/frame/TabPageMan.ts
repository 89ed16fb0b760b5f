import type { Sprite } from '../engine'
import { BaseMan, type ScreenName } from './BaseMan'
import type { Hub, Page } from './TabContainerMan'

/** Drives a page of a tab hub. Opened on its own, it brings up its hub with its tab selected. */
export abstract class TabPageMan<S extends ScreenName = never> extends BaseMan<S> implements Page {
  hub?: Hub

  /** Whether its tab is there. */
  tabVisibleCheck(): boolean {
    return true
  }

  /** Whether its tab may be chosen now. */
  tabSelectCheck(): boolean {
    return true
  }

  override openUI(): void {
    if (!this.hub) super.openUI()
    else if (this.checkOpen()) this.hub.openPage(this)
  }

  /** Called by the hub, when the tab is chosen. */
  showIn(container: Sprite): void {
    this.setLayer(0, 0, 0, 0, container)
    super.openUI()
  }
}
