import { Container, Graphics, type Point } from 'pixi.js'
import { clock } from './Clock'
import { Dispatcher } from './Dispatcher'
import type { TapEvent } from './Input'
import type { Scroller } from './Scroller'

type Edge = 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY'

/** Ms for which something may be hidden without being news when it is back: a screen draws itself anew. */
const REDRAW = 50

export const pointerEvents = ['press', 'move', 'release', 'click', 'doubleClick'] as const

/**
 * A node of what is on the screen, with a size of its own: setting `width` and `height` never scales what is inside.
 * Position, pivot and docking are always up to date, so that callers can measure and place on the next line.
 *
 * Events: the pointer events, "drag" once the finger has moved away and nothing scrolls, "letGo" when a press ends in any way,
 * "resize", "display" and "undisplay" when it comes onto the stage or leaves it.
 */
export class Sprite extends Dispatcher {
  /** The engine's own node; nobody outside the engine touches it. */
  readonly view = new Container()
  name = ''
  parent: Sprite | null = null
  readonly children: Sprite[] = []
  /** True makes it the target of taps, false hides it and all inside from them; left out, it depends on who listens. */
  mouseEnabled?: boolean = undefined
  /** Lets taps that nothing inside takes go to what lies behind. */
  mouseThrough = false
  /** Takes the drags on the whole area and shifts the children. */
  scroller?: Scroller
  /** Buttons and fields take taps without being told. */
  protected tappable = false
  /** Made for fingers: however small it is, it can be hit as if it were as broad as one. */
  isControl = false
  /** Whether it stands on the stage, visible or not. */
  onStage = false
  destroyed = false
  private hiddenAt = -Infinity

  private _x = 0
  private _y = 0
  protected _width?: number
  protected _height?: number
  private _anchorX?: number
  private _anchorY?: number
  private _pivotX = 0
  private _pivotY = 0
  private _scaleX = 1
  private _scaleY = 1
  private _zoom = 1
  private _gray = false
  private _disabled = false
  private _resting = false
  /** Grey itself or inside something grey. */
  protected greyed = false
  private _mask: Sprite | null = null
  private _clip?: Graphics
  private _drawing?: Graphics
  private front?: Sprite
  private dock?: Partial<Record<Edge, number>>
  /** While many properties are being set. */
  protected settling = false

  get x(): number {
    return this._x
  }
  set x(value: number) {
    this._x = value
    this.moved()
  }

  get y(): number {
    return this._y
  }
  set y(value: number) {
    this._y = value
    this.moved()
  }

  /** Unset, the sizes follow the content. */
  get width(): number {
    return this._width ?? this.contentWidth
  }
  set width(value: number) {
    if (value === this._width) return
    this._width = Number.isNaN(value) ? undefined : value
    this.resized()
  }

  get height(): number {
    return this._height ?? this.contentHeight
  }
  set height(value: number) {
    if (value === this._height) return
    this._height = Number.isNaN(value) ? undefined : value
    this.resized()
  }

  /** The extent of what is inside. */
  protected get contentWidth(): number {
    return this.children.reduce((end, c) => (c.docked('x') ? end : Math.max(end, c.x + (c.width - c.pivotX) * c.scaleX)), 0)
  }
  protected get contentHeight(): number {
    return this.children.reduce((end, c) => (c.docked('y') ? end : Math.max(end, c.y + (c.height - c.pivotY) * c.scaleY)), 0)
  }

  get scaleX(): number {
    return this._scaleX
  }
  set scaleX(value: number) {
    this._scaleX = value
    this.moved()
  }

  get scaleY(): number {
    return this._scaleY
  }
  set scaleY(value: number) {
    this._scaleY = value
    this.moved()
  }

  scale(x: number, y = x): this {
    this._scaleX = x
    this._scaleY = y
    this.moved()
    return this
  }

  /** A passing scale about its own centre, for effects. It changes only what is seen: places, sizes and taps stay as they are. */
  get zoom(): number {
    return this._zoom
  }
  set zoom(value: number) {
    this._zoom = Math.max(0.001, value)
    this.place()
  }

  pos(x: number, y: number): this {
    this._x = x
    this._y = y
    this.moved()
    return this
  }

  size(width: number, height: number): this {
    this._width = width
    this._height = height
    this.resized()
    return this
  }

  /** In degrees. */
  get rotation(): number {
    return this.view.angle
  }
  set rotation(value: number) {
    this.view.angle = value
  }

  /** In degrees. */
  get skewX(): number {
    return (this.view.skew.x * 180) / Math.PI
  }
  set skewX(value: number) {
    this.view.skew.x = (value * Math.PI) / 180
  }

  get skewY(): number {
    return (this.view.skew.y * 180) / Math.PI
  }
  set skewY(value: number) {
    this.view.skew.y = (value * Math.PI) / 180
  }

  get alpha(): number {
    return this.view.alpha
  }
  set alpha(value: number) {
    this.view.alpha = value
  }

  get visible(): boolean {
    return this.view.visible
  }
  set visible(value: boolean) {
    if (value === this.visible) return
    this.view.visible = value
    if (!value) this.hiddenAt = clock.now
    else if (this.onStage && clock.now - this.hiddenAt >= REDRAW) this.appeared(this)
  }

  /** Visible with all that it stands in. */
  get isShown(): boolean {
    return this.visible && (this.parent?.isShown ?? true)
  }

  /** The point that the position gives, as a share of the size; it holds when the size changes. */
  get anchorX(): number | undefined {
    return this._anchorX
  }
  set anchorX(value: number | undefined) {
    this._anchorX = value
    this.place()
  }

  get anchorY(): number | undefined {
    return this._anchorY
  }
  set anchorY(value: number | undefined) {
    this._anchorY = value
    this.place()
  }

  /** The same point in pixels. */
  get pivotX(): number {
    return this._anchorX === undefined ? this._pivotX : this._anchorX * this.width
  }
  set pivotX(value: number) {
    this._anchorX = undefined
    this._pivotX = value
    this.place()
  }

  get pivotY(): number {
    return this._anchorY === undefined ? this._pivotY : this._anchorY * this.height
  }
  set pivotY(value: number) {
    this._anchorY = undefined
    this._pivotY = value
    this.place()
  }

  get left(): number | undefined {
    return this.dock?.left
  }
  set left(value: number | undefined) {
    this.dockTo('left', value)
  }
  get right(): number | undefined {
    return this.dock?.right
  }
  set right(value: number | undefined) {
    this.dockTo('right', value)
  }
  get top(): number | undefined {
    return this.dock?.top
  }
  set top(value: number | undefined) {
    this.dockTo('top', value)
  }
  get bottom(): number | undefined {
    return this.dock?.bottom
  }
  set bottom(value: number | undefined) {
    this.dockTo('bottom', value)
  }
  get centerX(): number | undefined {
    return this.dock?.centerX
  }
  set centerX(value: number | undefined) {
    this.dockTo('centerX', value)
  }
  get centerY(): number | undefined {
    return this.dock?.centerY
  }
  set centerY(value: number | undefined) {
    this.dockTo('centerY', value)
  }

  /** Shows it and all inside without colour; taps work as before. */
  get gray(): boolean {
    return this._gray
  }
  set gray(value: boolean) {
    this._gray = value
    this.inheritGrey()
  }

  /** Grey and dead: swallows taps without any effect. */
  get disabled(): boolean {
    return this._disabled || this._resting
  }
  set disabled(value: boolean) {
    this._disabled = value
    this.inheritGrey()
  }

  /** Disabled for a moment, whatever its screen says meanwhile. */
  set resting(value: boolean) {
    this._resting = value
    this.inheritGrey()
  }

  /** Only what lies under the mask's drawing shows. The mask stands in the same parent or inside. */
  get mask(): Sprite | null {
    return this._mask
  }
  set mask(value: Sprite | null) {
    this._mask = value
    this.view.mask = value?.view ?? null
  }

  /** Cuts off what reaches beyond its own rectangle, for the eye and for taps. */
  get clip(): boolean {
    return !!this._clip
  }
  set clip(value: boolean) {
    if (value === this.clip) return
    if (value) this._clip = this.addOwn(new Graphics())
    else this._clip!.destroy()
    if (!value) this._clip = undefined
    this.view.mask = this._clip ?? null
    this.cut()
  }

  /** Takes in children and sets many properties at once, as layouts give them; properties that it doesn't have are ignored. */
  apply(props: object, children: readonly Sprite[] = []): this {
    this.settling = true
    for (const child of children) this.addChild(child)
    for (const key in props) if (key in this) this[key as keyof this] = props[key as keyof typeof props]
    this.settling = false
    this.resized()
    return this
  }

  addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, this.children.length - (child.parent === this ? 1 : 0))
  }

  addChildAt<T extends Sprite>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index)
      return child
    }
    child.parent?.detach(child)
    child.parent = this
    this.view.addChildAt(child.view, this.ownCount + index)
    this.children.splice(index, 0, child)
    child.inheritGrey()
    if (!this.settling) child.place()
    this.contentChanged()
    child.setOnStage(this.onStage)
    return child
  }

  removeChild(child: Sprite): void {
    if (child.parent !== this) return
    this.detach(child)
    child.setOnStage(false)
  }

  removeSelf(): this {
    this.parent?.removeChild(this)
    return this
  }

  removeChildren(): void {
    for (const child of this.children.slice()) this.removeChild(child)
  }

  getChildAt(index: number): Sprite {
    return this.children[index]
  }

  getChildIndex(child: Sprite): number {
    return this.children.indexOf(child)
  }

  setChildIndex(child: Sprite, index: number): void {
    this.view.setChildIndex(child.view, this.ownCount + index)
    this.children.splice(this.children.indexOf(child), 1)
    this.children.splice(index, 0, child)
  }

  /** Looks among the direct children only. */
  getChildByName<T extends Sprite = Sprite>(name: string): T | null {
    return (this.children.find(c => c.name === name) as T | undefined) ?? null
  }

  contains(other: Sprite | null): boolean {
    for (let node = other; node; node = node.parent) if (node === this) return true
    return false
  }

  /** The direct child that a node is or stands in. */
  childWith(node: Sprite | null): Sprite | null {
    let child = node
    while (child && child.parent !== this) child = child.parent
    return child
  }

  /** A point of this node, seen from the stage. */
  localToStage(x: number, y: number): { x: number; y: number } {
    const { x: px, y: py } = this.toParent(x, y)
    return this.parent ? this.parent.localToStage(px, py) : { x: px, y: py }
  }

  stageToLocal(x: number, y: number): { x: number; y: number } {
    const { x: px, y: py } = this.parent ? this.parent.stageToLocal(x, y) : { x, y }
    return this.fromParent(px, py)
  }

  /** A point of this node, seen from its parent. */
  toParent(x: number, y: number): { x: number; y: number } {
    this.view.updateLocalTransform()
    const { x: px, y: py } = this.view.localTransform.apply(this.zoomed(x, y, 1 / this._zoom) as Point)
    return { x: px, y: py }
  }

  fromParent(x: number, y: number): { x: number; y: number } {
    this.view.updateLocalTransform()
    const { x: lx, y: ly } = this.view.localTransform.applyInverse({ x, y } as Point)
    return this.zoomed(lx, ly, this._zoom)
  }

  /** Draws a filled rectangle behind the children. */
  drawRect(x: number, y: number, width: number, height: number, color: string, alpha = 1): this {
    this.drawing.rect(x, y, width, height).fill({ color, alpha })
    return this
  }

  /** Draws a filled pie; 0 degrees point to the right, -90 up. */
  drawPie(x: number, y: number, radius: number, from: number, to: number, color: string): this {
    const start = (from * Math.PI) / 180,
      end = (to * Math.PI) / 180
    if (end > start) this.drawing.moveTo(x, y).arc(x, y, radius, start, end).lineTo(x, y).fill({ color })
    return this
  }

  clearDrawing(): this {
    this._drawing?.clear()
    return this
  }

  /** Ends it and all inside for good. */
  dispose(): void {
    if (this.destroyed) return
    this.removeSelf()
    this.destroyed = true
    for (const child of this.children.slice()) child.dispose()
    this.offAll()
    this.view.destroy({ children: true })
  }

  /** Whether a tap on its area belongs to it. */
  get takesTaps(): boolean {
    return this.mouseEnabled ?? (this.answersTaps || pointerEvents.some(type => this.hasListener(type)))
  }

  /** Whether a tap on it does something. A mere ground only keeps it from what lies behind. */
  get answersTaps(): boolean {
    return this.tappable || !!this.parent?.childrenTappable || this.hasListener('click')
  }

  /** Whether taps on its area go no further although it does not take them: a box with something tappable in it. */
  get holdsTaps(): boolean {
    return !this.mouseThrough && this._width !== undefined && this._height !== undefined && this.children.some(tappableInside)
  }

  /** For subclasses: their own part in a pointer event here or inside, or in "letGo", before any listener hears of it. */
  react(_event: TapEvent): void {}

  /** For subclasses: all that a layout gives, children and properties, is in place. */
  built(): void {}

  /** For subclasses: whether the children take taps for this node's sake, as the cells of a list do. */
  protected get childrenTappable(): boolean {
    return false
  }

  /** For subclasses: the node itself, or something inside, has come into sight where it stood. */
  protected appeared(node: Sprite): void {
    this.parent?.appeared(node)
  }

  /** For subclasses: fits what they draw to the present size. */
  protected fit(): void {}

  /** For subclasses: it came onto the stage or left it. */
  protected stageChanged(): void {}

  /** For subclasses: the picture changes between coloured and grey. */
  protected colourChanged(): void {}

  /** For subclasses: what the size follows has changed. */
  protected contentChanged(): void {
    if (this.settling || (this._width !== undefined && this._height !== undefined)) return
    if (this._anchorX !== undefined || this._anchorY !== undefined || this.dock) this.place()
    this.adjustInside()
    this.parent?.contentChanged()
  }

  /** For subclasses: a picture of the node itself, behind its children. */
  protected addOwn<T extends Container>(content: T): T {
    return this.view.addChildAt(content, this.ownCount) as T
  }

  /** For subclasses: a sprite before the children that is none of them, so that it doesn't scroll with them. It may stand beyond the edges, if nothing shines through it. */
  protected addFront<T extends Sprite>(front: T): T {
    this.front = front
    this.view.addChild(front.view)
    front.setOnStage(this.onStage)
    return front
  }

  protected resized(): void {
    if (this.settling) return
    this.place()
    this.fit()
    this.adjustInside()
    this.event('resize')
    this.parent?.contentChanged()
  }

  /** Pictures and drawings of the node itself lie behind its children. */
  private get ownCount(): number {
    return this.view.children.length - this.children.length - (this.front ? 1 : 0)
  }

  private detach(child: Sprite) {
    this.children.splice(this.children.indexOf(child), 1)
    this.view.removeChild(child.view)
    child.parent = null
    this.contentChanged()
  }

  private get drawing(): Graphics {
    this._drawing ??= this.addOwn(new Graphics())
    return this._drawing
  }

  /** For subclasses: to be called when what stands in front comes or goes. */
  protected cut() {
    const { _clip, front } = this
    _clip?.clear().rect(0, 0, this.width, this.height).fill(0)
    if (front?.visible) _clip?.rect(front.x, front.y, front.width, front.height).fill(0)
  }

  /** Brings up to date what keeps to this node's size: its clipping and the children docked to it. */
  private adjustInside() {
    this.cut()
    for (const child of this.children) if (child.dock) child.place()
  }

  private docked(axis: 'x' | 'y'): boolean {
    const d = this.dock
    return !!d && (axis === 'x' ? (d.left ?? d.right ?? d.centerX) !== undefined : (d.top ?? d.bottom ?? d.centerY) !== undefined)
  }

  private dockTo(edge: Edge, value: number | undefined) {
    this.dock = { ...this.dock, [edge]: value }
    this.place()
  }

  private moved() {
    this.place()
    this.parent?.contentChanged()
  }

  /** For subclasses: the scroller has moved. */
  protected placeChildren() {
    for (const child of this.children) child.place()
  }

  /** Brings the position up to date with docking, anchor, pivot, scale and the parent's scrolling. */
  private place() {
    if (this.settling || this.destroyed) return
    if (this.dock && this.parent) this.follow(this.dock, this.parent)
    const scroller = this.parent?.scroller
    const zoom = this._zoom
    const pivot = this.zoomed(this.pivotX, this.pivotY, 1 / zoom)
    this.view.position.set(this._x - (scroller?.x ?? 0), this._y - (scroller?.y ?? 0))
    this.view.scale.set(this._scaleX * zoom, this._scaleY * zoom)
    this.view.pivot.set(pivot.x, pivot.y)
  }

  /** A point moved towards the centre or away from it. */
  private zoomed(x: number, y: number, zoom: number): { x: number; y: number } {
    return zoom === 1 ? { x, y } : { x: x + (zoom - 1) * (x - this.width / 2), y: y + (zoom - 1) * (y - this.height / 2) }
  }

  private follow({ left, right, top, bottom, centerX, centerY }: Partial<Record<Edge, number>>, parent: Sprite) {
    const wide = left !== undefined && right !== undefined ? (parent.width - left - right) / this.scaleX : this._width
    const high = top !== undefined && bottom !== undefined ? (parent.height - top - bottom) / this.scaleY : this._height
    if (wide !== this._width || high !== this._height) {
      this._width = wide
      this._height = high
      return this.resized()
    }
    const width = this.width * this.scaleX,
      height = this.height * this.scaleY,
      px = this.pivotX * this.scaleX,
      py = this.pivotY * this.scaleY
    if (left !== undefined) this._x = left + px
    else if (right !== undefined) this._x = parent.width - right - width + px
    else if (centerX !== undefined) this._x = (parent.width - width) / 2 + centerX + px
    if (top !== undefined) this._y = top + py
    else if (bottom !== undefined) this._y = parent.height - bottom - height + py
    else if (centerY !== undefined) this._y = (parent.height - height) / 2 + centerY + py
  }

  private inheritGrey() {
    const greyed = this._gray || this.disabled || !!this.parent?.greyed
    if (greyed === this.greyed) return
    this.greyed = greyed
    this.colourChanged()
    for (const child of this.children) child.inheritGrey()
  }

  /** @internal */
  setOnStage(value: boolean) {
    if (value === this.onStage) return
    this.onStage = value
    this.stageChanged()
    this.event(value ? 'display' : 'undisplay')
    this.front?.setOnStage(value)
    for (const child of this.children.slice()) if (child.parent === this) child.setOnStage(value)
  }
}

export function tappableInside(node: Sprite): boolean {
  return node.mouseEnabled !== false && (node.takesTaps || node.children.some(tappableInside))
}
