/*
 * Shows a hero's attributes in two framed sections, basic and special, both filled from the same
 * cell template. A third section, with three names and levels, is laid out below them but starts
 * hidden. `field` draws the heading and frame of each section, and the contents follow it so that
 * they lie on top.
 */
import { box, image, list } from '../../engine'
import { closeHint, ink, popup, words } from '../pieces'

/**
 * Two of these and the gap of 36 make 536, which from x 52 ends at 588, inside the frame that ends
 * at 600.
 */
const attribute = box({ width: 250, height: 44, runtime: 'play/hero/HeroAttrCell' }, [
  image({ name: 'imgType', y: 3 }),
  words('', { name: 'labType', x: 46, y: 8, fontSize: 24 }),
  words('', { name: 'labValue', x: 140, y: 8, width: 106, align: 'right', fontSize: 24, color: ink.dark }),
])
/**
 * The frame begins 38 below the heading, and `y` counts from the parent: boxBonus therefore starts
 * again at 0.
 */
const field = (caption: string, y: number, height: number) =>
  [
    words(caption, { x: 44, y, fontSize: 26, color: ink.accent }),
    image({ skin: 'img/baseUI/bg5.png', x: 40, y: y + 38, width: 560, height }),
  ] as const
/** What somebody else's hero gains by its player, and how far he has come with it. */
const bonus = <const N extends string, const L extends string>(name: N, level: L, row: number) =>
  [
    words('', { var: name, x: 56, y: 48 + row * 36, fontSize: 24 }),
    words('', { var: level, x: 380, y: 48 + row * 36, width: 204, align: 'right', fontSize: 24, color: ink.dark }),
  ] as const

/**
 * boxBonus reaches from 678 to 848, beyond the window height of 720, so showing it also takes a
 * taller window.
 */
export const HeroAttrUI = popup('属性详情', { width: 640, height: 720 }, [
  ...field('基本属性', 84, 104),
  list({ var: 'listBase', x: 52, y: 130, repeatX: 2, spaceX: 36 }, attribute),
  ...field('特殊属性', 242, 388),
  list({ var: 'listSpecial', x: 52, y: 290, repeatX: 2, spaceX: 36, spaceY: 2 }, attribute),
  box({ var: 'boxBonus', y: 678, width: 640, height: 170, visible: false }, [
    ...field('加成项', 0, 124),
    ...bonus('guildName', 'guildLevel', 0),
    ...bonus('totemName', 'totemLevel', 1),
    ...bonus('palaceStarName', 'palaceStarLevel', 2),
  ]),
  closeHint,
])
