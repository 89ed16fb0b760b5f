import { image, view } from '../../engine'
import { bannerPopup, questPage, quest, sevenDays, timeLeft } from '../pieces'
import { eventPage } from './bare'

export const ComSerRepayUI = eventPage('img/hefuhuodong/repay.jpg')
export const ComSerTargetUI = eventPage('img/hefuhuodong/target.jpg')
export const ComSerTaskUI = questPage(
  'img/hefuhuodong/task.jpg',
  quest({ width: 710, height: 141, runtime: 'play/combinedSer/comSerTask/ComSerTaskCell' }),
  { time: true },
)
export const ComSerSignUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ var: 'imgBg', skin: 'img/hefuhuodong/sign.jpg' }),
  timeLeft('labTime', '活动时间：', { x: 24, y: 250 }),
  sevenDays(310),
])
export const HefugiftUI = bannerPopup('icon/headMerge.jpg', 640, [])
