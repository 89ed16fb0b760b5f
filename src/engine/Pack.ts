import { clock } from './Clock'
import { guard } from './fault'

const SWEEP = 2000

/** Who waits for a pack, and the function to call when it is ready. */
interface Waiting<T> {
  caller: unknown
  callback: (value: T) => void
}

/**
 * One shared resource with a count of its users. It is freed only after nobody has used it for a while.
 * Each kind of pack keeps its own shelf.
 */
export abstract class Pack<T> {
  /** Acquisitions not yet released. */
  count = 0
  /** Who waits for the load; null once it has ended, well or not. */
  completes: Waiting<T>[] | null = []

  constructor(readonly key: string) {}

  protected abstract readonly value: T
  /** Frees the resource. */
  abstract clear(): void

  /** Calls everybody who waited, the last one first. */
  protected finish() {
    const waiting = this.completes ?? []
    this.completes = null
    for (const { caller, callback } of waiting.reverse()) guard(caller, callback, this.value)
  }

  /** @internal */
  acquire(caller: unknown, callback: (value: T) => void) {
    this.count++
    if (this.completes) this.completes.push({ caller, callback })
    else guard(caller, callback, this.value)
  }

  /** @internal Answers whether nobody uses it any more. */
  release(caller: unknown): boolean {
    this.count = Math.max(0, this.count - 1)
    const waiting = this.completes?.findIndex(w => w.caller === caller) ?? -1
    if (waiting >= 0) this.completes!.splice(waiting, 1)
    return !this.count
  }
}

/** The packs of one kind by key, and since when the idle ones have been idle. */
export class Shelf<T, P extends Pack<T>> {
  private packs = new Map<string, P>()
  private idle = new Map<string, number>()
  private started = false

  constructor(
    private make: (key: string) => P,
    /** Ms for which an idle pack is kept. */
    private grace: () => number,
  ) {}

  /** Takes a pack for the caller, who gives back the one it held before. The callback may run before this returns. */
  getRes(key: string, caller: unknown, callback: (value: T) => void, previous?: P | null): P {
    if (!this.started) clock.loop(SWEEP, this, this.clearRes)
    this.started = true
    this.delRes(previous, caller)
    const pack = this.packs.get(key) ?? this.make(key)
    this.packs.set(key, pack)
    this.idle.delete(key)
    pack.acquire(caller, callback)
    return pack
  }

  delRes(pack: P | null | undefined, caller: unknown) {
    if (pack?.release(caller)) this.idle.set(pack.key, clock.now)
  }

  /** Frees what has been idle for its grace period. */
  clearRes() {
    for (const [key, since] of this.idle)
      if (clock.now - since >= this.grace()) {
        this.clearOneRes(key)
        this.idle.delete(key)
      }
  }

  clearOneRes(key: string) {
    this.packs.get(key)?.clear()
    this.packs.delete(key)
  }
}
