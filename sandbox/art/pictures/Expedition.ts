/** The expedition: nodes and chests of its map, and the three ways to choose. */
import { glyph } from '../items'
import { alpha, azure, gold, ink, jade, lacquer, quality, shade } from '../palette'
import { banner, view } from '../scene'
import { at, edge, ellipse, linear, path, rect } from '../svg'
import { brush, say, tick } from '../ui'
import { sheen } from '../paint'
import { chest } from './baseUI'
import { crop, entry, numbered, type Picture, type Pictures, stand } from './picture'

export const hired: Picture = {
  size: [44, 44],
  // The diamond reaches 20 from the centre and its mitred outline about 1.8 more, which just fits
  // the half width of 22.
  draw: () =>
    at(
      22,
      22,
      path('M0,-20 L20,0 L0,20 L-20,0Z', linear([azure.base, azure.deep]), edge(gold.base, 2.5)) +
        say(0, 0, '援', { size: 24, title: true, align: 'middle', colour: '#fff3c4', outline: azure.dark, width: 3 }),
    ),
}
/**
 * A round pedestal, painted from the shadow up. The top may be a gradient, since it serves just as
 * a fill, but side must be a colour of six hex digits because shade() parses it. The body's sides
 * at x 6 and 124 meet the ends of the top ellipse (65 - 59 and 65 + 59).
 */
const base = (top: string, side: string) =>
  ellipse(65, 40, 60, 19, alpha(ink, 0.3)) +
  path('M6,28 V38 Q65,72 124,38 V28Z', side, edge(shade(side, 0.6), 3)) +
  ellipse(65, 27, 59, 20, top, edge(shade(side, 0.6), 3)) +
  ellipse(65, 26, 42, 13, 'none', edge(alpha(gold.base, 0.9), 3))
export const Expedition: Pictures = {
  'Hire.png': hired,
  'btn_1.png': { size: [130, 64], draw: () => base(linear(['#eef4f6', '#b5cad4']), '#6f8fa3') },
  'btn_2.png': { size: [130, 64], draw: () => base(linear(['#fff0b8', '#e3a84a']), '#a8652c') },
  'Icon_1.png': {
    size: [92, 100],
    draw: () =>
      ellipse(46, 50, 42, 42, sheen(gold), edge(gold.dark, 3)) +
      ellipse(46, 50, 34, 34, linear([lacquer.light, lacquer.deep]), edge(lacquer.dark, 2)) +
      at(46, 50, glyph('crossed-swords', '#ffe9ae', 52)),
  },
  'Icon_2.png': { size: [92, 100], draw: () => at(20, 96, banner(0, 0, '', jade.base, 0.72)) + at(52, 42, tick('#ffe27a'), 0.62) },
  'box_1.png': { size: [104, 92], draw: () => at(52, 48, chest(1)) },
  'box_2.png': { size: [104, 92], draw: () => at(52, 48, chest(1, true)) },
  ...numbered(
    'tab_#.jpg',
    [
      ['普通', 'day', '小满'],
      ['困难', 'dusk', '赤羽'],
      ['噩梦', 'demon', '玄烛'],
    ] as const,
    ([word, mood, who], i) => ({
      size: [204, 300],
      // The frame takes quality 1, 3 and 5 for i = 0, 1 and 2: green, purple, red. A fourth row
      // would ask for quality[7], which does not exist, and fail on .deep. Both frames follow the
      // same line, so the light stroke of 2 leaves 2 units of the dark stroke of 6 on either side.
      draw: () =>
        crop(204, 300, view(204, 300, mood, { seed: 4 + i, horizon: 0.78, tall: 1.5 }) + stand(who, 98, 290, 0.56)) +
        rect(3, 3, 198, 294, 4, 'none', edge(quality[i * 2 + 1].deep, 6)) +
        rect(3, 3, 198, 294, 4, 'none', edge(gold.light, 2)) +
        at(102, 38, brush(word, 46)),
    }),
  ),
  'aid.png': entry('friends', '助阵', '#5f9a4a'),
  'video.png': entry('film-projector', '录像', '#3f6f94'),
}
