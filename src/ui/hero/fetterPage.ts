/*
 * Lays out the page for a hero's two deputies: their places at either side of the figure, and on
 * the paper the attributes they add. Passing 4 to `heroPage` puts that number into the names of
 * its box, arrows and power, in line with the names used here.
 */
import { box, image, label, list, script } from '../../engine'
import { emptyNote, ink, lock, pictureButton, words } from '../pieces'
import { heroPage } from './pieces'

/**
 * The side of a deputy's place. The picture of the wanted hero is inset by 6 all round, which
 * gives 98, and `boxCtn` covers it at full size once it is filled.
 */
const SIZE = 110
/** A place for a hero that serves this one. Until then it shows who is wanted. */
const deputy = <const P extends 1 | 2>(pos: P, x: number) =>
  box({ var: `box4Fetter${pos}`, x, y: 214, width: SIZE, height: SIZE, runtime: 'play/hero/HeroFetterGrid' }, [
    image({ name: 'imgBack', skin: 'img/grid/bg_qua0.png', width: SIZE, height: SIZE }),
    image({ name: 'imgSkin', x: 6, y: 6, width: SIZE - 12, height: SIZE - 12, gray: true }),
    image({ name: 'imgCamp', x: 25, y: 25, width: 60, height: 60 }),
    box({ name: 'boxCtn', width: SIZE, height: SIZE }),
    ...lock(SIZE),
    image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 88, y: -6 }),
    script('uiScript/ScaleClick'),
  ])

/**
 * The box around the places is as wide as the page, so `mouseThrough` lets taps between them reach
 * what lies behind. Places at 10 and 508 leave an equal margin, as 508 + 110 = 618 of 628. Two
 * attribute cells with their gap make 2 * 260 + 40 = 560.
 */
export const fetterPage = heroPage(
  4,
  [box({ centerY: 0, width: 628, height: 560, mouseThrough: true }, [deputy(1, 10), deputy(2, 508)])],
  [
    image({ skin: 'img/baseUI/line.png', x: 60, y: 92, width: 508 }),
    label({ text: '副将英雄属性', y: 62, width: 628, align: 'center', fontSize: 28, color: ink.accent }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btn4Tip', x: 590, y: 34 }),
    image({ skin: 'img/baseUI/bg5.png', x: 12, y: 116, width: 604, height: 366 }),
    emptyNote('副将上阵后，在这里显示加成', { centerX: 0, y: 158 }),
    list(
      { var: 'list4Attr', x: 34, y: 140, width: 560, height: 318, repeatX: 2, spaceX: 40, spaceY: 26, vScrollBarSkin: ' ' },
      box({ width: 260, height: 52, runtime: 'play/common/AttrCell' }, [
        image({ name: 'imgType', y: 7 }),
        words('', { name: 'labType', x: 48, height: 52, valign: 'middle', fontSize: 26 }),
        words('', { name: 'labValue', x: 130, width: 126, height: 52, align: 'right', valign: 'middle', fontSize: 28, color: ink.dark }),
      ]),
    ),
  ],
)
