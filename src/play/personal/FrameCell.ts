/*
 * Draws a head frame in a list by its table row: the picture is gray until the player owns it, and
 * a mark shows the one he wears.
 */
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import type { Decoration } from './DecorateTab'

/** A head frame to choose. */
export class FrameCell extends BaseCell<Decoration<Row<'HEAD_FRAME'>>> {
  protected override fill({ tpl, got, use }: Decoration<Row<'HEAD_FRAME'>>): void {
    this.set('imgFrame', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `headbox${tpl.icon}`), gray: !got })
    this.set('labName', { text: tpl.name })
    this.set('imgUse', { visible: use })
  }
}
