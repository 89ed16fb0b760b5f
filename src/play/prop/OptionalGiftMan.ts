/*
 * Offers the rewards of a pack and passes the chosen places on, by way of the count question if
 * several packs can be opened together.
 */
import type { Prop } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TplName } from '../../protocol/tables'
import { BagITuseMan } from './BagITuseMan'
import { BagPropTipsMan } from './BagPropTipsMan'
import { ChoiceMan } from './ChoiceMan'

/** Lets the player choose what he gets out of a gift pack. */
export class OptionalGiftMan extends ChoiceMan<'OptionalGift'> {
  static readonly getIns = single(() => new OptionalGiftMan('OptionalGift'))
  private prop!: Prop

  /** A prop that the tables know no rewards of opens nothing. */
  show(prop: Prop): void {
    const pack = TplMan.getTplInfo(TplName.GIFT_PACK, prop.tid)
    if (!pack) return
    this.prop = prop
    // `pack.num` is how many rewards must be chosen, and the order of `rwd` fixes the places that
    // are sent.
    this.offer(ItemUtil.splitStr2Arr(pack.rwd), pack.num)
  }

  override draw() {
    const { listCell, labDesc } = this._ui,
      { maxNum } = this
    // `ChoiceMan` draws again after each accepted choice, so the count moves from 1/2 to 2/2.
    listCell.array = this.choices
    labDesc.text = `请从以上奖励中选择${maxNum}种(${this.chosen.length}/${maxNum})`
  }

  protected override take(indexes: number[]) {
    const { prop } = this
    // One choice serves the whole batch: with four packs, places 0 and 2 are taken four times.
    if (prop.baseTpl.batchUse && prop.num > 1) BagITuseMan.getIns().show(prop, { indexes })
    else BagPropTipsMan.usePropReq(prop, 1, { indexes })
  }
}
