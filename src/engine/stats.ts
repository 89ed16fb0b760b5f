import type { Sprite } from './Sprite'
import { stage } from './Stage'

const PERIOD = 500

/** What the last frames cost; `show` puts it into a corner of the page. */
export const stats = {
  /** Ms of script that each frame took since the last reading. */
  frames: [] as number[],
  /** Draws a frame at once: whoever measures many doesn't wait for the screen. */
  draw: () => {},
  panel: undefined as HTMLElement | undefined,
  since: 0,

  frame(start: number, end: number): void {
    stats.frames.push(end - start)
    if (end - stats.since < PERIOD) return
    if (stats.panel) stats.panel.textContent = stats.describe(end - stats.since)
    stats.since = end
    stats.frames = []
  },

  show(): void {
    stats.panel ??= document.body.appendChild(document.createElement('pre'))
    stats.panel.style.cssText =
      'position:fixed;left:0;bottom:0;margin:0;padding:2px 4px;font-size:11px;color:#fff;background:#0009;pointer-events:none'
  },

  hide(): void {
    stats.panel?.remove()
    stats.panel = undefined
  },

  describe(ms: number): string {
    const { frames } = stats,
      fps = (frames.length * 1000) / ms
    return `${fps.toFixed(0)} fps, ${(frames.reduce((sum, f) => sum + f, 0) / frames.length).toFixed(1)} ms, ${countNodes(stage)} nodes`
  },
}

const countNodes = (node: Sprite): number => node.children.reduce((sum, child) => sum + countNodes(child), 1)
