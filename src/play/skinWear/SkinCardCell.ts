import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A look of a hero: worn, at hand, or still to be won. */
export interface SkinCard {
  row: Row<'SKIN_WEAR'>
  isWorn: boolean
  isGot: boolean
}

export class SkinCardCell extends BaseCell<SkinCard> {
  protected override fill({ row, isWorn, isGot }: SkinCard): void {
    this.set('imgBg', { skin: `common/${row.cardBg}.png` })
    this.set('imgPortrait', { skin: `common/${row.cardPortrait}.png` })
    this.set('skinName', { text: row.skinName })
    this.set('boxCtn', { gray: !isGot })
    this.set('imgUse', { visible: isWorn })
    this.set('lock', { visible: !isGot })
  }
}
