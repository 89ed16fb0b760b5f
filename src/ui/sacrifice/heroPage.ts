/*
 * Lays out page 0, where heroes are put in for sacrifice: a list that stretches with the view, and
 * below it the counts and three buttons, tied to the bottom edge.
 */
import { image, list } from '../../engine'
import { choice } from '../hero/pieces'
import { blueButton, camps, ink, redButton, words } from '../pieces'
import { cauldron, sacrificePage } from './pieces'

/**
 * Five cells and four gaps of 4 share 616, which leaves (616 - 16) / 5 = 120 for each cell. The
 * 0/15 is an opening text and sets no limit by itself.
 */
export const heroPage = sacrificePage(0, [
  cauldron,
  camps('list0Camp', 628, 268),
  image({ skin: 'img/baseUI/bg5.png', x: 2, width: 624, top: 364, bottom: 140 }),
  list(
    {
      var: 'list0Hero',
      x: 6,
      width: 616,
      top: 372,
      bottom: 148,
      repeatX: 5,
      spaceX: 4,
      spaceY: 4,
      vScrollBarSkin: ' ',
      runtime: 'uiScript/FieldList',
    },
    choice('play/sacrifice/SacrificeHeroCell'),
  ),
  words('可献祭英雄:', { x: 20, bottom: 98, fontSize: 26 }),
  words('', { var: 'lab0Num', x: 168, bottom: 98, fontSize: 26, color: ink.dark }),
  words('已放入英雄:0/15', { var: 'lab0SelectNum', x: 380, width: 230, bottom: 98, align: 'right', fontSize: 26, color: ink.accent }),
  blueButton('快速放入', { var: 'btn0Quick', x: 108, bottom: 10, width: 186 }),
  blueButton('取消放入', { var: 'btn0Cancel', x: 314, bottom: 10, width: 186 }),
  redButton('献祭', { var: 'btn0Sacrifice', x: 520, bottom: 10, width: 186 }),
])
