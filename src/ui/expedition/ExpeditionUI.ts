/*
 * Builds the expedition map with its fifteen levels and five chests, and the fixed controls over
 * it. Levels and chests take their places from expeditionWay, so moving a point there moves both.
 * The title, today's earnings and the buttons lie outside boxMap and stay where they are when the
 * map moves.
 */
import { box, image, script, view } from '../../engine'
import { closeButton, contestWay, ink, pictureButton, redDot, title, words } from '../pieces'
import { expeditionWay } from './way'

/**
 * The type lists the vars from box1 to box15; the cast in level relies on expeditionWay having
 * exactly that many points.
 */
type Level = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 15
/**
 * A point marks the horizontal middle of its level: [400, 500] puts the box at 335, 408. imgMask
 * reaches beyond the box and takes no mouse input, so it cannot catch taps meant for a neighbour.
 */
const level = ([x, y]: [number, number], i: number) =>
  box({ var: `box${i + 1}` as `box${Level}`, x: x - 65, y: y - 92, width: 130, height: 136, mouseEnabled: true }, [
    image({ name: 'imgDown', skin: 'img/Expedition/btn_1.png', y: 66 }),
    image({ name: 'imgMask', skin: 'common/bg_ViFa2.png', x: -15, y: -32, width: 160, height: 160, mouseEnabled: false }),
    image({ name: 'imgUp', skin: 'img/Expedition/Icon_1.png', x: 19 }),
    script('uiScript/ScaleClick'),
  ])
/** Beside its level. */
const chest = <const N extends 3 | 6 | 9 | 12 | 15>(n: N) => {
  // Levels count from one and the array from zero, so chest 3 reads the point at index 2.
  const [x, y] = expeditionWay[n - 1]
  // The level's box ends at x + 65, so the chest begins one pixel to its right and does not cover
  // it.
  return box({ var: `chest${n}`, x: x + 66, y: y - 104, width: 104, height: 92, runtime: 'play/common/Chest', mouseEnabled: true }, [
    image({ name: 'close', skin: 'img/Expedition/box_1.png' }),
    image({ name: 'open', skin: 'img/Expedition/box_2.png' }),
    script('uiScript/ScaleClick'),
  ])
}
/**
 * An icon and its amount, returned as a tuple so that both var names survive the spread in the
 * type.
 */
const got = <const B extends string, const L extends string>(ctn: B, amount: L, x: number) =>
  [
    box({ var: ctn, x, y: 40, width: 44, height: 44 }),
    words('', { var: amount, x: x + 50, y: 40, height: 44, valign: 'middle', fontSize: 26, color: ink.light }),
  ] as const

/**
 * The map is 1130 wide and centred, so a stage 750 wide hides 190 on either side. The column of
 * controls covers the map's middle and needs mouseThrough, or the levels beneath could not be
 * tapped.
 */
export const ExpeditionUI = view({ left: 0, right: 0, top: 0, bottom: 0 }, [
  box({ var: 'boxMap', width: 1130, height: 1625, centerX: 0, centerY: 0 }, [
    image({ skin: 'common/yz.jpg' }),
    ...expeditionWay.map(level),
    chest(3),
    chest(6),
    chest(9),
    chest(12),
    chest(15),
  ]),
  // 92 of it can be seen
  image({ skin: 'img/baseUI/bg20.png', left: 0, right: 0, bottom: -26 }),
  box({ width: 750, top: 0, bottom: 0, centerX: 0, mouseThrough: true }, [
    image({ skin: 'img/baseUI/rise_2.png', centerX: 0, y: 104, width: 420 }),
    title('昆仑秘境', { var: 'labTitle', centerX: 0, y: 106, width: 420, height: 66, fontSize: 38 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 48, y: 148 }),
    closeButton({ x: 706, y: 148 }),
    box({ var: 'boxRwd', x: 20, bottom: 0, width: 420, height: 90 }, [
      words('今日已获得奖励：', { y: 8, fontSize: 22, color: ink.light }),
      ...got('boxCtn0', 'labNum0', 0),
      ...got('boxCtn1', 'labNum1', 200),
    ]),
    contestWay('btnActExpedtion', 1008, { x: 492, bottom: 2 }),
    pictureButton('img/baseUI/tab_shop.png', { var: 'btnShop', x: 592, bottom: 2 }),
    pictureButton('img/Expedition/aid.png', { var: 'btnAid', x: 692, bottom: 2 }, [redDot('dotAid', { right: -4, top: -4 })]),
  ]),
])
