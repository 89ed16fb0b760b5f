/*
 * Opens popups of this folder with one call each; the announcement has more than 60 characters, so
 * `announce` puts it on the screen instead of floating it.
 */
import { Managers } from '../Managers'
import { GonggaoMan } from './GonggaoMan'
import { WeChat1Man } from './WeChat1Man'
import { WeChatMan } from './WeChatMan'

const ANNOUNCEMENT =
  '服务器将于今晚23点进行例行维护，预计持续两小时，期间无法登录游戏。\n\n更新内容：\n1.新增英雄“夜罗”\n2.优化玲珑塔的层数显示\n3.修复若干问题\n\n维护结束后，补偿将通过邮件发放，感谢各位上仙的理解与支持！'

export const Notice = () => Managers.noticeMan.announce(ANNOUNCEMENT)
export const WeChat = () => WeChatMan.getIns().openUI()
export const WeChat1 = () => WeChat1Man.getIns().openUI()
export const gonggao = () => GonggaoMan.getIns().openUI()
