/*
 * Lays out the hero overview as three hanging tabs and the pages they stand for: a grid of heroes
 * with capacity and buttons, a second grid without them, and the totem page. `box0` and `box1`
 * fill the same rectangle, so one must be hidden while the other is in use. Both grids draw on the
 * same list settings and the same cell holder, and differ in their cells and in the room left
 * below.
 */
import { box, image, list, script, tab } from '../../engine'
import { blueButton, camps, emptyNote, hanging, ink, page, pictureButton, redDot, sheet, words } from '../pieces'
import { totemPage } from './totemPage'

/**
 * Four cells of 150 fill the width of 600, so a wider cell needs another `repeatX`. Each list adds
 * its own `bottom`, 8 more than that of the ground behind it.
 */
const heroes = { x: 14, width: 600, top: 124, repeatX: 4, vScrollBarSkin: ' ', runtime: 'uiScript/FieldList' } as const
/**
 * One node serves in the cells of both lists, so changing it here changes both. The 15 around it
 * centres 120 in a cell of 150.
 */
const ctn = box({ name: 'boxCtn', x: 15, y: 15, width: 120, height: 120 })

/**
 * In a hero cell the order is the depth: the holder comes first, then the dimming lock, then the
 * marks, which stay visible on top.
 */
export const HeroUI = page([
  tab({ var: 'tabType', x: 666, y: 200, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/herocut/tab0.png', 'imgDot0'),
    hanging(1, 'img/herocut/tab1.png'),
    hanging(2, 'img/herocut/tab2.png', 'imgDot2'),
  ]),
  sheet,
  box({ var: 'box0', x: 21, width: 628, top: 119, bottom: 153 }, [
    camps('list0Camp', 628, 14),
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 116, bottom: 88 }),
    list(
      { var: 'list0Hero', ...heroes, bottom: 96 },
      box({ width: 150, height: 150, runtime: 'play/hero/HeroCell' }, [
        script('uiScript/ScaleClick'),
        ctn,
        box({ name: 'imgLock', x: 15, y: 15, width: 120, height: 120 }, [
          image({ skin: 'img/baseUI/mask.png', width: 120, height: 120, alpha: 0.6 }),
          image({ skin: 'img/baseUI/suo1.png', x: 28, y: 26 }),
        ]),
        image({ name: 'imgInPostion', skin: 'img/herocut/zhan.png', x: 104, y: 104 }),
        image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 121, y: 1 }),
      ]),
    ),
    emptyNote('这个阵营还没有英雄'),
    image({ skin: 'img/baseUI/di_num.png', x: 34, bottom: 24, width: 200, height: 44 }),
    words('', { var: 'labCapacity', x: 54, bottom: 24, height: 44, valign: 'middle', fontSize: 26, color: ink.dark }),
    pictureButton('img/baseUI/strip_1.png', { var: 'btnAddCap', x: 214, bottom: 23 }),
    blueButton('我要变强', { var: 'btnStrong', x: 350, bottom: 10, width: 180, height: 70, labelSize: 28 }),
    blueButton('布阵', { var: 'btnPosition', x: 534, bottom: 10, width: 160, height: 70, labelSize: 28 }, [
      redDot('imgDotPosition', { x: 141, y: -4 }),
    ]),
  ]),
  box({ var: 'box1', x: 21, width: 628, top: 119, bottom: 153 }, [
    camps('list1Camp', 628, 14),
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 116, bottom: 10 }),
    list(
      { var: 'list1Hero', ...heroes, bottom: 18 },
      box({ width: 150, height: 150, runtime: 'play/hero/HeroTJCell' }, [script('uiScript/ScaleClick'), ctn]),
    ),
  ]),
  totemPage,
])
