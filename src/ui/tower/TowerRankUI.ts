/*
 * Lays out the tower ranking as a table with the player's own place beneath it in the same
 * columns. Headings, list rows and own row take their column positions from the same two
 * constants, so a column moves as a whole. Row parts carry a name because they repeat; those of
 * the own row carry a var.
 */
import { box } from '../../engine'
import { ownRank, rankRow, rankValue, scrollTitle } from '../pieces'
import { ownPlace, rankPage } from '../rank/pieces'

/** The middles of the columns: floors, and when the last was cleared. */
const LEVEL = 440,
  TIME = 550
/**
 * Shared by the list row and the own row, so that both times keep one size.
 */
const time = { width: 150, fontSize: 22 }

export const TowerRankUI = rankPage(
  '',
  [
    ['玩家名称', 290],
    ['层数', LEVEL],
    ['通关时间', TIME],
  ],
  rankRow(
    { runtime: 'play/tower/TowerRankCell' },
    [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }],
    [rankValue(LEVEL, { name: 'level' }), rankValue(TIME, { name: 'time', ...time })],
  ),
  box({ width: 680, height: 1015, mouseThrough: true }, [
    scrollTitle('', 'tileName'),
    ownRank(ownPlace, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', [
      rankValue(LEVEL, { var: 'myCombatNum' }),
      rankValue(TIME, { var: 'myPassTime', ...time }),
    ]),
  ]),
)
