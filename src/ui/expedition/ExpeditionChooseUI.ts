/*
 * Builds the popup in which the difficulty of an expedition round is chosen. Three columns come
 * from one builder, each with its picture, opening rule, rewards and button, and the line below
 * warns that the choice holds for the round.
 */
import { box, image, label, list } from '../../engine'
import { goldButton, ink, popup, words } from '../pieces'

/** A difficulty with all that its levels pay, and what it asks for while it is closed. */
const difficulty = <const N extends 1 | 2 | 3>(n: N, rule: string) =>
  box({ var: `box${n}`, x: 28 + (n - 1) * 216, y: 76, width: 204, height: 590, mouseEnabled: true }, [
    image({ skin: `img/Expedition/tab_${n}.jpg` }),
    words(rule, { y: 306, width: 204, align: 'center', fontSize: 20 }),
    list(
      { name: 'listRwd', x: 7, y: 338, width: 190, height: 190, repeatX: 2, spaceX: 6, spaceY: 6, vScrollBarSkin: ' ' },
      box({ width: 92, height: 92, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: 92, height: 92 })]),
    ),
    box({ name: 'boxCP', y: 540, width: 204, height: 48, visible: false }, [
      image({ skin: 'img/baseUI/Icon_7.png', width: 204, height: 42 }),
      label({ name: 'labCP', x: 118, height: 42, valign: 'middle', fontSize: 24, font: 'cp_num', runtime: 'uiScript/BMLabel' }),
    ]),
    goldButton('选择', { name: 'btnChose', x: 102, y: 566, width: 160, height: 68, labelSize: 28 }),
  ])

/**
 * The columns start at 28, 244 and 460, 12 apart. In each, boxCP and the button share the lower
 * end, so boxCP starts hidden and only one of them should show. The first column passes an empty
 * rule.
 */
export const ExpeditionChooseUI = popup('难度选择', { width: 690, height: 764 }, [
  difficulty(1, ''),
  difficulty(2, '通关普通模式后开启'),
  difficulty(3, '通关困难模式后开启'),
  words('选择难度后,本轮无法更改难度', { y: 686, width: 690, align: 'center', color: ink.accent }),
])
