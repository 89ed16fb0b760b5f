/*
 * Lays out a detail page for one hero: the figure on its stage with arrows to either side, and
 * below it power, skills, attributes, grade and description. Parts with a `var` are filled at run
 * time. The notice about the level cap has none, so it stands as fixed text where a cost would be.
 */
import { box, image, label } from '../../engine'
import { ink, page, pictureButton, sheet, words } from '../pieces'
import { arrow, attributes, pips, power, skills, stage } from './pieces'

/**
 * The lower box is 502 high and stands 153 above the bottom, so its upper edge is at 655, just
 * where `stage` ends. Change one and the other must follow.
 */
export const HeroTJDetailUI = page([
  sheet,
  stage([
    image({ var: 'imgJob', x: 130, y: 210 }),
    arrow('imgPrev', { x: 62, centerY: 40, rotation: 180 }),
    arrow('imgNext', { x: 566, centerY: 40 }),
    pictureButton('img/herocut/sound.png', { var: 'btnSound', x: 152, bottom: 48 }),
  ]),
  box({ x: 21, width: 628, bottom: 153, height: 502 }, [
    power('labCP', { centerX: 0, y: 2 }),
    skills('listSkill', { y: 72, width: 628 }),
    attributes('listAttr', { x: 12, y: 188 }),
    words('进阶', { x: 26, y: 288, fontSize: 26, color: ink.accent }),
    pips('listGrade', true, { x: 100, y: 286 }),
    words('等级', { x: 426, y: 286, fontSize: 28, color: ink.dark }),
    words('', { var: 'labLevel', x: 494, y: 286, fontSize: 28, color: ink.dark }),
    words('升级', { x: 26, y: 344, fontSize: 26, color: ink.accent }),
    image({ skin: 'img/herocut/tab.png', x: 104, y: 334 }, [
      label({ text: '已达等级上限', width: 420, height: 50, align: 'center', valign: 'middle', fontSize: 26, color: '#ffe6a3' }),
    ]),
    words('', { var: 'labCharacter', x: 26, y: 404, width: 576, wordWrap: true }),
  ]),
])
