import type { Hears } from '../../frame/DataMan'
import { TplQuery } from '../../frame/util/TplQuery'
import { BagMsg, type Body, ForgeMsg, HeroMsg, ItemType } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** Keeps the player's items. */
export class BagMan extends LaterMan {
  /** Some messages tell of pieces in the bag and of worn ones alike: those that name a hero are left to the heroes. */
  protected override hears(): Hears {
    const { bag } = this.data
    return {
      [BagMsg.EQUIP_INIT_REC]: ({ data }) => bag.init(ItemType.EQUIP, data),
      [BagMsg.EQUIP_NEW_REC]: ({ list }) => bag.addNew(ItemType.EQUIP, list),
      [ForgeMsg.EQUIP_RECAST_REC]: body => body.result || body.heroIdHex || bag.equip.equipRecast(body),
      [ForgeMsg.EQUIP_MARK_REC]: body => body.result || body.heroIdHex || bag.equip.equipMark(body),
      [BagMsg.PROP_INIT_REC]: ({ data }) => bag.init(ItemType.PROP, data),
      [BagMsg.PROP_NEW_REC]: ({ list }) => bag.addNew(ItemType.PROP, list),
      [BagMsg.FRAGMENT_INIT_REC]: ({ data }) => bag.init(ItemType.FRAGMENT, data),
      [BagMsg.FRAGMENT_NEW_REC]: ({ list }) => bag.addNew(ItemType.FRAGMENT, list),
      [BagMsg.RUNE_INIT_REC]: runes => bag.init(ItemType.RUNE, runes),
      [BagMsg.RUNE_NEW_REC]: ({ list }) => bag.addNew(ItemType.RUNE, list),
      [HeroMsg.RUNE_TUPO_REC]: body => body.heroIdHex || bag.rune.runeTupo(body),
      [HeroMsg.RUNE_LEVEL_UP_REC]: body => body.heroIdHex || bag.rune.runeLevelUp(body),
      [BagMsg.MING_GE_INIT_REC]: ({ data }) => bag.init(ItemType.MING_GE, data),
      [BagMsg.MING_GE_NEW_REC]: ({ list }) => bag.addNew(ItemType.MING_GE, list),
      [BagMsg.FAIRYFRAG_INIT_REC]: ({ data }) => bag.init(ItemType.FAIRYFRAG, data),
      [BagMsg.FAIRYFRAG_NEW_REC]: ({ list }) => bag.addNew(ItemType.FAIRYFRAG, list),
      [BagMsg.FAIRY_INIT_REC]: ({ data }) => bag.init(ItemType.FAIRY, data),
      [BagMsg.FAIRY_NEW_REC]: ({ list }) => bag.addNew(ItemType.FAIRY, list),
      [HeroMsg.FAIRY_LEVELUP_REC]: body => this.levelUpFairy(body),
      [BagMsg.CHANGE_NUM_REC]: ({ type, changes }) => bag.changeNum(type, changes),
      [BagMsg.DELETE_REC]: ({ type, _idHexList }) => bag.delete(type, _idHexList),
    }
  }

  private levelUpFairy({ heroIdHex, fairy }: Body<'5.312'>) {
    const own = heroIdHex ? undefined : this.data.bag.fairy.getItem(fairy?._idHex)
    if (!own || !fairy) return
    Object.assign(own, { tid: fairy.tid, num: fairy.num })
    TplQuery.queryItem(own)
  }
}
