/*
 * Lays out page 1, where one kind of fragment is picked from a list and an amount of it is set
 * below. The list stretches with the view, while the amount and the button are tied to the bottom
 * edge.
 */
import { box, image, list, script, textInput } from '../../engine'
import { blueButton, camps, emptyNoteOf, ink, outlined, pictureButton, redButton, words } from '../pieces'
import { cauldron, sacrificePage } from './pieces'

/**
 * Typing gives at most six digits, so 999999 is the highest amount, but an empty field and leading
 * zeros remain possible. The x of minus and plus lie 140 to each side of 286, the middle of the
 * number's ground (186 + 200 / 2). In a cell selectBox follows boxCtn, so its mask covers the
 * icon. Four cells of 150 fill the list's 600 exactly, which leaves no room for a spaceX.
 */
export const fragPage = sacrificePage(1, [
  cauldron,
  camps('list1Camp', 628, 268),
  image({ skin: 'img/baseUI/bg5.png', x: 2, width: 624, top: 364, bottom: 212 }, [emptyNoteOf('noFragBox', '还没有英雄碎片')]),
  list(
    { var: 'list1Frag', x: 14, width: 600, top: 376, bottom: 220, repeatX: 4, selectEnable: true, vScrollBarSkin: ' ' },
    box({ width: 150, height: 160, runtime: 'play/sacrifice/SacrificeFragCell' }, [
      box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
      image({ name: 'selectBox', skin: 'img/baseUI/mask.png', x: 15, alpha: 0.7 }, [image({ skin: 'img/baseUI/gou.png', x: 26, y: 30 })]),
      image({ skin: 'img/baseUI/Progress3bg.png', x: 18, y: 128, width: 114, height: 24 }),
      image({ name: 'progBar', skin: 'img/baseUI/Progress3.png', x: 22, y: 132, width: 106, height: 16, runtime: 'uiScript/ProgBar' }),
      words('', { name: 'labNum', y: 127, width: 150, align: 'center', fontSize: 20, ...outlined }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  words('选择一种碎片后,请再选择数量', { width: 628, bottom: 174, align: 'center' }),
  pictureButton('img/baseUI/strip_2.png', { var: 'btn1Minus', x: 146, bottom: 110 }),
  image({ skin: 'img/baseUI/di_num.png', x: 186, bottom: 108, width: 200, height: 52 }),
  textInput({
    var: 'input1Num',
    x: 196,
    bottom: 108,
    width: 180,
    height: 52,
    fontSize: 30,
    color: ink.dark,
    align: 'center',
    restrict: '0-9',
    maxChars: 6,
  }),
  pictureButton('img/baseUI/strip_1.png', { var: 'btn1Plus', x: 426, bottom: 110 }),
  blueButton('最大', { var: 'btn1Max', x: 516, bottom: 104, width: 104, height: 60, labelSize: 26 }),
  redButton('碎片献祭', { var: 'btn1Sacrifice', x: 314, bottom: 10, width: 220 }),
])
