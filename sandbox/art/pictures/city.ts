/**
 * The panorama of the city: five layers that slide past each other, the nearest fastest.
 * `places` tells where each building stands in its layer and where its sign hangs: the layout of the city takes the same numbers.
 * What moves before the two nearest layers is drawn by `anim/city.ts`.
 */
import { altar, arena, forge, gate, observatory, pagoda, portal, shop, temple, tent, totems } from '../buildings'
import { blossom, cloud, distance, hall, island, mist, pine, range, sky, sun, waterfall } from '../scene'
import { at, each, group, linear, rect } from '../svg'
import type { Pictures } from './picture'

/** Layers are taller than the design, so that long screens stay covered: the design's top edge lies at this height. */
const height = 1625
const top = (height - 1334) / 2

export interface Place {
  file: string
  word: string
  layer: 1 | 2
  x: number
  y: number
  draw: () => string
  size?: number
}
/** The middle of each building's foot, measured from the upper left corner of the layer at design height; the sign's middle is 40 lower. */
export const places: Place[] = [
  { file: 'shopElf', word: '神秘商店', layer: 2, x: 128, y: 706, draw: tent, size: 0.86 },
  { file: 'temple', word: '神殿', layer: 2, x: 380, y: 560, draw: temple, size: 0.92 },
  { file: 'recruit', word: '招募', layer: 2, x: 596, y: 712, draw: gate, size: 1.02 },
  { file: 'shop', word: '商店', layer: 2, x: 838, y: 566, draw: shop, size: 0.9 },
  { file: 'arena', word: '演武场', layer: 2, x: 1040, y: 716, draw: arena, size: 0.8 },
  { file: 'sacrifice', word: '献祭', layer: 2, x: 1180, y: 570, draw: altar, size: 0.84 },
  { file: 'forge', word: '锻造', layer: 1, x: 160, y: 1000, draw: forge },
  { file: 'tower', word: '玲珑塔', layer: 1, x: 460, y: 1066, draw: pagoda },
  { file: 'crossSrv', word: '跨服', layer: 1, x: 722, y: 1004, draw: portal },
  { file: 'mingGeFB', word: '山海经', layer: 1, x: 1010, y: 1064, draw: observatory },
  { file: 'totemFB', word: '图腾圣殿', layer: 1, x: 1322, y: 1012, draw: totems },
]

export const inLayer = (layer: 1 | 2) => places.filter(p => p.layer === layer)
/** The island of a building, and the side on which water falls from it. */
export const groundOf = ({ layer }: Place, i: number) => ({
  side: i % 2 ? 1 : -1,
  wide: layer === 1 ? 276 : 236,
  deep: layer === 1 ? 106 : 92,
})

const trees = [pine, blossom]
/** One building on its island, with a tree and a fall of water. */
const built = (place: Place, i: number) => {
  const { side, wide, deep } = groundOf(place, i),
    { x, y, draw, size, layer } = place
  return at(
    x,
    y,
    waterfall(side * wide * 0.31, 4, 14, deep * 1.25) +
      island(wide, deep, i * 7 + layer) +
      trees[i % 2](side * wide * 0.42, -6, 0.52) +
      at(0, -12, draw(), size),
  )
}
/** Where in its layer each picture lies, and how high it is: only the strip is drawn in which there is something. The layout takes the same places. */
export const strips = { city4: [334, 426], city3: [220, 802], city2: [334, 668], city1: [702, 777] } as const
const layer = (name: keyof typeof strips, width: number, body: string) => {
  const [y, strip] = strips[name]
  return { size: [width, strip] as [number, number], draw: () => at(0, top - Math.ceil(top) - y, body) }
}

export const city: Pictures = {
  'city5.png': {
    size: [900, height],
    draw: () =>
      sky(900, height, ['#4f93ad', '#8cc3cc', '#c9e2d2', '#f7ebc6', '#f3e4bd', '#d9d7b0']) +
      at(
        0,
        top,
        sun(500, 300, 46) +
          range(900, 560, 300, 6, distance.far, 17) +
          mist(900, 590, 260, 0.95) +
          rect(0, 640, 900, 1000, 0, linear(['#f3ead0', '#d3dfc8', '#a9cdc4'])),
      ),
  },
  'city4.png': layer(
    'city4',
    950,
    cloud(160, 420, 0.6) + cloud(760, 400, 0.7) + range(950, 640, 190, 7, ['#7fb3bd', '#a9d0c0', '#ece8c8'], 33) + mist(950, 660, 200, 0.9),
  ),
  'city3.png': layer(
    'city3',
    1100,
    group(at(36, 470, island(130, 66, 5) + at(0, -10, hall(60, 3, 'teal', 25)) + waterfall(30, 2, 8, 80)), 'opacity=".82"') +
      cloud(420, 560, 0.6) +
      cloud(700, 600, 0.7) +
      range(1100, 900, 220, 8, distance.middle, 40) +
      mist(1100, 890, 260, 0.92),
  ),
  'city2.png': layer(
    'city2',
    1350,
    cloud(240, 790, 0.8) +
      cloud(470, 800, 0.6) +
      cloud(960, 800, 0.9) +
      each(inLayer(2), built) +
      cloud(30, 800, 0.8) +
      cloud(730, 826, 0.8) +
      cloud(1310, 800, 0.8) +
      mist(1350, 900, 200, 0.6),
  ),
  'city1.png': layer(
    'city1',
    1500,
    cloud(320, 1040, 0.9) +
      cloud(900, 1060, 0.8) +
      each(inLayer(1), built) +
      mist(1500, 1180, 200, 0.75) +
      cloud(40, 1180, 1.1) +
      cloud(330, 1226, 1.2) +
      cloud(600, 1190, 0.9) +
      cloud(930, 1220, 1.2) +
      cloud(1230, 1190, 1) +
      cloud(1480, 1230, 1.2) +
      rect(0, 1220, 1500, 300, 0, linear(['#fbf3df00', '#d9e6d6', '#93bcb6'])),
  ),
}
