/*
 * Draws a group of buffs as one icon with a count; `signOf` also serves BattleBuffCell3, so both
 * show the same picture.
 */
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { BaseCell } from '../../common/BaseCell'
import type { BuffGroup } from './groups'

/**
 * The first buff stands for the group, which therefore must not be empty.
 */
export const signOf = ([{ tpl }]: BuffGroup) => ResMan.getUrl(ResType.IMAGE_ICON, `buff${tpl?.icon}`)

/** The sign of some buffs, and how many they are. */
export class BattleBuffCell2 extends BaseCell<BuffGroup> {
  protected override fill(group: BuffGroup): void {
    this.set('imgBuff', { skin: signOf(group) })
    this.set('labNum', { text: `${group.length}` })
  }
}
