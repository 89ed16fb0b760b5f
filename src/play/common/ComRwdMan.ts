import type { Hears } from '../../frame/DataMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { SystemMsg } from '../../protocol'
import { CelebrationMan } from './CelebrationMan'

/** Rewards beside each other, and rows that show at once. */
const ACROSS = 4,
  ROWS = 2
const ROW = 165,
  BORDER = 65

/** Shows what the player has received, whoever gave it. */
export class ComRwdMan extends CelebrationMan<'ComRwd', Item[]> {
  protected override sound = 'se_gift.wav'

  constructor() {
    super('ComRwd')
  }

  /** What is there several times shows once, with the sum. */
  show(items: Item[]): void {
    const rewards: Item[] = []
    ItemUtil.mergeItems(
      rewards,
      items.map(item => ({ ...item })),
    )
    if (rewards.length) this.celebrate(rewards)
  }

  protected override hears(): Hears {
    return { [SystemMsg.REWARD_REC]: ({ rwd }) => this.show(ItemUtil.splitStr2Arr(rwd)) }
  }

  protected override fill(rewards: Item[]) {
    const { listRwd } = this._ui,
      rows = Math.min(ROWS, Math.ceil(rewards.length / ACROSS))
    listRwd.apply({ repeatX: Math.min(ACROSS, rewards.length), repeatY: rows })
    this.reveal(listRwd, rewards)
    this._ui.height = rows * ROW + BORDER
  }
}
