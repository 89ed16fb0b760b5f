import { clock } from './Clock'
import type { Scroller } from './Scroller'
import type { Sprite } from './Sprite'

/** Px that a finger may tremble within a tap: half as many on a phone's own screen. */
const TREMBLE = 16
/** Ms within which a second click makes a double click; an impatient thumb hasn't seen yet what the first one did. */
const DOUBLE = 300
/** Ms for which nobody can have seen what has opened under his finger, or elsewhere. */
const UNSEEN = 400,
  UNSEEN_ELSEWHERE = 250
/** Ms within which it is the player's own tap that changes something: that was expected. */
const OWN = 50
/** Ms for which a finger that lies still may be tapping. */
const TAP = 400
/** Px that a finger covers. */
export const FINGER = 88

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
  /** None for a finger that may scroll, and nothing else. */
  target?: Sprite
  x: number
  y: number
  /** Scrollers under the finger, the topmost and innermost first. */
  scrollers: Scroller[]
  scroller?: Scroller
  moved: boolean
  time: number
}

/** What has come into sight or moved, when, and for how many ms nobody can have seen it. */
interface News {
  node: Sprite
  time: number
  ms: number
}

/** Finds out what a finger means: a tap, a scroll or a drag. One finger counts at a time. */
export class Input {
  private now?: Press
  private dragged?: { sprite: Sprite; offX: number; offY: number; drop: (taker: Sprite | null) => void }
  private lastX = 0
  private lastY = 0
  private lastClick?: { target: Sprite; time: number; x: number; y: number; twice: boolean }
  /** When news have last waited for a finger: what comes after its tap is their doing. */
  heldAt = -Infinity
  private opened: News[] = []
  private shifted: News[] = []

  constructor(private stage: Sprite) {}

  /** A finger that is blind, or begins on what is disabled, may scroll and nothing else. */
  press(x: number, y: number, isBlind = false) {
    if (this.now) this.cancel()
    const scrollers: Scroller[] = [],
      found = this.find(x, y, scrollers),
      target = isBlind || found.disabled ? undefined : found
    this.now = { target, x, y, scrollers, moved: false, time: clock.now }
    this.lastX = x
    this.lastY = y
    // what glides meanwhile shows the player something
    if (!isBlind) for (const scroller of scrollers) scroller.grab()
    this.send('press', target, x, y)
  }

  move(x: number, y: number) {
    const press = this.now
    if (!press) return
    if (!press.moved && Math.hypot(x - press.x, y - press.y) > TREMBLE) {
      press.moved = true
      const axis = Math.abs(x - press.x) > Math.abs(y - press.y) ? 'x' : 'y'
      if (!this.dragged) press.scroller = press.scrollers.find(s => s.axis === axis && s.max > 0)
      if (!press.target) press.scroller?.grab()
      if (press.scroller) this.letGo(press)
      else if (!this.dragged) this.send('drag', press.target, press.x, press.y)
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
    if (!press.target) return
    this.letGo(press)
    const target = dragged ? this.exact(x, y) : this.find(x, y)
    this.send('release', target, x, y)
    if (dragged) return dragged.drop(target === this.stage ? null : target)
    if (press.moved || target !== press.target || target.destroyed) return
    // an answer has changed it under the finger
    if (this.shifted.some(({ node, time }) => time > press.time && node.contains(target))) return
    const last = this.lastClick,
      twice = last?.target === target && !last.twice && clock.now - last.time < DOUBLE
    // noted first: what it opens is its own doing
    this.lastClick = { target, time: clock.now, x, y, twice }
    this.send('click', target, x, y)
    if (twice) this.send('doubleClick', target, x, y)
  }

  /** Something opens, perhaps long after the tap that has asked for it. */
  surprise(node: Sprite, ms = UNSEEN) {
    this.opened = [...this.opened.filter(isFresh), { node, time: clock.now, ms }]
  }

  /** Something has come into sight by itself. */
  reveal(node: Sprite, ms?: number) {
    this.surprise(node, ms)
    this.shift(node)
  }

  /** Whether what happens now is what the last tap has done at once: the player expects that. */
  get isOwn(): boolean {
    const { time = -Infinity } = this.lastClick ?? {}
    return clock.now - time <= (time > this.heldAt ? OWN : 0)
  }

  /** An answer has opened something or put it in another's place: a tap elsewhere can't mean it yet. Who taps on in one place means whatever comes there. */
  shift(node: Sprite) {
    if (!this.isOwn) this.shifted = [...this.shifted.filter(isFresh), { node, time: clock.now, ms: UNSEEN_ELSEWHERE }]
  }

  /** A node takes the place of another one: what nobody can have seen there, nobody has seen here. */
  replace(old: Sprite, node: Sprite) {
    for (const news of [...this.opened, ...this.shifted]) if (news.node === old) news.node = node
  }

  /** What a finger may be tapping, while it neither moves nor stays. */
  get tapped(): Sprite | undefined {
    const { now } = this
    return now && !now.moved && clock.now - now.time < TAP ? now.target : undefined
  }

  /** Whether the finger has begun to scroll. */
  get isScrolling(): boolean {
    return !!this.now?.scroller
  }

  /**
   * Whether a finger can't mean yet what lies at a point: near its last tap it still means what it has tapped there, though that has
   * closed or something has opened over it; elsewhere, what stood there a moment ago.
   */
  isBlind(x: number, y: number): boolean {
    const { lastClick: last } = this,
      found = this.find(x, y),
      isNews = (news: News[]) => news.some(one => isFresh(one) && one.node.contains(found))
    if (!last || Math.hypot(x - last.x, y - last.y) >= FINGER) return isNews(this.shifted)
    if (isNews(this.opened)) return true
    if (clock.now - last.time >= DOUBLE) return false
    const { target } = last
    if (target.destroyed) return true
    // it may have moved
    const now = target.localToStage(target.width / 2, target.height / 2)
    return this.find(last.x, last.y) !== target && this.find(now.x, now.y) !== target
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

  /** The target of a tap at a point: what is hit there, unless a finger beside a small control means that; the stage where nothing is hit. */
  find(x: number, y: number, scrollers: Scroller[] = []): Sprite {
    const target = this.exact(x, y, scrollers),
      near: Near = { gap: Infinity }
    if (!isSmall(target)) touch(this.stage, x, y, near)
    return near.control ?? target
  }

  private exact(x: number, y: number, scrollers: Scroller[] = []): Sprite {
    let node = hit(this.stage, x, y, scrollers)
    while (node && !node.takesTaps && !node.disabled) node = node.parent
    return node ?? this.stage
  }

  private letGo({ target }: Press) {
    if (target) climb(new TapEvent('letGo', target, this.lastX, this.lastY))
  }

  private send(type: string, target: Sprite | undefined, x: number, y: number) {
    if (target && !target.disabled) climb(new TapEvent(type, target, x, y))
  }
}

const isFresh = ({ time, ms }: News) => clock.now - time < ms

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

const isSmall = (node: Sprite) => node.isControl && Math.min(node.width, node.height) < FINGER

interface Near {
  control?: Sprite
  gap: number
}
/**
 * Looks for the nearest control that would be hit if every small one were as broad as a finger.
 * It goes from the front to the back, and returns true where it has come to what covers the rest.
 */
function touch(node: Sprite, px: number, py: number, near: Near): boolean {
  if (!node.visible || node.mouseEnabled === false) return false
  const { x, y } = node.fromParent(px, py),
    { width, height } = node,
    aside = Math.max(-x, x - width, 0),
    above = Math.max(-y, y - height, 0),
    gap = Math.hypot(aside, above)
  if (node.clip && gap) return false
  for (let i = node.children.length - 1; i >= 0; i--) if (touch(node.children[i], x, y, near)) return true
  const isNear = aside <= Math.max(0, FINGER - width) / 2 && above <= Math.max(0, FINGER - height) / 2
  if (isNear && gap < near.gap && isSmall(node) && !node.disabled) Object.assign(near, { control: node, gap })
  return !gap && (node.disabled || node.takesTaps || node.holdsTaps)
}
