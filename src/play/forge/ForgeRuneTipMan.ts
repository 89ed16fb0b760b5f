/*
 * Shows a rune's score, attributes and skills with one button, which puts it into the synthesis or
 * takes it out. The caller says through `chosen` which button that is; the change itself goes to
 * the list in ForgeMan.
 */
import type { Taps } from '../../frame/BaseMan'
import type { OwnRune } from '../../frame/data/RuneBag'
import { single } from '../../frame/single'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { Managers } from '../Managers'
import { RuneUtil } from '../rune/RuneUtil'

/** What one skill takes, and the heading above them. */
const SKILL = 112,
  HEADING = 38

/** A rune that can be put into a synthesis, or taken out again. */
export class ForgeRuneTipMan extends TipMan<'ForgeRuneTip'> {
  static readonly getIns = single(() => new ForgeRuneTipMan('ForgeRuneTip'))
  private rune!: OwnRune

  show(rune: OwnRune, chosen: boolean): void {
    const { attrIds, skillIds } = rune
    // Kept for the buttons, which act on the rune shown last.
    this.rune = rune
    this.openUI()
    const { boxCtn, labName, labCP, listAttr, boxSkill, listSkill, boxHandle, btnCancel, btnForge } = this._ui
    GridFactory.addItemGrid(rune, boxCtn).mouseEnabled = false
    labName.text = rune.baseTpl.name
    labCP.text = RuneUtil.getScore(rune)
    listAttr.array = RuneUtil.getAttrs(attrIds)
    listSkill.array = skillIds.map(tid => ({ tid }))
    // The height follows the number of skills: two make a list of 224 and a box of 38 + 224 = 262.
    // With none the box is hidden.
    listSkill.height = skillIds.length * SKILL
    boxSkill.apply({ visible: skillIds.length > 0, height: HEADING + skillIds.length * SKILL })
    this.spread(boxHandle, [chosen ? btnCancel : btnForge])
    this.stack(244, 12, boxSkill, boxHandle)
  }

  protected override taps(): Taps<'ForgeRuneTip'> {
    const { forgeMan } = Managers
    return {
      btnCancel: () => {
        forgeMan.delRuneToList(this.rune)
        this.closeUI()
      },
      btnForge: () => {
        // When the kind differs or the slots are full, the player gets a notice and the tip stays
        // open.
        if (!forgeMan.checkSelect(this.rune)) return
        forgeMan.addRuneToList(this.rune)
        this.closeUI()
      },
    }
  }
}
