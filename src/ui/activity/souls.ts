/*
 * Lays out the soul event with its reward popup, and two skin shops. Small builders take field
 * names as arguments and keep them as literal types, so a window still knows its fields by name;
 * the casts in `skin` serve that alone and do nothing at run time. `skin` puts a picture,
 * attributes, a price button, a link and rewards on one row, and the shop for two skins calls it
 * twice. The shop for a single skin shows a model instead and uses only the attribute list and the
 * price button again.
 */
import { box, image, list, type Props, script } from '../../engine'
import { link } from '../hero/pieces'
import {
  bannerPopup,
  blueButton,
  buttonWords,
  closeButton,
  columns,
  goldButton,
  icon,
  ink,
  pictureButton,
  popup,
  quest,
  redDot,
  rewards,
  row,
  timeLeft,
  words,
} from '../pieces'

const time = (caption: string) => timeLeft('labTime', caption, { x: 30, y: 144 })
/**
 * `x` is a default for the start of a line; the piece that goes on after the coloured words sets
 * its own, 374, and must be moved if those words or the font size change.
 */
const line = { x: 16, fontSize: 24 } as const
/** A picture with its name, at the side of the main button. */
const way = <const V extends string, const D extends string = ''>(name: V, skin: string, x: number, dot = '' as D) =>
  pictureButton(skin, { var: name, x, y: 716 }, [redDot(dot, { right: -2, top: -4 })])

/**
 * The three buttons at the foot stand 237 apart, at 138, 375 and 612, so the main one keeps the
 * middle. The 20% and the rest of the explanation are fixed text; only `labBackM0` can be filled
 * by code.
 */
export const ActSoulUPUI = bannerPopup('icon/headSoulUp.jpg', 820, [
  image({ skin: 'img/Destiny/up.png', x: 262, y: 26 }, [script('uiScript/Movement', { speed: 600, distance: 3 })]),
  time('活动时间：'),
  row({ x: 44, y: 202, width: 662, height: 214 }, [
    words('活动说明：活动期间天级兽魂出现概率翻倍，活动结束后会', { ...line, y: 20, width: 634 }),
    words('通过邮件返还期间消耗的20%金币', { ...line, y: 62, color: ink.accent }),
    words('（魂丹的消耗也会', { ...line, x: 374, y: 62 }),
    words('以金币形式返还）', { ...line, y: 104 }),
    words('活动结束后可返还金币：', { ...line, y: 158, color: ink.dark }),
    words('0', { ...line, var: 'labBackM0', x: 284, y: 156, fontSize: 28, color: ink.accent }),
  ]),
  columns([['奖励预览', 325]], { x: 50, y: 436, width: 650 }),
  image({ skin: 'img/baseUI/bg3.png', x: 46, y: 486, width: 658, height: 150 }),
  rewards('rwdList', { x: 60, y: 501, width: 630 }),
  way('btnRwd', 'img/baseUI/tab_reward.png', 138, 'dotRwd'),
  goldButton('前往祈祷', { var: 'btnPary', x: 375, y: 716, width: 260 }, [redDot('dotPary', { right: -2, top: -6 })]),
  way('btnShop', 'img/baseUI/tab_shop.png', 612),
])

/**
 * Four rows of 152 with gaps of 7 take 629 of the 640, so scrolling starts with the fifth.
 */
export const ActSoulUpRwdUI = popup('祈祷奖励', { width: 680, height: 780 }, [
  list(
    { var: 'listCell', x: 36, width: 607, top: 84, height: 640, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
    quest({ width: 607, height: 152, runtime: 'play/actSoulUp/ActSoulUpRwdCell' }),
  ),
  closeButton(),
])

/**
 * `place` is spread after the repeats and may change them, while `var` comes last and can't be
 * overridden. Three rows of 36 take 108: in the shop for two skins they run from 72 to 180 and
 * stay clear of the rewards at 196.
 */
const attributes = <const V extends string>(name: V, place: Props) =>
  list(
    { repeatX: 1, repeatY: 3, ...place, var: name },
    box({ width: 200, height: 36, runtime: 'play/limitSkin/LimitSkinAttrCell' }, [
      words('', { name: 'nameTxt', height: 36, valign: 'middle' }),
      words('', { name: 'proTxt', x: 80, height: 36, valign: 'middle', color: ink.enough }),
    ]),
  )
/** A button that bears its price, or says that there is nothing to buy. */
const buy = <const V extends string, const P extends string>(name: V, price: P, place: Props & { width: number }) =>
  goldButton('', { ...place, var: name }, [buttonWords('', price, place.width)])

/** One of two skins; their fields are numbered. */
const skin = <const N extends 1 | 2, const B extends string, const P extends string, const L extends string>(
  n: N,
  y: number,
  button: B,
  price: P,
  go: L,
) =>
  row({ x: 44, y, width: 662, height: 316 }, [
    image({ skin: 'common/lihuiCard.png', x: 18, y: 30, width: 172, height: 254 }),
    image({ var: `imgSkin${n}` as `imgSkin${N}`, x: 18, y: 30, width: 172, height: 254 }),
    words('', { var: `nameTxt${n}` as `nameTxt${N}`, x: 212, y: 30, fontSize: 28, color: ink.accent }),
    attributes(`listProperty${n}` as `listProperty${N}`, { x: 212, y: 72 }),
    buy(button, price, { x: 540, y: 104, width: 200 }),
    link('点击前往', { var: go, x: 540, y: 166 }),
    list({ var: `listRwd${n}` as `listRwd${N}`, x: 212, y: 196, repeatX: 4, repeatY: 1, spaceX: 12 }, icon(88)),
  ])

/**
 * The second skin starts at 524, which is 200 + 316 and a gap of 8. Fields built from `n` count
 * from 1, but the links are passed in by hand and count from 0, so `goTuy0` belongs to `imgSkin1`.
 * The old price is fixed text, struck out by a black picture 2 high; the total and the discount
 * are fields and start empty.
 */
export const skinshopUI = bannerPopup('icon/headSkin.jpg', 1040, [
  time('剩余时间：'),
  skin(1, 200, 'buyOne', 'buyOnePriceTxt', 'goTuy0'),
  skin(2, 524, 'buyTwo', 'buyTwoPriceTxt', 'goTuy1'),
  words('原价396元', { x: 56, y: 872 }),
  image({ skin: 'img/baseUI/black.png', x: 54, y: 886, width: 116, height: 2 }),
  words('', { var: 'totalPriceTxt', x: 56, y: 908, fontSize: 36, color: ink.accent }),
  image({ skin: 'img/baseUI/discount.png', x: 176, y: 868 }, [
    words('', { var: 'discountTxt', width: 72, height: 70, align: 'center', valign: 'middle', fontSize: 22, color: ink.light }),
  ]),
  blueButton('皮肤礼包', { var: 'btnBag', x: 352, y: 920, width: 190 }),
  goldButton('同时购买', { var: 'allBuy', x: 580, y: 920, width: 230 }),
])

/**
 * The stage is a clipped box of 678 by 410. The model box of 720 shrinks by 0.55 to 396, and what
 * reaches above the stage is cut off, as it starts at -20. The name card begins at 430, inside the
 * 456 where the model box ends, and is drawn later, so it stays in front. The attribute list keeps
 * the name `listProperty1` though there is just one skin.
 */
export const skinshop2UI = bannerPopup('icon/headSkin.jpg', 940, [
  time('剩余时间：'),
  box({ x: 36, y: 206, width: 678, height: 410, clip: true }, [
    image({ skin: 'common/hero_stage.jpg', centerX: 0, bottom: 0 }),
    box({ var: 'boxModel', x: 60, y: -20, width: 720, height: 720, scaleX: 0.55, scaleY: 0.55 }),
    row({ x: 430, y: 20, width: 232, height: 170 }, [
      words('', { var: 'nameTxt', y: 18, width: 232, align: 'center', fontSize: 28, color: ink.accent }),
      attributes('listProperty1', { x: 28, y: 60 }),
    ]),
    pictureButton('img/baseUI/tab_video.png', { var: 'playVideo', x: 560, y: 320 }),
  ]),
  row({ x: 44, y: 630, width: 662, height: 150 }, [rewards('box0ListRwd', { x: 16, y: 14, width: 630 })]),
  blueButton('皮肤礼包', { var: 'btnBag', x: 170, y: 840, width: 200 }),
  buy('btnGet', 'btnGetLab', { x: 460, y: 840, width: 300 }),
])
