/*
 * Fills a row of the privilege list, with its description turned into HTML and a mark that shows
 * where `isNew` is exactly 1.
 */
import { StrUtil } from '../../../frame/util/StrUtil'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import type { HtmlText } from '../../../engine'

/** Something that a VIP level allows. */
export class VipRightCell extends BaseCell<Row<'VIP_RIGHT'>> {
  protected override fill({ desc, isNew }: Row<'VIP_RIGHT'>): void {
    this.part<HtmlText>('htmlDesc')!.innerHTML = StrUtil.str2Html(desc)
    this.set('imgNew', { visible: isNew === 1 })
  }
}
