import { expect, test } from 'vitest'
import { type Sprite, stage, Tab } from '../src/engine'
import type { BaseMan } from '../src/frame/BaseMan'
import { Screens } from '../src/frame/Screens'
import { buildings } from '../src/play/mainCity/entries'
import { Managers } from '../src/play/Managers'
import { workbench } from '../src/workbench'
import { middleOf } from '../src/workbench/hand'
import { enterWorld, pass } from './world'

/** Whether the middle of a node is seen, if nothing lies over it. */
function isShown(node: Sprite): boolean {
  const { x, y } = middleOf(node)
  for (let part: Sprite | null = node; part; part = part.parent) {
    const from = part.localToStage(0, 0),
      to = part.localToStage(part.width, part.height)
    if (!part.visible || ((part.clip || part === stage) && (x < from.x || y < from.y || x >= to.x || y >= to.y))) return false
  }
  return node.onStage
}

const houses = new Set(buildings.flatMap(([sign]): string[] => [sign, sign.replace('btn', 'box')]))
const tabsIn = (node: Sprite): Tab[] => [...(node instanceof Tab ? [node] : []), ...node.children.flatMap(tabsIn)]

/** Opens all that can be opened by name, and each of its tabs. */
function* everyPage(): Generator<BaseMan> {
  for (const name of workbench.screens) {
    workbench.openScreen(name)
    pass(1000)
    const front = Screens.open.filter(({ placement }) => placement !== 'standing').at(-1) as unknown as BaseMan
    yield front
    for (const tab of tabsIn(front.uiView).filter(isShown))
      for (const [i, { visible }] of tab.children.entries()) {
        if (!front.isOpen || !visible) continue
        tab.selectedIndex = i
        pass(500)
        yield front
      }
    workbench.clear()
    pass(300)
  }
}

test('a finger reaches every button that is seen', () => {
  enterWorld()
  workbench.ownAll()
  const { topBarMan, bottomBarMan, mainCityMan } = Managers,
    lost = new Set<string>()
  let seen = 0
  for (const man of everyPage()) {
    const { uiClass, uiView } = man,
      { buttons } = man as unknown as { buttons: Map<Sprite, unknown> }
    for (const button of buttons.keys()) {
      if (!button || !isShown(button)) continue
      seen++
      const { x, y } = middleOf(button),
        found = stage.input.find(x, y),
        field = Object.entries(uiView).find(([, value]) => value === button)![0]
      // houses of the city move under the finger, with their signs
      if (found === button || (man === mainCityMan && houses.has(field))) continue
      // popups that came by themselves may lie over it
      if (found === stage || [man, topBarMan, bottomBarMan].some(({ uiView }) => uiView?.contains(found))) lost.add(`${uiClass}.${field}`)
    }
  }
  expect([...lost]).toEqual([])
  expect(seen).toBeGreaterThan(500)
})
