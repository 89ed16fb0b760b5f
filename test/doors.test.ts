/*
 * Checks the sources as text: imports are found by pattern, so none of the files is run. One test
 * takes the room of each importing file and of its target and looks the pair up in the table of
 * doors; the other follows relative imports of values depth first and collects circles. Paths are
 * relative to the working directory, which has to be the root of the project.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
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
  sandbox: ['src/protocol', 'package.json', 'sandbox/art'],
  // pictures lie together as the layouts show them
  'sandbox/art': ['src/protocol', 'src/engine', 'src/ui', 'sandbox'],
}
const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(name => /(?<!\.test)\.ts$/.test(name))
    .map(name => `${folder}/${name}`)
const placeOf = (from: string, file: string) => relative('.', resolve(dirname(file), from))

test('rooms are entered by their doors only, and PixiJS by the engine alone', () => {
  const trespassers: string[] = []
  for (const file of [...filesIn('src'), ...filesIn('sandbox')]) {
    const room = roomOf(file),
      open = doors[room]
    for (const [, from] of readFileSync(file, 'utf8').matchAll(/(?:from|import\() ?'([^']+)'/g)) {
      const other = from[0] === '.' ? roomOf(placeOf(from, file)) : from
      // A room that has no entry in the table may import any relative path. Packages are open to
      // all rooms but for the exact name `pixi.js`.
      const isAllowed = from[0] === '.' ? !open || other === room || open.includes(other) : room === 'src/engine' || other !== 'pixi.js'
      if (!isAllowed) trespassers.push(`${file} imports ${from}`)
    }
  }
  expect(trespassers).toEqual([])
})

test('no file of the frame or of the sandbox needs itself to be loaded', () => {
  const loaded = new Set<string>(),
    circles: string[] = []
  const load = (file: string, path: string[]) => {
    // If a imports b, b imports c and c imports a, the path a, b, c meets a again and gives `a > b
    // > c > a`.
    if (path.includes(file)) circles.push([...path.slice(path.indexOf(file)), file].join(' > '))
    if (loaded.has(file) || path.includes(file)) return
    // types are gone by then
    for (const [, names, from] of readFileSync(file, 'utf8').matchAll(/^import (?!type)([^']*) from '(\.[^']+)(?<!json)'/gm)) {
      // One value among the names is enough to load the file: `{ type A, b }` is followed, `{ type
      // A, type B }` is not.
      const place = placeOf(from, file),
        isLoaded = names.replace(/[{}]/g, '').split(',').some(name => !/^\s*(type |$)/.test(name)) // biome-ignore format: one line reads better
      if (isLoaded) load(existsSync(`${place}.ts`) ? `${place}.ts` : `${place}/index.ts`, [...path, file])
    }
    loaded.add(file)
  }
  for (const file of [...filesIn('src/frame'), ...filesIn('sandbox')]) load(file, [])
  expect(circles).toEqual([])
})

function roomOf(path: string): string {
  if (path.startsWith('sandbox')) return path.startsWith('sandbox/art/') ? 'sandbox/art' : 'sandbox'
  return path.split('/').slice(0, 2).join('/')
}
