import type { Bag } from '../../frame/data/Bag'
import { TplQuery } from '../../frame/util/TplQuery'
import { BagMsg, type Body, ForgeMsg, type Handlers, HeroMsg, ItemType, type MsgId, type Received } from '../../protocol'
import { LaterMan } from '../LaterMan'

/**
 * What each message does to the bag. Some tell of pieces in the bag and of worn ones alike:
 * those that name a hero are left to the heroes.
 */
const handlers: Handlers<Bag> = {
  [BagMsg.EQUIP_INIT_REC]: (bag, { data }) => bag.init(ItemType.EQUIP, data),
  [BagMsg.EQUIP_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.EQUIP, list),
  [ForgeMsg.EQUIP_RECAST_REC]: ({ equip }, body) => body.result || body.heroIdHex || equip.equipRecast(body),
  [ForgeMsg.EQUIP_MARK_REC]: ({ equip }, body) => body.result || body.heroIdHex || equip.equipMark(body),
  [BagMsg.PROP_INIT_REC]: (bag, { data }) => bag.init(ItemType.PROP, data),
  [BagMsg.PROP_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.PROP, list),
  [BagMsg.FRAGMENT_INIT_REC]: (bag, { data }) => bag.init(ItemType.FRAGMENT, data),
  [BagMsg.FRAGMENT_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.FRAGMENT, list),
  [BagMsg.RUNE_INIT_REC]: (bag, runes) => bag.init(ItemType.RUNE, runes),
  [BagMsg.RUNE_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.RUNE, list),
  [HeroMsg.RUNE_TUPO_REC]: ({ rune }, body) => body.heroIdHex || rune.runeTupo(body),
  [HeroMsg.RUNE_LEVEL_UP_REC]: ({ rune }, body) => body.heroIdHex || rune.runeLevelUp(body),
  [BagMsg.MING_GE_INIT_REC]: (bag, { data }) => bag.init(ItemType.MING_GE, data),
  [BagMsg.MING_GE_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.MING_GE, list),
  [BagMsg.FAIRYFRAG_INIT_REC]: (bag, { data }) => bag.init(ItemType.FAIRYFRAG, data),
  [BagMsg.FAIRYFRAG_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.FAIRYFRAG, list),
  [BagMsg.FAIRY_INIT_REC]: (bag, { data }) => bag.init(ItemType.FAIRY, data),
  [BagMsg.FAIRY_NEW_REC]: (bag, { list }) => bag.addNew(ItemType.FAIRY, list),
  [HeroMsg.FAIRY_LEVELUP_REC]: levelUpFairy,
  [BagMsg.CHANGE_NUM_REC]: (bag, { type, changes }) => bag.changeNum(type, changes),
  [BagMsg.DELETE_REC]: (bag, { type, _idHexList }) => bag.delete(type, _idHexList),
}

/** Keeps the player's items. */
export class BagMan extends LaterMan {
  protected override getMsgs(): MsgId[] {
    return Object.keys(handlers) as MsgId[]
  }

  protected override exeMsg<I extends MsgId>(...[body, id]: Received<I>) {
    handlers[id]!(this.data.bag, body)
  }
}

function levelUpFairy(bag: Bag, { heroIdHex, fairy }: Body<'5.312'>) {
  const own = heroIdHex ? undefined : bag.fairy.getItem(fairy?._idHex)
  if (!own || !fairy) return
  Object.assign(own, { tid: fairy.tid, num: fairy.num })
  TplQuery.queryItem(own)
}
