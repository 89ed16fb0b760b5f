/** The city: signs of the buildings, the floating island, the great scroll and the task panel. */
import { alpha, gold, jade, lacquer, paper } from '../palette'
import { blossom, cloud, hall, island, pine, waterfall } from '../scene'
import { at, edge, ellipse, linear, path, radial, rect, stroke } from '../svg'
import { medallion, say, signboard, signWidth } from '../ui'
import { cel, sheen } from '../paint'
import { art, family, type Pictures } from './picture'
import { places } from './city'

/**
 * A sign is as wide as its word needs: the 8 added to the size and the 4 added to the middle leave
 * 4 free on either side, so both must measure the same word. taskPaper and roller are constants
 * declared below this table; that works because they are called only inside draw, after the module
 * has loaded.
 */
export const mainCity: Pictures = {
  ...family(
    places,
    ({ file }) => `${file}.png`,
    ({ word }) => ({ size: [signWidth(word) + 8, 68], draw: () => at(signWidth(word) / 2 + 4, 38, signboard(word)) }),
  ),
  'island.png': {
    size: [330, 330],
    // The two clouds stand outside the shifted group, in the picture's own coordinates, and come
    // last so that they float before the island.
    draw: () =>
      at(
        165,
        182,
        island(250, 110, 8) + waterfall(70, 4, 14, 140) + at(-8, -12, hall(96, 3, 'gold', 34)) + pine(-92, -6, 0.5) + blossom(92, -6, 0.4),
      ) +
      cloud(60, 250, 0.4) +
      cloud(270, 270, 0.46),
  },
  'scroll.png': {
    size: [270, 190],
    // The paper reaches from x 51 to 219, and the rollers at 48 and 222 are painted after it to
    // cover its cut sides.
    draw: () =>
      at(
        135,
        92,
        ellipse(0, 0, 130, 86, radial([alpha('#fff3b0', 0.85), alpha('#fff3b0', 0)])) +
          cel(
            'M-84,-50 H84 V50 H-84Z',
            paper.light,
            at(0, 48, hall(90, 2, 'teal', 30), 0.62) + stroke('M-70,-30 q14,-10 28,0 M36,-26 q14,-10 30,0', alpha(jade.base, 0.7), 4),
          ),
      ) +
      at(48, 92, roller()) +
      at(222, 92, roller()) +
      cloud(60, 186, 0.5) +
      cloud(206, 188, 0.56),
  },
  'btn_buff.png': { size: [84, 88], draw: () => at(42, 40, medallion(art('flame-claws', '#f2b04a'), '增益', '#8d2f42')) },
  'main_di.png': { size: [277, 96], slice: [20, 20, 20, 90], draw: () => taskPaper(paper) },
  // its reward waits
  'main_di1.png': {
    size: [277, 96],
    slice: [20, 20, 20, 90],
    // Same size and margins as main_di.png, so either can take the other's place.
    draw: () => taskPaper({ light: '#fff3c4', base: '#fbdc8c', deep: '#eebf5b' }),
  },
  'tab.png': {
    size: [66, 26],
    // The word is centred at 29, not at the middle 33, because the notch on the right cuts in to x
    // 59.
    draw: () =>
      path('M1,1 H65 L59,13 L65,25 H1Z', linear([lacquer.light, lacquer.deep]), edge(gold.light, 1.6)) +
      say(29, 13, '奖励', { size: 18, align: 'middle', colour: '#fff8e0' }),
  },
  'line_di.png': {
    size: [141, 20],
    slice: [0, 11, 0, 11],
    // Zero margins above and below: the trough is meant to stretch in length only, its round ends
    // kept within 11.
    draw: () => rect(1, 1, 139, 18, 9, linear(['#3a2620', '#5b4034']), edge('#2a1a17', 2)),
  },
  'line.png': {
    size: [135, 14],
    slice: [0, 8, 0, 8],
    // At 135 by 14 the filling is 6 smaller each way than the trough, which leaves 3 of it showing
    // all around.
    draw: () => rect(0, 0, 135, 14, 7, linear(['#d3f08a', '#7cc247', '#3f8a34'])) + rect(5, 2, 125, 4, 2, alpha('#ffffff', 0.5)),
  },
}
/**
 * The round ground for the sign spans x 12 to 80, inside the left margin of 90, so it stays a
 * circle when the plate is stretched.
 */
const taskPaper = (colours: typeof paper | { light: string; base: string; deep: string }) =>
  rect(4, 8, 270, 86, 14, alpha('#160c12', 0.4)) +
  rect(2, 2, 272, 86, 14, sheen(colours), edge(gold.deep, 3)) +
  ellipse(46, 45, 34, 34, alpha(gold.deep, 0.28)) +
  rect(8, 8, 260, 74, 10, 'none', edge(alpha(gold.deep, 0.3), 1.6))
/**
 * Drawn about its own middle, 74 up and down; the gold caps come second and overlap the shaft by 6
 * at either end.
 */
const roller = () =>
  cel('M-10,-66 H10 V66 H-10Z', lacquer.base, stroke('M-4,-60 V60', alpha('#ffffff', 0.35), 4)) +
  cel('M-14,-74 H14 V-60 H-14Z M-14,60 H14 V74 H-14Z', gold.base, '', 2.6)
