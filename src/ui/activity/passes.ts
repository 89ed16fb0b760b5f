/*
 * Builds three passes from one page. `pass` draws the head and the paper, then the child it is
 * given, then the help and close buttons on top; the child is a ladder of prizes, with tabs and a
 * task list where tasks bring the points. The upright bar is cut into pieces, one per row: a row
 * of 130 and its gap of 7 make 137, and the picture is 137 + 24 = 161 long and starts 12 above its
 * clip, so the round ends are cut off and neighbouring pieces meet.
 */
import { box, image, type LayoutNode, list, tab, view } from '../../engine'
import {
  blueButton,
  closeButton,
  costAsk,
  goldButton,
  ink,
  outlined,
  papers,
  pictureButton,
  popup,
  quest,
  rewards,
  timeLeft,
  title,
  words,
  wordTab,
} from '../pieces'

/** A row and the gap below it: the pieces of the bar join. */
const ROW = 130,
  GAP = 7,
  PITCH = ROW + GAP
/** So much of the bar's ends is round, and lies beyond its piece. */
const ROUND = 12

/**
 * Used in two ways: as the cell of the advanced list, and taken apart into props and child for the
 * single basic prize, where `name` is added. All three passes share its `runtime`. Lock and mark
 * are both laid out over the prize, so the cell decides which of them shows.
 */
const prize = box({ width: 100, height: 100, runtime: 'play/notepad/NotepadPrizeGridCell' }, [
  box({ name: 'grid', width: 100, height: 100 }),
  image({ name: 'lock', skin: 'img/baseUI/suo1.png', x: 62, y: 2, width: 36, height: 39 }),
  image({ name: 'got', skin: 'img/baseUI/get.png', x: 50, y: 50, anchorX: 0.5, anchorY: 0.5 }),
])

/** A threshold over its piece of the upright bar. */
const threshold = (runtime: string) =>
  box({ name: 'threshold', x: 10, width: 84, height: PITCH, runtime }, [
    box({ width: 84, height: PITCH, clip: true }, [
      image({ skin: 'img/baseUI/Progress4bg.png', x: 53, y: -ROUND, width: PITCH + 2 * ROUND, height: 22, rotation: 90 }),
      image({
        name: 'prizeProImg',
        skin: 'img/baseUI/Progress4.png',
        x: 48,
        y: -ROUND,
        width: PITCH + 2 * ROUND,
        height: 12,
        rotation: 90,
        runtime: 'uiScript/ProgBar',
      }),
    ]),
    image({ skin: papers[0], y: 45, width: 84, height: 40 }),
    words('', { name: 'pointLab', y: 45, width: 84, height: 40, align: 'center', valign: 'middle', color: ink.dark }),
    image({ name: 'okTag', skin: 'img/baseUI/gou.png', x: 54, y: 22, width: 36, height: 32 }),
  ])

/**
 * `spaceY` must stay `GAP`: the list then steps by 137, the height of a threshold, and the bar has
 * no breaks.
 */
const rows = { bottom: 30, spaceY: GAP, vScrollBarSkin: ' ', elasticEnabled: true } as const
/**
 * The captions stand over their columns: 112 + 60 and 122 + 50 both give 172 as the middle of the
 * basic prize, and 212 is the width of two advanced prizes with their gap.
 */
const heading = { y: 514, align: 'center', color: ink.dark } as const

/** The steps of a pass. Their thresholds stand beside the paper. */
const ladder = (step: string, up: string) =>
  box({ var: 'boxLadder', width: 750, top: 0, bottom: 0, mouseThrough: true }, [
    words('基础奖励', { ...heading, x: 112, width: 120 }),
    words('进阶奖励', { ...heading, x: 258, width: 212 }),
    list(
      { ...rows, var: 'prizeList', width: 750, top: 552 },
      box({ width: 750, height: ROW, runtime: step }, [
        image({ name: 'paper', skin: papers[0], x: 102, width: 638, height: ROW }),
        threshold(up),
        box({ x: 122, y: 14, ...prize.props, name: 'baseGrid' }, prize.child),
        list({ name: 'activeList', x: 258, y: 14, width: 212, height: 100, repeatY: 1, spaceX: 12 }, prize),
        goldButton('领取', { name: 'btnGet', x: 636, y: 66, width: 164, height: 70, labelSize: 30 }),
        image({ name: 'got', skin: 'img/baseUI/getgo.png', x: 636, y: 66, anchorX: 0.5, anchorY: 0.5 }),
      ]),
    ),
  ])

/**
 * @param name what it is called, its points, the way to its advanced track, and how points are earned
 * @param caption the field that says what is counted down to, where that isn't always a new beginning
 */
const pass = <const C extends readonly LayoutNode[], const T extends string = ''>(
  [name, points, active, way]: readonly [string, string, string, string],
  child: C,
  caption?: T,
) =>
  view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
    image({ skin: 'common/bg_Activity.jpg', runtime: 'uiScript/BgScaleImage' }),
    title(name, { x: 20, y: 108, width: 480, fontSize: 96 }),
    words(way, { ...outlined, x: 40, y: 232, width: 670, fontSize: 26 }),
    words(`${points}:`, { ...outlined, x: 40, y: 288, fontSize: 28 }),
    words('', { ...outlined, var: 'expLab', x: 172, y: 284, width: 130, fontSize: 32, color: '#ffe6a3' }),
    timeLeft('labTime', '重置时间：', { x: 320, y: 286 }, caption),
    goldButton(active, { var: 'btnActive', x: 200, y: 388, width: 320 }),
    blueButton('购买积分', { var: 'btnBuy', x: 560, y: 388, width: 220 }),
    image({ skin: 'img/baseUI/paper_6.png', x: -8, width: 766, top: 496, bottom: 0 }),
    ...child,
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 620, y: 148 }),
    closeButton({ x: 706, y: 148 }),
  ] as const)

/** Tasks bring the points. */
const tabs = tab({ var: 'tabType', x: 45, y: 440, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
  wordTab(0, '奖励', 210, 'dotPrize'),
  wordTab(1, '每日任务', 210, 'dotDaily'),
  wordTab(2, '每周任务', 210, 'dotWeek'),
])
/**
 * Takes the same paper as the ladder, so code has to show one and hide the other when the tab
 * changes.
 */
const tasks = (runtime: string) =>
  list({ ...rows, var: 'taskList', x: 20, width: 710, top: 520 }, quest({ width: 710, height: ROW, runtime }))
const TASKS = '完成每日任务和每周任务，领取豪华奖励'

/**
 * The ladder covers the whole page and comes after the buttons of the head. Its `mouseThrough`
 * lets clicks on its empty parts reach them; without it `btnActive` and `btnBuy` would lie under
 * it.
 */
export const NotepadUI = pass(
  ['试炼战令', '试炼积分', '解锁进阶试炼', TASKS],
  [tabs, ladder('play/notepad/NotepadPrizeCell', 'play/notepad/NotepadPrizeUpCell'), tasks('play/notepad/NotepadTaskCell')],
)
/**
 * No tabs and no task list here, since the points come from bosses; the ladder is the whole child.
 */
export const PalaceNotepadUI = pass(
  ['迷宫战令', '迷宫积分', '解锁迷宫战令', '天界迷宫击败每层BOSS即可获得迷宫积分'],
  [ladder('play/palace/note/PalaceNotepadPrizeCell', 'play/palace/note/PalaceNotepadPrizeUpCell')],
)
/**
 * The last argument gives the caption of the countdown a field, so that code can reword it; the
 * other two passes leave it out.
 */
export const SummerNotepadUI = pass(
  ['夏日作战', '夏日积分', '解锁夏日作战', TASKS],
  [
    tabs,
    ladder('play/summer/note/SummerNotepadPrizeCell', 'play/summer/note/SummerNotepadPrizeUpCell'),
    tasks('play/summer/note/SummerTaskCell'),
  ],
  'cdTimeTipLab',
)

/**
 * One sentence in three pieces. Equal height and middle alignment keep the larger 32 level with
 * the 26 around it. Eleven glyphs of 26 take 286, so the first piece ends at 378 and the next
 * starts at 382.
 */
const line = { y: 296, height: 40, valign: 'middle', fontSize: 26 } as const

export const NotepadActiveUI = popup('进阶赠礼', { width: 610, height: 749 }, [
  words('现在解锁立刻赠送', { y: 100, width: 610, align: 'center', fontSize: 28, color: ink.accent }),
  rewards('getPrizeList', { x: 20, y: 148, width: 570 }),
  words('激活试炼赠礼，立刻解锁', { ...line, x: 92 }),
  words('5阶', { ...line, x: 382, fontSize: 32, color: ink.accent }),
  words('奖励！', { ...line, x: 444 }),
  words('解锁进阶版,获得奖励总览', { y: 396, width: 610, align: 'center', fontSize: 28, color: ink.accent }),
  // a fifth one peeps out
  rewards('totalPrizeList', { x: 20, y: 444, width: 570, spaceX: -19 }),
  goldButton('', { var: 'btnBuy', x: 305, y: 640, width: 260 }),
  closeButton(),
])

/**
 * Nothing is added to the plain purchase popup, unlike the one for eggs, which also shows how many
 * may still be bought.
 */
export const NotepadBuyUI = costAsk('积分购买', [])
