/*
 * Lays out the popup that raises a talent, with the present level on the left and the next on the
 * right. `level` builds both cards; the parts inside have a `name`, the same in each, and only the
 * card itself has a `var`.
 */
import { box, html, image, panel } from '../../engine'
import { blueButton, closeButton, costs, goldButton, ink, popup, words } from '../pieces'
import { growArrow } from './pieces'

/** A level of the talent. */
const level = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, width: 270, height: 330, runtime: 'play/skill/SkillCell2' }, [
    image({ skin: 'img/baseUI/bg3.png', width: 270, height: 330 }),
    box({ name: 'boxCtn', x: 80, y: 24, width: 110, height: 112 }),
    words('', { name: 'labName', y: 150, width: 270, align: 'center', fontSize: 28, color: ink.dark }),
    panel({ name: 'panelDesc', x: 24, y: 198, width: 222, height: 110, vScrollBarSkin: ' ' }, [
      html({ name: 'labDesc', width: 222, fontSize: 24, leading: 8, align: 'center' }),
    ]),
  ])

/**
 * `boxUp` holds the arrow, the next level and the cost, so hiding it leaves the present level
 * alone. `labMax` at 446 would then stand where the cost was, whose caption is at 86 + 346 = 432.
 */
export const TalentUpUI = popup('技能升级', { width: 688, height: 660 }, [
  box({ y: 86, width: 688, height: 330 }, [level('boxCur', 40)]),
  box({ var: 'boxUp', y: 86, width: 688, height: 420 }, [
    growArrow(323, 146),
    level('boxNext', 378),
    words('升级消耗', { y: 346, width: 688, align: 'center', fontSize: 26, color: ink.accent }),
    costs('listCost', { x: 34, y: 386, width: 620 }),
  ]),
  words('该技能已满级', { var: 'labMax', y: 446, width: 688, align: 'center', fontSize: 28, color: ink.accent }),
  blueButton('遗忘技能', { var: 'btnForget', x: 214, y: 574 }),
  goldButton('升级', { var: 'btnUp', x: 474, y: 574 }),
  closeButton(),
])
