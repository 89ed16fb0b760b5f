import { box, image, list, type Props } from '../../engine'
import { type Named, ink, needBar, words } from '../pieces'

/** What a minute earns of one thing. */
export const income = <const V extends string = ''>(props: Named<V>) =>
  box({ width: 180, height: 48, ...props } as Named<V>, [
    image({ skin: 'img/baseUI/di_num.png', width: 180, height: 48 }),
    box({ name: 'moneyType', x: 2, width: 48, height: 48 }),
    words('200/分', { name: 'moneyValue', x: 56, width: 118, height: 48, valign: 'middle', color: ink.dark }),
  ])

/** Heroes with their health, in the middle of a row. */
export const defenders = (place: Props) =>
  list(
    { width: 600, height: 132, ...place, var: 'list', repeatY: 1, spaceX: 22, runtime: 'uiScript/CenterList' },
    box({ width: 96, height: 132, runtime: 'play/crossSrc/dongTianFuDi/view/DongTianFuDiHeroCell' }, [
      box({ name: 'boxCtn', width: 96, height: 96 }),
      needBar(108, { name: 'proBar', x: -6, y: 101 }),
    ]),
  )
