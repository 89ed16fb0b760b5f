import { readdirSync, readFileSync } from 'node:fs'
import { dirname, relative, resolve } from 'node:path'
import { expect, test } from 'vitest'

/** Which rooms each room may enter, besides itself. */
const doors: Record<string, string[]> = {
  'src/protocol': [],
  'src/engine': ['src/protocol'],
  'src/frame': ['src/engine', 'src/protocol', 'src/ui', 'src/runtimes'],
  'src/ui': ['src/engine'],
  'src/uiScript': ['src/engine', 'src/frame', 'src/protocol'],
  'src/play': ['src/engine', 'src/frame', 'src/protocol', 'src/ui', 'src/uiScript'],
  sandbox: ['src/protocol', 'package.json'],
}

test('rooms are entered by their doors only, and PixiJS by the engine alone', () => {
  const trespassers: string[] = []
  for (const folder of ['src', 'sandbox'])
    for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      const file = `${folder}/${name}`,
        room = roomOf(file),
        open = doors[room]
      if (!/\.ts$/.test(file) || /\.test\.ts$/.test(file)) continue
      for (const [, from] of readFileSync(file, 'utf8').matchAll(/(?:from|import\() ?'([^']+)'/g)) {
        const other = from[0] === '.' ? roomOf(relative('.', resolve(dirname(file), from))) : from
        const isAllowed = from[0] === '.' ? !open || other === room || open.includes(other) : room === 'src/engine' || other !== 'pixi.js'
        if (!isAllowed) trespassers.push(`${file} imports ${from}`)
      }
    }
  expect(trespassers).toEqual([])
})

function roomOf(path: string): string {
  return path.startsWith('sandbox') ? 'sandbox' : path.split('/').slice(0, 2).join('/')
}
