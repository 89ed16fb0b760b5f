/*
 * Lays out a test screen for fights: a stage at the back, a menu over it with a choice of side, a
 * filter and a list of commands, and a bar on top to start and stop. The bar is no child of the
 * menu, so it can stay when boxList is hidden.
 */
import { box, image, label, list, radio, radioGroup, textInput, view } from '../../engine'
import { blueButton, goldButton, ink, redButton, title } from '../pieces'

/**
 * Shared by the two side labels, which stand beside the radios as separate nodes.
 */
const sideName = { y: 36, width: 230, height: 44, valign: 'middle', fontSize: 26, color: ink.dark } as const

/**
 * Each radio has a name that numbers it within the group, from item0, and a var that makes it a
 * field. The left side is chosen at first. The input spans 46 to 466, inside its paper from 30 to
 * 480. The command button is placed by its middle, so 300, 35 fills the 600 by 70 cell, and its
 * caption is only a first text for the cell to replace.
 */
export const BattleTestUI = view({ width: 750, height: 1334, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/battle_bg1.jpg', centerX: 0, centerY: 0 }),
  box({ var: 'boxPlatform', width: 750, height: 1334 }),
  box({ var: 'boxList', x: 45, y: 250, width: 660, height: 860 }, [
    image({ skin: 'img/baseUI/paper_5.png', width: 660, height: 860 }),
    radioGroup({ var: 'radioSide', x: 40, y: 36, selectedIndex: 0, space: 260 }, [
      radio({ var: 'radioA', name: 'item0', skin: 'img/baseUI/radio1.png' }),
      radio({ var: 'radioB', name: 'item1', skin: 'img/baseUI/radio1.png' }),
    ]),
    label({ ...sideName, var: 'labNameA', text: '左边阵容', x: 94 }),
    label({ ...sideName, var: 'labNameB', text: '右边阵容', x: 398 }),
    image({ skin: 'img/baseUI/bg3.png', x: 30, y: 96, width: 450, height: 56 }),
    textInput({
      var: 'inputFilter',
      prompt: '输入过滤值，可以是文本，可以是编号',
      x: 46,
      y: 96,
      width: 420,
      height: 56,
      fontSize: 22,
      color: ink.dark,
    }),
    blueButton('过滤', { var: 'btnFilter', x: 560, y: 124, width: 140, height: 60, labelSize: 26 }),
    list(
      {
        var: 'listMenu',
        x: 30,
        y: 170,
        width: 600,
        height: 660,
        repeatX: 1,
        spaceY: 8,
        vScrollBarSkin: ' ',
        elasticEnabled: true,
        selectEnable: true,
      },
      box({ width: 600, height: 70, runtime: 'play/battleTest/BattleTestCell' }, [
        blueButton('制造物品', { name: 'btnCmd', x: 300, y: 35, width: 600, height: 66, labelSize: 26 }),
      ]),
    ),
  ]),
  box({ var: 'boxHide', y: 130, width: 645, height: 90 }, [
    title('战斗实验室', { x: 24, width: 260, height: 90, fontSize: 44 }),
    goldButton('开战', { var: 'btnFight', x: 385, y: 45, width: 160, height: 70 }),
    redButton('结束', { var: 'btnStop', x: 560, y: 45, width: 160, height: 70 }),
  ]),
])
