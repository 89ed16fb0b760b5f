/** `npm run bench`: what the client costs, as ratios to bare PixiJS or plain JSON doing the same in the same run. */
import { readdirSync, readFileSync } from 'node:fs'
import { gzipSync } from 'node:zlib'
import type { Page } from 'playwright-core'
import { build } from 'vite'
import { showcase } from '../sandbox/server/battle/showcase'
import { formCrowd } from '../sandbox/server/hero/company'
import { bigTemplates } from '../sandbox/templates/big'
import { openBrowser } from './browser'
import { PAGE, startBuiltPage } from './page'
import { blind, cityOpen, enter, openPhone, ownAll } from './play'

/** One round of everything, which only shows that all of it still runs. */
const SHORT = process.env.SHORT === 'true'

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]
const round = (value: number) => Math.round(value * 100) / 100
type Run = () => number | Promise<number>
/** How many times longer one takes than the other, at the medians. They take turns, so that a busy machine slows both, and a first round warms up. */
async function versus(ours: Run, bare: Run, rounds: number): Promise<[ratio: number, text: string]> {
  const results: [number[], number[]] = [[], []]
  for (let i = 0; i <= (SHORT ? 1 : rounds); i++)
    for (const [k, run] of [ours, bare].entries()) {
      const ms = await run()
      if (i) results[k].push(ms)
    }
  const [a, b] = results.map(median)
  return [a / b, `(${round(a)} ms against ${round(b)} ms)`]
}
const sum = (files: { kb: number }[]) => files.reduce((all, { kb }) => all + kb, 0)
const timed = (run: () => unknown) => {
  const start = performance.now()
  run()
  return performance.now() - start
}

const result: Record<string, number> = {}
const tell = (key: string, value: number, text: string) => {
  result[key] = round(value)
  console.log(`${key}: ${round(value)} ${text}`)
}

const sandbox = await startBuiltPage()
await build({ root: 'tools/bare', base: './', logLevel: 'warn', build: { outDir: `${PAGE}/bare`, emptyOutDir: true } })
const browser = await openBrowser()

// PixiJS brings some that are never loaded
const scripts = readdirSync(`${PAGE}/assets`).filter(name => /^(index|PlayModule|screens).*\.js$/.test(name))
tell(
  'size',
  scripts.reduce((sum, name) => sum + gzipSync(readFileSync(`${PAGE}/assets/${name}`)).length, 0) / 1024,
  'KB of script, compressed',
)

await readTables()
await openCity()
const { page } = await openPhone(browser, sandbox.address, undefined, blind)
await enter(page, 'bench')
await cityOpen(page)
await weighStart()
tell(
  'open',
  await page.evaluate(most => workbench.measure.open(most), SHORT ? 5 : undefined),
  'times as many bare nodes, at the median of all screens',
)
tell('scroll', await page.evaluate(() => workbench.measure.scroll()), 'ms of script a frame, a list of 500 icons')
tell('drag', await page.evaluate(() => workbench.measure.dragCity()), 'ms of script a frame, the city under a finger')
tell('dots', await page.evaluate(() => workbench.measure.changeDots()), 'ms of script a frame that changes 1,000 red dots')
await ownAll(page)
await passOverClosed(page)
await playBattles()
await showHeroes()

await browser.close()
await sandbox.close()
console.log(JSON.stringify(result))
process.exit()

/** A template file of all tables and 100,000 rows, from the compressed bytes to queries, against `JSON.parse` of the same rows. */
async function readTables() {
  await import('../test/headless')
  const { file, json } = bigTemplates()
  const { TplMan } = await import('../src/frame/tpl/TplMan')
  const { Logger } = await import('../src/frame/Logger')
  const { LogicModule } = await import('../src/frame/LogicModule')
  Object.assign(Logger, { log: () => {} })
  let parsed = 0
  LogicModule.regCmd('templateParsed', null, () => parsed++)
  const read = () => {
    const { setTimeout } = globalThis,
      slices: (() => void)[] = []
    // the pauses between don't count
    Object.assign(globalThis, { setTimeout: (slice: () => void) => slices.push(slice) })
    new TplMan().init(file, error => {
      throw error
    })
    while (slices.length) slices.shift()!()
    Object.assign(globalThis, { setTimeout })
  }
  const [ratio, text] = await versus(
    () => timed(read),
    () => timed(() => JSON.parse(json)),
    25,
  )
  if (parsed !== (SHORT ? 2 : 26)) throw new Error('the tables are not read')
  tell('read', ratio, `times JSON.parse ${text}`)
}

/** From the empty page to the open city, without the loading screen's last tween, against a bare page with the city's pictures. */
async function openCity() {
  const bare = async () => {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 }, deviceScaleFactor: 2 })
    await page.goto(`${sandbox.address}/bare/index.html`)
    const shown = await page.waitForFunction(() => (globalThis as { shownAt?: number }).shownAt)
    const ms = (await shown.jsonValue()) as number
    await page.close()
    return ms
  }
  // the log costs a phone next to nothing, but much where a tool reads it
  const silent = (page: Page) => page.addInitScript(() => Object.assign(console, { log: () => {} }))
  let account = 0
  const ours = async () => {
    const { page, shownAt } = await openPhone(browser, sandbox.address, undefined, silent)
    await page.evaluate(() => {
      const { LogicModule } = workbench,
        marks = { entered: 0, ready: 0 }
      LogicModule.regCmd('preLoad', marks, () => (marks.entered = performance.now()))
      LogicModule.regMsg('2.2', marks, () => (marks.ready ||= performance.now()))
      Object.assign(globalThis, { marks })
    })
    await enter(page, `bench${account++}`)
    await cityOpen(page)
    const { entered, ready } = await page.evaluate(() => (globalThis as unknown as { marks: { entered: number; ready: number } }).marks)
    await page.close()
    return shownAt + ready - entered
  }
  const [ratio, text] = await versus(ours, bare, 7)
  tell('city', ratio, `times a bare page ${text}`)
}

/** What comes over the network before the login is complete, and before the city is, when a phone comes for the first and for the second time. */
async function weighStart() {
  const phone = await browser.newContext()
  for (const visit of ['First', 'Again']) {
    const files = new Map<string, { url: string; kb: number }>()
    const { page } = await openPhone(phone, sandbox.address, undefined, async page => {
      const devtools = await phone.newCDPSession(page)
      devtools.on('Network.requestWillBeSent', ({ requestId, request }) => files.set(requestId, { url: request.url, kb: 0 }))
      devtools.on('Network.loadingFinished', event => (files.get(event.requestId)!.kb = event.encodedDataLength / 1024))
      await devtools.send('Network.enable')
    })
    await enter(page, 'bench0')
    await cityOpen(page)
    await page.waitForTimeout(1000)
    await page.close()
    // the fonts and what moves in fights come when there is time, and the workbench brings the later parts of the script too early
    const all = [...files.values()].filter(({ url }) => !/woff2$|anim-\w+\.json$|workbench/.test(url)),
      login = all
        .slice(
          0,
          all.findIndex(({ url }) => url.includes('baseUI')),
        )
        .filter(({ url }) => !/assets\/(?!index)/.test(url))
    tell(`login${visit}`, sum(login), 'KB until the login is complete')
    tell(`city${visit}`, sum(all), 'KB until the city is')
  }
  await phone.close()
}

/** Ten heroes and two artifacts in the busiest second of their fight, then what 50 fights leave behind. */
async function playBattles() {
  const script = showcase()
  // pages are silent until somebody touches them
  await page.keyboard.press('Shift')
  const ms = await page.evaluate(
    async ([script, seconds]) => {
      const { battleMan } = workbench.Managers,
        costs: number[] = []
      battleMan.watchBattle(script, 0, null, null, 2)
      await new Promise(resolve => setTimeout(resolve, 3000))
      // the round in which both artifacts strike, so slow that frames drawn in software show as little of it as those of a phone
      battleMan.goRound(2)
      battleMan.playRate = 0.2
      for (let second = 0; second < seconds; second++) costs.push(await workbench.measure.framesWhile(60, () => {}))
      return Math.max(...costs)
    },
    [script, SHORT ? 1 : 6] as const,
  )
  tell('battle', ms, 'ms of script a frame, in the busiest second of a fight')

  const devtools = await page.context().newCDPSession(page)
  const countObjects = async () => {
    // what one collection frees may have held more
    for (let i = 0; i < 3; i++) await devtools.send('HeapProfiler.collectGarbage')
    const { result: root } = await devtools.send('Runtime.evaluate', { expression: 'Object.prototype', objectGroup: 'count' }),
      { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: root.objectId!, objectGroup: 'count' }),
      length = { functionDeclaration: 'function () { return this.length }', objectId: objects.objectId, returnByValue: true }
    const { result } = await devtools.send('Runtime.callFunctionOn', length)
    await devtools.send('Runtime.releaseObjectGroup', { objectGroup: 'count' })
    return result.value as number
  }
  const counts: number[] = []
  for (const fights of SHORT ? [1, 1] : [5, 45]) {
    await page.evaluate(
      async ([script, fights]) => {
        const { battleMan } = workbench.Managers
        for (let i = 0; i < fights; i++) {
          battleMan.watchBattle(script, 0, null, null, 2)
          battleMan.playRate = 20
          await new Promise(resolve => setTimeout(resolve, 500))
          battleMan.closeUI()
        }
        battleMan.playRate = 1
      },
      [script, fights] as const,
    )
    counts.push(await countObjects())
  }
  tell('battleMemory', counts[1] / counts[0], 'times the objects that there are after 5 fights, after 50')
}

/** 100 rewards, and 1,000 changes of the wallet with ten screens open. What was open once and is closed again must add nothing. */
async function passOverClosed(page: Page) {
  const overTheCity = ['HeroDetail', 'HeroUpGrade', 'PropGetInfo', 'ExplainTips', 'PreviewAwdWin', 'Notice', 'MsgBox']
  const measure = () =>
    page.evaluate(async names => {
      const rewards = await workbench.measure.fillRewards()
      for (const name of names) workbench.openScreen(name)
      const wallet = await workbench.measure.changeWallet()
      workbench.clear()
      return { rewards, wallet }
    }, overTheCity)
  await measure()
  const before = await measure()
  await page.evaluate(async () => {
    for (const name of workbench.screens) {
      workbench.openScreen(name)
      workbench.clear()
    }
    // the server still answers what they have asked
    await new Promise(resolve => setTimeout(resolve, 1000))
    workbench.clear()
  })
  const { rewards, wallet } = await measure()
  tell('rewards', rewards, 'ms of script in a frame that fills 100 reward cells')
  tell('wallet', wallet, 'ms of script in a frame that changes the wallet 1,000 times, with ten screens open')
  tell('closed', (rewards + wallet) / (before.rewards + before.wallet), 'times as much as before every other screen was opened and closed')
}

/** 300 heroes: their roster, and what they are worth. */
async function showHeroes() {
  const heroes = formCrowd(300)
  tell(
    'roster',
    await page.evaluate(list => workbench.measure.openRoster(list), heroes),
    'ms of script, to open the roster with 300 heroes',
  )
  tell('power', await page.evaluate(list => workbench.measure.reckonHeroes(list), heroes), 'times JSON.parse, the power of 300 heroes')
}
