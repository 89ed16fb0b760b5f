/*
 * Connects the shared tables of Managers with the classes that fill them. Loading it copies the
 * popups and item tips into objects that other code already imports, and sets Managers.init, which
 * builds the managers only when it is called. Code that goes through those tables therefore needs
 * no import of the screens themselves.
 */
import type { MingGe, Prop } from '../frame/data/Bag'
import type { OwnRune } from '../frame/data/RuneBag'
import { Logger } from '../frame/Logger'
import type { Equip } from '../frame/util/EquipParser'
import { ItemType, PropType } from '../protocol'
import { EquipDetailMan } from './equip/EquipDetailMan'
import { FairyDetailMan } from './fairy/FairyDetailMan'
import { FairyFragTipMan } from './fairy/FairyFragTipMan'
import { features, popups } from './features'
import { HeroTJDetailMan } from './hero/HeroTJDetailMan'
import { ItemTips, Managers, Popups } from './Managers'
import { DestinyTipsMan } from './mingGe/DestinyTipsMan'
import { BagPropTipsMan } from './prop/BagPropTipsMan'
import { FragTipMan } from './prop/FragTipMan'
import { RuneDetailMan } from './rune/RuneDetailMan'
import { RunePreviewTipMan } from './rune/RunePreviewTipMan'
import { RuneTipMan } from './rune/RuneTipMan'
import { LihuitipsMan } from './skinWear/LihuitipsMan'

/** What a tap on an item's icon opens, by its kind. */
export const itemTips: typeof ItemTips = {
  // In each entry getIns is called inside the function, so it runs at the tap and not while the
  // table is being loaded.
  [ItemType.WEALTH]: item => BagPropTipsMan.getIns().show(item),
  [ItemType.HERO]: ({ tid }) => HeroTJDetailMan.getIns().showHero(tid),
  [ItemType.EQUIP]: (item, from) => EquipDetailMan.getIns().show(item as Equip, from),
  [ItemType.PROP]: item => {
    if ((item as Prop).baseTpl.type === PropType.SKIN) LihuitipsMan.getIns().show(item as Prop)
    else BagPropTipsMan.getIns().show(item)
  },
  [ItemType.FRAGMENT]: item => FragTipMan.getIns().show(item),
  // The order of the checks counts: from 3 gives the preview even for a rune that has attributes
  // of its own.
  [ItemType.RUNE]: (item, from) => {
    if (from === 3) RunePreviewTipMan.getIns().show(item)
    // what nobody has rolled yet, or is only eaten, is known by its kind alone
    else if ('attrIds' in item && !(item as OwnRune).baseTpl.isFood) RuneDetailMan.getIns().show(item as OwnRune, from)
    else RuneTipMan.getIns().show(item)
  },
  [ItemType.MING_GE]: (item, from) => {
    // the props of the same ids tell about what souls only eat
    if ((item as MingGe).baseTpl.type === 0) BagPropTipsMan.getIns().show({ type: ItemType.PROP, tid: item.tid })
    else DestinyTipsMan.getIns().show(item, from)
  },
  [ItemType.FAIRY]: (item, from) => FairyDetailMan.getIns().show(item, from),
  [ItemType.FAIRYFRAG]: (item, from) => FairyFragTipMan.getIns().show(item, from),
}

// Copies into the existing object instead of replacing it, so whoever imported it earlier sees the
// entries too.
Object.assign(Popups, popups)
Object.assign(ItemTips, itemTips)
Managers.init = (first = {}) => {
  const start = performance.now()
  // A manager handed over in first is used as it is, and its class is not constructed. Each one is
  // stored before the next is built, so a constructor can count on those ahead of it in features,
  // but not on those after it.
  for (const [name, Manager] of Object.entries(features)) Object.assign(Managers, { [name]: first[name] ?? new Manager() })
  Logger.log('初始化业务Manager耗时：', performance.now() - start)
}
