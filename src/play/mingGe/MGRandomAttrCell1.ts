/*
 * Draws one place for a random attribute in one of three states: no such place, still empty, or
 * filled with a value and a bar. Ticking the lock box goes straight to the popup's manager, which
 * keeps the locks; the cell only shows what it is given.
 */
import type { CheckBox } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { type Row, TplName } from '../../protocol/tables'
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from '../common/BaseCell'
import { DestinyRandomAttrMan, type RandomSlot } from './DestinyRandomAttrMan'
import { MingGeUtil } from './MingGeUtil'

/** A place for a random attribute: how far its value is from the best one, that it is still empty, or that the soul has no such place. */
export class MGRandomAttrCell1 extends BaseCell<RandomSlot> {
  override built(): void {
    // Looked up with care, since a list whose souls can't be held may have no lock box.
    const box = this.part<CheckBox>('cbLock')
    box?.on('click', this, () => DestinyRandomAttrMan.getIns().setLock(this.dataSource.index, box.selected))
  }

  protected override fill({ index, num, attrId, maxTeam, lock }: RandomSlot): void {
    // An attribute beyond the soul's places is ignored. With `num` 1, index 2 shows only
    // `boxNull`, and index 1 shows `boxAttr` or, without a row, `boxUn`; exactly one of the three
    // is visible.
    const row = attrId && index <= num ? TplMan.getTplInfo(TplName.MING_GE_RANDOM_ATTR, attrId) : null
    this.set('boxNull', { visible: index > num })
    this.set('boxAttr', { visible: !!row })
    this.set('boxUn', { visible: index <= num && !row })
    this.set('cbLock', { selected: lock })
    if (row) this.showAttr(row, maxTeam!)
  }

  private showAttr({ attr, team, type: kind }: Row<'MING_GE_RANDOM_ATTR'>, maxTeam: number) {
    const [{ type, value }] = AttrType.splitStr2Arr(attr),
      best = MingGeUtil.getRandomOf(maxTeam, kind)?.value ?? value
    this.set('imgType', { skin: AttrType.toSkin(type) })
    this.set('labType', { text: AttrType.toName(type) })
    this.set('labValue', { text: AttrType.toStr(type, value) })
    this.set('labMax', { visible: team === maxTeam })
    this.part<ProgBar>('progBar')!.value = value / best
  }
}
