/** The welfare hub: signs of its tabs, sign-in marks and the two month cards. */
import { alpha, azure, gold, jade, lacquer } from '../palette'
import { at, edge, rect } from '../svg'
import { mountedFace, stamp } from '../ui'
import { even, family, type Pictures, posters, tabSign } from './picture'

/**
 * The first column becomes the file name, so rows may be reordered freely, but a repeated name
 * would silently replace the earlier picture.
 */
const tabs: [file: string, sign: string, word: string, colour: string][] = [
  ['Sign', 'calendar', '签到', lacquer.base],
  ['Sign1', 'ingot', '登录基金', '#c9772f'],
  ['Sign2', 'coin', '成长基金', jade.deep],
  ['Sign3', 'moon', '月卡', '#6a5696'],
  ['Sign4', 'chest', '周限购', azure.deep],
  ['Sign5', 'crystal', '月限购', '#8d5a9a'],
  ['Sign6', 'stone-tower', '爬塔基金', '#3f6f94'],
  ['Sign7', 'hourglass', '快战基金', '#b5452f'],
  ['Sign8', 'bag', '每日充值', '#c9772f'],
  ['Sign9', 'present', '累充', lacquer.base],
  ['Sign10', 'friends', '分享', jade.deep],
]
/**
 * The two marks share one size and centre, so either fits the same place.
 */
export const Welfare: Pictures = {
  ...family(
    tabs,
    ([file]) => `${file}.png`,
    ([, sign, word, colour]) => tabSign(sign, word, colour),
  ),
  ...posters(711, 264, {
    'bg1.jpg': { mood: 'spring', hero: '月弦', pile: ['ingot', 'moon'] },
    'bg2.jpg': { mood: 'dusk', hero: '云将军', pile: ['ingot', 'crystal'] },
  }),
  'mark_0.png': { size: [110, 74], draw: () => at(55, 37, stamp('已领取', 25)) },
  'mark_1.png': { size: [110, 74], draw: () => at(55, 37, stamp('可补领', 25, '#2c7069')) },
  'Sign_get.png': {
    size: [144, 144],
    slice: even(40),
    // Three strokes of 9, 5 and 1.8 follow one outline, each painted over the wider one before,
    // which leaves 2 pixels of dark gold on both sides of the bright band. The glow, 13 wide about
    // x 7, ends half a pixel inside the canvas; a wider one would be cut. The corners end at 8 +
    // 17 = 25, within the slice of 40, and so keep their shape.
    draw: () =>
      rect(7, 7, 130, 130, 18, 'none', edge(alpha('#fff0a0', 0.5), 13)) +
      rect(8, 8, 128, 128, 17, 'none', edge(gold.dark, 9)) +
      rect(8, 8, 128, 128, 17, 'none', edge('#ffc63a', 5)) +
      rect(8, 8, 128, 128, 17, 'none', edge(gold.light, 1.8)),
  },
  'pare_0.png': { size: [400, 300], slice: [60, 60, 60, 60], draw: () => mountedFace(2, 2, 396, 292) },
}
