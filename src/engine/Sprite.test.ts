/*
 * Checks that sprites keep position, size, order and stage state right without waiting for a
 * frame: each test changes something and reads the result on the next line. The stage is shared,
 * so it is set to 750 by 1334 before each test and emptied afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Image, loader, Sprite, stage } from '.'

beforeEach(() => void stage.fitWindow(750, 1334))
afterEach(() => stage.removeChildren())

const node = (props: object, ...children: Sprite[]) => {
  const sprite = new Sprite()
  for (const child of children) sprite.addChild(child)
  return sprite.apply(props)
}
const place = ({ x, y, width, height }: Sprite) => [x, y, width, height]

test('docked nodes follow the stage, also with anchors, scales and inside others', () => {
  const corner = node({ width: 100, height: 50, right: 10, bottom: 20, anchorX: 0.5, anchorY: 0.5 })
  const centred = node({ width: 200, height: 100, centerX: 0, centerY: -10, scaleX: 0.5 })
  const page = stage.addChild(node({ left: 0, right: 0, top: 0, bottom: 0 }, corner, centred))
  expect(place(page)).toEqual([0, 0, 750, 1334])
  stage.fitWindow(750, 1624)
  expect(place(page)).toEqual([0, 0, 750, 1624])
  // From the right: 750 - 10 - 100 + 50 for the anchor gives 690; from below: 1624 - 20 - 50 + 25
  // gives 1579.
  expect(place(corner)).toEqual([690, 1579, 100, 50])
  // Docking counts the scaled width, (750 - 100) / 2 = 325, while width itself still reads 200.
  expect(place(centred)).toEqual([325, 752, 200, 100])
  corner.bottom = 0
  expect(corner.y).toBe(1599)
})

test('an anchor and docked children hold while the size follows the content', () => {
  const content = node({ width: 100, height: 40 }),
    mark = node({ width: 10, height: 10, right: 0, bottom: 0 }),
    popup = stage.addChild(node({ x: 300, y: 300, anchorX: 0.5, anchorY: 0.5 }, content, mark))
  // The popup takes its 100 by 40 from the content alone. Docked children are left out, since
  // their place depends on that size in turn.
  expect([popup.localToStage(0, 0), mark.x, mark.y]).toEqual([{ x: 250, y: 280 }, 90, 30])
  content.height = 80
  expect([popup.localToStage(0, 0), mark.x, mark.y]).toEqual([{ x: 250, y: 260 }, 90, 70])
  expect(popup.stageToLocal(250, 260)).toEqual({ x: 0, y: 0 })
})

test('coming onto the stage is told once, also through an ancestor; moving within it is not', () => {
  const news: string[] = [],
    inner = node({}),
    a = node({}, inner),
    b = stage.addChild(node({}))
  inner.on('display', null, () => news.push('in')).on('undisplay', null, () => news.push('out'))
  stage.addChild(a)
  a.visible = false
  // The new parent is on the stage too, so the move tells nothing; hiding the old one did not
  // count as leaving either.
  b.addChild(inner)
  stage.addChild(b)
  stage.removeChild(b)
  expect(news).toEqual(['in', 'out'])
})

test('children keep their order above the drawing of the node itself', () => {
  const [a, b, c] = [node({}), node({}), node({})],
    box = node({}, a, b)
  box.addChildAt(c, 0)
  box.drawRect(0, 0, 10, 10, '#ffffff')
  box.addChild(a)
  expect(box.children).toEqual([c, b, a])
  // The rectangle is the first child of the view but not of the node, hence the slice.
  expect(box.view.children.slice(1)).toEqual([c.view, b.view, a.view])
})

test('a ground that is late covers the screen before it, another picture hides nothing', () => {
  for (const name of ['ground.jpg', 'hero.png']) loader.atlas.pictures[name] = { size: [750, 1334] }
  // The load never calls back, so the picture stays late for the whole test.
  vi.spyOn(loader, 'load').mockReturnValue()
  const image = stage.addChild(new Image('ground.jpg')),
    covered = () => image.view.getLocalBounds().height
  expect(covered()).toBe(1334)
  image.skin = 'hero.png'
  expect(covered()).toBe(0)
})
