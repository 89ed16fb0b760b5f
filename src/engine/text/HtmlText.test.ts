/*
 * Checks HtmlText on the stage: its measured height sizes the box around it, and a tap reaches a
 * link only where that link's part lies.
 */
import { afterEach, expect, test } from 'vitest'
import { HtmlText, linkHtml, Sprite, stage } from '..'
import { tapAt } from '../../workbench/hand'

afterEach(() => stage.removeChildren())

test('a popup sized by its text stays centred', () => {
  const popup = stage.addChild(new Sprite()).apply({ x: 375, y: 600, width: 500, anchorX: 0.5, anchorY: 0.5 }),
    html = popup.addChild(new HtmlText())
  Object.assign(html.style, { width: 300, leading: 5, fontSize: 24 })
  const heights = ['一', '一<br>二<br>三<br>', '很长的文字'.repeat(10)].map(text => {
    html.innerHTML = text
    popup.height = html.textHeight + 100
    expect(popup.localToStage(0, popup.height / 2).y).toBe(600)
    return html.textHeight
  })
  const [one, three, wrapped] = heights
  // At size 24 a line is round(24 * 1.15) = 28 high, so three lines with two gaps make 3 * 28 + 2
  // * 5 = 94; the closing break adds no line.
  expect(three).toBe(one * 3 + 10)
  expect(wrapped).toBeGreaterThan(three)
})

test('a tapped link hands over its payload unchanged', () => {
  const payload = '{"name":"<b> \\"剑\\" {ds}","tid":"1 2"}',
    heard: string[] = []
  const html = stage.addChild(new HtmlText()).apply({ x: 20, y: 100, innerHTML: `看看我这个${linkHtml('[剑]', payload)}` })
  html.on('link', null, (link: string) => heard.push(link))
  tapAt(25, 110)
  expect(heard).toEqual([])
  // The text starts at x 20, so this is 5 px inside its right end, over the link.
  tapAt(15 + html.textWidth, 110)
  expect(heard).toEqual([payload])
})
