/*
 * Answers what players do with runes: wearing, levelling, breaking through, reforging and taking
 * apart. Wearing is left to the functions that wearing builds from the rules given here; their
 * locate also finds the rune for the other requests, in the bag or in a hero's slot. Runes are
 * changed in place and then sent back. A reforge only leaves its roll in temp, and a separate save
 * request copies it over the rune, so until then the old attributes and skills still hold.
 */
import { HeroMsg, ItemType, reducePrice, type RuneRecord } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { rowOf } from '../../templates/rows'
import { runeAttrId, rune as tables } from '../../templates/rune'
import { some } from '../chance'
import { discard, itemsOf, pay } from './bag'
import { runOf } from '../offer/calendar'
import { lackOf } from '../functions'
import { takeMeal } from '../hero/feeding'
import { forgeOf, sendForge } from './forge'
import { rowOf as heroRowOf } from '../hero/hero'
import type { Feature, Player } from '../Player'
import { LAST_PLAIN_RUNE, LEVELS, rollAttrs, rollLevelAttr, rollRune } from './runeRoll'
import { reward } from '../system'
import { slotOf, wearing } from './wearing'

/** What the last plain rune becomes, with so many others of its kind. */
const SEAL = 11,
  PARTNERS = 2
/** How high skills rise. */
const TOP_SKILL = 4
const skillRowOf = (id: number) => tables.RUNE_SKILL.find(({ skillId }) => skillId === id)!
const globalOf = (id: number) => rowOf('GLOBAL', id)!.value

/** For a time reforging costs less, for those to whom the event is open. */
const onSale = (player: Player) => !!runOf(FuncId.ACT_RUNE_REFORGE)(player.role) && !lackOf(player, FuncId.ACT_RUNE_REFORGE)

const { putOn, takeOff, locate } = wearing({
  type: ItemType.RUNE,
  worn: hero => hero.rune.map,
  // Position 1 opens by the hero's level and position 2 by its stars; any other stays shut.
  isOpen: (hero, pos) =>
    pos === 1
      ? hero.level >= Number(globalOf(GlobalId.RUNE_LEVEL))
      : pos === 2 && heroRowOf(hero).star >= Number(globalOf(GlobalId.RUNE_STAR)),
  fits: tid => !rowOf('RUNE', tid)!.isFood,
  on: (player, slot, rune) => player.send(HeroMsg.RUNE_ON_REC, { ...slot, rune }),
  off: (player, slot) => player.send(HeroMsg.RUNE_OFF_REC, slot),
})

/** Levels come with experience, and with some of them a skill or an attribute. */
function grow(rune: RuneRecord, exp: number) {
  rune.exp = (rune.exp ?? 0) + exp
  let row = rowOf('RUNE', rune.tid)!
  // One meal can bring several levels. If the next two steps cost 100 and 150, 300 experience
  // passes both and leaves 50.
  while (row.nextLevelId && rune.exp >= row.lvUpExp) {
    rune.exp -= row.lvUpExp
    row = rowOf('RUNE', row.nextLevelId)!
    if (row.skillLvUp) raiseSkill(rune, !row.nextLevelId)
    // The place in LEVELS is the place in the list: level 10 fills index 1, and levels outside
    // LEVELS give -1 and roll nothing.
    const place = LEVELS.indexOf(row.level)
    if (place >= 0) (rune.levelAttrIds ??= [])[place] = rollLevelAttr()
  }
  // At the last level there is nothing to save for, so what is left over is dropped.
  if (!row.nextLevelId) rune.exp = 0
  // The families of the attributes stay; only their ids move to the group of the level reached.
  rune.attrIds = rune.attrIds.map(id => runeAttrId(rowOf('RUNE_ATTR', id)!.protoId, row.lvUpAttrGroup))
  rune.tid = row.id
}

/** One skill rises, and at the last level all of them as far as they can. */
function raiseSkill(rune: RuneRecord, isLast: boolean) {
  // With skills at levels 2, 4 and 3, a usual rise lifts either the 2 or the 3 by one, while the
  // last level makes all of them 4. If none can rise, chosen is undefined and the list stays as it
  // is.
  const risable = rune.skillIds.filter(id => skillRowOf(id).level < TOP_SKILL),
    [chosen] = some(risable, 1),
    risen = (id: number) => {
      const { protoId, level } = skillRowOf(id)
      return tables.RUNE_SKILL.find(row => row.protoId === protoId && row.level === (isLast ? TOP_SKILL : level + 1))!.skillId
    }
  rune.skillIds = rune.skillIds.map(id => (risable.includes(id) && (isLast || id === chosen) ? risen(id) : id))
}

/** Runes are worn, raised and taken apart. What the rules forbid changes nothing. */
export const rune: Feature = {
  answers: {
    [HeroMsg.RUNE_ON_REQ]: (player, { runeIdHex, ...slot }) => putOn(player, slot, runeIdHex),
    [HeroMsg.RUNE_OFF_REQ]: takeOff,

    [HeroMsg.RUNE_LEVEL_UP_REQ](player, { runeIdHex, runeList, consume, ...slot }) {
      const item = locate(player, runeIdHex, slot),
        meal = takeMeal(player, ItemType.RUNE, runeList, consume, food => {
          const row = rowOf('RUNE', food.tid)!
          // The rune being raised must not feed itself, and runes past the last plain one are
          // worth nothing as food unless they are made for it.
          return food === item || (!row.isFood && row.id > LAST_PLAIN_RUNE) ? 0 : row.exp
        })
      if (!item || !rowOf('RUNE', item.tid)!.nextLevelId || !meal.exp) return
      // Food is eaten only after the checks, so a rune at its last level or a meal without
      // experience uses up nothing.
      meal.eat()
      grow(item, meal.exp)
      player.send(HeroMsg.RUNE_LEVEL_UP_REC, { ...slotOf(slot), rune: item })
      if (slot.heroIdHex) player.changed('heroes')
    },

    [HeroMsg.RUNE_TUPO_REQ](player, { runeIdHex, runeList, ...slot }) {
      const item = locate(player, runeIdHex, slot),
        partners = itemsOf(player.role, ItemType.RUNE).filter(
          other => other !== item && other.tid === LAST_PLAIN_RUNE && runeList.includes(other._idHex),
        )
      if (item?.tid !== LAST_PLAIN_RUNE || partners.length !== PARTNERS || !pay(player, globalOf(GlobalId.RUNE_TUPO_COST))) return
      discard(player, ItemType.RUNE, partners)
      item.tid = SEAL
      item.attrIds = rollAttrs(SEAL)
      // An unsaved roll was made for the old template; saving it later would overwrite the
      // attributes just rolled.
      delete item.temp
      player.send(HeroMsg.RUNE_TUPO_REC, { ...slotOf(slot), rune: item })
      if (slot.heroIdHex) player.changed('heroes')
    },

    [HeroMsg.RUNE_REFORGE_REQ](player, { runeIdHex, useLuckyItem, ...slot }) {
      const item = locate(player, runeIdHex, slot),
        row = rowOf('RUNE', item?.tid)
      if (!item || !row || row.isFood || row.nextLevelId) return
      const { map } = forgeOf(player.role),
        count = map[row.id] ?? 0,
        withItem = useLuckyItem && row.luckyTimes > 0,
        isDue = row.luckyTimes > 0 && count >= row.luckyTimes
      const cost = onSale(player) ? reducePrice(row.reforgeCost, Number(globalOf(GlobalId.REFORGE_DISCOUNT))) : row.reforgeCost
      if (!pay(player, [cost, ...(withItem ? [row.luckyProp] : [])].join('#'))) return
      item.temp = rollRune(row.id, withItem || isDue)
      if (!withItem) map[row.id] = isDue ? 0 : count + 1
      sendForge(player)
      player.send(HeroMsg.RUNE_REFORGE_REC, { ...slotOf(slot), rune: item })
      player.changed('reforged')
    },

    [HeroMsg.RUNE_SAVE_REQ](player, { runeIdHex, ...slot }) {
      const item = locate(player, runeIdHex, slot)
      if (!item?.temp) return
      // The roll holds only attrIds and skillIds, so template and experience survive.
      Object.assign(item, item.temp)
      delete item.temp
      player.send(HeroMsg.RUNE_REFORGE_REC, { ...slotOf(slot), rune: item })
      if (slot.heroIdHex) player.changed('heroes')
    },

    [HeroMsg.RUNE_DECOMPOSE_REQ](player, { runeIdHex }) {
      // The empty slot makes locate search the bag alone, so a worn rune cannot be taken apart.
      const item = locate(player, runeIdHex, {}),
        row = rowOf('RUNE', item?.tid)
      if (!item || !row || row.isFood || row.id > LAST_PLAIN_RUNE) return
      discard(player, ItemType.RUNE, [item])
      reward(player, row.decomposeItem)
    },
  },
}
