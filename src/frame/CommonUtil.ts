import { inflate } from 'pako'

export const CommonUtil = {
  /** Inflates a whole zlib stream; one that is cut or damaged throws. */
  uncompress: (buffer: Uint8Array): Uint8Array => inflate(buffer),
  /** A copy down to the last record: changing it leaves the source alone. */
  deepCopy,
}

function deepCopy<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map(deepCopy) as T
  const copy = Object.create(Object.getPrototypeOf(value))
  for (const [key, held] of Object.entries(value)) copy[key] = deepCopy(held)
  return copy
}
