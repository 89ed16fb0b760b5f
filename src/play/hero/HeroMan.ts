import type { Bag } from '../../frame/data/Bag'
import {
  BagMsg,
  ForgeMsg,
  type Handlers,
  HeroMsg,
  ItemType,
  type MsgId,
  PersonalMsg,
  type Received,
  SystemMsg,
  TalentMsg,
} from '../../protocol'
import { LaterMan } from '../LaterMan'

/**
 * What each message does to the player's heroes. Some tell of worn pieces and of those in the bag alike:
 * those that name no hero are left to the bag.
 */
const handlers: Handlers<Bag> = {
  [BagMsg.HERO_INIT_REC]: ({ hero }, { data }) => hero.init(data),
  [BagMsg.HERO_NEW_REC]: ({ hero }, { list }) => hero.addNew(list),
  [BagMsg.CAPACITY_REC]: (bag, body) => bag.updateCapacity(body),
  [HeroMsg.UPDATE_BASE_REC]: ({ hero }, body) => hero.updateBase(body),
  [HeroMsg.EQUIP_ON_REC]: ({ hero }, body) => hero.equipOn(body),
  [HeroMsg.EQUIP_OFF_REC]: ({ hero }, body) => hero.equipOff(body),
  [TalentMsg.UPDATE_REC]: ({ hero }, body) => hero.talentUpdate(body),
  [TalentMsg.FORGET_REC]: ({ hero }, body) => hero.talentForget(body),
  [HeroMsg.RUNE_ON_REC]: ({ hero }, body) => hero.runeOn(body),
  [HeroMsg.RUNE_OFF_REC]: ({ hero }, body) => hero.runeOff(body),
  [HeroMsg.RUNE_TUPO_REC]: ({ hero }, body) => hero.runeTupo(body),
  [HeroMsg.RUNE_LEVEL_UP_REC]: ({ hero }, body) => hero.runeLevelUp(body),
  [HeroMsg.HERO_REBORN_REC]: ({ hero }, body) => hero.reborn(body),
  [HeroMsg.HERO_BACK_REC]: ({ hero }, body) => hero.back(body),
  [SystemMsg.LOCK_STATUS_REC]: ({ hero }, body) => body.lock?.ownerObjType === ItemType.HERO && hero.lockStatus(body),
  [PersonalMsg.CHANGE_SKIN_REC]: ({ hero }, body) => hero.changeSkin(body),
  [ForgeMsg.EQUIP_REFINE_HERO_REC]: ({ hero }, body) => hero.equipRefine(body),
  [ForgeMsg.EQUIP_RECAST_REC]: ({ hero }, body) => body.result || hero.equipRecast(body),
  [ForgeMsg.EQUIP_MARK_REC]: ({ hero }, body) => body.result || hero.equipMark(body),
  [HeroMsg.FAIRY_ON_REC]: ({ hero }, body) => hero.fairyOn(body),
  [HeroMsg.FAIRY_OFF_REC]: ({ hero }, body) => hero.fairyOff(body),
  [HeroMsg.FAIRY_LEVELUP_REC]: ({ hero }, body) => hero.fairyLevelUp(body),
  [HeroMsg.FETTER_ON_REC]: ({ hero }, body) => hero.fetterOn(body),
  [HeroMsg.FETTER_OFF_REC]: ({ hero }, body) => hero.fetterOff(body),
}

/** Keeps the player's heroes. */
export class HeroMan extends LaterMan {
  protected override getMsgs(): MsgId[] {
    return Object.keys(handlers) as MsgId[]
  }

  protected override exeMsg<I extends MsgId>(...[body, id]: Received<I>) {
    handlers[id]!(this.data.bag, body)
  }
}
