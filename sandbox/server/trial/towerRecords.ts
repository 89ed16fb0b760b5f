import type { BattleScript, Clear, FloorRecord } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { rowOf } from '../../templates/rows'
import { wonBy } from '../battle/fight'
import { replay } from '../battle/replays'
import { monsters, sideOf } from '../battle/sides'
import { everybody, type Person, summaryOf } from '../people'
import type { Player } from '../Player'
import type { Role } from '../Store'

/** The tables of the towers, by type. */
export const towerTables = [
  'TOWER',
  'RACE_TOWER_TYPE_1',
  'RACE_TOWER_TYPE_2',
  'RACE_TOWER_TYPE_3',
  'RACE_TOWER_TYPE_4',
  'RACE_TOWER_TYPE_5',
] as const
export type TowerType = 0 | 1 | 2 | 3 | 4 | 5

/** Up to this floor others have been there before. */
const KNOWN = 60
/** As many records can be asked for at once. */
const MOST = 20

type Clears = Omit<FloorRecord, 'id'>
const keyOf = (type: number, floor: number) => `${type}:${floor}`
/** Of the invented, and of the roles. They last as long as the server runs, like the fights of the invented. */
const invented = new Map<string, Clears>(),
  own = new WeakMap<Role, Map<string, Clears>>()

/** Notes how a role has cleared a floor, where that is its best. */
export function noteRecord(role: Role, type: number, floor: number, play: BattleScript): void {
  const clears = own.get(role) ?? new Map<string, Clears>(),
    old = clears.get(keyOf(type, floor)),
    clear = { replayIdHex: replay(() => play), ms: play.endTime - play.startTime, power: play.a.ms.power } as Clear
  own.set(role, clears.set(keyOf(type, floor), best(old, { fast: clear, lowest: clear })))
}

const best = (a: Clears | undefined, b: Clears | undefined): Clears => ({
  fast: a?.fast && (!b?.fast || a.fast.ms <= b.fast.ms) ? a.fast : b?.fast,
  lowest: a?.lowest && (!b?.lowest || a.lowest.power <= b.lowest.power) ? a.lowest : b?.lowest,
})

/** Who holds the records of some floors. */
export function recordsOf(player: Player, type: number, begin: number, end: number): FloorRecord[] {
  const floors = Array.from({ length: Math.max(0, Math.min(end - begin + 1, MOST)) }, (_, i) => begin + i),
    mine = own.get(player.role),
    owner = summaryOf(player.role),
    withOwner = (clear?: Clear) => clear && { ...clear, owner }
  return floors
    .filter(floor => rowOf(towerTables[type as TowerType] ?? 'TOWER', floor))
    .map(id => {
      const clears = mine?.get(keyOf(type, id))
      return {
        id,
        ...best(clears && { fast: withOwner(clears.fast), lowest: withOwner(clears.lowest) }, inventedOf(player, type as TowerType, id)),
      }
    })
}

function inventedOf(player: Player, type: TowerType, floor: number): Clears | undefined {
  const key = keyOf(type, floor)
  if (floor <= KNOWN && !invented.has(key)) {
    const { recCP, battleId } = rowOf(towerTables[type], floor)!,
      people = everybody(player).filter((who): who is Person => 'fighters' in who && who.floors >= floor),
      clear = (n: number, ms: number, power: number): Clear => {
        const who = people[(floor * 7 + type * 11 + n) % people.length]
        return { replayIdHex: replay(() => fightOf(who, type, floor, battleId)), owner: summaryOf(who), ms, power }
      }
    invented.set(key, { fast: clear(0, 6000 + floor * 400, recCP * 2), lowest: clear(1, 20_000 + floor * 900, Math.round(recCP * 0.7)) })
  }
  return invented.get(key)
}

function fightOf(who: Person, type: number, floor: number, battleId: number): BattleScript {
  const funcId = type ? FuncId.TOWER_TOTAL + type : FuncId.TOWER
  return wonBy(sideOf(who, funcId), monsters(battleId, { name: `第${floor}层守军` }), { funcId, combat: floor })
}
