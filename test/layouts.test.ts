/*
 * Compares the layouts with what they rely on: the pictures that are drawn, the runtime classes,
 * and the names that the code of those classes looks up. Each test goes through all layouts,
 * collects every mismatch as a line of text and expects none, so one run shows them all. Some
 * facts are read from the layout trees, some from views built of them, and some from the source
 * code by pattern.
 */
import { existsSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import './stage'
import { pictures } from '../sandbox/art/pictures'
import { written } from '../sandbox/art/press/workshop'
import { Button, buildView, Image, type LayoutNode, List, picturesOf, type Sprite } from '../src/engine'
import * as classes from '../src/runtimes'
import { ui } from '../src/ui'
import * as pieces from '../src/workbench/pieces/layouts'

const runtimes: Record<string, unknown> = { ...classes }
const layouts: Record<string, LayoutNode> = { ...ui, ...pieces }
/**
 * Lists everything below a node, parents before their children, but not the node itself.
 */
const inside = ({ child }: LayoutNode): LayoutNode[] => child.flatMap(node => [node, ...inside(node)])
const classesOf = (layout: LayoutNode) => inside(layout).flatMap(({ props }) => props.runtime ?? [])

test('every layout can be built, of classes that are known and pictures that are drawn', () => {
  const missing = Object.entries(layouts).flatMap(([name, layout]) => {
    buildView(layout)
    return [...picturesOf(layout).filter(address => !(address in pictures)), ...classesOf(layout).filter(path => !(path in runtimes))].map(
      what => `${name}: ${what}`,
    )
  })
  expect(missing).toEqual([])
})

test('every picture that a manager or a cell names is drawn', () => {
  // Only names written out in full are found; those put together with `$` are left out.
  const named = [...written('src/play').matchAll(/'((?:img|icon|common|font)\/[^'$]+\.(?:png|jpg))'/g)].map(([, address]) => address)
  expect(named.length).toBeGreaterThan(20)
  expect(named.filter(address => !(address in pictures))).toEqual([])
})

test('no picture is drawn out of shape', () => {
  const bent = Object.entries(layouts).flatMap(([name, layout]) =>
    inside(layout).flatMap(({ props: { skin, width, height } }) => {
      const { size, slice } = pictures[skin as string] ?? {}
      if (!size || slice || !width || !height) return []
      // A picture of 100 x 50 shown at 110 x 50 gives 1.1 and is reported, while 105 x 50 gives
      // 1.05 and passes. Sliced pictures may stretch, and without both measures there is nothing
      // to compare.
      const share = (Number(width) * size[1]) / (Number(height) * size[0])
      return Math.abs(share - 1) > 0.07 ? `${name}: ${skin} ${width} x ${height}, drawn ${size.join(' x ')}` : []
    }),
  )
  expect(bent).toEqual([])
})

test('no cell looks for a part that no layout has', () => {
  const parts = new Map<unknown, string[]>()
  for (const node of Object.values(layouts).flatMap(inside)) {
    const type = runtimes[node.props.runtime ?? '']
    // A class can serve several nodes, so their parts are put together: a name is lost only if
    // none of them has it.
    parts.set(type, [...(parts.get(type) ?? []), ...inside(node).map(({ props }) => props.name ?? '')])
  }
  const lost = Object.entries(runtimes).flatMap(([path, type]) => {
    const code = existsSync(`src/${path}.ts`) ? readFileSync(`src/${path}.ts`, 'utf8') : ''
    return [...code.matchAll(/this\.(?:set|part)(?:<\w+>)?\('(\w+)'/g)].flatMap(([, name]) =>
      parts.get(type)?.includes(name) ? [] : `${path}: ${name}`,
    )
  })
  expect([...new Set(lost)]).toEqual([])
})

test('a thumb finds 12 free below every button of a popup', () => {
  // Lists and whatever scrolls are passed over with all they contain, as their buttons do not stay
  // in one place.
  const buttonsIn = (node: Sprite): Sprite[] =>
    node instanceof List || node.scroller ? [] : node instanceof Button ? [node] : node.children.flatMap(buttonsIn)
  const tight = Object.entries(layouts).flatMap(([name, layout]) => {
    const view = buildView(layout),
      roller = view.children[0]?.children.findLast(part => part instanceof Image && part.skin === 'img/baseUI/roller.png')
    // A layout without the roller picture is not taken for a popup.
    if (!roller) return []
    return buttonsIn(view).flatMap(button => {
      // Measured on the stage, from the lower edge of the button to the top of the roller: 490 and
      // 500 leave 10, which is too little.
      const free = roller.localToStage(0, 0).y - button.localToStage(0, button.height).y
      return free < 12 ? [`${name} ${Object.entries(view).find(([, field]) => field === button)?.[0]}: ${free}`] : []
    })
  })
  expect(tight).toEqual([])
})
