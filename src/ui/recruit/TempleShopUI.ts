import { box, image, list } from '../../engine'
import { camps, closeButton, ink, offer, popup, words } from '../pieces'

/** What the player has of a currency. */
const purse = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, y: 76, width: 180, height: 46, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', width: 180, height: 46 }),
    box({ name: 'moneyType', x: 4, width: 46, height: 46 }),
    words('', { name: 'moneyValue', x: 60, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ])
/** Goods from a height on, three in a row. */
const goods = (y: number) =>
  [
    image({ skin: 'img/baseUI/bg5.png', x: 30, y, width: 620, height: 1000 - y }),
    list(
      {
        var: 'propList',
        x: 42,
        y: y + 10,
        width: 596,
        height: 980 - y,
        repeatX: 3,
        spaceX: 7,
        spaceY: 8,
        vScrollBarSkin: ' ',
        elasticEnabled: true,
      },
      offer({ runtime: 'play/shop/ShopCell' }),
    ),
  ] as const

export const TempleShopUI = popup('知命商店', { width: 680, height: 1060 }, [
  purse('moneyBox', 40),
  purse('moneyBox1', 240),
  camps('campList', 680, 134),
  ...goods(236),
  closeButton(),
])

export const TempleShop1UI = popup('灵龛商店', { width: 680, height: 1060 }, [purse('moneyBox1', 40), ...goods(134), closeButton()])
