/*
 * Lays out the window in which a hero is reborn: the rules on top, what is given back in the
 * middle, and the price with the confirming button at the bottom. The list of returns comes from a
 * piece shared with the sacrifice screens.
 */
import { box, image } from '../../engine'
import { closeButton, goldButton, ink, pictureButton, popup, words } from '../pieces'
import { returnsList } from '../sacrifice/returnsList'

/**
 * labFreeTip spans the line on which boxTimes and moneyBox stand, so it is an alternative to both.
 * timesLab has 40 pixels before the word behind it, room for two digits at size 26. The reset hour
 * and the seven free days are fixed texts; if those rules change, the words must be changed here
 * as well.
 */
export const HeroChongShengUI = popup('英雄重生', { width: 680, height: 812 }, [
  image({ skin: 'common/New_character.png', x: 24, y: 72, width: 187, height: 170 }),
  words('每日英雄重生花费与次数会在00:00重置。', { x: 214, y: 106, width: 440, fontSize: 22 }),
  words('重生每次的花费与今日重生次数挂钩。', { x: 214, y: 146, width: 440, fontSize: 22 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 624, y: 212 }),
  image({ skin: 'img/baseUI/di_title1.png', x: 30, y: 246, width: 620 }),
  words('重生英雄返还:', { x: 56, y: 250, fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 296, width: 620, height: 324 }),
  returnsList('prizeList', { x: 40, y: 304, width: 600, height: 308 }),
  words('开服前7天免费', { var: 'labFreeTip', y: 642, width: 680, align: 'center', fontSize: 26, color: ink.enough }),
  box({ var: 'boxTimes', x: 70, y: 638, width: 280, height: 44 }, [
    words('今日已重生:', { height: 44, valign: 'middle', fontSize: 26 }),
    words('0', { var: 'timesLab', x: 150, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
    words('次', { x: 190, height: 44, valign: 'middle', fontSize: 26 }),
  ]),
  box({ var: 'moneyBox', x: 400, y: 636, width: 200, height: 48, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 10, y: 4, width: 180, height: 40 }),
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 54, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
  goldButton('确定', { var: 'btnSure', x: 340, y: 728 }),
  closeButton(),
])
