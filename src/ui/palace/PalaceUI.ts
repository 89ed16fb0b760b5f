/*
 * Lays out the maze screen: a map that scrolls, and over it the title, the time left and five
 * buttons at the foot. The buttons take a column of 150 each, so index 2 stands at 75 + 300 = 375,
 * with the picture btn3.png.
 */
import { box, image, panel, view } from '../../engine'
import { closeButton, goldButton, ink, pictureButton, redDot, timeLeft, title, words } from '../pieces'

/**
 * An empty, hidden holder, as large as one map of `palaceMaps`, 750 by 2050. Keep both sizes
 * equal.
 */
const map = <const N extends 1 | 2 | 3>(n: N, y: number) =>
  box({ var: `mapContent${n}`, y, width: 750, height: 2050, visible: false, mouseThrough: true })

/** At the foot. */
const button = <const V extends string, const D extends string = ''>(name: V, index: number, dot = '' as D) =>
  pictureButton('img/Palace/bg_btn.png', { var: name, x: 75 + index * 150, bottom: 14 }, [
    image({ skin: `img/Palace/btn${index + 1}.png`, x: 5, y: 8 }),
    redDot(dot, { right: 0, top: 0 }),
  ])

/**
 * `ContentBox` sets how far the panel scrolls: the maps end at 499 + 2050 = 2549, within its 2570.
 * `btnNext` and `boxOver` share a spot above the foot and both start hidden, so that neither
 * covers the other.
 */
export const PalaceUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'backImage', skin: 'common/Palace_bg.jpg', runtime: 'uiScript/BgScaleImage' }),
  panel({ var: 'mapGrid', width: 750, top: 0, bottom: 0, vScrollBarSkin: ' ', elasticEnabled: true }, [
    box({ var: 'ContentBox', y: 32, width: 750, height: 2570 }, [map(1, 498), map(2, 499), map(3, 499)]),
  ]),
  image({ skin: 'img/Palace/bottom.png', bottom: 0 }),
  button('btnFuZhao', 0),
  button('btnHero', 1),
  button('btnStar', 2, 'dotStar'),
  button('btnLife', 3),
  button('btnNotepad', 4, 'dotNotepad'),
  goldButton('前往下一层', { var: 'btnNext', x: 375, bottom: 168, width: 260, visible: false }),
  box({ var: 'boxOver', width: 520, height: 44, centerX: 0, bottom: 176, visible: false }, [
    image({ skin: 'img/Palace/bg_word.png' }),
    words('本次历险已完成', { width: 520, height: 44, align: 'center', valign: 'middle', fontSize: 26, color: ink.light }),
  ]),
  image({ skin: 'img/Palace/title1.png', centerX: 0, y: 100 }),
  title('天界迷宫', { var: 'labTitle', centerX: 0, y: 100, width: 380, height: 70, fontSize: 38 }),
  timeLeft('labTime', '重置：', { centerX: 0, y: 180 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 48, y: 148 }),
  closeButton({ x: 706, y: 148 }),
])
