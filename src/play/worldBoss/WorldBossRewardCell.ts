/*
 * Draws one level of the reward list, with its number and the prizes that the store looks up by
 * prize group.
 */
import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { WorldBossStore } from './WorldBossStore'

/** A level with all its prizes. */
export class WorldBossRewardCell extends BaseCell<{ level: number; prizeGroup: number }> {
  protected override fill({ level, prizeGroup }: { level: number; prizeGroup: number }): void {
    this.set('labDesc', { text: `第${level}关` })
    // The store joins several prizes into one string; here they become list entries again.
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(WorldBossStore.prizeOf(prizeGroup))
  }
}
