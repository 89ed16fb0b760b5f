/*
 * Lays out a single letter: its head, a scrolling text, a box for the rewards, and the buttons.
 */
import { box, html, image, panel } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, rewards, words } from '../pieces'

/**
 * `btnDel` and `btnGet` share one place, the middle of the 690, so only one may be visible at a
 * time. The ground, caption and list of the rewards sit in `boxRwd`, so a letter without any can
 * hide them together.
 */
export const MailDetailUI = popup('邮件', { width: 690, height: 776 }, [
  image({ skin: 'img/mail/mail_1.png', x: 45, y: 90 }),
  words('', { var: 'labTitle', x: 170, y: 100, width: 470, fontSize: 32, color: ink.dark }),
  words('', { var: 'labTime', x: 170, y: 150 }),
  panel({ var: 'panelContent', x: 45, y: 212, width: 600, height: 230, vScrollBarSkin: ' ' }, [
    html({ var: 'htmlContent', width: 600, fontSize: 26, leading: 10 }),
  ]),
  box({ var: 'boxRwd', x: 45, y: 452, width: 600, height: 190 }, [
    image({ skin: 'img/baseUI/bg5.png', width: 600, height: 190 }),
    words('领取奖励', { var: 'labGot', y: 10, width: 600, align: 'center', color: ink.accent }),
    rewards('listRwd', { x: 10, y: 54, width: 580, spaceX: -19 }),
  ]),
  blueButton('删除', { var: 'btnDel', x: 345, y: 692 }),
  goldButton('领取', { var: 'btnGet', x: 345, y: 692 }),
  closeButton(),
])
