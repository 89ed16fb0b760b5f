import { answer, backOut, type Callback, clock, easeOut, guard, Image, List, loader, rewind, Sprite, stage, type View } from '../engine'
import { LogicModule } from './LogicModule'
import { ScreenAdapter } from './ScreenAdapter'

/** How a screen stands among the others; see the table in `Screens`. */
export type Placement =
  /** Replaces what was open: closes every other main, full and popup screen. */
  | 'main'
  /** Lies over what was there and closes back onto it. */
  | 'full'
  /** Opens over everything open; hidden while a full screen that came later lies over it. */
  | 'popup'
  /** Bars and overlays: neither close others nor are closed with them. */
  | 'standing'
  /** Lives inside a box of another screen and goes with it. */
  | 'hosted'

const fill = { left: 0, right: 0, top: 0, bottom: 0 }

/** What the screens' order needs of a manager. */
export interface Screen {
  readonly isOpen: boolean
  readonly placement: Placement
  readonly level: number
  /** What a tap beside it does: 0 nothing is covered, 1 it closes, 2 the tap is swallowed. */
  readonly cover: number
  /** Opens with a short growth. */
  readonly grows: boolean
  /** A full screen that needs the place of the bottom bar too. */
  readonly coversBar: boolean
  readonly container?: Sprite
  readonly uiView: View
  /** Never closed, only hidden while another main screen is open. */
  readonly isHome: boolean
  /** Doesn't wait for its pictures: a loading screen covers it meanwhile, or there was nothing before it. */
  readonly showsAtOnce: boolean
  openUI(): void
  closeUI(): void
  /** Shows what the data say. */
  draw(): void
}

const COVER_COLOR = '#0d0a12',
  COVER_ALPHA = 0.74
const GROW_MS = 200,
  GROW_FROM = 0.88
const FADE_MS = 130,
  LIGHT_MS = 180
/** Ms for which a page waits for its pictures. */
const PATIENCE = 800
/** Ms in which a cell of a page's lists appears, and from one to the next; the last ones come together. */
const CELL_MS = 120,
  NEXT_MS = 12,
  STEPS = 16
/** Ms for which nobody can have seen what a screen has uncovered that closed by itself: he knows the place. */
const UNCOVERED = 300
/** So far, in px, a ground may be shaken and still count as covering the display. */
const SHAKE = 40

/**
 * The stage's layers, from bottom to top:
 *
 * | rank | what stands there |
 * |---|---|
 * | 0 | the city and the other main screens |
 * | 1 | standing screens of level 0: the bottom bar |
 * | 2 | full screens; the bottom bar lies over them, unless the last one covers it |
 * | 3 | standing screens of level 1 without a cover: the top bar |
 * | 4 | popups |
 * | 5 | standing screens of level 1 with a cover: the confirm box |
 * | 6 | standing screens of level 2: loading, role creation, toasts |
 * | 7 | short notices |
 * | 8 | the blocking alert |
 *
 * Within a layer the last opened is on top.
 */
class ScreenOrder {
  /** All layers begin below the phone's notch. */
  private root = stage.addChild(new Sprite().apply({ ...fill, mouseThrough: true }))
  private layers = Array.from({ length: 9 }, () => this.root.addChild(new Sprite().apply({ ...fill, mouseThrough: true })))
  /** Where each open screen stands: its cover, and the view in a frame of its own. */
  private frames = new Map<Screen, Sprite>()
  /** Open full screens and popups, in the order in which they came to the front. */
  private front: Screen[] = []
  /** The last full screen whose ground covers the whole display. */
  private ground?: Screen
  /** All open screens, those in boxes of others too, and which of them show older data than there are. */
  private shown = new Set<Screen>()
  private stale = new Set<Screen>()
  /** What darkens all behind the topmost popup. */
  private dark?: Sprite

  constructor() {
    // all layers are of one size, so a level is any of its layers
    ScreenAdapter.layers = [this.layers[0], this.layers[4], this.layers[6]]
    // grounds come late, and are changed
    clock.everyFrame(this, () => this.findGround() !== this.ground && this.hideCovered())
  }

  /** Keeps a strip of the stage's upper edge free; covers and backgrounds fill it all the same. */
  leaveOut(notchHeight: number) {
    this.root.top = notchHeight
  }

  get notices(): Sprite {
    return this.layers[7]
  }

  get alerts(): Sprite {
    return this.layers[8]
  }

  /** All that stand on the stage, except those in boxes of others. */
  get open(): Screen[] {
    return [...this.frames.keys()]
  }

  /** Draws all open screens anew: now those that are seen, each other one when it is seen again. */
  drawAll() {
    this.stale = new Set(this.shown)
    this.drawSeen()
  }

  /** The same for one of them: what it shows was changed by the player's choice. */
  drawLater(screen: Screen) {
    this.stale.add(screen)
    clock.nextFrame(this, this.drawSeen)
  }

  draw(screen: Screen) {
    this.stale.delete(screen)
    if (screen.isOpen) guard(screen, screen.draw)
  }

  private drawSeen() {
    // its neighbour would come to lie under the finger
    if (isRowTapped()) {
      stage.input.heldAt = clock.now
      return clock.nextFrame(this, this.drawSeen)
    }
    for (const screen of this.stale) if (this.isSeen(screen)) this.draw(screen)
  }

  /** A screen in a box of another one is seen with that. */
  isSeen({ uiView }: Screen): boolean {
    const [host, frame] = [...this.frames].find(([, frame]) => frame.contains(uiView)) ?? []
    return !host || host.placement === 'standing' || (frame!.visible && !this.isCovered(host))
  }

  /** Puts a screen where it belongs, after closing what it replaces. */
  show(screen: Screen) {
    this.shown.add(screen)
    // whatever it showed before, it begins anew; only the city lies as it was left
    if (!screen.isOpen && !screen.isHome) rewind(screen.uiView)
    if (screen.placement === 'main') this.closeOthers(screen)
    if (!screen.container) return this.raise(screen)
    if (!screen.isOpen) whenWhole(screen)
    screen.container.addChild(screen.uiView)
    this.clearPlace(screen)
  }

  hide(screen: Screen) {
    for (const set of [this.shown, this.stale]) set.delete(screen)
    screen.uiView.removeSelf()
    this.clearPlace(screen)
  }

  /** A screen no longer stands where it stood. */
  private clearPlace(screen: Screen) {
    const frame = this.frames.get(screen)
    this.front = this.front.filter(s => s !== screen)
    this.frames.delete(screen)
    if (frame && (screen.cover || screen.placement === 'full')) this.uncover(frame)
    // the dark that lay about it lifts
    if (frame && screen.cover) clock.tween<Sprite>(frame.apply({ mouseEnabled: false }), { alpha: 0 }, FADE_MS, () => frame.dispose())
    else frame?.dispose()
    this.refresh()
  }

  /** Nobody has tapped for what lay under a screen, unless he has closed it himself. */
  private uncover(frame: Sprite) {
    const frames = this.root.children.flatMap(({ children }) => children)
    if (!stage.input.isOwn) for (const other of frames.slice(0, frames.indexOf(frame))) stage.input.reveal(other, UNCOVERED)
  }

  /** Whether a full screen lies over this one and would hide it from the player. */
  private isCovered(screen: Screen): boolean {
    return this.front.slice(this.front.indexOf(screen) + 1).some(s => s.placement === 'full')
  }

  private raise(screen: Screen) {
    const layer = this.layers[rankOf(screen)],
      old = this.frames.get(screen)
    // a full screen that nothing covers stays under the popups that it has opened
    if (old?.parent === layer && screen.placement === 'full' && !this.isCovered(screen)) return
    this.front = this.front.filter(s => s !== screen)
    if (screen.placement === 'full' || screen.placement === 'popup') this.front.push(screen)
    // made anew, since the screen may have been given another placement
    const frame = this.makeFrame(screen, layer)
    this.frames.set(screen, frame)
    if (old) stage.input.replace(old, frame)
    old?.dispose()
    this.refresh()
  }

  /** The view moves into the new frame without leaving the stage: what stands in its boxes would close. */
  private makeFrame(screen: Screen, layer: Sprite): Sprite {
    const frame = layer.addChild(new Sprite().apply({ ...fill, mouseThrough: true }))
    if (screen.cover) frame.addChild(makeCover())
    if (screen.cover === 1) frame.children[0].on('click', screen, screen.closeUI)
    const holder = frame.addChild(new Sprite().apply({ ...fill, mouseThrough: true }))
    if (!screen.isOpen) appear(screen, frame, holder)
    holder.addChild(screen.uiView)
    return frame
  }

  private closeOthers(main: Screen) {
    const others = this.open.filter(s => s !== main && !s.isHome && s.placement !== 'standing')
    for (const screen of others.reverse()) {
      // whoever goes on leaves behind what was dropped there
      LogicModule.droppedAt = -Infinity
      if (screen.isOpen) screen.closeUI()
      // it holds itself back, with a question that must be seen
      if (screen.isOpen) this.raise(screen)
    }
  }

  /** Shows what nothing hides: the last main screen, and the popups that no full screen has covered. */
  private refresh() {
    const [mains] = this.layers
    for (const frame of mains.children) frame.visible = frame === mains.children.at(-1)
    for (const screen of this.front) if (screen.placement === 'popup') this.frames.get(screen)!.visible = !this.isCovered(screen)
    const full = this.front.findLast(screen => screen.placement === 'full')
    this.root.setChildIndex(this.layers[1], full?.coversBar ? 1 : 2)
    this.moveDark()
    this.hideCovered()
    clock.nextFrame(this, this.drawSeen)
  }

  /** Two covers would make what lies behind black: only the topmost one is drawn, and comes up softly where there was none. */
  private moveDark() {
    const covered = [...this.frames].flatMap(([{ cover }, frame]) => (cover && frame.visible ? [frame] : [])),
      [dark, ...others] = this.layers
        .flatMap(({ children }) => children)
        .filter(frame => covered.includes(frame))
        .map(frame => frame.children[0])
        .reverse(),
      before = this.dark
    this.dark = dark
    // a popup that closes gives the dark back at once
    if (dark && before && dark !== before) others.push(before)
    for (const other of others) {
      clock.stopTween(other)
      other.alpha = 0
    }
    if (dark && dark !== before) clock.tween<Sprite>(dark.apply({ alpha: before ? 1 : 0 }), { alpha: 1 }, FADE_MS)
  }

  private findGround(): Screen | undefined {
    return this.front.findLast(coversDisplay)
  }

  /** What lies behind a ground is not drawn, and what moves there stands still. */
  private hideCovered() {
    const pages = this.layers[2]
    this.ground = this.findGround()
    showFrom(this.root, this.ground && pages)
    showFrom(pages, this.ground && this.frames.get(this.ground))
  }
}

/** Whether a finger is tapping a row of a list. */
function isRowTapped(): boolean {
  for (let node = stage.input.tapped?.parent; node; node = node.parent) if (node instanceof List) return true
  return false
}

function rankOf({ placement, level, cover }: Screen): number {
  if (placement === 'standing') return [1, cover ? 5 : 3, 6][level]
  return { main: 0, full: 2, popup: 4, hosted: 0 }[placement]
}

/** Hides the children behind that one, or none. */
function showFrom({ children }: Sprite, first = children[0]) {
  for (const [i, child] of children.entries()) child.visible = i >= children.indexOf(first)
}

/** Whether the hindmost thing in a full screen is a picture that hides all behind it; not while that is still to come or the screen grows. */
function coversDisplay({ placement, uiView }: Screen): boolean {
  if (placement !== 'full') return false
  for (let node = uiView.parent!; node; node = node.children[0]) {
    if (!node.visible || node.alpha < 1 || node.zoom !== 1 || node.clip) return false
    if (node instanceof Image && node.isSolid) return fillsStage(node)
  }
  return false
}

function fillsStage(node: Sprite): boolean {
  const from = node.localToStage(0, 0),
    to = node.localToStage(node.width, node.height)
  return (
    Math.max(from.x, from.y, stage.width - to.x, stage.height - to.y) <= SHAKE &&
    to.x - from.x > stage.width - 1 &&
    to.y - from.y > stage.height - 1
  )
}

/**
 * Popups grow. Over pages the light comes up: the parts of a half-transparent page would shine through each other. That is only to the
 * eye: who opens a screen may measure it at once.
 */
function appear(screen: Screen, frame: Sprite, holder: Sprite) {
  const { placement, cover, grows, isHome } = screen
  stage.input.surprise(frame)
  if (placement === 'popup' || cover) stage.input.shift(frame)
  if (grows) clock.tween<Sprite>(holder.apply({ zoom: GROW_FROM }), { zoom: 1 }, GROW_MS, undefined, backOut)
  if (isHome || (placement !== 'main' && placement !== 'full')) return
  const veil = frame.addChild(makeCover()).apply({ mouseEnabled: false })
  whenWhole(screen, () => {
    // nobody has seen it before
    stage.input.surprise(frame)
    clock.tween<Sprite>(veil, { alpha: 0 }, LIGHT_MS, () => veil.dispose(), easeOut)
  })
}

/** What was there stays until the pictures of a page have come. Then it shows, and the cells of its lists come one after another. */
function whenWhole({ showsAtOnce, uiView }: Screen, then?: Callback) {
  if (showsAtOnce) return answer(then)
  stage.awaited++
  loader.whenCalm(PATIENCE, () => {
    stage.awaited--
    answer(then)
    reveal(uiView)
  })
}

function reveal(node: Sprite) {
  if (!node.visible) return
  if (!(node instanceof List)) return node.children.forEach(reveal)
  for (const [i, cell] of node.children.entries()) {
    // who hides one has plans for it
    if (cell.alpha < 1) continue
    cell.alpha = 0
    clock.tween<Sprite>(cell, { alpha: 1 }, CELL_MS, undefined, easeOut, Math.min(i, STEPS) * NEXT_MS)
  }
}

/** Darkens what lies behind, beside the notch too, and takes the taps there. */
export function makeCover(): Sprite {
  const cover = new Sprite(),
    draw = () => cover.clearDrawing().drawRect(0, 0, cover.width, cover.height, COVER_COLOR, COVER_ALPHA)
  return cover.on('resize', cover, draw).apply({ ...fill, top: -ScreenAdapter.notchHeight, mouseEnabled: true })
}

export const Screens = new ScreenOrder()
