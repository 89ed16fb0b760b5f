import type { Texture, TextureSource } from 'pixi.js'
import type { AnimInfos, FramesInfo } from '../protocol/assets'
import { loader } from './Loader'
import { Pack, Shelf } from './Pack'
import { device } from './device'

/** One picture of a run, and where its corner lies from the origin of what it shows. */
export interface Frame {
  texture: Texture
  x: number
  y: number
}

/** Where the description of an animation lies. */
export const animAddress = (name: string) => `anim/${name}.json`

const ALL = 'anim.json',
  FAULT = 'FramePackLoadFail'

/** Fetches the descriptions of all that moves in fights at once, when nobody waits for anything. Others come one by one. */
export function loadAnims(): void {
  loader.loadAhead(ALL, file => {
    for (const [name, info] of Object.entries((file ?? {}) as AnimInfos)) loader.put(animAddress(name), info)
    loader.clear(ALL)
  })
}

/** A run of frames shared by everybody who plays it. Its users get the frames once they are loaded; a failed run has none. */
export class FramePack extends Pack<readonly Frame[]> {
  private static shelf = new Shelf<readonly Frame[], FramePack>(
    skin => new FramePack(skin),
    () => (device.native ? 1000 : 10000),
  )
  static getRes = FramePack.shelf.getRes.bind(FramePack.shelf)
  static delRes = FramePack.shelf.delRes.bind(FramePack.shelf)

  protected value: Frame[] = []
  private image = ''

  constructor(skin: string) {
    super(skin)
    this.fetch()
  }

  /** Its description is small and stays. */
  clear() {
    loader.cancel(animAddress(this.key))
    loader.cancel(this.image)
    loader.clear(this.image)
  }

  protected fetch() {
    const load = this.told ? 'loadAhead' : 'load'
    loader[load](animAddress(this.key), file => {
      const info = file as FramesInfo | null | undefined
      if (!info) return this.finish(info, FAULT)
      this.image = info.image
      loader[load](info.image, picture => {
        if (picture) this.value = this.cut(picture as TextureSource, info)
        this.finish(picture, FAULT)
      })
    })
  }

  private cut(picture: TextureSource, { frames }: FramesInfo): Frame[] {
    return frames.map(([x, y, width, height, left, top], i) => ({
      texture: loader.cut(picture, `${this.key}:${i}`, x, y, width, height),
      x: left,
      y: top,
    }))
  }
}
