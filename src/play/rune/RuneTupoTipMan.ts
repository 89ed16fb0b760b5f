/*
 * Shows the rune that a breakthrough leads to, together with the skills handed in, which it would
 * keep. The target comes from RuneUtil, so the caller gives only skill ids.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { RuneUtil } from './RuneUtil'

/** What there is to know about the rune that comes of breaking one through with these skills. */
export class RuneTupoTipMan extends TipMan<'RuneTupoTip'> {
  static readonly getIns = single(() => new RuneTupoTipMan('RuneTupoTip'))
  protected override taps = () => ({})

  show(skillIds: number[]): void {
    const tid = RuneUtil.getTarget()
    this.openUI()
    const { boxCtn, labName, boxAttr, boxSkill, listSkill, boxHelp } = this._ui
    GridFactory.addItemGrid({ type: ItemType.RUNE, tid }, boxCtn).mouseEnabled = false
    labName.text = TplMan.getTplInfo(TplName.RUNE, tid)?.name
    // Here tid is a skill's id and hides the rune's tid from above.
    listSkill.array = skillIds.map(tid => ({ tid }))
    // A rune without skills shows no skill box at all.
    boxSkill.visible = skillIds.length > 0
    this.stack(170, 10, boxAttr, boxSkill, boxHelp)
  }
}
