/*
 * Taps buttons, check boxes and radio buttons on the real stage, with pictures from a made-up
 * atlas and a stubbed loader. Sizes are known from the atlas at once, while the texture arrives
 * through promises and has to be waited for. The tests share one stage and one clock, so the
 * cleanup empties the first and moves the second on by a minute.
 */
import { TextureSource } from 'pixi.js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  type Button,
  build,
  button,
  type CheckBox,
  checkBox,
  clock,
  type Label,
  type LayoutNode,
  loader,
  radio,
  type Sprite,
  stage,
} from '..'
import { tapAt } from '../../workbench/hand'

beforeEach(() => {
  loader.atlas = { atlases: {}, pictures: { 'btn.png': { size: [200, 76], states: 2 }, 'check.png': { size: [40, 40], states: 2 } } }
  // Two states of 76 px lie one below the other in these 152 px, so the second state of the button
  // starts at y 76.
  loader.decode = async () => new TextureSource({ width: 200, height: 152 })
  vi.stubGlobal('fetch', async () => new Response(''))
})
afterEach(() => {
  for (const child of stage.children.slice()) child.dispose()
  clock.step(60_000)
})

const make = <T extends Sprite>(node: LayoutNode) => stage.addChild(build(node) as T)
const caption = (node: Sprite) => node.children[0] as Label
test('a button shows its second state and the colours of its states', async () => {
  const b = make<Button>(button({ skin: 'btn.png', label: '确定', labelColors: '#000001,#000002,#000003' }))
  await new Promise(resolve => setTimeout(resolve, 5))
  const look = () => [(b.view.children[0] as never as { texture: { frame: { y: number } } }).texture.frame.y, caption(b).color]
  // The steps build on one another: "disabled" is still selected and therefore keeps y 76. Its
  // colour would be the fourth; with three given, `Math.min(3, 2)` picks the last.
  const steps: [string, () => unknown, number, string][] = [
    ['up', () => {}, 0, '#000001'],
    ['pressed', () => stage.input.press(10, 10), 76, '#000003'],
    ['slipped off', () => [stage.input.move(10, 300), stage.input.release(10, 300)], 0, '#000001'],
    ['selected', () => (b.selected = true), 76, '#000003'],
    ['disabled', () => (b.disabled = true), 76, '#000003'],
  ]
  for (const [what, step, y, color] of steps) {
    step()
    expect([what, ...look()]).toEqual([what, y, color])
  }
  expect([b.width, b.height, caption(b).width, caption(b).align]).toEqual([200, 76, 200, 'center'])
  expect(stage.input.find(100, 38)).toBe(b)
})

test('a check box has changed when the click arrives; a radio button stays chosen', () => {
  const seen: boolean[] = []
  const check = make<CheckBox>(checkBox({ skin: 'check.png', label: '跳过', labelPadding: '8' }))
  check.on('click', null, () => seen.push(check.selected))
  // The picture is 40 wide and the padding 8, so the text starts at x 48 and a tap at 60 hits the
  // caption.
  expect([check.width, check.height]).toEqual([40 + 8 + caption(check).textWidth, 40])
  // its caption belongs to it
  tapAt(60, 20)
  tapAt(20, 20)
  check.mouseEnabled = false
  tapAt(20, 20)
  expect([seen, check.selected]).toEqual([[true, false], false])
  const choice = make<CheckBox>(radio({ skin: 'check.png', y: 100 }))
  tapAt(20, 120)
  tapAt(20, 120)
  expect(choice.selected).toBe(true)
})
