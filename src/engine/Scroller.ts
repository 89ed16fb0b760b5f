import { clock, easeOut } from './Clock'
import { Dispatcher } from './Dispatcher'

/** How far beyond its ends the content follows the finger, as a share of the way. */
const ELASTIC = 0.4
/** Ms to come to rest after a throw, and to spring back from beyond an end. */
const GLIDE = 700,
  SPRING = 250
/** A throw's way: px for each px a ms of speed. */
const THROW = 260

/** One way of scrolling: by finger, with momentum, or by code. Event: "scroll", at every change of the value. */
export class Scroller extends Dispatcher {
  elasticEnabled = true
  /** Length of the window and of the content behind it. */
  private view = 0
  private content = 0
  private _value = 0
  /** Px a ms, the way since it was last measured, and when that was. */
  private speed = 0
  private way = 0
  private lastMove = 0

  constructor(public axis: 'x' | 'y') {
    super()
  }

  /** How far the content is shifted each way. */
  get x(): number {
    return this.axis === 'x' ? this._value : 0
  }
  get y(): number {
    return this.axis === 'y' ? this._value : 0
  }

  /** Px by which the content has moved out at the start; clamped when set. */
  get value(): number {
    return this._value
  }
  set value(value: number) {
    this.stop()
    this.slide = this.clamp(value)
  }

  get max(): number {
    return Math.max(0, this.content - this.view)
  }

  get atEnd(): boolean {
    return this._value >= this.max - 1
  }

  measure(view: number, content: number) {
    this.view = view
    this.content = content
    if (this._value > this.max) this.value = this._value
  }

  /** Glides to a value. */
  tweenTo(value: number, ms = 300) {
    this.stop()
    clock.tween(this, { slide: this.clamp(value) }, ms, undefined, easeOut)
  }

  stop() {
    clock.stopTween(this)
  }

  grab() {
    this.stop()
    this.speed = this.way = 0
    this.lastMove = clock.now
  }

  drag(way: number) {
    const beyond = this._value < 0 || this._value > this.max
    this.measureSpeed(way)
    const next = this._value - way * (beyond ? ELASTIC : 1)
    this.slide = this.elasticEnabled ? next : this.clamp(next)
  }

  /** Some screens report several moves within one frame: these count together. */
  private measureSpeed(way: number) {
    const ms = clock.now - this.lastMove
    this.way += way
    if (!ms) return
    this.speed = this.speed * 0.4 - (this.way / ms) * 0.6
    this.way = 0
    this.lastMove = clock.now
  }

  /** The finger lets go: the content glides on, and comes back from beyond its ends. */
  release() {
    const idle = clock.now - this.lastMove > 80,
      end = this.clamp(this._value + (idle ? 0 : this.speed * THROW))
    if (end !== this._value) clock.tween(this, { slide: end }, this.clamp(this._value) === this._value ? GLIDE : SPRING, undefined, easeOut)
  }

  /** The value while it moves, beyond the ends too. */
  get slide(): number {
    return this._value
  }
  set slide(value: number) {
    if (value === this._value) return
    this._value = value
    this.event('scroll')
  }

  private clamp(value: number): number {
    return Math.min(this.max, Math.max(0, value))
  }
}
