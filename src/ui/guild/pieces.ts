import { box, image, type Props } from '../../engine'
import { field, ink, type Named, pictureButton, words } from '../pieces'

/** An amount of a currency, in the middle of its place. */
export const money = <const V extends string = ''>(place: Named<V>, size = 26) =>
  box(
    { width: 260, height: 44, mouseEnabled: false, ...place, runtime: 'play/common/cell/MoneyCell' } as Named<V> & {
      runtime: 'play/common/cell/MoneyCell'
    },
    [
      box({ name: 'midBox', centerX: 0, height: 44 }, [
        box({ name: 'moneyType', width: 44, height: 44 }),
        box({ width: 8, height: 44 }),
        words('', { name: 'moneyValue', height: 44, valign: 'middle', fontSize: size, color: ink.dark }),
      ]),
    ],
  )

/** The same from the left edge on. `value`: how its number differs. */
export const amount = <const V extends string = ''>(place: Named<V>, value: Props = {}) =>
  box(
    { width: 110, height: 40, mouseEnabled: false, ...place, runtime: 'play/common/cell/MoneyCell' } as Named<V> & {
      runtime: 'play/common/cell/MoneyCell'
    },
    [
      box({ name: 'moneyType', width: 40, height: 40 }),
      words('', { x: 44, height: 40, valign: 'middle', color: ink.dark, ...value, name: 'moneyValue' }),
    ],
  )

/** One of a few things to choose, by the arrows beside it. */
export const setting = <const V extends string>(name: V, place: Props) =>
  box({ width: 330, height: 52, ...place, var: name, runtime: 'play/guild/GuildSetUpCell' }, [
    pictureButton('img/baseUI/strip_2.png', { name: 'btnSub', x: 22, y: 27 }),
    image({ skin: 'img/baseUI/bg3.png', x: 52, width: 226, height: 54 }),
    words('', { name: 'value', x: 52, width: 226, height: 50, align: 'center', valign: 'middle', fontSize: 26, color: ink.dark }),
    pictureButton('img/baseUI/strip_1.png', { name: 'btnAdd', x: 308, y: 27 }),
  ])
/** The manifesto, as long as it may be. */
export const manifesto = <const V extends string>(name: V, place: Props & { width: number; height: number }) =>
  field(name, '请输入仙盟宣言内容', 100, { ...place, multiline: true, leading: 8 })
