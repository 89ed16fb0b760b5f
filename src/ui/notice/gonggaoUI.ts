/*
 * Shows a notice whose text is fixed here, so nothing has to fill it; `btnSure` is the one button
 * it adds.
 */
import { goldButton, ink, popup, words } from '../pieces'

const TEXT = '本次测试已经圆满结束，感谢您一路相伴！测试期间的充值，将在正式开服后返还到您的同一账号。期待与您在三界重逢。'

export const gonggaoUI = popup('公告', { width: 680, height: 434 }, [
  words('亲爱的玩家：', { x: 50, y: 92, fontSize: 28, color: ink.dark }),
  words(TEXT, { x: 50, y: 144, width: 580, height: 150, fontSize: 26, leading: 10, wordWrap: true }),
  goldButton('确定', { var: 'btnSure', x: 340, y: 350 }),
])
