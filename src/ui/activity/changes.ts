/*
 * Lays out two pages that change heroes: one sets a hero back and previews what is returned, the
 * other swaps one hero for another. Both use the same countdown, rules button and bouncing hint,
 * and borrow larger parts from the hero, recruit and sacrifice pieces. The pages differ in how
 * they meet a change in height: the first stretches its list, the second keeps a block of 850
 * centred.
 */
import { box, image, type Props, script, view } from '../../engine'
import { namePlate } from '../hero/pieces'
import { blueButton, goldButton, ink, outlined, pictureButton, row, timeLeft, title, words } from '../pieces'
import { heroChange } from '../recruit/pieces'
import { emptySlot, fallCost, fallen } from '../sacrifice/pieces'
import { returnsList } from '../sacrifice/returnsList'

/** Says above a cost that there is too little of it. */
const hint = (place: Props) =>
  image({ var: 'moveTipImg', skin: 'img/maoxian/bubble.png', width: 124, height: 62, ...place, mouseEnabled: false }, [
    words('点击获取', { width: 124, height: 44, align: 'center', valign: 'middle', fontSize: 22 }),
    script('uiScript/Movement', { speed: 600, distance: 3 }),
  ])

/**
 * The name `labTime` is the same on both pages; just the place differs.
 */
const countdown = (place: Props) => timeLeft('labTime', '活动时间：', place)
/**
 * One node used by both pages, so its position and name cannot differ between them without making
 * it a function like `countdown`.
 */
const rules = pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 704, y: 40 })

/**
 * The empty slot and `boxHeroDetail` cover the same area, before and after a hero is chosen. The
 * model stands with its bottom middle on (375, 414); at 0.63 it is about 183 by 263, well inside
 * the tap area of 300 by 340. Below y 582 the sheet stretches, while the costs, buttons and hint
 * hang from the bottom edge. The hint needs its own `bottom` for that reason: it has to stay above
 * the plus button.
 */
export const ActHerobackUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, height: 440, clip: true }, [image({ var: 'imgBg', skin: 'common/bg_EliteCall1.jpg', runtime: 'uiScript/AutoImage' })]),
  row({ x: 20, y: 420, width: 710, height: 92 }, []),
  emptySlot('btnAddHero', { x: 375, y: 300 }, [
    words('请选择要回退的英雄', { x: -120, y: 232, width: 400, align: 'center', fontSize: 26 }),
  ]),
  box({ var: 'boxHeroDetail', width: 750, height: 512 }, [
    box({ var: 'boxHeroClick', x: 225, y: 80, width: 300, height: 340, mouseEnabled: true }, [script('uiScript/ScaleClick')]),
    box({ x: 375, y: 414, scaleX: 0.63, scaleY: 0.63 }, [
      box({ var: 'boxModel', x: -145, y: -417, width: 290, height: 417, mouseEnabled: false }),
      box({ var: 'effectBox', mouseEnabled: false }),
    ]),
    namePlate('labHeroName', 'imgCamp', { x: 90, y: 120 }),
    fallen('btnStarList', 'labHeroLavel', { x: 121, y: 430 }),
  ]),
  words('6星至9星英雄可回退至5星，并返还相应的培养材料', { y: 516, width: 750, align: 'center', fontSize: 22 }),
  words('获得预览', { y: 546, width: 750, align: 'center', fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 20, width: 710, top: 582, bottom: 92 }),
  returnsList('listProp', { x: 30, width: 690, top: 592, bottom: 100, repeatX: 4, spaceX: 30 }),
  blueButton('普通回退', { var: 'btnHeroBack', x: 130, bottom: 10, width: 190 }),
  fallCost('boxMoneyBox', { x: 246, bottom: 26 }),
  pictureButton('img/baseUI/strip_1.png', { var: 'btnPropAdd', x: 462, bottom: 28 }),
  hint({ x: 430, bottom: 72 }),
  goldButton('回退', { var: 'btnBackTo', x: 620, bottom: 10, width: 220 }),
  countdown({ x: 20, y: 376 }),
  rules,
])

/**
 * The hint comes after the nodes of `heroChange` and in the same centred box, so it lies over them
 * and moves with them on taller screens.
 */
export const ActTimechangeUI = view({ width: 750, top: 0, bottom: 0 }, [
  box({ width: 750, top: 0, bottom: 0, clip: true }, [image({ var: 'imgBg', skin: 'common/Temple3.jpg', centerY: 0 })]),
  title('神魔置换', { y: 4, width: 750, height: 56, fontSize: 40 }),
  countdown({ x: 12, y: 14 }),
  rules,
  image({ skin: 'img/baseUI/toast.png', x: 75, y: 60, width: 600, height: 42 }),
  words('任意神魔5星英雄，可被置换成其他神魔英雄', { ...outlined, y: 66, width: 750, align: 'center', fontSize: 22 }),
  box({ width: 750, height: 850, centerY: 0 }, [...heroChange(84), hint({ x: 498, y: 644 })]),
])
