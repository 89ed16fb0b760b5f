/*
 * Lays out the window for choosing heroes as material: a count, a scrolling grid of choices, and
 * buttons to fill in at once or confirm.
 */
import { image, list } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, words } from '../pieces'
import { choice } from './pieces'

/**
 * Five columns with four gaps of 6 in a width of 628 leave at most 120 whole pixels for a cell.
 * '0/3' is just the starting text of labNum and sets no limit by itself.
 */
export const HeroMaterialUI = popup('选择材料', { width: 690, height: 660 }, [
  words('已选择:', { x: 36, y: 72, fontSize: 26, color: ink.accent }),
  words('0/3', { var: 'labNum', x: 132, y: 72, fontSize: 26, color: ink.dark }),
  words('(100%返还材料英雄升级、进阶消耗的金币、经验和进阶石)', { var: 'labReturn', y: 504, width: 690, align: 'center', fontSize: 20 }),
  image({ skin: 'img/baseUI/bg5.png', x: 22, y: 112, width: 646, height: 384 }),
  list(
    {
      var: 'listCell',
      x: 33,
      y: 118,
      width: 628,
      height: 372,
      repeatX: 5,
      spaceX: 6,
      spaceY: 6,
      vScrollBarSkin: ' ',
      elasticEnabled: true,
      runtime: 'uiScript/FieldList',
    },
    choice('play/hero/HeroMaterialCell'),
  ),
  blueButton('一键放入', { var: 'btnOneKey', x: 218, y: 574 }),
  goldButton('选择', { var: 'btnSelect', x: 472, y: 574 }),
  closeButton(),
])
