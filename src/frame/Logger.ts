/** The client's log. */
export const Logger = {
  // Looks `console` up at each call, so a method replaced later is used.
  log: (...values: unknown[]) => console.log(...values),
  warn: (...values: unknown[]) => console.warn(...values),
  error: (...values: unknown[]) => console.error(...values),
}
