/*
 * Makes the popups that ask how many items to use, merge or sell, all from `countPopup`.
 */
import { box } from '../../engine'
import { countPopup, ink, words } from '../pieces'

export const BagITuseUI = countPopup('批量使用', '使用数量:', '使用')
export const BagFragMergeUI = countPopup('合成', '合成数量:', '合成')
/**
 * The extra child makes `room` 50, so the paper grows from 136 to 186 and the popup from 516 to
 * 566. The gain, from 368 to 412, stays on the paper, which ends at 426.
 */
export const PropSellUI = countPopup('出售', '出售数量:', '出售', [
  box({ var: 'boxGain', x: 64, y: 368, width: 400, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
    words('可获得:', { height: 44, valign: 'middle', fontSize: 26 }),
    box({ name: 'moneyType', x: 96, width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 146, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
])
