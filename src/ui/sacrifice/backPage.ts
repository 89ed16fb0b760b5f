/*
 * Lays out page 3, where a hero falls back to a lower star. The hall, stars and texts have fixed
 * places, while the list hangs between top and bottom and takes whatever height the view leaves.
 */
import { box, image } from '../../engine'
import { namePlate } from '../hero/pieces'
import { blueButton, goldButton, ink, pictureButton, row, words } from '../pieces'
import { emptySlot, fallCost, fallen, hall, sacrificePage } from './pieces'
import { returnsList } from './returnsList'

/**
 * The request to choose is a child of the slot, so hiding the slot hides it too. The slot is
 * centred on 314, 360, which puts its top at 280 and the text at 280 + 316 = 596, inside the row
 * from 564 to 656 where the stars also stand. Model and effect ignore the mouse, so that a click
 * on them reaches box3HeroClick.
 */
export const backPage = sacrificePage(3, [
  // its title is that of the event
  hall('common/bg_EliteCall1.jpg', 560, { x: -61, y: -106 }),
  box({ var: 'box3HeroClick', x: 144, y: 124, width: 340, height: 430, mouseEnabled: true }, [
    box({ var: 'box3Model', x: 25, width: 290, height: 417, mouseEnabled: false }),
    box({ var: 'box3EffectBox', x: 25, width: 290, height: 417, mouseEnabled: false }),
  ]),
  row({ x: 2, y: 564, width: 624, height: 92 }, []),
  emptySlot('btn3AddHero', { x: 314, y: 360 }, [
    words('请选择要回退的英雄', { x: -120, y: 316, width: 400, align: 'center', fontSize: 26 }),
  ]),
  namePlate('lab3HeroName', 'img3Camp', { var: 'img3Plate', x: 40, y: 70 }),
  fallen('box3StarList', 'lab3HeroLavel', { x: 60, y: 574 }),
  words('10星及以上任意英雄可回退至9星，并返还相应的培养材料', { y: 662, width: 628, align: 'center', fontSize: 22 }),
  words('获得预览', { y: 694, width: 628, align: 'center', fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 2, width: 624, top: 732, bottom: 148 }),
  returnsList('list3Prop', { x: 14, width: 600, top: 742, bottom: 156 }),
  fallCost('box3MoneyBox', { x: 214, bottom: 94 }),
  pictureButton('img/baseUI/strip_1.png', { var: 'btn3PropAdd', x: 436, bottom: 96 }),
  blueButton('活动回退', { var: 'btn3HeroBack', x: 98, bottom: 10, width: 170, labelSize: 28 }),
  goldButton('回退', { var: 'btn3BackTo', x: 314, bottom: 10, width: 220 }),
])
