/*
 * Raises a hero to his next star by changing his tid to that of another row, while the record and
 * its _idHex stay. A request passes the locks, the player's level, the offered heroes and the
 * payment, in this order, before anything about the hero changes. The commands go round this path:
 * one hands out the materials for the next star, the other writes star, level and grade straight
 * into the record.
 */
import { HeroMsg, type HeroRecord, ItemType } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { common } from '../../templates/common'
import { hero as tables } from '../../templates/hero'
import { Kind } from '../../templates/kinds'
import { gain, pay } from '../bag/bag'
import { join } from './company'
import { enlist, find, heroesOf, rowOf } from './hero'
import { readOffer, takeOffer } from './materials'
import type { Feature, Player } from '../Player'
import { refuse } from '../system'

/** The player's level that it takes to raise a hero of so many stars. */
function levelFor(star: number): number {
  // From 12 stars on, the setting for 12 holds. Below 11 the id found here goes unused, as level 1
  // is enough.
  const id = star === 11 ? GlobalId.UP_STAR_11_LEVEL : GlobalId.UP_STAR_12_LEVEL
  return star < 11 ? 1 : Number(common.GLOBAL.find(row => row.id === id)!.value)
}

/** The strongest hero of a name. */
function named(player: Player, name: string): HeroRecord {
  const heroes = heroesOf(player.role).filter(hero => rowOf(hero).name === name)
  if (!heroes.length) throw new Error(`no hero is called ${name}`)
  // A higher tid comes first, and the level decides only between equal ones.
  return heroes.sort((a, b) => b.tid - a.tid || b.level - a.level)[0]
}

/** Gives what the next star of a hero costs. */
function giveMaterials(player: Player, name: string) {
  // A cost that is empty or '0' asks for nothing and is dropped. The rest is split in two: heroes
  // have to be made one by one, all else goes to the bag as it is.
  const { cost1, cost2, cost3 } = rowOf(named(player, name)),
    costs = [...cost1.split('#'), cost2, cost3].filter(cost => cost && cost !== '0'),
    wanted = costs.filter(cost => cost.startsWith(`${ItemType.HERO}:`)).map(cost => cost.split(':').map(Number))
  gain(player, costs.filter(cost => !cost.startsWith(`${ItemType.HERO}:`)).join('#'))
  enlist(
    player,
    wanted.flatMap(([, tid, num]) => Array.from({ length: num }, () => join(anyOf(tid), 1, 0))),
  )
}

/** For testers: puts a hero at a star, as far raised as it can be there. */
function setStar(player: Player, name: string, stars: number) {
  // Stars that are not a number match no row either, and so end in the error below.
  const hero = named(player, name),
    row = tables.HERO.find(({ protoId, star }) => protoId === rowOf(hero).protoId && star === stars)
  if (!row) throw new Error(`${name} is never of ${stars} stars`)
  Object.assign(hero, { tid: row.id, level: row.maxLevel, grade: row.maxGrade })
  player.send(HeroMsg.UPDATE_BASE_REC, { _idHex: hero._idHex, tid: hero.tid, level: hero.level, grade: hero.grade })
  player.changed('heroes')
}

/** A hero whom a cost would take. */
function anyOf(tid: number): number {
  const { protoId, star, camp } = tables.HERO.find(({ id }) => id === tid)!
  // A row with a protoId asks for that very hero. One without asks for any of its star, and of its
  // camp if it names one, so the first real hero that fits is taken.
  return protoId ? tid : tables.HERO.find(row => row.protoId && row.star === star && (!camp || row.camp === camp))!.id
}

/** Heroes gain stars and use up others. */
export const star: Feature = {
  answers: {
    [HeroMsg.STAR_UP_REQ](player, { _idHex, cs, dogCost }) {
      const hero = find(player, _idHex)
      if (!hero) return
      // he would lose the star with the change
      if (hero.lock.heroReplace) return void refuse(player, '该英雄被知命观置换锁定')
      if (hero.lock.limitChange) return void refuse(player, '该英雄被限时置换活动锁定')
      const { star, nextStarId, cost1, cost2, cost3 } = rowOf(hero)
      // A hero without a next star is at his top.
      if (!nextStarId) return
      if (player.role.level < levelFor(star)) return void refuse(player, `主角${levelFor(star)}级可升星`)
      // The hero himself goes along as the target, so that he cannot be offered for his own star.
      // Hero entries of cost1 are met by the offer, and only its props join the goods to be paid.
      const offer = readOffer(player, cost1, cs.options, dogCost, hero),
        goods = [...cost1.split('#').filter(entry => entry.startsWith(`${ItemType.PROP}:`)), cost2, cost3].filter(
          cost => cost && cost !== '0',
        )
      if (!offer || !pay(player, goods.join('#'))) return
      // readOffer has only checked. The heroes go once the payment has succeeded, so a failed one
      // costs none of them.
      takeOffer(player, offer)
      // Kept before the change, since the answer names both the old and the new tid.
      const tidOld = hero.tid
      hero.tid = nextStarId
      player.send(HeroMsg.UPDATE_BASE_REC, { _idHex, tid: nextStarId })
      player.send(HeroMsg.STAR_UP_REC, { _idHex, tidOld, tidNew: nextStarId })
      player.changed('heroes')
      player.changed('counted', { kind: Kind.STAR, num: 1 })
    },
  },

  commands: {
    英雄: {
      material: {
        name: '材料',
        desc: '获得该英雄下一次升星的全部材料',
        params: ['英雄名'],
        run: (player, [name]) => giveMaterials(player, name),
      },
      star: {
        name: '星级',
        desc: '设定英雄星级，等级和阶数升至上限',
        params: ['英雄名', '星级'],
        run: (player, [name, stars]) => setStar(player, name, Number(stars)),
      },
    },
  },
}
