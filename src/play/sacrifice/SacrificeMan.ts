import { LaterMan } from '../LaterMan'

/** Turns heroes and fragments into resources, merges heroes and takes their stars back. */
export class SacrificeMan extends LaterMan {
  /** To how many stars a hero falls back, and the prop that pays for it. */
  static readonly HEROBACKPSTAR = 9
  static readonly HEROBACKPROPID = 100210

  /** 1 for heroes, 2 for fragments, 3 for the way back. */
  openByType(_type: number): void {
    this.openUI()
  }

  /** Opens the merging of a hero, by its template. */
  openMergeHeroId(_heroTid: number): void {
    this.openUI()
  }
}
