/*
 * Lays out the popup for reporting a player: one reason out of six, a free note, and a list of
 * chat lines to tick as evidence, with one button to send it. The radio buttons are produced from
 * the `reasons` array, so that part follows the array.
 */
import { box, checkBox, html, image, label, list, radio, radioGroup, textInput } from '../../engine'
import { closeButton, emptyNote, goldButton, ink, pictureButton, popup, words } from '../pieces'

/**
 * The order matters: a caption's position becomes the number in its radio's name, `item0` to
 * `item5`, and its place in the grid. Reordering changes what a chosen index means.
 */
const reasons = ['昵称不雅', '骚扰谩骂', '广告刷屏', '色情暴力', '反动证据', '其他原因']

/**
 * Radios run three to a line: for i = 4, x is (4 % 3) * 196 = 196 and y is floor(4 / 3) * 56 + 1 =
 * 57. The group's height of 110 suits two lines, so a seventh reason would need more room. Further
 * down, five cells of 56 fill the 280 of `listSaid` exactly.
 */
export const FriendReportUI = popup('举报', { width: 690, height: 988 }, [
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 626, y: 116 }),
  words('被举报玩家:', { x: 50, y: 100, fontSize: 26 }),
  label({ var: 'palyerNameLab', x: 198, y: 100, fontSize: 26, color: ink.dark }),
  words('举报原因:', { x: 50, y: 150, fontSize: 26 }),
  radioGroup(
    { var: 'resonRadioGroup', x: 60, y: 194, width: 580, height: 110, selectedIndex: 0 },
    reasons.map((caption, i) =>
      radio({
        name: `item${i}`,
        skin: 'img/baseUI/radio1.png',
        x: (i % 3) * 196,
        y: Math.floor(i / 3) * 56 + 1,
        label: caption,
        labelSize: 26,
        labelColors: ink.body,
      }),
    ),
  ),
  words('附加说明:', { x: 50, y: 316, fontSize: 26 }),
  image({ skin: 'img/baseUI/bg3.png', x: 44, y: 352, width: 602, height: 142 }),
  textInput({
    var: 'inputText',
    x: 62,
    y: 362,
    width: 566,
    height: 118,
    prompt: '点击输入原因，最多100字',
    maxChars: 100,
    multiline: true,
    wordWrap: true,
    valign: 'top',
    fontSize: 24,
    color: ink.dark,
  }),
  words('举报证据:', { x: 50, y: 504, fontSize: 26 }),
  words('勾选发言记录作为证据:', { x: 170, y: 506, fontSize: 22, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 544, width: 610, height: 300 }),
  list(
    { var: 'listSaid', x: 50, y: 554, width: 590, height: 280, repeatX: 1, vScrollBarSkin: ' ' },
    box({ width: 590, height: 56, runtime: 'play/friend/SaidCell' }, [
      checkBox({ name: 'check', skin: 'img/baseUI/radio1.png', x: 8, y: 8 }),
      html({ name: 'htmlSaid', x: 64, y: 14, width: 516, fontSize: 22 }),
    ]),
  ),
  emptyNote('没有发言记录', { x: 115, y: 552 }),
  goldButton('提交', { var: 'btnSend', x: 345, y: 904 }),
  closeButton(),
])
