/*
 * Checks how StarUtil lays out rows of stars and how UIRole puts a figure into a box. Both tests
 * run through tables of cases on one box that is kept throughout, so they also cover what an
 * earlier case has left behind. The table rows below supply the hero, skin and camp that the
 * figures are looked up by.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { faults, type Image, Sprite, stage } from '../../engine'
import type { AnimPlayer } from '../../engine/anim'
import { StarUtil } from './StarUtil'
import { UIRole } from './UIRole'

vi.spyOn(faults, 'report').mockReturnValue()
// Hero and skin share the prototype 1001, so '1001' and 2008 both lead to camp 2, while 2001 has
// no row and gets no light even at 14 stars.
useRows({
  HERO: [{ id: 100110, protoId: 1001, model: '1001', camp: 2 }],
  SKIN: [{ id: 2008, heroProtoId: 1001 }],
})
const box = () => stage.addChild(new Sprite()).size(200, 34)

test('stars count anew in the next colour after five and after nine, in the middle of their box', () => {
  const row = box()
  // With size 34 and gap -20 each star takes 14: six stars leave one of the second colour, at (200
  // - 14 - 20) / 2 = 83.
  const cases: [count: number, stars: string[], first?: number][] = [
    [0, []],
    [1, ['star0'], 83],
    [5, Array(5).fill('star0'), 55],
    [6, ['star1'], 83],
    [9, Array(4).fill('star1'), 62],
    [10, ['star2'], 83],
    [14, Array(5).fill('star2'), 55],
  ]
  // The row shrinks as well as grows, as from four stars at nine to one at ten.
  for (const [count, stars, first] of cases) {
    StarUtil.addStars(count, row, 34, -20)
    const shown = row.children as Image[]
    expect([count, shown.map(star => star.skin), shown[0]?.x]).toEqual([count, stars.map(name => `img/baseUI/${name}.png`), first])
  }
})

test('a box holds one figure on its lower edge, and high ranks shine in the colour of their camp', () => {
  const podium = box(),
    title = podium.addChild(new Sprite())
  const cases: [id: string | number, star: number, sign: string, light: string][] = [
    ['1001', 9, '', ''],
    ['1001', 10, '', 'Herorace/herorace_2'],
    [2008, 11, 'Herorace/heroracebottom_2', 'Herorace/herorace_2'],
    [2001, 14, '', ''],
  ]
  for (const [id, star, sign, light] of cases) {
    const role = UIRole.addUIRole(id, podium, star)
    // The title stays, the former figure is gone, and the new one stands at half the width of 200
    // and the full height of 34.
    expect([podium.children, role.x, role.y]).toEqual([[title, role], 100, 34])
    expect((role.children as AnimPlayer[]).map(part => part.skin)).toEqual([sign, `${id}/${id}`, light])
    // the same one goes on moving
    expect(UIRole.addUIRole(id, podium, star)).toBe(role)
  }
  UIRole.removeUIRole(podium)
  // A second removal finds no figure and must leave the title alone.
  UIRole.removeUIRole(podium)
  expect(podium.children).toEqual([title])
})
