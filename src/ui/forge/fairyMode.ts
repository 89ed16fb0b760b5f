import { box, image, list, script } from '../../engine'
import { goldButton, needBar, outlined, pictureButton, words } from '../pieces'
import { CHOICE, mode } from './pieces'

/** A fairy out of its fragments. */
export const fairyMode = mode(
  'xqBox',
  [
    pictureButton('img/baseUI/Q_mark.png', { var: 'xqBtnTip', x: 690, y: 70 }),
    pictureButton('img/baseUI/tab_record.png', { var: 'xqBtnRecord', x: 690, y: 160 }),
    image({ skin: 'common/bg_ViFa2.png', x: 375, y: 126, anchorX: 0.5, anchorY: 0.5, scaleX: 0.6, scaleY: 0.6 }, [
      script('uiScript/Revolve'),
    ]),
    box({ var: 'xqTarGrid', x: 305, y: 56, width: 140, height: 140 }),
    list(
      { var: 'xqCostList', x: 125, y: 222, width: 500, height: 150, repeatY: 1, spaceX: 16, runtime: 'uiScript/CenterList' },
      box({ width: 110, height: 150, runtime: 'play/forge/ForgeFairyCostCell' }, [
        box({ name: 'boxCtn', x: 3, width: 104, height: 104 }),
        image({ skin: 'img/baseUI/bg_time1.png', y: 110, width: 110, height: 36 }),
        words('', { ...outlined, name: 'labCost', y: 110, width: 110, height: 36, align: 'center', valign: 'middle' }),
      ]),
    ),
    box({ var: 'xqMoneyBox', x: 245, y: 390, width: 260, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
      image({ skin: 'img/baseUI/bg_time1.png', width: 260, height: 44 }),
      box({ name: 'moneyType', x: 14, width: 44, height: 44 }),
      words('', { ...outlined, name: 'moneyValue', x: 64, height: 44, valign: 'middle' }),
    ]),
    goldButton('合成', { var: 'xqBtnForge', x: 375, y: 490 }),
  ],
  [
    list(
      { ...CHOICE, var: 'xqForgeList', top: 30 },
      box({ width: 138, height: 172, runtime: 'play/forge/ForgeFairyCell' }, [
        script('uiScript/ScaleClick'),
        box({ name: 'boxCtn', x: 9, y: 8, width: 120, height: 120 }),
        image({ name: 'selectBox', skin: 'img/grid/chosen.png', x: 3, y: 2 }),
        image({ name: 'dot', skin: 'img/baseUI/dian0.png', x: 112, y: -2 }),
        needBar(124, { name: 'numPro', x: 7, y: 134 }),
      ]),
    ),
  ],
)
