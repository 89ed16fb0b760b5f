/*
 * Names the activity level at which a prize can be had, and splits the prize string into items for
 * the inner list.
 */
import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'

/** What an activity level brings. */
export class GuildRewardCell extends BaseCell<{ id: number; prize: string }> {
  protected override fill({ id, prize }: { id: number; prize: string }): void {
    this.set('activeLab', { text: `活跃到${id}级领取` })
    this.part<List>('prizeList')!.array = ItemUtil.splitStr2Arr(prize)
  }
}
