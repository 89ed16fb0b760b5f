/*
 * Lays out the popup for choosing a hero to turn back, filtered by camp.
 */
import { image, list } from '../../engine'
import { choice } from '../hero/pieces'
import { camps, closeButton, emptyNote, goldButton, popup } from '../pieces'

/**
 * Three gaps of 30 leave 120 of the list's 570 for each of the four columns.
 */
export const Heroback2UI = popup('回退英雄选择', { width: 690, height: 930 }, [
  camps('list0Camp', 690, 78),
  image({ skin: 'img/baseUI/bg5.png', x: 26, y: 180, width: 638, height: 596 }),
  list(
    {
      var: 'list0Hero',
      x: 60,
      y: 196,
      width: 570,
      height: 566,
      repeatX: 4,
      spaceX: 30,
      spaceY: 25,
      vScrollBarSkin: ' ',
      elasticEnabled: true,
      runtime: 'uiScript/FieldList',
    },
    choice('play/sacrifice/SacrificeHeroCell'),
  ),
  emptyNote('没有可以回退的英雄'),
  goldButton('确定', { var: 'btnSure', x: 345, y: 846 }),
  closeButton(),
])
