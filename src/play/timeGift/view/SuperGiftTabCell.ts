import { BaseCell } from '../../common/BaseCell'

/** A tab of super gifts, with a dot while its next one is free. */
export class SuperGiftTabCell extends BaseCell<{ id: number; isChosen: boolean; isFree: boolean }> {
  protected override fill({ id, isChosen, isFree }: { id: number; isChosen: boolean; isFree: boolean }): void {
    this.set('item', { selected: isChosen })
    this.set('tabImage', { skin: `icon/activity${1070 + id}.png` })
    this.set('dot', { visible: isFree })
  }
}
