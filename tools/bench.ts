/** `npm run bench`: what the client costs, as ratios to bare PixiJS or plain JSON doing the same in the same run. */
import '../test/headless'
import { readdirSync, readFileSync } from 'node:fs'
import { gzipSync } from 'node:zlib'
import { build } from 'vite'
import { showcase } from '../sandbox/server/battle/showcase'
import { bigTemplates } from '../sandbox/templates/big'
import { openBrowser } from './browser'
import { PAGE, startBuiltPage } from './page'
import { cityOpen, enter, openPhone } from './play'

const ROUNDS = 5
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]
const round = (value: number) => Math.round(value * 100) / 100
const times = async (run: () => number | Promise<number>, count = ROUNDS) => {
  const results: number[] = []
  for (let i = 0; i < count; i++) results.push(await run())
  return median(results)
}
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
await build({ root: 'tools/bare', base: './', logLevel: 'warn', build: { outDir: `../../${PAGE}/bare`, emptyOutDir: true } })
const browser = await openBrowser()

const scripts = readdirSync(`${PAGE}/assets`).filter(name => /^index.*\.js$/.test(name))
tell(
  'size',
  scripts.reduce((sum, name) => sum + gzipSync(readFileSync(`${PAGE}/assets/${name}`)).length, 0) / 1024,
  'KB of script, compressed',
)

await readTables()
await openCity()
const { page } = await openPhone(browser, sandbox.address)
await enter(page, 'bench')
await cityOpen(page)
tell('open', await page.evaluate(() => workbench.measure.open()), 'times as many bare nodes, at the median of all screens')
tell('scroll', await page.evaluate(() => workbench.measure.scroll()), 'ms of script a frame, a list of 500 icons')

await browser.close()
await sandbox.close()
console.log(JSON.stringify(result))
process.exit()

/** A template file of all tables and 100,000 rows, from the compressed bytes to queries, against `JSON.parse` of the same rows. */
async function readTables() {
  const { file, json } = bigTemplates()
  const { TplMan } = await import('../src/frame/tpl/TplMan')
  const { clock } = await import('../src/engine')
  const { Logger } = await import('../src/frame/Logger')
  const { LogicModule } = await import('../src/frame/LogicModule')
  Object.assign(Logger, { log: () => {} })
  let parsed = false
  LogicModule.regCmd('templateParsed', null, () => (parsed = true))
  const known = TplMan.getIns()
  const read = () => {
    parsed = false
    const man = new TplMan()
    // the tables are known once for the whole program
    if (Object.keys(known.tplClassDic).length) Object.assign(man, { tplClassDic: known.tplClassDic, initReg: () => {} })
    man.init(file, error => {
      throw error
    })
    for (let slices = 0; !parsed; slices++) {
      if (slices > 1000) throw new Error('the tables are not read')
      clock.step(1)
    }
  }
  const plain = await times(() => timed(() => JSON.parse(json)))
  const ours = await times(() => timed(read))
  tell('read', ours / plain, `times JSON.parse (${round(ours)} ms against ${round(plain)} ms)`)
}

/** From the empty page to the open city, without the loading screen's last tween, against a bare page with the city's pictures. */
async function openCity() {
  const bare = await times(async () => {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 }, deviceScaleFactor: 2 })
    await page.goto(`${sandbox.address}/bare/index.html`)
    const shown = await page.waitForFunction(() => (globalThis as { shownAt?: number }).shownAt)
    const ms = (await shown.jsonValue()) as number
    await page.close()
    return ms
  })
  let account = 0
  const ours = await times(async () => {
    const { page } = await openPhone(browser, sandbox.address)
    const login = await page.evaluate(() => performance.now())
    await page.evaluate(() => {
      const { LogicModule } = workbench,
        marks = { entered: 0, ready: 0 }
      LogicModule.regCmd('preLoad', marks, () => (marks.entered = performance.now()))
      LogicModule.regMsg('2.2', marks, () => (marks.ready = performance.now()))
      Object.assign(globalThis, { marks })
    })
    await enter(page, `bench${account++}`)
    await cityOpen(page)
    const { entered, ready } = await page.evaluate(() => (globalThis as unknown as { marks: { entered: number; ready: number } }).marks)
    await page.close()
    return login + ready - entered
  })
  tell('city', ours / bare, `times a bare page (${round(ours)} ms against ${round(bare)} ms)`)
}

/** Ten heroes and two artifacts in the busiest second of their fight, then what fifty fights leave behind. */
async function playBattles(page: Page) {
  const script = showcase(),
    // drawn in software, frames come this much slower than on a phone: so the fight does
    slow = 0.2
  const ms = await page.evaluate(
    async ([play, slow]) => {
      const { engine, Managers } = workbench,
        { battleMan } = Managers,
        costs: number[][] = []
      battleMan.watchBattle(play, 0, null, null, 2)
      await new Promise(resolve => setTimeout(resolve, 3000))
      // the round in which both artifacts strike
      battleMan.goRound(2)
      battleMan.playRate = slow
      const start = performance.now()
      for (let second = 0; second < 5; second = Math.floor(((performance.now() - start) * slow) / 1000)) {
        await new Promise(resolve => requestAnimationFrame(resolve))
        ;(costs[second] ??= []).push(...engine.stats.frames.slice(-1))
      }
      battleMan.playRate = 1
      battleMan.closeUI()
      return Math.max(...costs.map(frames => frames.sort((a, b) => a - b)[frames.length >> 1]))
    },
    [script, slow] as const,
  )
  tell('battle', ms, 'ms of script a frame')

  const devtools = await page.context().newCDPSession(page),
    sizes: number[] = []
  for (let fight = 1; fight <= 50; fight++) {
    await page.evaluate(async play => {
      const { battleMan } = workbench.Managers
      battleMan.watchBattle(play, 0, null, null, 2)
      battleMan.playRate = 20
      await new Promise(resolve => setTimeout(resolve, 1000))
      battleMan.playRate = 1
      battleMan.closeUI()
    }, script)
    if (fight !== 5 && fight !== 50) continue
    await devtools.send('HeapProfiler.collectGarbage')
    sizes.push((await devtools.send('Runtime.getHeapUsage')).usedSize)
  }
  tell('battleMemory', sizes[1] / sizes[0], 'times the memory after 5 fights once 50 have been shown')
}
