/*
 * Opens the adventure's screens one by one, each ready to be looked at. Most just open; the profit
 * gets made-up numbers, so that nothing has to be earned first.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { ItemCount } from '../../protocol'
import { Managers } from '../Managers'
import { AdvDropMan } from './AdvDropMan'
import { AdvHangUpMan } from './AdvHangUpMan'
import { AdvLoadingMan } from './AdvLoadingMan'
import { AdvProfitMan } from './AdvProfitMan'
import { AdvQuickMan } from './AdvQuickMan'

/** Without what covers its first opening. */
export const Adventure = () => {
  Managers.adventureMan.openUI()
  // The first opening of the adventure brings up the loading screen, which would hide it.
  AdvLoadingMan.getIns().closeUI()
}
export const AdvDrop = () => AdvDropMan.getIns().openUI()
export const AdvHangUp = () => AdvHangUpMan.getIns().openUI()
export const AdvQuick = () => AdvQuickMan.getIns().openUI()
export const AdvProfit = () => {
  const items = ItemUtil.splitStr2Arr('0:3:1200#0:4:7920#0:0:26400#0:2:120#2:1001:2#3:100001:10#3:100021:2') as ItemCount[]
  // The same shape that the server's answer to a payout has.
  AdvProfitMan.getIns().show({ level: 12, exp: 320, times: 125, reward: { items } })
}
