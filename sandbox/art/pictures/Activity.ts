/*
 * Builds a table from picture file names to a size and a draw function that returns SVG markup.
 * The pieces of a picture are strings joined with +, so what comes later in the sum is painted
 * over what comes before. Helpers such as title, entry and posters make whole records as the
 * module loads, while the draw functions written out here do their work when they are called.
 */
import { goods } from '../items'
import { alpha, gold, jade, lacquer, wood } from '../palette'
import { at, each, edge, linear, path, radial, rect } from '../svg'
import { buttonFace, closeButton, mountedFace, say, sheet } from '../ui'
import { sheen } from '../paint'
import { chest } from './baseUI'
import { entry, even, type Pictures, posters, ring, row, title, veil } from './picture'

export const Activity: Pictures = {
  ...posters(750, 138, {
    'hoildaygift.jpg': { mood: 'autumn', title: '佳节商城', hero: '小满', pile: ['peach', 'chest'], high: true },
    'summershop.jpg': { mood: 'day', title: '夏日特卖', hero: '竹团', pile: ['gourd', 'peach'], high: true },
    'exchange.jpg': { mood: 'demon', title: '妖王兑换', hero: '石岳', pile: ['token', 'chest'], high: true },
    'summerlogin.jpg': { mood: 'heaven', title: '夏日好礼', hero: '竹团', pile: ['peach'], high: true },
    'summerdrop.jpg': { mood: 'spring', title: '夏日小卖部', hero: '竹团', pile: ['ice'], high: true },
  }),
  'name.png': title('锦囊之谜', 76),
  'MJTX_name.png': title('云游仙境', 76),
  'MXRZ_name.png': title('功劳簿', 76),
  'MJTX_award.png': entry('chest', '仙境宝藏', '#6a5696'),
  'MXRZ_more.png': entry('exp', '更多奖励', jade.deep),
  'bought.png': {
    size: [84, 84],
    // The triangle's right angle lies in the top left corner. Its centroid is (84 + 0 + 0) / 3 =
    // 28 both ways, which is where the word stands, turned by -45 degrees to run along the slanted
    // side.
    draw: () =>
      path('M0,8 Q0,0 8,0 H84 L0,84Z', linear([lacquer.light, lacquer.deep])) +
      at(28, 28, say(0, 0, '已购', { size: 24, align: 'middle', colour: '#fff8e0' }), 1, -45),
  },
  'MXRZ_today.png': {
    size: [88, 34],
    // The notch cuts the right end back to x 78, so the word is centred at 38, near the middle of
    // the solid part and not at half the width.
    draw: () =>
      path('M2,2 H86 L78,17 L86,32 H2Z', linear([lacquer.light, lacquer.deep]), edge(gold.light, 2)) +
      say(38, 17, '今日', { size: 22, align: 'middle', colour: '#fff8e0' }),
  },
  'paper.png': { size: [725, 152], slice: even(36), draw: () => row(725, 152) },
  'btn.png': { size: [176, 70], draw: () => buttonFace('blue', '指定英雄', 176, 70, 27) },
  'close.png': { size: [64, 68], draw: () => at(32, 32, closeButton(30)) },
  'tab1.png': entry('chest', '奖励', lacquer.base),
  'tab2.png': entry('cup', '排行', '#3f6f94'),
  'tab3.png': entry('feather', '培养', jade.deep),
  'box5.png': { size: [104, 92], draw: () => at(52, 48, chest(3)) },
  'dengyu.png': { size: [60, 44], draw: () => each([10, 26], y => rect(4, y, 52, 9, 4, sheen(gold), edge(gold.dark, 2.2))) },

  'egg.png': { size: [220, 270], draw: () => at(110, 135, goods.egg(), 2.7) },
  'eggCracked.png': { size: [220, 270], draw: () => at(110, 135, goods.eggCracked(), 2.7) },

  // hero calls
  'EC_herobg.png': {
    size: [200, 290],
    draw: () =>
      rect(6, 10, 188, 274, 16, alpha('#1d0f16', 0.4)) +
      rect(3, 3, 194, 276, 16, linear(['#f6e3b0', '#c98a4a', '#7a3f2a']), edge(gold.dark, 3.5)) +
      rect(14, 14, 172, 254, 10, radial(['#7fb5c0', '#3f6f8a', '#22405a'], 0.5, 0.4, 0.8), edge(gold.dark, 3)),
  },
  'EC_UP.png': {
    size: [72, 60],
    draw: () =>
      at(
        36,
        30,
        path('M0,-27 L30,2 H14 V26 H-14 V2 H-30Z', linear(['#fff0a0', '#f2913a', '#c9392f']), edge('#5a1715', 3)) +
          say(0, 6, 'UP', { size: 24, align: 'middle', colour: '#fff', outline: '#5a1715', width: 4 }),
      ),
  },
  'EC_mask.png': { size: [104, 104], slice: even(18), draw: () => veil(104, 104) },
  'EC_sanjiao.png': {
    size: [28, 20],
    // The round join matters: a mitred corner at the top would reach about 2.4 units sideways,
    // past the margin of 2, and be cut off.
    draw: () => path('M2,2 H26 L14,18Z', sheen(gold), `stroke="${gold.dark}" stroke-width="2.4" stroke-linejoin="round"`),
  },

  // the seven-day trial carnival
  'Sday_bg1.png': { size: [740, 400], slice: [70, 60, 70, 60], draw: () => mountedFace(3, 2, 734, 392) },
  'Sday_card1.png': {
    size: [130, 221],
    // The red block ends at 156 + 46 = 202, just where the sheet ends (12 + 190), so both have to
    // move together.
    draw: () =>
      rect(5, 8, 120, 208, 14, alpha('#1d0f16', 0.35)) +
      rect(3, 3, 124, 208, 14, linear([wood.light, wood.base, wood.deep]), edge(wood.dark, 3)) +
      sheet(12, 12, 106, 190, 8) +
      rect(12, 156, 106, 46, 8, alpha(lacquer.base, 0.85)),
  },
  'Sday_card2.png': { size: [130, 221], slice: even(30), draw: () => ring(130, 215, 14, '#ffd75a', 6) },
}
