/** What fingers do and eyes see, for tests and tools. */
import { clock, HtmlText, type Sprite, stage } from '../engine'

export function tapAt(x: number, y: number): void {
  stage.input.press(x, y)
  stage.input.release(x, y)
}

/** Taps the middle of a node, or a point beside it, whatever lies there, and lets a frame pass. */
export function tap(node: Sprite, right = 0, down = 0): void {
  const { x, y } = middleOf(node)
  tapAt(x + right, y + down)
  clock.step(16)
}

export const middleOf = (node: Sprite) => node.localToStage(node.width / 2, node.height / 2)

/** All texts that a node and what is inside show. */
export function textOf(node: Sprite): string {
  const own = node instanceof HtmlText ? node.innerHTML.replace(/<[^>]*>/g, '') : 'text' in node ? String(node.text) : ''
  return node.visible ? [own, ...node.children.map(textOf)].filter(Boolean).join(' ') : ''
}
