/*
 * Shows the line-up pieces in one popup: a cell template is handed to lineUp, whose nodes are
 * spread in beside the tabs and buttons.
 */
import { box, image, tab } from '../../engine'
import { closeButton, goldButton, lineUp, lineUpAction, popup, wordTab } from '../frames'

/**
 * The imgMask has the same place and size as boxCtn and starts invisible, so a cell looks free
 * until it is switched on.
 */
export const LineUpPiecesUI = popup('布阵', { width: 750, height: 1130 }, [
  ...lineUp(
    box({ width: 132, height: 132, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 6, y: 6, width: 120, height: 120 }),
      image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 6, y: 6, width: 120, height: 120, visible: false }),
    ]),
  ),
  tab({ var: 'tabMain', x: 48, y: 508, space: 8, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '主线剧情'),
    wordTab(1, '演武防守'),
    wordTab(2, '三界争霸'),
    wordTab(3, '天梯赛防守'),
  ]),
  goldButton('保存布阵', { var: 'btnSave', ...lineUpAction }),
  closeButton({ right: 4, top: -16 }),
])
