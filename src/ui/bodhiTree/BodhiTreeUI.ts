/*
 * Lays out a tree that bears fruit and is tended by watering and fertilizing. The tree and its
 * fruits sit in a box centred on the screen, while the level strip hangs from the top and the
 * paper with the progress bar and both buttons stands on the lower edge, so the gaps between them
 * change with the height of the phone. Several nodes share one place because they tell of
 * different states, and whatever drives the screen has to choose among them.
 */
import { box, image, type LayoutNode, script, view } from '../../engine'
import {
  blueButton,
  closeButton,
  costLine,
  goldButton,
  ink,
  outlined,
  pageTitle,
  pictureButton,
  redDot,
  timeLeft,
  title,
  words,
} from '../pieces'

/** How high the paper at the lower edge is. */
const PAPER = 320
/** The bar on it, from its left end. */
const BAR = { x: 76, width: 598 }

/** A fruit by its middle, from the foot of the tree. */
const fruit = <const V extends string>(name: V, x: number, y: number) =>
  image({ var: name, skin: 'img/Tree/Fruits1.png', x, y, width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 }, [
    script('uiScript/ScaleClick'),
  ])
/** So many fruits on the tree; one of these boxes shows. */
const fruits = <const V extends string, const C extends readonly LayoutNode[]>(name: V, child: C) =>
  box({ var: name, visible: false, mouseThrough: true }, child)

/**
 * Centres a mark on a third of the bar; the 26 is half its width. The first gets 76 + 598 / 3 -
 * 26, about 249, and the last 648, so its middle is at 674, the right end of the bar. The labels
 * read 100, 200 and 300, which makes the full bar stand for 300.
 */
const mark = <const B extends string, const N extends string>(name: B, num: N, i: number) =>
  box({ var: name, x: BAR.x + ((i + 1) / 3) * BAR.width - 26, y: 18, width: 52, height: 90 }, [
    image({ skin: 'img/Tree/Fruits1.png', width: 52, height: 52 }),
    words(`${(i + 1) * 100}`, { var: num, y: 56, width: 52, align: 'center', fontSize: 22, color: ink.dark }),
  ])

/** In the middle below a button, `x` being that of the button. */
const note = <const V extends string>(name: V, content: string, x: number, y: number) =>
  words(content, { var: name, x: x - 130, y, width: 260, height: 44, align: 'center', valign: 'middle', fontSize: 26, color: ink.enough })

/**
 * Middles of the two button columns, counted from the left edge of the screen. The paper box
 * begins at 6, hence the `- 6` on the buttons: 200 - 6 = 194 within it. The progress box undoes
 * the same offset with `x: -6`, so `BAR` is in screen terms too.
 */
const WATER = 200,
  FERTILIZE = 550

/**
 * `fruitBox0` to `fruitBox3` hold one to four fruits and start hidden; fruits are placed from
 * (375, 910), near the foot of the tree picture, so moving the tree means moving `fruitsBox` as
 * well. Nodes in the same place exclude each other: level and highest-level note, countdown and
 * ripe note, and below the buttons the cost, the free note and, for fertilizing, the maximum note.
 * Only the fruit boxes are hidden here, so the others need their visibility set.
 */
export const BodhiTreeUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/BodhiTree_bg.png', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0, mouseThrough: true }, [
    image({ var: 'treeImg', skin: 'common/tree4.png', x: 25, y: 250, width: 700, height: 700 }),
    box({ var: 'fruitsBox', x: 375, y: 910, mouseThrough: true }, [
      fruits('fruitBox0', [fruit('fruit0Grid0', 0, -490)]),
      fruits('fruitBox1', [fruit('fruit1Grid0', -96, -470), fruit('fruit1Grid1', 96, -470)]),
      fruits('fruitBox2', [fruit('fruit2Grid0', -150, -436), fruit('fruit2Grid1', 0, -510), fruit('fruit2Grid2', 150, -436)]),
      fruits('fruitBox3', [
        fruit('fruit3Grid0', -160, -436),
        fruit('fruit3Grid1', -56, -513),
        fruit('fruit3Grid2', 56, -513),
        fruit('fruit3Grid3', 160, -436),
      ]),
    ]),
  ]),
  pageTitle('菩提树', 375),
  box({ centerX: 0, y: 184, width: 300, height: 44 }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 300, height: 44 }),
    box({ var: 'treeLvBox', width: 300, height: 44 }, [
      words('当前等级:', { x: 56, height: 42, valign: 'middle', fontSize: 26, color: ink.light }),
      words('LV4', { var: 'treeLvLab', x: 178, height: 42, valign: 'middle', fontSize: 28, color: '#ffe28a' }),
    ]),
    words('已达最高等级', {
      var: 'treeMaxLvTip',
      width: 300,
      height: 42,
      align: 'center',
      valign: 'middle',
      fontSize: 26,
      color: '#ffe28a',
    }),
  ]),
  box({ var: 'fruitCdTimeBox', centerX: 0, bottom: PAPER + 14, width: 282, height: 36 }, [
    timeLeft('fruitCdTimeLab', '剩余:', { width: 282 }),
    words('可结果', { x: 204, height: 35, valign: 'middle', fontSize: 20, color: ink.light }),
  ]),
  title('可摘取', { var: 'fruitOkTip', centerX: 0, bottom: PAPER + 8, width: 200, height: 48, fontSize: 32 }),
  box({ x: 6, width: 738, height: PAPER, bottom: 4, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/paper_5.png', width: 738, height: PAPER }),
    box({ var: 'progBox', x: -6, width: 750, height: 110 }, [
      image({ skin: 'img/baseUI/Progress4bg.png', x: BAR.x - 5, y: 32, width: BAR.width + 10 }),
      image({ var: 'progBar', skin: 'img/baseUI/Progress4.png', x: BAR.x, y: 37, width: BAR.width, runtime: 'uiScript/ProgBar' }),
      mark('proBox0', 'proNumLab0', 0),
      mark('proBox1', 'proNumLab1', 1),
      mark('proBox2', 'proNumLab2', 2),
      words('100', { ...outlined, var: 'progLab', x: BAR.x, y: 26, width: BAR.width, height: 36, align: 'center', valign: 'middle' }),
    ]),
    goldButton('浇水', { var: 'btnWater', x: WATER - 6, y: 156 }, [redDot('dotWater', { right: -2, top: -4 })]),
    costLine('waterMoneyBox', { x: WATER - 136, y: 200 }),
    note('waterFreeTip', '本次免费', WATER - 6, 200),
    timeLeft('waterFreeCdTime', '下次免费:', { var: 'waterFreeCdTimeBox', x: WATER - 132, y: 250 }),
    blueButton('施肥', { var: 'btnFertilize', x: FERTILIZE - 6, y: 156 }, [redDot('dotFertilize', { right: -2, top: -4 })]),
    costLine('fertilizeMoneyBox', { x: FERTILIZE - 136, y: 200 }),
    note('fertilizeFreeTip', '本次免费', FERTILIZE - 6, 200),
    note('fertilizeMaxTip', '已满级', FERTILIZE - 6, 200),
    timeLeft('fertilizeFreeCdTime', '下次免费:', { var: 'fertilizeFreeCdTimeBox', x: FERTILIZE - 132, y: 250 }),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 48, y: 148 }),
  closeButton({ x: 706, y: 148 }),
])
