import { box, type LayoutNode, list } from '../../engine'
import { closeButton, columns, emptyNote, ink, type Named, ownRank, podium, popup, rankRow, rankValue, words } from '../pieces'

/** Where the player's own row stands. */
export const ownPlace = { x: 25, y: 842 }

/**
 * A ranking: the first three on their steps, all places, and the player's own. A `RankPageMan` drives it.
 * @param captions with the middles of their columns
 */
export const rankPage = <const L extends LayoutNode, const O extends LayoutNode>(
  caption: string,
  captions: readonly (readonly [caption: string, x: number])[],
  cell: L,
  own: O,
) =>
  popup(caption, { width: 680, height: 1015 }, [
    podium('rankTop', { x: 25, y: 58 }),
    columns([['排行', 60], ...captions], { x: 25, y: 364 }),
    list({ var: 'rankList', x: 25, y: 410, width: 630, height: 416, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true }, cell),
    emptyNote('还没有人上榜', { x: 110, y: 470 }),
    own,
    closeButton(),
  ] as const)

/** The middle of the only value's column. */
const VALUE = 520

/** Players by one value. `runtime`: the cell of their rows; `value` and `own` name the values in the rows and in the player's own. */
export const playerRanks = <const R extends string, const O extends string>(
  title: string,
  caption: string,
  runtime: R,
  value: string,
  own: O,
) =>
  rankPage(
    title,
    [
      ['玩家名称', 290],
      [caption, VALUE],
    ],
    rankRow({ runtime }, [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }], [rankValue(VALUE, { name: value })]),
    ownRank(ownPlace, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', [rankValue(VALUE, { var: own })]),
  )

/** An amount with its picture, in the column of the only value. */
export const amount = <const V extends string = ''>(name: Named<V>) =>
  box({ ...name, x: VALUE - 70, y: 34, width: 160, height: 50, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'moneyType', width: 50, height: 50 }),
    words('', { name: 'moneyValue', x: 56, height: 50, valign: 'middle', fontSize: 30, color: ink.dark }),
  ])

/** In the ranking of the ladder: a player's guild, and his power below that. */
export const ladderValues = <const G extends string = '', const P extends string = ''>(guild: Named<G>, power: Named<P>) =>
  [
    words('', { x: 430, y: 24, width: 180, align: 'center', fontSize: 26, color: ink.dark, ...guild } as Named<G>),
    words('战力:', { x: 430, y: 70, fontSize: 22 }),
    words('', { x: 488, y: 68, width: 130, height: 30, valign: 'middle', color: ink.dark, ...power } as Named<P>),
  ] as const

/** A player on the ladder. */
export const ladderRow = rankRow(
  { runtime: 'play/rank/tianTi/RankKFTianTiCell' },
  [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }],
  ladderValues({ name: 'guildName' }, { name: 'power' }),
)
