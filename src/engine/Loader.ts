import { ImageSource, Rectangle, Texture, TextureSource } from 'pixi.js'
import type { AtlasMap, PictureInfo, VersionMap } from '../protocol/assets'
import { answer, type Callback } from './Handler'

/** How a file is read. */
export type FileKind = 'image' | 'json' | 'text' | 'bytes'

interface Pending {
  done: Callback<[unknown]>[]
  abort: AbortController
}

const kinds: Record<string, FileKind> = { png: 'image', jpg: 'image', webp: 'image', json: 'json', txt: 'text', fnt: 'text' }

/**
 * Fetches files of the resource server by their address and keeps them until they are cleared.
 * Whatever fails gives an empty value; nothing throws and every callback runs.
 */
export class Loader {
  /** Where all addresses begin. */
  basePath = ''
  versions: VersionMap = {}
  atlas: AtlasMap = { atlases: {}, pictures: {} }
  private files = new Map<string, unknown>()
  private pending = new Map<string, Pending>()
  private cuts = new Map<string, Texture>()

  url(address: string): string {
    return this.basePath + (this.versions[address] ?? address)
  }

  /** Calls back with the file, at once when it is there already; several askers share one load. */
  load(address: string, done?: Callback<[unknown]>, kind: FileKind = kinds[address.split('?')[0].split('.').pop()!] ?? 'bytes') {
    if (this.files.has(address)) return answer(done, this.files.get(address))
    const waiting = this.pending.get(address)
    if (waiting) return done && waiting.done.push(done)
    const pending: Pending = { done: done ? [done] : [], abort: new AbortController() }
    this.pending.set(address, pending)
    this.fetch(this.url(address), kind, pending.abort.signal)
      .catch(() => null)
      .then(file => {
        if (this.pending.get(address) !== pending) return
        this.pending.delete(address)
        if (file !== null) this.files.set(address, file)
        for (const callback of pending.done) answer(callback, file)
      })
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
    this.pending.get(address)?.abort.abort()
    this.pending.delete(address)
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

  private async fetch(url: string, kind: FileKind, signal: AbortSignal): Promise<unknown> {
    const reply = await fetch(url, { signal })
    if (!reply.ok) return null
    if (kind === 'image') return this.decode(await reply.blob())
    return kind === 'json' ? reply.json() : kind === 'text' ? reply.text() : reply.arrayBuffer()
  }

  /** Makes a picture of a file. Without a screen there is nothing to draw: then it is replaced by something that only has a size. */
  decode = async (file: Blob): Promise<TextureSource> => new ImageSource({ resource: await createImageBitmap(file) })
}

export const loader = new Loader()
