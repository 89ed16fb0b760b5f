/*
 * Shows a totem's new grade next to the one before, or alone if it is the first.
 */
import { CelebrationMan } from '../../common/CelebrationMan'
import { single } from '../../../frame/single'

/** Celebrates a totem's new grade, beside the one before. */
export class TotemGradeUp extends CelebrationMan<'TotemGradeUp', { tid: number; grade: number }> {
  static readonly getIns = single(() => new TotemGradeUp('TotemGradeUp'))

  show(tid: number, grade: number): void {
    this.celebrate({ tid, grade })
  }

  protected override fill({ tid, grade }: { tid: number; grade: number }) {
    const { boxPrev, boxCur, imgArrow } = this._ui,
      isFirst = grade === 1
    boxPrev.visible = imgArrow.visible = !isFirst
    // Nothing comes before grade 1, so the hidden box is emptied too; grade 4 would put grade 3
    // here.
    boxPrev.dataSource = isFirst ? null : { tid, grade: grade - 1 }
    boxCur.dataSource = { tid, grade }
    // Alone it stands further left, otherwise it leaves room for the other box and the arrow.
    boxCur.x = isFirst ? 225 : 390
  }
}
