/*
 * Builds the chat window: a paper 672 wide with six channel tabs beside it, a public and a private
 * message area at the same place, and a bar for writing below. Neither area is hidden here, so the
 * code that follows the tab has to show the right one. Both message panels hold a box of height 0,
 * which has to grow with its messages before there is anything to scroll. Children that come later
 * are drawn on top, which puts the unread tip and the link box over the messages.
 */
import { box, button, image, label, list, panel, script, tab, textInput, view } from '../../engine'
import { blueButton, closeButton, emptyNote, goldButton, ink, outlined, scroll, scrollTitle, words } from '../pieces'

/** The paper; the tabs hang beside it. */
const PAPER = 672
/**
 * Left edge and width shared by both message panels: 28 + 616 = 644 leaves 28 free at the right of
 * the paper too. The boxes inside the panels and the list of heads repeat 616 as a plain number
 * and must change with it.
 */
const column = { x: 28, width: 616 } as const

/** How many messages have not been read. */
const badge = <const D extends string, const N extends string>(dot: D, num: N, place: { x: number; y: number }) =>
  image({ var: dot, skin: 'img/baseUI/dian0.png', ...place, width: 34, height: 34, visible: false }, [
    label({ var: num, width: 34, height: 33, align: 'center', valign: 'middle', fontSize: 20, color: ink.light }),
  ])
/**
 * A channel's tab with its unread badge at the upper edge; tabs are 150 apart, so the one with
 * index 4 starts at y 600. The const type parameters keep the two var names as literal types
 * instead of widening them to string.
 */
const channel = <const D extends string, const N extends string>(index: number, dot: D, num: N) =>
  button({ name: `item${index}`, skin: `img/chat/tab${index}.png`, stateNum: 2, y: index * 150 }, [badge(dot, num, { x: 50, y: -4 })])

/**
 * The third tab is chosen at the start. Index 4 breaks the naming: its badge is dotPrivate with
 * dotPrivateNum, so a name put together as 'dotItem' + index finds nothing for it. In the private
 * area the heads take 124, and the messages start at 134 and are 716 high, ending at 850 like the
 * public ones. btnAdd stands for two things: a picture found by name inside each head cell, and
 * the plus button of the bar, reached by var.
 */
export const ChatUI = view({ width: 750, height: 1060, centerX: 0, centerY: 0 }, [
  tab({ var: 'tabType', x: PAPER - 2, y: 60, selectedIndex: 2, runtime: 'uiScript/CheckTab' }, [
    channel(0, 'dotItem0', 'dotItemNum0'),
    channel(1, 'dotItem1', 'dotItemNum1'),
    channel(2, 'dotItem2', 'dotItemNum2'),
    channel(3, 'dotItem3', 'dotItemNum3'),
    channel(4, 'dotPrivate', 'dotPrivateNum'),
    channel(5, 'dotItem5', 'dotItemNum5'),
  ]),
  box({ width: PAPER, height: 1060, mouseEnabled: true }, [...scroll, scrollTitle('聊天')]),
  box({ var: 'publicBox', y: 70, width: PAPER, height: 850 }, [
    panel({ var: 'msgItemsPan', ...column, height: 850, vScrollBarSkin: ' ', elasticEnabled: true }, [
      box({ var: 'msgItemsBox', width: 616, height: 0 }),
    ]),
    emptyNote('还没有人说话'),
  ]),
  box({ var: 'privateBox', y: 70, width: PAPER, height: 850 }, [
    list(
      { var: 'headList', x: 28, width: 616, height: 124, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' },
      box({ width: 112, height: 124, runtime: 'play/chat/ChatPrivateHead' }, [
        image({ skin: 'img/baseUI/bg3.png', width: 112, height: 124 }),
        box({ name: 'head', x: 16, y: 6, width: 80, height: 80, mouseEnabled: false }),
        image({ name: 'btnAdd', skin: 'img/baseUI/strip_1.png', x: 36, y: 34 }),
        words('', { name: 'playerName', y: 94, width: 112, align: 'center', fontSize: 20 }),
        image({ name: 'levelBack', skin: 'img/baseUI/activity_icon.png', x: 70, y: 54, width: 36, height: 38 }, [
          label({ name: 'levelNum', width: 36, height: 34, align: 'center', valign: 'middle', fontSize: 20, color: ink.dark }),
        ]),
        image({ name: 'imgMask', skin: 'img/Sanctuary/mask.png', width: 112, height: 124 }),
        image({ name: 'dotBack', skin: 'img/baseUI/dian0.png', x: 0, y: 0, width: 34, height: 34 }, [
          label({ name: 'dotNum', width: 34, height: 33, align: 'center', valign: 'middle', fontSize: 20, color: ink.light }),
        ]),
        image({ name: 'btnClose', skin: 'img/baseUI/close.png', x: 78, y: 0, width: 34, height: 34 }, [script('uiScript/ClickSound')]),
      ]),
    ),
    panel({ var: 'privateItemsPan', ...column, y: 134, height: 716, vScrollBarSkin: ' ', elasticEnabled: true }, [
      box({ var: 'privateItemsBox', width: 616, height: 0 }),
    ]),
  ]),
  image(
    { var: 'newNumTipBox', skin: 'img/baseUI/tips_1.png', x: 216, y: 866, width: 240, height: 48, visible: false, mouseEnabled: true },
    [
      label({ text: '▼', x: 20, height: 46, valign: 'middle', fontSize: 20, color: '#a9f07e' }),
      label({ ...outlined, var: 'newNumLabel', text: '10条未读消息', x: 48, width: 180, height: 46, valign: 'middle', fontSize: 22 }),
    ],
  ),
  box({ var: 'linkBox', x: 11, y: 612, width: 650, height: 300, mouseThrough: true }),
  box({ var: 'sendBox', x: 20, y: 930, width: 632, height: 76 }, [
    blueButton('+', { var: 'btnAdd', x: 36, y: 38, width: 68, height: 68, labelSize: 44 }),
    image({ skin: 'img/baseUI/bg5.png', x: 80, y: 6, width: 400, height: 64 }),
    textInput({
      var: 'inputText',
      prompt: '请输入信息...',
      maxChars: 80,
      x: 98,
      y: 6,
      width: 366,
      height: 64,
      fontSize: 26,
      color: ink.dark,
    }),
    goldButton('发送', { var: 'btnSend', x: 558, y: 38, width: 146, height: 72 }),
  ]),
  closeButton({ x: PAPER - 8, y: 14 }),
])
