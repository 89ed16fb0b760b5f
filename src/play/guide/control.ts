import { List, type Sprite, stage, View } from '../../engine'
import { StrUtil } from '../../frame/util/StrUtil'

/** A part of the stage. */
export interface Area {
  x: number
  y: number
  width: number
  height: number
}

/**
 * Finds a control on an open screen, or the screen itself where no way is given. The way starts with the screen's field
 * and goes on with the names of parts, or the numbers of a list's cells: "list0Hero.0".
 */
export function findControl(screen: string, way: string): Sprite | undefined {
  let node = findView(stage, screen)
  for (const [i, part] of way.split('.').filter(Boolean).entries()) {
    const from: Sprite | undefined = node
    if (!from) return undefined
    if (!i) node = (from as unknown as Record<string, Sprite>)[part]
    else node = (from instanceof List ? cellOf(from, Number(part)) : from.getChildByName(part)) ?? undefined
  }
  return node
}

/** Where a control shows, or the part of it that a rectangle such as "0,0,100,50" names. */
export function areaOf(control: Sprite, rect: string): Area {
  const [left = 0, top = 0, wide = control.width, high = control.height] = StrUtil.splitToNumArr(rect),
    { x, y } = control.localToStage(left, top),
    end = control.localToStage(left + wide, top + high)
  return { x, y, width: end.x - x, height: end.y - y }
}

/**
 * Whether a tap on the middle of the area would reach the control: nothing lies over it, and it is on the screen.
 * Where a control that takes no taps marks a place, it's enough that its own screen is reached there.
 */
export function isWithinReach(control: Sprite, { x, y, width, height }: Area): boolean {
  const hit = stage.input.find(x + width / 2, y + height / 2)
  return (
    control.contains(hit) ||
    (hit !== stage && hit.contains(control)) ||
    (control.mouseEnabled === false && !!screenOf(control)?.contains(hit))
  )
}

/** The view that a node stands in. */
export const screenOf = (node: Sprite | null): Sprite | null => (!node || node instanceof View ? node : screenOf(node.parent))

function findView(node: Sprite, name: string): Sprite | undefined {
  if (node instanceof View && node.name === name) return node
  for (const child of node.children) {
    const found = findView(child, name)
    if (found) return found
  }
  return undefined
}

/** A cell that is out of sight is brought into it. */
function cellOf(list: List, index: number): Sprite | null {
  if (!list.getCell(index)) list.scrollTo(index)
  return list.getCell(index)
}
