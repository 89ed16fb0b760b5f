/*
 * Lays out the pages and popups for merged servers. Three pages stretch with their parent and put
 * a poster on top; `below` takes the height left under it and centres a block of fixed height
 * there. On a page 1000 high, a poster of 300 leaves 700, so a block of 460 starts at 300 + 120 =
 * 420. If less is left than the block needs, it runs over the poster.
 */
import { box, image, type LayoutNode, list, view } from '../../engine'
import {
  bannerPopup,
  buttonWords,
  closeButton,
  columns,
  dayBoxes,
  goldButton,
  ink,
  needBar,
  popup,
  quest,
  questPage,
  redDot,
  rewards,
  row,
  timeLeft,
  words,
} from '../pieces'

/** What stands in the middle between a page's poster and its foot. */
const below = <const C extends readonly LayoutNode[]>(poster: number, height: number, child: C) =>
  box({ width: 750, top: poster, bottom: 0 }, [box({ width: 750, height, centerY: 0 }, child)] as const)
/**
 * Spread first, so a line can set its own `y`, `color` or `var` after it.
 */
const sentence = { width: 750, align: 'center', fontSize: 28, color: ink.dark } as const

export const ComSerRepayUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ skin: 'img/hefuhuodong/repay.jpg' }),
  timeLeft('labTime', '剩余时间：', { x: 24, y: 250 }),
  below(300, 460, [
    words('单日累计充值6元以上（含6元）', { ...sentence, y: 30 }),
    words('可获得价值元宝2888的超值合服礼包', { ...sentence, y: 76, color: ink.accent }),
    row({ x: 60, y: 140, width: 630, height: 180 }, [rewards('listRwd', { x: 0, y: 30, width: 630 })]),
    goldButton('前往', { var: 'btnGet', x: 375, y: 392, width: 260 }),
  ]),
])
/**
 * The bar ends at 160 + 390 = 550, just before the chest at 574; a longer bar would run under it.
 */
export const ComSerTargetUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ var: 'imgBanner', skin: 'img/hefuhuodong/target.jpg' }),
  timeLeft('labTime', '剩余时间：', { x: 24, y: 350 }),
  below(400, 410, [
    row({ x: 20, y: 20, width: 710, height: 150 }, [
      words('全服积分：', { var: 'nameLab', x: 30, y: 62, fontSize: 26, color: ink.dark }),
      needBar(390, { var: 'progBox', x: 160, y: 62 }),
      image({ var: 'rwdImage', skin: 'img/baseUI/chest_4.png', x: 574, y: 28 }, [redDot('dotPrize', { right: 0, top: 0 })]),
    ]),
    columns([['奖励预览', 315]], { x: 60, y: 204 }),
    rewards('listRwd', { x: 60, y: 266, width: 630 }),
  ]),
])
export const ComSerTargetPrizeUI = popup('活动奖励', { width: 680, height: 725 }, [
  list(
    { var: 'listCell', x: 30, width: 620, top: 76, bottom: 44, spaceY: 3, vScrollBarSkin: ' ', elasticEnabled: true },
    quest({ width: 620, height: 150, runtime: 'play/combinedSer/comSerTarget/ComSerTargetPrizeCell' }),
  ),
  closeButton(),
])
export const ComSerTaskUI = questPage(
  'img/hefuhuodong/task.jpg',
  quest({ width: 710, height: 141, runtime: 'play/combinedSer/comSerTask/ComSerTaskCell' }),
  { time: true },
)
/**
 * The sentence has no `y` and stands at the top of the block, with the day boxes 60 below.
 */
export const ComSerSignUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ var: 'imgBg', skin: 'img/hefuhuodong/sign.jpg' }),
  timeLeft('labTime', '活动时间：', { x: 24, y: 250 }),
  below(300, 450, [words('七日登录即可领取！', { ...sentence, color: ink.accent }), dayBoxes({ y: 60 })]),
])
/**
 * The button has no caption of its own: `btnGetLab` lies on it so that code can change the words,
 * and both need the same width, 260.
 */
export const HefugiftUI = bannerPopup('icon/headMerge.jpg', 640, [
  rewards('listRwd', { x: 60, y: 240, width: 630 }),
  goldButton('', { var: 'btnGet', x: 375, y: 440, width: 260 }, [buttonWords('领取奖励', 'btnGetLab', 260)]),
  words('当前服务器：', { ...sentence, var: 'labName', y: 510 }),
  words('（可在我的空间进行查看）', { y: 552, width: 750, align: 'center', fontSize: 22 }),
])
