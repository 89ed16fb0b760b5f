/*
 * Lays out the popup with one player's details: head, name and guild above, the hero line-up in
 * the middle, and the actions at the foot. The parts that change carry a `var` name, and their
 * labels start without text.
 */
import { box, image, label, list } from '../../engine'
import { blueButton, closeButton, goldButton, ink, popup, words } from '../pieces'

/**
 * One cell of `heroList`. The inner box of 110 sits 4 in from the left, so 4 + 110 + 4 gives the
 * width of 118; five such cells take 590 of the list's 610.
 */
const hero = box({ width: 118, height: 124, runtime: 'play/hero/HeroObserveCell' }, [
  box({ name: 'boxCtn', x: 4, y: 4, width: 110, height: 110 }),
])

/**
 * `sexTag0` and `sexTag1` share one spot, and so do `btnChat` and `btnAddFriend`. None of them is
 * hidden here, so one of each pair has to be hidden once the player is known. The report and
 * blacklist buttons start disabled.
 */
export const FriendDataUI = popup('个人信息', { width: 690, height: 724 }, [
  box({ var: 'playerHeadBox', x: 50, y: 96, width: 130, height: 130, mouseEnabled: false }),
  image({ var: 'sexTag0', skin: 'img/friend/sex0.png', x: 204, y: 104 }),
  image({ var: 'sexTag1', skin: 'img/friend/sex1.png', x: 204, y: 104 }),
  label({ var: 'playerName', x: 260, y: 108, fontSize: 32, color: ink.dark }),
  words('仙盟:', { x: 206, y: 176, fontSize: 26 }),
  label({ var: 'gangLab', x: 274, y: 176, fontSize: 26, color: ink.dark }),
  label({ var: 'vipNumLab', x: 540, y: 104, width: 110, height: 44, font: 'person_num', fontSize: 30, runtime: 'uiScript/BMLabel' }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 250, width: 630, height: 240 }),
  words('主线阵容', { x: 54, y: 268, fontSize: 28, color: ink.accent }),
  image({ skin: 'img/baseUI/Icon_7.png', x: 390, y: 262, width: 250 }),
  label({
    var: 'zhanLiLab',
    x: 510,
    y: 264,
    width: 130,
    height: 44,
    valign: 'middle',
    font: 'cp_num',
    fontSize: 28,
    runtime: 'uiScript/BMLabel',
  }),
  list({ var: 'heroList', x: 40, y: 340, width: 610, height: 124, repeatY: 1, runtime: 'uiScript/CenterList' }, hero),
  blueButton('举报', { var: 'btnJuBao', x: 130, y: 546, width: 170, labelSize: 28, disabled: true }),
  blueButton('加黑名单', { var: 'btnAddBlack', x: 345, y: 546, width: 170, labelSize: 28, disabled: true }),
  blueButton('切磋', { var: 'btnFight', x: 560, y: 546, width: 170, labelSize: 28 }),
  goldButton('私聊', { var: 'btnChat', x: 345, y: 642 }),
  goldButton('加为好友', { var: 'btnAddFriend', x: 345, y: 642 }),
  closeButton(),
])
