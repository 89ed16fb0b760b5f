import { unzlibSync } from 'fflate'

export const CommonUtil = {
  /** Inflates a whole zlib stream; one that is cut or damaged throws. */
  uncompress(buffer: Uint8Array): Uint8Array {
    const data = unzlibSync(buffer),
      checksum = buffer.subarray(-4).reduce((sum, byte) => (sum << 8) | byte, 0)
    if (adler32(data) !== checksum) throw new Error('damaged data')
    return data
  },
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

/** The checksum that ends a zlib stream. */
function adler32(data: Uint8Array): number {
  let a = 1,
    b = 0
  for (let i = 0; i < data.length; a %= 65521, b %= 65521) {
    // of so few bytes the sums are small integers, which are quick
    const end = Math.min(i + 3800, data.length)
    for (; i + 4 <= end; i += 4) {
      b += 4 * a + 4 * data[i] + 3 * data[i + 1] + 2 * data[i + 2] + data[i + 3]
      a += data[i] + data[i + 1] + data[i + 2] + data[i + 3]
    }
    for (; i < end; i++) b += a += data[i]
  }
  return (b << 16) | a
}
