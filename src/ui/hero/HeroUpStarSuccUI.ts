/*
 * Lays out the celebration after a hero has gained a star: portraits before and after, then power
 * and attributes, then what became of the skills. That last part has three forms on one spot, of
 * which one should show at a time: a row of skills, a single skill before and after, or a note
 * that none has improved.
 */
import { box, image, label, list } from '../../engine'
import { celebration, ink, words } from '../pieces'
import { CAPTION, GROWN, growArrow, grownAttribute, skills } from './pieces'

/**
 * As wide as the celebration's 750, so centred text needs no x.
 */
const heading = (text: string, y: number) =>
  label({ text, y, width: 750, height: 34, align: 'center', valign: 'middle', fontSize: 24, color: CAPTION })

/**
 * The negative `spaceY` packs rows of 40 into steps of 34, so four of them end at 284 + 3 * 34 +
 * 40 = 426, about where the next heading begins.
 */
export const HeroUpStarSuccUI = celebration('common/Title_7.png', 610, [
  image({ skin: 'img/herocut/Di_star2.png', x: 30, y: 62 }),
  box({ var: 'oldCtn', x: 188, y: 86, width: 120, height: 120 }),
  growArrow(354, 132),
  box({ var: 'newCtn', x: 442, y: 86, width: 120, height: 120 }),
  heading('属性提升', 213),
  words('战斗力:', { x: 190, y: 252, fontSize: 26, color: CAPTION }),
  words('', { var: 'oldCP', x: 296, y: 252, width: 110, fontSize: 26, align: 'right', color: ink.light }),
  growArrow(418, 254),
  words('', { var: 'newCP', x: 472, y: 252, fontSize: 26, color: GROWN }),
  list({ var: 'listAttr', x: 190, y: 284, spaceY: -6 }, grownAttribute(ink.light, GROWN)),
  heading('技能提升', 425),
  skills('listSkill', { x: 75, y: 464, width: 600 }),
  box({ var: 'boxSkill', x: 240, y: 460, width: 270, height: 102 }, [
    box({ var: 'oldSkill', width: 100, height: 102 }),
    growArrow(114, 38),
    box({ var: 'newSkill', x: 170, width: 100, height: 102 }),
  ]),
  words('无技能提升', { var: 'nullSkill', y: 490, width: 750, align: 'center', fontSize: 26, color: ink.light }),
])
