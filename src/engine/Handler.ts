import { guard } from './fault'

// biome-ignore lint/suspicious/noExplicitAny: a callback gets its own arguments, then the caller's
type Fun = (...args: any[]) => unknown

/** A callback as an object: a method on its caller, with arguments that come before those of the call. */
export class Handler {
  private done = false

  constructor(
    readonly caller: unknown,
    readonly method: Fun,
    readonly args: unknown[] = [],
    readonly once = true,
  ) {}

  static create(caller: unknown, method: Fun, args: unknown[] = [], once = true): Handler {
    return new Handler(caller, method, args, once)
  }

  run(...data: unknown[]): unknown {
    if (this.done) return
    this.done = this.once
    return this.method.apply(this.caller, [...this.args, ...data])
  }
}

/** What callers may pass wherever an answer is awaited. */
export type Callback<A extends unknown[] = []> = ((...args: A) => unknown) | Handler

/** Calls a callback if there is one. */
export function answer<A extends unknown[]>(callback: Callback<A> | null | undefined, ...args: A): unknown {
  if (!callback) return
  return callback instanceof Handler ? guard(callback, callback.run, ...args) : guard(undefined, callback, ...args)
}
