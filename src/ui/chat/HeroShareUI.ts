/*
 * Lays out a small 215 x 150 bubble with two buttons, one above the other: share to the world
 * channel, or to the guild channel.
 */
import { image, view } from '../../engine'
import { blueButton } from '../pieces'

export const HeroShareUI = view({ width: 215, height: 150 }, [
  image({ skin: 'img/baseUI/tips_1.png', width: 215, height: 150 }),
  blueButton('分享到世界频道', { var: 'btn2World', x: 107, y: 42, width: 194, height: 62, labelSize: 22 }),
  blueButton('分享到仙盟频道', { var: 'btn2Guild', x: 107, y: 110, width: 194, height: 62, labelSize: 22 }),
])
