import { type PalaceCell, PalaceCellType, PalaceMsg } from '../../../src/protocol'
import { palace as tables } from '../../templates/palace'
import { rowOf } from '../../templates/rows'
import { draw, some } from '../chance'
import { gain, pay, times } from '../bag/bag'
import { everybody, powersOf, strengthOf } from '../people'
import type { Player } from '../Player'
import { type Maze, newFloor, rowAt, take } from './palaceRun'
import { refuse, reward } from '../system'

/** The power of a guard beside that of the player's five best heroes: in the first row, for each row more, for bosses, and on the harder side. */
const FIRST = 0.25,
  MORE = 0.02,
  BOSS = 1.2,
  HARD = 1.3
/** Rows of a floor. */
const ROWS = 10
const HIRES = 4,
  GOODS = 4,
  OFFERS = 3

/** The way begins, with guards for the team as strong as it is now. */
export function setOut(player: Player, run: Maze, cell: PalaceCell, difficulty: number): void {
  if (difficulty !== 1 && difficulty !== 2) return
  run.difficulty = difficulty
  run.strength = strengthOf(player.role)
  furnish(player, run)
  take(run, cell)
}

/** The next floor, whose entrance is behind the team. */
export function climb(player: Player, run: Maze, level = run.level + 1): void {
  Object.assign(run, newFloor(level))
  furnish(player, run)
  take(run, run.cells[0])
}

/** Adds what waits in the cells of a floor: how strong guards are, who can be hired, what is for sale. */
function furnish(player: Player, run: Maze) {
  for (const cell of run.cells) {
    const climbed = (run.level - 1) * ROWS + rowAt(cell.x),
      share = (FIRST + MORE * climbed) * (cell.type === PalaceCellType.BOSS ? BOSS : 1) * (run.difficulty === 2 ? HARD : 1)
    if (cell.guard) cell.power = Math.round(run.strength * share)
    if (cell.type === PalaceCellType.AID) cell.heros = strangers(player, run)
    if (cell.type === PalaceCellType.SHOP) cell.goods = some(tables.PALACE_SHOP_CONF, GOODS).map(({ id }) => ({ id, sold: false }))
  }
}

/** Heroes of other players, of different lines: the strongest up to the player's best, for a beginner the weakest of all. */
function strangers(player: Player, run: Maze) {
  const [best = 0] = powersOf(player.role),
    gap = (power: number) => (power > best ? power : best - power),
    lines = new Set<number>(),
    free = everybody(player)
      .flatMap(who => ('fighters' in who ? who.fighters.flatMap(hero => hero ?? []) : []))
      .filter(({ _idHex }) => !run.heros.some(hero => hero._idHex === _idHex))
  return free
    .sort((a, b) => gap(a.power!) - gap(b.power!))
    .filter(({ tid }) => lines.size < HIRES && lines.size < lines.add(rowOf('HERO', tid)!.protoId).size)
}

export function hire(_player: Player, run: Maze, cell: PalaceCell, place: number): void {
  const hero = cell.heros?.[place]
  if (!hero) return
  run.heros.push(hero)
  take(run, cell)
}

/** Sells something, or lets the team go on: it does so by itself when all is sold. */
export function trade(player: Player, run: Maze, cell: PalaceCell, place: number): void {
  const goods = cell.goods?.[place],
    row = rowOf('PALACE_SHOP_CONF', goods?.id)
  if (goods?.sold) refuse(player, '该商品已售罄')
  else if (goods && row && pay(player, row.cost)) {
    goods.sold = true
    reward(player, row.item)
  }
  if (place === -1 || cell.goods?.every(({ sold }) => sold)) take(run, cell)
}

/** A chest, or one of the talismans that a guard has left. */
export function claim(player: Player, run: Maze, cell: PalaceCell, index: number): void {
  const talisman = cell.offers?.[index],
    isChest = cell.type === PalaceCellType.CHEST
  if (!isChest && !talisman) return
  if (talisman) run.fuZhao.push(talisman)
  else reward(player, times(rowOf('PALACE_LEVEL_CONF', run.level)!.chest, run.difficulty))
  take(run, cell)
  player.send(PalaceMsg.PALACE_GET_RWD_REC, { x: cell.x })
}

/** Three different talismans, as a type of guard leaves them. */
export function talismansOf(type: number): number[] {
  const left = rowOf('PALACE_FUZHAO_GROUP_CONF', type)!
    .list.split('#')
    .map(entry => entry.split(':').map(Number))
  return Array.from({ length: OFFERS }, () => left.splice(left.indexOf(draw(left, ([, weight]) => weight)), 1)[0][0])
}

/** The last boss has fallen: the run is over, and pays. */
export function endRun(player: Player, run: Maze, cell: PalaceCell): void {
  const items = times(rowOf('PALACE_LEVEL_CONF', run.level)!.rwd, run.difficulty)
  take(run, cell)
  Object.assign(run, { over: true, fuZhao: [], rage: false })
  gain(player, items)
  player.send(PalaceMsg.PALACE_TOTOTAL_REWARD_REC, { items })
}
