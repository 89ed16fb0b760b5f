/*
 * Checks which screen a tap opens and which tab is marked afterwards, with plain objects in
 * Managers as the screens. Each logs its name in opened, and its fixed isOpen tells the bar
 * whether it agreed to open.
 */
import { beforeEach, expect, test } from 'vitest'
import type { Sprite } from '../../engine'
import { Managers } from '../Managers'
import { BottomBarMan } from './BottomBarMan'
import { tap } from '../../workbench/hand'
import '../../../test/stage'

const man = new BottomBarMan()
let opened: string[]

/** A feature that opens, or refuses to; some mark their tab themselves. */
const feature = (name: string, isOpen: boolean, tab?: number) => ({
  isOpen,
  openUI() {
    opened.push(name)
    // City and hero mark their tab before the bar does so itself, so marking twice must do no
    // harm.
    if (tab !== undefined) man.selectEnter(tab)
  },
})

beforeEach(() => {
  opened = []
  // Has to come before openUI, as the bar calls funcMan while it sets itself up.
  Object.assign(Managers, {
    funcMan: { regFuncImg() {} },
    mainCityMan: feature('city', true, 0),
    heroMan: feature('hero', true, 1),
    bagMan: feature('bag', true),
    guildMan: feature('guild', false),
    adventureMan: feature('adventure', true),
  })
  man.openUI()
  man.selectEnter(0)
})

test('a tap opens a screen once and marks its tab, unless the screen refuses', () => {
  const { btnMainCity, btnHero, btnBag, btnGuild, btnAdventure, tabEnter, boxSelect } = man.uiView
  const cases: [Sprite, string, number][] = [
    [btnHero, 'hero', 1],
    // another screen may lie over that of the marked tab
    [btnHero, 'hero', 1],
    [btnBag, 'bag', 2],
    [btnGuild, 'guild', 2],
    [btnAdventure, 'adventure', -1],
    [btnMainCity, 'city', 0],
  ]
  // The cases run in order: the guild refuses, so tab 2 stays marked from the bag before it.
  for (const [button, name, tab] of cases) {
    opened = []
    tap(button)
    expect([name, opened, tabEnter.selectedIndex]).toEqual([name, [name], tab])
    // For -1 there is no such item and the light is hidden, which makes the left side false
    // instead of a position.
    expect(boxSelect.visible && boxSelect.x).toBe(tab < 0 ? false : tabEnter.getChildByName(`item${tab}`)!.x)
  }
})

test('a screen marks its tab without being opened again', () => {
  man.selectEnter(5)
  man.selectEnter(5)
  expect([man.uiView.tabEnter.selectedIndex, opened]).toEqual([5, []])
})
