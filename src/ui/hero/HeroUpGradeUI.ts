import { box, image, list } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../frames'
import { cost, grownAttribute } from './pieces'

export const HeroUpGradeUI = popup('进阶', { width: 690, height: 590 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 44, y: 92, width: 160, height: 318 }),
  box({ var: 'boxSkill', x: 44, y: 92, width: 160, height: 318, runtime: 'play/skill/SkillCell2' }, [
    words('解锁技能', { y: 40, width: 160, align: 'center', fontSize: 28, color: ink.accent }),
    box({ name: 'boxCtn', x: 26, y: 98, width: 108, height: 110 }),
    words('', { name: 'labName', y: 228, width: 160, align: 'center', fontSize: 26, color: ink.dark }),
  ]),
  image({ var: 'boxNone', skin: 'common/none.png', x: 44, y: 176, width: 160, height: 150 }),
  image({ skin: 'img/baseUI/bg5.png', x: 216, y: 92, width: 430, height: 318 }),
  words('等级上限:', { x: 238, y: 112, fontSize: 26, color: ink.accent }),
  words('', { var: 'labCurLv', x: 370, y: 112, width: 90, fontSize: 26, align: 'right', color: ink.dark }),
  image({ skin: 'img/baseUI/arrow_3.png', x: 472, y: 114, width: 42, height: 27 }),
  words('', { var: 'labNextLv', x: 526, y: 112, fontSize: 26, color: '#398f00' }),
  list({ var: 'listAttr', x: 238, y: 168, spaceY: 18 }, grownAttribute(ink.dark, '#398f00')),
  cost({ var: 'boxCostM0', x: 104, y: 428 }, 'labCostM0'),
  cost({ var: 'boxCostItem', x: 356, y: 428 }, 'labCostItem'),
  goldButton('进阶', { var: 'btnUp', x: 345, y: 512 }),
  closeButton(),
])
