/** `npm run shot -- MsgBox`: a picture of that screen in build/shots; without a name, one sheet of all screens. TALL=true for a longer phone. */
import { mkdirSync, writeFileSync } from 'node:fs'
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { openBrowser } from './browser'
import { startBuiltPage } from './page'
import { blind, cityOpen, enter, fontsLoaded, openPhone, ownAll } from './play'

const OUT = 'build/shots'
const [HEIGHT, SUFFIX] = process.env.TALL === 'true' ? [1624, '-tall'] : [1334, '']
/** A screen's picture on the sheet, and how many stand in a row. */
const thumb = { width: 250, height: Math.round(HEIGHT / 3) },
  ROW = 8
/** Ms for tweens, and at most for pictures that are still on their way. */
const SETTLE = 700,
  PATIENCE = 15_000
/** So many phones at most share the work, one more for every so many screens. */
const PHONES = 4,
  WORTH_A_PHONE = 8

const fileOf = (name: string) => `${OUT}/${name}${SUFFIX}.png`

mkdirSync(OUT, { recursive: true })
const sandbox = await startBuiltPage()
const browser = await openBrowser()
const faults: string[][] = []
const first = await openCity()
const names = process.argv.slice(2),
  all = await first.evaluate(() => workbench.screens)
const unknown = names.filter(name => !all.includes(name))
if (unknown.length) throw new Error(`No screen ${unknown.join(', ')}; there are ${all.join(', ')}`)

const wanted = names.length ? names : all,
  others = Math.min(PHONES - 1, Math.floor(wanted.length / WORTH_A_PHONE)),
  shots: { name: string; picture: Buffer }[] = []
const places = new Map<string, [number, string]>(wanted.map((name, i) => [name, [i, name]])),
  events = (await first.evaluate(() => workbench.events())).flatMap(name => (places.has(name) ? [places.get(name)!] : []))
for (const [, name] of events) places.delete(name)
// for them weeks pass, which end what others show
await shoot(first, events)
const queue = places.values(),
  phones = [first, ...Array.from({ length: others }, openCity)]
await Promise.all(phones.map(async phone => shoot(await phone, queue)))
if (!names.length) {
  const tiles = await Promise.all(
    shots.map(async ({ picture }, i) => ({
      input: await sharp(picture).resize(thumb).toBuffer(),
      left: (i % ROW) * thumb.width,
      top: Math.floor(i / ROW) * thumb.height,
    })),
  )
  const height = Math.ceil(shots.length / ROW) * thumb.height
  await sharp({ create: { width: ROW * thumb.width, height, channels: 3, background: '#403a3a' } })
    .composite(tiles)
    .png()
    .toFile(fileOf('all'))
}
for (const fault of new Set(faults.flat())) console.log(fault)
console.log(names.length ? names.map(name => fileOf(name)).join('\n') : `${fileOf('all')}: ${shots.map(s => s.name).join(', ')}`)
await browser.close()
await sandbox.close()
process.exit()

/** A phone whose player stands in the city and owns something of everything. */
async function openCity(): Promise<Page> {
  const phone = await openPhone(browser, sandbox.address, HEIGHT, blind),
    { page } = phone
  await enter(page, `shot${faults.push(phone.faults)}`)
  await cityOpen(page)
  await ownAll(page)
  await fontsLoaded(page)
  return page
}

/** Takes pictures of the next screens until there is none left. */
async function shoot(page: Page, queue: Iterable<[number, string]>) {
  for (const [i, name] of queue) {
    await page.evaluate(screen => workbench.openScreen(screen), name)
    const picture = await look(page)
    if (names.length) writeFileSync(fileOf(name), picture)
    shots[i] = { name, picture }
    await page.evaluate(() => workbench.clear())
  }
}

/** What the canvas shows when everything is there. */
async function look(page: Page): Promise<Buffer> {
  await page.waitForTimeout(SETTLE)
  await page.evaluate(patience => new Promise<void>(done => workbench.engine.loader.whenCalm(patience, done)), PATIENCE)
  const picture = await page.evaluate(async frames => {
    Object.assign(globalThis, { isSeen: true })
    while (frames--) await new Promise(requestAnimationFrame)
    Reflect.deleteProperty(globalThis, 'isSeen')
    // in the frame that was just drawn: later the canvas is empty
    return document.querySelector('canvas')!.toDataURL()
  }, 2)
  return Buffer.from(picture.split(',')[1], 'base64')
}
