/*
 * Shows the player's own domain: the reward being gathered in the middle with the time spent so
 * far, and a sheet at the bottom with name, level, cost and the button to level up. The middle
 * part is a box of fixed height centred on the screen, while the sheet holds to the lower edge, so
 * the space between them changes with the screen.
 */
import { box, image, view } from '../../engine'
import { buttonWords, closeButton, costLine, goldButton, ink, pageTitle, pictureButton, redDot, words } from '../pieces'

/**
 * The order of the three boxes in the middle matters: effect1 is drawn behind the reward and
 * effect2 in front of it. boxHangRwd is scaled to 320, and 215 + 160 = 375 puts its middle on the
 * effects' x. mouseThrough keeps the empty parts of the large box from catching taps.
 */
export const HappySpaceUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg_ta.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0, mouseThrough: true }, [
    image({ skin: 'img/Happyspace/taizi1.png', x: 175, y: 690, width: 400, height: 168 }),
    box({ var: 'effect1', x: 375, y: 640 }),
    box({ var: 'boxHangRwd', x: 215, y: 476, width: 200, height: 200, scaleX: 1.6, scaleY: 1.6 }),
    box({ var: 'effect2', x: 375, y: 640 }),
    image({ skin: 'img/baseUI/bg_time1.png', x: 195, y: 862, width: 360, height: 50 }),
    words('已经寻宝：', { x: 226, y: 862, height: 50, valign: 'middle', fontSize: 28, color: ink.light }),
    words('', { var: 'searchTimeTxt', x: 372, y: 862, width: 160, height: 50, valign: 'middle', fontSize: 30, color: '#a9f07e' }),
  ]),
  pageTitle('洞天福地', 375),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnHelp', x: 56, y: 136 }),
  pictureButton('img/Happyspace/xuanceng.png', { var: 'btnTop', x: 56, y: 226 }),
  pictureButton('img/Happyspace/shouyi.png', { var: 'btnReport', x: 56, y: 326 }),
  box({ width: 750, height: 240, bottom: 24 }, [
    image({ skin: 'img/baseUI/paper_6.png', x: 76, width: 598, height: 240 }),
    words('', { var: 'nameLevelTxt', y: 24, width: 750, align: 'center', fontSize: 32, color: ink.dark }),
    costLine('costBox', { x: 245, y: 80 }, '消耗：'),
    goldButton('', { var: 'levelUpBtn', x: 375, y: 176, width: 220 }, [
      buttonWords('升级', 'levelUpBtnTxt', 220),
      redDot('levelUpDot', { right: -2, top: -4 }),
    ]),
  ]),
  closeButton({ x: 706, y: 136 }),
])
