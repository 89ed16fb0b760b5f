/*
 * Shows one chat message beside a check box, whose state lives in the row's data.
 */
import type { CheckBox, HtmlText } from '../../engine'
import { StrUtil } from '../../frame/util/StrUtil'
import type { ChatRecord } from '../../protocol'
import { BaseCell } from '../common/BaseCell'

/** Something that was said, to be ticked as evidence. */
export interface Said {
  record: ChatRecord
  isTicked: boolean
}

export class SaidCell extends BaseCell<Said> {
  override built(): void {
    const check = this.part<CheckBox>('check')!
    // Writes the tick back into the data, since fill sets the box from there and would else undo
    // it.
    check.on('click', this, () => (this.dataSource.isTicked = check.selected))
  }

  protected override fill({ record, isTicked }: Said): void {
    this.set('check', { selected: isTicked })
    this.part<HtmlText>('htmlSaid')!.innerHTML = StrUtil.str2Html(record.content, StrUtil.DEFAULTHTMLTYPE, 'chat')
  }
}
