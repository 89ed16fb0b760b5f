import { type Callback, Panel, type Sprite, type Tab } from '../engine'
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

/** So much of its neighbours shows beside the chosen tab. */
const PEEP = 50

/** Drives a screen of tabs, each of which shows the screen of another manager. Tabs come and go with their pages; without any there is nothing to open. */
export abstract class TabContainerMan<S extends ScreenName = never> extends BaseMan<S> implements Hub {
  readonly pages: Page[] = []
  private shown?: Page
  /** The page to open on. */
  private wanted?: Page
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

  override checkOpen(): boolean {
    return !!this.firstPage
  }

  /** Opens on the tab that was chosen last, or else on the first that may be seen. */
  override openUI(): void {
    const last = this._ui && this.pages[this.tabMain.selectedIndex]
    this.openPage(last?.tabVisibleCheck() ? last : this.firstPage)
  }

  override closeUI(): void {
    super.closeUI()
    if (!this.isOpen) this.leave()
  }

  /** Opens on the tab of a page. */
  openPage(page?: Page): void {
    this.wanted = page
    super.openUI()
    this.wanted = undefined
  }

  /** Lets the tabs follow the news: a page that has closed gives way to the first open one. */
  override draw(): void {
    const { wanted, shown } = this,
      page = wanted ?? (shown?.tabVisibleCheck() ? shown : this.firstPage)
    this.wanted = undefined
    if (this.showTabs()) this.reveal()
    if (!page) this.closeUI()
    else if (wanted || page !== shown) this.tabMain.turnTo(this.pages.indexOf(page))
  }

  tabSelectCheck(index: number): boolean {
    return this.pages[index]?.tabSelectCheck() ?? true
  }

  private select(index: number) {
    this.leave()
    this.reveal()
    this.shown = this.pages[index]
    this.shown?.showIn(this.ctnSub)
  }

  private leave() {
    this.shown?.closeUI()
    this.shown = undefined
  }

  private get firstPage(): Page | undefined {
    return this.pages.find(page => page?.tabVisibleCheck())
  }

  /** Hides the tabs of closed pages, and those without a page, and moves the others together. Answers whether any has come or gone. */
  private showTabs(): boolean {
    const { tabMain } = this,
      tabs = tabMain.children.filter(({ name }) => name.startsWith('item')),
      places = (this.places ??= tabs.map(({ x, y }) => ({ x, y }))),
      before = tabs.map(tab => tab.visible)
    let next = 0
    for (const tab of tabs) {
      tab.visible = !!this.pages[Number(tab.name.slice(4))]?.tabVisibleCheck()
      if (tab.visible) tab.pos(places[next].x, places[next++].y)
    }
    const last = tabs.findLast(tab => tab.visible)
    if (last) tabMain.width = last.x + last.width + places[0].x
    return tabs.some((tab, i) => tab.visible !== before[i])
  }

  /** Brings the chosen tab into sight, where the bar lies in a strip that scrolls. */
  private reveal() {
    const { tabMain } = this,
      { parent: strip } = tabMain,
      tab = tabMain.getChildByName(`item${tabMain.selectedIndex}`)
    if (!(strip instanceof Panel) || !tab) return
    const { scroller, width } = strip,
      least = tab.x + tab.width + PEEP - width
    strip.refresh()
    scroller.tweenTo(Math.min(tab.x - PEEP, Math.max(least, scroller.value)))
  }
}
