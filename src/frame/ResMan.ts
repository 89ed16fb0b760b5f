import { animAddress } from '../engine/FramePack'
import type { Callback } from '../engine/Handler'
import { loader } from '../engine/Loader'
import type { AtlasMap } from '../protocol/assets'
import type { ResType } from './ResType'
import { single } from './single'

const addresses: Record<ResType, (name: string) => string> = {
  image: name => `img/${name}`,
  imageBaseUI: name => `img/baseUI/${name}`,
  imageIcon: name => `icon/${name}.png`,
  frame: animAddress,
  atlas: name => loader.atlas.atlases[name]?.[0] ?? '',
  temp: name => name,
}

/** Resources by their kind and name. */
export class ResMan {
  static readonly getIns = single(() => new ResMan())

  /** Takes over the atlas map, which the start has loaded. */
  init() {
    loader.atlas = loader.get<AtlasMap>('fileconfig.json') ?? loader.atlas
  }

  /** The handler gets what was loaded, or an empty value. */
  static load(kind: ResType, name: string, handler: Callback<[unknown]>) {
    if (kind === 'atlas') loader.loadAtlas(name, handler)
    else loader.load(ResMan.getUrl(kind, name), handler)
  }

  /** The address that a layout would give as the skin of the same picture. */
  static getUrl(kind: ResType, name: string): string {
    return addresses[kind](name)
  }
}
