/*
 * Shows a suit's name, its progress and its attributes, whether or not the suit is complete yet.
 * More souls than needed still count as complete.
 */
import type { Label, List } from '../../engine'
import { ColorDef } from '../../frame/def/ColorDef'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A suit, how many souls a hero has for it, and what it gives. */
export class MGSuitCell extends BaseCell<{ fitNum: number; suitTpl: Row<'MING_GE_SUIT'> }> {
  protected override fill({ fitNum, suitTpl }: { fitNum: number; suitTpl: Row<'MING_GE_SUIT'> }): void {
    const { name, num, attr } = suitTpl,
      isComplete = fitNum >= num,
      label = this.part<Label>('labDesc')!,
      ground = this.part('imgDesc')!
    label.apply({
      text: name + (isComplete ? '(已激活)' : `(${fitNum}/${num})`),
      color: isComplete ? ColorDef.QUALITY_GREEN : ColorDef.NORMAL_BASE,
    })
    // Must follow the new text, as it measures it. The left margin is repeated on the right: a
    // label at 20 on a ground at 10 with text 100 wide gives 120.
    ground.width = label.textWidth + (label.x - ground.x) * 2
    this.part<List<Attr>>('listAttr')!.array = AttrType.splitStr2Arr(attr)
  }
}
