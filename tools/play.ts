import type { Browser, BrowserContext, Page } from 'playwright-core'
import type { workbench as Workbench } from '../src/workbench'

declare global {
  // what the page offers to tools: it exists in the page only
  var workbench: typeof Workbench
}

/** Design pixels; the page is shown at half of them with twice the density. */
const phone = { width: 750, height: 1334 }

/** A phone that shows the client's login screen, since `shownAt` ms. What goes wrong in the page ends up in `faults`; `before` prepares the page. */
export async function openPhone(
  browser: Browser | BrowserContext,
  address: string,
  height = phone.height,
  before?: (page: Page) => Promise<unknown>,
) {
  const page = await browser.newPage({ viewport: { width: phone.width / 2, height: height / 2 }, deviceScaleFactor: 2 })
  const faults: string[] = []
  page.on('pageerror', error => faults.push(error.stack ?? error.message))
  page.on('console', message => message.type() === 'error' && faults.push(message.text()))
  await page.addInitScript(() => Object.assign(globalThis, { withWorkbench: true }))
  await before?.(page)
  await page.goto(address)
  await page.waitForFunction(() => globalThis.workbench?.Managers.loginMan?.isOpen)
  // the workbench is asked for once the login is drawn
  const shownAt = await page.evaluate(() => {
    const scripts = performance.getEntriesByType('resource')
    return scripts.find(({ name }) => name.includes('workbench'))!.startTime
  })
  return { page, faults, shownAt }
}

/** The machine draws without a graphics card, which keeps all its cores busy: a page that was prepared so draws only while `isSeen`. */
export const blind = (page: Page) =>
  page.addInitScript(() => {
    const { drawElements } = WebGL2RenderingContext.prototype
    WebGL2RenderingContext.prototype.drawElements = function (...triangles) {
      if ('isSeen' in globalThis) drawElements.apply(this, triangles)
    }
  })

/** Registers or logs in, as a player does, and presses Enter once a server is chosen. */
export async function enter(page: Page, account: string): Promise<void> {
  await page.waitForFunction(() => workbench.Managers.loginMan.uiView.boxDev.visible)
  await page.evaluate(name => {
    const { dAcc, dPwd, dlogin } = workbench.Managers.loginMan.uiView
    dAcc.text = name
    dPwd.text = 'password'
    workbench.tap(dlogin)
  }, account)
  await page.waitForFunction(() => workbench.Managers.loginMan.uiView.boxEnter.visible)
  await page.evaluate(() => {
    const { boxNotice, btnNoticeSure, btnEnter } = workbench.Managers.loginMan.uiView
    if (boxNotice.visible) workbench.tap(btnNoticeSure)
    workbench.tap(btnEnter)
  })
}

/** Waits until the loading screen has gone and the city is seen. A new account gets its role without the opening story, and skips the guide. */
export async function cityOpen(page: Page): Promise<void> {
  // the city's manager comes with the second part of the script
  await page.waitForFunction(() => workbench.Managers.mainCityMan?.isOpen && !workbench.Managers.loadingMan.isOpen)
  await page.evaluate(() => workbench.GameData.getIns().masterCreated || workbench.createRole())
  await page.waitForFunction(() => {
    const { guideMan } = workbench.Managers
    if (guideMan.isOpen) workbench.tap(guideMan.uiView.btnSkip)
    return workbench.GameData.getIns().master.noteBook.guide
  })
}

/** The fonts come when nobody waits for anything else; then all texts are drawn anew. */
export async function fontsLoaded(page: Page): Promise<void> {
  await page.waitForFunction(
    () => document.fonts.size === Object.keys(workbench.engine.loader.versions).filter(file => file.endsWith('.woff2')).length,
  )
}

/** Gives the player something of everything, and opens every function to him: there is no screen without anything to show. */
export async function ownAll(page: Page): Promise<void> {
  await page.evaluate(() => workbench.ownAll())
  await page.waitForFunction(() => workbench.GameData.getIns().bag.fragment.list.length)
  await page.evaluate(() => workbench.clear())
}
