/** The tower of all: its segments, base and roof, the pointer of the player and small tags. */
import { alpha, azure, gold, jade, lacquer, wood } from '../palette'
import { cloud, roof, storey, terrace } from '../scene'
import { at, edge, ellipse, linear, path, rect } from '../svg'
import { say } from '../ui'
import { sheen } from '../paint'
import { type Pictures, poster } from './picture'

/**
 * The right end is notched like a ribbon: its corners lie at w - 2 and the notch at w - 10. The
 * word is centred between the left edge at 2 and the notch, not in the whole picture: for the
 * usual width of 104 that is (2 + 94) / 2 = 48, which is w / 2 - 4.
 */
const tag = (word: string, colour: { light: string; deep: string }, w = 104) => ({
  size: [w, 32] as [number, number],
  draw: () =>
    path(`M2,2 H${w - 2} L${w - 10},16 L${w - 2},30 H2Z`, linear([colour.light, colour.deep]), edge(gold.light, 2)) +
    say(w / 2 - 4, 16, word, { size: 21, align: 'middle', colour: '#fff8e0' }),
})
export const tongtianta: Pictures = {
  'bg.png': {
    size: [640, 170],
    draw: () => poster(640, 170, { mood: 'heaven', title: '登塔有礼', hero: '松翁', pile: ['chest', 'ingot'] }),
  },
  'common.png': tag('首通', lacquer, 62),
  'fast.png': tag('最快通关', azure),
  'low.png': tag('最低战力', jade),
  'di_tou.png': {
    size: [104, 122],
    draw: () =>
      path('M16,3 H88 Q101,3 101,16 V86 Q101,99 88,99 H64 L52,118 L40,99 H16 Q3,99 3,86 V16 Q3,3 16,3Z', sheen(gold), edge(gold.dark, 3)) +
      rect(11, 11, 82, 80, 8, '#3f6f8a', edge(gold.dark, 2)),
  },
  // one floor is 142 high; segments stand on each other
  'floor.png': {
    size: [750, 142],
    // The origin is the middle of the lower edge. The eaves lie 92 above it and the roof is 50
    // high, so its upper edge falls at 92 + 50 = 142, exactly on the picture's top. A new height
    // for either must keep that sum, or the next segment stands over a gap.
    draw: () =>
      at(
        375,
        142,
        at(0, 0, storey(360, 96, 5)) +
          rect(-190, -8, 380, 10, 3, linear([wood.light, wood.dark]), edge(wood.dark, 2)) +
          at(0, -92, roof(360, 50, 'teal', 0.9)),
      ),
  },
  'roof.png': {
    size: [750, 210],
    // With the eaves at 184, the tip of the spire at -182 ends 2 below the picture's top.
    draw: () =>
      at(
        375,
        184,
        roof(340, 128, 'teal', 0.24) +
          path('M-9,-136 L-5,-182 H5 L9,-136Z', sheen(gold), edge(gold.dark, 3)) +
          ellipse(0, -156, 13, 9, gold.base, edge(gold.dark, 3)),
      ),
  },
  'ta_base.png': {
    size: [750, 200],
    // The upper terrace stands at -44, the height of the lower one. The clouds come afterwards, so
    // that they hide the foot.
    draw: () =>
      at(375, 108, terrace(560, 44) + at(0, -44, terrace(450, 36))) +
      cloud(90, 190, 1.2) +
      cloud(380, 200, 1.3) +
      cloud(670, 190, 1.2) +
      rect(0, 186, 750, 14, 0, alpha('#fff9ea', 0.9)),
  },
}
