/** What was stored in this run: all there is where the browser forbids storing, or where there is none. */
const kept = new Map<string, string>()

/** Short texts that this device remembers from one run to the next. */
export const Storage = {
  get(key: string): string | null {
    try {
      return kept.get(key) ?? localStorage.getItem(key)
    } catch {
      return null
    }
  },

  set(key: string, value: string) {
    kept.set(key, value)
    try {
      localStorage.setItem(key, value)
    } catch {
      // it lasts until the page closes
    }
  },
}
