/** A table of what was written in several places. Nothing may stand there twice: one of the two would be lost. */
export function unique<T>(entries: [id: string, value: T][]): Map<string, T> {
  const table = new Map<string, T>()
  for (const [id, value] of entries) {
    if (table.has(id)) throw new Error(`${id} stands twice`)
    table.set(id, value)
  }
  return table
}
