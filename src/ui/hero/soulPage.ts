/*
 * Lays out the page for a hero's souls: six settings beside the figure, and on the paper the total
 * attributes and three ways to more souls. `setting` works out its place from its number: odd ones
 * go left, even ones right, and each pair moves down by 150, so number 4 lies at x 508 and y 60 +
 * 1 * 150 = 210. `way` returns a card and its button as a pair to be spread, the button second so
 * that it lies on the card.
 */
import { box, image, script } from '../../engine'
import { blueButton, goldButton, lock, pictureButton, redDot, row } from '../pieces'
import { attributes, heroPage, link } from './pieces'

/**
 * The side of a setting. The right column is fixed at 508, which leaves the same margin of 10 as
 * on the left; another size needs another x there.
 */
const SIZE = 110
/** A setting for a soul, in the left or the right column. The words are those of a slot that is still to come. */
const setting = <const P extends 1 | 2 | 3 | 4 | 5 | 6>(pos: P, frame: number, words: string) =>
  box(
    {
      var: `boxMG${pos}`,
      x: pos % 2 ? 10 : 508,
      y: 60 + Math.floor((pos - 1) / 2) * 150,
      width: SIZE,
      height: SIZE,
      runtime: 'play/mingGe/HeroMGGrid',
    },
    [
      image({ name: 'imgBack', skin: `img/Destiny/kuang${frame}.png`, width: SIZE, height: SIZE }),
      box({ name: 'boxCtn', x: 10, y: 10, width: SIZE - 20, height: SIZE - 20 }),
      ...lock(SIZE, words),
      image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 84, y: -2 }),
      script('uiScript/ScaleClick'),
    ],
  )

/** A way to more souls, under a picture of them. */
const way = <const C>(column: number, beast: number, button: C) =>
  [
    row({ x: 12 + column * 205, y: 182, width: 194, height: 286 }, [
      image({ skin: `img/Destiny/chapter${beast}.png`, x: 32, y: 40, width: 130, height: 130 }),
    ]),
    button,
  ] as const
/**
 * The x is the middle of a card, 12 + 194 / 2 = 109, moved by the same step of 205. Give `way` and
 * `place` the same column, or the button leaves its card.
 */
const place = (column: number) => ({ x: 109 + column * 205, y: 412, width: 170, height: 70, labelSize: 28 })

/**
 * The last two settings carry words for what is still to come instead of a level.
 */
export const soulPage = heroPage(
  3,
  [
    box({ centerY: 0, width: 628, height: 560, mouseThrough: true }, [
      setting(1, 2, '100级解锁'),
      setting(2, 1, '100级解锁'),
      setting(3, 3, '100级解锁'),
      setting(4, 4, '100级解锁'),
      setting(5, 6, '敬请期待'),
      setting(6, 5, '敬请期待'),
    ]),
  ],
  [
    attributes('list3Attr', { x: 12, y: 60 }),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btn3Tips', x: 590, y: 30 }),
    link('加成总览', { var: 'btn3Attr', x: 314, y: 160 }),
    ...way(0, 1, goldButton('祈福获得', { var: 'btn3Pray', ...place(0) }, [redDot('dot3Pray', { x: 150, y: -4 })])),
    ...way(1, 3, blueButton('兽魂商店', { var: 'btn3Shop', ...place(1) })),
    ...way(2, 5, blueButton('兽魂图鉴', { var: 'btn3TJ', ...place(2) })),
  ],
)
