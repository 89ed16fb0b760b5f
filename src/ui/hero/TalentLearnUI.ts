/*
 * Lays out the popup in which a hero learns a talent: the picked talent with its description on
 * top, the grid to pick from in the middle, the cost and the button below. The description sits in
 * a panel of fixed height, so a long text scrolls instead of running into the grid.
 */
import { box, html, image, list, panel, script } from '../../engine'
import { closeButton, costs, goldButton, ink, popup, words } from '../pieces'

/**
 * Four cells of 153 fill the 612 exactly. In a cell `selectBox` comes before `boxCtn` and is 10
 * wider on either side, so it shows as a rim around the icon and does not cover it.
 */
export const TalentLearnUI = popup('天赋领悟', { width: 680, height: 810 }, [
  image({ skin: 'img/baseUI/bg3.png', x: 28, y: 80, width: 624, height: 160 }),
  box({ var: 'boxCtn', x: 52, y: 104, width: 110, height: 112 }),
  words('', { var: 'labName', x: 190, y: 98, fontSize: 30, color: ink.dark }),
  panel({ var: 'lanPanel', x: 190, y: 146, width: 440, height: 76, vScrollBarSkin: ' ' }, [
    html({ var: 'labDesc', width: 440, fontSize: 24, leading: 8 }),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 254, width: 624, height: 364 }),
  list(
    { var: 'listSkill', x: 34, y: 262, width: 612, height: 348, repeatX: 4, vScrollBarSkin: ' ' },
    box({ width: 153, height: 145, runtime: 'play/hero/talent/TalentCell' }, [
      image({ name: 'selectBox', skin: 'img/baseUI/mask_integral.png', x: 22, width: 110, height: 110 }),
      box({ name: 'boxCtn', x: 32, y: 10, width: 90, height: 92 }),
      image({ name: 'imgState', skin: 'img/baseUI/dian0.png', x: 108, y: 4 }),
      words('', { name: 'labName', y: 112, width: 153, align: 'center', fontSize: 22 }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  words('消耗:', { x: 60, y: 640, fontSize: 26, color: ink.accent }),
  costs('listCost', { x: 140, y: 630, width: 400 }),
  goldButton('领悟', { var: 'btnLearn', x: 340, y: 722, width: 220 }),
  closeButton(),
])
