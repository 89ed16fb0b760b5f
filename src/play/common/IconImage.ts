import { Image } from '../../engine'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'

/** One of the icons, by its name, in the size that it is given. */
export class IconImage extends Image {
  set iconId(id: string) {
    this.skin = id && ResMan.getUrl(ResType.IMAGE_ICON, id)
  }
}
