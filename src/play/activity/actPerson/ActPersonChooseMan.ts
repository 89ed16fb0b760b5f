/*
 * Popup in which the player picks the prizes of one pack. The base works with positions in the
 * list on offer, while the server knows prize ids, so `show` turns ids into positions and `take`
 * turns them back through `pool`.
 */
import { single } from '../../../frame/single'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { ActPersonMsg, type PickedPack } from '../../../protocol'
import { Managers } from '../../Managers'
import { findRow, rowsOf } from '../../offer/rows'
import { ChoiceMan } from '../../prop/ChoiceMan'

/** Lets the player choose what a pack holds. */
export class ActPersonChooseMan extends ChoiceMan<'ActPersonChoose'> {
  static readonly getIns = single(() => new ActPersonChooseMan('ActPersonChoose'))
  private tid = 0
  /** The prize rows that the pack offers. */
  private pool: number[] = []

  show({ tid, picks }: PickedPack): void {
    const pack = findRow('ACT_PRIVATE_GOODS', tid)!,
      prizes = rowsOf('ACT_PRIVATE_PRIZE').filter(({ group }) => group === pack.group)
    this.tid = tid
    // Must keep the order of the choices offered below, and be set before the old picks are looked
    // up in it. With a pool of 11, 12, 13 a pick of 13 becomes position 2, and `take` sends 13
    // again for it.
    this.pool = prizes.map(({ id }) => id)
    this.offer(
      prizes.map(({ rwd }) => ItemUtil.parseItemStr(rwd)),
      pack.picks,
      picks.map(id => this.pool.indexOf(id)),
    )
  }

  override draw() {
    // The event may end while the popup is open; the next drawing then closes it.
    if (!Managers.actPersonMan.actOpen) return this.closeUI()
    const { propList, chooseNumLab } = this._ui
    propList.array = this.choices
    chooseNumLab.text = `已选 ${this.chosen.length}/${this.maxNum}`
  }

  protected override take(indexes: number[]) {
    this.sendMsg(ActPersonMsg.SET_PRIZE_REQ, { tid: this.tid, picks: indexes.map(i => this.pool[i]) })
  }
}
