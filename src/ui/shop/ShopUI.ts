/*
 * Lays out the main shop page, with hanging tabs for the kind of shop, the money held, the goods
 * and the refresh controls. The goods builder makes two containers on the same spot, one plain and
 * one with a second row of tabs, and the page shows one or the other by their vars. Its tabs
 * argument is a tuple of nodes, so their names stay known in the type of the page.
 */
import { box, button, image, type LayoutNode, tab } from '../../engine'
import {
  attempts,
  blueButton,
  emptyNote,
  goldButton,
  hanging,
  ink,
  page,
  pictureButton,
  sheet,
  shopGoods,
  timeLeft,
  wordTab,
  words,
} from '../pieces'

/** Goods on a field. */
const goods = <const V extends string, const L extends string, const C extends readonly LayoutNode[]>(
  ctn: V,
  name: L,
  top: number,
  tabs: C,
) =>
  box({ var: ctn, width: 628, top: 74, bottom: 0 }, [
    ...tabs,
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top, bottom: 0 }),
    shopGoods(name, { x: 16, top: top + 10, bottom: 8 }),
  ] as const)

/**
 * Children are drawn in order, so the sheet, coming after the hanging tabs, lies over them where
 * they meet. A top of 0 starts the plain field at the edge of its container and its list at 10; a
 * top of 62 makes room for the score tabs and puts that list at 72. The two refresh buttons share
 * one place and are told apart by visibility. In both tab rows item4 starts hidden.
 */
export const ShopUI = page([
  tab({ var: 'tabType', x: 666, y: 200 }, [
    hanging(0, 'img/shop/tab0.png'),
    hanging(1, 'img/shop/tab1.png'),
    hanging(2, 'img/shop/tab2.png'),
    hanging(3, 'img/shop/tab3.png'),
    button({ name: 'item4', skin: 'img/shop/tab0.png', stateNum: 2, visible: false }),
  ]),
  sheet,
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    image({ skin: 'img/baseUI/di_num.png', x: 22, y: 18, width: 220, height: 46 }),
    box({ var: 'moneyIcon', x: 24, y: 16, width: 50, height: 50 }),
    words('', { var: 'moneyNum', x: 84, y: 18, height: 46, valign: 'middle', fontSize: 30, color: ink.dark }),
    box({ var: 'boxGoods', width: 628, top: 0, bottom: 0 }, [
      goods('propCtn', 'propList', 0, []),
      goods('jiFenPropCtn', 'jiFenList', 62, [
        tab({ var: 'jiFenTab', x: 20, y: 2, space: 8 }, [
          wordTab(0, '秘境', 140),
          wordTab(1, '演武', 140),
          wordTab(2, '仙盟', 140),
          wordTab(3, '寻宝', 140),
          button({ name: 'item4', skin: 'img/baseUI/tabFlat.png', stateNum: 2, label: '段位', visible: false }),
        ]),
      ]),
    ]),
    // above the goods, whose box reaches up to it
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnHelp', x: 582, y: 42 }),
    emptyNote('店家正在备货'),
    timeLeft('refreshTimeLab', '免费刷新:', { var: 'refreshTime', x: 26, bottom: 66 }),
    box({ var: 'refreshTimes', x: 26, bottom: 8, width: 300, height: 52 }, [attempts('refreshTimesLab', '刷新次数:', {})]),
    blueButton('', { var: 'btnFreeRefresh', x: 494, bottom: 22, width: 230, labelSize: 28 }),
    goldButton('', { var: 'btnMoneyRefresh', x: 494, bottom: 22, width: 230 }, [
      box({ var: 'btnMoneyBox', x: 40, y: 8, width: 150, height: 56 }, [
        box({ name: 'btnMoneyIcon', width: 48, height: 48 }),
        words('', { name: 'btnMoneyTip', x: 54, height: 50, valign: 'middle', fontSize: 30, color: ink.gold }),
      ]),
    ]),
  ]),
])
