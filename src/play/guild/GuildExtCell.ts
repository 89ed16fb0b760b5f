import { BaseCell } from '../common/BaseCell'

/** A way out of the guild's hall, as a tall picture. */
export interface GuildExt {
  skin: string
  /** Nothing is there yet. */
  gray: boolean
}

export class GuildExtCell extends BaseCell<GuildExt> {
  protected override fill(look: GuildExt): void {
    this.set('typeImg', look)
  }
}
