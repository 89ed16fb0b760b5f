import { type PalaceCell, PalaceCellType, type PalaceRun } from '../../../src/protocol'
import type { Sample } from '../../../src/protocol/tables'
import { palace as tables } from '../../templates/palace'
import { rowOf } from '../../templates/rows'
import { now } from '../clock'
import { some } from '../chance'
import { midnight } from '../offer/periods'
import { keep, type Role } from '../Store'

/** A run through the maze, with what the client needn't know. */
export interface Maze extends PalaceRun {
  /** The power that the player's five best heroes had when he set out. */
  strength: number
}

/** A run lasts so many days. */
const DAYS = 3
/** How many cells each row has, from the foot on. */
const ROWS = [1, 2, 3, 2, 3, 2, 3, 2, 3, 2, 1]
/** Where each cell stands: its row, and by how many half cells beside the middle. */
const places = ROWS.flatMap((count, row) => Array.from({ length: count }, (_, i) => ({ row, side: 2 * i + 1 - count })))
/** The row of a cell, 0 to 10. */
export const rowAt = (x: number) => places[x].row

const keptOf = keep('palace', () => ({ run: undefined as Maze | undefined }))

/** The run of a role. It begins anew every three days. */
export function mazeOf(role: Role): Maze {
  const kept = keptOf(role)
  if (!kept.run || kept.run.endTime <= now()) kept.run = newRun()
  return kept.run
}

function newRun(): Maze {
  const today = midnight(now()),
    dayNumber = Math.round(today / 86_400_000)
  return {
    ...newFloor(1),
    difficulty: 0,
    hp: {},
    heros: [],
    fuZhao: [],
    rage: false,
    over: false,
    endTime: midnight(today, DAYS - (dayNumber % DAYS)),
    strength: 0,
  }
}

/** One of the floor's maps. What its cells hold beside their guards is added when the team sets out on it. */
export function newFloor(level: number): Pick<Maze, 'level' | 'style' | 'at' | 'cells'> {
  const { group } = rowOf('PALACE_LEVEL_CONF', level)!,
    [{ mapId }] = some(
      tables.PALACE_MAP_GROUP_CONF.filter(row => row.group === group),
      1,
    ),
    { style, cells } = rowOf('PALACE_MAP_CONF', mapId)!
  return {
    level,
    style,
    at: 0,
    cells: cells.split('#').map((type, x): PalaceCell => {
      const [guard] = some(tables.PALACE_GUARD_CONF.filter(isOn(level, Number(type))), 1)
      return { x, type: Number(type), state: x ? 0 : 1, guard: guard?.id }
    }),
  }
}
const isOn = (level: number, type: number) => (row: Sample<'PALACE_GUARD_CONF'>) => row.level === level && row.type === type

/** A cell is taken, the others of its row are passed by, and the way goes on to those of the next row that lie half a cell beside it. */
export function take(run: Maze, cell: PalaceCell): void {
  const { row, side } = places[cell.x]
  run.at = cell.x
  delete cell.offers
  for (const other of run.cells) {
    const place = places[other.x]
    if (place.row === row) other.state = other === cell ? 2 : 3
    else if (place.row === row + 1 && Math.abs(place.side - side) === 1) other.state = 1
  }
}

/** The last floor has been reached. */
export const isLast = ({ level }: Maze) => !rowOf('PALACE_LEVEL_CONF', level + 1)
/** The boss is beaten, and what he left is chosen. */
export const isCleared = ({ cells }: Maze) => cells.some(({ type, state }) => type === PalaceCellType.BOSS && state === 2)
