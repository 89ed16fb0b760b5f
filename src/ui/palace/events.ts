/** Popups of what happens on the way. */
import { box, image, label, list, view } from '../../engine'
import { aidButton, aidRow } from '../endless/aidPopup'
import { blueButton, celebration, closeButton, goldButton, ink, popup, row, title, words } from '../pieces'
import { talisman } from './pieces'

/**
 * `aidRow` and `aidButton` come from the endless aid popup, so a change made there moves this row
 * too. Only the runtime and the button differ: `name` is added after the spread, as the button is
 * repeated in each row.
 */
export const PalaceAidUI = popup('摘星楼', { width: 680, height: 800 }, [
  words('雇佣一名英雄，帮助你完成这次冒险吧！', { y: 76, width: 680, align: 'center', color: ink.accent }),
  list(
    { var: 'listAidMe', x: 42, y: 124, width: 596, height: 610, repeatX: 1, spaceY: 10, vScrollBarSkin: ' ', elasticEnabled: true },
    aidRow('play/palace/view/PalaceAidCell', [goldButton('选择', { ...aidButton, name: 'btnSelect' })]),
  ),
  closeButton(),
])

/**
 * `x` is the middle of one side; the picture begins 165 to its left, at 29 for x 194 and at 371
 * for 536. `as const` makes the result a tuple, so the spread keeps the type of the button with
 * its `var`.
 */
const side = <const V extends string>(name: V, picture: string, x: number) =>
  [image({ skin: picture, x: x - 165, y: 84 }), goldButton('选择确认', { var: name, x, y: 704, width: 240 })] as const

/**
 * The sides mirror each other, as 194 + 536 is the width of 730. No `closeButton` is added here,
 * so the ways on are `easeBtn` and `hardBtn`.
 */
export const PalaceChooseUI = popup('选择难度', { width: 730, height: 850 }, [
  ...side('easeBtn', 'img/Palace/choose1.png', 194),
  ...side('hardBtn', 'img/Palace/choose2.png', 536),
  words('难度系数高的奖励更丰富,但战斗难度会更大,请上仙谨慎选择!', { y: 766, width: 730, align: 'center', fontSize: 22 }),
])

/**
 * Three cards fit in a row: 3 * 225 + 2 * 15 = 705 of 706. The button is a child of the card's
 * `ContentBox`, which is 383 high, and stands below it at 436; the cell is therefore 490 high,
 * where the bag needs 413.
 */
export const PalaceBuffChooseUI = view({ width: 750, height: 660, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_ViFa.png', left: 0, right: 0, top: 0, bottom: 0 }),
  title('请选择需要的符诏', { y: 36, width: 750, fontSize: 40 }),
  list(
    { var: 'list', x: 22, y: 116, width: 706, height: 500, repeatX: 3, spaceX: 15 },
    talisman('play/palace/view/PalaceBuffChooseCell', { width: 225, height: 490 }, [
      goldButton('选择', { name: 'btnImg', x: 112, y: 436, width: 180 }),
    ]),
  ),
])

/**
 * Uses the same card as the choice of talismans but passes no child, so the cards here have no
 * button. `labNone` lies over the list and suits only an empty bag; with cards in it, the words
 * would cover them.
 */
export const PalaceBagUI = celebration('common/Title_9.png', 1060, [
  list(
    {
      var: 'list',
      x: 27,
      y: 70,
      width: 696,
      repeatX: 3,
      spaceX: 10,
      spaceY: 10,
      vScrollBarSkin: ' ',
      elasticEnabled: true,
      runtime: 'uiScript/CenterList',
    },
    talisman('play/palace/view/PalaceBuffCell', { width: 225, height: 413 }),
  ),
  words('还没有获得符诏', { var: 'labNone', y: 250, width: 750, align: 'center', fontSize: 30, color: ink.light }),
  words('符诏只会在本次天界迷宫玩法生效,结束后符诏将会被清空', { bottom: 80, width: 750, align: 'center', color: ink.light }),
])

/**
 * Four goods fill the width exactly, 4 * 166 + 3 * 2 = 670, and more scroll sideways. `sellout` is
 * anchored at its middle on 83, 98, the middle of `itemIcon`, and comes after `discount` so that
 * it is drawn over it. `btnBuy` has an empty label because the price is made of two children, an
 * icon and a number. `moneyBox` shows what the player has and takes no taps; its 9999 is only the
 * text it starts with.
 */
export const PalaceShopUI = popup('坊市', { width: 730, height: 860 }, [
  image({ skin: 'img/Palace/shop.png', x: 45, y: 78 }),
  words('看来你运气不错，这里能买到不少好东西！', { y: 396, width: 730, align: 'center', color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 22, y: 440, width: 686, height: 274 }),
  list(
    { var: 'itemList', x: 30, y: 454, width: 670, height: 245, repeatY: 1, spaceX: 2, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
    // four of them show at once
    row({ width: 166, height: 245, runtime: 'play/palace/view/PalaceShopCell' }, [
      words('', { name: 'itemName', x: 4, y: 10, width: 158, align: 'center', fontSize: 22, color: ink.dark }),
      box({ name: 'itemIcon', x: 29, y: 44, width: 108, height: 108 }),
      image({ name: 'discount', skin: 'img/baseUI/discount.png', x: 104, y: 30, width: 60, height: 60 }, [
        label({ name: 'discountLabel', width: 60, height: 58, align: 'center', valign: 'middle', fontSize: 20, color: ink.light }),
      ]),
      image({ name: 'sellout', skin: 'img/baseUI/Sold.png', x: 83, y: 98, anchorX: 0.5, anchorY: 0.5 }),
      goldButton('', { name: 'btnBuy', x: 83, y: 202, width: 150, height: 64 }, [
        box({ name: 'cellMoneyIcon', x: 16, y: 7, width: 46, height: 46 }),
        words('', { name: 'cellMoneyNum', x: 60, width: 78, height: 58, align: 'center', valign: 'middle', fontSize: 28, color: ink.gold }),
      ]),
    ]),
  ),
  box({ var: 'moneyBox', x: 44, y: 742, width: 200, height: 44, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('9999', { name: 'moneyValue', x: 52, width: 148, height: 44, valign: 'middle', fontSize: 28 }),
  ]),
  blueButton('放弃', { var: 'giveUpBtn', x: 365, y: 764 }),
  closeButton(),
])

/**
 * Shows fixed words only: no part has a `var`, so nothing here is filled later.
 */
export const PalaceTongGUI = celebration('common/Title_10.png', 190, [
  words('恭喜上仙完成本次天界历险', { y: 92, width: 750, align: 'center', fontSize: 32, color: ink.light }),
])
