/*
 * Lays out the screen where constellations are lit: the sky above, tabs for four kinds of heroes,
 * and a foot with bonuses, costs and the button. Each constellation takes its star positions from
 * `skies` and puts a light over each star under the same index, `star3` with `starLight3`. All
 * seven lie on the same spot and start hidden, as do the lights, so what is shown is decided while
 * the game runs. The first star of each has a picture of its own.
 */
import { box, image, list, type Props, script, tab, view } from '../../engine'
import { closeButton, goldButton, ink, outlined, pictureButton, wordTab, words } from '../pieces'
import { skies } from './skies'

/**
 * Makes x and y mean the middle of a picture. A star and its light share one position, so they
 * stay concentric even if their pictures differ in size.
 */
const middle = { anchorX: 0.5, anchorY: 0.5 }

/** A constellation: its lines, its stars, and the light over each. */
const constellation = <const N extends 1 | 2 | 3 | 4 | 5 | 6 | 7>(n: N) =>
  box({ var: `starContent${n}`, width: 750, height: 591, visible: false }, [
    image({ name: 'StarBack', skin: `img/Palace/star_xian${n}.png`, alpha: 0.8 }),
    ...skies[n - 1].map(([x, y], i) => image({ name: `star${i}`, skin: `img/Palace/star_y${i ? 1 : 2}.png`, x, y, ...middle })),
    ...skies[n - 1].map(([x, y], i) => image({ name: `starLight${i}`, skin: 'img/Palace/mask1.png', x, y, ...middle, visible: false })),
  ])

/**
 * Holds `moneyType` and `moneyValue`, the same names as the other box with the runtime MoneyCell,
 * in the palace shop. The two costs stand evenly: 110 to 350 and 400 to 640, with 110 left on
 * either side.
 */
const cost = <const V extends string>(name: V, x: number) =>
  box({ var: name, x, y: 488, width: 240, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
    image({ skin: 'img/baseUI/di_num.png', x: 20, y: 2, width: 220, height: 40 }),
    box({ name: 'moneyType', width: 44, height: 44 }),
    words('', { name: 'moneyValue', x: 56, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
  ])

/**
 * Kept apart from `outlined` so that `line` can lay it over that style.
 */
const bonus = { height: 32, valign: 'middle', fontSize: 22 } as const
/**
 * Later spreads win: `place` overrides `bonus`, which overrides `outlined`. What a caller writes
 * after the call wins over all three, as with the font size of 24 for `plusNameTxt`.
 */
const line = (place: Props) => ({ ...outlined, ...bonus, ...place }) as const

/**
 * The sky is 591 high and centred between 180 from the top and 650 from the bottom. On a screen
 * 1334 high that leaves 504, so it reaches out by 43.5 above and below; the foot, 670 high, comes
 * later and is drawn over it. `labNone` lies across the middle of `skillAttrList`, and `noLevelUp`
 * close to `btnAdd`, so showing both of a pair would make them collide. The lists hold ten, seven
 * and nine cells without scrolling, for instance 7 * 102 + 6 * 2 = 726 of 728.
 */
export const PalaceStarsUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, top: 180, bottom: 650, mouseThrough: true }, [
    box({ width: 750, height: 591, centerY: 0 }, [
      image({ var: 'backImage', skin: 'common/Palace_long.png' }),
      box({ var: 'backBox', width: 750, height: 591 }, [
        constellation(1),
        constellation(2),
        constellation(3),
        constellation(4),
        constellation(5),
        constellation(6),
        constellation(7),
      ]),
    ]),
  ]),
  tab({ var: 'tabType', x: 92, y: 118, space: 8, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, '战士', 134, 'tabDot0'),
    wordTab(1, '法师', 134, 'tabDot1'),
    wordTab(2, '坦克', 134, 'tabDot2'),
    wordTab(3, '辅助', 134, 'tabDot3'),
  ]),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 48, y: 148 }),
  closeButton({ x: 706, y: 148 }),
  box({ width: 750, height: 670, bottom: 0 }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 750, height: 112 }),
    words('', { ...line({ y: 4, width: 750 }), var: 'plusNameTxt', align: 'center', fontSize: 24, color: '#ffe6a3' }),
    list(
      { var: 'plusList', x: 14, y: 40, width: 724, height: 68, repeatX: 5, repeatY: 2, spaceY: 2 },
      box({ width: 144, height: 32, runtime: 'play/palace/view/PalaceSkillAttrCell2' }, [
        words('', { ...line({}), name: 'labType' }),
        words('', { ...line({ x: 74 }), name: 'labValue', color: '#a9f07e' }),
      ]),
    ),
    list(
      { var: 'list', x: 11, y: 118, width: 728, height: 132, repeatX: 7, spaceX: 2 },
      box({ width: 102, height: 132, runtime: 'play/palace/view/PalaceStarHeroCell' }, [
        image({ name: 'imgCtn1', skin: 'img/Palace/star_g1.png', x: 51, y: 48, ...middle }),
        image({ name: 'imgCtn', skin: 'img/Palace/star_f1.png', x: 3 }, [
          image({ name: 'boxCtn', x: 48, y: 48, ...middle }),
          image({ name: 'imgDot', skin: 'img/Palace/star_2.png', x: 64, y: 60 }, [
            words('', { ...outlined, name: 'levelTxt', width: 38, height: 38, align: 'center', valign: 'middle', fontSize: 20 }),
          ]),
        ]),
        words('', { ...outlined, name: 'nameTxt', y: 98, width: 102, align: 'center', fontSize: 22 }),
        script('uiScript/ScaleClick'),
      ]),
    ),
    image({ skin: 'img/baseUI/paper_6.png', x: -2, y: 254, width: 754, height: 430 }),
    words('加成总览', { y: 276, width: 750, align: 'center', fontSize: 28, color: ink.accent }),
    image({ skin: 'img/baseUI/bg5.png', x: 30, y: 316, width: 690, height: 152 }),
    list(
      { var: 'skillAttrList', x: 48, y: 326, width: 660, height: 132, repeatX: 3, repeatY: 3, spaceY: 4 },
      box({ width: 220, height: 40, runtime: 'play/palace/view/PalaceSkillAttrCell' }, [
        image({ name: 'imgType', y: 3, width: 34, height: 34 }),
        words('', { name: 'labType', x: 42, height: 40, valign: 'middle' }),
        words('', { name: 'labValue', x: 122, height: 40, valign: 'middle', color: ink.dark }),
      ]),
    ),
    words('点亮星辰，强化该职业的所有英雄', { var: 'labNone', y: 378, width: 750, align: 'center' }),
    cost('cost1', 110),
    cost('cost2', 400),
    goldButton('点亮', { var: 'btnAdd', x: 375, y: 590 }),
    words('星宿图已满级', { var: 'noLevelUp', y: 560, width: 750, align: 'center', fontSize: 30, color: ink.accent }),
  ]),
])
