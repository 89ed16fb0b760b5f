/*
 * Lays out the bag as a column of six tabs beside six bodies in one shared space: five grids and
 * the fairy box. The bodies come in the order of the tabs, and the code that uses the view has to
 * show just one. One builder makes the grids, and the place given to it can change the bounds but
 * not the field name, which is set after the spread.
 */
import { box, image, type LayoutNode, list, type Props, tab } from '../../engine'
import { blueButton, hanging, iconTap, ink, outlined, page, pageTitle, sheet, wordTab, words } from '../pieces'

/**
 * Centred in the 150 wide cell: 15 + 120 + 15.
 */
const icon = box({ name: 'boxCtn', x: 15, y: 8, width: 120, height: 120 })
/**
 * The name varies because the cell classes differ: dotUse for props and fragments, dotMake for
 * fairies.
 */
const dot = <const N extends string>(name: N) => image({ name, skin: 'img/baseUI/dian0.png', x: 119, y: -4 })

/** A grid that is never bare. The cells are the same class under the name of what they show. */
const grid = <const V extends string, const R extends string, const C extends readonly LayoutNode[]>(
  name: V,
  runtime: R,
  parts: C,
  place: Props = {},
) =>
  list(
    { x: 14, width: 600, top: 80, bottom: 18, repeatX: 4, vScrollBarSkin: ' ', ...place, var: name, runtime: 'uiScript/FieldList' },
    box({ width: 150, height: 137, runtime }, [iconTap, icon, ...parts]),
  )

/**
 * The bar lies 3 inside its trough on every side, 102 by 16 in 108 by 22. The count comes last so
 * that it is drawn over the bar.
 */
const progress = [
  image({ name: 'progBg', skin: 'img/baseUI/Progress3bg.png', x: 21, y: 101, width: 108, height: 22 }),
  image({ name: 'progBar', skin: 'img/baseUI/Progress3.png', x: 24, y: 104, width: 102, height: 16, runtime: 'uiScript/ProgBar' }),
  words('', { ...outlined, name: 'labNum', x: 15, y: 100, width: 120, align: 'center', fontSize: 20 }),
] as const

/** What a fairy is made of: those that are missing stand there grey. */
const fragment = box({ width: 104, height: 124, runtime: 'play/bag/BagFairyCell' }, [
  iconTap,
  box({ name: 'boxCtn', x: 4, width: 96, height: 96 }),
  words('', { name: 'labNum', y: 98, width: 104, align: 'center', fontSize: 22, color: ink.dark }),
  image({ name: 'dotMake', skin: 'img/baseUI/dian0.png', x: 82, y: -4 }),
])
/**
 * The class names cross over: this box is a BagFairyFargCell, and the fragments in it are
 * BagFairyCell, the class that listFairy uses too. BagFairyCell therefore has to work both with
 * labNum and without it. The paper is 6 shorter than the cell, which parts the rows, since the
 * outer list sets only spaceX.
 */
const fairy = box({ width: 294, height: 164, runtime: 'play/bag/BagFairyFargCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 294, height: 158 }),
  box({ name: 'boxCtn', x: 18, y: 12, width: 106, height: 106 }),
  words('', { name: 'labName', x: 2, y: 122, width: 138, align: 'center', fontSize: 22, color: ink.dark }),
  list({ name: 'listFrag', x: 146, y: 16, width: 136, height: 128, repeatY: 1, hScrollBarSkin: ' ' }, fragment),
])

/**
 * listEquip stops at bottom 96 to leave room for the sell button. That button is no child of the
 * list, so it has to be shown and hidden separately. The four word tabs take 4 * 147 + 3 * 4 =
 * 600, the width of a grid, and both fairy bodies start below them at 144.
 */
export const BagUI = page([
  tab({ var: 'tabType', x: 666, y: 200 }, [
    hanging(0, 'img/bag/btn_0.png', 'dotProp', '', 158),
    hanging(1, 'img/bag/btn_2.png', '', '', 158),
    hanging(2, 'img/bag/btn_3.png', 'dotFrag', '', 158),
    hanging(3, 'img/bag/btn_1.png', '', '', 158),
    hanging(4, 'img/bag/mingge.png', '', '', 158),
    hanging(5, 'img/bag/btn_5.png', 'dotFairy', '', 158),
  ]),
  sheet,
  pageTitle('背包'),
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 66, bottom: 10 }),
    grid('listProp', 'play/bag/BagPropCell', [dot('dotUse'), image({ name: 'imgTime', skin: 'img/bag/limited.png', x: 15, y: 8 })]),
    grid('listEquip', 'play/bag/BagEquipCell', [], { bottom: 96 }),
    grid('listFrag', 'play/bag/BagFragCell', [...progress, dot('dotUse')]),
    grid('listRune', 'play/bag/BagRuneCell', []),
    grid('listMingGe', 'play/bag/BagMingGeCell', []),
    blueButton('一键出售', { var: 'btnEquSell', x: 314, bottom: 18 }),
    box({ var: 'boxFairy', width: 628, top: 0, bottom: 0 }, [
      tab({ var: 'tabFairy', x: 14, y: 72, space: 4 }, [
        wordTab(0, '全部', 147),
        wordTab(1, '通用仙器', 147),
        wordTab(2, '专属仙器', 147),
        wordTab(3, '碎片', 147),
      ]),
      grid('listFairy', 'play/bag/BagFairyCell', [dot('dotMake')], { top: 144 }),
      box({ var: 'boxFairyFarg', width: 628, top: 144, bottom: 18 }, [
        list({ var: 'listFairyFarg', x: 16, width: 596, top: 0, bottom: 0, repeatX: 2, spaceX: 8, vScrollBarSkin: ' ' }, fairy),
      ]),
    ]),
  ]),
])
