/*
 * Checks that a Label's size, place and scroll range are right as soon as a property is set, since
 * measuring happens on reading and waits for no frame.
 */
import { afterEach, expect, test } from 'vitest'
import { Label, Sprite, stage } from '..'

afterEach(() => stage.removeChildren())

test('what follows a text is right on the next line', () => {
  const name = new Label('云中客'),
    level = new Label().apply({ right: 10, text: 1 }),
    row = stage.addChild(new Sprite())
  row.addChild(name)
  row.addChild(level)
  row.width = 400
  const [short, edge] = [name.textWidth, level.x + level.width]
  name.text = '云中客云中客'
  level.text = 12345
  expect([name.width, level.x + level.width, edge]).toEqual([short * 2, 390, 390])
  // Six characters instead of three at twice the size make four times the first width.
  name.fontSize *= 2
  expect(name.textWidth).toBe(short * 4)
})

test('a name in a narrow place runs downwards, and a text too long for its place is scrolled', () => {
  const name = new Label('孙悟空').apply({ width: 22, fontSize: 22, wordWrap: true }),
    line = new Label('孙').apply({ fontSize: 22 }).textHeight
  expect(name.height).toBe(line * 3)
  const manifesto = stage.addChild(new Label('宣言\n'.repeat(20))).apply({ width: 200, height: 100, overflow: 'scroll' })
  // The last line break opens no line, so 20 lines count here.
  expect(manifesto.scroller!.max).toBe(manifesto.textHeight - 100)
  manifesto.text = '短'
  expect(manifesto.scroller!.max).toBe(0)
})

test('a text that is too wide shrinks as far as it can be read, and grows again', () => {
  const name = new Label().apply({ width: 130, fontSize: 28, shrinks: true }),
    widthOf = (text: string) => {
      name.text = text
      return name.textWidth
    }
  // At 28 px five characters need 140, so the size drops to floor(28 * 130 / 140) = 26. Seven
  // would need 18, but three quarters of 28 is the floor: 21 * 7 = 147 runs over.
  expect([widthOf('云中客'), widthOf('云中客云中'), widthOf('云中客云中客云'), widthOf('云中')]).toEqual([84, 130, 147, 56])
})
