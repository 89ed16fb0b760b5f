import { ImageSource, Rectangle, Texture, TextureSource } from 'pixi.js'
import type { AtlasMap, PictureInfo, VersionMap } from '../protocol/assets'
import { clock } from './Clock'
import { device } from './device'
import { answer, type Callback } from './Handler'

/** How a file is read. */
export type FileKind = 'image' | 'json' | 'text' | 'bytes'

interface Pending {
  kind: FileKind
  done: Callback<[unknown]>[]
  /** Nobody waits for it yet. */
  ahead: boolean
  /** Ends the present request; none while it waits for its turn. */
  abort?: AbortController
}

/** So many files are on their way at once: a browser asks one server for six, and its other questions must come through. */
const MOST = 5
/** Of those for which nobody waits. */
const MOST_AHEAD = 3
/** Ms after which a request that failed is made again. */
const RETRIES = [500, 1000, 2000, 4000, 8000]
/** A request that brings nothing for so many ms has failed. */
const SILENCE = 15_000

const kinds: Record<string, FileKind> = { png: 'image', jpg: 'image', webp: 'image', json: 'json', txt: 'text', fnt: 'text' }

/**
 * Fetches files of the resource server by their address and keeps them until they are cleared. A request that fails is made again,
 * unless the server has no such file: that gives null. What fails too often gives undefined, and may be there later. Nothing throws and
 * every callback runs.
 */
export class Loader {
  /** Where all addresses begin. */
  basePath = ''
  versions: VersionMap = {}
  atlas: AtlasMap = { atlases: {}, pictures: {} }
  private files = new Map<string, unknown>()
  private pending = new Map<string, Pending>()
  private cuts = new Map<string, Texture>()

  /** Calls back in the first frame in which nobody waits for a file, or for one of these, or after so many ms. */
  whenCalm(patience: number, done: Callback, files?: readonly string[]) {
    const latest = clock.now + patience,
      look = () => {
        if (clock.now < latest && [...this.pending].some(([address, { ahead }]) => !ahead && (files?.includes(address) ?? true))) return
        clock.clearAll(look)
        answer(done)
      }
    clock.everyFrame(look, look)
  }

  url(address: string): string {
    return this.basePath + (this.versions[address] ?? address)
  }

  /** Calls back with the file, at once when it is there already; several askers share one load. */
  load(address: string, done?: Callback<[unknown]>, kind = kindOf(address)) {
    this.want(address, false, kind, done)
  }

  /** The same for what will be wanted later: it comes when nobody waits for anything else. */
  loadAhead(address: string, done?: Callback<[unknown]>) {
    this.want(address, true, kindOf(address), done)
  }

  /** Takes over a file that came within another one; who waits for it has it now. */
  put(address: string, file: unknown) {
    if (this.files.has(address)) return
    this.pending.get(address)?.abort?.abort()
    this.end(address, file)
  }

  /** Loads every page of an atlas; the callback gets their addresses, or an empty value when one failed. */
  loadAtlas(name: string, done: Callback<[string[] | null]>) {
    const pages = this.atlas.atlases[name] ?? []
    if (!pages.length) return answer(done, null)
    let left = pages.length
    for (const page of pages) this.load(page, () => --left || answer(done, pages.every(p => this.files.has(p)) ? pages : null))
  }

  get<T>(address: string): T | null {
    return (this.files.get(address) as T) ?? null
  }

  /** Forgets a load under way; nobody is called for it. */
  cancel(address: string) {
    const pending = this.pending.get(address)
    this.pending.delete(address)
    pending?.abort?.abort()
    this.next()
  }

  /** Frees a loaded file. */
  clear(address: string) {
    const file = this.files.get(address)
    if (!this.files.delete(address) || !(file instanceof TextureSource)) return
    for (const [cut, texture] of this.cuts) if (texture.source === file) this.cuts.delete(cut)
    file.destroy()
  }

  /** What is known of a picture before it is loaded. */
  picture(address: string): PictureInfo | null {
    return this.atlas.pictures[address] ?? null
  }

  /** The file that a picture lies in. */
  fileOf(address: string): string {
    return this.picture(address)?.at?.[0] ?? address
  }

  /** One state of a picture, cut from its file; empty while that is not loaded. */
  texture(address: string, state = 0): Texture | null {
    const info = this.picture(address),
      source = this.get<TextureSource>(this.fileOf(address))
    if (!source) return null
    const [width, height] = info?.size ?? [source.width, source.height],
      [, x, y] = info?.at ?? ['', 0, 0]
    return this.cut(source, `${address}:${state}`, x, y + height * Math.min(state, (info?.states ?? 1) - 1), width, height)
  }

  /** A rectangle of a loaded picture, made once. */
  cut(source: TextureSource, key: string, x: number, y: number, width: number, height: number): Texture {
    const known = this.cuts.get(key)
    if (known) return known
    const texture = new Texture({ source, frame: new Rectangle(x, y, width, height) })
    this.cuts.set(key, texture)
    return texture
  }

  private want(address: string, ahead: boolean, kind: FileKind, done?: Callback<[unknown]>) {
    if (this.files.has(address)) return answer(done, this.files.get(address))
    const pending = this.pending.get(address) ?? { kind, done: [], ahead }
    pending.ahead &&= ahead
    if (done) pending.done.push(done)
    this.pending.set(address, pending)
    this.next()
  }

  /** Begins what may begin: first what somebody waits for. */
  private next() {
    const all = [...this.pending],
      running = all.filter(([, { abort }]) => abort),
      waiting = all.filter(([, { abort }]) => !abort),
      isIdle = running.length < MOST_AHEAD && running.every(([, { ahead }]) => ahead),
      next = waiting.find(([, { ahead }]) => !ahead) ?? (isIdle ? waiting[0] : undefined)
    if (!next || running.length >= MOST) return
    void this.run(...next)
    this.next()
  }

  private async run(address: string, pending: Pending) {
    const isWanted = () => this.pending.get(address) === pending
    let file: unknown
    for (const wait of [0, ...RETRIES]) {
      if (wait) await pause(wait)
      if (isWanted()) file = await this.fetch(this.url(address), pending).catch(() => undefined)
      if (file !== undefined || !isWanted()) break
    }
    if (isWanted()) this.end(address, file)
  }

  private end(address: string, file: unknown) {
    const asked = this.pending.get(address)?.done ?? []
    this.pending.delete(address)
    if (file != null) this.files.set(address, file)
    for (const callback of asked) answer(callback, file)
    this.next()
  }

  /** Answers null when the server has no such file, and throws when the request fails. */
  private async fetch(url: string, pending: Pending): Promise<unknown> {
    const abort = (pending.abort = new AbortController()),
      heard = () => clock.once(SILENCE, abort, abort.abort)
    heard()
    try {
      const reply = await fetch(url, { signal: abort.signal })
      if (reply.status === 404) return null
      if (!reply.ok) throw new Error(`${reply.status}`)
      const noted = new TransformStream<Uint8Array, Uint8Array>({
        transform(part, file) {
          heard()
          file.enqueue(part)
        },
      })
      return await this.read(new Response(reply.body!.pipeThrough(noted)), pending.kind)
    } finally {
      clock.clearAll(abort)
    }
  }

  private async read(file: Response, kind: FileKind): Promise<unknown> {
    if (kind === 'image') return this.decode(await file.blob())
    return kind === 'json' ? file.json() : kind === 'text' ? file.text() : file.arrayBuffer()
  }

  /** Makes a picture of a file. Without a screen there is nothing to draw: then it is replaced by something that only has a size. */
  decode = async (file: Blob): Promise<TextureSource> => new ImageSource({ resource: await createImageBitmap(file) })
}

const kindOf = (address: string): FileKind => kinds[address.split('?')[0].split('.').pop()!] ?? 'bytes'

/** Ends when the network returns, at the latest after that time unless the device knows that it has none. */
export const pause = (ms: number) =>
  new Promise<void>(resolve => {
    globalThis.addEventListener?.('online', () => resolve(), { once: true })
    if (!device.isOffline) clock.once(ms, resolve, resolve)
  })

export const loader = new Loader()
