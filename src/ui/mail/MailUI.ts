/*
 * Lays out the mailbox: a list of letters that stretches with the page, a note for when it is
 * empty, and two buttons for all letters at once.
 */
import { box, image, list } from '../../engine'
import { blueButton, emptyNote, goldButton, ink, page, pageTitle, words } from '../pieces'

/**
 * `imgRead` and `imgUnread` share one place, so each cell should show just one of them.
 */
const letter = box({ width: 680, height: 150, runtime: 'play/mail/MailCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 680, height: 150 }),
  image({ name: 'imgRead', skin: 'img/mail/mail_1.png', x: 24, y: 23 }),
  image({ name: 'imgUnread', skin: 'img/mail/mail_3.png', x: 24, y: 23 }),
  words('', { name: 'labTitle', x: 152, y: 12, width: 410, height: 76, valign: 'middle', wordWrap: true, fontSize: 28, color: ink.dark }),
  words('', { name: 'labTime', x: 152, y: 88 }),
  words('未读', { name: 'labState', x: 580, y: 60, fontSize: 28, color: '#db1b0d' }),
  image({ name: 'imgBg', skin: 'img/mail/mail_2.png' }),
])

/**
 * The list ends 260 above the bottom, and the buttons are placed at 166, so it stays clear of them
 * on a stage of any height.
 */
export const MailUI = page([
  image({ skin: 'img/baseUI/paper_6.png', x: 6, width: 738, top: 104, bottom: 138 }),
  pageTitle('邮件', 375),
  list({ var: 'listMail', x: 35, width: 680, top: 190, bottom: 260, repeatX: 1, spaceY: 10, vScrollBarSkin: ' ' }, letter),
  emptyNote('还没有邮件'),
  blueButton('删除已读', { var: 'btnDelRead', x: 230, bottom: 166 }),
  goldButton('一键领取', { var: 'btnGetAll', x: 520, bottom: 166 }),
])
