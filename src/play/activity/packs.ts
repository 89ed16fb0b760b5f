/*
 * Declares the shops that sell packs, as pages and as popups. Each is made by PackPageMan.of from
 * a description: the function it belongs to, its dots, the table of its goods, the message that
 * brings its record and, for many, a reader that fits the record to the current run. Tables whose
 * columns differ are brought to the common row shape first. Two shops need more and extend the
 * made class: one chooses and sorts its packs by the player, the other keeps a dot until it has
 * been opened.
 */
import type { Hears } from '../../frame/BaseMan'
import { DataMan, each } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import {
  type Act,
  ActHeroBackMsg,
  ActivityMsg,
  type Bought,
  CombinedSerMsg,
  DailyLimitMsg,
  EliteCallMsg,
  LimitEliteCallMsg,
  LimitSkinMsg,
  type Packs,
  SoulUpMsg,
  SummerMsg,
  WorldBossMsg,
} from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import type { PackRow } from '../../protocol/tables/offer'
import { SkinGoods } from '../../protocol/tables/skinGoods'
import { TopBtnId } from '../mainCity/TopBtnId'
import { leftOf, type Pack } from '../offer/PackCell'
import { PackPageMan } from '../offer/PackPageMan'
import { DotId } from '../redDot/DotId'
import { skinShop } from '../limitSkin/skinShop'
import { findRow } from '../offer/rows'
import { putIn, run } from './run'

/** Goods whose contents have another name, and that only money buys. */
const paid = ({ propStr, ...row }: Omit<PackRow, 'rwd' | 'm1Price'> & { propStr: string }): PackRow => ({
  ...row,
  rwd: propStr,
  m1Price: 0,
})

// pages

export class ActShopMan extends PackPageMan.of('ActShop', {
  funcId: FuncId.ACT_SHOP,
  dots: [DotId.ACT_SHOP, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1056.png',
  table: 'ACT_SHOP_GOODS',
  // These rows have no price in m1 of their own, so it is set to 0, as the common row shape asks
  // for one.
  row: row => ({ ...row, m1Price: 0 }),
  data: ActivityMsg.ACTSHOP_DATA_REC,
  read: run('ACT_SHOP_BASE'),
  claim: ActivityMsg.ACTSHOP_PRIZE_REQ,
}) {
  /** Those for players of his level and VIP level, in an order of their own. */
  protected override get packs(): Pack[] {
    // Level and VIP level are read anew each time, so the choice follows the player and not the
    // record of the shop.
    const { level, vip } = this.data.master,
      rowOf = ({ tid }: Pack) => findRow('ACT_SHOP_GOODS', tid)!
    // The filter makes a new array, so the sorting leaves the list of the base class as it was.
    return super.packs
      .filter(pack => {
        // All four bounds are inclusive: a pack for levels 10 to 20 is there at 10 and at 20, but
        // not at 21. A pack without a row in the table would fail here, so the server and the
        // table must know the same ids.
        const { minLv, maxLv, minVip, maxVip } = rowOf(pack)
        return level >= minLv && level <= maxLv && vip >= minVip && vip <= maxVip
      })
      .sort((a, b) => Number(!leftOf(a)) - Number(!leftOf(b)) || rowOf(a).power - rowOf(b).power)
  }

  /**
   * Besides the messages of the base class it hears news of a single pack, and changes of level or
   * VIP level. The latter bring no new record, but other packs may fit now, so page and dot have
   * to be looked at again.
   */
  protected override hears(): Hears {
    return {
      ...super.hears(),
      // One pack is put among the known ones, and the result goes through receive like a full
      // record, so dot and page follow in the usual way. Before the first full record there is
      // nothing to put it in, and the news is dropped.
      [ActivityMsg.ACTSHOP_ONE_REC]: ({ item }) =>
        this.srvData && this.receive({ ...this.srvData, items: putIn(this.srvData.items, item) }),
      ...each([GameCmd.LEVEL_CHANGE, GameCmd.VIP_CHANGE], () => this.look()),
    }
  }
}
export const ActDailyLimitMan = PackPageMan.of('ActivityDailyBag', {
  funcId: FuncId.DAILY_LIMIT,
  dots: [DotId.DAILY_LIMIT, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1057.png',
  table: 'DAILY_LIMIT_PRIZE',
  row: paid,
  data: DailyLimitMsg.DATA_REC,
  read: run('DAILY_LIMIT'),
})
/**
 * Shares its goods table and its table of runs with the totem shop below; record and claim
 * messages keep the two apart. A change to either table touches both.
 */
export const ActWeekShopMan = PackPageMan.of('ActWeekBuy', {
  funcId: FuncId.CYCLE_WEEK_LIMIT,
  dots: [DotId.ACT_WEEKSHOP, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1064.png',
  table: 'ACT_WEEKSHOP_GOODS',
  data: ActivityMsg.WEEK_SHOP_REC,
  read: run('ACT_WEEKSHOP_BASE'),
  claim: ActivityMsg.WEEK_SHOP_BUY_REQ,
})
export const ActTotemShopMan = PackPageMan.of('ActTotemShop', {
  funcId: FuncId.ACT_TOTEM_MALL,
  dots: [DotId.ACT_TOTEM_MALL, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1074.png',
  table: 'ACT_WEEKSHOP_GOODS',
  data: ActivityMsg.TOTEM_SHOP_REC,
  read: run('ACT_WEEKSHOP_BASE'),
  claim: ActivityMsg.TOTEM_SHOP_BUY_REQ,
})
/**
 * Has no reader of its own, as there is no table of runs to match the record with.
 */
export const ActWBMallMan = PackPageMan.of('HoildayGift', {
  funcId: FuncId.WORLD_BOSS_SHOP,
  dots: [DotId.WORLD_BOSS_SHOP, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1066.png',
  table: 'WORLD_BOOS_SHOP',
  data: WorldBossMsg.SHOP_DATA_REC,
})
export const ActLuckMan = PackPageMan.of('ActivityLuckBag', {
  funcId: FuncId.ELITE_SHOP_CALL,
  dots: [DotId.ELITE_SHOP_CALL, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1058.png',
  table: 'ELITECALL_SHOP_PRIZE',
  row: paid,
  data: EliteCallMsg.HERO_SHOP_REC,
  read: run('ELITECALL_SHOP_LIMIT'),
})
export const ActGiftLingYuMan = PackPageMan.of('ActLingyu', {
  funcId: FuncId.GIFT_LINGYU,
  dots: [DotId.GIFT_LINGYU, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1061.png',
  table: 'LIMITELITECALLSHOP',
  data: LimitEliteCallMsg.HERO_SHOP_REC,
  read: run('LIMITELITECALLSHOPBASE'),
  claim: LimitEliteCallMsg.HERO_SHOP_TID_REQ,
})
/**
 * A sale whose dot means that it has not been looked at, rather than that something is free. The
 * flag lives in memory only, so the dot is lit again after a restart.
 */
export class SummerShopMan extends PackPageMan.of('SummerShop', {
  funcId: FuncId.SUMMER_HOLIDAY_CARNIVAL_MALL,
  dots: [DotId.SUMMERGIFT_SHOP_ENTER, DotId.SUMMERGIFT_ENTER],
  button: TopBtnId.SUMMERGIFT,
  table: 'SUMMER_SHOP',
  data: SummerMsg.SHOP_DATA_REC,
  // The record lies one level deeper in this message, so it is unwrapped before the run is looked
  // up.
  read: ({ data }) => run('SUMMER_DROP_BASE')(data),
}) {
  /** Nobody has looked at it since the game was started. */
  private isNew = true

  /** A record that names no packs changes none. */
  protected override receive(srvData?: Packs) {
    // Without items in the record the known ones are kept, and an empty list stands in when there
    // are none yet. A missing record is passed on as it is, so that the base class can still tell
    // that the sale is over.
    super.receive(srvData && { ...srvData, items: srvData.items ?? this.srvData?.items ?? [] })
    // Has to come after the base class has taken the record, so that this value is the one that
    // stays. Records that arrive after the first look leave the dot out, as isNew is false by
    // then.
    this.ready = this.isNew
  }

  /**
   * Both flags are cleared at once: ready puts out the dot now, isNew keeps the next record from
   * lighting it again. No message comes with an opening, so the change has to be announced here.
   */
  protected override afterOpen() {
    this.isNew = this.ready = false
    DataMan.dataChanged()
  }
}
export const ComSerShopMan = PackPageMan.of('ComSerShop', {
  funcId: FuncId.COMSER_SHOP,
  dots: [DotId.COMSER_SHOP_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  table: 'COM_SER_SHOP',
  data: CombinedSerMsg.SHOP_DATA_REC,
})

// popups

/** What lets heroes fall back. */
export const HeroBackShopMan = PackPageMan.of('ActHeroback1', {
  funcId: FuncId.LIMIT_BACK,
  dots: [],
  popup: true,
  table: 'ACT_HEROBACK_SHOP',
  data: ActHeroBackMsg.DATA_REC,
  read: run('ACT_HEROBACK_BASE'),
})
/** What lets heroes become others. */
export const TimeChangeShopMan = PackPageMan.of('ActHeroback1', {
  funcId: FuncId.LIMIT_CHANGE_MALL,
  dots: [],
  popup: true,
  table: 'ACT_TIMECHANGE_GOODS',
  data: ActivityMsg.TIMECHANGE_SHOP_REC,
  read: run('ACT_TIMECHANGE_BASE'),
})
/** The keys of the secret box. */
export const ActSecretBoxMallMan = PackPageMan.of('ActHeroback1', {
  funcId: FuncId.SECRETBOX_MALL,
  dots: [DotId.ACT_SECRETBOX_MALL, DotId.ACT_SECRETBOX],
  popup: true,
  table: 'ACT_SECRET_GOODS',
  data: ActivityMsg.SECRET_SHOP_REC,
  read: run('ACT_SECRET_BASE'),
})
/** What prayers cost. */
export const ActSoulUpShopMan = PackPageMan.of('ActSoulUpShop', {
  funcId: FuncId.SOUL_CALL_UP,
  dots: [],
  popup: true,
  table: 'ACT_SOULUP_GOODS',
  data: SoulUpMsg.DATA_REC,
  read: run('ACT_SOULUP_BASE'),
  claim: SoulUpMsg.PROP_REQ,
})
/** What raises the hero whom the limited call brings. */
export const LimitEliteUpShopMan = PackPageMan.of('LimitEliteUpShop', {
  funcId: FuncId.LIMIT_HERO_CALL,
  dots: [DotId.ACT_LIMITELITECALL_SHOP, DotId.ACT_LIMITELITECALL_ENTER, DotId.ACT_LIMIT_TIME],
  popup: true,
  table: 'LIMITELITECALLUPSHOP',
  data: LimitEliteCallMsg.DATA_REC,
  read: run('LIMITELITECALLBASE'),
  claim: LimitEliteCallMsg.UP_SHOP_REQ,
})

/** The packs beside the skins of a shop. */
const skinPacks = (screen: 'LimitSkinBag' | 'skinshop1', shop: number) =>
  PackPageMan.of(screen, {
    funcId: FuncId.SKIN_MALL,
    dots: [],
    popup: true,
    table: 'LIMIT_SKIN_SHOP_ITEMS',
    data: LimitSkinMsg.DATA_REC,
    // Both skin shops hear the same message. The record is first narrowed to the shop that is
    // asked for, then to its packs, since the skins themselves are sold on another screen.
    read: (body: Act & Packs) => {
      const record = skinShop(shop)(body),
        isPack = ({ tid }: Bought) => {
          // An id without a row gives undefined here and is left out, as is a row of the other
          // shop.
          const row = findRow('LIMIT_SKIN_SHOP_ITEMS', tid)
          return row?.type === SkinGoods.PACK && row.shop === shop
        }
      // Without a record for this shop the empty result is handed on, not a record with an empty
      // list.
      return record && { ...record, items: record.items.filter(isPack) }
    },
  })
export const LimitSkinBagMan = skinPacks('LimitSkinBag', 1)
/**
 * The screen has a 1 in its name but serves shop 2.
 */
export const LimitSkin2BagMan = skinPacks('skinshop1', 2)
