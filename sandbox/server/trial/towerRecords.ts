import type { BattleScript, Clear, FloorRecord } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { rowOf } from '../../templates/rows'
import { wonBy } from '../battle/fight'
import { replay, replayOf } from '../battle/replays'
import { monsters, sideOf } from '../battle/sides'
import { type Person, summaryOf, winners } from '../people'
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

type Clears = Partial<Record<'fast' | 'lowest', Required<Clear>>>
/** The best of the roles of each server, by tower and floor. They last as long as the server runs, like the fights of the invented. */
const byRoles = new Map<string, Clears>()
const keyOf = (srvCode: string, type: number, floor: number) => `${srvCode} ${type} ${floor}`

/** Notes how a role has cleared a floor, where that is the best. */
export function noteRecord(role: Role, type: number, floor: number, play: BattleScript): void {
  const key = keyOf(role.srvCode, type, floor),
    clear: Required<Clear> = {
      replayIdHex: replay(() => play),
      // as he is when somebody looks
      get owner() {
        return summaryOf(role)
      },
      ms: play.endTime - play.startTime,
      power: play.a.ms.power!,
    }
  byRoles.set(key, best(byRoles.get(key), { fast: clear, lowest: clear }))
}

const best = (a: Clears | undefined, b: Clears | undefined): Clears => ({
  fast: a?.fast && (!b?.fast || a.fast.ms <= b.fast.ms) ? a.fast : b?.fast,
  lowest: a?.lowest && (!b?.lowest || a.lowest.power <= b.lowest.power) ? a.lowest : b?.lowest,
})

/** Who holds the records of some floors. */
export function recordsOf(player: Player, type: number, begin: number, end: number): FloorRecord[] {
  const floors = Array.from({ length: Math.max(0, Math.min(end - begin + 1, MOST)) }, (_, i) => begin + i)
  return floors
    .filter(floor => rowOf(towerTables[type as TowerType] ?? 'TOWER', floor))
    .map(id => ({ id, ...best(byRoles.get(keyOf(player.srvCode, type, id)), inventedOf(player, type as TowerType, id)) }))
}

/** How high somebody invented is: in the towers of the camps as far as his level lets him. */
export const heightOf = ({ floors }: Person, type: number) => Math.floor(floors / (type ? 5 + type : 1))

/** The strongest and the weakest of the invented who have been there. */
function inventedOf(player: Player, type: TowerType, floor: number): Clears | undefined {
  if (floor > KNOWN) return
  const { recCP, battleId } = rowOf(towerTables[type], floor)!,
    able = winners(player, recCP, who => heightOf(who, type) >= floor),
    clear = (who: Person, ms: number): Required<Clear> => ({
      replayIdHex: replayOf(`${type} ${floor} ${who._idHex}`, () => fightOf(who, type, floor, battleId)),
      owner: summaryOf(who),
      ms,
      power: who.power!,
    })
  if (able.length) return { fast: clear(able.at(-1)!, 6000 + floor * 400), lowest: clear(able[0], 20_000 + floor * 900) }
}

function fightOf(who: Person, type: number, floor: number, battleId: number): BattleScript {
  const funcId = type ? FuncId.TOWER_TOTAL + type : FuncId.TOWER
  return wonBy(sideOf(who, funcId), monsters(battleId, { name: `第${floor}层守军` }), { funcId, combat: floor })
}
