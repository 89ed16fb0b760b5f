import { HeroMsg, type HeroRecord, ItemType } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import type { Row } from '../../../src/protocol/tables'
import { common } from '../../templates/common'
import { hero as heroTables } from '../../templates/hero'
import { sacrifice as tables } from '../../templates/sacrifice'
import { gain, pay } from '../bag/bag'
import { now } from '../clock'
import { checkOpen } from '../functions'
import { find, freeDeputies, isHeld, paidFor, rowOf, undress } from './hero'
import type { Feature, Player } from '../Player'
import { starProps } from './sacrifice'
import { keepDaily } from '../Store'

/** To so many stars a hero can fall at any time. */
const TO = 9
/** In ms: for so long after the server has opened, heroes are reborn for nothing. */
const FREE = 7 * 24 * 3600_000
/** In ingots, for each time of the day. */
const STEP = 20

const today = keepDaily('reborn', () => ({ times: 0 })),
  rows = new Map(heroTables.HERO.map(row => [row.id, row as Row<'HERO'>]))
const freeUntil = ({ store }: Player) => store.openTime + FREE

/** Heroes begin anew, or fall back to fewer stars. */
export const back: Feature = {
  shows: {
    [HeroMsg.HERO_REBORN_DATA_REC](player) {
      const { times } = today(player.role)
      return { times, cost: `0:1:${STEP * (times + 1)}`, freeUntil: freeUntil(player) }
    },
  },

  answers: {
    [HeroMsg.HERO_REBORN_REQ](player, { _idHex }) {
      const hero = find(player, _idHex),
        kept = today(player.role)
      if (!hero || hero.lock.fetter || (hero.level === 1 && !hero.grade)) return
      if (now() >= freeUntil(player) && !pay(player, `0:1:${STEP * (kept.times + 1)}`)) return
      kept.times++
      undress(player, hero)
      gain(player, paidFor(hero))
      Object.assign(hero, { level: 1, grade: 0 })
      player.send(HeroMsg.HERO_REBORN_REC, { hero })
      player.changed('heroes')
    },

    [HeroMsg.HERO_BACK_REQ](player, { _idHex, tarStar }) {
      const hero =
        tarStar === TO &&
        checkOpen(player, FuncId.HEROBACK) &&
        fall(player, _idHex, TO, star => tables.HERO_BACK_COST.find(row => row.star === star)?.cost)
      if (hero) player.send(HeroMsg.HERO_BACK_REC, { hero })
    },
  },
}

/** Lets a hero fall to so many stars and gives back what stood above them. Who has no price doesn't fall. */
export function fall(player: Player, idHex: string, to: number, costOf: (star: number) => string | undefined): HeroRecord | undefined {
  const hero = find(player, idHex),
    row = hero && rowOf(hero),
    cost = row && costOf(row.star)
  if (!cost || isHeld(player, hero) || !pay(player, cost)) return
  const target = [...rows.values()].find(({ protoId, star }) => protoId === row.protoId && star === to)!
  undress(player, hero)
  freeDeputies(player, hero)
  gain(player, [...spentAbove(target, row), ...forgotten(hero, target), surplus(hero, row, target)].join('#'))
  Object.assign(hero, { tid: target.id, level: Math.min(hero.level, target.maxLevel), grade: Math.min(hero.grade, target.maxGrade) })
  player.changed('heroes')
  return hero
}

/** The heroes that were used up from one star to another: copies as they were, for anybody else props. */
function spentAbove(from: Row<'HERO'>, to: Row<'HERO'>): string[] {
  const spent: string[] = []
  for (let row = from; row !== to; row = rows.get(row.nextStarId)!) spent.push(...usedFor(row))
  return spent
}

const usedFor = ({ cost1 }: Row<'HERO'>): string[] =>
  cost1
    .split('#')
    .filter(Boolean)
    .flatMap(entry => {
      const [, tid, num] = entry.split(':').map(Number),
        { protoId, star, camp } = rows.get(tid)!,
        worth = tables.HERO_BACK_NUM.find(({ id }) => id === star)!.star5
      return protoId ? entry : `${ItemType.PROP}:${starProps[camp]}:${num * worth}`
    })

/** The talents whose slots close, which the hero forgets. */
function forgotten(hero: HeroRecord, { star }: Row<'HERO'>): string[] {
  const isClosed = (pos: number) => star < Number(common.GLOBAL.find(({ id }) => id === GlobalId.TALENT_STARS[pos])!.value),
    lost = hero.talent.list.filter(({ pos }) => isClosed(pos))
  hero.talent.list = hero.talent.list.filter(({ pos }) => !isClosed(pos))
  return lost.map(({ tid }) => heroTables.HERO_TALENT.find(({ id }) => id === tid)!.forgetReturn)
}

/** What was paid for stars, and for levels and grades beyond those that the fallen hero can have. */
function surplus({ level, grade }: HeroRecord, { star }: Row<'HERO'>, target: Row<'HERO'>): string {
  const [stars, keptStars] = [star, target.star].map(of => tables.HERO_BACK_STAR.find(({ id }) => id === of)!),
    [levels, keptLevels] = [level, Math.min(level, target.maxLevel)].map(of => tables.HERO_BACK_LEVEL.find(({ id }) => id === of)!),
    [grades, keptGrades] = [grade, Math.min(grade, target.maxGrade)].map(of => tables.HERO_BACK_GRADE.find(({ id }) => id === of)!),
    stones = stars.cost1 - keptStars.cost1 + grades.cost1 - keptGrades.cost1
  return `3:100001:${stones}#0:4:${levels.cost1 - keptLevels.cost1}#0:0:${levels.cost2 - keptLevels.cost2 + grades.m0 - keptGrades.m0}`
}
