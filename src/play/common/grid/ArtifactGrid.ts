/*
 * Draws the picture alone, without quality frame or count: tid 3 is drawn from `artifact1003`.
 */
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { ItemGrid } from './ItemGrid'

/** The picture of an artifact. */
export class ArtifactGrid extends ItemGrid {
  protected override updateInfo(): void {
    this.draw(ResMan.getUrl(ResType.IMAGE_ICON, `artifact${1000 + this.info.tid}`))
  }
}
