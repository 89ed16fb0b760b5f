/*
 * Takes a player's requests in the maze and keeps his client in step with it. Requests that name a
 * cell are checked first, then the run is handed to functions that change it in place. After an
 * answered request the run is compared with the text last sent, and only the differences go out;
 * entering drops that text, so the whole run is sent again.
 */
import { isDeepStrictEqual } from 'node:util'
import { type PalaceCell, PalaceMsg, type PalaceRun } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import type { Feature, Player } from '../Player'
import { claim, climb, hire, setOut, trade } from './palaceEvents'
import { cure, fightGuard, useStone } from './palaceFights'
import { isCleared, isLast, type Maze, mazeOf, take } from './palaceRun'
import { refuse } from '../system'

/** What can be done in a cell, by the popup of its type. */
const acts: Record<string, (player: Player, run: Maze, cell: PalaceCell, y: number) => void> = {
  PalaceChoose: setOut,
  PalaceBoss: fightGuard,
  PalaceCure: cure,
  PalaceAid: hire,
  PalaceShop: trade,
}

/** A cell that can be taken now. Where a guard has left talismans, nobody goes on without one. */
function openCell(player: Player, x: number): PalaceCell | undefined {
  const { cells } = mazeOf(player.role),
    cell = cells[x],
    isHeld = cells.some(other => other.offers && other !== cell)
  if (cell?.state === 1 && !isHeld) return cell
  refuse(player, isHeld ? '请先选择符诏' : '这里已经不能探索了')
  return undefined
}

/** The run as each client knows it. */
const known = new WeakMap<Player, string>()

/** Whatever has changed goes out by itself: a new run whole, else part by part. */
function tellChanges(player: Player) {
  // The guards' measure `strength` stays on the server. The rest is kept as text, since a
  // reference to the run would change along with it and never differ.
  const { strength: _, ...run } = mazeOf(player.role),
    text = JSON.stringify(run),
    last = known.get(player)
  if (text === last) return
  known.set(player, text)
  const before: Partial<PalaceRun> = last ? JSON.parse(last) : {},
    hasChanged = (...parts: (keyof PalaceRun)[]) => parts.some(part => !isDeepStrictEqual(run[part], before[part])),
    { level, style, at, cells, hp, rage, heros, fuZhao } = run
  // These mark another run or stage of it, so all is sent and the parts below are skipped.
  if (hasChanged('endTime', 'difficulty', 'over')) return player.send(PalaceMsg.PALACE_DATA_REC, { data: run })
  if (hasChanged('level')) player.send(PalaceMsg.PALACE_TO_MAP_UPDATE_REC, { level, style, at, cells })
  else {
    for (const [x, cell] of cells.entries())
      if (!isDeepStrictEqual(cell, before.cells![x])) player.send(PalaceMsg.PALACE_TO_GRID_UPDATE_REC, { cell })
    if (hasChanged('at')) player.send(PalaceMsg.PALACE_TO_HERO_LOC_UPDATE_REC, { x: at })
  }
  if (hasChanged('hp', 'rage')) player.send(PalaceMsg.PALACE_TO_HERO_STATE_REC, { hp, rage })
  // Within a run both lists only grow, so what lies past the old length is new: with 2 heroes
  // before and 3 now, the third is sent. The end empties `fuZhao`, but sets `over` and so goes out
  // whole above.
  for (const hero of heros.slice(before.heros!.length)) player.send(PalaceMsg.PALACE_TO_ADD_NEW_HERO_REC, { hero })
  for (const tid of fuZhao.slice(before.fuZhao!.length)) player.send(PalaceMsg.PALACE_TO_ADD_FZ_REC, { tid })
}

/** The heaven maze. */
export const palace: Feature = {
  enter(player) {
    known.delete(player)
    tellChanges(player)
  },
  after: { answered: tellChanges },

  answers: {
    [PalaceMsg.PALACE_ACT_REQ](player, { uiName, x, y }) {
      const cell = openCell(player, x)
      // The popup must fit the cell's type, or a request could choose another act for it. A cell
      // with offers has had its fight and waits for a claim.
      if (cell && !cell.offers && rowOf('PALACE_CELL_TYPE', cell.type)!.ui === uiName) acts[uiName]?.(player, mazeOf(player.role), cell, y)
    },
    [PalaceMsg.PALACE_USE_FHS_REQ]: player => useStone(player, mazeOf(player.role)),
    [PalaceMsg.PALACE_GET_RWD_REQ](player, { x, index }) {
      const cell = openCell(player, x)
      if (cell) claim(player, mazeOf(player.role), cell, index)
    },
    [PalaceMsg.PALACE_TO_NEXT_LEVEL_REQ](player) {
      const run = mazeOf(player.role)
      if (isCleared(run) && !isLast(run)) climb(player, run)
    },
  },

  commands: {
    关卡: {
      maze: {
        name: '迷宫',
        desc: '天界迷宫的队伍到达某层某行',
        params: ['层', '行'],
        run(player, [floor, row]) {
          const run = mazeOf(player.role)
          // Setting out fixes the strength from which `climb` reckons the guards.
          if (!run.difficulty) setOut(player, run, run.cells[0], 1)
          climb(player, run, Number(floor) || 1)
          // Row 3 takes the first open cell three times, without fights, after the entrance that
          // `climb` took.
          for (let i = 0; i < (Number(row) || 0); i++) take(run, run.cells.find(({ state }) => state === 1)!)
        },
      },
    },
  },
}
