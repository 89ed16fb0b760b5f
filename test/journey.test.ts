/*
 * Plays the built page in a real browser against the sandbox server and checks what a player would
 * see when something goes wrong. One browser and one server serve all tests, while pages are
 * opened anew, with their harm put in place by routes or init scripts before the page loads. Most
 * tests then reach into the page through the global `workbench`, which gives them the managers,
 * the layers and taps. Code given to `evaluate` runs in the page and sees nothing of this file but
 * the arguments passed along.
 */
import type { Browser, Page, Route } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect, test as run } from 'vitest'
import { findBrowser, openBrowser } from '../tools/browser'
import { startBuiltPage } from '../tools/page'
import { cityOpen, enter, fontsLoaded, openPhone } from '../tools/play'

/**
 * On a machine without a browser the tests are skipped instead of failing.
 */
const test = run.skipIf(!findBrowser())
let browser: Browser
let sandbox: Awaited<ReturnType<typeof startBuiltPage>>
beforeAll(async () => {
  ;[browser, sandbox] = await Promise.all([openBrowser(), startBuiltPage()])
})
afterAll(async () => {
  // Both are undefined if the start failed, and that error should not be hidden by another one.
  await browser?.close()
  await sandbox?.close()
})

// one that goes on drawing slows the next ones down
afterEach(() => Promise.all(browser.contexts().map(context => context.close())))

test('from an empty page to the city, and back into it after the game server was gone', async () => {
  const { page, faults } = await openPhone(browser, sandbox.address)
  await enter(page, 'journey')
  await cityOpen(page)
  await page.evaluate(() => {
    const news: string[] = []
    // Messages that carry a `uiName` are noted by it, the others by their own name.
    for (const name of ['openUI', 'socket_close', 'socket_reconnected'] as const)
      workbench.LogicModule.regCmd(name, news, data => news.push(data?.uiName ?? name))
    // The list is kept on the global object because later calls of `evaluate` cannot reach the
    // variable.
    Object.assign(globalThis, { news })
  })
  // Looks through the whole list again and again, so a message that came before the waiting began
  // is found too.
  const heard = (name: string) => page.waitForFunction(n => (globalThis as unknown as { news: string[] }).news.includes(n), name)
  sandbox.game.stop()
  await heard('socket_close')
  expect(await textIn(page, 'notices')).toContain('正在重新连接')
  sandbox.game.start()
  await heard('socket_reconnected')
  expect(await textIn(page, 'notices')).not.toContain('正在重新连接')
  const news = await page.evaluate(() => (globalThis as unknown as { news: string[] }).news)
  expect(news).toEqual(expect.not.arrayContaining(['MainCity', 'TopBar', 'BottomBar']))
  // The lost connection itself is reported by the browser as a fault, which is expected here.
  expect(faults.filter(fault => !fault.includes('WebSocket'))).toEqual([])
})

test('a phone whose browser is some years old comes to the city', async () => {
  const { page, faults } = await openPhone(browser, sandbox.address, undefined, page =>
    page.addInitScript(() => {
      // Init scripts run before the scripts of the page, so the page has to manage without these
      // or bring its own; a call to one that is absent would be a fault.
      for (const name of ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'with'])
        Reflect.deleteProperty(Array.prototype, name)
      Reflect.deleteProperty(AbortSignal, 'timeout')
      Reflect.deleteProperty(Object, 'hasOwn')
    }),
  )
  await enter(page, 'older')
  await cityOpen(page)
  expect(faults).toEqual([])
})

test('a phone that took the graphics memory away gets every picture back', async () => {
  const { page } = await openPhone(browser, sandbox.address)
  await enter(page, 'sleeper')
  await cityOpen(page)
  await fontsLoaded(page)
  await page.evaluate(() => workbench.openScreen('yanse'))
  await page.evaluate(() => new Promise<void>(done => workbench.engine.loader.whenCalm(Infinity, done)))
  // where nothing moves, though there are many pictures
  const part = () => page.screenshot({ clip: { x: 0, y: 0, width: 375, height: 300 } })
  let before = await part()
  // The old picture is taken as the receiver before `before` gets the new one, so two successive
  // pictures are compared. Once they are equal nothing moves, and `before` holds the picture to
  // compare with after the loss.
  await expect.poll(async () => before.equals((before = await part()))).toBe(true)
  await page.evaluate(async () => {
    // The extension is fetched first, since a lost context no longer gives any. The pause lets the
    // page handle the loss, which the browser reports later, before the context may be restored.
    const memory = document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!
    memory.loseContext()
    await new Promise(resolve => setTimeout(resolve, 100))
    memory.restoreContext()
  })
  await expect.poll(async () => before.equals(await part())).toBe(true)
})

test('the keyboard moves the stage as far as the field needs, and leaves its size', async () => {
  const { page } = await openPhone(browser, sandbox.address)
  await page.waitForFunction(() => workbench.Managers.loginMan.uiView.boxDev.visible)
  await page.evaluate(() => workbench.tap(workbench.Managers.loginMan.uiView.dPwd))
  // Measures the real input element that has the focus together with the canvas, both in pixels of
  // the window.
  const seen = () =>
    page.evaluate(() => {
      const { placeholder } = document.activeElement as HTMLInputElement,
        { y, width, height } = document.querySelector('canvas')!.getBoundingClientRect(),
        { top, bottom } = document.activeElement!.getBoundingClientRect()
      return { placeholder, stage: [width, height], y, top, bottom }
    })
  const stage = [375, 667]
  expect(await seen()).toMatchObject({ placeholder: '请输入密码', stage, y: 0 })
  await page.setViewportSize({ width: 375, height: 360 })
  // The window is now 360 high and the field ends at 348, so 12 stay free below it. The canvas
  // keeps its size and moves instead.
  await expect.poll(seen).toMatchObject({ stage, bottom: 348 })
  // a tap finds what is seen: the field above
  await page.mouse.click(187, (await seen()).top - 25, { delay: 100 })
  await expect.poll(seen).toMatchObject({ placeholder: '请输入账号', stage, bottom: 348 })
  await page.setViewportSize({ width: 375, height: 667 })
  await expect.poll(seen).toMatchObject({ stage, y: 0 })
  // a window that has become another one is filled
  await page.setViewportSize({ width: 667, height: 375 })
  // Here the width has changed too, so the stage is fitted anew and keeps its shape: 375 * 375 /
  // 667 is 210.8, which becomes 211.
  await expect.poll(seen).toMatchObject({ stage: [211, 375], y: 0 })
})

test('a phone that slept for an hour knows the time at once', async () => {
  const { page } = await openPhone(browser, sandbox.address)
  const passed = await page.evaluate(async () => {
    // The old `now` is kept, since the new one calls it.
    const { now } = Date,
      data = workbench.GameData.getIns(),
      before = data.serverTime
    Date.now = () => now() + 3_600_000
    // Two frames give the page a chance to notice the jump in its own loop.
    for (const _ of [1, 2]) await new Promise(requestAnimationFrame)
    return data.serverTime - before
  })
  // The frames add a few milliseconds to the hour, which rounding to minutes takes away.
  expect(Math.round(passed / 60_000)).toBe(60)
})

test('whatever breaks the start ends in an alert whose button begins anew', async () => {
  // The answer looks like a success but holds only the first 5000 bytes, so reading it fails, not
  // loading it.
  const cut = (page: Page) =>
    page.route('**/templates*.bin', async route => route.fulfill({ body: (await (await route.fetch()).body()).subarray(0, 5000) }))
  // The login succeeds and everything else in the reply is real; only the token is one the game
  // server does not know.
  const forge = (page: Page) =>
    page.route('**/login?*', async route => {
      const reply = await (await route.fetch()).json()
      await route.fulfill({ json: { ...reply, data: { ...reply.data, token: 'forged' } } })
    })
  const garble = (page: Page) =>
    page.routeWebSocket('**', socket => {
      const server = socket.connectToServer()
      // With a handler set, messages from the server are no longer passed on by themselves, so
      // each is sent here without its last byte. The other direction still passes unchanged.
      server.onMessage(message => socket.send(message.slice(0, -1)))
    })
  const cases: [said: string, harm: (page: Page) => Promise<unknown>][] = [
    ['基础资源载入发生错误', page => page.route('**/baseUI*', lack)],
    ['模板数据载入发生错误', page => page.route('**/templates*.bin', lack)],
    ['模板数据载入发生错误', cut],
    ['登录', forge],
    ['服务器数据有误', garble],
  ]
  for (const [said, harm] of cases) {
    const { page } = await openPhone(browser, sandbox.address, undefined, harm)
    await enter(page, 'unlucky')
    await expect.poll(() => textIn(page, 'alerts')).toContain(said)
    // No notice of loading or connecting may stay behind the alert.
    expect(await textIn(page, 'notices')).toBe('')
    // The waiting begins before the tap, as a quick reload could otherwise be missed.
    const reloaded = page.waitForEvent('load')
    await page.evaluate(() => workbench.tap(workbench.Screens.alerts.children[0].children[0].getChildByName('btnSure')!))
    await reloaded
    await page.close()
  }
})

test('without the maps of the resources the page says so, and a native shell takes its splash away', async () => {
  // Each map is taken away alone, as the page can do without neither.
  for (const map of ['version', 'fileconfig']) {
    const page = await browser.newPage(),
      asked: string[] = []
    await page.exposeFunction('askShell', (name: string) => void asked.push(name))
    await page.addInitScript(() => {
      const call = (name: string) => (globalThis as unknown as { askShell(name: string): void }).askShell(name)
      Object.assign(globalThis, { withWorkbench: true, zorvShell: { call } })
    })
    await page.route(`**/${map}.json?v=1`, lack)
    await page.goto(sandbox.address)
    await page.waitForFunction(() => 'workbench' in globalThis)
    await expect.poll(() => textIn(page, 'alerts')).toContain('基础资源载入发生错误')
    // Hiding the splash has to be the last call, otherwise the shell would cover the alert.
    expect(asked.at(-1)).toBe('hideSplash')
    await page.close()
  }
})

test('where nothing can be drawn the page says so, and a tap begins anew', async () => {
  const page = await browser.newPage()
  await page.addInitScript(() => {
    // Every kind of context is refused, so the message cannot be drawn on the stage: it is text of
    // the page itself, which is why `getByText` finds it.
    HTMLCanvasElement.prototype.getContext = () => null
  })
  await page.goto(sandbox.address)
  const reloaded = page.waitForEvent('load')
  await page.getByText('无法显示画面').click()
  await reloaded
})

test('the atlas map is found under the name that the version map gives it', async () => {
  const page = await browser.newPage()
  await page.route('**/version.json*', async route => {
    const names = await (await route.fetch()).json()
    await route.fulfill({ json: { ...names, 'fileconfig.json': 'fileconfig-new.json' } })
  })
  // Serves the real map under the new name.
  await page.route('**/fileconfig-new.json', async route =>
    route.fulfill({ response: await route.fetch({ url: `${sandbox.address}/res/fileconfig.json` }) }),
  )
  // Whoever still asks for the old name gets an empty map, so the login screen shows that the new
  // name was used.
  await page.route('**/fileconfig.json?*', route => route.fulfill({ json: {} }))
  await page.addInitScript(() => Object.assign(globalThis, { withWorkbench: true }))
  await page.goto(sandbox.address)
  await page.waitForFunction(() => globalThis.workbench?.Managers.loginMan?.isOpen)
})

test('after a release the page comes anew, once, though the browser may have kept it', async () => {
  const { page } = await openPhone(browser, sandbox.address),
    pages: string[] = []
  // Makes the browser remember a release other than the one that is served.
  await page.evaluate(() => localStorage.setItem('release', '0'))
  page.on('request', request => request.isNavigationRequest() && pages.push(request.url()))
  await page.goto(sandbox.address)
  await page.waitForFunction(() => globalThis.workbench?.Managers.loginMan?.isOpen)
  // One navigation is the visit, the other the page loading itself anew.
  expect(pages).toHaveLength(2)
  // a deployment may name another one each time
  await page.route('**/config.js*', async route => {
    const response = await route.fetch()
    // The version now differs at every load, so a page that reloads whenever it differs would
    // never stop. Two more navigations, four in all, show that it reloads once.
    await route.fulfill({ response, body: `${await response.text()};zorvConfig.version = Date.now()` })
  })
  await page.goto(sandbox.address)
  await page.waitForFunction(() => globalThis.workbench?.Managers.loginMan?.isOpen)
  expect(pages).toHaveLength(4)
})

/** All texts that a layer shows. */
function textIn(page: Page, layer: 'notices' | 'alerts'): Promise<string> {
  return page.evaluate(name => workbench.textOf(workbench.Screens[name]), layer)
}

/**
 * Answers as if the resource did not exist.
 */
const lack = (route: Route) => route.fulfill({ status: 404 })
