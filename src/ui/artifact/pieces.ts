/** What the artifacts' screens share. */
import { box, image, type Props } from '../../engine'
import { ink, words } from '../pieces'

/** What a step costs, against what there is. */
export const money = <const V extends string>(name: V, x: number, y: number) =>
  box({ var: name, x, y, width: 230, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 22, y: 3, width: 208, height: 38 }),
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 56, height: 44, valign: 'middle', color: ink.dark }),
  ])

/**
 * Spreads place after the size but before var and runtime, so a caller can change the size but not
 * the field name or the cell class. The colour goes to both texts and falls back to the dark ink
 * when left out.
 */
export const attribute = <const V extends string>(name: V, place: Props, color = ink.dark) =>
  box({ width: 260, height: 40, ...place, var: name, runtime: 'play/common/AttrCell' }, [
    image({ name: 'imgType', y: 1 }),
    words('', { name: 'labType', x: 46, y: 4, fontSize: 26, color }),
    words('', { name: 'labValue', x: 130, y: 4, fontSize: 26, color }),
  ])
