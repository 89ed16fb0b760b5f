/*
 * Lays out a full-screen page with two modes, drawing heroes by card and converting one hero into
 * another. `callBox` and `changeBox` lie on the same spot and both start visible, so the code
 * behind the tabs has to show one and hide the other. The tabs, purses and shop buttons stay
 * outside `boxTween` and keep their place whatever happens to it.
 */
import { box, image, script, tab, view } from '../../engine'
import { closeButton, goldButton, ink, pictureButton, wordTab, words } from '../pieces'
import { heroChange, price } from './pieces'

/** What the player has of a currency. */
const purse = <const V extends string>(name: V, i: number) =>
  box({ var: name, x: 12, y: 184 + i * 52, width: 170, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 170, height: 44 }),
    box({ name: 'moneyType', x: 6, width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 58, height: 44, valign: 'middle', color: ink.light }),
  ])

/**
 * The index places the card and names its parts. Cards start at 3, 189, 375 and 561, so the last
 * ends at 747 of 750. Pictures count from one: card 0 shows `card_1.png`.
 */
const card = <const N extends 0 | 1 | 2 | 3>(i: N) =>
  box({ x: 3 + i * 186, y: 410, width: 186, height: 276 }, [
    image({ var: `backCallType${i}`, skin: 'img/Temple/card_bg.png', x: 1 }),
    box({ var: `btnCallType${i}`, x: 13, y: 12, width: 160, height: 250, mouseEnabled: true }, [
      image({ var: `imgCallType${i}`, skin: `img/Temple/card_${i + 1}.png` }),
      script('uiScript/ScaleClick'),
    ]),
  ])

/**
 * Later children are drawn over earlier ones, so hiding `backCallImg` uncovers the other
 * background. The spine boxes ignore the mouse and leave taps to the cards. `callSpineClickBox`
 * has to stay last: once visible, it covers the page and catches every tap.
 */
export const TempleUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Temple2.jpg', runtime: 'uiScript/BgScaleImage' }),
  image({ var: 'backCallImg', skin: 'common/Temple1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ name: 'boxTween', width: 750, height: 1334, centerY: 0 }, [
    box({ var: 'callBox', width: 750, height: 1334 }, [
      box({ var: 'backSpineBox', x: 375, y: 800, scaleX: 0.7, scaleY: 0.7, mouseEnabled: false }),
      card(0),
      card(1),
      card(2),
      card(3),
      image({ skin: 'img/baseUI/toast.png', x: 150, y: 700, width: 450, height: 50 }),
      words('随机召唤4~5星英雄或其英雄碎片', { y: 700, width: 750, height: 48, align: 'center', valign: 'middle', color: ink.light }),
      box({ var: 'spineBox', x: 375, y: 880, mouseEnabled: false }),
      price('callCostMoney', { x: 250, y: 1018 }),
      goldButton('解签', { var: 'btnCall', x: 375, y: 1106, width: 230 }),
    ]),
    box({ var: 'changeBox', width: 750, height: 1334 }, heroChange(400)),
  ]),
  tab({ var: 'tabType', x: 184, y: 122, space: 10, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '知命观', 186),
    wordTab(1, '英雄转换', 186),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 48, y: 148 }),
  purse('money0', 0),
  purse('money1', 1),
  purse('money2', 2),
  purse('money3', 3),
  pictureButton('img/Temple/btn_1.png', { var: 'btnShop', x: 492, y: 260 }),
  pictureButton('img/Temple/btn_2.png', { var: 'btnShop1', x: 594, y: 260 }),
  pictureButton('img/Temple/gailv.png', { var: 'btnGaiLv', x: 696, y: 260 }),
  closeButton({ x: 706, y: 148 }),
  box({ var: 'callSpineClickBox', left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true, visible: false }, [
    image({ skin: 'img/baseUI/black.png', left: 0, right: 0, top: 0, bottom: 0, alpha: 0.5 }),
    box({ var: 'callSpineBox', centerX: 0, centerY: 0 }),
  ]),
])
