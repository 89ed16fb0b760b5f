/*
 * Lays out three themed task events and two popups with lists of rewards and payment tasks.
 * `frame` and `recharge` return tuples that are spread into a popup, so their parts become direct
 * children and keep their place in the drawing order. `gathering` makes two of the events from
 * pictures, texts and a height; the third has a level, a progress bar and rows instead of cards.
 * The titles are empty because a picture from `frame` stands in their place.
 */
import { box, image, label, list } from '../../engine'
import {
  blueButton,
  closeButton,
  columns,
  goldButton,
  icon,
  ink,
  outlined,
  pictureButton,
  popup,
  quest,
  redDot,
  row,
  timeLeft,
  words,
} from '../pieces'

/**
 * Shared by cards, daily rows and payment rows. That cell therefore meets two layouts, `card` and
 * `quest`, and a part renamed in one of them must still suit it.
 */
const runtime = 'play/activity/actTask/ActTaskCell'

/** What all three have: name, time left, rules, and the way to the rewards. */
const frame = (name: string) =>
  [
    image({ skin: name, centerX: 0, y: -34, scaleX: 0.7, scaleY: 0.7 }),
    timeLeft('labTime', '剩余时间：', { centerX: 0, y: 60 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 72, y: 78 }),
    closeButton(),
  ] as const

/** The present task for payments, with the way to all of them in its corner. */
const recharge = (y: number) =>
  [
    quest({ var: 'boxRecharge', x: 44, y, width: 662, height: 160, runtime }),
    pictureButton('', { var: 'btnMore', x: 620, y: y + 26, width: 150, height: 40 }, [
      image({ skin: 'img/baseUI/loupe.png', width: 34, height: 34, y: 3 }),
      words('查看更多', { x: 38, height: 40, valign: 'middle', color: ink.accent }),
    ]),
  ] as const

/** A task on a card, three across. */
const card = row({ width: 200, height: 280, runtime }, [
  words('', {
    name: 'labDesc',
    x: 8,
    y: 12,
    width: 184,
    height: 62,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
    fontSize: 20,
    color: ink.dark,
  }),
  words('', { name: 'labNum', y: 76, width: 200, align: 'center', fontSize: 22 }),
  list(
    { name: 'listRwd', x: 12, y: 106, width: 176, height: 84, repeatY: 1, spaceX: 8, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
    icon(84),
  ),
  goldButton('领取', { name: 'btnGet', x: 100, y: 236, width: 164, height: 66, labelSize: 28 }),
  blueButton('前往', { name: 'btnGo', x: 100, y: 236, width: 164, height: 66, labelSize: 28 }),
  image({ name: 'imgGot', skin: 'img/baseUI/getgo.png', x: 100, y: 236, anchorX: 0.5, anchorY: 0.5 }),
])

/** Something is gathered: how much there is, the tasks of the day on cards, and a chest with what it brings. */
const gathering = (name: string, height: number, caption: string, note: string, chest: string, secret: string) => {
  // The head takes half of what the popup has beyond 1014: at 1014 it starts at 112, at 1100 at
  // 112 + 43 = 155. The list and the payment row are measured from the lower edge instead, so the
  // other half of the extra height falls between head and list.
  const y = 112 + (height - 1014) / 2
  // The cards fill the list exactly: 3 * 200 + 2 * 9 = 618 across and 2 * 280 + 8 = 568 down. It
  // ends at `height` - 222, which leaves 8 above the payment row at `height` - 214. Change a card
  // or a gap and these numbers must follow.
  return popup('', { width: 750, height }, [
    ...frame(name),
    words(caption, { x: 56, y: y + 18, fontSize: 26, color: ink.dark }),
    box({ var: 'boxItem', x: 214, y: y + 8, width: 52, height: 52 }),
    words('', { var: 'itemNum', x: 276, y: y + 14, fontSize: 34, color: ink.accent }),
    words(note, { x: 56, y: y + 64, fontSize: 22 }),
    pictureButton(chest, { var: 'btnRwd', x: 620, y: y + 42 }, [
      redDot('dotRwd', { right: -4, top: -4 }),
      words(secret, { ...outlined, x: -40, y: 74, width: 184, align: 'center', fontSize: 22 }),
    ]),
    // below the mark of the list above it
    ...recharge(height - 214),
    list(
      { var: 'listTask', x: 66, width: 618, top: height - 790, height: 568, repeatX: 3, spaceX: 9, spaceY: 8, vScrollBarSkin: ' ' },
      card,
    ),
  ] as const)
}

export const ActivityMHMMUI = gathering(
  'img/Activity/name.png',
  1014,
  '已积攒锦囊',
  '每日0点刷新任务',
  'img/Activity/box5.png',
  '查看锦囊秘密',
)
/**
 * At 1100 the list starts at 310 and the payment row at 886.
 */
export const ActivityMJTXUI = gathering(
  'img/Activity/MJTX_name.png',
  1100,
  '已获得仙露:',
  '每天0点刷新任务',
  'img/Activity/MJTX_award.png',
  '',
)

/**
 * Taken apart in the list below: its children are copied into a new tuple with one more picture at
 * the end, which is drawn over the others, and this node stays as it is.
 */
const daily = quest({ width: 662, height: 160, runtime })

/**
 * The fill of the bar lies 5 inside its back on each side: 177 against 172, and 390 wide against
 * 400. Two rows of 160 with a gap of 3 take 323 of the 324, so the list scrolls from the third; it
 * ends at 688, above the payment row at 706.
 */
export const ActivityMXRZUI = popup('', { width: 750, height: 926 }, [
  ...frame('img/Activity/MXRZ_name.png'),
  label({ var: 'labLevel', x: 36, y: 124, width: 120, height: 64, align: 'center', font: 'activity_num', runtime: 'uiScript/BMLabel' }),
  words('', { var: 'labProg', x: 172, y: 108, width: 400, align: 'center', fontSize: 22, color: ink.dark }),
  image({ skin: 'img/baseUI/Progress4bg.png', x: 172, y: 138, width: 400 }),
  image({ var: 'progBar', skin: 'img/baseUI/Progress4.png', x: 177, y: 143, width: 390, runtime: 'uiScript/ProgBar' }),
  words('下级奖励:', { var: 'labNext', x: 40, y: 206 }),
  list({ var: 'listRwd', x: 172, y: 172, width: 400, height: 96, repeatY: 1, spaceX: 12, hScrollBarSkin: ' ' }, icon(96)),
  pictureButton('img/Activity/MXRZ_more.png', { var: 'btnRwd', x: 644, y: 176 }, [redDot('dotRwd', { right: -4, top: -4 })]),
  words('七日内完成每日任务升级任务，可获得对应奖励', { y: 278, width: 750, align: 'center', fontSize: 22 }),
  columns(
    [
      ['任务', 260],
      ['状态', 578],
    ],
    { x: 44, y: 316, width: 662 },
  ),
  list(
    { var: 'listTask', x: 44, y: 364, width: 662, height: 324, spaceY: 3, vScrollBarSkin: ' ', elasticEnabled: true },
    { ...daily, child: [...daily.child, image({ skin: 'img/Activity/MXRZ_today.png', x: 556, y: 8 })] as const },
  ),
  ...recharge(706),
])

/**
 * Shared by both popups below, whose rows must stay 625 wide. Four rows of 150 with gaps of 7 take
 * 621 of the 622.
 */
const rows = { x: 27, y: 70, width: 625, height: 622, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true } as const

/**
 * `btnGo` is the button that claims here, and `imgGot` is centred on the same point, so the cell
 * should show one of them at a time.
 */
export const ActivityAwardUI = popup('奖励预览', { width: 680, height: 740 }, [
  list(
    { ...rows, var: 'listCell' },
    row({ width: 625, height: 150, runtime: 'play/activity/jnzm/JNZMRwdCell' }, [
      words('', { name: 'labDesc', x: 24, y: 12, width: 576, color: ink.dark }),
      list({ name: 'listRwd', x: 22, y: 46, width: 396, height: 92, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(92)),
      goldButton('领取', { name: 'btnGo', x: 520, y: 94, width: 164, height: 70, labelSize: 30 }),
      image({ name: 'imgGot', skin: 'img/baseUI/getgo.png', x: 520, y: 94, anchorX: 0.5, anchorY: 0.5 }),
    ]),
  ),
  closeButton(),
])

export const ActivityRechargeTaskUI = popup('奖励预览', { width: 680, height: 740 }, [
  list({ ...rows, var: 'listTask' }, quest({ width: 625, height: 150, runtime })),
  closeButton(),
])
