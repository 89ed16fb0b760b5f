/** The chat: the bubble, whose tail points at the head on the left, the tabs, and the faces that players write. */
import { gold, paper } from '../palette'
import { edge, ellipse, linear, path, radial, stroke } from '../svg'
import { numbered, type Pictures, sideTabs } from './picture'

const ink = '#5a2f1a'
const line = (d: string, width = 2.6) => stroke(d, ink, width)
const dot = (x: number, y: number, r = 2.4) => ellipse(x, y, r, r * 1.25, ink)
const dots = dot(14, 17) + dot(26, 17)
const happy = line('M11,18 Q14,13 17,18 M23,18 Q26,13 29,18')
/**
 * Foot and notch keep fixed heights, y 21 and 14, so the hearts for both eyes line up; `x` is
 * their middle, as with 14 and 26.
 */
const heart = (x: number) => path(`M${x},21 C${x - 7},15 ${x - 3},10 ${x},14 C${x + 3},10 ${x + 7},15 ${x},21Z`, '#e0405a')
/**
 * Starts at the tip and returns there: the drop hangs 8 below `y`, so `drop(32, 8)` ends at y 16.
 */
const drop = (x: number, y: number) => path(`M${x},${y} q4,6 0,8 q-4,-2 0,-8Z`, '#5fb4ea')
const blush = ellipse(10, 23, 3.4, 2, '#f08a7a') + ellipse(30, 23, 3.4, 2, '#f08a7a')
/** Eyes, mouth and what else tells the mood, in the order of their names. */
const moods = [
  dots + line('M13,24 Q20,31 27,24'),
  happy + path('M12,23 H28 Q27,33 20,33 Q13,33 12,23Z', '#a3352c'),
  happy + blush + line('M16,26 Q20,29 24,26'),
  line('M10,15 H17 M23,15 H30') + dots + line('M14,26 Q22,30 27,23'),
  dot(14, 17) + line('M23,17 H30') + line('M13,24 Q20,31 27,24'),
  heart(14) + heart(26) + line('M14,26 Q20,31 26,26'),
  dot(14, 16, 3) + dot(26, 16, 3) + ellipse(20, 27, 4, 5, '#a3352c'),
  dots + line('M15,27 Q20,23 25,27') + line('M29,5 q6,-4 6,2 q0,3 -3,4', 2.4),
  dots + line('M14,27 H26') + drop(32, 8),
  line('M11,14 L17,16 M29,14 L23,16') + dots + line('M14,28 Q20,23 26,28'),
  line('M10,17 H17 M23,17 H30') + drop(13, 20) + drop(27, 20) + path('M14,28 Q20,22 26,28Z', '#a3352c'),
  line('M10,12 L17,16 M30,12 L23,16') + dots + line('M14,28 Q20,24 26,28'),
  line('M11,14 l6,6 m0,-6 l-6,6 M23,14 l6,6 m0,-6 l-6,6') + line('M13,28 q3.5,-5 7,0 q3.5,5 7,0'),
  line('M10,18 H17 M23,18 H30') + ellipse(20, 27, 3, 3.4, '#a3352c'),
  dot(14, 17) + line('M23,18 Q26,13 29,18') + line('M13,24 H27') + path('M18,24 H25 V29 Q21.5,34 18,29Z', '#e0708a'),
  line('M10,17 H17 M23,17 H30') + line('M14,27 H26'),
]
/**
 * The mood is painted after the disc, or the disc would cover it. Features use the picture's own
 * 40 x 40 coordinates with the middle at 20, 20; with radius 18 and a line of 2 the disc ends 1
 * short of the border.
 */
const face = (mood: string) => ellipse(20, 20, 18, 18, radial(['#fff3a8', '#ffd24a', '#f0a52c']), edge('#b5701c', 2)) + mood

/**
 * A mood's place in `moods` decides which face file it fills, so reordering the list would change
 * what existing names show; new ones belong at the end.
 */
export const chat: Pictures = {
  ...numbered('face#.png', moods, mood => ({ size: [40, 40], draw: () => face(mood) }), 0),
  ...sideTabs({ 'tab0.png': '省区', 'tab1.png': '跨服', 'tab2.png': '世界', 'tab3.png': '仙盟', 'tab4.png': '私聊', 'tab5.png': '系统' }),
  ...sideTabs({ 'link0.png': '道具', 'link1.png': '装备', 'link2.png': '表情' }, 64, 96),
  'bg_chat.png': {
    size: [120, 70],
    slice: [30, 10, 10, 20],
    // The tail leaves the left side between y 16 and 30. That is within the upper slice of 30, so
    // a bubble that grows taller keeps the tail's shape.
    draw: () =>
      path(
        'M22,3 H108 Q117,3 117,12 V58 Q117,67 108,67 H22 Q13,67 13,58 V30 L2,20 L13,16 V12 Q13,3 22,3Z',
        linear([paper.light, paper.base]),
        `${edge(gold.deep, 2.6)} stroke-linejoin="round"`,
      ),
  },
}
