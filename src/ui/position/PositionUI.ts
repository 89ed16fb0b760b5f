/*
 * Lays out the popup that saves line-ups, one tab for each place they are used in. Unlike
 * `beforeFight`, which has one fixed tab, its tabs can be switched through `tabMain`.
 */
import { tab } from '../../engine'
import { closeButton, goldButton, lineUp, lineUpAction, popup, wordTab } from '../pieces'
import { choice } from './pieces'

export const PositionUI = popup('布阵', { width: 750, height: 1130 }, [
  ...lineUp(choice),
  tab({ var: 'tabMain', x: 48, y: 508, space: 8, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '主线剧情'),
    wordTab(1, '演武防守'),
    wordTab(2, '三界争霸'),
    wordTab(3, '天梯赛防守'),
  ]),
  goldButton('保存布阵', { var: 'btnSave', ...lineUpAction }),
  closeButton({ right: 4, top: -16 }),
])
