/*
 * Builds the arena page, where four tabs stand over three boxes of the same size: opponents,
 * ranking and prizes. The opponents' box is stacked from the bottom up, with the chests in a strip
 * of fixed height, three rows of foes above it and the hall in whatever is left. The ranking uses
 * one row builder twice, for the cells of the list and for the player's own row fixed below it.
 * None of the three boxes starts hidden, so the tab's handler has to show one and hide the others.
 */
import { box, checkBox, image, list, tab } from '../../engine'
import {
  abovePower,
  below,
  blueButton,
  chestBar,
  contestWay,
  emptyNote,
  goldButton,
  ink,
  type Named,
  outlined,
  ownMark,
  page,
  pageTitle,
  pictureButton,
  powerBelow,
  prizePanel,
  rankRow,
  row,
  sheet,
  thumbButton,
  thumbs,
  timeLeft,
  ways,
  words,
  wordTab,
} from '../pieces'

/** What stands below the hall: refresh and chests, and three opponents above them. */
const CHESTS = 272,
  ROW = 130,
  GAP = 14,
  FOES = 3 * (ROW + GAP) - GAP
/**
 * With both top and bottom given, the boxes stretch with the page. On a page 1334 high they get
 * 1334 - 242 - 153 = 939.
 */
const field = { x: 21, width: 628, top: 242, bottom: 153 } as const

/**
 * The free and the paid button lie on the same spot, so one must be hidden. The paid one pads its
 * caption to make room for the box with the price's icon. Three rows and two gaps take 3 * 130 + 2
 * * 14 = 418, which is FOES, so the list needs no scrolling.
 */
const foe = row({ width: 612, height: ROW, runtime: 'play/arena/ArenaFighterCell' }, [
  box({ name: 'playerHeadBox', x: 16, y: 14, width: 100, height: 100 }),
  words('', { name: 'playerName', x: 132, y: 16, width: 240, fontSize: 28, color: ink.dark }),
  words('', { name: 'arenaPoints', x: 132, y: 54, width: 240, color: ink.accent }),
  words('战力:', { x: 132, y: 88 }),
  words('', { name: 'zhanLi', x: 192, y: 85, width: 190, fontSize: 28, color: ink.dark }),
  goldButton('免费挑战', { name: 'btnFreeFight', x: 498, y: 64, width: 190, labelSize: 30 }),
  goldButton('1挑战', { name: 'btnMoneyFight', x: 498, y: 64, width: 190, labelSize: 30, labelPadding: '0,0,6,46' }, [
    box({ name: 'propGrid', x: 22, y: 12, width: 48, height: 48 }),
  ]),
])

/**
 * The caption and the number share this height and alignment and so stay level. The number only
 * moves to x 440.
 */
const POINTS = { x: 384, height: 118, valign: 'middle', fontSize: 22 } as const
/**
 * The caller decides how the fields are reached: list cells pass a name, the player's own row
 * passes a var. The points' props are spread last, so they win over the defaults here.
 */
const values = <const P extends string = '', const S extends string = ''>(power: Named<P>, points: Named<S>) =>
  [
    ...powerBelow(power),
    words('积分:', POINTS),
    words('', { ...POINTS, x: 440, width: 60, color: ink.dark, ...points } as Named<S>),
  ] as const

/** Words on the ground of the hall. */
const plate = { height: 36, valign: 'middle', ...outlined } as const

/**
 * The hall ends 272 + 418 + 10 = 700 above the bottom of its box, so a box of 939 leaves it 939 -
 * 4 - 700 = 235. Its picture reaches 560 below that edge and relies on the clip to be cut off. The
 * ranking list stops 140 above the bottom to leave room for the player's own row. In the prize box
 * the daily tip and the season countdown share the lower left corner, so only one of them may
 * show. Four tabs of 152 with gaps of 5 take 623, which leaves no room for a fifth.
 */
export const ArenaUI = page([
  sheet,
  pageTitle('演武场'),
  tab({ var: 'tabType', x: 24, y: 182, space: 5, selectedIndex: 0 }, [
    wordTab(0, '挑战', 152),
    wordTab(1, '排行榜', 152),
    wordTab(2, '日常奖励', 152),
    wordTab(3, '排名奖励', 152),
  ]),
  image({ skin: 'img/baseUI/bg5.png', ...field }),
  box({ var: 'fightBox', ...field }, [
    box({ var: 'boxHall', left: 4, right: 4, top: 4, bottom: CHESTS + FOES + 10, clip: true }, [
      image({ skin: 'common/bg_champ.jpg', centerX: 0, bottom: -560 }),
      box({ var: 'boxModel', left: 0, right: 0, top: 0, bottom: 14 }),
      image({ skin: 'img/baseUI/black.png', width: 200, height: 90, alpha: 0.5 }),
      words('排名:', { ...plate, x: 14, y: 6 }),
      words('', { ...plate, var: 'fightRankIndexLab', x: 74, y: 6, width: 92 }),
      image({ var: 'imgRankChange', skin: 'img/Arena/aow.png', x: 168, y: 8, width: 26, height: 30 }),
      words('积分:', { ...plate, x: 14, y: 46 }),
      words('', { ...plate, var: 'fightPointLab', x: 74, y: 46, width: 120, color: '#ffe27a' }),
      image({ skin: 'img/baseUI/black.png', right: 0, width: 180, height: 54, alpha: 0.5 }),
      box({ var: 'fightMoney', right: 0, y: 5, width: 172, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
        box({ name: 'moneyType', width: 44, height: 44 }),
        words('', { ...plate, name: 'moneyValue', x: 54, height: 44, fontSize: 28 }),
      ]),
      pictureButton('img/baseUI/strip_1.png', { var: 'btnFightAdd', right: 6, y: 27 }),
    ]),
    list({ var: 'fightList', x: 8, width: 612, height: FOES, bottom: CHESTS, repeatX: 1, repeatY: 3, spaceY: GAP }, foe),
    box({ width: 628, height: CHESTS, bottom: 0 }, [
      blueButton('刷新', { var: 'btnFightRefresh', x: 314, y: 46, width: 180 }),
      box({ var: 'fightSkipBox', x: 440, y: 24, width: 170, height: 44 }, [
        checkBox({
          var: 'btnFightSkip',
          skin: 'img/baseUI/radio1.png',
          stateNum: 2,
          label: '跳过战斗',
          labelSize: 24,
          labelColors: ink.body,
          labelPadding: '8',
        }),
      ]),
      image({ skin: 'img/baseUI/di_title1.png', x: 4, y: 88, width: 620 }),
      words('每周挑战', { x: 24, y: 88, height: 38, valign: 'middle', color: ink.accent }),
      words('', { var: 'fightWeekTimes', x: 126, y: 88, height: 38, valign: 'middle', fontSize: 22 }),
      timeLeft('fightSeasonCdTime', '距离结束:', { x: 360, y: 89 }),
      chestBar('fightWeekPro', 'fightBox', 7, { x: 24, y: 128, width: 560 }, 'play/arena/ArenaBoxCell'),
    ]),
  ]),
  box({ var: 'rankBox', ...field }, [
    list(
      { var: 'rankList', width: 628, top: 6, bottom: 140, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
      rankRow(
        { runtime: 'play/arena/ArenaRankCell' },
        [{ name: 'rankIndex' }, { name: 'playerHeadBox' }, { name: 'playerName', ...abovePower }],
        [...values({ name: 'zhanLi' }, { name: 'points' }), thumbButton],
      ),
    ),
    emptyNote('还没有人上榜', { centerX: 0, centerY: -60 }),
    rankRow(
      { bottom: 4 },
      [{ var: 'rankMyIndex', ...below }, { var: 'rankMyHeadBox' }, { var: 'rankMyName', ...abovePower }],
      [...values({ var: 'rankMyZhanLi' }, { var: 'rankMyPoints' }), thumbs('rankMyAdmiredBox', 'rankMyAdmired'), ownMark],
      1,
    ),
  ]),
  box({ var: 'prizeBox', ...field }, [
    prizePanel({ top: 0, bottom: 0 }),
    words('奖励每天21:00通过邮件发放', { var: 'dayTipLab', x: 20, bottom: 12, fontSize: 22 }),
    box({ var: 'seasonTipBox', x: 14, bottom: 8, width: 300, height: 36 }, [timeLeft('seasonCdTime', '赛季剩余时间:', { x: 0 })]),
  ]),
  ways({ btnTips: 'rules', btnFightLineup: 'lineUp', btnRecord: ['records', 'dotFightRecord'], btnShop: 'shop' }),
  contestWay('btnActArena', 1011, { x: 706, y: 632 }),
])
