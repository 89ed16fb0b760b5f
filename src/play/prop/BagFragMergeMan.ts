/*
 * Turns a fragment id into a question of how many, and sends the merge request for the number that
 * `use` is given.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { BagMsg, ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { CountMan } from '../common/CountMan'

/** Asks how many heroes to make of fragments. */
export class BagFragMergeMan extends CountMan<'BagFragMerge'> {
  static readonly getIns = single(() => new BagFragMergeMan('BagFragMerge'))
  private fragId = 0

  show(fragId: number): void {
    const { cost = 1 } = TplMan.getTplInfo(TplName.FRAGMENT, fragId) ?? {}
    this.fragId = fragId
    // With 25 fragments at a cost of 10, `ask` gets 2; without a table row the cost counts as 1.
    this.ask({ type: ItemType.FRAGMENT, tid: fragId }, Math.floor(this.data.bag.fragment.getNum(fragId) / cost))
  }

  protected override use(num: number) {
    this.sendMsg(BagMsg.FRAGMENT_MERGE_REQ, { id: this.fragId, num })
  }
}
