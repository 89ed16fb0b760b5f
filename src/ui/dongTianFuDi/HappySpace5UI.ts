/*
 * Shows strongholds on a map that is higher than the screen and scrolls. Each entry of the
 * strongholds table is a pair x, y on the map and becomes an island named by its position, from
 * box1 on. Title, buttons and the sheet with the hunts left stand outside the scrolling panel and
 * keep their place.
 */
import { box, image, panel, script, view } from '../../engine'
import { closeButton, ink, outlined, pageTitle, pictureButton, words } from '../pieces'
import { strongholds } from './strongholds'

/**
 * line is for centred words as wide as an island. state adds the place of the dark plate below it,
 * and three labels use it: rankLab, noOnelabel and searchTxt. They lie on each other and just
 * noOnelabel, the one for an unclaimed place, starts visible, so showing another means hiding it.
 */
const line = { ...outlined, width: 232, align: 'center' } as const,
  state = { ...line, y: 132, height: 30, valign: 'middle', fontSize: 20 } as const

/** A stronghold on its island. */
const stronghold = ([x, y]: (typeof strongholds)[number], i: number) =>
  box({ name: `box${i + 1}`, x, y, width: 232, height: 163 }, [
    words('极寒雪域福地', { ...line, name: 'tipLab', y: -4, fontSize: 22, color: '#ffe27a' }),
    image({ skin: 'img/Happyspace/taizi1.png', x: 16, y: 50 }),
    image({ name: 'fightIcon', skin: 'img/Skybattle/icon.png', x: 70, y: 20 }),
    box({ name: 'iconBox', x: 80, y: 10, width: 72, height: 72 }),
    ...[0, 1, 2].map(n => box({ x: 158 + n * 52, y: 20, width: 50, height: 50 })),
    words('48区 纣王', { ...line, name: 'nameLab', y: 98 }),
    image({ skin: 'img/baseUI/bg_time1.png', x: 36, y: 131, width: 160, height: 32 }),
    words('00：00：00', { ...state, name: 'rankLab', visible: false }),
    words('未占领', { ...state, name: 'noOnelabel', color: '#a9f07e' }),
    words('寻宝中...', { ...state, name: 'searchTxt', color: '#a9f07e', visible: false }),
    script('uiScript/ScaleClick'),
  ])

/**
 * Rows on the sheet are 44 high, which sets the second one at 20 + 44 = 64.
 */
const value = { height: 44, valign: 'middle' } as const

/**
 * The islands are placed on the background picture, so contentBox has the same height, 2199, and
 * both scroll together. effectBox covers the whole screen above the map; with its mouse input off,
 * taps still reach the islands and buttons under it. The sheet comes after it and is drawn over
 * the effects.
 */
export const HappySpace5UI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  panel({ width: 750, top: 0, bottom: 0, vScrollBarSkin: ' ', elasticEnabled: true }, [
    box({ var: 'contentBox', width: 750, height: 2199 }, [
      image({ skin: 'common/hs_bg4.jpg', width: 750, height: 2199, runtime: 'uiScript/AutoImage' }),
      ...strongholds.map(stronghold),
    ]),
  ]),
  pageTitle('我的福地(第1层)', 375),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnHelp', x: 50, y: 236 }),
  pictureButton('img/Happyspace/xuanceng.png', { var: 'btnTop', x: 50, y: 322 }),
  pictureButton('img/Happyspace/shouyi.png', { var: 'btnReport', x: 50, y: 418 }),
  pictureButton('img/Skybattle/sb_btn6.png', { x: 50, y: 514 }),
  box({ var: 'effectBox', width: 750, top: 0, bottom: 0, mouseEnabled: false }),
  box({ x: 76, width: 598, height: 150, bottom: 142 }, [
    image({ skin: 'img/baseUI/paper_6.png', width: 598, height: 150 }),
    words('寻宝次数:', { ...value, x: 34, y: 20 }),
    words('4', { ...value, var: 'leftTimes', x: 146, y: 20, width: 36, fontSize: 30, color: ink.dark }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnBuy', x: 206, y: 42 }),
    words('（45分20秒后次数+1）', { ...value, var: 'addTimeTxt', x: 24, y: 64, width: 250, fontSize: 20 }),
    words('保护时长：', { ...value, x: 290, y: 64 }),
    words('0时-6时', { ...value, var: 'protectTime', x: 406, y: 64, width: 110, color: ink.dark }),
    pictureButton('img/baseUI/strip_1.png', { var: 'protectAdd', x: 548, y: 86 }),
  ]),
  closeButton({ x: 706, y: 148 }),
])
