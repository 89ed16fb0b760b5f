/*
 * Sets the scene for drawing heroes: tabs choose the kind of draw, and two buttons at the bottom
 * start a draw of one or ten. The scroll and the light are tied to the middle of the screen, the
 * tabs to its top and the draw buttons to its bottom, so on taller screens the spare room falls
 * between them. A round gauge at the left shows the points and is itself a button.
 */
import { box, button, image, script, tab, view } from '../../engine'
import { blueButton, closeButton, outlined, pictureButton, redDot, timeLeft, title, words } from '../pieces'
import { price } from './pieces'

/**
 * A tab finds its buttons by the names `item0`, `item1` and so on, so the indexes must run from 0
 * without a gap.
 */
const kind = <const D extends string = ''>(index: number, dot = '' as D) =>
  button({ name: `item${index}`, skin: `img/herorecruit/btn_${index}.png`, stateNum: 2 }, [redDot(dot, { right: -2, top: -4 })])

/**
 * `effectBox` comes before the scroll, to shine behind it, and takes no taps. `freeTip` and
 * `oneMoneyBox` share one place under the single draw, so only one should be visible. The free
 * text is centred on its button: 69 + 125 = 194.
 */
export const RecruitUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/hero2.png', runtime: 'uiScript/BgScaleImage' }),
  // its light stands in the ring on the floor
  box({ var: 'effectBox', width: 750, height: 1334, centerY: 200, mouseEnabled: false }),
  box({ width: 210, height: 230, centerX: 0, centerY: 88 }, [
    image({ var: 'recruitTypeScroll' }, [script('uiScript/Movement', { speed: 1083, distance: 30 })]),
  ]),
  image({ skin: 'common/hero3.png', centerX: 0, bottom: 60 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnHelp', x: 48, y: 148 }),
  image({ var: 'recruitTypeImg', x: 160, y: 108 }),
  tab({ var: 'tabType', x: 30, y: 244 }, [kind(0, 'dotBasic'), kind(1), kind(2, 'dotHeight')]),
  box({ var: 'btnPoints', x: 16, y: 366, width: 132, height: 160 }, [
    image({ var: 'pointsBack', skin: 'common/bg_ViFa2.png', x: -14, y: -20, width: 160, height: 160 }),
    image({ skin: 'img/herorecruit/points.png', x: 10, y: 6 }),
    box({ var: 'pointsCirBox', x: 10, y: 6, width: 112, height: 112, runtime: 'play/common/item/ProgCirBox' }, [
      image({ name: 'pro', skin: 'img/herorecruit/points1.png' }),
      words('', { ...outlined, name: 'lab', width: 112, height: 108, align: 'center', valign: 'middle', fontSize: 28 }),
    ]),
    title('积分', { y: 112, width: 132, height: 40, fontSize: 30 }),
    redDot('dotPoints', { right: 8, top: 0 }),
    script('uiScript/ScaleClick'),
  ]),
  blueButton('我要变强', { var: 'btnStrong', x: 660, y: 410, width: 156, height: 64, labelSize: 26 }),
  box({ left: 0, right: 0, bottom: 150, height: 230 }, [
    timeLeft('freeCdTime', '免费倒计时:', { var: 'cdTimeBox', x: 56, y: 0 }),
    pictureButton('img/herorecruit/recruit.png', { var: 'btnOne', x: 194, y: 108 }),
    price('oneMoneyBox', { x: 69, y: 170 }),
    title('免费召唤', { var: 'freeTip', x: 69, y: 168, width: 250, height: 46, fontSize: 34 }),
    pictureButton('img/herorecruit/recruit_1.png', { var: 'btnTen', x: 556, y: 108 }),
    image({ var: 'discount', skin: 'img/herorecruit/Discount.png', x: 640, y: 18, mouseEnabled: false }),
    price('tenMoneyBox', { x: 431, y: 170 }),
  ]),
  closeButton({ x: 706, y: 148 }),
])
