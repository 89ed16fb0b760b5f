/*
 * Checks that dot ids are unique, that a dot follows its set of owners, and that boxes without an
 * id get at most one dot. RedDotMan is shared by all the tests here, so what one sets stays on for
 * the next.
 */
import { expect, test } from 'vitest'
import { Sprite } from '../../engine'
import { DotId } from './DotId'
import { RedDotMan } from './RedDotMan'

const dot = (id: number) => {
  const picture = new Sprite()
  RedDotMan.regDot(id, picture)
  return picture
}

test('no two dots share a number', () => {
  const ids = Object.values(DotId)
  expect(ids.filter((id, i) => ids.indexOf(id) !== i)).toEqual([])
})

test('a dot is on while any owner holds it on', () => {
  // Equal in content but two objects: owners are told apart by identity, so letting go of hero
  // does not let go of position.
  const hero = { name: 'man' },
    position = { name: 'man' }
  const { HERO_ENTER, HERO_TAB, TOTEM } = DotId
  const early = dot(HERO_ENTER)
  const cases: [owner: unknown, on: boolean, shown: boolean][] = [
    [HERO_TAB, true, true],
    [TOTEM, false, true],
    [HERO_TAB, true, true],
    [position, true, true],
    [HERO_TAB, false, true],
    [hero, false, true],
    [position, false, false],
    [position, false, false],
  ]
  // Each row builds on the state the rows before it left, so their order matters. HERO_TAB is set
  // twice and released once, which is enough because owners form a set and are not counted.
  for (const [owner, on, shown] of cases) {
    RedDotMan.setDot(HERO_ENTER, owner, on)
    // a screen that is built only now shows the same
    expect([owner, on, early.visible, dot(HERO_ENTER).visible]).toEqual([owner, on, shown, shown])
  }
})

test('a box has one dot or none', () => {
  const box = new Sprite().size(100, 100)
  RedDotMan.removeDot(box)
  RedDotMan.addDot(box)
  RedDotMan.addDot(box)
  expect(box.children).toHaveLength(1)
  RedDotMan.removeDot(box)
  expect(box.children).toHaveLength(0)
})
