import { FuncId } from '../../../src/protocol/FuncId'
import {
  BagMsg,
  BattleMsg,
  type EquipRecord,
  type HeroLock,
  HeroMsg,
  type HeroRecord,
  type ItemRecord,
  ItemType,
  type LineUp,
  MasterMsg,
  PersonalMsg,
  SystemMsg,
} from '../../../src/protocol'
import type { Row } from '../../../src/protocol/tables'
import { equip as equipTables } from '../../templates/equip'
import { hero as tables } from '../../templates/hero'
import { discard, gain, isCount, itemsOf, pay, putBack, takeOut } from '../bag/bag'
import { formFirst } from './company'
import { cpOf } from '../people'
import { decorationsOf } from '../personal/personal'
import type { Feature, Player } from '../Player'
import { lineUpsOf } from './lineUps'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

/** As many levels may be gained at once. */
const MOST_LEVELS = 5

const heroRows = new Map(tables.HERO.map(row => [row.id, row as Row<'HERO'>])),
  gradeRows = new Map(tables.HERO_GRADE.map(row => [row.id, row])),
  talentRows = new Map(tables.HERO_TALENT.map(row => [row.id, row]))
export const rowOf = ({ tid }: HeroRecord) => heroRows.get(tid)!
const gradeOf = (hero: HeroRecord, grade = hero.grade) => gradeRows.get(rowOf(hero).protoId * 10 + grade)
const pieceOf = ({ tid }: EquipRecord) => equipTables.EQUIP.find(row => row.id === tid)!

const keptOf = keep('hero', () => ({ known: [] as number[] }))
/** Every hero that a role has ever had, by template id. */
export const knownOf = (role: Role) => keptOf(role).known
export const heroesOf = (role: Role) => itemsOf(role, ItemType.HERO) as HeroRecord[]
export const find = ({ role }: Player, idHex: string) => heroesOf(role).find(({ _idHex }) => _idHex === idHex)

/** Tells of heroes whom the player has for the first time. */
function greetNew(player: Player) {
  const known = knownOf(player.role)
  for (const { tid } of heroesOf(player.role)) {
    if (known.includes(tid)) continue
    known.push(tid)
    player.send(PersonalMsg.ACTIVE_TJ_REC, { tid })
  }
}

/** The line-ups whose heroes are not to be used up. */
const mainLineUps: number[] = [FuncId.ADVENTURE_BOSS, FuncId.ARENA_DEFENSE, FuncId.CHAMPION, FuncId.SKYBATTLE]
/** What keeps a hero from being used up: a lock, or a main line-up. */
export function heldBy({ role }: Player, { _idHex, lock }: HeroRecord): string {
  if (Object.values(lock).includes(true)) return '该英雄已被锁定'
  const isSet = lineUpsOf(role).some(({ funcId, grids }) => mainLineUps.includes(funcId) && grids.some(grid => grid._idHex === _idHex))
  return isSet ? '该英雄已上阵' : ''
}
/** Whether something does. The player hears what it is. */
export function isHeld(player: Player, hero: HeroRecord): boolean {
  const reason = heldBy(player, hero)
  return !!reason && !refuse(player, reason)
}

/** Gives heroes all at once. */
export function enlist(player: Player, list: HeroRecord[]) {
  heroesOf(player.role).push(...list)
  player.send(BagMsg.HERO_NEW_REC, { list })
  player.changed('heroes')
}

/** Takes heroes from the player for good: out of his line-ups, what they wear to the bag, their deputies free again. */
export function dismiss(player: Player, heroes: HeroRecord[]) {
  const gone = new Set(heroes.map(({ _idHex }) => _idHex))
  withdraw(player, idHex => gone.has(idHex))
  for (const hero of heroes) {
    undress(player, hero)
    freeDeputies(player, hero)
  }
  discard(player, ItemType.HERO, heroes)
}

/** Takes heroes out of the line-ups that they have to leave. */
export function withdraw(player: Player, leaves: (idHex: string, grids: LineUp['grids']) => boolean) {
  for (const lineUp of lineUpsOf(player.role)) {
    const grids = lineUp.grids.filter(({ _idHex }, _i, all) => !leaves(_idHex, all))
    if (grids.length === lineUp.grids.length) continue
    lineUp.grids = grids
    player.send(BattleMsg.POSITION_SET_REC, { data: lineUp })
  }
}

/** Puts everything that a hero wears into the bag. Its talents and deputies stay. */
export function undress(player: Player, { equip, rune, birthChart, fairy }: HeroRecord) {
  const worn: [type: number, slots: Record<number, ItemRecord> | undefined][] = [
    [ItemType.EQUIP, equip.equipMap],
    [ItemType.RUNE, rune.map],
    [ItemType.MING_GE, birthChart.map],
    [ItemType.FAIRY, fairy?.fairyMap],
  ]
  for (const [type, slots = {}] of worn)
    for (const [slot, item] of Object.entries(slots)) {
      delete slots[Number(slot)]
      putBack(player, type, item)
    }
}

/** Lets the heroes go that serve another one. */
export function freeDeputies(player: Player, hero: HeroRecord) {
  for (const { heroIdHex } of Object.values(hero.fetter?.map ?? {})) setLock(player, heroIdHex, 'fetter', false)
  hero.fetter = undefined
}

/** Says why a hero may not be given away, or no longer. */
export function setLock(player: Player, idHex: string, reason: keyof HeroLock, on: boolean) {
  const hero = find(player, idHex)
  if (!hero) return
  hero.lock[reason] = on
  player.send(SystemMsg.LOCK_STATUS_REC, { lock: { ownerObjType: ItemType.HERO, ownerIdHex: idHex, ...hero.lock } })
}

/** Gives back all that was paid for the levels, grades and talents of heroes. */
export function refund(player: Player, heroes: HeroRecord[]) {
  gain(player, heroes.flatMap(hero => [paidFor(hero), ...hero.talent.list.map(({ tid }) => talentRows.get(tid)!.forgetReturn)]).join('#'))
}

/** What a hero's level and grade have cost. */
export function paidFor(hero: HeroRecord): string {
  const levels = tables.HERO_LEVEL.slice(1, hero.level),
    grades = Array.from({ length: hero.grade }, (_, i) => gradeOf(hero, i + 1)!),
    m0 = sum(levels, 'm0') + sum(grades, 'costM0')
  return `0:0:${m0}#0:4:${sum(levels, 'heroExp')}#3:100001:${sum(grades, 'costItem')}`
}

const sum = <K extends string>(rows: Record<K, number>[], field: K) => rows.reduce((total, row) => total + row[field], 0)

/** The heroes of a player. Whatever the rules forbid is not answered: the client then shows what it showed. */
export const hero: Feature = {
  enter(player) {
    const { role } = player,
      kept = keptOf(role)
    if (!kept.known.length) {
      const heroes = formFirst()
      heroesOf(role).push(...heroes)
      kept.known = [...new Set(heroes.map(({ tid }) => tid))]
    }
  },

  // titles and skins count too, until their time is over
  shows: {
    [MasterMsg.CP_REC]: ({ role }) => ({ cp: cpOf(role) }),
    [PersonalMsg.DECORATE_DATA_REC]: ({ role }) => ({ show: { heroIntroduction: knownOf(role), ...decorationsOf(role) } }),
  },
  after: { heroes: greetNew },

  answers: {
    [HeroMsg.LEVEL_UP_REQ](player, { _idHex, level }) {
      const hero = find(player, _idHex)
      if (!hero || !isCount(level) || level <= hero.level || level > hero.level + MOST_LEVELS || level > capOf(hero)) return
      const steps = tables.HERO_LEVEL.slice(hero.level, level)
      if (!pay(player, `0:0:${sum(steps, 'm0')}#0:4:${sum(steps, 'heroExp')}`)) return
      hero.level = level
      player.send(HeroMsg.UPDATE_BASE_REC, { _idHex, level })
      player.changed('heroes')
    },

    [HeroMsg.GRADE_UP_REQ](player, { _idHex }) {
      const hero = find(player, _idHex)
      if (!hero || hero.grade >= rowOf(hero).maxGrade || hero.level < capOf(hero)) return
      const { costM0, costItem } = gradeOf(hero, hero.grade + 1)!
      if (!pay(player, `0:0:${costM0}#3:100001:${costItem}`)) return
      hero.grade++
      player.send(HeroMsg.UPDATE_BASE_REC, { _idHex, grade: hero.grade })
      player.changed('heroes')
    },

    [HeroMsg.EQUIP_ON_REQ](player, { heroIdHex, equipIdHexList }) {
      const worn = find(player, heroIdHex)?.equip.equipMap
      if (!worn) return
      const equipList = equipIdHexList.flatMap(idHex => takeOut<EquipRecord>(player, ItemType.EQUIP, idHex) ?? [])
      for (const piece of equipList) {
        const part = pieceOf(piece).type
        if (worn[part]) putBack(player, ItemType.EQUIP, worn[part])
        worn[part] = piece
      }
      player.send(HeroMsg.EQUIP_ON_REC, { heroIdHex, equipList })
      player.changed('heroes')
    },

    [HeroMsg.EQUIP_OFF_REQ](player, { heroIdHex, posList }) {
      const worn = find(player, heroIdHex)?.equip.equipMap
      if (!worn) return
      for (const part of posList) {
        if (worn[part]) putBack(player, ItemType.EQUIP, worn[part])
        delete worn[part]
      }
      player.send(HeroMsg.EQUIP_OFF_REC, { heroIdHex, posList })
      player.changed('heroes')
    },

    [SystemMsg.LOCK_CHANGE_REQ](player, { type, idHex, lock }) {
      const hero = type === ItemType.HERO && find(player, idHex)
      if (!hero) return
      hero.lock.manual = lock
      player.send(SystemMsg.LOCK_STATUS_REC, { lock: { ownerObjType: type, ownerIdHex: idHex, ...hero.lock } })
    },
  },
}

/** The highest level at a hero's grade. */
function capOf(hero: HeroRecord): number {
  const { maxGrade, maxLevel } = rowOf(hero)
  return hero.grade >= maxGrade ? maxLevel : gradeOf(hero)!.maxLevel
}
