/*
 * Holds the smaller windows of the championship: own guesses, match records, ranking, rewards,
 * rules and the closing summary. Most are filled in from shared frames, so only their rows and
 * captions stand here.
 */
import { box, image, list, view } from '../../engine'
import {
  closeButton,
  closeHint,
  columns,
  duelRow,
  duels,
  emptyNote,
  ink,
  outlined,
  pictureButton,
  popup,
  rules,
  tierRow,
  words,
} from '../pieces'
import { championRow, ownChampionRow } from './pieces'

/**
 * Common to the ranking and the rewards; 25 + 630 leaves 25 on the right of a window 680 wide.
 */
const ranking = { x: 25, width: 630, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true } as const

/**
 * The frame supplies the row; only the part from 424 on is added here. Parts use `name` since the
 * row repeats.
 */
export const ChampionGuessUI = duels(
  '我的竞猜',
  duelRow('play/champion/championships/ChampionGuessCell', [
    words('投注:', { x: 424, y: 56, fontSize: 22 }),
    words('', { name: 'betName', x: 480, y: 54, width: 142, color: ink.dark }),
    box({ name: 'propGridBox', x: 424, y: 82, width: 30, height: 30 }),
    words('', { name: 'propNumLab', x: 460, y: 82, height: 30, valign: 'middle', color: ink.dark }),
  ]),
  '还没有参与竞猜',
)

export const ChampionRecordUI = duels(
  '比赛记录',
  duelRow('play/champion/championships/ChampionRecordCell', [
    words('获得积分:', { x: 424, y: 52, fontSize: 20 }),
    words('', { name: 'points', x: 424, y: 76, width: 90, fontSize: 28, color: ink.dark }),
    pictureButton('img/champion/video.png', { name: 'btnWatch', x: 540, y: 80, width: 56, height: 58 }),
    pictureButton('img/champion/new.png', { name: 'btnHurt', x: 598, y: 82, scaleX: 0.7, scaleY: 0.7 }),
  ]),
  '还没有比赛记录',
)

/**
 * The names are matched by position: place, head, name, power, points, thumb box, thumb count. All
 * are strings, so a swap would compile and bind the wrong field. The list ends at 76 + 584 = 660,
 * 12 above the own row.
 */
export const ChampionRankUI = popup('三界争霸排行榜', { width: 680, height: 850 }, [
  list({ ...ranking, var: 'rankList', y: 76, height: 584 }, championRow),
  emptyNote('还没有人上榜', { centerX: 0, y: 220 }),
  ownChampionRow({ x: 25, y: 672 }, [
    'myIndexBox',
    'myPlayerHeadBox',
    'myPlayerName',
    'myZhanliLab',
    'myPoints',
    'myAdmiredTimesBox',
    'myAdmiredTimes',
  ]),
  closeButton(),
])

/**
 * The column heads stand outside the list, so they stay when it scrolls. It ends at 760, above the
 * note at 770.
 */
export const ChampionRwdUI = popup('三界争霸奖励', { width: 680, height: 850 }, [
  columns(
    [
      ['排名', 80],
      ['奖励', 400],
    ],
    { x: 25, y: 72 },
  ),
  list({ ...ranking, var: 'prizeList', y: 120, height: 640 }, tierRow),
  words('比赛结束后奖品将发送到邮箱', { var: 'dayTipLab', y: 770, width: 680, align: 'center' }),
  closeButton(),
])

export const ChampionTipUI = rules(['基础规则', '选拔赛规则', '三十二强规则', '竞猜', '奖励发放'])

/** On the plate, a line each. */
const result = <const V extends string>(i: number, caption: string, name: V) => {
  // Lines start at 222, 290 and 358. The last ends at 418, clear of the congratulation at 460; a
  // fourth would run into it.
  const line = { y: 222 + i * 68, height: 60, valign: 'middle', fontSize: 30 } as const
  return [
    words(caption, { ...line, x: 130, width: 150, align: 'right' }),
    words('', { ...line, var: name, x: 296, width: 180, fontSize: 34, color: ink.accent }),
  ] as const
}
export const ChampionSettleUI = view({ width: 560, height: 640, centerX: 0, centerY: 0 }, [
  image({ skin: 'img/champion/flag.png' }),
  image({ skin: 'img/champion/word.png', centerX: 0, y: 80 }),
  image({ skin: 'img/champion/word_bg1.png', x: 60, y: 214 }),
  ...result(0, '排名:', 'rankLab'),
  ...result(1, '比赛场数:', 'fightNumLab'),
  ...result(2, '获胜场数:', 'winNumLab'),
  box({ y: 460, width: 560, height: 90 }, [
    words('恭喜', { ...outlined, x: 60, y: 2, width: 120, align: 'right', fontSize: 28 }),
    words('', { ...outlined, var: 'playerName', x: 190, width: 260, fontSize: 32, color: '#ffe27a' }),
    words('获得以上成就', { ...outlined, y: 46, width: 560, align: 'center', fontSize: 28 }),
  ]),
  closeHint,
])
