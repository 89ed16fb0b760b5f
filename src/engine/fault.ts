/** Where the engine reports what went wrong; the client's configuration puts its own reporter here. */
export const faults = {
  report: (kind: string, text: string) => console.error(kind, text),
}

/** Runs a callback of somebody else: what it throws reaches the page's error hook and stops nobody. */
export function guard<A extends unknown[]>(caller: unknown, fun: (...args: A) => unknown, ...args: A): unknown {
  try {
    return fun.apply(caller, args)
  } catch (error) {
    globalThis.reportError(error)
  }
}
