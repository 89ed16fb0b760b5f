import { clock } from './Clock'
import { faults, guard } from './fault'

const SWEEP = 2000
/** Ms after which what failed, though the server may have it, is asked for again. */
export const AGAIN = 8000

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
  /** Who waits for the load, also after a failure that may pass; null once nothing more will come. */
  completes: Waiting<T>[] | null = []
  /** Everybody has been told how the first load ended. */
  protected told = false

  constructor(readonly key: string) {}

  protected abstract readonly value: T
  /** Frees the resource. */
  abstract clear(): void

  /** Asks for the resource; once everybody has been told that it failed, only when nobody waits for anything else. */
  protected abstract fetch(): void

  /** Calls everybody who waits, the last one first, with what the loader gave: after a failure at once, and again when the file has come. */
  protected finish(file: unknown, fault: string) {
    const waiting = [...(this.completes ?? [])].reverse(),
      isNews = !!file || !this.told
    if (file === undefined) clock.once(AGAIN, this, this.fetch)
    else this.completes = null
    if (!file && !this.told) faults.report(fault, this.key)
    this.told = true
    if (isNews) for (const { caller, callback } of waiting) guard(caller, callback, this.value)
  }

  /** @internal */
  acquire(caller: unknown, callback: (value: T) => void) {
    this.count++
    this.completes?.push({ caller, callback })
    if (this.told) guard(caller, callback, this.value)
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
    const pack = this.packs.get(key)
    if (pack) clock.clearAll(pack)
    pack?.clear()
    this.packs.delete(key)
  }
}
