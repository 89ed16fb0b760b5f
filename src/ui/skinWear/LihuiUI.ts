/*
 * Lays out the screen for trying on a hero's skins: a large portrait, two upright nameplates, the
 * facts of the skin and a row of cards to pick from.
 */
import { box, image, label, list, script, view } from '../../engine'
import { closeButton, goldButton, ink, outlined, title, words } from '../pieces'

/** A name that runs down a plate. */
const nameplate = <const V extends string>(name: V, x: number) =>
  image({ skin: 'img/herocut/plate.png', x, y: 150, width: 56, height: 270 }, [
    title('', { var: name, x: 8, y: 36, width: 40, height: 224, fontSize: 34, wordWrap: true, leading: -6 }),
  ])
/**
 * Returns a pair that the caller spreads, so caption and value become direct children of the view.
 * The y argument is a distance from the bottom, so a larger one stands higher. The outline is
 * spread first to let the value's green replace its color.
 */
const fact = <const V extends string>(caption: string, name: V, y: number) =>
  [
    words(caption, { ...outlined, x: 40, bottom: y, fontSize: 26 }),
    label({ ...outlined, var: name, x: 170, bottom: y, width: 300, fontSize: 26, color: '#a9f07e' }),
  ] as const

/**
 * The portrait's box ends 500 above the bottom and the portrait hangs 40 below that, so its foot
 * is at 460. The strip behind the facts covers 424 to 520 and is drawn later, hiding the foot. In
 * a card the select frame reaches 8 beyond each side (172 + 16 = 188, 254 + 16 = 270) and comes
 * first, so it shows as a border behind the card.
 */
export const LihuiUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'imgBg', skin: 'common/bg_lihui.jpg', anchorY: 1, runtime: 'uiScript/BgScaleImage' }),
  box({ left: 0, right: 0, top: 0, bottom: 500 }, [
    box({ width: 529, height: 750, centerX: 0, bottom: -40 }, [image({ var: 'imgPic', width: 529, height: 750 })]),
  ]),
  nameplate('heroName', 40),
  nameplate('skinName', 110),
  image({ skin: 'img/Destiny/wenzidi.png', x: -60, bottom: 424, width: 620, height: 96 }),
  ...fact('有效时间：', 'labTime', 474),
  ...fact('属性加成：', 'labAttr', 434),
  goldButton('应用', { var: 'btnUse', x: 620, bottom: 436, width: 200 }),
  list(
    {
      var: 'listSkinCard',
      x: 30,
      width: 690,
      height: 258,
      bottom: 158,
      repeatY: 1,
      spaceX: 18,
      hScrollBarSkin: ' ',
      runtime: 'uiScript/CenterList',
    },
    box({ width: 172, height: 254, runtime: 'play/skinWear/SkinCardCell' }, [
      image({ name: 'selectBox', skin: 'img/Sanctuary/mask.png', x: -8, y: -8, width: 188, height: 270 }),
      box({ name: 'boxCtn', width: 172, height: 254 }, [
        image({ name: 'imgBg', width: 172, height: 254 }),
        image({ name: 'imgPortrait', width: 172, height: 254 }),
        image({ skin: 'img/baseUI/bg_time1.png', x: 8, y: 210, width: 156, height: 36 }),
        words('', { name: 'skinName', y: 214, width: 172, align: 'center', fontSize: 22, color: ink.light }),
      ]),
      image({ name: 'imgUse', skin: 'img/baseUI/gou.png', x: 112, y: 8, width: 52, height: 46 }),
      label({ ...outlined, name: 'lock', text: '未解锁', y: 100, width: 172, align: 'center', fontSize: 30 }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  closeButton({ x: 706, y: 148 }),
])
