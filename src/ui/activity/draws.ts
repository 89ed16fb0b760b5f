/*
 * Lays out two prize draws: packs that come with tickets, and numbers earned by paying or
 * spending. Each has a main popup with a countdown, a preview of rewards and links to its side
 * popups, and both lists of the player's numbers come from `numbers`. The main popups hold several
 * pairs of boxes on the same spot, one for the time before the draw and one for after, so the code
 * behind them has to switch both halves of a pair together.
 */
import { box, image, type LayoutNode, list, type Props, textInput } from '../../engine'
import { link } from '../hero/pieces'
import {
  bannerPopup,
  type Below,
  blueButton,
  closeButton,
  columns,
  emptyNote,
  goldButton,
  ink,
  outlined,
  pictureButton,
  popup,
  redDot,
  rewards,
  row,
  timeLeft,
  words,
} from '../pieces'

/**
 * Base for lines of text 34 high, centred in height so that different font sizes share a middle.
 * Spread it first; keys written after it replace its own.
 */
const line = { height: 34, valign: 'middle' } as const
/**
 * Spans the full 750, so a text of any length stays in the middle. It suits parents that are 750
 * wide and start at x 0; `y` is left to each use.
 */
const centred = { ...line, x: 0, width: 750, align: 'center' } as const
/**
 * `var` follows the spread, so a place passed in cannot rename the button.
 */
const rules = (place: Props) => pictureButton('img/baseUI/Q_mark.png', { ...place, var: 'btnTips' })

/** A pack with its tickets, its picture and its price. */
const luckyPack = <const I extends Below<3>>(i: I) =>
  row({ x: 44 + i * 224, y: 270, width: 214, height: 302 }, [
    box({ var: `buyQuanImg${i}`, x: 7, y: 12, width: 200, height: 40 }, [
      image({ skin: 'img/baseUI/di_title1.png', width: 200, height: 40 }),
      words('赠抽奖券×', { ...line, x: 22, height: 38, fontSize: 22, color: ink.accent }),
      words('', { ...line, var: `buyQuanLab${i}`, x: 134, width: 50, height: 38, fontSize: 26, color: ink.accent }),
    ]),
    box({ var: `btnBox${i}`, x: 27, y: 60, width: 160, height: 150 }, [
      image({ skin: `img/recharge/daily_quality${i + 3}.png`, x: 8, y: 4, width: 144, height: 144 }),
    ]),
    image({ skin: 'img/baseUI/discount.png', x: 136, y: 56, mouseEnabled: false }, [
      words('', { ...outlined, stroke: 0, var: `zheLab${i}`, width: 72, height: 70, align: 'center', valign: 'middle' }),
    ]),
    goldButton(`${[6, 30, 30][i]}元`, { var: `btn${i}`, x: 107, y: 250, width: 186, labelSize: 30 }),
  ])

/**
 * The packs stand at 44, 268 and 492; the last ends at 706, flush with the sheet below, which runs
 * from 44 to 706. `quanBox` and `numBox` share a place: tickets left before the draw, winning
 * numbers after it. Inside `quanBox`, the note that all places are unlocked shares y 50 with the
 * sentence on how many more purchases add a place. That sentence is five separate texts with fixed
 * places, so its two numbers have just 60 and 30 pixels of width.
 */
export const ActLuckyBagUI = bannerPopup('icon/headLuckyBag.jpg', 1034, [
  timeLeft('labTime', '开奖倒计时：', { centerX: 0, y: 194 }),
  rules({ x: 690, y: 214 }),
  words('礼包将于开奖前5分钟停止出售', { ...centred, y: 232, fontSize: 22 }),
  luckyPack(0),
  luckyPack(1),
  luckyPack(2),
  words('', { ...centred, var: 'limitNumLab', y: 576, fontSize: 22 }),
  image({ skin: 'img/baseUI/bg5.png', x: 44, y: 614, width: 662, height: 110 }),
  box({ var: 'quanBox', y: 622, width: 750, height: 94 }, [
    words('全服剩余抽奖券数量：', { ...line, x: 206, y: 8, width: 250, fontSize: 26, color: ink.dark }),
    words('', { ...line, var: 'quanLeftLab', x: 466, y: 8, width: 100, fontSize: 30, color: ink.accent }),
    words('全部中奖名额已解锁', { ...centred, var: 'playerNumTipLab', y: 50 }),
    box({ var: 'playerNumTipBox', y: 50, width: 750, height: 34 }, [
      words('全服再购买', { ...line, x: 158 }),
      words('', { ...line, var: 'quanBuyNum', x: 280, width: 60, align: 'center', fontSize: 28, color: ink.accent }),
      words('可增加第', { ...line, x: 342 }),
      words('', { ...line, var: 'quanPlayerNum', x: 438, width: 30, align: 'center', fontSize: 28, color: ink.accent }),
      words('个中奖名额', { ...line, x: 470 }),
    ]),
  ]),
  box({ var: 'numBox', y: 622, width: 750, height: 94 }, [
    words('中奖号码：', { x: 62, height: 94, valign: 'middle', fontSize: 26, color: ink.dark }),
    list(
      { var: 'numList', x: 192, y: 17, width: 500, height: 60, repeatY: 1, spaceX: 8 },
      row({ width: 92, height: 60, runtime: 'play/ActLuckyBag/ActLuckyBagNumCell' }, [
        words('', { name: 'numLab', width: 92, height: 58, align: 'center', valign: 'middle', fontSize: 32, color: ink.accent }),
      ]),
    ),
  ]),
  columns([['本期奖励', 325]], { x: 50, y: 738, width: 650 }),
  rewards('previewList', { x: 60, y: 790, width: 630 }),
  link('中奖名额', { var: 'btnPrize', x: 180, y: 944, fontSize: 26 }),
  link('我的奖券', { var: 'btnQuan', x: 570, y: 944, fontSize: 26 }),
  redDot('dotNum', { x: 620, y: 914 }),
])

/**
 * Shows what a purchase brings before it is confirmed. Four cells of 140 fill the width of 560;
 * the height of 200 holds one full row, and more of them scroll.
 */
export const ActLuckyBagAwardUI = popup('购买', { width: 700, height: 500 }, [
  list(
    { var: 'listCell', x: 70, y: 130, width: 560, height: 200, repeatX: 4, vScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
    box({ width: 140, height: 140, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 10, y: 10, width: 120, height: 120 }),
    ]),
  ),
  words('', { ...line, var: 'srvLimitTip', y: 340, width: 700, align: 'center' }),
  blueButton('取消', { var: 'btnCancel', x: 210, y: 414 }),
  goldButton('购买', { var: 'btnSure', x: 490, y: 414 }),
  closeButton(),
])

/**
 * The question mark, the head and the lock lie on one another in that order, so a head covers the
 * question mark and the lock stays above both. Five cells take 5 * 120 + 4 * 7 = 628 of the 640,
 * and `repeatY: 1` keeps them in one row.
 */
export const ActLuckyBagPlayerUI = popup('中奖名额', { width: 700, height: 330 }, [
  list(
    { var: 'listCell', x: 30, y: 96, width: 640, height: 155, repeatX: 5, repeatY: 1, spaceX: 7, runtime: 'uiScript/CenterList' },
    box({ width: 120, height: 155, runtime: 'play/ActLuckyBag/ActLuckyBagPlayerCell' }, [
      image({ name: 'gridBack', skin: 'img/grid/bg_qua5.png', width: 120, height: 120 }),
      words('?', { ...outlined, name: 'imgWenHao', width: 120, height: 116, align: 'center', valign: 'middle', fontSize: 70 }),
      box({ name: 'playHead', width: 120, height: 120 }),
      image({ name: 'imgMask', skin: 'img/baseUI/suo1.png', x: 28, y: 26 }),
      words('', { name: 'playerName', y: 126, width: 120, align: 'center', fontSize: 22 }),
    ]),
  ),
  closeButton(),
])

/** The player's numbers in a draw, a row for each. A `NumbersMan` fills it. */
const numbers = <const R extends string, const C extends readonly LayoutNode[]>(runtime: R, nothing: string, child: C) =>
  popup('我的号码', { width: 740, height: 850 }, [
    list(
      { var: 'numList', x: 42, y: 80, width: 656, height: 716, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
      row({ width: 656, height: 120, runtime }, child),
    ),
    emptyNote(nothing),
    closeButton(),
  ])
/**
 * Meant for rows 120 high. The uses below replace single values, such as the font size or the
 * height of the input.
 */
const large = { height: 116, valign: 'middle', fontSize: 40, color: ink.dark } as const

/**
 * A number on the left and a note on its prize at the right edge, ending at x 620 of 656. The text
 * passed as `nothing` is for a player without numbers.
 */
export const ActLuckyBagNumUI = numbers('play/ActLuckyBag/ActLuckyBagNumCell', '购买礼包可获得抽奖券', [
  words('', { ...large, name: 'numLab', x: 60, width: 300 }),
  words('', { ...large, name: 'prizeTip', x: 420, width: 200, align: 'right', fontSize: 28 }),
])
/**
 * The number is an input: `restrict` admits digits and `maxChars` stops at three. Neither demands
 * three, so `7` can be typed as well as `007`, and the cell has to handle the shorter one. At 64
 * high from y 26 the input stays within the plate, which runs from 24 to 94.
 */
export const LuckFishNumUI = numbers('play/koiFish/KoiFishNumCell', '充值或消耗元宝可获得号码', [
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 24, width: 240, height: 70 }),
  textInput({ ...large, name: 'inputText', x: 44, y: 26, width: 220, height: 64, align: 'center', maxChars: 3, restrict: '0-9' }),
  words('点击号码可编辑', { name: 'labHint', x: 290, height: 116, valign: 'middle', fontSize: 20 }),
  goldButton('修改', { name: 'btnChange', x: 540, y: 60, width: 180 }),
])

/**
 * Captions with the middle of their columns. The heading and the rows of names both read this
 * table, so they stay aligned, and the order decides which of `nameLab0` to `nameLab3` belongs to
 * which prize.
 */
const names = [
  ['一等奖', 90],
  ['二等奖', 240],
  ['三等奖', 390],
  ['本场锦鲤', 540],
] as const

/**
 * Three pairs share a place: the ways to earn numbers and the note that it is over, the countdown
 * and the winning number, the list of names and the note that stands in for it. Name labels start
 * at x - 78 and are 144 wide, so their middle is x - 6; that makes up for the list starting at 66
 * and the headings at 60. For x 90 both come to 150. The thin line at y 29 falls into the gap of 8
 * between rows 26 high.
 */
export const LuckFishUI = bannerPopup('icon/headKoi.jpg', 1000, [
  timeLeft('labTime', '活动时间：', { x: 30, y: 144 }),
  words('活动说明：', { ...line, x: 50, y: 198, fontSize: 26, color: ink.accent }),
  rules({ x: 206, y: 214 }),
  box({ var: 'boxWays', x: 50, y: 242, width: 470, height: 64 }, [
    words('每充值100元或每消耗5000元宝，可随机获得', { ...line, fontSize: 22 }),
    words('一组号码，每组号码玩家可单独编辑一次', { ...line, y: 30, fontSize: 22 }),
  ]),
  words('最后一日已开奖，不再获得号码', { ...line, var: 'labOver', x: 50, y: 242, width: 470, fontSize: 22 }),
  blueButton('我的号码', { var: 'btnMyNum', x: 602, y: 252 }, [redDot('dotNum', { right: -2, top: -6 })]),
  image({ skin: 'img/baseUI/bg5.png', x: 44, y: 314, width: 662, height: 108 }),
  box({ var: 'cdPrizeBox', y: 314, width: 750, height: 108 }, [
    words('开奖倒计时：', { ...centred, y: 12 }),
    words('', { ...centred, var: 'cdPrizeTimeLab', y: 48, height: 48, fontSize: 40, color: ink.accent }),
  ]),
  box({ var: 'prizeNumBox', y: 314, width: 750, height: 108 }, [
    words('开奖号码', { ...centred, y: 12 }),
    words('', { ...centred, var: 'prizeNumLab', y: 46, height: 52, fontSize: 48, color: ink.accent }),
  ]),
  columns(names, { x: 60, y: 436, width: 630 }),
  list(
    { var: 'nameList', x: 66, y: 482, width: 618, height: 230, spaceY: 8, vScrollBarSkin: ' ', elasticEnabled: true },
    box({ width: 618, height: 26, runtime: 'play/koiFish/KoiFishNameCell' }, [
      ...names.map(([, x], i) => words('', { name: `nameLab${i}`, x: x - 78, width: 144, height: 26, align: 'center', fontSize: 22 })),
      image({ skin: 'img/baseUI/black.png', y: 29, width: 618, height: 2, alpha: 0.12 }),
    ]),
  ),
  words('开奖后公布中奖名单', { ...centred, var: 'noNamesLab', y: 574 }),
  columns([['奖励预览', 315]], { x: 60, y: 722, width: 630 }),
  rewards('previewList', { x: 60, y: 770, width: 630 }),
  link('奖励详情', { var: 'btnPrize', x: 375, y: 916, fontSize: 26 }),
])

/**
 * Returns a heading and its list as a pair to be spread. Each block takes 180: block 0 has its
 * heading at 78 and its list at 126, block 3 at 618 and 666.
 */
const prize = <const V extends string>(name: V, caption: string, i: number) =>
  [columns([[caption, 315]], { x: 55, y: 78 + i * 180, width: 630 }), rewards(name, { x: 55, y: 126 + i * 180, width: 630 })] as const

/**
 * The third argument is the position from the top, so it must be unique and without gaps. A margin
 * of 55 on either side of 630 centres the blocks in the 740 of the popup. A fifth block would
 * start at 798 and not fit the height of 850.
 */
export const LuckFishAwardUI = popup('奖励详情', { width: 740, height: 850 }, [
  ...prize('firstPrizeList', '一等奖', 0),
  ...prize('secondPrizeList', '二等奖', 1),
  ...prize('thridPrizeList', '三等奖', 2),
  ...prize('fishPrizeList', '锦鲤奖', 3),
  closeButton(),
])
