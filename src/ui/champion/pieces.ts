import type { Props } from '../../engine'
import { abovePower, below, ink, type Named, ownMark, powerBelow, rankRow, thumbButton, thumbs, words } from '../pieces'

/** What somebody has reached in the selection. */
const score = <const S extends string = ''>(points: Named<S>) =>
  [
    words('选拔赛分数:', { x: 382, y: 24, width: 122, align: 'center', fontSize: 20 }),
    words('', { x: 382, y: 58, width: 122, align: 'center', fontSize: 28, color: ink.dark, ...points } as Named<S>),
  ] as const

/** A player in the ranking of the championship. */
export const championRow = rankRow(
  { runtime: 'play/champion/ChampionRankCell' },
  [{ name: 'rankIndex' }, { name: 'playerHeadBox' }, { name: 'playerName', ...abovePower }],
  [...powerBelow({ name: 'zhanLi' }), ...score({ name: 'points' }), thumbButton],
)

/** The player's own place below it. Its parts are fields of the screen. */
export const ownChampionRow = <
  const I extends string,
  const H extends string,
  const N extends string,
  const P extends string,
  const S extends string,
  const B extends string,
  const T extends string,
>(
  place: Props,
  [index, head, name, power, points, thumbBox, thumbCount]: readonly [I, H, N, P, S, B, T],
) =>
  rankRow(
    place,
    [{ var: index, ...below }, { var: head }, { var: name, ...abovePower }],
    [...powerBelow({ var: power }), ...score({ var: points }), thumbs(thumbBox, thumbCount), ownMark],
    1,
  )
