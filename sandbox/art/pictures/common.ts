/** Large pictures: backgrounds, banners, maps, trees and result bands. Full backgrounds are 750 x 1625; phones see at least the middle 1334. */
import { strongholds } from '../../../src/ui/dongTianFuDi/strongholds'
import { expeditionWay } from '../../../src/ui/expedition/way'
import { chapterWays } from '../../../src/ui/mingGeFB/way'
import { glyph } from '../items'
import { beastModels, heroModels, shapes } from '../models'
import { circle } from '../effects'
import { beast, beasts } from '../hero/beast'
import { headOf, parts } from '../hero/hero'
import { alpha, azure, gold, ink, jade, lacquer, mix, shade, tint, wood } from '../palette'
import {
  bamboo,
  blossom,
  cloud,
  crane,
  distance,
  greatTree,
  hall,
  hill,
  interior,
  island,
  lantern,
  lotusPad,
  mist,
  type Mood,
  moods,
  petals,
  pine,
  range,
  rays,
  rock,
  sky,
  smooth,
  starlight,
  sun,
  view,
  vignette,
  waves,
} from '../scene'
import { at, each, edge, ellipse, fade, group, linear, path, type Point, radial, rect, stroke, times } from '../svg'
import { random } from '../../random'
import { beam, brush, column, field, mounted, pennant, ribbon, say } from '../ui'
import { cel, gem } from '../paint'
import { floor, towers } from '../towers'
import { city } from './city'
import { art, crop, face, family, hero, numbered, type Picture, type Pictures, plate, poster, type Poster, stand, whole } from './picture'

/**
 * Many positions below are plain numbers that assume this size. The middle 1334 runs from y 145.5
 * to 1479.5, so what must be seen on short phones has to stay between these.
 */
const W = 750,
  H = 1625
/** Heroes and the beasts whose shape they take, each with its feet at a point. */
const looks = shapes.flatMap(([name, title]) => {
  // The beast is looked up by its title, and its key is what `beast` takes. The assertions here
  // and on the two model lookups mean that a shape without a partner in these lists throws while
  // the module loads, before any picture is drawn.
  const [kind, { size }] = Object.entries(beasts).find(([, beast]) => beast.title === title)!
  return [
    { id: heroModels.find(model => model.name === name)!.id, draw: (x: number, y: number, scale: number) => stand(name, x, y, scale) },
    {
      id: beastModels.find(model => model.name === title)!.id,
      // Dividing by the beast's own size evens out large and small models: one of size 2 at scale
      // 1 is drawn at 0.55. The factor 1.1 then makes it a little larger than that even measure.
      draw: (x: number, y: number, scale: number) => at(x, y, beast(kind), (scale / size) * 1.1),
    },
  ]
})
/**
 * Takes a function, not finished markup, so building the tables costs no drawing; the work is done
 * when `draw` is called.
 */
const full = (draw: () => string): Picture => ({ size: [W, H], draw })
const page = (draw: () => string): Picture => ({ size: [W, 850], draw })
/**
 * A dark veil over whatever was added before it; what is added after stays bright. `hero_bg.jpg`
 * relies on this: the landscape is dimmed and the rays laid on top keep their full light.
 * `strength` is the opacity, from 0 to 1.
 */
const dim = (w: number, h: number, strength: number) => rect(0, 0, w, h, 0, alpha('#1a1420', strength))
/** The quiet ground of full screens: deep water with waves. */
const quiet = (w: number, h: number) =>
  rect(0, 0, w, h, 0, linear(['#2f6070', '#22455a', '#182a38'])) + waves(0, 0, w, h, alpha('#a9e0d8', 0.1), 40)

/** A merchant's counter with shelves below it. */
const counter = (top: number, shelves: number[]) =>
  rect(34, top + 20, 682, 625, 10, linear([shade(wood.dark, 0.3), wood.dark, shade(wood.dark, 0.2)]), edge(shade(wood.dark, 0.6), 4)) +
  each(
    shelves,
    y =>
      rect(44, y - 118, 662, 118, 0, linear([alpha(ink, 0.5), alpha('#ffcf8a', 0.14)])) +
      rect(26, y, 698, 24, 6, linear([wood.light, wood.base, wood.deep]), edge(shade(wood.dark, 0.5), 3)) +
      rect(34, y + 4, 682, 4, 2, alpha('#ffe9b0', 0.5)),
  ) +
  rect(10, top, 730, 36, 10, linear([tint(wood.light, 0.2), wood.light, wood.deep]), edge(shade(wood.dark, 0.5), 3.5)) +
  rect(20, top + 6, 710, 4, 2, alpha('#fff0c0', 0.6))

/**
 * Place and scale, in the order in which `pine`, `bamboo`, `blossom` and `lotusPad` take them, so
 * these can stand in the table below as they are. Things that need a colour or another size are
 * wrapped in a function of the same shape.
 */
type Thing = (x: number, y: number, s: number) => string
/**
 * Fixes colour and size first and returns the thing to be placed later. The two scales multiply:
 * the default 1.5 at a side scale of 1.05 gives a rock of 1.575, while a floating stone with 0.8
 * at 1.1 gives 0.88.
 */
const stone =
  (colour: string, size = 1.5): Thing =>
  (x, y, s) =>
    rock(x, y, s * size, colour)
/** Battle fields: a landscape with an open ground, something at its sides, and something in the lake before it. */
const fields: [mood: Mood, side: Thing, afloat: Thing][] = [
  ['day', pine, lotusPad],
  ['jade', bamboo, (x, y, s) => lotusPad(x, y, s, '#fdf3e6')],
  ['autumn', (x, y, s) => blossom(x, y, s, '#e8954a'), (x, y, s) => lotusPad(x, y, s, '#f2b45a')],
  ['snow', (x, y, s) => pine(x, y, s, '#8fb9c0'), stone('#a9c6d2', 0.8)],
  ['dusk', stone('#5a5a80'), stone('#4a4a70', 0.8)],
  ['demon', stone('#6b3a50'), stone('#4f2a40', 0.8)],
  ['heaven', (x, y, s) => at(x, y, hall(120, 1, 'gold', 44), s), (x, y, s) => cloud(x, y, s * 0.6)],
  ['spring', blossom, lotusPad],
  ['night', (x, y, s) => lantern(x, y - 70, s * 1.6) + rock(x, y, s, '#3f6a7a'), (x, y, s) => lotusPad(x, y, s, '#f2c46a')],
  ['dawn', (x, y, s) => at(x, y, hall(150, 3, 'gold', 50), s), (x, y, s) => cloud(x, y, s * 0.6, '#fff6e6', '#c9a3bd')],
]
/** Water from a bank with a gold rim down to the picture's foot: names and buttons stand on it. */
const lake = (mood: Mood, y: number) => {
  // The bank is an open path, so the same string serves as the upper edge of the water and as the
  // line for the rims. It runs from x -10 to 760, beyond both sides of the picture, which keeps
  // the ends of the thick strokes out of sight.
  const [, land, deep] = moods[mood].ground,
    water = mix(deep, '#2a6070', 0.7),
    bank = `M-10,${y + 8} C110,${y - 26} 230,${y + 22} 375,${y + 8} S610,${y - 24} 760,${y + 4}`
  // The first path closes the bank down to the foot of the picture and fills it. The strokes then
  // go from wide and dark to narrow and light: 16 in shaded land colour, set 7 lower, then 4.5 and
  // 2 in gold. Another order would bury the thin lines under the wide one.
  return (
    path(`${bank} V${H} H-10Z`, linear([mix(water, deep, 0.4), water, shade(water, 0.5)])) +
    waves(0, y, W, H - y, linear([alpha('#c9f0e6', 0.2), alpha('#c9f0e6', 0.1)]), 40) +
    at(0, 26, stroke(bank, alpha('#f4fff8', 0.35), 3)) +
    at(0, 7, stroke(bank, shade(land, 0.42), 16)) +
    stroke(bank, gold.deep, 4.5) +
    stroke(bank, gold.light, 2)
  )
}
const battlefield = ([mood, side, afloat]: (typeof fields)[number], i: number) => {
  // The horizon in pixels; `view` takes it as a share of the height, here 650 / 1625 = 0.4. The
  // side things hang on the same number, 34 and 38 below it, so they stay on the ground if it
  // moves. The lake follows them and covers what reaches below its bank near y 1030; the floating
  // things lie lower still, each on its own ripple. The seed grows by 9 per field, 60, 69 and so
  // on, to give each its own landscape.
  const h = 650
  return (
    view(W, H, mood, { seed: 60 + i * 9, horizon: h / H, light: 0.5, tall: 0.92 }) +
    cloud(240, 400, 0.5, ...clouds(mood)) +
    cloud(540, 370, 0.45, ...clouds(mood)) +
    side(40, h + 34, 1.05) +
    side(712, h + 38, 1.05) +
    stroke(
      'M60,720 q20,-8 40,0 M640,716 q24,-8 46,0 M346,810 q30,-10 60,0 M350,980 q26,-8 52,0',
      alpha(shade(moods[mood].ground[1], 0.45), 0.55),
      4,
    ) +
    lake(mood, 1030) +
    each(
      [
        [92, 1236, 0.8],
        [672, 1262, 1],
        [600, 1440, 0.9],
        [150, 1452, 1.1],
      ],
      ([x, y, s]) => ellipse(x, y + 3, 78 * s, 17 * s, alpha('#f4fff8', 0.08), edge(alpha('#f4fff8', 0.3), 2.5)) + afloat(x, y, s),
    ) +
    vignette(W, H, 0.35)
  )
}
/**
 * Two colours to be spread into the last parameters of `cloud`, both mixed with the sky of the
 * mood so that clouds suit it. It may stand below `battlefield`, which reads it when a picture is
 * drawn, after the module has loaded.
 */
const clouds = (mood: Mood): [string, string] => [mix('#fff9ea', moods[mood].sky[2], 0.4), mix('#7f9fa8', moods[mood].sky[1], 0.5)]

/** Hills behind a lake, and in the lake a lotus dais: the lower 560 of the picture. Above them longer phones see more of the sky. */
const heroStage = (w: number, tall: number) => {
  // The lake scene keeps its height of 560 and is pushed down by the rest: with `tall` 980 it
  // starts at y 420. The sky's own clouds and cranes are measured from the top and lie between y
  // 150 and 340, above that line.
  const h = 560
  return (
    sky(w, tall, ['#34789a', '#4f93ad', '#8cc0c4', '#f2e6bd', '#e8d7a6']) +
    cloud(w * 0.16, 250, 0.8) +
    cloud(w * 0.86, 330, 0.7) +
    cloud(w * 0.62, 150, 0.5) +
    crane(w * 0.34, 300, 0.5) +
    crane(w * 0.46, 340, 0.34) +
    at(0, tall - h, lakeside(w, h))
  )
}
/**
 * Painted from far to near, with mist after each range to fade its foot. Water begins 76 above the
 * lower edge and the dais is centred 52 above it. Its eleven petals stand 25 apart, and the square
 * of the distance from the middle lifts the outer ones: y is 24 in the middle and 2.75 at the
 * ends, following the round rim. The pale top is drawn after the petals and hides their upper
 * ends.
 */
const lakeside = (w: number, h: number) =>
  sun(w * 0.5, h * 0.36, h * 0.17, '#fff6d6') +
  range(w, h * 0.72, h * 0.42, 4, distance.far, 3) +
  mist(w, h * 0.72, 120) +
  range(w, h * 0.94, h * 0.26, 4, distance.middle, 9) +
  mist(w, h * 0.92, 110, 0.9) +
  crane(w * 0.42, 52, 0.34) +
  crane(w * 0.53, 34, 0.24) +
  cloud(w * 0.3, h * 0.3, 0.5) +
  cloud(w * 0.74, h * 0.26, 0.4) +
  pine(118, h - 60, 0.9) +
  blossom(w - 116, h - 56, 0.85) +
  rect(0, h - 76, w, 76, 0, linear(['#6fb0a8', '#2f7480'])) +
  waves(0, h - 76, w, 76, alpha('#e9fff6', 0.35), 26) +
  at(
    w / 2,
    h - 52,
    ellipse(0, 16, 150, 30, alpha(ink, 0.35)) +
      ellipse(0, 10, 144, 30, jade.dark) +
      times(11, i => at((i - 5) * 25, 24 - Math.abs(i - 5) ** 2 * 0.85, path('M-17,-4 Q0,34 17,-4Z', '#f0a6a6', edge('#a4505c', 2.5)))) +
      ellipse(0, 0, 142, 28, linear(['#fff3d6', '#e6cf9c']), edge(gold.deep, 3.5)) +
      ellipse(0, 0, 112, 20, 'none', edge(alpha(gold.deep, 0.6), 2.5)),
  )

/** Header pictures of the welfare and event pages. */
const headers: [file: string, poster: Poster][] = [
  ['pic1', { mood: 'spring', title: '成长基金', note: '等级越高，返利越多', hero: '小满', pile: ['ingot', 'coin'] }],
  ['pic2', { mood: 'day', title: '登录基金', note: '每天登录，天天领取', hero: '竹团', pile: ['calendar', 'ingot'] }],
  ['pic3', { mood: 'spring', title: '每日签到', note: '风雨无阻，好礼相随', hero: '白团', pile: ['calendar', 'peach'] }],
  ['pic7', { mood: 'dusk', title: '月度限购', high: true, hero: '月弦', pile: ['crystal', 'chest'] }],
  ['pic8', { mood: 'jade', title: '每周限购', high: true, hero: '灵芽', pile: ['pill', 'chest'] }],
  ['pic9', { mood: 'heaven', title: '爬塔基金', note: '步步登高，层层有礼', hero: '青岚', pile: ['pagoda', 'ingot'] }],
  ['pic10', { mood: 'autumn', title: '快战基金', note: '快速作战，收益翻倍', hero: '赤羽', pile: ['sands-of-time', 'ingot'] }],
  ['pic11', { mood: 'day', title: '每日充值', high: true, hero: '狐十七', pile: ['ingot', 'bag'] }],
  ['pic12', { mood: 'dusk', title: '累充好礼', note: '累计充值，步步惊喜', hero: '夜罗', pile: ['ingot', 'crystal'] }],
  ['pic13', { mood: 'spring', title: '每日限购', high: true, hero: '小满', pile: ['scroll', 'pill'] }],
  ['pic14', { mood: 'autumn', title: '福运礼包', high: true, hero: '虎牙', pile: ['bag', 'token'] }],
  ['pic18', { mood: 'demon', title: '图腾商店', high: true, hero: '炎魁', pile: ['totem-mask', 'crystal'] }],
  ['pic15', { mood: 'heaven', title: '周末限购', high: true, hero: '鹿鸣', pile: ['peach', 'chest'] }],
  // between title and hero there is room for the free gift
  ['pic17', { mood: 'autumn', title: '每日礼包', note: '花小钱，得大礼', hero: '虎牙' }],
  ['pic16', { mood: 'night', title: '种族塔基金', note: '五族齐登，五重大奖', hero: '玄烛', pile: ['pagoda', 'ingot'] }],
]
/**
 * The order of the rows decides which numbered picture each becomes, so rows should not change
 * places. A row has no note, and its hero is given by name.
 */
const daily: [title: string, mood: Mood, hero: string, pile: string[]][] = [
  ['铜钱秘库', 'autumn', '石岳', ['coin', 'chest']],
  ['经验书阁', 'jade', '墨生', ['exp', 'scroll']],
  ['进阶灵矿', 'dusk', '沧澜', ['stone', 'crystal']],
  ['玺印古殿', 'night', '玄烛', ['talisman', 'token']],
  ['仙器云台', 'heaven', '松翁', ['gourd', 'tripod']],
]

/** A floor of a tower, between the beams of those above and below. */
const storeyOf = (tower: (typeof towers)[number], cleared: boolean) =>
  floor(tower, cleared) + beam(0, -10, W, 18, true) + rect(0, 354, W, 8, 0, gold.deep) + rect(0, 354, W, 3, 0, gold.light)

/** The four guardians of the sky, faint behind the stars. */
const guardian = (body: string, colour: string): Picture => ({
  size: [W, 591],
  // The halo runs from the guardian's colour to full transparency, so the sky behind this picture
  // shows through. The stars come after the faint body and therefore shine over it. The outer
  // dotted ring, with radius 286 around y 296, reaches from y 10 to 582 and just fits the height
  // of 591.
  draw: () =>
    rect(0, 0, W, 591, 0, radial([alpha(colour, 0.5), alpha(shade(colour, 0.5), 0.45), alpha('#101c34', 0)], 0.5, 0.5, 0.6)) +
    group(body, 'opacity=".36"') +
    starlight(W, 591, 130, 9) +
    ellipse(375, 296, 268, 268, 'none', edge(alpha(tint(colour, 0.5), 0.3), 2)) +
    ellipse(375, 296, 286, 286, 'none', `stroke="${alpha(gold.light, 0.4)}" stroke-width="2" stroke-dasharray="2 14"`),
})

/** The bodhi tree, from sapling to full crown. */
const bodhi = (age: number): Picture => ({
  size: [700, 700],
  // The tree is composed inside `draw`, so the random numbers are drawn afresh with every call and
  // none are used up while the table is built.
  draw: () => {
    // A new generator for each drawing, seeded by age alone: 2, 7, 12 and 17 for the ages 0 to 3.
    // Sharing one between drawings would let the shape of a tree depend on what had been drawn
    // before it.
    const next = random(age * 5 + 2)
    // Five fixed tufts give each age a full crown, and three more join per step of age: 5 at age
    // 0, 14 at age 3. The extra ones spread up to 200 to either side and from 270 to 440 above the
    // foot. Each takes three random numbers in turn, so adding a call between them changes the
    // whole crown.
    const tufts = [
      [-150, -290, 70],
      [150, -300, 74],
      [-70, -350, 84],
      [70, -360, 86],
      [0, -410, 84],
      ...Array.from({ length: age * 3 }, () => [(next() * 2 - 1) * 200, -270 - next() * 170, 54 + next() * 34]),
    ]
    // Ground and tree share the foot at 350, 660, but the ground is not scaled, so the tree grows
    // out of one fixed spot. The scale goes from 0.8 at age 0 to 1.19 at age 3. The list of leaf
    // colours has four entries, which limits `age` to 0 to 3.
    return (
      at(350, 660, ellipse(0, 4, 230, 32, alpha(ink, 0.25)) + ellipse(0, 0, 210, 32, '#8fbd6c', edge(shade('#5d8f4a', 0.3), 3))) +
      at(
        350,
        660,
        ellipse(0, -330, 280, 250, radial([alpha('#fff3b0', 0.55), alpha('#fff3b0', 0)])) +
          greatTree(tufts, ['#9cc96a', '#7fb85c', '#5da65a', '#3f9468'][age], age + 3),
        0.8 + age * 0.13,
      )
    )
  },
})

/** A winding way over a map; points from the foot to the top. */
const trail = (points: Point[]) => {
  // One smoothed path for all four strokes, so they lie exactly on each other: a shadow 5 lower, a
  // brown band of 33, a pale one of 26 that leaves a brown edge of 3.5 on each side, and short
  // dashes along the middle.
  const way = smooth(points)
  return (
    stroke(way, alpha(ink, 0.3), 38, 'transform="translate(0 5)"') +
    stroke(way, '#b98f55', 33) +
    stroke(way, '#f0e0b8', 26) +
    stroke(way, alpha(gold.deep, 0.6), 4, 'stroke-dasharray="3 17"')
  )
}
/** Hills that stand about on a map, each with clouds where its foot fades. */
const hills = (mood: Mood, places: [x: number, foot: number, width: number, height: number][]) =>
  each(
    places,
    ([x, foot, w, h], i) =>
      group(
        hill(x, foot, w, h, i % 2 ? moods[mood].far : moods[mood].near, i * 13 + 5),
        `mask="${fade(x - w, foot - h - 20, w * 2, foot - h * 0.4, foot)}"`,
      ) +
      cloud(x - w * 0.2, foot + 46, w / 330, ...clouds(mood)) +
      cloud(x + w * 0.26, foot + 56, w / 400, ...clouds(mood)),
  )

/**
 * Passed on unchanged, so whoever imports the ways from here gets the very points that the
 * `mg_lujing` pictures are drawn from.
 */
export { chapterWays }

/** Words under a turning light: titles of result popups. */
const titles: [file: string, words: string][] = [
  ['Title_1', '升级成功'],
  ['Title_3', '获得奖励'],
  ['Title_4', '等级提升'],
  ['Title_5', '进阶成功'],
  ['Title_6', '挂机收益'],
  ['Title_7', '升星成功'],
  ['Title_8', '快速作战'],
  ['Title_9', '符诏之力'],
  ['Title_10', '通关成功'],
  ['Title_11', '法宝解锁'],
]
/**
 * The number becomes part of the file name; name and line are written down the banner one below
 * the other. The banner shows no figure, so the name serves as text alone. Longer texts need a
 * check against the lengths at the drawing below.
 */
const featured: [id: number, hero: string, line: string][] = [
  [202300, '青岚', '御水为剑'],
  [401000, '赤羽', '焚羽之枪'],
  [500800, '夜罗', '幽夜之环'],
]

/**
 * Some helpers used here, `podium` and `result`, are constants defined after this table. That
 * works because they are named inside `draw` functions, which run later; calling one while the
 * table is being built would throw. With spread tables, a later entry replaces an earlier one of
 * the same file name, so names must differ between `city` and the rest.
 */
export const common: Pictures = {
  ...city,
  // backgrounds of full screens
  'lilian1.jpg': { size: [225, 488], draw: () => quiet(225, 488) },
  'bg1.jpg': full(() => quiet(W, H) + cloud(90, 1500, 1.4, '#2f5a6c', '#5f97a0') + cloud(660, 1540, 1.6, '#2f5a6c', '#5f97a0')),
  'bg3.jpg': full(
    () =>
      quiet(W, H) +
      at(375, 1500, group(range(W, 0, 190, 5, ['#2f6f80', '#2a5a6c', '#20404f'], 4), 'opacity=".55" transform="translate(-375 0)"')),
  ),
  'notch.jpg': {
    size: [W, 100],
    draw: () => rect(0, 0, W, 100, 0, linear([wood.dark, '#2a1610'])) + waves(0, 0, W, 100, alpha(gold.base, 0.09), 30),
  },
  'hero_bg.jpg': full(
    () => view(W, H, 'dusk', { seed: 14, horizon: 0.72, light: 0 }) + dim(W, H, 0.3) + at(375, 760, rays(560, '#ffdca0', 14)),
  ),
  'hero_stage.jpg': { size: [628, 980], draw: () => heroStage(628, 980) },
  'hero2.png': full(
    () =>
      interior(W, H, { wall: '#3f6a7c', floor: '#7fa8a0', column: '#8a3a34', silk: lacquer.deep, mood: 'heaven', horizon: 0.6 }) +
      ellipse(375, 1130, 300, 80, '#2a4a58', edge(gold.deep, 6)) +
      ellipse(375, 1120, 290, 72, linear(['#f3e4c4', '#b99a6a']), edge(gold.dark, 3)) +
      ellipse(375, 1120, 210, 50, 'none', edge(alpha(lacquer.base, 0.7), 5)) +
      at(375, 1120, circle('#5fc4e0', 0.4, 2.1)),
  ),
  // wider than a phone: its clouds end beyond the sides of a window too
  'hero3.png': {
    size: [W + 380, 360],
    // The shift of 190 is half of the extra 380, so the numbers inside are those of a phone 750
    // wide, whose left edge lies at x 190 of the picture.
    draw: () =>
      at(190, 0, cloud(60, 330, 1.7) + cloud(690, 340, 1.8) + cloud(370, 372, 1.3) + lantern(60, 40, 1.7) + lantern(690, 40, 1.7)),
  },
  'bg_lihui.jpg': full(
    () =>
      view(W, H, 'spring', { seed: 31, horizon: 0.66 }) +
      blossom(70, 1120, 1.9) +
      blossom(700, 1130, 1.7) +
      petals(W, 1200, 46) +
      ellipse(375, 1140, 230, 46, linear(['#fff3d6', '#e6cf9c']), edge(gold.deep, 4)) +
      vignette(W, H, 0.3),
  ),
  'bg_ta.jpg': {
    size: [W, 1438],
    // A horizon of 0.95 leaves about 72 of the 1438 for the ground; nearly the whole picture is
    // sky, and the clouds and cranes are spread over its height.
    draw: () =>
      view(W, 1438, 'day', { seed: 18, horizon: 0.95, light: 0.78 }) +
      cloud(100, 500, 0.9) +
      cloud(660, 380, 0.8) +
      cloud(80, 980, 1) +
      cloud(690, 840, 1.1) +
      crane(108, 640, 0.62) +
      crane(104, 1010, 0.46),
  },
  'bg_champ.jpg': full(
    () =>
      interior(W, H, { wall: '#6a2f34', floor: '#c9a26a', silk: '#8d2f42', mood: 'dusk', back: 'screen', horizon: 0.55 }) +
      each([236, 432], x =>
        at(
          x,
          330,
          pennant(
            82,
            210,
            lacquer.base,
            say(41, 140, '武', { size: 58, title: true, align: 'middle', colour: '#ffe9ae', outline: lacquer.dark, width: 7 }),
          ),
        ),
      ) +
      vignette(W, H, 0.45),
  ),
  'bg_Treasure.jpg': full(
    () =>
      interior(W, H, { wall: '#4a3f6a', floor: '#8a7a9a', column: '#3f7f7a', silk: '#6a5696', mood: 'night', horizon: 0.7 }) +
      ellipse(375, 640, 330, 330, alpha('#1c1430', 0.5), edge(alpha(gold.base, 0.8), 5)) +
      ellipse(375, 640, 300, 300, 'none', edge(alpha(gold.light, 0.3), 2)) +
      each(
        [
          [90, 1270],
          [650, 1280],
        ],
        ([x, y]) => at(x, y, art('chest'), 1.5),
      ),
  ),
  'bg_Activity.jpg': full(() => view(W, H, 'autumn', { seed: 25, horizon: 0.3 }) + dim(W, H, 0.12)),
  'ShopElf.jpg': full(
    () =>
      interior(W, H, {
        wall: '#5a4658',
        floor: '#a9805c',
        column: '#7a3a34',
        silk: '#2c5f69',
        mood: 'dusk',
        back: 'screen',
        horizon: 0.74,
      }) +
      ellipse(375, 560, 300, 250, radial([alpha('#ffdf9a', 0.75), alpha('#ffdf9a', 0)])) +
      each([96, 654], x => lantern(x, 470, 2)) +
      stand('狐十七', 375, 800, 1.12) +
      counter(690, [869, 1109]) +
      vignette(W, H, 0.4),
  ),
  'Palace_bg.jpg': full(
    () =>
      sky(W, H, ['#243a6a', '#4f7fa0', '#a9cdc8', '#f3e4c0']) +
      starlight(W, 500, 90) +
      each(
        [
          [120, 700, 1.3],
          [640, 620, 1.2],
          [60, 1050, 1.5],
          [700, 980, 1.4],
          [330, 1240, 1.6],
          [120, 1480, 1.8],
          [640, 1450, 1.9],
          [380, 880, 1],
        ],
        ([x, y, s]) => cloud(x, y, s),
      ) +
      mist(W, 1350, 500, 0.5),
  ),
  'Palace_bg1.jpg': full(
    () =>
      sky(W, H, ['#0f1c38', '#1c3a60', '#35608a', '#5f8fa0']) +
      starlight(W, 1100, 240, 12) +
      range(W, 1560, 260, 5, moods.night.near, 8) +
      mist(W, 1560, 200, 0.35, '#a9cdd8') +
      cloud(120, 1600, 1.3, '#5f8fa0', '#2f5a78') +
      cloud(650, 1610, 1.4, '#5f8fa0', '#2f5a78'),
  ),
  'Palace_long.png': guardian(at(362, 520, beast('dragon'), 0.74), '#58a68f'),
  'Palace_hu.png': guardian(at(366, 470, headOf(parts(hero('虎牙'))), 2), '#c3ccd6'),
  'Palace_zhuque.png': guardian(at(375, 500, beast('phoenix'), 0.76), '#e0704a'),
  'Palace_xuanwu.png': guardian(at(352, 510, beast('tortoise'), 0.92), '#5f8fd0'),
  'Sanctuary_bg.png': full(
    () =>
      interior(W, H, {
        wall: '#3f4a6a',
        floor: '#6f7a9a',
        column: '#54406a',
        silk: '#2c3f5f',
        mood: 'demon',
        back: 'doors',
        horizon: 0.56,
      }) +
      at(375, 900, circle('#d9577a', 0.4, 2.2)) +
      vignette(W, H, 0.5),
  ),
  'Temple1.jpg': full(
    () =>
      interior(W, H, { wall: '#6a4a7a', floor: '#a98aa0', silk: '#6a5696', mood: 'heaven', horizon: 0.6 }) +
      at(375, 1080, art('tripod'), 3.4) +
      each([150, 600], x => at(x, 1100, art('candle-flame', gold.base, 90))),
  ),
  'Temple2.jpg': full(() =>
    interior(W, H, { wall: '#4a5a7a', floor: '#8fa0a8', silk: jade.deep, mood: 'day', back: 'screen', horizon: 0.6 }),
  ),
  // without pennants, which the cards of the guild would cut
  'bg_guild.jpg': full(() => interior(W, H, { wall: '#3f6a72', floor: '#b9a27a', mood: 'spring', back: 'screen', horizon: 0.6 })),
  'Temple3.jpg': {
    size: [W, 1160],
    // Wall, floor and silk have the colours of `Temple1.jpg`, so a change of one calls for the
    // other. The horizon is a share of the height and falls at y 719 here.
    draw: () => interior(W, 1160, { wall: '#6a4a7a', floor: '#a98aa0', silk: '#6a5696', mood: 'spring', back: 'doors', horizon: 0.62 }),
  },
  'BodhiTree_bg.png': full(
    () =>
      view(W, H, 'jade', { seed: 9, horizon: 0.62 }) +
      hills('jade', [
        [60, 1030, 300, 240],
        [700, 1040, 320, 260],
      ]),
  ),
  'yz.jpg': {
    size: [1130, H],
    // The way comes from the layout's own module and is drawn without any shift, so its points are
    // measured from the upper left corner of this picture. It follows the hills and the frozen
    // pool, which would otherwise cover it, and precedes the pines and the hall. `hills` takes
    // colour and shape from the place in the list: a new entry in the middle changes the ones
    // after it.
    draw: () =>
      view(1130, H, 'snow', { seed: 5, horizon: 0.27, light: 0.7 }) +
      hills('snow', [
        [1000, 600, 330, 190],
        [110, 700, 300, 170],
        [600, 770, 250, 120],
        [1040, 1010, 280, 160],
        [80, 1180, 330, 190],
        [560, 1020, 230, 110],
        [1060, 1440, 330, 190],
        [420, 1250, 240, 110],
      ]) +
      ellipse(700, 1180, 150, 34, linear(['#d9f2f6', '#7fb8cf']), edge('#5f8fa8', 3)) +
      stroke('M620,1176 h60 M700,1190 h80 M660,1162 h50', alpha('#ffffff', 0.8), 3.4) +
      trail(expeditionWay) +
      each(
        [
          [300, 700, 0.8],
          [760, 780, 0.8],
          [690, 1010, 0.9],
          [300, 1010, 0.9],
          [960, 1230, 1],
          [580, 1300, 1],
          [120, 1500, 1.2],
          [800, 1510, 1.2],
        ],
        ([x, y, s]) => pine(x, y, s, '#7fb0b4'),
      ) +
      at(560, 452, hall(150, 3, 'teal', 42)),
  },
  // the ways lie on its middle part; longer phones see the rest too
  'bg_mgFB.jpg': {
    size: [W, 1320],
    // No way is drawn here: the ways are separate pictures of 724 x 930, which when centred leave
    // 13 at each side and 195 above and below. Hills and pines may therefore lie beneath them. The
    // waves start at y 1000 and pass over the feet of the lowest hills.
    draw: () =>
      view(W, 1320, 'night', { seed: 7, horizon: 0.34 }) +
      hills('night', [
        [663, 620, 260, 150],
        [73, 670, 240, 140],
        [393, 740, 200, 90],
        [703, 940, 240, 140],
        [53, 960, 250, 150],
      ]) +
      starlight(W, 1320, 120, 21) +
      waves(0, 1000, W, 320, alpha('#a9e0d8', 0.14), 34) +
      each(
        [
          [313, 570, 0.6],
          [573, 800, 0.7],
          [203, 840, 0.7],
          [653, 1120, 1],
          [83, 1140, 1],
        ],
        ([x, y, s]) => pine(x, y, s, '#3f7f88'),
      ),
  },
  ...numbered('mg_lujing#.png', chapterWays, way => ({ size: [724, 930], draw: () => trail(way) })),
  'hs_bg4.jpg': {
    size: [W, 2199],
    // The islands follow the layout's list of strongholds: each point is moved 116 right and 118
    // down to become the middle of an island. The index seeds the island and picks its tree: 0, 3,
    // 6 and so on get a blossom on the right, the others a pine on the left. The clouds come last
    // and drift over the islands.
    draw: () =>
      view(W, 2199, 'heaven', { seed: 22, horizon: 0.12, tall: 0.7 }) +
      hills('heaven', [
        [640, 520, 330, 190],
        [90, 640, 300, 170],
        [400, 860, 330, 170],
        [700, 1060, 300, 180],
        [60, 1080, 260, 160],
        [560, 1330, 340, 200],
        [120, 1480, 320, 200],
        [690, 1760, 330, 210],
        [90, 1960, 340, 210],
        [480, 2080, 360, 200],
      ]) +
      each(strongholds, ([x, y], i) => at(x + 116, y + 118, island(230, 84, i) + (i % 3 ? pine(-96, -4, 0.5) : blossom(98, -4, 0.46)))) +
      each(
        [
          [640, 480, 0.7],
          [60, 860, 0.8],
          [690, 1250, 0.9],
          [640, 1700, 1],
          [560, 2120, 1.5],
          [150, 2160, 1.4],
        ],
        ([x, y, s]) => cloud(x, y, s),
      ),
  },
  'hs_bg3.png': {
    size: [640, 330],
    // The scene is cut to round corners first and the frame is added outside the cut, which would
    // otherwise shave its line. With an inset of 2 and a line of 4 the frame covers exactly the
    // outer 4 pixels.
    draw: () =>
      crop(
        640,
        330,
        view(640, 330, 'heaven', { seed: 4, horizon: 0.72, tall: 1.3 }) +
          pine(50, 262, 0.8) +
          blossom(590, 262, 0.8) +
          ellipse(320, 290, 130, 24, linear(['#fff3d6', '#e6cf9c']), edge(gold.deep, 3)),
        12,
      ) + rect(2, 2, 636, 326, 12, 'none', edge(gold.deep, 4)),
  },
  ...numbered('battle_bg#.jpg', fields, (field, i) => full(() => battlefield(field, i))),

  // pages of the hubs
  'bg_fund.jpg': {
    size: [W, 890],
    slice: [330, 60, 220, 60],
    // The slices keep the upper 330 and the lower 220 as they are. Title, face and ingot belong to
    // the upper part and the small panel from y 724 to the lower one, so what stretches, y 330 to
    // 670, is plain panel. The two panels overlap by 4, which leaves no gap between them.
    draw: () =>
      view(W, 890, 'autumn', { seed: 6, horizon: 0.27, tall: 1.2 }) +
      at(250, 118, brush('月度基金', 88)) +
      face('狐十七', 610, 150, 0.8, true) +
      at(470, 204, art('ingot'), 1.2) +
      mounted(2, 258, 746, 470) +
      mounted(2, 724, 746, 160),
  },
  // two pages share it, as high as the longest phones let them be
  'bg_EliteCall.png': {
    size: [W, 1160],
    // The horizon falls at y 719, so the dais at y 800 stands on the floor. It is left empty here.
    draw: () =>
      interior(W, 1160, { wall: '#3f5a7c', floor: '#8fa8a8', silk: lacquer.deep, mood: 'heaven', back: 'screen', horizon: 0.62 }) +
      ellipse(375, 800, 230, 46, linear(['#fff3d6', '#e6cf9c']), edge(gold.deep, 4)),
  },
  'bg_EliteCall1.jpg': page(
    () =>
      interior(W, 850, { wall: '#5a4a6a', floor: '#a99a8a', silk: jade.deep, mood: 'dusk', back: 'doors', horizon: 0.7 }) +
      at(375, 64, brush('英雄回溯', 62)),
  ),
  // longer phones see more of it; the page shows at least the middle 850
  'Share_bg.jpg': {
    size: [W, 1160],
    // The shift of 155 is half of 1160 - 850, so the numbers inside the group are those of the 850
    // page. Landscape and petals stay outside the shift and fill the whole height. The middle hero
    // comes after the other two and stands in front; the panel comes last and hides its feet,
    // which are at 590 while the panel starts at 566.
    draw: () =>
      view(W, 1160, 'spring', { seed: 17, horizon: 0.59 }) +
      petals(W, 900, 40) +
      at(
        0,
        155,
        blossom(70, 560, 1.4) +
          blossom(690, 560, 1.3) +
          stand('白团', 200, 560, 0.8) +
          stand('竹团', 550, 560, 0.8, true) +
          stand('小满', 375, 590, 0.9) +
          at(375, 100, brush('邀友同游', 88)) +
          mounted(150, 566, 450, 166),
      ),
  },
  'Svip.jpg': {
    size: [W, 1160],
    // The rays precede the figure and glow behind it. Its feet are at y 675, 20 above the panel,
    // so unlike on `Share_bg.jpg` nothing of it is covered.
    draw: () =>
      interior(W, 1160, { wall: '#5a3a3c', floor: '#c9a26a', silk: lacquer.deep, mood: 'dusk', horizon: 0.66 }) +
      at(375, 485, rays(330)) +
      stand('云将军', 375, 675, 0.86) +
      at(375, 205, brush('至尊贵宾', 80)) +
      mounted(60, 695, 630, 210),
  },
  'bg_totemgift.png': {
    size: [W, 925],
    // The inner crop rounds the landscape, which ends at y 475, inside the outer crop of 480. The
    // totem is added after both and is not cut: at scale .72 its feathers rise to about y 74, well
    // above the panel's edge at 190, while its foot at 433 stands in the landscape.
    draw: () =>
      mounted(25, 190, 700, 725) +
      crop(W, 480, at(40, 205, crop(670, 270, view(670, 270, 'jade', { seed: 3, horizon: 0.8, tall: 1.3 }), 8))) +
      at(375, 250, group(totem(2), 'transform="scale(.72)"')) +
      at(375, 532, brush('图腾周卡', 70)) +
      field(70, 590, 610, 160),
  },
  'bg_endless.jpg': {
    size: [W, 330],
    draw: () => poster(W, 330, { mood: 'demon', title: '无尽试炼', note: '一关更比一关强', hero: '炎魁', seed: 9 }),
  },
  ...family(
    headers,
    ([file]) => `${file}.jpg`,
    ([, look]) => ({ size: [W, 138], draw: () => poster(W, 138, look) }),
  ),
  ...numbered(
    'daily#.png',
    daily,
    ([title, mood, who, pile]) => ({ size: [640, 170], draw: () => poster(640, 170, { title, mood, hero: who, pile }) }),
    0,
  ),

  // towers
  ...family(
    towers,
    ({ file }) => `tg_${file}.jpg`,
    tower => ({ size: [W, 362], draw: () => storeyOf(tower, true) }),
  ),
  ...family(
    towers,
    ({ file }) => (file === 'ta' ? 'rt_1.jpg' : `rt_${file}1.jpg`),
    tower => ({ size: [W, 362], draw: () => storeyOf(tower, false) }),
  ),
  ...family(
    towers.slice(1),
    ({ file }) => `xrt_${file}.jpg`,
    ({ mood, landmark }, i) => {
      // The first tower has been sliced off, so `i` is 0 for the second. The first three pictures
      // fill the row with 730, the others are 360 wide so that two can share one.
      const w = i < 3 ? 730 : 360
      return {
        size: [w, 210],
        // The dark gradient comes after the landscape and fades out at 0.7 of the width, giving
        // words on the left a calm ground; the landmark stands to the right of it, at x 584 of 730
        // or 259 of 360. Both frames follow the crop. They share one line, so the gold of 3 on the
        // dark 6 leaves a dark edge of 1.5 on either side.
        draw: () =>
          crop(
            w,
            210,
            view(w, 210, mood, { seed: i * 7 + 2, horizon: 0.8, tall: 1.5 }) +
              at(w * (i < 3 ? 0.8 : 0.72), 186, landmark()) +
              cloud(w * 0.6, 190, 0.5, ...clouds(mood)) +
              rect(0, 0, w * 0.7, 210, 0, linear([alpha(ink, 0.4), alpha(ink, 0)], 0)),
            14,
          ) +
          rect(3, 3, w - 6, 204, 13, 'none', edge(gold.dark, 6)) +
          rect(3, 3, w - 6, 204, 13, 'none', edge(gold.base, 3)),
      }
    },
  ),

  // result popups
  'bg_ViFaNname.png': {
    size: [600, 130],
    draw: () => at(300, 74, ribbon()),
  },
  'bg_ViFa.png': { size: [W, 260], slice: [40, 160, 40, 160], draw: () => result(260) },
  'bg_ViFa1.png': { size: [W, 270], slice: [40, 160, 40, 160], draw: () => result(270) },
  'bg_ViFa2.png': { size: [520, 520], draw: () => at(260, 260, rays(258)) },
  ...family(
    titles,
    ([file]) => `${file}.png`,
    ([, words]) => ({ size: [400, 104], draw: () => at(200, 54, brush(words, 80)) }),
  ),

  // behind the first three of a ranking
  'podium.jpg': {
    size: [630, 300],
    // A smaller third number means a higher step: the middle one starts at 204, the left at 222,
    // the right at 234. The steps are 5 apart, and the rays are centred at x 315, the middle of
    // the highest. Moved down by 12, the steps reach y 302, so the crop cuts them flush with the
    // lower edge.
    draw: () =>
      crop(
        630,
        300,
        view(630, 300, 'day', { seed: 5, horizon: 0.9, light: 0.5, tall: 1.5 }) +
          at(315, 116, rays(180, '#fff3c0')) +
          at(0, 12, podium(40, 176, 222) + podium(414, 176, 234) + podium(221, 188, 204)),
        12,
      ),
  },
  // the championship podium
  'champion_frame.png': {
    size: [W, 310],
    // The middle step overlaps its neighbours by 12 on each side and is drawn after them, so it
    // stands in front. The red bar comes last and hides where the steps end, at y 290.
    draw: () =>
      podium(14, 250, 130) +
      podium(486, 250, 150) +
      podium(252, 246, 60) +
      rect(6, 276, 738, 30, 6, linear([lacquer.light, lacquer.deep]), edge(gold.base, 3)),
  },
  ...numbered('champion_Rank#.png', [0, 1, 2], i => ({
    size: [230, 380],
    // The rank picks the colours of rays, arch and gem from lists of three, so it has to be 0, 1
    // or 2. The arch is stroked twice along the same path, and the narrower line leaves a dark
    // gold edge of about 2 on both sides.
    draw: () =>
      at(115, 190, rays(112, ['#ffdf8a', '#d9ecf6', '#f2c3a0'][i])) +
      path('M115,14 C40,50 26,190 60,330 M115,14 C190,50 204,190 170,330', 'none', edge(gold.deep, 9)) +
      path('M115,14 C40,50 26,190 60,330 M115,14 C190,50 204,190 170,330', 'none', edge([gold.base, '#dfe8ee', '#e0a06a'][i], 4.5)) +
      ellipse(115, 346, 100, 24, linear(['#fff3d6', '#c9a26a']), edge(gold.dark, 3.5)) +
      at(115, 22, gem(0, 0, 15, [lacquer.light, azure.base, jade.base][i])),
  })),

  // figures, trees and totems
  'New_character.png': { size: [440, 400], draw: () => crop(440, 400, face('小满', 190, 190, 1.3)) },
  ...numbered('heroPic#.png', ['青岚', '赤羽', '松翁', '狐十七', '云将军', '夜罗', '石岳', '玄烛'], who => ({
    size: [440, 330],
    // The face is centred across the width, and the crop removes what is wider or lower than the
    // picture.
    draw: () => crop(440, 330, face(who, 220, 184, 0.98)),
  })),
  // the two that a new player chooses from
  ...numbered(
    'role#.png',
    ['石岳', '青岚'],
    who => ({
      size: [250, 300],
      // The rays with radius 150 around 125, 150 span the full height of 300, and the crop cuts
      // them at the sides. The dais is drawn before the hero, whose feet at y 278 rest near its
      // middle at 276.
      draw: () =>
        crop(
          250,
          300,
          at(125, 150, rays(150, '#fff6d2')) +
            at(125, 276, ellipse(0, 0, 92, 17, linear(['#fff3d6', '#e0c48e']), edge(gold.deep, 3))) +
            stand(who, 120, 278, 0.66),
        ),
    }),
    0,
  ),
  // every look of the heroes that can change it, large and on a card
  ...family(
    looks,
    ({ id }) => `lihui${id}.png`,
    ({ draw }) => ({ size: [600, 850], draw: () => at(300, 420, rays(330, '#fff6d2')) + whole(draw(0, 0, 1), 600, 850, 800, 1.7) }),
  ),
  ...family(
    looks,
    ({ id }) => `card${id}.png`,
    ({ draw }) => ({ size: [172, 254], draw: () => crop(172, 254, draw(84, 226, 0.5)) }),
  ),
  'lihuiCard.png': {
    size: [172, 254],
    // The ground for the `card` pictures, which have the same size and bring just the figure. The
    // landscape is cut at 168 x 250, where the inner edge of the frame's right and lower line
    // begins, so it does not show outside the round corners.
    draw: () =>
      crop(168, 250, view(172, 254, 'dusk', { seed: 9, horizon: 0.7 }), 12) + rect(2, 2, 168, 250, 12, 'none', edge(gold.deep, 4)),
  },
  ...numbered('tree#.png', [0, 1, 2, 3], age => bodhi(age)),
  ...numbered('totem#.png', [0, 1, 2, 3, 4], i => ({ size: [420, 520], draw: () => at(210, 250, totem(i)) })),
  ...family(
    featured,
    ([id]) => `EC_${id}.png`,
    ([, name, line]) => ({
      size: [150, 380],
      // The line starts where the name ends: 58 per character plus a gap of 16. A name of two
      // begins at 70 and puts the line at 202; four characters of 31 then end at 326, inside the
      // banner, which ends at 360. A longer name pushes the line down by 58 for each character.
      draw: () =>
        rect(30, 10, 90, 350, 10, linear([lacquer.light, lacquer.base, lacquer.deep], 0), edge(gold.base, 3.5)) +
        column(75, 70, name, { size: 52, title: true, colour: '#fff3cf', outline: lacquer.dark, width: 8 }, 58) +
        column(75, 70 + name.length * 58 + 16, line, { size: 27, title: true, colour: gold.light }, 31),
    }),
  ),
  'loading1.jpg': {
    size: [640, 820],
    // The dais is left empty: no figure is drawn into this picture. The two frames lie outside the
    // crop on one line with an inset of 4, so the dark one of 8 fills the border exactly and the
    // gold one of 4 leaves 2 of it on each side.
    draw: () =>
      crop(
        640,
        820,
        view(640, 820, 'day', { seed: 12, horizon: 0.78 }) +
          pine(60, 690, 1.2) +
          blossom(590, 690, 1.1) +
          ellipse(320, 720, 170, 32, linear(['#fff3d6', '#e6cf9c']), edge(gold.deep, 4)),
        16,
      ) +
      rect(4, 4, 632, 812, 16, 'none', edge(gold.dark, 8)) +
      rect(4, 4, 632, 812, 16, 'none', edge(gold.base, 4)),
  },
  // beside it stands what is missing
  'none.png': {
    size: [260, 230],
    // The opacity belongs to the group, so the figure fades as a whole and its overlapping parts
    // do not show through one another. The shadow stays outside the group, with its centre at the
    // feet.
    draw: () => at(130, 122, ellipse(0, 86, 96, 16, alpha('#8a6234', 0.25)) + group(stand('竹团', 0, 86, 0.58), 'opacity=".82"')),
  },
  'none1.png': {
    size: [280, 190],
    // The words are part of the picture, so a new wording means drawing it again. The scroll is
    // faded as a group while the text keeps its full strength.
    draw: () =>
      at(140, 80, group(art('scroll'), 'opacity=".5"'), 1.1) +
      say(140, 158, '暂无羁绊属性', { size: 24, align: 'middle', colour: '#a08a6a' }),
  },
}

/** One step of the podium. */
const podium = (x: number, w: number, y: number) =>
  rect(x, y, w, 290 - y, 6, linear(['#f0dcae', '#cfa566', '#94683a']), edge(gold.dark, 3)) +
  rect(x + 18, y + 32, w - 36, 232 - y, 10, alpha('#7a4a18', 0.14), edge(alpha(gold.dark, 0.4), 2.5)) +
  rect(x - 6, y - 12, w + 12, 26, 7, linear(['#fffbea', '#e9d3a0']), edge(gold.dark, 3)) +
  at(x + w / 2, 252, group(glyph('laurels', gold.base, 46), 'opacity=".5"'))

/** A carved beast head on a pole with feathers, in the colour of its camp. */
function totem(camp: number): string {
  // Colour and sign are read from two lists in the same order, so they must be changed together.
  // Both have five entries, which limits `camp` to 0 to 4; a larger number would leave colour and
  // sign undefined.
  const c = ['#c98a3c', '#4aa4b8', '#6aa84c', '#e0b03c', '#a04a8c'][camp],
    sign = ['tiger-head', 'sea-dragon', 'fox-head', 'hummingbird', 'horned-skull'][camp]
  // The numbers are angles: one upright feather is turned around the point 0, -30 to make a fan
  // that is open in the middle. The outermost two, at 74 to either side, pass the limit of 60 and
  // become red; the other four take a lighter tone of the camp's colour.
  const feathers = each([-74, -50, -26, 26, 50, 74], t =>
    at(
      0,
      -30,
      cel(
        'M-16,-96 C-24,-150 -14,-196 0,-214 C14,-196 24,-150 16,-96Z',
        Math.abs(t) > 60 ? lacquer.base : tint(c, 0.3),
        stroke('M0,-100 V-206', alpha(ink, 0.35), 3),
      ),
      1,
      t,
    ),
  )
  // The head is drawn after feathers and pole because it hides the feathers' roots and the pole's
  // upper end: the pole starts at y 70, the head reaches down to 92. Measured from the origin, the
  // whole runs from -244 at the feather tips to 254 at the foot, so placed at y 250 it fits the
  // picture height of 520.
  return (
    ellipse(0, -30, 200, 200, radial([alpha(tint(c, 0.5), 0.8), alpha(c, 0)])) +
    feathers +
    cel('M-30,70 H30 L38,226 H-38Z', wood.base, stroke('M-40,110 H40 M-40,150 H40 M-40,190 H40', gold.base, 7)) +
    cel('M-84,226 H84 L96,254 H-96Z', '#9a9aa0') +
    cel(
      'M0,-144 C76,-144 116,-92 112,-28 C108,46 56,92 0,92 C-56,92 -108,46 -112,-28 C-116,-92 -76,-144 0,-144Z',
      c,
      ellipse(0, -26, 84, 84, alpha(ink, 0.35)),
    ) +
    at(0, -26, glyph(sign, tint(c, 0.6), 138)) +
    each([-1, 1], s => at(s * 124, 10, gem(0, 0, 15, jade.base) + stroke('M0,16 v44', gold.base, 4)))
  )
}
/** The panel of the result popups: a dark silk band between gold lines. */
const result = (h: number) =>
  plate(W, h, '#2a1c26', 0.95) +
  each([10, h - 10], y => rect(40, y - 2, 670, 4, 2, linear([alpha(gold.base, 0), gold.base, alpha(gold.base, 0)], 0)))
