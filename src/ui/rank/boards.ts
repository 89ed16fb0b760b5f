/*
 * Makes the pages of the single rankings, each from a title, headings with their places, a row for
 * the list and a row for the player's own rank. The row of the list names its parts with `name`,
 * because it is repeated; the own row stands once and uses `var`, with names that begin with `my`.
 */
import { below, guildRow, ownMark, ownRank, rankRow, rankValue } from '../pieces'
import { amount, ladderRow, ladderValues, ownPlace, playerRanks, rankPage } from './pieces'

export const RankCPUI = playerRanks('战力排行', '战斗力', 'play/rank/cp/RankCPCell', 'power', 'myPower')
export const RankPlotUI = playerRanks('主线进度', '剧情进度', 'play/rank/plot/RankPlotCell', 'plotName', 'myPlotName')
/**
 * Differs from `RankCPUI` only in the class of its cells; captions and fields are the same.
 */
export const RankKFzhanliUI = playerRanks('战力排行', '战斗力', 'play/rank/cp/RankKFCPCell', 'power', 'myPower')

/**
 * The numbers beside the headings are their places across the page, to be kept in step with the
 * columns of the rows.
 */
export const RankArenaUI = rankPage(
  '演武场',
  [
    ['玩家名称', 290],
    ['竞技杯数', 520],
  ],
  rankRow(
    { runtime: 'play/rank/arena/RankArenaCell' },
    [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }],
    [amount({ name: 'sorceBox' })],
  ),
  ownRank(ownPlace, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', [amount({ var: 'mySorce' })]),
)

export const RankKFtiantiUI = rankPage(
  '天梯排行',
  [
    ['玩家名称', 290],
    ['仙盟名称', 520],
  ],
  ladderRow,
  ownRank(ownPlace, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', ladderValues({ var: 'myGuildName' }, { var: 'myPower' })),
)

const small = { fontSize: 24 }
/**
 * The values repeat the places of their headings, 362, 444 and 550, so a heading and its value
 * must be moved together. The own row has only the power and `ownMark`; it has no fields for level
 * or members.
 */
const guildRanks = <const R extends string>(runtime: R) =>
  rankPage(
    '仙盟排名',
    [
      ['仙盟名称', 200],
      ['等级', 362],
      ['成员', 444],
      ['总战力', 550],
    ],
    guildRow(
      { runtime },
      [{ name: 'indexBox' }, { name: 'name' }, { name: 'masterName' }],
      [
        rankValue(362, { ...small, name: 'level' }),
        rankValue(444, { ...small, name: 'memberNum' }),
        rankValue(550, { ...small, name: 'power' }),
      ],
    ),
    guildRow(
      ownPlace,
      [{ var: 'myIndexBox', ...below }, { var: 'myGuildName' }, { var: 'myGuildMaster' }],
      [rankValue(550, { ...small, var: 'myGuildPower' }), ownMark],
      1,
    ),
  )
export const GuildRankUI = guildRanks('play/guild/GuildRankCell')
export const RankKFguildUI = guildRanks('play/rank/guild/RankKFGuildCell')
