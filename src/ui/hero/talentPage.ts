/*
 * Builds the talent layout that is handed to `heroPage`: two slots side by side, a red dot for
 * each, a lock for the second, and the tips, preview and shop buttons. Both slots come from
 * `talent`, so their inner parts repeat and go by `name`, while what occurs once on the page has
 * its own `var`.
 */
import { box, image, label, script } from '../../engine'
import { blueButton, ink, outlined, pictureButton, redDot, words } from '../pieces'
import { heroPage } from './pieces'

const SIZE = 190
/**
 * One node object serves both slots and the lock, so a change here shows in all three.
 */
const medallion = image({ name: 'imgBack', skin: 'img/grid/bg_skill.png', width: SIZE, height: SIZE })

/** A talent, or the plus sign where one can be learned. */
const talent = <const P extends 0 | 1>(pos: P, x: number) =>
  box({ var: `box2Talent${pos}`, x, y: 96, width: SIZE, height: 260, runtime: 'play/hero/talent/TalentGrid' }, [
    medallion,
    box({ name: 'boxCtn', x: 14, y: 14, width: SIZE - 28, height: SIZE - 28 }),
    image({ name: 'imgAdd', skin: 'img/baseUI/strip_1.png', x: SIZE / 2, y: SIZE / 2, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false }),
    image({ name: 'imgLv', skin: 'img/baseUI/Progress5bg.png', x: 140, y: 140, width: 44, height: 44, mouseEnabled: false }, [
      label({ name: 'labLv', width: 44, height: 43, align: 'center', valign: 'middle', fontSize: 26, color: '#fff3cf' }),
    ]),
    words('', { name: 'labName', x: -40, y: SIZE + 12, width: SIZE + 80, align: 'center', fontSize: 28, color: ink.dark }),
    script('uiScript/ScaleClick'),
  ])
/**
 * Takes the same x as its slot: 76 gives 226 and 362 gives 512, which is 40 short of the slot's
 * right edge. Move slot and dot together.
 */
const dot = <const V extends string>(name: V, x: number) => redDot(name, { x: x + SIZE - 40, y: 100 })

/**
 * The lock repeats the x, y and width of `talent(1, 362)`, so it covers that medallion exactly;
 * moving the second slot means moving its dot and its lock too.
 */
export const talentPage = heroPage(
  2,
  [],
  [
    talent(0, 76),
    talent(1, 362),
    dot('dotImgTalent0', 76),
    dot('dotImgTalent1', 362),
    box({ var: 'box2Talent1Lock', x: 362, y: 96, width: SIZE, height: SIZE }, [
      medallion,
      image({ skin: 'img/baseUI/suo1.png', x: SIZE / 2 - 34, y: 36, width: 68, height: 73 }),
      label({ ...outlined, var: 'lab2Talent1', y: 122, width: SIZE, align: 'center', fontSize: 24 }),
      script('uiScript/ScaleClick'),
    ]),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btn2Tips', x: 590, y: 34 }),
    blueButton('技能预览', { var: 'btn2Preview', x: 190, y: 428, width: 220 }),
    blueButton('技能商店', { var: 'btn2Shop', x: 438, y: 428, width: 220 }),
  ],
)
