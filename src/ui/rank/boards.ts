import { below, guildRow, ink, type Named, ownMark, ownRank, rankRow, rankValue, words } from '../pieces'
import { amount, ownPlace, playerRanks, rankPage } from './pieces'

export const RankCPUI = playerRanks('战力排行', '战斗力', 'play/rank/cp/RankCPCell', 'power', 'myPower')
export const RankPlotUI = playerRanks('主线进度', '剧情进度', 'play/rank/plot/RankPlotCell', 'plotName', 'myPlotName')
export const RankKFzhanliUI = playerRanks('战力排行', '战斗力', 'play/rank/cp/RankKFCPCell', 'power', 'myPower')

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

const inLadder = { x: 430, width: 180, align: 'center', fontSize: 26, color: ink.dark } as const
const power = <const V extends string = ''>(name: Named<V>) =>
  [
    words('战力:', { x: 430, y: 70, fontSize: 22 }),
    words('', { x: 488, y: 68, width: 130, height: 30, valign: 'middle', color: ink.dark, ...name } as Named<V>),
  ] as const
export const RankKFtiantiUI = rankPage(
  '天梯排行',
  [
    ['玩家名称', 290],
    ['仙盟名称', 520],
  ],
  rankRow(
    { runtime: 'play/rank/tianTi/RankKFTianTiCell' },
    [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }],
    [words('', { ...inLadder, name: 'guildName', y: 24 }), ...power({ name: 'power' })],
  ),
  ownRank(ownPlace, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', [
    words('', { ...inLadder, var: 'myGuildName', y: 24 }),
    ...power({ var: 'myPower' }),
  ]),
)

const small = { fontSize: 24 }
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
