const utf8 = new TextDecoder('utf-8', { ignoreBOM: true })

/** Reads the fields of the template file one after the other, the high byte first. A read past the end throws. */
export class ByteReader {
  private position = 0

  constructor(private readonly bytes: Uint8Array) {}

  get bytesAvailable(): number {
    return this.bytes.length - this.position
  }

  readInt16(): number {
    const at = this.take(2)
    return ((this.bytes[at] << 24) >> 16) | this.bytes[at + 1]
  }

  readInt32(): number {
    return (this.readInt16() << 16) | (this.readInt16() & 0xffff)
  }

  /** Shares the memory of the whole. */
  readArrayBuffer(length: number): Uint8Array {
    const at = this.take(length)
    return this.bytes.subarray(at, at + length)
  }

  readUTFString(): string {
    return utf8.decode(this.readArrayBuffer(this.readInt16() & 0xffff))
  }

  /** Blocks in a row, each behind its length. */
  readBlocks(count: number): Uint8Array {
    const start = this.position
    for (let i = 0; i < count; i++) this.take(this.readInt16())
    if (this.position === start) throw new RangeError(`${count} blocks wanted at ${start}`)
    return this.bytes.subarray(start, this.position)
  }

  private take(length: number): number {
    const at = this.position
    if (length < 0 || length > this.bytesAvailable) throw new RangeError(`${length} bytes wanted at ${at}, ${this.bytesAvailable} left`)
    this.position += length
    return at
  }
}
