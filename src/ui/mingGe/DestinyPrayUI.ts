/*
 * Lays out the full-screen page for soul prayer. From top to bottom it has a strip with the latest
 * log, the four prayer levels around a beast, and a paper with money, the souls found and the
 * action buttons. The helpers above the view build pieces that repeat, and the view spreads or
 * places them. The paper is fixed to the bottom edge while the stage above it stretches with the
 * screen.
 */
import { box, html, image, label, list, script, view } from '../../engine'
import { blueButton, closeButton, goldButton, ink, pageTitle, pictureButton, redDot, words } from '../pieces'

/** A level of prayer, by its middle, with the light that turns behind the lit one. */
const level = <const B extends string, const E extends string>(field: B, light: E, i: number, x: number, y: number) => [
  box({ var: light, x, y, mouseEnabled: false, scaleX: 0.55, scaleY: 0.55 }),
  pictureButton(`img/Destiny/pray${i}.png`, { var: field, x, y }),
]
/**
 * Places a button by its middle. The columns at 56 and 694 mirror each other, as 750 - 694 = 56.
 */
const side = <const V extends string>(field: V, picture: string, x: number, y: number) =>
  pictureButton(`img/Destiny/${picture}.png`, { var: field, x, y })

/** An amount with a button for more. */
const money = <const V extends string, const B extends string>(field: V, more: B, x: number, width = 220) => [
  image({ skin: 'img/baseUI/di_num.png', x, y: 22, width, height: 44 }),
  box({ var: field, x: x + 4, y: 22, width: width - 40, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 50, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
  pictureButton('img/baseUI/strip_1.png', { var: more, x: x + width - 18, y: 44 }),
]

/**
 * Six across fit the list: 6 * 108 + 5 * 4 = 668 of 670. Three rows take 3 * 108 + 2 * 6 = 336 of
 * its 340, and further ones scroll.
 */
const find = box({ width: 108, height: 108, runtime: 'play/mingGe/MingGePrayCell' }, [
  image({ name: 'gridBack', skin: 'img/grid/bg_qua0.png', x: 2, y: 2, width: 104, height: 104, alpha: 0.5 }),
  box({ name: 'boxCtn', x: 2, y: 2, width: 104, height: 104 }),
])

/**
 * The stage lies between top 230 and bottom 604, so its height is the screen's less 834: on a
 * screen of 1334 that is exactly the 500 of the box centred in it, and a taller screen adds equal
 * room above and below. Both stage boxes let clicks through where they are empty. In level the
 * light comes before its button, and its mouse is off so that it can't take the button's clicks.
 * imgMove has no place of its own here; it is anchored by its middle, so the point set for it is
 * where the arrow's centre goes. The action buttons are also placed by their middles: btnPray at
 * 290 with width 196 spans 192 to 388, and btnAuto begins at 398. boxEffect shares its point with
 * btnDailyBuy and comes later, so what it holds is drawn over that button.
 */
export const DestinyPrayUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  pageTitle('兽魂祈祷', 375),
  box({ width: 750, height: 40, y: 186 }, [
    image({ skin: 'img/baseUI/bg_time1.png', x: 90, width: 570, height: 38 }),
    html({ var: 'htmlLog', x: 110, y: 6, width: 450, fontSize: 22, color: ink.light }),
    label({
      var: 'linkLog',
      text: '详情',
      x: 580,
      width: 70,
      height: 38,
      valign: 'middle',
      align: 'center',
      fontSize: 24,
      color: '#a9f07e',
    }),
  ]),
  box({ width: 750, top: 230, bottom: 604, mouseThrough: true }, [
    box({ width: 750, height: 500, centerY: 0, mouseThrough: true }, [
      box({ var: 'effectBox', x: 375, y: 240, mouseEnabled: false }, [
        image({ var: 'imgBeast', anchorX: 0.5, anchorY: 0.5, width: 640, height: 504, y: 20 }),
      ]),
      ...level('btnHuang', 'huangEffectBox', 0, 150, 360),
      ...level('btnXuan', 'xuanEffectBox', 1, 180, 130),
      ...level('btnDi', 'diEffectBox', 2, 570, 130),
      ...level('btnTian', 'tianEffectBox', 3, 600, 360),
      image({ var: 'imgUpTag', skin: 'img/Destiny/up.png', x: 636, y: 290, visible: false }),
      image({ var: 'imgMove', skin: 'img/baseUI/Arrow_4.png', anchorX: 0.5, anchorY: 0.5 }, [
        script('uiScript/Movement', { speed: 600, distance: 8 }),
      ]),
    ]),
  ]),
  box({ bottom: 0, width: 750, height: 600, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/paper_6.png', x: -8, width: 766, height: 630 }),
    ...money('moneyBox0', 'btnGetProp', 24),
    words('祈祷优先消耗魂丹', { x: 24, y: 70, width: 220, align: 'center', fontSize: 20 }),
    ...money('moneyBox1', 'btnGetM0', 264, 290),
    list({ var: 'listRwd', x: 40, y: 104, width: 670, height: 340, repeatX: 6, spaceX: 4, spaceY: 6, vScrollBarSkin: ' ' }, find),
    box({ var: 'freeTipBox', x: 200, y: 456, width: 180, height: 34 }, [
      words('本次祈祷免费', { width: 180, align: 'center', color: ink.enough }),
    ]),
    blueButton('出售', { var: 'btnSell', x: 100, y: 534, width: 150 }),
    goldButton('祈祷1次', { var: 'btnPray', x: 290, y: 534, width: 196 }),
    blueButton('自动祈祷', { var: 'btnAuto', x: 486, y: 534, width: 176 }),
    blueButton('领取', { var: 'btnGet', x: 660, y: 534, width: 150 }),
  ]),
  side('btnTimesPrize', 'prize', 56, 300),
  redDot('dotTimesPrize', { x: 84, y: 250 }),
  side('btnRwd', 'preview', 56, 410),
  side('btnPropShop', 'shop', 694, 300),
  image({ var: 'imgPropShopTip', skin: 'img/Destiny/swap.png', x: 650, y: 228 }),
  side('btnDailyBuy', 'daily', 694, 410),
  box({ var: 'boxEffect', x: 694, y: 410 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 44, y: 148 }),
  closeButton({ x: 706, y: 148 }),
])
