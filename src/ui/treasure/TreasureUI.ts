/*
 * Lays out the treasure wheel: eight prizes in a ring around a log, and a paper below with the
 * luck bar, its chests and the draw buttons. The ring sits in a box 1334 high that is centred in
 * the view, while the paper holds to the lower edge, so the two move apart on a taller view.
 * Positions on the ring and along the bar are computed from the constants, so the parts follow
 * when these change. Numbers such as 1000/1000 are starting texts for the driving code to replace.
 */
import { box, html, image, label, list, script, tab, view } from '../../engine'
import {
  blueButton,
  buttonWords,
  closeButton,
  costLine,
  goldButton,
  ink,
  outlined,
  pictureButton,
  redDot,
  timeLeft,
  ways,
  words,
  wordTab,
} from '../pieces'

/** How high the paper at the lower edge is. */
const PAPER = 488
/** The middle of the painted plate, and how far from there its prizes lie. */
const PLATE = { x: 375, y: 494, radius: 262 }
/** The bar of luck on the paper. */
const BAR = { x: 118, y: 142, width: 558 }

/** The n-th prize, clockwise from the top. */
const prize = <const N extends 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8>(n: N) => {
  // Eight prizes share a full turn, so each step is a quarter of pi, or 45 degrees; n counts from
  // 1, hence the minus one that puts the first at angle 0.
  const angle = ((n - 1) / 4) * Math.PI
  // Sine gives x and a subtracted cosine gives y, because y grows downwards and angle 0 has to
  // point up. Prize 1 lands at 375, 232 and prize 3 at 637, 494, a quarter turn to the right. The
  // anchors of 0.5 make these points the middle of the prize; without them each would sit 60 too
  // far right and down.
  return box(
    {
      var: `proBox${n}`,
      x: PLATE.x + Math.sin(angle) * PLATE.radius,
      y: PLATE.y - Math.cos(angle) * PLATE.radius,
      width: 120,
      height: 120,
      anchorX: 0.5,
      anchorY: 0.5,
      runtime: 'play/treasure/TreasurePropCell',
    },
    [
      image({ name: 'specialBack', skin: 'img/baseUI/bg3.png', x: 3, y: 3, width: 114, height: 114 }),
      box({ name: 'propGrid', x: 10, y: 10, width: 100, height: 100 }),
      image({ name: 'specialTag', skin: 'img/baseUI/rare.png', mouseEnabled: false }),
      image({ name: 'selectBox', skin: 'img/Sanctuary/mask.png', width: 120, height: 120, mouseEnabled: false }),
    ],
  )
}

/**
 * Chests stand at the fifths of the bar, by index and not by the luck value written under them.
 * Chest 0 starts at 118 + 111.6 - 46 = 183.6 and chest 4 at 630, ending at 708 inside the paper's
 * 738. Steps of 111.6 leave 33.6 between chests of 78. A different number of chests needs another
 * divisor as well as more calls.
 */
const chest = <const N extends 0 | 1 | 2 | 3 | 4>(i: N) =>
  box(
    {
      var: `prizeBox${i}`,
      x: BAR.x + ((i + 1) / 5) * BAR.width - 46,
      y: 22,
      width: 78,
      height: 112,
      runtime: 'play/treasure/TreasureBoxCell',
    },
    [
      image({ name: 'backImg', skin: 'img/baseUI/bg3.png', width: 78, height: 78 }),
      box({ name: 'propGrid', x: 6, y: 6, width: 66, height: 66 }),
      image({ name: 'numBack', skin: 'img/baseUI/black.png', x: 8, y: 50, width: 62, height: 20, alpha: 0.5 }),
      words('2', { ...outlined, name: 'numLab', x: 6, y: 48, width: 62, align: 'right', fontSize: 20 }),
      image({ name: 'got', skin: 'img/baseUI/get.png', x: 2, y: 10, scaleX: 0.86, scaleY: 0.86 }),
      redDot('', { name: 'dot', right: -6, top: -8 }),
      words('200', { name: 'luckyVal', y: 82, width: 78, align: 'center', fontSize: 22, color: ink.dark }),
      script('uiScript/ScaleClick'),
    ],
  )

/**
 * The large boxes let the mouse through, since they span the screen and would otherwise take taps
 * meant for what lies beneath; the paper does the opposite and keeps its taps. The log shows six
 * lines: 6 * 24 + 5 * 3 = 159 of 160. The refresh button holds a free caption and a price in the
 * same area, so one must be hidden; the price has its mouse off, which leaves the tap to the
 * button. The three buttons stand 239 apart around 369, the middle of the paper.
 */
export const TreasureUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'backImg', skin: 'common/bg_Treasure.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0, mouseThrough: true }, [
    box({ var: 'propBox', width: 750, height: 1334, mouseThrough: true }, [
      prize(1),
      prize(2),
      prize(3),
      prize(4),
      prize(5),
      prize(6),
      prize(7),
      prize(8),
    ]),
    box({ var: 'logBox', x: PLATE.x - 175, y: 390, width: 350, height: 160, mouseThrough: true }, [
      image({ skin: 'img/baseUI/bg_time1.png', x: -10, y: -6, width: 370, height: 172 }),
      list(
        { var: 'logList', width: 350, height: 160, repeatX: 1, spaceY: 3, vScrollBarSkin: ' ' },
        box({ width: 350, height: 24, runtime: 'play/treasure/TreasureLogCell' }, [
          html({ name: 'log', width: 350, fontSize: 22, align: 'center', color: ink.light, wordWrap: false, shrinks: true }),
        ]),
      ),
    ]),
    blueButton('查看奖励', { var: 'btnDetail', x: PLATE.x, y: 594, width: 170, height: 64, labelSize: 26 }),
  ]),
  tab({ var: 'tabType', x: 184, y: 122, space: 10, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '幸运寻宝', 186, 'dotNormal'),
    wordTab(1, '高级寻宝', 186, 'dotHigh'),
  ]),
  box({ x: 6, width: 738, height: PAPER, bottom: 4, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/paper_5.png', width: 738, height: PAPER }),
    box({ var: 'prizeBox', width: 738, height: 180 }, [
      words('幸运值', { x: 30, y: BAR.y, height: 32, valign: 'middle', color: ink.accent }),
      box({ var: 'luckyProBox', x: BAR.x, y: BAR.y, width: BAR.width, height: 32, runtime: 'play/common/ProgBarBox' }, [
        image({ skin: 'img/baseUI/Progress4bg.png', y: 4, width: BAR.width }),
        image({ name: 'pro', skin: 'img/baseUI/Progress4.png', x: 5, y: 9, width: BAR.width - 10, runtime: 'uiScript/ProgBar' }),
        words('1000/1000', { ...outlined, name: 'lab', width: BAR.width, height: 32, align: 'center', valign: 'middle', fontSize: 22 }),
      ]),
      chest(0),
      chest(1),
      chest(2),
      chest(3),
      chest(4),
    ]),
    blueButton('', { var: 'btnOneTime', x: 130, y: 252 }, [
      words('寻宝1次', { var: 'oneBtnLab', width: 200, height: 70, align: 'center', valign: 'middle', fontSize: 32, color: ink.blue }),
    ]),
    costLine('oneTimeMoneyBox', { x: 0, y: 302 }, '消耗:'),
    box({ var: 'btnRefresh', x: 369, y: 252, width: 196, height: 76, anchorX: 0.5, anchorY: 0.5 }, [
      image({ var: 'freeRereshBtn', skin: 'img/baseUI/btn2.png', width: 196, height: 76 }),
      label({
        var: 'freeRefreshLab',
        text: '免费刷新',
        width: 196,
        height: 70,
        align: 'center',
        valign: 'middle',
        fontSize: 32,
        color: ink.blue,
      }),
      box({ var: 'moneyRefresh', width: 196, height: 70, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
        box({ name: 'midBox', centerX: 0, height: 70 }, [
          box({ name: 'moneyType', y: 13, width: 44, height: 44 }),
          words('30', { name: 'moneyValue', height: 70, valign: 'middle', fontSize: 30, color: ink.blue }),
          words('刷新', { height: 70, valign: 'middle', fontSize: 30, color: ink.blue }),
        ]),
      ]),
      script('uiScript/ScaleClick'),
    ]),
    goldButton('', { var: 'btnMoreTime', x: 608, y: 252 }, [
      buttonWords('寻宝10次', 'moreBtnLab', 200),
      image({ var: 'vipCostTip', skin: 'img/baseUI/discount8.png', x: 150, y: -34, mouseEnabled: false }),
    ]),
    costLine('moreTimeMoneyBox', { x: 478, y: 302 }, '消耗:'),
    timeLeft('refreshTimeLab', '免费刷新:', { var: 'refreshTimeBox', centerX: 0, y: 380 }),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 48, y: 148 }),
  ways({ btnShop: 'shop' }, { right: 2, bottom: PAPER + 10 }),
  closeButton({ x: 706, y: 148 }),
])
