/** Sample sheets of the shared pieces: real screens made of nothing else, so that `npm run shot` keeps them in sight. */
import { box, image, list, tab, view } from '../../engine'
import {
  attempts,
  blueButton,
  chestBar,
  closeButton,
  columns,
  emptyNote,
  goldButton,
  hub,
  lineUp,
  lineUpAction,
  offer,
  ownRank,
  pack,
  packPage,
  page,
  pageTitle,
  podium,
  popup,
  quest,
  questPage,
  rankRow,
  rankValue,
  row,
  sevenDays,
  sheet,
  timeLeft,
  versus,
  ways,
  wordTab,
  words,
} from '../../ui/pieces'

/**
 * Three layouts below take their props and first children from this one hub, so treat it as
 * read-only: a change to its nodes reaches all three. A second entry beside an icon names its red
 * dot, which only the first and third have. It stays unexported on purpose of the lookup: the
 * workbench merges the exports here into its table of screens, where a name ending in UI can be
 * opened and would replace a game layout of the same name.
 */
const signs = hub([
  ['icon/activity1011.png', 'dotArena'],
  ['icon/activity1002.png'],
  ['icon/activity1008.png', 'dotExpedition'],
  ['icon/activity1010.png'],
  ['icon/activity1015.png'],
  ['icon/activity1012.png'],
  ['icon/activity1009.png'],
])

/** A hub, and in the place of its pages one as the contests, funds and shops are made of. */
export const HubPiecesUI = view(signs.props, [
  ...signs.child,
  box({ width: 750, top: 318, bottom: 166 }, [
    image({ skin: 'icon/hengfu10006.png' }),
    timeLeft('labTime', '剩余时间：', { x: 24, y: 92 }),
    chestBar('progBar', 'chest', 4, { x: 46, y: 146, width: 620 }),
    list(
      { var: 'listTask', x: 20, width: 710, top: 280, bottom: 140, spaceY: 3, vScrollBarSkin: ' ' },
      quest({ width: 710, height: 141, runtime: 'play/common/QuestCell' }),
    ),
    pack({ var: 'pack', x: 20, bottom: 4, width: 710, height: 130, runtime: 'play/offer/PackCell' }),
  ]),
])

/** Whole pages of offers, in a hub: steps that a fund pays, and packs. */
export const QuestPagePiecesUI = view(signs.props, [
  ...signs.child,
  box(
    { width: 750, top: 318, bottom: 166 },
    questPage('common/pic9.jpg', quest({ width: 710, height: 141, runtime: 'play/common/QuestCell' }), { buy: true }).child,
  ),
])
/**
 * Only the children of packPage are used; the box around them sets the place instead, 318 below
 * the top and 166 above the bottom, so a view 1400 high leaves 916 for the page. The path names
 * the class that runs each cell, and it has to fit the packs that the sheet puts into listCell.
 * That list and labTime get their names inside packPage, so renaming them there breaks
 * PackPagePieces in ./fill.
 */
export const PackPagePiecesUI = view(signs.props, [
  ...signs.child,
  box({ width: 750, top: 318, bottom: 166 }, packPage('common/pic8.jpg', 'play/offer/PackCell').child),
])

/** What there is on each of seven days. */
export const DayPiecesUI = popup('七日豪礼', { width: 750, height: 800 }, [sevenDays(80), closeButton()])

/** A shop: a page with its name, its ways out, tabs and cards. */
export const PagePiecesUI = page([
  sheet,
  pageTitle('商店'),
  ways({ btnTips: 'rules', btnRwd: ['rewards', 'dotRwd'], btnRank: 'ranking', btnShop: 'shop', btnRecord: 'records', btnVideo: 'videos' }),
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    tab({ var: 'tabType', x: 20, y: 56, space: 8, selectedIndex: 1, runtime: 'uiScript/CheckTab' }, [
      wordTab(0, '秘境', 140),
      wordTab(1, '演武', 140),
      wordTab(2, '仙盟', 140),
      wordTab(3, '寻宝', 140, 'dot3'),
    ]),
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 116, bottom: 122 }),
    list({ var: 'listGoods', x: 16, y: 126, repeatX: 3, spaceX: 7, spaceY: 8 }, offer()),
    emptyNote('还没有兑换记录', { x: 84, y: 440 }),
    timeLeft('refreshTimeLab', '免费刷新:', { var: 'refreshTime', x: 30, bottom: 74 }),
    attempts('refreshTimesLab', '刷新次数:', { x: 30, bottom: 18 }, 'btnMore'),
    blueButton('免费刷新(1/3)', { var: 'btnFreeRefresh', x: 494, bottom: 32, width: 230, labelSize: 28 }),
  ]),
])

/** A ranking, and under it a fight of two. */
export const RankPiecesUI = popup('战力排行', { width: 680, height: 1162 }, [
  podium('rankTop', { x: 25, y: 58 }),
  columns(
    [
      ['排行', 60],
      ['玩家名称', 290],
      ['战斗力', 520],
    ],
    { x: 25, y: 364 },
  ),
  list(
    { var: 'rankList', x: 25, y: 410, width: 630, height: 416, spaceY: 5, vScrollBarSkin: ' ' },
    rankRow({}, [{ name: 'indexBox' }, { name: 'playerHeadBox' }, { name: 'playerName' }], [rankValue(520, { name: 'power' })]),
  ),
  ownRank({ x: 25, y: 834 }, 'myIndexBox', 'myPlayerHeadBox', 'myPlayerName', [rankValue(520, { var: 'myPower' })]),
  row({ var: 'boxFight', x: 25, y: 964, width: 630, height: 148 }, [
    versus({ x: 14, y: 8 }),
    words('进攻成功', { x: 440, y: 30, width: 160, align: 'center', fontSize: 26 }),
    image({ skin: 'img/baseUI/playback.png', x: 486, y: 70 }),
  ]),
  closeButton(),
])

/**
 * The cell handed to lineUp is 132 wide with its content 120 wide at 6, which leaves an equal
 * margin of 6 on both sides. The mask has the same place and size, comes after the content so that
 * it lies over it, and starts hidden. The sheet in ./fill relies on names that are set inside the
 * helpers, such as listHero and imgPos1, and not on any seen here. The close button comes last and
 * reaches 16 above the top edge.
 */
export const LineUpPiecesUI = popup('布阵', { width: 750, height: 1130 }, [
  ...lineUp(
    box({ width: 132, height: 132, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 6, y: 6, width: 120, height: 120 }),
      image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 6, y: 6, width: 120, height: 120, visible: false }),
    ]),
  ),
  tab({ var: 'tabMain', x: 48, y: 508, space: 8, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '主线剧情'),
    wordTab(1, '演武防守'),
    wordTab(2, '三界争霸'),
    wordTab(3, '天梯赛防守'),
  ]),
  goldButton('保存布阵', { var: 'btnSave', ...lineUpAction }),
  closeButton({ right: 4, top: -16 }),
])
