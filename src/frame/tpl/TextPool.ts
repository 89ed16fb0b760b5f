const utf8 = new TextDecoder('utf-8', { ignoreBOM: true })
/** So many bits number the places. */
const BITS = 14,
  PLACES = 1 << BITS

/** Turns cells into texts. Most cells say what another said before: they share one string, which spares decoding and memory. */
export class TextPool {
  private readonly texts: string[] = new Array(PLACES).fill('')
  /** The cells that the texts were decoded from. */
  private readonly sources: DataView[] = new Array(PLACES).fill(new DataView(new ArrayBuffer(0)))
  private readonly starts = new Int32Array(PLACES)
  private readonly lengths = new Int32Array(PLACES)

  text(bytes: DataView, from: number, to: number): string {
    const length = to - from
    if (length === 0) return ''
    // four bytes at a time are quicker
    let hash = length,
      at = from
    for (; at + 4 <= to; at += 4) hash = Math.imul(hash, 33) ^ bytes.getInt32(at)
    for (; at < to; at++) hash = Math.imul(hash, 33) ^ bytes.getUint8(at)
    const place = Math.imul(hash, 0x9e3779b1) >>> (32 - BITS)
    if (this.lengths[place] === length && this.holds(place, bytes, from, to)) return this.texts[place]
    this.sources[place] = bytes
    this.starts[place] = from
    this.lengths[place] = length
    return (this.texts[place] = utf8.decode(new Uint8Array(bytes.buffer, bytes.byteOffset + from, length)))
  }

  private holds(place: number, bytes: DataView, from: number, to: number): boolean {
    const source = this.sources[place]
    let at = from,
      own = this.starts[place]
    for (; at + 4 <= to; at += 4, own += 4) if (bytes.getInt32(at) !== source.getInt32(own)) return false
    for (; at < to; at++, own++) if (bytes.getUint8(at) !== source.getUint8(own)) return false
    return true
  }
}
