/*
 * Lays out the confirmation for sacrificing heroes, with a list of what they yield.
 */
import { image } from '../../engine'
import { blueButton, closeButton, popup, redButton, words } from '../pieces'
import { returnsList } from './returnsList'

/**
 * `tipBox` warns about heroes of five stars or more and starts visible, so it must be hidden when
 * none is included.
 */
export const SacrificeHeroUI = popup('英雄献祭', { width: 680, height: 640 }, [
  words('献祭可获得以下资源：', { y: 78, width: 680, align: 'center', fontSize: 26 }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 120, width: 620, height: 336 }),
  returnsList('listItem', { x: 40, y: 132, width: 600, height: 312 }),
  words('本次献祭包含5星及以上的英雄，是否确定献祭？', { var: 'tipBox', y: 470, width: 680, align: 'center', color: '#db1b0d' }),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 552 }),
  redButton('献祭', { var: 'btnSure', x: 468, y: 552 }),
  closeButton(),
])
