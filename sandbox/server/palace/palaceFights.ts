import { type Bodies, type PalaceCell, PalaceCellType, PalaceMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { rowOf } from '../../templates/rows'
import { one } from '../chance'
import { pay, times } from '../bag/bag'
import { rewardOf, startFight } from '../battle/fights'
import { hpLeft } from '../battle/script'
import { monsters, type Side, sideOf } from '../battle/sides'
import { heroesOf } from '../hero/hero'
import type { Player } from '../Player'
import { endRun, talismansOf } from './palaceEvents'
import { isLast, type Maze, take } from './palaceRun'
import type { Role } from '../Store'
import { refuse } from '../system'

const funcId = FuncId.MAZE
const LIFE = 1,
  ATTACK = 3,
  DEFENCE = 4,
  /** Per cent that a stone adds to it for one fight. */
  RAGE = 30
const STONE = '3:100045:1'
/** What a spring gives everybody who stands, and a temple somebody who has fallen. */
const SPRING = 0.3,
  TEMPLE = 0.7

/** Everybody stays as hurt as he is, whoever has won. A victory pays also where a new run has begun meanwhile, which it leaves as it is. */
export function fightGuard(player: Player, run: Maze, cell: PalaceCell): void {
  const { role } = player,
    { x, type, guard } = cell
  startFight(player, { funcId, combat: x, isFinal: true, own: ownSide(role, run), foe: foeOf(cell) }, (player, { won, play }) => {
    const answer = (items: string): [id: '33.70', body: Bodies['33.70']] => [
      PalaceMsg.PALACE_TO_FIGHT_RESULT_REC,
      { funcId, x, win: won, reward: rewardOf(player, items) },
    ]
    // the team may have climbed meanwhile
    if (run.cells[x] !== cell) return answer('')
    const left = hpLeft(play, 'b')
    cell.foes = { ...cell.foes, ...Object.fromEntries(play.b.hs.map(({ _idHex, tid }) => [tid, left[_idHex]])) }
    Object.assign(run.hp, hpLeft(play, 'a'))
    restUp(run)
    run.rage = false
    // an impatient thumb may have taken another cell of the row before the fight came
    if (!won || cell.state !== 1) return answer('')
    if (type === PalaceCellType.BOSS && isLast(run)) endRun(player, run, cell)
    else cell.offers = talismansOf(type)
    return answer(times(rowOf('PALACE_GUARD_CONF', guard)!.rwd, run.difficulty))
  })
}

/** The line-up without the fallen, with what talismans and a stone add. */
function ownSide(role: Role, { heros, hp, fuZhao, rage }: Maze): Side {
  const side = sideOf(role, funcId, heros),
    boost: Record<number, number> = { [ATTACK]: rage ? RAGE : 0 }
  for (const id of fuZhao)
    for (const entry of rowOf('PALACE_FUZHAO_CONF', id)!.attr.split('#').filter(Boolean)) {
      const [type, share] = entry.split(':').map(Number)
      boost[type] = (boost[type] ?? 0) + share
    }
  return { ...side, boost, heros: standing(side.heros, ({ _idHex }) => hp[_idHex]) }
}

/** The guard's side, as strong as this run has it, with those who are left. */
function foeOf({ guard, power = 0, foes = {} }: PalaceCell): Side {
  const { fightId, heroId } = rowOf('PALACE_GUARD_CONF', guard)!,
    side = monsters(fightId, { name: rowOf('HERO', heroId)!.name }),
    more = (power / side.heros.reduce((sum, { hero }) => sum + hero.power!, 0) - 1) * 100,
    // not on their speed, which hardly grows with levels: strong guards would always strike first
    boost = { [LIFE]: more, [ATTACK]: more, [DEFENCE]: more }
  return { ...side, power, boost, heros: standing(side.heros, ({ tid }) => foes[tid]) }
}

const standing = (heros: Side['heros'], hpOf: (hero: Side['heros'][number]['hero']) => number | undefined) =>
  heros.map(entry => ({ ...entry, hp: hpOf(entry.hero) ?? 1 })).filter(({ hp }) => hp > 0)

/** What talismans give back after a fight. */
function restUp(run: Maze) {
  heal(run, run.fuZhao.reduce((sum, id) => sum + rowOf('PALACE_FUZHAO_CONF', id)!.heal, 0) / 100)
}

/** Gives health to all who stand. Who is unhurt has no record. */
function heal({ hp }: Maze, share: number) {
  for (const idHex in hp) {
    if (hp[idHex] > 0) hp[idHex] += share
    if (hp[idHex] >= 1) delete hp[idHex]
  }
}

/** A spring heals all who stand; a temple brings somebody back, or heals whoever needs it most. */
export function cure({ role }: Player, run: Maze, cell: PalaceCell): void {
  const { hp } = run,
    team = [...heroesOf(role), ...run.heros].map(({ _idHex }) => _idHex).filter(idHex => idHex in hp),
    fallen = team.filter(idHex => hp[idHex] <= 0)
  if (cell.type === PalaceCellType.SPRING) heal(run, SPRING)
  else if (fallen.length) hp[one(fallen)] = TEMPLE
  else if (team.length) delete hp[team.reduce((worst, idHex) => (hp[idHex] < hp[worst] ? idHex : worst))]
  take(run, cell)
}

/** Everybody is whole again, and enraged for one fight. */
export function useStone(player: Player, run: Maze): void {
  if (run.over) refuse(player, '本次历险已完成')
  else if (pay(player, STONE)) Object.assign(run, { hp: {}, rage: true })
}
