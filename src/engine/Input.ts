import { clock } from './Clock'
import type { Scroller } from './Scroller'
import type { Sprite } from './Sprite'

/** Px that a finger may tremble within a tap: half as many on a phone's own screen. */
const TREMBLE = 16
/** Ms within which a second click makes a double click. */
const DOUBLE = 300

/** What a pointer did. It goes from the target through its ancestors to the stage, unless one stops it. */
export class TapEvent {
  /** Whose listener is called now. */
  currentTarget: Sprite
  stopped = false

  constructor(
    readonly type: string,
    /** The innermost node that takes taps. */
    readonly target: Sprite,
    readonly stageX: number,
    readonly stageY: number,
  ) {
    this.currentTarget = target
  }

  stop() {
    this.stopped = true
  }
}

interface Press {
  target: Sprite
  x: number
  y: number
  /** Scrollers under the finger, the topmost and innermost first. */
  scrollers: Scroller[]
  scroller?: Scroller
  moved: boolean
}

/** Finds out what a finger means: a tap, a scroll or a drag. One finger counts at a time. */
export class Input {
  private now?: Press
  private dragged?: { sprite: Sprite; offX: number; offY: number; drop: (taker: Sprite | null) => void }
  private lastX = 0
  private lastY = 0
  private lastClick?: { target: Sprite; time: number }

  constructor(private stage: Sprite) {}

  press(x: number, y: number) {
    if (this.now) this.cancel()
    const scrollers: Scroller[] = [],
      target = this.find(x, y, scrollers)
    this.now = { target, x, y, scrollers, moved: false }
    this.lastX = x
    this.lastY = y
    for (const scroller of scrollers) scroller.grab()
    this.send('press', target, x, y)
  }

  move(x: number, y: number) {
    const press = this.now
    if (!press) return
    if (!press.moved && Math.hypot(x - press.x, y - press.y) > TREMBLE) {
      press.moved = true
      const axis = Math.abs(x - press.x) > Math.abs(y - press.y) ? 'x' : 'y'
      if (!this.dragged) press.scroller = press.scrollers.find(s => s.axis === axis && s.max > 0)
      if (press.scroller) this.letGo(press)
    }
    if (this.dragged) this.dragged.sprite.pos(x - this.dragged.offX, y - this.dragged.offY)
    else press.scroller?.drag(press.scroller.axis === 'x' ? x - this.lastX : y - this.lastY)
    this.lastX = x
    this.lastY = y
    if (!press.scroller) this.send('move', press.target, x, y)
  }

  release(x: number, y: number) {
    const press = this.now,
      dragged = this.dragged
    if (!press) return
    this.now = this.dragged = undefined
    if (press.scroller) return press.scroller.release()
    for (const scroller of press.scrollers) scroller.release()
    this.letGo(press)
    const target = this.find(x, y)
    this.send('release', target, x, y)
    if (dragged) return dragged.drop(target === this.stage ? null : target)
    if (press.moved || target !== press.target || target.destroyed) return
    this.send('click', target, x, y)
    const twice = this.lastClick?.target === target && clock.now - this.lastClick.time < DOUBLE
    this.lastClick = twice ? undefined : { target, time: clock.now }
    if (twice) this.send('doubleClick', target, x, y)
  }

  /** The system took the finger away. */
  cancel() {
    const press = this.now,
      dragged = this.dragged
    this.now = this.dragged = undefined
    if (press?.scroller) press.scroller.release()
    else if (press) this.letGo(press)
    dragged?.drop(null)
  }

  /**
   * Lifts a sprite to the stage's top, where it follows the finger and takes no hits.
   * On release the node under the finger gets its "release" first; then `dropped` hears which node that was.
   */
  drag(sprite: Sprite, dropped: (taker: Sprite | null) => void) {
    const at = sprite.localToStage(sprite.pivotX, sprite.pivotY),
      { mouseEnabled } = sprite
    const drop = (taker: Sprite | null) => {
      sprite.mouseEnabled = mouseEnabled
      dropped(taker)
    }
    this.stage.addChild(sprite)
    sprite.mouseEnabled = false
    sprite.pos(at.x, at.y)
    this.dragged = { sprite, offX: this.lastX - at.x, offY: this.lastY - at.y, drop }
  }

  /** The target of a tap at a point; the stage where nothing is hit. */
  find(x: number, y: number, scrollers: Scroller[] = []): Sprite {
    let node = hit(this.stage, x, y, scrollers)
    while (node && !node.takesTaps && !node.disabled) node = node.parent
    return node ?? this.stage
  }

  private letGo(press: Press) {
    climb(new TapEvent('letGo', press.target, this.lastX, this.lastY))
  }

  private send(type: string, target: Sprite, x: number, y: number) {
    if (!target.disabled) climb(new TapEvent(type, target, x, y))
  }
}

/** Tells the target and all that it stood in when the event came: a click that closes its screen still reaches the stage. */
function climb(event: TapEvent) {
  const path: Sprite[] = []
  for (let node: Sprite | null = event.target; node; node = node.parent) path.push(node)
  for (const node of path) {
    if (event.stopped) return
    event.currentTarget = node
    node.react(event)
    node.event(event.type, event)
  }
}

/** The topmost node that takes or holds a tap at a point of its parent; on the way it collects the scrollers under the point. */
function hit(node: Sprite, px: number, py: number, scrollers: Scroller[]): Sprite | null {
  if (!node.visible || node.mouseEnabled === false) return null
  const { x, y } = node.fromParent(px, py)
  const inside = x >= 0 && y >= 0 && x < node.width && y < node.height
  if (node.clip && !inside) return null
  let found: Sprite | null = node.disabled && inside ? node : null
  for (let i = node.children.length - 1; i >= 0 && !found; i--) found = hit(node.children[i], x, y, scrollers)
  if (node.scroller && inside) scrollers.push(node.scroller)
  return found ?? (inside && (node.takesTaps || node.holdsTaps) ? node : null)
}
