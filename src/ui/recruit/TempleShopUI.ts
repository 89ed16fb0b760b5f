/*
 * Lays out two shop popups of one size from the same parts: purses on top, goods below. The goods
 * take the starting height as a parameter and reach down to 1000 in both.
 */
import { box, image } from '../../engine'
import { camps, closeButton, ink, popup, shopGoods, words } from '../pieces'

/** What the player has of a currency. */
const purse = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, y: 76, width: 180, height: 46, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', width: 180, height: 46 }),
    box({ name: 'moneyType', x: 4, width: 46, height: 46 }),
    words('', { name: 'moneyValue', x: 60, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ])
/** Goods on a field, from a height on. */
const goods = (y: number) =>
  [
    image({ skin: 'img/baseUI/bg5.png', x: 30, y, width: 620, height: 1000 - y }),
    shopGoods('propList', { x: 42, y: y + 10, height: 980 - y }),
  ] as const

/**
 * The camp filter pushes the goods down to 236, so the list runs from 246 to 990.
 */
export const TempleShopUI = popup('知命商店', { width: 680, height: 1060 }, [
  purse('moneyBox', 40),
  purse('moneyBox1', 240),
  camps('campList', 680, 134),
  ...goods(236),
  closeButton(),
])

/**
 * Without a camp filter the goods start at 134.
 */
export const TempleShop1UI = popup('灵龛商店', { width: 680, height: 1060 }, [purse('moneyBox1', 40), ...goods(134), closeButton()])
