/*
 * Lays out the shop where ladder points are spent, with the balance above the goods.
 */
import { box, image } from '../../engine'
import { closeButton, emptyNote, ink, popup, shopGoods, words } from '../pieces'

/**
 * The goods keep 10 inside their field at top and bottom (140 against 130, 54 against 44).
 */
export const SkyBattle4UI = popup('积分商店', { width: 680, height: 960 }, [
  box({ var: 'moneyBox1', x: 34, y: 74, width: 220, height: 46, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', width: 200, height: 46 }),
    box({ name: 'moneyType', width: 46, height: 46 }),
    words('', { name: 'moneyValue', x: 58, width: 130, height: 46, valign: 'middle', fontSize: 28, color: ink.dark }),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 28, width: 624, top: 130, bottom: 44 }),
  shopGoods('propList', { x: 42, top: 140, bottom: 54 }),
  emptyNote('店家正在备货'),
  closeButton(),
])
