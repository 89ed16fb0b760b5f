/*
 * Lays out the popup in which a hero is raised by a grade. The left field holds either the skill
 * that the grade unlocks or a note that there is none, and the right one compares the level cap
 * and the attributes now and afterwards. Below them stand two costs and the button.
 */
import { box, image, list } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'
import { cost, grownAttribute } from './pieces'

/** The fields of the new skill and of the attributes. */
const TOP = 68,
  HIGH = 318

/**
 * `boxSkill` and `boxNone` lie on the same spot, so just one of them may be visible. The level row
 * keeps to the columns of `grownAttribute`: the old value ends at 370 + 90 = 460, as in the list
 * at 238 + 104 + 118, and the arrows share 238 + 234 = 472.
 */
export const HeroUpGradeUI = popup('进阶', { width: 690, height: 590 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 44, y: TOP, width: 160, height: HIGH }),
  box({ var: 'boxSkill', x: 44, y: TOP, width: 160, height: HIGH, runtime: 'play/skill/SkillCell2' }, [
    words('解锁技能', { y: 40, width: 160, align: 'center', fontSize: 28, color: ink.accent }),
    box({ name: 'boxCtn', x: 26, y: 98, width: 108, height: 110 }),
    words('', { name: 'labName', y: 228, width: 160, align: 'center', fontSize: 26, color: ink.dark }),
  ]),
  box({ var: 'boxNone', x: 44, y: TOP, width: 160, height: HIGH }, [
    image({ skin: 'common/none.png', x: 6, y: 60, width: 148, height: 131 }),
    words('本阶\n无新技能', { y: 202, width: 160, align: 'center', leading: 6 }),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 216, y: TOP, width: 430, height: HIGH }),
  words('等级上限:', { x: 238, y: TOP + 20, fontSize: 26, color: ink.accent }),
  words('', { var: 'labCurLv', x: 370, y: TOP + 20, width: 90, fontSize: 26, align: 'right', color: ink.dark }),
  image({ skin: 'img/baseUI/arrow_3.png', x: 472, y: TOP + 22, width: 42, height: 27 }),
  words('', { var: 'labNextLv', x: 526, y: TOP + 20, fontSize: 26, color: ink.enough }),
  list({ var: 'listAttr', x: 238, y: TOP + 76, spaceY: 18 }, grownAttribute(ink.dark, ink.enough)),
  cost({ var: 'boxCostM0', x: 104, y: 408 }, 'labCostM0'),
  cost({ var: 'boxCostItem', x: 356, y: 408 }, 'labCostItem'),
  goldButton('进阶', { var: 'btnUp', x: 345, y: 506 }),
  closeButton(),
])
