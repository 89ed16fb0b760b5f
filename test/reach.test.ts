import { expect, test, vi } from 'vitest'
import { itemsOf, owned } from '../sandbox/server/bag'
import type { Player } from '../sandbox/server/Player'
import { type Sprite, stage, Tab } from '../src/engine'
import { BaseMan } from '../src/frame/BaseMan'
import { SoundMan } from '../src/frame/SoundMan'
import { Screens } from '../src/frame/Screens'
import { Managers } from '../src/play/Managers'
import { ItemType, walletFields } from '../src/protocol'
import { workbench } from '../src/workbench'
import { middleOf, tapAt } from '../src/workbench/hand'
import { answerLate, enterWorld, gm, pass } from './world'

/** One screen of so many is tapped twice: EVERY=1 takes minutes, and all of them. */
const EVERY = Number(process.env.EVERY ?? 16)
/** The requests that have cost the player something. */
const costly: string[] = []
vi.mock('../sandbox/server/answer', async original => {
  const { answer } = await original<typeof import('../sandbox/server/answer')>()
  return {
    answer(player: Player, id: string, body: unknown) {
      const before = goodsOf(player),
        isKnown = answer(player, id, body),
        after = goodsOf(player)
      if ([...before].some(([key, num]) => (after.get(key) ?? 0) < num)) costly.push(id)
      return isKnown
    },
  }
})

enterWorld()
workbench.ownAll()

/** All that a player has, by what it is. */
function goodsOf({ role }: Player): Map<string, number> {
  if (!role) return new Map()
  const wallet = Object.keys(walletFields).map((tid): [string, number] => [`0 ${tid}`, owned(role, ItemType.WEALTH, Number(tid))]),
    items = Object.values(ItemType).flatMap(type => itemsOf(role, type).map(({ _idHex, num }): [string, number] => [_idHex, num ?? 1]))
  return new Map([...wallet, ...items])
}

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

const inside = (node: Sprite): Sprite[] => [node, ...node.children.flatMap(inside)]
const tabsIn = ({ uiView }: BaseMan) => inside(uiView).filter(node => node instanceof Tab && isShown(node)) as Tab[]

/** By the fields and names that lead to it: cells of a list have one name. */
function nameOf({ uiClass, uiView }: BaseMan, node: Sprite): string {
  const field = Object.entries(uiView).find(([name, value]) => value === node && name !== 'parent')?.[0]
  if (field || !node.parent || node === uiView) return `${uiClass}.${field}`
  return `${nameOf({ uiClass, uiView } as BaseMan, node.parent)} ${node.name || node.constructor.name}`
}

/** Opens a screen by its name, on that item of one of its tabs. */
function open(name: string, tab = -1, item = 0): BaseMan {
  workbench.clear()
  workbench.openScreen(name)
  pass(500)
  const man = Screens.open.findLast(screen => screen instanceof BaseMan && screen.placement !== 'standing') as unknown as BaseMan,
    bar = tabsIn(man)[tab]
  if (bar) bar.selectedIndex = item
  if (bar) pass(100)
  return man
}

type Page = Parameters<typeof open>

/** Shows a screen, and then each item of its tabs. */
function* leafThrough(name: string): Generator<[BaseMan, Page]> {
  let man = open(name)
  const bars = tabsIn(man)
  yield [man, [name]]
  for (const tab of bars.keys()) {
    // what an earlier bar has turned to may lack this one
    if (tab) man = open(name)
    const bar = tabsIn(man)[tab]
    for (const [item, { visible }] of bar?.children.entries() ?? []) {
      if (!visible) continue
      bar.selectedIndex = item
      pass(100)
      yield [man, [name, tab, item]]
    }
  }
}

test('a finger reaches every button that is seen', { timeout: 300_000 }, () => {
  const { topBarMan, bottomBarMan, mainCityMan } = Managers,
    { boxLayer1, boxLayer2 } = mainCityMan.uiView,
    lost = new Set<string>()
  let seen = 0
  for (const name of workbench.screens)
    for (const [man] of leafThrough(name)) {
      const { buttons } = man as unknown as { buttons: Map<Sprite, unknown> }
      for (const button of buttons.keys()) {
        // the city's houses move under the finger
        if (!button || !isShown(button) || boxLayer1.contains(button) || boxLayer2.contains(button)) continue
        seen++
        const { x, y } = middleOf(button),
          found = stage.input.find(x, y)
        // popups that came by themselves may lie over it
        const isOwn = found === stage || [man, topBarMan, bottomBarMan].some(({ uiView }) => uiView?.contains(found))
        if (found !== button && isOwn) lost.add(nameOf(man, button))
      }
    }
  expect([...lost]).toEqual([])
  expect(seen).toBeGreaterThan(500)
})

test('whoever taps everything twice pays and uses up nothing twice, though answers come late, and hears each tap once', {
  timeout: 300_000,
}, () => {
  const tapped = new Set<string>(),
    twice: string[] = [],
    loud: string[] = [],
    sounds = vi.spyOn(SoundMan, 'playSound').mockReturnValue()
  // samples show fights that say little
  vi.stubGlobal('reportError', () => {})
  const pages = workbench.screens.filter((_, i) => i % EVERY === 0).flatMap(name => Array.from(leafThrough(name), ([, page]) => page))
  for (const page of pages) {
    for (const name of controlsOf(page).keys()) {
      if (tapped.has(name)) continue
      if (tapped.add(name).size % 50 === 0) {
        workbench.ownAll()
        gm('gain', '0:1:5000#0:0:5000000')
      }
      const control = controlsOf(page).get(name)
      if (!control) continue
      const { x, y } = middleOf(control)
      costly.length = 0
      answerLate()
      for (const _ of [1, 2]) {
        sounds.mockClear()
        tapAt(x, y)
        if (sounds.mock.calls.length > 1) loud.push(`${name}: ${sounds.mock.calls}`)
        pass(80)
      }
      pass(300)
      answerLate(0)
      if (costly.length > 1) twice.push(`${name}: ${costly}`)
    }
  }
  expect([twice, loud]).toEqual([[], []])
  expect(tapped.size).toBeGreaterThan(0)
})

/** The buttons of a page, by name; nothing where earlier taps have used up what it shows. */
function controlsOf(page: Page): Map<string, Sprite> {
  try {
    const man = open(...page)
    return new Map(
      inside(man.uiView)
        .filter(node => node.isControl && isShown(node) && !node.disabled)
        .map((node): [string, Sprite] => [nameOf(man, node), node])
        .filter(([name]) => /btn/i.test(name)),
    )
  } catch {
    return new Map()
  }
}
