import { expect, test } from 'vitest'
import { pictures } from '../sandbox/art/pictures'
import { StageConfig } from '../src/boot/StageConfig'
import { buildView, type LayoutNode, picturesOf } from '../src/engine'
import * as runtimes from '../src/runtimes'
import { ui } from '../src/ui'

StageConfig.init()

const classesOf = ({ child }: LayoutNode): string[] => child.flatMap(node => [node.props.runtime ?? '', ...classesOf(node)]).filter(Boolean)

test('every layout can be built, of classes that are known and pictures that are drawn', () => {
  const missing = Object.entries(ui).flatMap(([name, layout]) => {
    buildView(layout)
    return [...picturesOf(layout).filter(address => !(address in pictures)), ...classesOf(layout).filter(path => !(path in runtimes))].map(
      what => `${name}: ${what}`,
    )
  })
  expect(missing).toEqual([])
})
