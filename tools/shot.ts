/** `npm run shot -- MsgBox`: a picture of that screen in build/shots; without a name, one sheet of all screens. TALL=true for a longer phone. */
import { mkdirSync } from 'node:fs'
import sharp from 'sharp'
import { openBrowser } from './browser'
import { startBuiltPage } from './page'
import { cityOpen, enter, openPhone } from './play'

const OUT = 'build/shots'
const HEIGHT = process.env.TALL === 'true' ? 1624 : 1334
/** A screen's picture on the sheet, and how many stand in a row. */
const thumb = { width: 250, height: Math.round(HEIGHT / 3) },
  ROW = 8
/** For tweens and late pictures. */
const SETTLE = 700

mkdirSync(OUT, { recursive: true })
const sandbox = await startBuiltPage()
const browser = await openBrowser()
const { page, faults } = await openPhone(browser, sandbox.address, HEIGHT)
await enter(page, 'shot')
await cityOpen(page)
// a player who has everything, and whom every function is open to
await page.evaluate(() => {
  for (const [id, ...params] of [['level', '80'], ['all']]) workbench.LogicModule.sendMsg('99999.4', { id, params })
})
await page.waitForFunction(() => workbench.GameData.getIns().bag.fairyFrag.list.length)
await page.evaluate(() => workbench.clear())

const names = process.argv.slice(2),
  all = await page.evaluate(() => workbench.screens)
const unknown = names.filter(name => !all.includes(name))
if (unknown.length) throw new Error(`No screen ${unknown.join(', ')}; there are ${all.join(', ')}`)
const shots: { name: string; picture: Buffer }[] = []
for (const name of names.length ? names : all) {
  await page.evaluate(screen => workbench.openScreen(screen), name)
  await page.waitForTimeout(SETTLE)
  shots.push({ name, picture: await page.screenshot(names.length ? { path: `${OUT}/${name}.png` } : {}) })
  await page.evaluate(() => workbench.clear())
}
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
    .toFile(`${OUT}/all.png`)
}
for (const fault of new Set(faults)) console.log(fault)
console.log(names.length ? names.map(name => `${OUT}/${name}.png`).join('\n') : `${OUT}/all.png: ${shots.map(s => s.name).join(', ')}`)
await browser.close()
await sandbox.close()
process.exit()
