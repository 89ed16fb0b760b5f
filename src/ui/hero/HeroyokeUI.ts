/*
 * Lays out the popup for choosing a bonded hero: the chosen one on top, the candidates in a
 * scrolling grid, and below them the attributes that the bond adds. Candidates use the shared
 * `choice` cell, with its check mark and padlock. The note about missing attributes lies in the
 * area of the attribute list, so it is meant for when that list is empty.
 */
import { box, image, label, list } from '../../engine'
import { blueButton, closeButton, goldButton, ink, pictureButton, popup, words } from '../pieces'
import { choice } from './pieces'

/**
 * The grid is cut to whole cells: five across take 5 * 120 + 4 * 6 = 624 of 628, and three rows
 * take 3 * 120 + 2 * 6 = 372, the full height. Attribute cells fit likewise, 2 * 290 + 30 = 610.
 */
export const HeroyokeUI = popup('羁绊英雄选择', { width: 730, height: 940 }, [
  image({ skin: 'img/herocut/ditu.png', x: 50, y: 78 }),
  image({ var: 'boxCtn', skin: 'img/grid/bg_qua0.png', x: 305, y: 108, width: 120, height: 120 }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTips', x: 652, y: 112 }),
  image({ skin: 'img/baseUI/bg5.png', x: 50, y: 280, width: 630, height: 386 }),
  list(
    {
      var: 'listHero',
      x: 53,
      y: 286,
      width: 628,
      height: 372,
      repeatX: 5,
      spaceX: 6,
      spaceY: 6,
      vScrollBarSkin: ' ',
      runtime: 'uiScript/FieldList',
    },
    choice('play/sacrifice/SacrificeHeroCell'),
  ),
  image({ skin: 'img/baseUI/line.png', x: 100, y: 700, width: 530 }),
  label({ text: '属性加成', y: 672, width: 730, align: 'center', fontSize: 26, color: ink.accent }),
  words('暂无羁绊属性', { var: 'noAnythingBox', y: 756, width: 730, align: 'center' }),
  list(
    { var: 'listAttr', x: 60, y: 722, width: 610, repeatX: 2, spaceX: 30, spaceY: 8 },
    box({ width: 290, height: 40, runtime: 'play/common/AttrCell' }, [
      image({ skin: 'img/baseUI/di_num.png', width: 290, height: 40 }),
      image({ name: 'imgType', x: 10, y: 1 }),
      words('', { name: 'labType', x: 56, height: 40, valign: 'middle' }),
      words('', { name: 'labValue', x: 140, width: 134, height: 40, align: 'right', valign: 'middle', color: ink.dark }),
    ]),
  ),
  blueButton('卸下', { var: 'btnOff', x: 236, y: 852 }),
  goldButton('保存', { var: 'btnOn', x: 494, y: 852 }),
  closeButton(),
])
