/*
 * Puts a column of VIP levels on the left and the details of one level on the right, under the
 * shared header. The details are three papers: daily rewards at the top, rights in the middle and
 * a gift pack at the bottom. The outer two have a fixed height, and the middle one is tied to both
 * edges, so it alone grows on a taller screen.
 */
import { box, html, image, label, list, type Props, view } from '../../engine'
import { goldButton, icon, ink, words } from '../pieces'
import { vipHeader } from './pieces'

/**
 * The return type keeps `runtime` as an exact string; inferred freely, it would widen to any
 * string.
 */
const level = (font: string, height: number): Props & { runtime: 'uiScript/BMLabel' } => ({
  font,
  height,
  valign: 'middle',
  runtime: 'uiScript/BMLabel',
})
/**
 * A shared style for the tab's texts, not a name. It is spread first, so that a later `fontSize:
 * 30` wins over its 20.
 */
const name = { width: 168, align: 'center', fontSize: 20 } as const

/**
 * The selected look is a second set of the same two texts at the same places, drawn over the plain
 * set. A text or position changed in one set has to be changed in the other too.
 */
const tab = box({ width: 168, height: 88, runtime: 'play/recharge/vip/VipLevelCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 168, height: 88 }),
  words('', { ...name, name: 'labLevel', y: 12, fontSize: 30, color: ink.dark }),
  words('', { ...name, name: 'labDesc', y: 52 }),
  box({ name: 'selectBox', width: 168, height: 88 }, [
    image({ skin: 'img/baseUI/paper.png', width: 168, height: 88 }),
    words('', { ...name, name: 'labLevel1', y: 12, fontSize: 30, color: ink.accent }),
    words('', { ...name, name: 'labDesc1', y: 52, color: ink.accent }),
  ]),
  image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 138, y: -2 }),
])

/** Rewards in a row beside a button. */
const rewards = <const V extends string>(name: V, width: number) =>
  list({ var: name, x: 20, y: 62, width, height: 100, repeatY: 1, spaceX: 12, hScrollBarSkin: ' ' }, icon(100))

/**
 * The papers are 178 high, and the insets of 186 leave gaps of 8 between them. In the gift pack,
 * the bar 3 high at y 51 strikes out the old price: its text is centred at 32 + 20 = 52. `btnGift`
 * has its own `label` beside the coin instead of a caption from `goldButton`. `imgSold` comes
 * last, to lie over that button.
 */
export const VipUI = view({ width: 750, top: 0, bottom: 0 }, [
  vipHeader,
  list({ var: 'listLevel', x: 20, width: 168, top: 168, bottom: 0, spaceY: 6, vScrollBarSkin: ' ' }, tab),
  box({ x: 198, width: 532, top: 168, bottom: 0 }, [
    box({ width: 532, height: 178 }, [
      image({ skin: 'img/baseUI/bg3.png', width: 532, height: 178 }),
      label({ ...level('VIP1_num', 40), var: 'labDailyLevel', x: 22, y: 14 }),
      words('每日福利', { x: 112, y: 14, height: 40, valign: 'middle', fontSize: 26, color: ink.dark }),
      rewards('listRwd', 330),
      goldButton('领取', { var: 'btnDaily', x: 444, y: 112, width: 150, height: 70, labelSize: 30 }),
    ]),
    box({ width: 532, top: 186, bottom: 186 }, [
      image({ skin: 'img/baseUI/bg3.png', width: 532, top: 0, bottom: 0 }),
      label({ ...level('VIP1_num', 40), var: 'labLevel', x: 22, y: 14 }),
      words('特权', { x: 112, y: 14, height: 40, valign: 'middle', fontSize: 26, color: ink.dark }),
      list(
        { var: 'listRight', x: 20, width: 494, top: 62, bottom: 12, vScrollBarSkin: ' ' },
        box({ width: 494, height: 32, runtime: 'play/recharge/vip/VipRightCell' }, [
          html({ name: 'htmlDesc', y: 2, width: 440, fontSize: 24 }),
          words('新', { name: 'imgNew', x: 456, y: 2, color: '#db1b0d' }),
        ]),
      ),
    ]),
    box({ width: 532, height: 178, bottom: 0 }, [
      image({ skin: 'img/baseUI/bg3.png', width: 532, height: 178 }),
      words('特权礼包', { x: 22, y: 14, height: 40, valign: 'middle', fontSize: 26, color: ink.dark }),
      rewards('listGift', 310),
      words('原价', { x: 350, y: 32, height: 40, valign: 'middle', fontSize: 22 }),
      image({ skin: 'icon/wealth10004.png', x: 396, y: 36, width: 34, height: 34 }),
      words('', { var: 'labOldPrice', x: 434, y: 32, height: 40, valign: 'middle', color: ink.dark }),
      words('', { x: 394, y: 51, width: 96, height: 3, bgColor: '#db1b0d' }),
      goldButton('', { var: 'btnGift', x: 436, y: 122, width: 166, height: 70 }, [
        image({ skin: 'icon/wealth10004.png', x: 16, y: 11, width: 42, height: 42 }),
        words('', { name: 'label', x: 64, height: 64, valign: 'middle', fontSize: 30, color: ink.gold }),
      ]),
      image({ var: 'imgSold', skin: 'img/baseUI/sell.png', x: 436, y: 120, anchorX: 0.5, anchorY: 0.5 }),
    ]),
  ]),
])
