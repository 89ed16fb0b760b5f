/*
 * Lays out a small panel for one task: a prize slot at the left, the task's text at the right and,
 * under the text, a progress bar and a claim button. The bar and the button take the same ground,
 * so whatever fills the view has to show one and hide the other.
 */
import { box, image, label, script, view } from '../../engine'
import { ink, redDot } from '../pieces'

/**
 * Both progBarBox (y 74 to 94) and imgGet (y 66 to 108) span x 92 to 233, and neither starts
 * hidden. The fill is 135 wide at x 3, which leaves a rim of 3 on both sides of the 141 wide
 * track.
 */
export const MainTaskUI = view({ width: 277, height: 120 }, [
  image({ var: 'back', skin: 'img/mainCity/main_di.png', y: 24 }),
  box({ var: 'prizeGrid', x: 10, y: 33, width: 72, height: 72 }),
  image({ var: 'prizeTag', skin: 'img/mainCity/tab.png', x: 4, y: 10 }),
  label({
    var: 'taskTip',
    text: '通关冒险第12章第8关',
    x: 92,
    y: 29,
    width: 176,
    height: 46,
    fontSize: 20,
    leading: -4,
    valign: 'middle',
    color: ink.dark,
    wordWrap: true,
  }),
  box({ var: 'progBarBox', x: 92, y: 74, width: 141, height: 20, runtime: 'play/common/ProgBarBox' }, [
    image({ skin: 'img/mainCity/line_di.png' }),
    image({ name: 'pro', skin: 'img/mainCity/line.png', x: 3, y: 3, width: 135, runtime: 'uiScript/ProgBar' }),
    label({
      name: 'lab',
      text: '1/3',
      width: 141,
      height: 20,
      align: 'center',
      valign: 'middle',
      fontSize: 18,
      color: ink.light,
      stroke: 3,
      strokeColor: '#2a1a17',
    }),
  ]),
  image({ var: 'imgGet', skin: 'img/baseUI/btn1.png', x: 92, y: 66, width: 141, height: 42 }, [
    label({ text: '领取', width: 141, height: 38, align: 'center', valign: 'middle', fontSize: 24, color: ink.gold }),
  ]),
  redDot('dotPrize', { right: 0, top: 12 }),
  script('uiScript/ScaleClick'),
])
