/** The leaderboards: side tabs, the guild emblem and one banner a board. */
import { glyph } from '../items'
import { gold, jade, lacquer, shade, tint } from '../palette'
import { at, edge, linear, path } from '../svg'
import { type Pictures, posters, sideTabs } from './picture'

/**
 * With high set to true the titles stand at 46 from the top and, at these lengths, come out at the
 * limit of 50. No seed is given, so the first character of the title picks the landscape. A hero's
 * name that the roster lacks falls back to its first hero without an error.
 */
export const rank: Pictures = {
  ...sideTabs({ 'btn0.png': '本服', 'btn1.png': '跨服' }, 80, 150),
  ...posters(
    621,
    179,
    {
      'tab0.png': { mood: 'day', title: '玲珑塔', hero: '青岚', high: true },
      'tab2.png': { mood: 'autumn', title: '仙盟', hero: '赤羽', high: true },
      'tab3.png': { mood: 'dusk', title: '演武场', hero: '石岳', high: true },
      'tab4.png': { mood: 'jade', title: '战力', hero: '狐十七', high: true },
      'tab5.png': { mood: 'spring', title: '历险', hero: '小满', high: true },
      'tab8.png': { mood: 'night', title: '跨服天梯', hero: '玄烛', high: true },
    },
    true,
  ),
  'guild.png': {
    size: [92, 96],
    // The inner shield has no fill, only a rim, so the jade shows through it.
    draw: () =>
      at(
        46,
        46,
        path(
          'M0,-42 L38,-28 V8 Q34,34 0,46 Q-34,34 -38,8 V-28Z',
          linear([tint(jade.base, 0.3), jade.base, jade.dark]),
          edge(gold.base, 4),
        ) +
          path('M0,-32 L29,-21 V8 Q26,26 0,36 Q-26,26 -29,8 V-21Z', 'none', edge(shade(lacquer.base, 0.2), 2)) +
          glyph('flying-flag', '#ffe27a', 48),
      ),
  },
}
