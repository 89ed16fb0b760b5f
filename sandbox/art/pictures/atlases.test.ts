/*
 * Checks the layout of the atlases and the reuse of files already drawn. The first test reads only
 * the map and the jobs that layOut returns, so nothing is drawn. The second runs the jobs in a
 * temporary folder and counts the calls of the renderer. Its builds depend on their order, for
 * each one finds the files that the last one left.
 */
import { readdirSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { expect, test, vi } from 'vitest'
import { tempFolder } from '../../../test/folder'
import { share } from '../press/workshop'
import { layOut } from './atlases'
import { pictures } from './index'

const out = join(tempFolder(), 'res')

test('every picture has its place, and none touches another', () => {
  const { atlas, jobs } = layOut('nowhere')
  expect(Object.keys(atlas.pictures)).toEqual(Object.keys(pictures))
  const pages: Record<string, number[][]> = {}
  for (const [address, { size, states = 1, at }] of Object.entries(atlas.pictures)) {
    // a picture of its own is a file of its own
    if (!at) expect(jobs.some(({ of }) => (of as { address: string }).address === address)).toBe(true)
    else (pages[at[0]] ??= []).push([at[1], at[2], at[1] + size[0], at[2] + size[1] * states])
  }
  expect(Object.values(atlas.atlases).flat().sort()).toEqual(Object.keys(pages).sort())
  // Asks for a gap of at least 4 pixels: after a picture that ends at 100, the next may start at
  // 104 but not at 103.
  const touching = ([left, top, right, bottom]: number[], other: number[]) =>
    left < other[2] + 4 && other[0] < right + 4 && top < other[3] + 4 && other[1] < bottom + 4
  for (const places of Object.values(pages)) {
    expect(places.every(([left, top, right, bottom]) => left >= 2 && top >= 2 && right <= 2046 && bottom <= 2046)).toBe(true)
    // Touching is mutual, so comparing each place with the later ones covers every pair.
    expect(places.filter((place, i) => places.slice(i + 1).some(other => touching(place, other)))).toEqual([])
  }
})

test('a second build draws nothing, unless a file has gone', async () => {
  // These three land on three different sheets, hence three drawings.
  const few = Object.fromEntries(
    ['img/mail/mail_1.png', 'img/baseUI/dian0.png', 'common/none1.png'].map(address => [address, pictures[address]]),
  )
  const draw = vi.spyOn(Resvg.prototype, 'render'),
    build = () => share(layOut(out, {}, few).jobs)
  const first = await build()
  expect(draw).toHaveBeenCalledTimes(3)
  expect(await build()).toEqual(first)
  expect(draw).toHaveBeenCalledTimes(3)
  rmSync(join(out, first['common/none1.png']))
  expect(await build()).toEqual(first)
  expect(draw).toHaveBeenCalledTimes(4)
  // The redrawn file took its old name again.
  expect(readdirSync(join(out, 'common'))).toHaveLength(1)
})
