import { box, image, type Props, script, view } from '../../engine'
import { growArrow } from '../hero/pieces'
import { blueButton, goldButton, ink, outlined, pictureButton, row, timeLeft, title, words } from '../pieces'
import { heroChange } from '../recruit/pieces'
import { returnsList } from '../sacrifice/returnsList'

/** Says above a cost that there is too little of it. */
const hint = (place: Props) =>
  image({ var: 'moveTipImg', skin: 'img/maoxian/bubble.png', width: 124, height: 62, ...place, mouseEnabled: false }, [
    words('点击获取', { width: 124, height: 44, align: 'center', valign: 'middle', fontSize: 22 }),
    script('uiScript/Movement', { speed: 600, distance: 3 }),
  ])

const countdown = (place: Props) => timeLeft('labTime', '活动时间：', place)
const rules = pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 704, y: 40 })

/** Stars and level of the hero, now or afterwards. */
const state = <const S extends string, const L extends string>(stars: S, level: L, x: number) =>
  [
    box({ var: stars, x, y: 12, width: 240, height: 34 }),
    words('', { var: level, x, y: 48, width: 240, align: 'center', fontSize: 28, color: ink.dark }),
  ] as const

export const ActHerobackUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, height: 440, clip: true }, [image({ var: 'imgBg', skin: 'common/bg_EliteCall1.jpg', runtime: 'uiScript/AutoImage' })]),
  row({ x: 20, y: 420, width: 710, height: 92 }, []),
  image({ var: 'btnAddHero', skin: 'img/grid/empty.png', x: 375, y: 300, width: 160, height: 160, anchorX: 0.5, anchorY: 0.5 }, [
    image({ skin: 'img/baseUI/strip_1.png', x: 80, y: 80, anchorX: 0.5, anchorY: 0.5, scaleX: 1.5, scaleY: 1.5 }),
    words('请选择要回退的英雄', { x: -120, y: 232, width: 400, align: 'center', fontSize: 26 }),
    script('uiScript/ScaleClick'),
  ]),
  box({ var: 'boxHeroDetail', width: 750, height: 512 }, [
    box({ var: 'boxHeroClick', x: 225, y: 80, width: 300, height: 340, mouseEnabled: true }, [script('uiScript/ScaleClick')]),
    box({ x: 375, y: 414, scaleX: 0.72, scaleY: 0.72 }, [
      box({ var: 'boxModel', x: -145, y: -417, width: 290, height: 417, mouseEnabled: false }),
      box({ var: 'effectBox', mouseEnabled: false }),
    ]),
    image({ skin: 'img/herocut/plate.png', x: 90, y: 120, width: 56, height: 206 }, [
      title('', { var: 'labHeroName', x: 8, y: 66, width: 40, height: 134, fontSize: 36, wordWrap: true, leading: -6 }),
      image({ var: 'imgCamp', x: 8, y: 26, width: 40, height: 40 }),
    ]),
    box({ y: 420, width: 750, height: 92 }, [
      ...state('btnStarList0', 'labHeroLavel0', 80),
      growArrow(353, 32),
      ...state('btnStarList1', 'labHeroLavel1', 430),
    ]),
  ]),
  words('6星至9星英雄可回退至5星，并返还相应的培养材料', { y: 516, width: 750, align: 'center', fontSize: 22 }),
  words('获得预览', { y: 546, width: 750, align: 'center', fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 20, width: 710, top: 582, bottom: 92 }),
  returnsList('listProp', { x: 30, width: 690, top: 592, bottom: 100, repeatX: 4, spaceX: 30 }),
  blueButton('普通回退', { var: 'btnHeroBack', x: 130, bottom: 10, width: 190 }),
  box({ var: 'boxMoneyBox', x: 256, width: 190, height: 48, bottom: 26, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 10, y: 4, width: 170, height: 40 }),
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 54, height: 46, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
  pictureButton('img/baseUI/strip_1.png', { var: 'btnPropAdd', x: 462, bottom: 28 }),
  hint({ x: 430, bottom: 72 }),
  goldButton('回退', { var: 'btnBackTo', x: 620, bottom: 10, width: 220 }),
  countdown({ x: 20, y: 376 }),
  rules,
])

export const ActTimechangeUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, top: 0, bottom: 0, clip: true }, [image({ var: 'imgBg', skin: 'common/Temple3.jpg', centerY: 0 })]),
  title('神魔置换', { width: 750, height: 56, fontSize: 46 }),
  countdown({ x: 12, y: 14 }),
  rules,
  words('任意神魔5星英雄，可被置换成其他神魔英雄', { ...outlined, y: 56, width: 750, align: 'center', fontSize: 22 }),
  box({ width: 750, height: 850, centerY: 0 }, [...heroChange(84), hint({ x: 498, y: 644 })]),
])
