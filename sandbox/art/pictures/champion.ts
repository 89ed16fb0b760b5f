/** The championship: its bracket, plates, dice and season result. */
import { glyph } from '../items'
import { hats } from '../hero/gear'
import { alpha, azure, gold, ink, jade, lacquer, paper, shade, wood } from '../palette'
import { at, each, edge, ellipse, group, linear, path, radial, rect, stroke } from '../svg'
import { brush, buttonFace, knob, mountedFace, rosette, rule } from '../ui'
import { cel, gem, sheen } from '../paint'
import { entry, numbered, type Pictures, plate, title } from './picture'

/** A die seen from its corner, in the colour of its side. */
const die = (colour: string, dots: number) => {
  // The centre spot stands first, then opposite corners in pairs. An odd count starts with the
  // centre: 3 takes entries 0 to 2. A count such as 4 skips it and takes entries 1 to 4, the four
  // corners. The order of the list therefore decides the pattern.
  const spots = [
    [0, 0],
    [-12, -9],
    [12, 9],
    [-12, 9],
    [12, -9],
    [0, -14],
  ].slice(dots % 2 ? 0 : 1, (dots % 2 ? 0 : 1) + dots)
  // Later shapes cover earlier ones: ground shadow, body, pale top, front edge, then spots. The
  // top spans y -44 to -4, so its spots are moved to -24 and squashed to .52 in height to lie flat
  // on it. The three spots on the left side and the two on the right are fixed and do not depend
  // on `dots`.
  return (
    ellipse(0, 40, 38, 9, alpha(ink, 0.3)) +
    path('M0,-44 L38,-24 V18 L0,40 L-38,18 V-24Z', linear([shade(colour, 0.05), shade(colour, 0.35)]), edge(shade(colour, 0.7), 3.4)) +
    path('M0,-44 L38,-24 L0,-4 L-38,-24Z', linear(['#fff4d6', colour]), edge(shade(colour, 0.7), 3)) +
    stroke('M0,-4 V40', shade(colour, 0.7), 3) +
    `<g transform="translate(0 -24) scale(1 .52)">${each(spots, ([x, y]) => ellipse(x, y, 6, 6, '#fff8e0', edge(shade(colour, 0.6), 1.8)))}</g>` +
    each(
      [
        [-19, 8],
        [-26, 20],
        [-12, -2],
      ],
      ([x, y]) => ellipse(x, y, 4, 5.4, '#fff8e0'),
    ) +
    each(
      [
        [19, 8],
        [28, -4],
      ],
      ([x, y]) => ellipse(x, y, 4, 5.4, '#fff8e0'),
    )
  )
}
export const champion: Pictures = {
  'VS.png': { size: [110, 84], draw: () => at(55, 42, brush('VS', 68)) },
  'vi.png': { size: [88, 88], draw: () => at(44, 44, rosette(40, '#d9902f') + brush('胜', 46)) },
  'see.png': { size: [120, 56], draw: () => buttonFace('gold', '观战', 120, 56, 26) },
  'tab_see.png': { size: [45, 46], draw: () => at(22, 22, knob(20, glyph('semi-closed-eye', '#a24a0a', 28))) },
  'video.png': {
    size: [68, 70],
    draw: () => at(34, 33, knob(31, path('M-9,-15 L17,0 L-9,15Z', '#fff8e0', edge(azure.dark, 2.5)), azure, gold.base)),
  },
  'new.png': entry('chart', '统计', '#3f6f94'),
  'tab_rew.png': entry('chest', '奖励', lacquer.base),
  'tab_shop.png': entry('bag', '商店', '#c9772f'),
  'tab_record.png': entry('scroll', '战绩', jade.deep),
  'tab_guess.png': entry('rolling-dices', '竞猜', jade.deep),
  'btn_1.png': entry('friends', '空间', '#6a5696'),
  'btn.png': {
    size: [130, 46],
    slice: [20, 24, 20, 24],
    // The round ends finish at x 22 and 108, inside the side slices of 24, so stretching leaves
    // them alone. The shadow starts 2 lower and shows as a rim of 3 below the face.
    draw: () => rect(2, 3, 126, 41, 20, alpha('#1d0f16', 0.4)) + rect(2, 1, 126, 40, 20, sheen(paper), edge(gold.deep, 2.5)),
  },
  'img1.png': title('三界争霸', 78),
  'img2.png': title('排位赛', 78),
  'bg2.png': {
    size: [750, 735],
    draw: () =>
      mountedFace(8, 2, 734, 724) +
      ellipse(375, 366, 230, 230, alpha('#b98f55', 0.12), edge(alpha(gold.deep, 0.35), 2.5)) +
      ellipse(375, 366, 150, 150, 'none', edge(alpha(gold.deep, 0.3), 2)) +
      at(375, 366, group(glyph('crossed-swords', '#a24a0a', 260), 'opacity=".16"')),
  },
  'name_bg.png': {
    size: [164, 47],
    slice: [0, 30, 0, 30],
    // The slanted ends stop at x 16 and 148, within the side slices of 30, so a longer name
    // stretches the straight middle and keeps the points sharp.
    draw: () => path('M16,2 H148 L162,23 L148,44 H16 L2,23Z', linear([wood.light, wood.base, wood.deep]), edge(gold.base, 2.6)),
  },
  'line1.png': { size: [24, 8], slice: [3, 4, 3, 4], draw: () => rect(0, 0, 24, 8, 2, '#a98f66', edge('#7b5f3a', 1.5)) },
  'line2.png': {
    size: [24, 8],
    slice: [3, 4, 3, 4],
    draw: () => rect(0, 0, 24, 8, 2, linear(['#ffe27a', '#f2913a']), edge(lacquer.base, 1.5)),
  },
  'champion.png': {
    size: [130, 154],
    // The mirrored halves come first so that the frame hides their inner sides. The crown's origin
    // lies at y 216, below the picture's 154, so what shows of it is the part drawn at least 62
    // above that origin. The band comes last, over the frame's lower edge at 134.
    draw: () =>
      each([-1, 1], s =>
        at(65 + s * 52, 92, `<g transform="scale(${s} 1)">${cel('M0,-44 C26,-40 22,0 4,40 C-4,10 -6,-20 0,-44Z', gold.base, '', 2.8)}</g>`),
      ) +
      rect(10, 24, 110, 110, 14, sheen(gold), edge(gold.dark, 3.5)) +
      rect(19, 33, 92, 92, 8, radial(['#a9d3d8', '#3f6f8a']), edge(gold.dark, 2.5)) +
      at(61, 216, hats.crown(lacquer.light)) +
      rect(20, 130, 90, 20, 10, linear([lacquer.light, lacquer.deep]), edge(gold.base, 2)),
  },
  'head.png': {
    size: [94, 94],
    slice: [18, 18, 18, 18],
    draw: () =>
      rect(2, 2, 90, 90, 12, alpha('#a87c44', 0.26), edge(alpha('#7b5630', 0.6), 2.5)) + rect(9, 9, 76, 76, 7, alpha('#7b5630', 0.16)),
  },
  ...numbered('dice_red#.png', [1, 2, 3, 4, 5, 6], dots => ({ size: [92, 100], draw: () => at(46, 50, die(lacquer.light, dots)) })),
  ...numbered('dice_blue#.png', [1, 2, 3, 4, 5, 6], dots => ({ size: [92, 100], draw: () => at(46, 50, die('#4f9fd6', dots)) })),
  'flag.png': {
    size: [560, 640],
    // The gold seam keeps 22 from the cloth's sides. The rod covers y 6 to 36 and must follow the
    // cloth to hide its top edge at 20; the gems then cap the rod's ends.
    draw: () =>
      cel('M40,20 H520 V560 L280,630 L40,560Z', lacquer.base, stroke('M62,20 V548 L280,606 L498,548 V20', gold.base, 6)) +
      rect(14, 6, 532, 30, 14, linear([wood.light, wood.base, wood.dark]), edge(wood.dark, 3)) +
      each([14, 546], x => at(x, 21, gem(0, 0, 17, jade.base))) +
      at(280, 176, group(glyph('crossed-swords', '#ffe9ae', 250), 'opacity=".22"')),
  },
  'word.png': title('赛季功成', 82),
  'word_bg.png': { size: [320, 46], slice: [0, 60, 0, 60], draw: () => plate(320, 46, ink, 0.66) },
  'word_bg1.png': {
    size: [440, 220],
    slice: [30, 30, 30, 30],
    draw: () => rect(3, 3, 434, 212, 14, alpha('#fff3d6', 0.92), edge(gold.deep, 3.5)) + rule(60, 76, 320) + rule(60, 144, 320),
  },
}
