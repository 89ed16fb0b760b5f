import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { AttrCell } from '../../common/AttrCell'
import { BaseCell } from '../../common/BaseCell'
import { STARS, type StarAttr } from './PalaceStarStore'

/** What a star gives, bright once it is lit. */
export class StarAttrCell extends AttrCell {
  protected override fill(attr: StarAttr & { gap: string }): void {
    super.fill(attr)
    this.alpha = attr.isLit ? 1 : 0.55
  }
}

interface Constellation {
  id: number
  name: string
  /** How many of its stars are. */
  lit: number
  isShown: boolean
}

/** A constellation of a chart, in gold when it is full. */
export class PalaceStarHeroCell extends BaseCell<Constellation> {
  protected override fill({ id, name, lit, isShown }: Constellation): void {
    this.set('imgCtn', { skin: `img/Palace/star_f${lit < STARS ? 1 : 2}.png` })
    this.set('boxCtn', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `xingxiu${id}`) })
    this.set('imgCtn1', { visible: isShown })
    this.set('imgDot', { visible: lit > 0 })
    this.set('levelTxt', { text: `${lit}` })
    this.set('nameTxt', { text: name })
  }
}
