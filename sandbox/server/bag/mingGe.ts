/*
 * Serves the souls that heroes wear in their birth chart: putting them on and off, feeding them,
 * rolling their random attributes, and buying them. `wearing` supplies the slot handlers and
 * `locate`, which finds a soul for the other requests. A roll takes two steps: the result waits in
 * `randomAttrsTemp`, and only a save makes it the soul's attributes. For that reason a roll
 * doesn't report the heroes as changed, while saving or feeding a worn soul does.
 */
import { HeroMsg, ItemType, type MingGeRecord } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { mingGe as tables, soulExp } from '../../templates/mingGe'
import { rowOf } from '../../templates/rows'
import { shuffled } from '../chance'
import { parse, pay } from './bag'
import { takeMeal } from '../hero/feeding'
import { heroesOf, rowOf as heroRowOf } from '../hero/hero'
import type { Feature } from '../Player'
import { refuse, reward } from '../system'
import { slotOf, wearing } from './wearing'

const TOP = 10
const { putOn, takeOff, locate } = wearing<MingGeRecord>({
  type: ItemType.MING_GE,
  worn: hero => hero.birthChart.map,
  // The star needed differs by slot, but the player's level is compared with the row of position 1
  // for every slot.
  isOpen(hero, pos, { role }) {
    const slot = rowOf('MING_GE_POSITION', pos)
    return !!slot && heroRowOf(hero).star >= slot.heroStar && role.level >= rowOf('MING_GE_POSITION', 1)!.masterLevel
  },
  fits(tid, pos) {
    const { type, protoId } = rowOf('MING_GE', tid)!,
      slot = rowOf('MING_GE_POSITION', pos)!
    // The list is split so that whole ids are compared; a plain text search would find 1 within
    // 11.
    return type === slot.type && slot.protoIds.split('|').includes(`${protoId}`)
  },
  on: (player, slot, birthChart) => player.send(HeroMsg.MING_GE_TAKE_ON_REC, { ...slot, birthChart }),
  off: (player, slot) => player.send(HeroMsg.MING_GE_TAKE_OFF_REC, slot),
})

/** Experience is a running total; what is above the last level is lost. */
function grow(soul: MingGeRecord, exp: number) {
  const { quality } = rowOf('MING_GE', soul.tid)!
  soul.exp = Math.min((soul.exp ?? 0) + exp, soulExp(quality, TOP))
  // A missing level counts as 1. One meal may bring several levels: if level 2 needs 100 and level
  // 3 needs 300, a soul with 80 that gains 250 has 330 and reaches level 3. The total isn't
  // reduced on the way.
  while ((soul.level || 1) < TOP && soul.exp >= soulExp(quality, (soul.level || 1) + 1)) soul.level = (soul.level || 1) + 1
}

/** New random attributes, each of another kind. Those in locked places stay; one that can't be better stays as good, and becomes another one. */
function roll(soul: MingGeRecord, lockPos: number[]): Record<number, number> {
  // `kinds` holds what may still be drawn, in random order and without the kinds in locked places.
  // `best` holds the kinds that already stand at the highest team.
  const { quality, protoId } = rowOf('MING_GE', soul.tid)!,
    { randomAttrNum, minTeam, maxTeam } = rowOf('MING_GE_QUALITY', quality)!,
    places = Array.from({ length: randomAttrNum }, (_, i) => i + 1),
    rowAt = (place: number) => rowOf('MING_GE_RANDOM_ATTR', soul.randomAttrs?.[place]),
    kept = lockPos.map(place => rowAt(place)?.type),
    kinds = shuffled(rowOf('MING_GE_PROTO', protoId)!.attrType.split('#'))
      .map(entry => Number.parseInt(entry, 10))
      .filter(kind => !kept.includes(kind)),
    best = places.flatMap(place => (rowAt(place)?.team === maxTeam ? rowAt(place)!.type : []))
  // The places are shuffled as well, so no place has the first choice of kinds each time.
  return Object.fromEntries(
    shuffled(places).map(place => {
      // A place at the highest team keeps that team; others draw evenly, both ends included: from
      // 1 to 5, each has one chance in five.
      const held = rowAt(place),
        team = held?.team === maxTeam ? maxTeam : minTeam + Math.floor(Math.random() * (maxTeam - minTeam + 1))
      if (held && lockPos.includes(place)) return [place, held.id]
      // Kinds that are already at their best are avoided first; if only such are left, at least
      // the place's own former kind is. The chosen kind then leaves the list, so no other place
      // gets it.
      const kind = kinds.find(kind => !best.includes(kind)) ?? kinds.find(kind => kind !== held?.type) ?? kinds[0]
      kinds.splice(kinds.indexOf(kind), 1)
      return [place, tables.MING_GE_RANDOM_ATTR.find(row => row.team === team && row.type === kind)!.id]
    }),
  )
}

/** Destiny souls are worn, devour others, and have their random attributes rolled anew. What the rules forbid changes nothing. */
export const mingGe: Feature = {
  answers: {
    [HeroMsg.MING_GE_TAKE_ON_REQ]: (player, { birthChartIdHex, ...slot }) => putOn(player, slot, birthChartIdHex),
    [HeroMsg.MING_GE_TAKE_OFF_REQ]: takeOff,

    [HeroMsg.MING_GE_LEVEL_UP_REQ](player, { birthChartIdHex, consumeIds, consume, ...slot }) {
      // The soul itself is worth 0 as food, so it can't feed its own growth. Other souls give the
      // experience they have gathered plus that of their table row.
      const soul = locate(player, birthChartIdHex, slot),
        meal = takeMeal(player, ItemType.MING_GE, consumeIds, consume, food =>
          food === soul ? 0 : ((food as MingGeRecord).exp ?? 0) + rowOf('MING_GE', food.tid)!.exp,
        )
      if (!soul || !rowOf('MING_GE', soul.tid)!.type || (soul.level ?? 1) >= TOP || !meal.exp) return
      // The meal is eaten only after all checks, so a soul at the top level or food worth nothing
      // uses up nothing.
      meal.eat()
      grow(soul, meal.exp)
      player.send(HeroMsg.MING_GE_LEVEL_UP_REC, { ...slotOf(slot), birthChart: soul })
      if (slot.heroIdHex) player.changed('heroes')
    },

    [HeroMsg.MING_GE_RANDOM_ATTR_REQ](player, { birthChartIdHex, lockPos = [], ...slot }) {
      // The fee depends on how many different places are locked: with two locked and a list of
      // 10#20#30, it is the second entry, paid as 0:1:20. With none locked there is no fee.
      const soul = locate(player, birthChartIdHex, slot),
        row = rowOf('MING_GE', soul?.tid),
        quality = rowOf('MING_GE_QUALITY', row?.quality),
        locked = new Set(lockPos).size,
        fee = locked && rowOf('GLOBAL', GlobalId.SOUL_LOCK_COST)!.value.split('#')[locked - 1]
      // what is only eaten has none
      if (!soul || !row?.type || !quality?.randomAttrNum || !lockPos.every(place => soul.randomAttrs?.[place])) return
      if (locked === quality.randomAttrNum) return void refuse(player, '所有属性均已锁定')
      if (!pay(player, [quality.randomAttrCost, fee && `0:1:${fee}`].filter(Boolean).join('#'))) return
      soul.randomNum = (soul.randomNum ?? 0) + 1
      // Locks refer to the saved attributes, not to a waiting result. Another roll replaces the
      // waiting one.
      soul.randomAttrsTemp = roll(soul, lockPos)
      player.send(HeroMsg.MING_GE_RANDOM_ATTR_REC, { ...slotOf(slot), birthChart: soul })
    },

    [HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REQ](player, { birthChartIdHex, ...slot }) {
      const soul = locate(player, birthChartIdHex, slot)
      if (!soul?.randomAttrsTemp) return
      soul.randomAttrs = soul.randomAttrsTemp
      // The waiting result is removed, so a second save finds nothing and ends.
      delete soul.randomAttrsTemp
      player.send(HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REC, { ...slotOf(slot), birthChart: soul })
      if (slot.heroIdHex) player.changed('heroes')
    },

    [HeroMsg.MING_GE_BUY_REQ](player, { id }) {
      // The first item of the goods decides whether the offer is shown and which star it needs. An
      // unknown id gives no goods, so `isShow` stays 0 and nothing is paid.
      const row = rowOf('MING_GE_SHOP', id),
        { isShow = 0, showHeroStar = 0 } = rowOf('MING_GE', parse(row?.goods ?? '')[0]?.tid) ?? {},
        best = Math.max(...heroesOf(player.role).map(hero => heroRowOf(hero).star))
      if (row && isShow && showHeroStar <= best && pay(player, row.price)) reward(player, row.goods)
    },
  },
}
