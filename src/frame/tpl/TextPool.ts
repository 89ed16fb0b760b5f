const utf8 = new TextDecoder('utf-8', { ignoreBOM: true })
/** A power of two. */
const PLACES = 1 << 14

/** Turns cells into texts. Most cells say what another said before: they share one string, which spares decoding and memory. */
export class TextPool {
  private readonly texts: string[] = new Array(PLACES).fill('')
  /** The cells that the texts were decoded from. */
  private readonly sources: Uint8Array[] = new Array(PLACES).fill(new Uint8Array())
  private readonly starts = new Int32Array(PLACES)
  private readonly lengths = new Int32Array(PLACES)

  text(bytes: Uint8Array, from: number, to: number): string {
    const length = to - from
    if (length === 0) return ''
    // thirty-two bytes tell long texts apart well enough
    const step = (length >> 5) + 1
    let hash = length
    for (let i = to - 1; i >= from; i -= step) hash = (hash * 33) ^ bytes[i]
    const place = (hash ^ (hash >> 14)) & (PLACES - 1)
    if (this.lengths[place] === length && this.holds(place, bytes, from, to)) return this.texts[place]
    this.sources[place] = bytes
    this.starts[place] = from
    this.lengths[place] = length
    return (this.texts[place] = utf8.decode(bytes.subarray(from, to)))
  }

  private holds(place: number, bytes: Uint8Array, from: number, to: number): boolean {
    const source = this.sources[place]
    for (let i = from, j = this.starts[place]; i < to; i++, j++) if (bytes[i] !== source[j]) return false
    return true
  }
}
