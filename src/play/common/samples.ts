/** How to open the popups that show something given, by the names of their screens. */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { Managers } from '../Managers'
import { ExplainTipsMan } from './ExplainTipsMan'
import { LevelUpResultMan } from './LevelUpResultMan'
import { MsgBoxMan } from './MsgBoxMan'
import { PreviewRwdTipMan } from './PreviewRwdTipMan'
import { RewardPreviewMan } from './RewardPreviewMan'

/**
 * Opens one popup per function, each filled with made-up content, so that it can be looked at
 * without playing up to it. The functions take no arguments and are named after the screens they
 * open. The reward popups draw on one list, whose entries are type:tid:count, parted by #.
 */
const REWARDS = '0:1:200#0:0:125000#3:100022:5#1:100108:1#2:1020:1#6:34:1'

export const ComRwd = () => Managers.comRwdMan.show(ItemUtil.splitStr2Arr(REWARDS))
export const ExplainTips = () => ExplainTipsMan.showById(126)
export const MsgBox = () => MsgBoxMan.show('是否花费<span style="color:#398f00">100元宝</span>购买一次挑战次数？<br>今日剩余购买次数：3')
export const PreviewAwdWin = () => RewardPreviewMan.getIns().showByStr(REWARDS)
/**
 * The tip is given the shop button of the main city, so that screen's view must exist before the
 * call.
 */
export const PreviewRwdTip = () => PreviewRwdTipMan.getIns().show(ItemUtil.parseItemStr(REWARDS), Managers.mainCityMan.uiView.btnShop)
export const Upgrad = () =>
  LevelUpResultMan.getIns().openUpUi(
    LevelUpResultMan.getShowData('玄武图腾', 12, 13, [
      { type: 1, value: 20654, nextValue: 21480 },
      { type: 3, value: 1865, nextValue: 1932 },
    ]),
  )
