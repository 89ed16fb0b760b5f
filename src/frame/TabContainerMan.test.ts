/*
 * Drives a hub of four pages through opening, switching and closing, on a small layout built here.
 * The hub places its tabs by what each page's `shows` says, and the tests read back which pages
 * are open, where the tabs stand and how far the strip has scrolled. Both tests share the pages
 * and the hub's view, so each new `Hub` takes the pages over from the one before.
 */
import { expect, test } from 'vitest'
import { button, box, clock, panel, type Sprite, tab, view } from '../engine'
import { StageConfig } from '../boot/StageConfig'
import { ui } from '../ui'
import type { ManTab } from '../uiScript/ManTab'
import { TabContainerMan } from './TabContainerMan'
import { TabPageMan } from './TabPageMan'

const item = (i: number) => button({ name: `item${i}`, x: i * 100, width: 100, height: 50 })
const hub = view({ width: 400, height: 400 }, [
  panel({ width: 250, height: 50, hScrollBarSkin: ' ' }, [tab({ var: 'tabMain', runtime: 'uiScript/ManTab' }, [0, 1, 2, 3, 4].map(item))]),
  box({ var: 'ctnSub', width: 400, height: 300 }),
])
// Names that `ui` lacks fall through to this prototype: `hubUI` gives the layout above, any other
// name a new empty view.
Object.setPrototypeOf(ui, new Proxy({}, { get: (_, name) => (name === 'hubUI' ? hub : view({ width: 400, height: 300 })) }))
StageConfig.init()

const news: string[] = []
class Page extends TabPageMan<never> {
  shows = true
  protected override taps = () => ({})
  protected override afterOpen = () => void news.push(`+${this.uiClass}`)
  protected override afterClose = () => void news.push(`-${this.uiClass}`)
  override tabVisibleCheck = () => this.shows
}
const pages = ['sign', 'fund', 'card', 'share'].map(name => new Page(name as never))
class Hub extends TabContainerMan<never> {
  protected override taps = () => ({})
  get view() {
    return this._ui as unknown as { tabMain: ManTab; ctnSub: ManTab }
  }
  override get tabMain() {
    return this.view.tabMain
  }
  override get ctnSub() {
    return this.view.ctnSub
  }
  /**
   * Runs inside the base constructor, before fields of this class would be set, so the pages come
   * from the module.
   */
  protected override regSubMans() {
    for (const [i, page] of pages.entries()) this.regSubMan(page, i, i)
  }
}

test('one page shows at a time, the hub opens for it, and both close together', () => {
  const hub = new Hub('hub' as never),
    open = () => pages.filter(p => p.isOpen).map(p => p.uiClass)
  pages[0].shows = false
  hub.openUI()
  // Without the first page, items 1 to 3 move up to 0, 100 and 200; item 4 has no page and stays
  // hidden.
  expect([open(), hub.tabMain.children.map(c => c.visible && c.x)]).toEqual([['fund'], [false, 0, 100, 200, false]])
  pages[3].openUI()
  hub.tabMain.selectedIndex = 2
  hub.closeUI()
  expect(open()).toEqual([])
  pages[0].shows = true
  pages[3].openUI()
  expect([hub.isOpen, open(), hub.tabMain.selectedIndex, hub.tabMain.children.map(c => c.visible && c.x)]).toEqual([
    true,
    ['share'],
    3,
    [0, 100, 200, 300, false],
  ])
  hub.closeUI()
  // The bar still has index 3 selected and that page may be seen, so it comes back instead of the
  // first.
  hub.openUI()
  expect(open()).toEqual(['share'])
  expect(news).toEqual(['+fund', '-fund', '+share', '-share', '+card', '-card', '+share', '-share', '+share'])
})

test('tabs follow the news: a page that closes gives way to the first open one, and the last one closes the hub', () => {
  const hub = new Hub('hub' as never),
    strip = () => hub.tabMain.parent as Sprite,
    state = () => [
      pages
        .filter(p => p.isOpen)
        .map(p => p.uiClass)
        .join(),
      hub.isOpen,
      hub.tabMain.width,
    ]
  pages[3].openUI()
  // The scroll is a tween, so the clock must run. It aims at min(250, max(300 + 100 + 50 - 250,
  // 0)) = 200, but a bar of 400 in a strip of 250 ends at 150.
  clock.step(500)
  // the chosen tab has come into sight
  expect([state(), strip().scroller!.value]).toEqual([['share', true, 400], 150])
  pages[3].shows = false
  hub.draw()
  clock.step(500)
  expect([state(), strip().scroller!.value]).toEqual([['sign', true, 300], 0])
  for (const page of pages) page.shows = false
  hub.draw()
  // With no tab left to measure, the bar keeps its last width.
  expect(state()).toEqual(['', false, 300])
  hub.openUI()
  expect(hub.isOpen).toBe(false)
})
