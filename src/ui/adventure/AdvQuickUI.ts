/*
 * Offers a quick fight for a fixed stretch of idle gains and shows this stage's drops, the tries
 * left and the price. The hint and button for activating the privilege stand above the drops, and
 * the button that starts the fight stands at the bottom.
 */
import { box, image, list } from '../../engine'
import { blueButton, closeButton, contestWay, goldButton, icon, ink, pictureButton, popup, words } from '../pieces'

/**
 * The 120 minutes, 3 free and 11 bought tries are plain text, so a change of those limits must be
 * made here too. freeLab and moneyBox share one strip near y 590 and neither starts hidden, so one
 * must be hidden for the other. Four icons of 120 and three gaps of 20 fill the list's 540.
 */
export const AdvQuickUI = popup('快速作战', { width: 680, height: 760 }, [
  words('快速作战可获得120分钟挂机收益', { y: 96, width: 680, align: 'center', fontSize: 28, color: ink.dark }),
  words('激活快速作战特权:每天免费3次,额外购买11次', { y: 142, width: 680, align: 'center', fontSize: 24 }),
  words('(特权未激活)', { var: 'activeTip', x: 120, y: 196, color: ink.accent }),
  blueButton('前往激活', { var: 'btnActive', x: 450, y: 210, width: 176, height: 66, labelSize: 28 }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 262, width: 620, height: 280 }),
  words('本关怪物掉落:', { x: 54, y: 280, fontSize: 26, color: ink.accent }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 606, y: 298 }),
  list({ var: 'prizeList', x: 70, y: 336, width: 540, height: 190, repeatX: 4, spaceX: 20, vScrollBarSkin: ' ' }, icon(120)),
  contestWay('btnActQuick', 1012, { x: 596, y: 640 }),
  box({ var: 'freeTimesBox', x: 240, y: 554, width: 200, height: 36 }, [
    words('今日剩余:', {}),
    words('', { var: 'timesLab', x: 112, width: 48, align: 'center', color: ink.dark }),
    words('次', { x: 162 }),
  ]),
  words('本次免费', { var: 'freeLab', y: 594, width: 680, align: 'center', color: ink.enough }),
  box({ var: 'moneyBox', x: 290, y: 590, width: 110, height: 40, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'moneyType', width: 40, height: 40 }),
    words('', { name: 'moneyValue', x: 46, height: 40, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
  goldButton('快速作战', { var: 'btnQuick', x: 340, y: 674, width: 230 }),
  closeButton(),
])
