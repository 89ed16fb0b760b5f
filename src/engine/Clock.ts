import { answer, type Callback } from './Handler'
import { guard } from './fault'

// biome-ignore lint/suspicious/noExplicitAny: a callback gets the arguments it was registered with
type Fun = (...args: any[]) => unknown
interface Task {
  /** When it runs next, in the clock's time. */
  due: number
  /** 0 for a task that runs once. */
  every: number
  caller: unknown
  fun: Fun
  args: unknown[]
}
interface Tween {
  target: Record<string, number>
  to: Record<string, number>
  ms: number
  ease: Ease
  done?: Callback
  start: number
  /** The properties still on their way, with the values they left from; none while it waits for its start. */
  from: Map<string, number>
}

/** Turns a share of the time into a share of the way, both 0 to 1. */
export type Ease = (share: number) => number
export const linear: Ease = share => share
export const easeOut: Ease = share => 1 - (1 - share) ** 3
export const easeInOut: Ease = share => share * share * (3 - 2 * share)
/** Overshoots a little before it rests. */
export const backOut: Ease = share => 1 + 2.7 * (share - 1) ** 3 + 1.7 * (share - 1) ** 2

/**
 * Time in milliseconds with its timers and tweens. One clock drives the screen; a battle has its own, with a rate and a pause.
 * Callbacks run in the order in which they fall due, and `now` then reads the time at which they fell due: chains do not drift.
 * Caller and function together name a timer: started again, it replaces itself.
 */
export class Clock {
  now = 0
  /** Ms that went by besides, while the page slept and nothing moved. */
  slept = 0
  /** How fast this clock runs against the real one; acts at once. */
  playRate = 1
  paused = false
  private tasks: Task[] = []
  private frames: { caller: unknown; fun: Fun; args: unknown[]; once: boolean }[] = []
  private tweens: Tween[] = []

  once(ms: number, caller: unknown, fun: Fun, args: unknown[] = []) {
    this.schedule({ due: this.now + Math.max(0, ms), every: 0, caller, fun, args })
  }

  /** The first run comes after one interval. */
  loop(ms: number, caller: unknown, fun: Fun, args: unknown[] = []) {
    this.schedule({ due: this.now + ms, every: Math.max(1, ms), caller, fun, args })
  }

  nextFrame(caller: unknown, fun: Fun, args: unknown[] = []) {
    this.clear(caller, fun)
    this.frames.push({ caller, fun, args, once: true })
  }

  everyFrame(caller: unknown, fun: Fun, args: unknown[] = []) {
    this.clear(caller, fun)
    this.frames.push({ caller, fun, args, once: false })
  }

  clear(caller: unknown, fun: Fun) {
    this.tasks = this.tasks.filter(t => t.caller !== caller || t.fun !== fun)
    this.frames = this.frames.filter(t => t.caller !== caller || t.fun !== fun)
  }

  clearAll(caller: unknown) {
    this.tasks = this.tasks.filter(t => t.caller !== caller)
    this.frames = this.frames.filter(t => t.caller !== caller)
  }

  /**
   * Moves numeric properties from their present to the given values, through their setters.
   * A property that is already on its way leaves for its new end.
   */
  tween<T extends object>(target: T, to: { [K in keyof T]?: number }, ms: number, done?: Callback, ease: Ease = linear, delay = 0) {
    const tween = { target, to, ms, ease, done, start: 0, from: new Map() } as unknown as Tween
    this.tweens.push(tween)
    if (delay > 0) this.once(delay, tween, this.startTween, [this, tween])
    else this.startTween(this, tween)
  }

  /** Leaves the target where it is; nobody is told. */
  stopTween(target: object) {
    for (const tween of this.tweens) if (tween.target === target) this.clearAll(tween)
    this.tweens = this.tweens.filter(t => t.target !== target)
  }

  /** Leaves every target where it is. */
  stopTweens() {
    for (const tween of this.tweens) this.clearAll(tween)
    this.tweens = []
  }

  /** Ends every timer and tween. */
  reset() {
    this.tasks = []
    this.frames = []
    this.tweens = []
  }

  /** Lets real time pass. */
  step(ms: number) {
    if (this.paused) return
    let left = ms
    // a callback may change the rate or pause the clock: what is left of the real time then counts anew
    for (let task = this.next(left); task; task = this.next(left)) {
      left -= Math.max(0, task.due - this.now) / this.playRate
      this.now = Math.max(this.now, task.due)
      this.run(task, left)
      if (this.paused) return
    }
    this.now += left * this.playRate
    this.moveTweens()
    for (const frame of this.frames.slice()) {
      if (!this.frames.includes(frame)) continue
      if (frame.once) this.frames.splice(this.frames.indexOf(frame), 1)
      guard(frame.caller, frame.fun, ...frame.args)
    }
  }

  private schedule(task: Task) {
    this.clear(task.caller, task.fun)
    this.tasks.push(task)
  }

  private next(left: number): Task | undefined {
    const end = this.now + left * this.playRate
    let next: Task | undefined
    for (const task of this.tasks) if (task.due <= end && (!next || task.due < next.due)) next = task
    return next
  }

  private run(task: Task, left: number) {
    if (!task.every) this.tasks.splice(this.tasks.indexOf(task), 1)
    // a page that slept does not make up for the ticks it missed
    else task.due = Math.max(task.due + task.every, this.now + left * this.playRate)
    guard(task.caller, task.fun, ...task.args)
  }

  private startTween(clock: Clock, tween: Tween) {
    for (const other of clock.tweens.filter(t => t.target === tween.target && t.from.size)) {
      for (const key in tween.to) other.from.delete(key)
      if (!other.from.size) clock.drop(other)
    }
    tween.start = clock.now
    for (const key in tween.to) tween.from.set(key, tween.target[key])
    clock.once(tween.ms, tween, clock.endTween, [clock, tween])
  }

  private endTween(clock: Clock, tween: Tween) {
    clock.drop(tween)
    for (const key of tween.from.keys()) tween.target[key] = tween.to[key]
    answer(tween.done)
  }

  private drop(tween: Tween) {
    this.clearAll(tween)
    this.tweens = this.tweens.filter(t => t !== tween)
  }

  private moveTweens() {
    for (const { target, to, from, ease, start, ms } of this.tweens.slice())
      for (const [key, value] of from) target[key] = value + (to[key] - value) * ease(Math.min(1, (this.now - start) / ms))
  }
}

/** The screen's clock. */
export const clock = new Clock()
