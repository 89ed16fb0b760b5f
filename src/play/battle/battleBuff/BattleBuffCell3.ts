/*
 * Describes a group by its first buff's template and its longest-lasting member.
 */
import { BaseCell } from '../../common/BaseCell'
import { Managers } from '../../Managers'
import { signOf } from './BattleBuffCell2'
import type { BuffGroup } from './groups'

/** What some buffs do, and for how many rounds still. */
export class BattleBuffCell3 extends BaseCell<BuffGroup> {
  protected override fill(group: BuffGroup): void {
    const [{ tpl }] = group,
      last = Math.max(...group.map(({ roundRemove }) => roundRemove))
    this.set('imgBuff', { skin: signOf(group) })
    this.set('labName', { text: `【${tpl?.name}】*${group.length}` })
    // With `roundRemove` 5 and 8 in one group and `roundIndex` 4, `last` is 8 and the text says 3;
    // a `last` of 0 leaves it empty.
    this.set('labRound', { text: last ? `${last - Managers.battleMan.roundIndex - 1}回合后失效` : '' })
    this.set('labDesc', { text: tpl?.desc })
  }
}
