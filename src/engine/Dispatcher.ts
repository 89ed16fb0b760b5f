import { guard } from './fault'

// biome-ignore lint/suspicious/noExplicitAny: a listener gets its own arguments, then the event's
type Fun = (...args: any[]) => unknown
interface Listener {
  caller: unknown
  fun: Fun
  args: unknown[]
  once: boolean
}

/** Somebody who can be listened to. Caller and function together name a listener: registered again, it replaces itself. */
export class Dispatcher {
  private listeners?: Map<string, Listener[]>

  on(type: string, caller: unknown, fun: Fun, args: unknown[] = []): this {
    return this.listen(type, { caller, fun, args, once: false })
  }

  once(type: string, caller: unknown, fun: Fun, args: unknown[] = []): this {
    return this.listen(type, { caller, fun, args, once: true })
  }

  off(type: string, caller: unknown, fun: Fun): this {
    const list = this.listeners?.get(type)?.filter(l => l.caller !== caller || l.fun !== fun)
    if (list) this.listeners!.set(type, list)
    return this
  }

  /** Ends all listening, or that to one type. */
  offAll(type?: string): this {
    if (type) this.listeners?.delete(type)
    else this.listeners = undefined
    return this
  }

  hasListener(type: string): boolean {
    return !!this.listeners?.get(type)?.length
  }

  /** Tells everybody who listens; who comes or goes meanwhile counts from the next time. */
  event(type: string, ...data: unknown[]): void {
    const list = this.listeners?.get(type)
    if (!list) return
    for (const listener of list) {
      if (listener.once) this.off(type, listener.caller, listener.fun)
      guard(listener.caller, listener.fun, ...listener.args, ...data)
    }
  }

  private listen(type: string, listener: Listener): this {
    this.listeners ??= new Map()
    const list = this.listeners.get(type) ?? []
    const same = list.findIndex(l => l.caller === listener.caller && l.fun === listener.fun)
    this.listeners.set(type, same < 0 ? [...list, listener] : list.with(same, listener))
    return this
  }
}
