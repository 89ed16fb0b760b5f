/*
 * Lays out offers in which the player chooses or trades something: rewards with places to fill,
 * the popup to fill them from, an exchange of one item for another, and timed packs. The first and
 * the third are rows on a shared offer page; the timed packs have a page of their own with tabs,
 * contents and a price block. Throughout, buttons, texts and stamps for different states lie on
 * the same spot, so the code that fills a row or page has to show the right one and hide the
 * others.
 */
import { box, checkBox, image, list, script, view } from '../../engine'
import {
  blueButton,
  buttonWords,
  closeButton,
  costLine,
  goldButton,
  ink,
  offerPage,
  offerRows,
  outlined,
  pictureButton,
  popup,
  redDot,
  row,
  timeLeft,
  words,
} from '../pieces'

/** Buttons and stamps of a row, one in the place of the other. */
const end = { x: 608, y: 84, width: 164, height: 70, labelSize: 30 } as const
/**
 * Anchored in the middle, so it takes the same x and y as the button it replaces. The name can be
 * changed because the cell of the timed packs calls its stamp `imgSaleOut`.
 */
const soldOut = (x: number, y: number, name = 'imgGot') =>
  image({ name, skin: 'img/baseUI/sell.png', x, y, anchorX: 0.5, anchorY: 0.5, scaleX: 0.9, scaleY: 0.9 })

/** A place for what the player picks. */
const slot = box({ width: 100, height: 100, runtime: 'play/activity/actPerson/ActPersonGridCell' }, [
  image({ name: 'gridBack', skin: 'img/grid/empty.png', width: 100, height: 100 }),
  image({ name: 'imgAdd', skin: 'img/baseUI/strip_1.png', x: 50, y: 50, anchorX: 0.5, anchorY: 0.5 }),
  box({ name: 'boxCtn', width: 100, height: 100, mouseEnabled: false }),
])

/**
 * A row pays one fixed reward plus up to three that the player picks. The plus sign stands at 146,
 * halfway between the fixed reward, which ends at 122, and the list, which starts at 170. Three
 * slots need 3 * 100 + 2 * 8 = 316 of the list's 324. `btnGet`, `btnGo` and the stamp all have
 * their middle at (608, 98); `y: 98` must follow `...end`, or the 84 in there would win.
 */
export const ActPersonUI = offerPage('icon/hengfu10015.jpg', [
  list(
    offerRows,
    row({ width: 710, height: 162, runtime: 'play/activity/actPerson/ActPersonCell' }, [
      words('', { name: 'labDesc', x: 24, y: 12, fontSize: 26, color: ink.dark }),
      words('', { name: 'labNum', x: 500, y: 14, width: 184, align: 'right', fontSize: 22, color: ink.accent }),
      box({ name: 'boxCtn', x: 22, y: 48, width: 100, height: 100 }),
      image({ skin: 'img/baseUI/strip_1.png', x: 146, y: 98, anchorX: 0.5, anchorY: 0.5, scaleX: 0.8, scaleY: 0.8 }),
      list({ name: 'listRwd', x: 170, y: 48, width: 324, height: 100, repeatX: 3, repeatY: 1, spaceX: 8 }, slot),
      goldButton('', { ...end, y: 98, name: 'btnGet' }),
      blueButton('前往自选', { ...end, y: 98, name: 'btnGo' }),
      soldOut(end.x, 98),
    ]),
  ),
])

/**
 * Four cells and their gaps take 4 * 146 + 3 * 4 = 596 of 603. Two rows need 360 of the 400 in
 * height, so a part of the third shows that the list goes on. The check box sits in a box that
 * ignores the mouse: it displays the choice, and the tap is left to the cell.
 */
export const ActPersonChooseUI = popup('自选奖励', { width: 700, height: 660 }, [
  list(
    { var: 'propList', x: 50, y: 84, width: 603, height: 400, repeatX: 4, spaceX: 4, spaceY: 4, vScrollBarSkin: ' ', elasticEnabled: true },
    box({ width: 146, height: 178, runtime: 'play/activity/actPerson/ActPersonChooseCell' }, [
      script('uiScript/ScaleClick'),
      box({ name: 'boxCtn', x: 13, width: 120, height: 120 }),
      box({ name: 'boxSelect', x: 33, y: 122, width: 80, height: 52, mouseEnabled: false }, [
        checkBox({ name: 'cbSelect', skin: 'img/baseUI/radio1.png', stateNum: 2, centerX: 0, centerY: 0 }),
      ]),
    ]),
  ),
  words('', { var: 'chooseNumLab', y: 500, width: 700, align: 'center', fontSize: 26, color: ink.dark }),
  goldButton('确定', { var: 'btnSure', x: 350, y: 574 }),
  closeButton(),
])

/**
 * What is given stands left of the equals sign and what is received on the right; the sign at 200
 * is midway between 140 and 260. The `top` of 200 replaces the one in `offerRows` to leave room
 * for the line with the player's holdings, and so has to come after the spread.
 */
export const ExchangeUI = offerPage('img/Activity/exchange.jpg', [
  costLine('moneyBox', { x: 20, y: 146 }, '当前拥有：'),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 702, y: 170 }),
  list(
    { ...offerRows, top: 200 },
    row({ width: 710, height: 152, runtime: 'play/worldBoss/ActWBExChangeCell' }, [
      box({ name: 'box0', x: 40, y: 26, width: 100, height: 100 }),
      image({ skin: 'img/Activity/dengyu.png', x: 200, y: 76, anchorX: 0.5, anchorY: 0.5 }),
      box({ name: 'box1', x: 260, y: 26, width: 100, height: 100 }),
      words('剩余兑换次数：', { x: 492, y: 16, fontSize: 22 }),
      words('', { name: 'leftLab', x: 648, y: 16, fontSize: 22, color: ink.accent }),
      goldButton('兑换', { ...end, y: 92, name: 'btnGet' }),
    ]),
  ),
])

/**
 * As high as `boxOld` and the currency icon, so the old price and its caption are centred on the
 * same line as the icon.
 */
const price = { height: 44, valign: 'middle' } as const

/**
 * The list of contents stretches and ends 350 above the bottom, while the price block reaches up
 * to 158 + 180 = 338, which leaves a gap of 12. In `boxOld` the bar 3 high at y 21 runs through
 * the middle of the 44 and comes last, so it strikes out the price. On `btnGet` the icon with
 * `saleBtnTxt` and the words for a free purchase cover each other, one for each state, and
 * `saleOut` has the same middle as the button. `vipBuyTip` spans the button's width, 460 to 724.
 */
export const TimeGiftUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/lilian1.jpg', runtime: 'uiScript/BgScaleImage' }),
  image({ skin: 'img/baseUI/paper_6.png', x: -8, width: 766, top: 300, bottom: 138 }),
  list(
    { var: 'tabList', x: 12, y: 130, width: 640, height: 160, repeatY: 1, spaceX: 8 },
    box({ width: 114, height: 154, runtime: 'play/timeGift/view/SuperGiftTabCell' }, [
      checkBox({ name: 'item', skin: 'img/baseUI/tab1.png', stateNum: 2, mouseEnabled: false }),
      image({ name: 'tabImage', x: 6, y: 8 }),
      redDot('', { right: -2, top: -4 }),
    ]),
  ),
  image({ var: 'imgBanner', y: 318, width: 750, height: 250 }),
  timeLeft('labTime', '购买倒计时：', { x: 24, y: 520 }),
  list(
    { var: 'listTask', x: 15, width: 720, top: 580, bottom: 350, spaceY: 7, vScrollBarSkin: ' ' },
    row({ width: 720, height: 124, runtime: 'play/timeGift/view/SuperGiftDownCell' }, [
      box({ name: 'boxCtn', x: 24, y: 12, width: 100, height: 100 }),
      words('', { name: 'itemName', x: 150, y: 24, fontSize: 28, color: ink.dark }),
      words('', { name: 'labNum', x: 150, y: 68, fontSize: 26, color: ink.accent }),
      soldOut(600, 62, 'imgSaleOut'),
    ]),
  ),
  box({ width: 750, height: 180, bottom: 158 }, [
    box({ var: 'boxDiscount', x: 24, y: 44, width: 96, height: 94 }, [
      image({ skin: 'img/baseUI/discount.png', width: 96, height: 94 }),
      words('', { ...outlined, var: 'zhekouTxt', y: 18, width: 96, align: 'center', fontSize: 30 }),
      words('折', { ...outlined, y: 52, width: 96, align: 'center', fontSize: 22 }),
    ]),
    box({ var: 'boxOld', x: 140, y: 12, width: 180, height: 44 }, [
      words('原价', price),
      box({ var: 'moneyTypeYJ', x: 54, width: 44, height: 44 }),
      words('', { ...price, var: 'MoneyYJTxt', x: 104, color: ink.dark }),
      words('', { x: -4, y: 21, width: 170, height: 3, bgColor: '#db1b0d' }),
    ]),
    box({ var: 'xiangouContent', x: 140, y: 62, width: 240, height: 40 }, [
      words('每日限购：', { fontSize: 24 }),
      words('', { var: 'limitNumTxt', x: 122, fontSize: 24, color: ink.accent }),
    ]),
    words('', { var: 'xiyouTile', x: 140, y: 106, width: 330, fontSize: 22, color: ink.accent }),
    goldButton('', { var: 'btnGet', x: 592, y: 80, width: 264 }, [
      box({ var: 'moneyType', x: 24, y: 12, width: 46, height: 46 }),
      words('', { var: 'saleBtnTxt', x: 78, width: 170, height: 70, valign: 'middle', fontSize: 32, color: ink.gold }),
      buttonWords('本次免费', 'saleBtnTxt2', 264),
    ]),
    image({ var: 'saleOut', skin: 'img/baseUI/sell.png', x: 592, y: 80, anchorX: 0.5, anchorY: 0.5 }),
    words('', { var: 'vipBuyTip', x: 460, y: 126, width: 264, align: 'center', fontSize: 22, color: ink.accent }),
  ]),
  closeButton({ x: 706, y: 156 }),
])
