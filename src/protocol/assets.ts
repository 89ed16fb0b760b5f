/** The forms in which resources travel from the resource server to the client. */

/** "version.json": the name under which each resource lies on the server, by address. */
export type VersionMap = Record<string, string>

/** "fileconfig.json": every picture with its size, so that nothing waits for a picture to know where it belongs. */
export interface AtlasMap {
  /** The pages of each atlas: addresses of pictures. */
  atlases: Record<string, string[]>
  pictures: Record<string, PictureInfo>
}

export interface PictureInfo {
  /** Of one state. */
  size: [width: number, height: number]
  /** Frames of this size, one below the other: plain, then chosen. 1 when left out. */
  states?: number
  /** Nine-slice margins: top, right, bottom, left. */
  slice?: [top: number, right: number, bottom: number, left: number]
  /** Where it lies in an atlas: the page's address and the corner. A picture without this is a file of its own. */
  at?: [page: string, x: number, y: number]
}

/** "anim/" + name + ".json": a figure of parts with motions, or a run of frames. Everything is cut from one picture. */
export type AnimInfo = FigureInfo | FramesInfo

/** "anim.json": the same for all that moves in fights, by name. */
export type AnimInfos = Record<string, AnimInfo>

export interface FramesInfo {
  image: string
  /** Frames a second. */
  rate: number
  frames: Cut[]
}

export interface FigureInfo {
  image: string
  /** In drawing order, the hindmost first. */
  parts: PartInfo[]
  /** The tracks of a motion run side by side, each for parts of its own; it ends with the longest. */
  motions: Record<string, TrackInfo[]>
}

/** A rectangle of the picture, and where its corner lies from the origin of what it shows. */
export type Cut = [x: number, y: number, width: number, height: number, left: number, top: number]

export interface PartInfo {
  name: string
  parent?: string
  /** The part's own origin in its parent; the part turns about it. */
  joint: [x: number, y: number]
  /** Left out where the part only carries others. */
  cut?: Cut
}

export interface TrackInfo {
  ms: number
  /** Moves evenly from key to key; otherwise it leaves and arrives gently. */
  even?: boolean
  /** Poses by share of the time, from 0 to 1; those between are blended. */
  keys: [share: number, pose: PoseInfo][]
}

/** Per part, where it differs from rest: turn in degrees, shift, scale and opacity. */
export type PoseInfo = Record<string, MoveInfo>
export interface MoveInfo {
  turn?: number
  x?: number
  y?: number
  sx?: number
  sy?: number
  alpha?: number
}
