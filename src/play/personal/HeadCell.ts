/*
 * Draws a head in a list by its table row: the picture is gray until the player may show it, and a
 * mark tells which one he wears.
 */
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import type { Decoration } from './DecorateTab'

/** A head to choose. */
export class HeadCell extends BaseCell<Decoration<Row<'HEAD'>>> {
  protected override fill({ tpl, got, use }: Decoration<Row<'HEAD'>>): void {
    this.set('imgHead', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `head${tpl.icon}`), gray: !got })
    this.set('labName', { text: tpl.name })
    this.set('imgUse', { visible: use })
  }
}
