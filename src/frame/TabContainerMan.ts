import type { Callback, Sprite, Tab } from '../engine'
import { BaseMan, type ScreenName } from './BaseMan'

/** What a hub and its pages know of each other. */
export interface Hub {
  openPage(page: Page): void
}
export interface Page {
  hub?: Hub
  tabVisibleCheck(): boolean
  tabSelectCheck(): boolean
  showIn(container: Sprite): void
  closeUI(): void
}

/** Drives a screen of tabs, each of which shows the screen of another manager. */
export abstract class TabContainerMan<S extends ScreenName = never> extends BaseMan<S> implements Hub {
  private pages: Page[] = []
  private shown?: Page
  /** Where the layout has put the tabs. */
  private places?: { x: number; y: number }[]

  constructor(uiClass?: S) {
    super(uiClass)
    this.regSubMans()
  }

  /** The tab bar of the layout. */
  protected abstract get tabMain(): Tab & { checkHandler?: Callback<[index: number]> | null }
  /** The box in which the chosen page shows. */
  protected abstract get ctnSub(): Sprite
  /** Calls `regSubMan` once for each page; runs while the hub is built. */
  protected abstract regSubMans(): void

  /** Both numbers are the page's tab. */
  protected regSubMan(page: Page, index: number, _tab = index): void {
    this.pages[index] = page
    page.hub = this
  }

  override createUI(): void {
    if (this._ui) return
    super.createUI()
    this.tabMain.checkHandler = index => this.tabSelectCheck(index)
    this.tabMain.selectHandler = index => this.select(index)
  }

  /** Opens on the tab that was chosen last, or else on the first that may be seen. */
  override openUI(): void {
    super.openUI()
    if (!this.isOpen) return
    this.showTabs()
    const last = this.tabMain.selectedIndex
    this.choose(this.pages[last]?.tabVisibleCheck() ? last : this.pages.findIndex(page => page?.tabVisibleCheck()))
  }

  override closeUI(): void {
    super.closeUI()
    if (!this.isOpen) this.leave()
  }

  /** Opens on the tab of a page. */
  openPage(page: Page): void {
    super.openUI()
    if (!this.isOpen) return
    this.showTabs()
    this.choose(this.pages.indexOf(page))
  }

  tabSelectCheck(index: number): boolean {
    return this.pages[index]?.tabSelectCheck() ?? true
  }

  /** Selects a tab anew, so that its page opens even when it was selected before. */
  private choose(index: number) {
    this.tabMain.selectedIndex = -1
    this.tabMain.selectedIndex = index
  }

  private select(index: number) {
    if (index < 0) return
    this.leave()
    this.shown = this.pages[index]
    this.shown?.showIn(this.ctnSub)
  }

  private leave() {
    this.shown?.closeUI()
    this.shown = undefined
  }

  /** Hides the tabs of closed pages, and those without a page, and moves the others together. */
  private showTabs() {
    const tabs = this.tabMain.children.filter(({ name }) => name.startsWith('item'))
    const places = (this.places ??= tabs.map(({ x, y }) => ({ x, y })))
    let next = 0
    for (const tab of tabs) {
      tab.visible = !!this.pages[Number(tab.name.slice(4))]?.tabVisibleCheck()
      if (tab.visible) tab.pos(places[next].x, places[next++].y)
    }
  }
}
