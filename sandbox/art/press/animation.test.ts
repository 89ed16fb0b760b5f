/*
 * Sends a hero through `makeAnimation` and builds him again from the files alone. The table tells
 * where each part lies on the page; each part is cut from there, put at its own offset and
 * assembled in the standing pose. Original and rebuilt hero then pass through the same `cutOut`,
 * so that position and painted area can be compared.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import sharp from 'sharp'
import { expect, test } from 'vitest'
import { tempFolder } from '../../../test/folder'
import type { FigureInfo } from '../../../src/protocol/assets'
import { assemble, standing } from '../hero/hero'
import { modelFigures } from '../models'
import { makeAnimation } from './animation'
import { cutOut } from './render'

const out = join(tempFolder(), 'res')

test('the cut parts of a hero, put together again, are the hero', async () => {
  const figure = { ...modelFigures['1005/1005'](), scale: 1 }
  const versions = await makeAnimation(out, 'hero', figure)
  const info: FigureInfo = JSON.parse(readFileSync(join(out, versions['anim/hero.json']), 'utf8'))
  const page = await sharp(join(out, versions[info.image])).png().toBuffer({ resolveWithObject: true })

  const sheet = `<image href="data:image/png;base64,${page.data.toString('base64')}" width="${page.info.width}" height="${page.info.height}"/>`
  const parts = info.parts.map(({ name, parent, joint, cut }) => {
    // A part with an empty drawing has no cut; its numbers stay undefined and its art becomes an
    // empty string.
    const [x, y, width, height, left, top] = cut ?? []
    const art =
      cut && `<svg x="${left}" y="${top}" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${sheet}</svg>`
    return { name, parent, joint, art: art ?? '' }
  })
  const [drawn, rebuilt] = [figure.parts, parts].map(all => cutOut(assemble(all.slice(1), standing)))
  // A precision of -1 allows a difference of less than 5 pixels.
  expect([rebuilt.left, rebuilt.top]).toEqual([drawn.left, drawn.top].map(value => expect.closeTo(value, -1)))
  const opaque = (cut: typeof drawn) => cut.pixels.data.filter((value, i) => i % 4 === 3 && value > 128).length
  // The counts of clearly opaque pixels may differ by less than 0.5 percent.
  expect(opaque(rebuilt) / opaque(drawn)).toBeCloseTo(1, 2)
})
