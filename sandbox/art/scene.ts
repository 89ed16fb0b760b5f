/** Landscapes in the manner of old blue-green scrolls: mineral hills with gold contours, mist, clouds, trees and halls. */
import { at, blur, clip, each, edge, ellipse, group, linear, path, type Point, radial, rect, stroke, times } from './svg'
import { random } from '../random'
import { alpha, azure, gold, ink, lacquer, mix, shade, tint, wood } from './palette'
import { say } from './ui'
import { cel, sheen } from './paint'

/**
 * One decimal keeps the paths short. The result is text, so callers that need a number turn it
 * back with a unary plus.
 */
const n = (v: number) => v.toFixed(1)
/** A smooth line through the points. */
export function smooth(points: Point[]): string {
  // Needs at least one point, since the path starts at the first without a test; a single point
  // gives a bare move and no curve.
  return (
    `M${n(points[0][0])},${n(points[0][1])}` +
    each(points.slice(1), ([x, y], i) => {
      // The index counts from the second point, so points[i] is where the curve starts and [x, y]
      // where it ends. Each handle is a sixth of the way between the neighbours on both sides,
      // which gives adjoining curves the same direction at their common point. At either end the
      // missing neighbour is replaced by the end point itself. For (0,0), (6,0), (12,6) the first
      // curve has the handles (1,0) and (4,-1).
      const [px, py] = points[i],
        [bx, by] = points[i - 1] ?? points[i],
        [ax, ay] = points[i + 2] ?? [x, y]
      return `C${n(px + (x - bx) / 6)},${n(py + (y - by) / 6)} ${n(x - (ax - px) / 6)},${n(y - (ay - py) / 6)} ${n(x)},${n(y)}`
    })
  )
}

/** Colours of a hill from crest to foot, by how near it is. */
export const distance = {
  far: ['#8fbfc6', '#b3d3c9', '#e6e2c4'],
  middle: ['#4a9ab0', '#7fbfa8', '#dcd9ae'],
  near: ['#256d8c', '#4c9f8a', '#a9b878'],
  dusk: ['#3b4f7a', '#6c78a0', '#e0a88e'],
}
export function hill(x: number, foot: number, width: number, height: number, colours: string[], seed: number): string {
  // All chance comes from this one generator, so the order of the calls is part of the hill's
  // shape. The lean lies between -0.15 and 0.15; a positive one moves the crest to the left.
  const next = random(seed),
    steps = 9,
    lean = (next() - 0.5) * 0.3
  const ridge: Point[] = Array.from({ length: steps + 1 }, (_, i) => {
    // The sine is 0 at both ends, so the ridge starts and stops at the foot, and the power 1.5
    // makes the slopes run out more gently. The clamp keeps the sine from turning negative, for
    // which a broken power would give NaN.
    const t = i / steps,
      bell = Math.sin(Math.PI * Math.min(1, Math.max(0, t + lean * Math.sin(Math.PI * t)))) ** 1.5
    // Every second point is lowered by up to 13 percent, which makes the ridge uneven; the points
    // between keep the full bell.
    return [x + (t - 0.5) * width, foot - height * bell * (1 - (i % 2 ? 0.13 * next() : 0))]
  })
  // The shape goes on 60 below the foot, so that whatever is laid over the foot finds no gap
  // beneath the hill.
  const line = smooth(ridge),
    shape = `${line}V${foot + 60}H${n(x - width / 2)}Z`
  // Each fold is the ridge itself drawn in towards the middle of the foot: at k = 0.8 a point 100
  // above the foot moves to 80. The outermost is darker than the hill, the two within are lighter,
  // wider and fainter.
  const folds = each([0.8, 0.6, 0.42], (k, i) =>
    stroke(
      smooth(ridge.map(([px, py]) => [x + (px - x) * k * 0.94, foot - (foot - py) * k] as Point)),
      alpha(i ? tint(colours[0], 0.25) : shade(colours[0], 0.2), 0.34 - i * 0.07),
      3 + i,
    ),
  )
  // Folds and the blurred gleam are clipped to the hill, as the blur would otherwise spill into
  // the sky. The contour stays outside that group, because clipping would take away the outer half
  // of its stroke.
  return (
    path(
      shape,
      linear([
        [colours[0], 0],
        [colours[1], 0.5],
        [colours[2], 0.92],
      ]),
    ) +
    group(
      folds + ellipse(x - width * 0.12, foot - height * 0.7, width * 0.16, height * 0.4, alpha('#ffffff', 0.13), `filter="${blur(12)}"`),
      `clip-path="${clip(`<path d="${shape}"/>`)}"`,
    ) +
    stroke(line, alpha(gold.deep, 0.75), 3.4) +
    stroke(line, alpha(gold.light, 0.85), 1.4)
  )
}
/** Overlapping hills along a strip, the tallest behind. */
export function range(width: number, foot: number, height: number, count: number, colours: string[], seed: number): string {
  // One generator places the hills and hands each a seed of its own, so the same arguments give
  // the same range.
  const next = random(seed)
  // Each hill stays in the middle part of its own slot, which prevents bare stretches: with a
  // width of 600 and three hills, the first stands between 40 and 160. Heights run from 45 to 100
  // percent of `height`.
  const hills = Array.from({ length: count }, (_, i) => ({
    x: ((i + 0.2 + next() * 0.6) * width) / count,
    tall: height * (0.45 + next() * 0.55),
    seed: (next() * 1e6) | 0,
  }))
  // Sorting puts the tallest first, and what is drawn first lies behind. The width follows the
  // height, varied by the seed: a hill 100 tall with a seed ending in 25 is 100 * 1.3 + 90 = 220
  // wide.
  return each(
    hills.sort((a, b) => b.tall - a.tall),
    h => hill(h.x, foot, h.tall * (1.05 + (h.seed % 50) / 100) + 90, h.tall, colours, h.seed),
  )
}
export const sky = (w: number, h: number, colours: string[]) => rect(0, 0, w, h, 0, linear(colours))
/**
 * The halo reaches 3.4 times the radius, so a sun near a rim needs that much room or is cut.
 */
export const sun = (x: number, y: number, r: number, colour = '#fff3cf') =>
  ellipse(x, y, r * 3.4, r * 3.4, radial([alpha(colour, 0.75), alpha(colour, 0.22), alpha(colour, 0)])) +
  ellipse(x, y, r, r, alpha(colour, 0.95))
/**
 * `y` is the middle of the band, where it is densest. Both ends keep the hue at no opacity, so it
 * has no visible border.
 */
export const mist = (w: number, y: number, h: number, strength = 0.8, colour = '#fbf3df') =>
  rect(
    0,
    y - h / 2,
    w,
    h,
    0,
    linear([
      [alpha(colour, 0), 0],
      [alpha(colour, strength), 0.5],
      [alpha(colour, 0), 1],
    ]),
  )

/** A rolled cloud with a flat foot. The outline is drawn below all its puffs, so that only the rim of the whole shows. */
export function cloud(x: number, y: number, size = 1, colour = '#fff9ea', line = '#9fc3c0'): string {
  // The puffs are x, y and radius, and a flat bar from -22 to 0 joins them. `all` is called twice,
  // so that outline and filling have exactly the same shapes.
  const puffs = [
      [-78, -16, 20],
      [-46, -32, 30],
      [0, -46, 42],
      [46, -30, 30],
      [82, -14, 18],
    ],
    all = (fill: string, more = '') =>
      each(puffs, ([px, py, r]) => ellipse(px, py, r, r, fill, more)) + rect(-130, -22, 250, 22, 11, fill, more)
  return at(
    x,
    y,
    all(line, edge(line, 5)) +
      all(linear([colour, mix(colour, line, 0.35)])) +
      stroke(
        'M-64,-26 a16,16 0 1 1 14,18 a9,9 0 1 1 4,-13 M-22,-44 a23,23 0 1 1 22,26 a13,13 0 1 1 6,-20 M34,-26 a15,15 0 1 1 14,16 a8,8 0 1 1 3,-12 M-112,-11 H-70 M62,-9 H104',
        alpha(line, 0.85),
        2.6,
      ),
    size,
  )
}

export function pine(x: number, y: number, size = 1, leaf = '#2f7a5f'): string {
  // The pads are x, y and half width, from the lowest to the highest, so each one overlaps the pad
  // below it.
  const pads: [number, number, number][] = [
    [34, -62, 40],
    [-38, -88, 42],
    [26, -124, 38],
    [-12, -156, 40],
  ]
  // The dark stroke holds trunk and branches, the light one only repeats the trunk. Both must keep
  // the same curve, or the light leaves the wood.
  return at(
    x,
    y,
    stroke('M0,0 C-14,-40 20,-70 -2,-110 Q-12,-130 -8,-152 M4,-58 Q20,-58 34,-64 M-2,-84 Q-20,-80 -36,-88', shade(wood.deep, 0.2), 11) +
      stroke('M0,0 C-14,-40 20,-70 -2,-110 Q-12,-130 -8,-152', wood.light, 4.5) +
      each(pads, ([px, py, r]) =>
        cel(
          `M${px - r},${py} Q${px - r * 1.05},${py - r * 0.4} ${px - r * 0.5},${py - r * 0.42} Q${px - r * 0.2},${py - r * 0.8} ${px + r * 0.25},${py - r * 0.52} Q${px + r * 0.7},${py - r * 0.6} ${px + r},${py - 2} Q${px},${py + r * 0.28} ${px - r},${py}Z`,
          leaf,
          stroke(
            each([-0.6, -0.2, 0.2, 0.6], k => `M${px + r * k},${py + 2} l${r * 0.1},${-r * 0.34}`),
            alpha(tint(leaf, 0.6), 0.5),
            2.4,
          ),
          2.8,
        ),
      ),
    size,
  )
}
export function blossom(x: number, y: number, size = 1, petal = '#f6a9a8'): string {
  // The seed is fixed, so trees that differ only in place, size or colour have the same scatter of
  // flowers.
  const next = random(7),
    tufts = [
      [-52, -120, 36],
      [-8, -156, 42],
      [44, -130, 38],
      [-24, -108, 32],
      [22, -102, 30],
      [74, -96, 24],
      [-82, -92, 22],
    ]
  // A dot picks a tuft, then a direction and a distance. The square root spreads the dots evenly
  // over the disc; without it they would crowd in the middle. The factor 0.9 keeps them off the
  // rim.
  const dots = times(46, () => {
    const [cx, cy, r] = tufts[(next() * tufts.length) | 0],
      a = next() * 6.3,
      d = Math.sqrt(next()) * r * 0.9
    return ellipse(+n(cx + Math.cos(a) * d), +n(cy + Math.sin(a) * d), 4, 3.4, next() > 0.4 ? '#fff0ec' : shade(petal, 0.12))
  })
  // All the dark rims are laid down before the first filling. Drawn tuft by tuft, the rims would
  // cut through the crown instead of running round it.
  return at(
    x,
    y,
    stroke('M0,0 C10,-40 -14,-60 -4,-100 M0,-56 C24,-70 40,-90 46,-116 M-6,-64 C-30,-76 -46,-90 -54,-112', shade(wood.deep, 0.2), 12) +
      stroke('M0,0 C10,-40 -14,-60 -4,-100 M0,-56 C24,-70 40,-90 46,-116', wood.light, 4.5) +
      each(tufts, ([a, b, r]) => ellipse(a, b, r + 2.5, r * 0.86 + 2.5, shade(petal, 0.5))) +
      each(tufts, ([a, b, r]) => ellipse(a, b, r, r * 0.86, radial([tint(petal, 0.45), petal, shade(petal, 0.14)], 0.4, 0.3, 0.7))) +
      dots,
    size,
  )
}

const tileColours = { teal: '#2f8089', red: '#b5452f', gold: '#d9a03a', violet: '#6a5696', green: '#4f8f5a' }
type Tile = keyof typeof tileColours
/** A tiled roof with lifted corners; (0, 0) is the middle of its eaves, `w` the width of the wall below. */
export function roof(w: number, h: number, tile: Tile = 'teal', top = 0.42): string {
  // `e` is half the width of the eaves, `t` half that of the upper edge. For a wall of 100 that
  // gives 50 + 10 + 16 = 76, an overhang of 26 on each side, and with the usual share of 0.42 an
  // upper edge of 42.
  const c = tileColours[tile],
    e = w / 2 + w * 0.1 + 16,
    t = (w * top) / 2
  // The outline climbs from the left corner to the upper edge, descends on the right and returns
  // along the eaves. The two gold strokes below repeat that last stretch, so a change to the eaves
  // has to be made in all three paths.
  const shape = `M${-e - 8},${-h * 0.16} Q${-e * 0.78},${-h * 0.08} ${-t},${-h} H${t} Q${e * 0.78},${-h * 0.08} ${e + 8},${-h * 0.16} Q${e * 0.9},${h * 0.1} ${e * 0.72},${h * 0.12} Q0,${h * 0.02} ${-e * 0.72},${h * 0.12} Q${-e * 0.9},${h * 0.1} ${-e - 8},${-h * 0.16}Z`
  const tiles = times(13, i => {
    // `k` runs from -1 to 1 with 0 in the middle. The seams start within the narrow upper edge and
    // end across the wide eaves, so they fan out and only the middle one is straight.
    const k = (i - 6) / 6
    return `M${n(t * k)},${-h} Q${n(e * 0.62 * k)},${n(-h * 0.22)} ${n(e * k)},${n(h * 0.12)}`
  })
  return (
    cel(
      shape,
      c,
      stroke(tiles, alpha(shade(c, 0.6), 0.6), 2.6) + rect(-e - 10, -h * 0.02, e * 2 + 20, h * 0.2, 0, alpha(shade(c, 0.6), 0.5)),
      3,
    ) +
    stroke(
      `M${-e - 8},${-h * 0.16} Q${-e * 0.9},${h * 0.1} ${-e * 0.72},${h * 0.12} Q0,${h * 0.02} ${e * 0.72},${h * 0.12} Q${e * 0.9},${h * 0.1} ${e + 8},${-h * 0.16}`,
      gold.dark,
      5.5,
    ) +
    stroke(
      `M${-e - 8},${-h * 0.16} Q${-e * 0.9},${h * 0.1} ${-e * 0.72},${h * 0.12} Q0,${h * 0.02} ${e * 0.72},${h * 0.12} Q${e * 0.9},${h * 0.1} ${e + 8},${-h * 0.16}`,
      gold.base,
      3,
    ) +
    cel(
      `M${-t - 9},${-h + 5} Q${-t - 12},${-h - 16} ${-t + 5},${-h - 6} H${t - 5} Q${t + 12},${-h - 16} ${t + 9},${-h + 5}Z`,
      gold.base,
      '',
      2.6,
    )
  )
}
/** A storey with red columns and lit lattice windows. */
export function storey(w: number, h: number, bays = 3, wall = '#f2dfba'): string {
  // The origin is the middle of the foot, and heights are negative. `bays` must be at least 1, as
  // the width is divided by it.
  const bay = w / bays
  return (
    cel(
      `M${-w / 2},0 V${-h} H${w / 2} V0Z`,
      wall,
      rect(-w / 2, -h, w, h * 0.26, 0, alpha(ink, 0.38)) +
        times(bays, i => {
          // The middle of the bay: with a width of 360 and 5 bays of 72, the first lies at -180 +
          // 36 = -144.
          const x = -w / 2 + bay * (i + 0.5),
            ww = bay * 0.56,
            wh = h * 0.6
          // Windows end 0.08 of the height above the floor. The one in bay `bays >> 1` is longer
          // by just that much and reaches the ground like a door; with an even number of bays it
          // is the one right of the middle.
          return (
            rect(
              x - ww / 2,
              -wh - h * 0.08,
              ww,
              wh + (i === bays >> 1 ? h * 0.08 : 0),
              3,
              radial(['#fff3b4', '#f7b552', '#c86f2c'], 0.5, 0.6, 0.8),
              edge(lacquer.dark, 3),
            ) + stroke(`M${x},${-wh - h * 0.08} V${-h * 0.06} M${x - ww / 2},${-wh * 0.55} h${ww}`, lacquer.dark, 2)
          )
        }),
      3,
    ) + times(bays + 1, i => rect(-w / 2 + bay * i - 5, -h, 10, h, 2, sheen(lacquer, 0), edge(lacquer.dark, 2)))
  )
}
/**
 * The upper side lies at -h, so whatever stands on the terrace has to be placed there. The steps
 * are drawn over it and come forward to 4 below the origin.
 */
export const terrace = (w: number, h = 20) =>
  cel(
    `M${-w / 2},${-h} H${w / 2} L${w / 2 + 8},0 H${-w / 2 - 8}Z`,
    '#d8cfb4',
    stroke(`M${-w / 2 - 8},${-h * 0.45} H${w / 2 + 8}`, alpha(ink, 0.3), 2),
    3,
  ) +
  cel(
    `M${-w * 0.13},${-h} H${w * 0.13} L${w * 0.18},4 H${-w * 0.18}Z`,
    '#ece4cc',
    stroke(`M${-w * 0.2},${-h * 0.66} H${w * 0.2} M${-w * 0.2},${-h * 0.3} H${w * 0.2}`, alpha(ink, 0.4), 2.2),
    2.6,
  )

/** A hall or pagoda of some storeys, standing on the origin. Returns its drawing; the widths shrink upwards. */
export function hall(w: number, storeys = 1, tile: Tile = 'teal', height = 62, bays = 3): string {
  // The first storey stands at -20 because that is the usual height of `terrace`, called here
  // without one. With two storeys of 62, y goes from -20 to -82, then to -108 for the second
  // floor, to -170 and at last to -226.
  let y = -20,
    width = w
  const floors: string[] = [terrace(w * 1.18)]
  for (let i = 0; i < storeys; i++) {
    // Upper floors have one bay less, but never fewer than one. As each floor is drawn after the
    // roof below, it hides that roof's upper edge.
    floors.push(at(0, y, storey(width, height, i ? Math.max(1, bays - 1) : bays)))
    y -= height
    // The eaves hang 6 below the top of the walls, which closes the joint. Lower roofs are flat
    // and broad, with 0.74 of the width on top, nearly the 0.76 of the next floor; the last one is
    // high and narrows to 0.3.
    floors.push(at(0, y + 6, roof(width, i === storeys - 1 ? 62 : 38, tile, i === storeys - 1 ? 0.3 : 0.74)))
    // A lower roof counts for 26 although it is 38 high: with the drop of 6 it ends 32 up, so the
    // next floor sinks 6 into it. The last step, 62 - 6 = 56, leads exactly to the roof's upper
    // edge.
    y -= i === storeys - 1 ? 56 : 26
    width *= 0.76
  }
  // Only a building of several storeys gets a spire; its foot, 4 below its own origin, meets the
  // edge that `y` has reached.
  return (
    floors.join('') +
    (storeys > 1
      ? at(0, y - 4, cel('M-5,4 L-3,-30 H3 L5,4Z', gold.base, '', 2.6) + ellipse(0, -14, 8, 6, gold.base, edge(gold.dark, 2.4)))
      : '')
  )
}
/**
 * The origin is where the cord meets the lantern: the cord goes up 14 from there, while body and
 * tassel hang 40 down.
 */
export const lantern = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    stroke('M0,-14 V0', wood.dark, 2.5) +
      ellipse(0, 14, 34, 34, radial([alpha('#ffd27a', 0.6), alpha('#ffd27a', 0)])) +
      cel(
        'M-12,2 H12 Q20,14 12,27 H-12 Q-20,14 -12,2Z',
        '#e2513a',
        stroke('M-5,2 Q-9,14 -5,27 M5,2 Q9,14 5,27', alpha('#ffd27a', 0.8), 2),
        2.4,
      ) +
      stroke('M0,28 V40', gold.base, 3),
    size,
  )
/**
 * The origin is the foot of the pole; the cloth hangs to its right, with the word in its middle at
 * x 22.
 */
export const banner = (x: number, y: number, word: string, colour = lacquer.base, size = 1) =>
  at(
    x,
    y,
    stroke('M0,0 V-130', wood.dark, 7) +
      stroke('M0,0 V-130', wood.light, 3.5) +
      cel('M2,-126 H42 V-46 L22,-34 L2,-46Z', colour, stroke('M7,-126 V-46 M37,-126 V-46', gold.base, 3)) +
      say(22, -88, word, { size: 30, title: true, align: 'middle', colour: '#fff3cf' }),
    size,
  )

/** A floating island: turf above, mineral rock below. */
export function island(w: number, depth: number, seed = 3): string {
  // The underside runs from right to left through seven points at the eighths of the width: for
  // 400 the first lies at 150. The sine makes it deepest around the middle, and chance varies each
  // depth between 0.7 and 1.15 of that.
  const next = random(seed),
    under: Point[] = [
      [w / 2, 0],
      ...Array.from(
        { length: 7 },
        (_, i) => [w / 2 - ((i + 1) * w) / 8, depth * Math.sin((Math.PI * (i + 1)) / 8) * (0.7 + next() * 0.45)] as Point,
      ),
      [-w / 2, 0],
    ]
  // The smooth line ends at the left tip; the two curves lead back over the top to the right one,
  // so the outline closes without a jump.
  const rock = `${smooth(under)}Q${-w * 0.3},-16 0,-16 Q${w * 0.3},-16 ${w / 2},0Z`
  // The cracks leave out the two tips, which have no depth. The turf comes after the rock and is 4
  // wider on each side, so it covers the joint.
  return (
    cel(
      rock,
      '#5f8f95',
      each(under.slice(1, -1), ([x, y]) =>
        stroke(`M${n(x * 0.9)},6 Q${n(x * 0.8)},${n(y * 0.5)} ${n(x * 0.96)},${n(y)}`, alpha(azure.dark, 0.4), 3.4),
      ) + rect(-w / 2, depth * 0.45, w, depth, 0, alpha(azure.dark, 0.3)),
      3,
    ) +
    cel(
      `M${-w / 2 - 4},-2 Q${-w * 0.3},-24 0,-24 Q${w * 0.3},-24 ${w / 2 + 4},-2 Q${w * 0.42},14 ${w * 0.3},8 Q${w * 0.2},22 ${w * 0.08},10 Q${-w * 0.06},24 ${-w * 0.18},10 Q${-w * 0.32},20 ${-w * 0.4},8 Q${-w * 0.47},10 ${-w / 2 - 4},-2Z`,
      '#8fbd6c',
      '',
      3,
    )
  )
}
/**
 * `x` is the middle and `y` the upper end. The water fades to nothing at its foot, so it needs no
 * pool to fall into.
 */
export const waterfall = (x: number, y: number, w: number, h: number) =>
  rect(x - w / 2, y, w, h, w / 2, linear([alpha('#f4ffff', 0.95), alpha('#bfe6ea', 0.85), alpha('#ffffff', 0)])) +
  stroke(`M${x - w * 0.2},${y + 8} v${h * 0.6} M${x + w * 0.15},${y + 20} v${h * 0.5}`, alpha(azure.base, 0.45), 2.4)

/** Rows of overlapping wave scales, for water and for quiet dark grounds. */
export function waves(x: number, y: number, w: number, h: number, colour: string, r = 30): string {
  // `r` has to be greater than 0: with 0 neither loop would come to an end.
  let d = ''
  for (let row = 0; row * r * 0.5 < h; row++)
    for (let i = -1; i <= w / r / 2; i++) {
      // Rows follow each other at half a radius and every second one is shifted by a radius, so
      // the scales interlock. With r = 30 the centres of the first row lie at x - 30, x + 30 and
      // so on, those of the second at x, x + 60. Starting at -1 fills the left rim.
      const cx = x + i * r * 2 + (row % 2 ? r : 0) + r,
        cy = y + row * r * 0.5 + r
      // Three arcs, one inside the other, rise from the same base line; the first row's outer arcs
      // just touch the upper edge `y`.
      d += each([1, 0.68, 0.36], k => `M${n(cx - r * k)},${n(cy)} a${n(r * k)},${n(r * k)} 0 0 1 ${n(r * k * 2)},0`)
    }
  // The scales run over the sides and the lower edge, so the clip gives the area its exact
  // borders.
  return group(stroke(d, colour, 2), `clip-path="${clip(rect(x, y, w, h, 0, '#000'))}"`)
}
/** A crane in three pieces, so that it can beat its wings; it looks to the right. */
export const craneParts = {
  farWing:
    path('M-4,0 C-20,-22 -52,-34 -70,-24 C-50,-22 -38,-6 -16,8Z', '#fffdf5', edge(ink, 2)) +
    path('M-70,-24 C-56,-24 -46,-14 -38,-8 L-50,-22Z', ink),
  body:
    path('M-26,6 C-10,-4 18,-2 34,-10 L52,-16 L38,-4 C24,10 0,16 -26,6Z', '#fffdf5', edge(ink, 2)) +
    ellipse(40, -12, 4, 3, lacquer.base) +
    stroke('M-26,6 l-30,8 M-26,4 l-28,2', ink, 2.2),
  nearWing:
    path('M2,-2 C8,-30 34,-50 58,-46 C42,-36 34,-14 18,2Z', '#fffdf5', edge(ink, 2)) + path('M58,-46 C46,-42 38,-34 34,-26 L44,-44Z', ink),
}
/**
 * The order gives the depth: the body covers the root of the far wing and is itself covered by the
 * near one.
 */
export const crane = (x: number, y: number, size = 1) => at(x, y, craneParts.farWing + craneParts.body + craneParts.nearWing, size)
export const petal = (colour = '#f5a3a6') => path('M0,0 C5,-9 16,-8 17,0 C14,6 5,6 0,0Z', colour, edge(alpha(shade(colour, 0.4), 0.6), 1.4))
/** Petals on the wind, nearer ones larger. */
export function petals(w: number, h: number, count: number, colour = '#f5a3a6', seed = 4): string {
  const next = random(seed)
  // Each petal uses up its random numbers in a fixed order, place, colour, size from 0.5 to 1.4,
  // then turn, so adding a call changes all petals after it.
  return times(count, () =>
    at(+n(next() * w), +n(next() * h), petal(next() > 0.5 ? colour : tint(colour, 0.45)), 0.5 + next() * 0.9, (next() * 360) | 0),
  )
}
/** Darkens the rim of a scene so that the eye stays in the middle. */
export const vignette = (w: number, h: number, strength = 0.4) =>
  rect(
    0,
    0,
    w,
    h,
    0,
    radial(
      [
        [alpha(ink, 0), 0.62],
        [alpha(ink, strength), 1],
      ],
      0.5,
      0.46,
      0.78,
    ),
  )

/** The weather of a view: sky from top to horizon, far and near hills from crest to foot, ground from horizon to foot, and the light. */
export const moods = {
  day: {
    sky: ['#5fa6bd', '#b4dad2', '#f7ebc6'],
    far: distance.far,
    near: distance.middle,
    ground: ['#c3cf92', '#7fb08a', '#2f7480'],
    light: '#fff3cf',
  },
  spring: {
    sky: ['#7fb6c8', '#f3d9d3', '#fdeecb'],
    far: ['#a9b9cc', '#dcc6cc', '#f8e6d2'],
    near: ['#6f9fae', '#a9c3a8', '#ecdcb8'],
    ground: ['#cfd69a', '#8fbd84', '#3f8580'],
    light: '#fff6dc',
  },
  jade: {
    sky: ['#4f9a8c', '#a9d6b4', '#f2efc4'],
    far: ['#7fb59a', '#b3d3b0', '#eaeac4'],
    near: ['#2f7a5f', '#6fae7a', '#cfdca0'],
    ground: ['#b9cc80', '#5f9a6a', '#1f5a58'],
    light: '#f6ffd6',
  },
  autumn: {
    sky: ['#5f9aa8', '#e6d5a8', '#fbd79a'],
    far: ['#b9a58a', '#dcc49a', '#f6e2b4'],
    near: ['#a8603f', '#d0924f', '#efd092'],
    ground: ['#e0c07a', '#b98a4f', '#6a4a3a'],
    light: '#fff0c0',
  },
  snow: {
    sky: ['#6f9fc0', '#c5dde6', '#f3f4ea'],
    far: ['#9fbfd2', '#cfe0e6', '#f4f6f0'],
    near: ['#5f8fb0', '#a9c9d6', '#eef4f0'],
    ground: ['#f2f4ec', '#c3d8de', '#6f98ae'],
    light: '#ffffff',
  },
  dusk: {
    sky: ['#2f4a78', '#a0708c', '#f6b98a'],
    far: distance.dusk,
    near: ['#2a3a5f', '#5a5a80', '#b98088'],
    ground: ['#a87f7c', '#5f5572', '#2a2f4f'],
    light: '#ffe0a8',
  },
  night: {
    sky: ['#14243f', '#2f5878', '#8fb9b4'],
    far: ['#2f5470', '#4f7f8c', '#8fb0a8'],
    near: ['#1c3c58', '#33647a', '#6f9a98'],
    ground: ['#5f8f88', '#2f5f6a', '#14303f'],
    light: '#f4fbe8',
  },
  heaven: {
    sky: ['#3f86b8', '#a9d6de', '#fff2c8'],
    far: ['#bcd3d6', '#dfe6d2', '#fff6dc'],
    near: ['#7fb0c0', '#c3d9cc', '#fdf0d0'],
    ground: ['#fdf6e2', '#e0e4d2', '#93bcc0'],
    light: '#fff8d8',
  },
  dawn: {
    sky: ['#5a62a8', '#e6b0bc', '#ffecb8'],
    far: ['#b3a6cf', '#e2c6d4', '#fff0d0'],
    near: ['#7c7ab4', '#c8a8c6', '#fbe0c0'],
    ground: ['#fff2d6', '#ecd3ac', '#8f86b8'],
    light: '#fffadc',
  },
  demon: {
    sky: ['#241430', '#6b2b4a', '#e0784f'],
    far: ['#5a3050', '#8c4256', '#d9805f'],
    near: ['#331c3a', '#5f2c46', '#a8504a'],
    ground: ['#8c4a4a', '#4f2640', '#201028'],
    light: '#ffc08a',
  },
} satisfies Record<string, { sky: string[]; far: string[]; near: string[]; ground: string[]; light: string }>
/**
 * Follows the keys above, so a new mood is accepted by `view` and `interior` as soon as it is
 * listed.
 */
export type Mood = keyof typeof moods

export const starlight = (w: number, h: number, count: number, seed = 5, colour = '#fffbe0') => {
  const next = random(seed)
  return times(count, () => {
    // The radius is drawn before the place; it lies between 0.8 and 2.5.
    const r = 0.8 + next() * 1.7
    return ellipse(+n(next() * w), +n(next() * h), r, r, alpha(colour, 0.35 + next() * 0.6))
  })
}

/** A landscape that fills w x h: sky, light (0 for none), two ranges in mist and a ground that starts at the share `horizon` of the height. */
export function view(w: number, h: number, mood: Mood, { seed = 3, horizon = 0.68, light = 0.62, tall = 1 } = {}): string {
  // `size` is the measure for hills, sun and mist. It is bounded by the width and by 1.4 times the
  // height of the sky, so a low, wide strip gets many small hills instead of a few that leave the
  // picture. For 750 x 1000 the foot is 680 and the size 750, which gives 3 far hills and 5 near
  // ones; for 1000 x 200 the size is about 190, and there are 18 and 24.
  const m = moods[mood],
    foot = h * horizon,
    size = Math.min(w, foot * 1.4) * tall
  // Only these two moods get stars, kept to the upper 70 percent of the sky.
  const dark = mood === 'night' || mood === 'demon'
  // Drawn from back to front. The sky goes 4 below the foot, so that no seam opens at the ground.
  // Both mists take the lowest colour of the sky, which lets the hills dissolve into it, and the
  // near range has another seed so that it does not repeat the far one. With a horizon of 1 there
  // is no height left for the ground, and it is left out.
  return (
    sky(w, foot + 4, m.sky) +
    (dark ? starlight(w, foot * 0.7, Math.round(w / 12), seed) : '') +
    (light ? sun(w * light, foot * 0.44, size * 0.075, m.light) : '') +
    range(w, foot, size * 0.5, Math.max(3, Math.round(w / size / 0.3)), m.far, seed) +
    mist(w, foot - size * 0.02, size * 0.3, 0.75, m.sky[2]) +
    range(w, foot + 4, size * 0.24, Math.max(4, Math.round(w / size / 0.22)), m.near, seed + 11) +
    mist(w, foot, size * 0.14, 0.7, m.sky[2]) +
    (horizon < 1 ? ground(w, foot, h - foot, m.ground) : '')
  )
}
/** Land that rises a little towards the middle, with a gold rim and tufts of grass. */
function ground(w: number, y: number, h: number, colours: string[], seed = 6): string {
  // A curve of this kind rises only half as far as its handle: a ground 100 high has the handle at
  // 16 and a crest of 8. The cap of 34 keeps tall grounds nearly flat.
  const next = random(seed),
    crest = `M0,${n(y)} Q${w / 2},${n(y - Math.min(34, h * 0.16))} ${w},${n(y)}`
  // One tuft for 26000 square units: 750 x 320 gives 9, a very small ground none.
  const tufts = times(Math.round((w * h) / 26000), () => {
    // `t` sets both depth and size, so tufts further down are larger, as if nearer. Its square
    // gathers more of them close to the crest.
    const t = next(),
      x = next() * w,
      s = 0.5 + t
    return `M${n(x)},${n(y + 8 + t * t * h * 0.9)} q${n(9 * s)},${n(-5 * s)} ${n(18 * s)},0`
  })
  // The waves begin 0.3 down, and their colour grows from nothing, so the pattern has no upper
  // border.
  return (
    path(`${crest} V${y + h} H0Z`, linear(colours)) +
    waves(0, y + h * 0.3, w, h * 0.7, linear([alpha(tint(colours[1], 0.6), 0), alpha(tint(colours[1], 0.6), 0.16)]), 38) +
    stroke(crest, alpha(gold.deep, 0.8), 3.4) +
    stroke(crest, alpha(gold.light, 0.8), 1.4) +
    stroke(tufts, alpha(shade(colours[1], 0.4), 0.3), 3.2)
  )
}

/** What stands at the back of a hall, its middle at the origin, within r to each side. */
const hallBacks = {
  // The landscape is a square of 2r, moved so that its middle is the origin and clipped to the
  // circle. The frame is drawn afterwards and hides the cut edge. The bars reach in only about a
  // third from left, right and top, so the view stays open.
  moon: (r: number, mood: Mood, wall: string) =>
    ellipse(0, 0, r * 1.7, r * 1.7, radial([alpha(moods[mood].light, 0.55), alpha(moods[mood].light, 0)])) +
    group(at(-r, -r, view(r * 2, r * 2, mood, { horizon: 0.86 })), `clip-path="${clip(ellipse(0, 0, r, r, '#000'))}"`) +
    ellipse(0, 0, r, r, 'none', edge(shade(wall, 0.7), 22)) +
    ellipse(0, 0, r, r, 'none', edge(gold.base, 7)) +
    stroke(`M${-r},0 h${n(r * 0.34)} M${r},0 h${n(-r * 0.34)} M0,${-r} v${n(r * 0.3)}`, gold.deep, 5),
  // `foot` is how far the floor lies below the origin; the panels are stretched to end exactly
  // there.
  doors: (r: number, mood: Mood, wall: string, foot: number) =>
    ellipse(0, 0, r * 1.7, r * 1.5, radial([alpha(moods[mood].light, 0.5), alpha(moods[mood].light, 0)])) +
    times(4, i => {
      // Four panels of 0.56 r cover -1.12 r to 1.12 r. With r = 100 and foot = 140 each is 56 wide
      // and 245 high from -105, with lattice on the upper 152.
      const w = r * 0.56,
        x = (i - 2) * w,
        top = -r * 1.05,
        h = foot - top,
        lit = h * 0.62
      // Uprights stand at the quarters, crossbars at the fifths; the fifth crossbar is the lower
      // end of the lattice.
      const bars =
        times(3, k => `M${n(x + (w * (k + 1)) / 4)},${n(top)} v${n(lit)}`) +
        times(5, k => `M${n(x)},${n(top + (lit * (k + 1)) / 5)} h${n(w)}`)
      // The lacquered board starts 8 below the lattice and ends 6 above the floor. The gold frame
      // comes last, over the dark edge and the ends of the bars.
      return (
        rect(x, top, w, h, 5, radial(['#fff6c8', '#f7c26a', '#b5652f'], 0.5, 0.4, 0.75), edge(shade(wall, 0.7), 8)) +
        stroke(bars, lacquer.deep, 3.4) +
        rect(x + 5, top + lit + 8, w - 10, h - lit - 14, 4, linear([lacquer.base, lacquer.deep]), edge(gold.base, 2.5)) +
        rect(x, top, w, h, 5, 'none', edge(gold.deep, 3))
      )
    }),
  // The wall colour is of no use here but keeps its place, as `interior` calls each back with the
  // same four values.
  screen: (r: number, mood: Mood, _wall: string, foot: number) => {
    // The leaves end 0.14 r above the floor, and feet of 0.18 r carry them. With r = 100 and foot
    // = 140 the leaves reach from -36 to 126 and the feet from there to 144.
    const w = r * 2.3,
      h = r * 1.62,
      top = foot - h - r * 0.14
    // One landscape is drawn across the whole width and the four frames are laid over it, so the
    // picture runs on from leaf to leaf. Five feet stand at the joints and the two ends.
    return (
      group(
        at(
          -w / 2,
          top,
          view(w, h, mood, { seed: 8, horizon: 0.82, tall: 1.2 }) +
            pine(w * 0.14, h * 0.86, r / 250) +
            blossom(w * 0.88, h * 0.86, r / 260),
        ),
        `clip-path="${clip(rect(-w / 2, top, w, h, 4, '#000'))}"`,
      ) +
      times(
        4,
        i =>
          rect((i / 4 - 0.5) * w, top, w / 4, h, 4, 'none', edge(wood.dark, 13)) +
          rect((i / 4 - 0.5) * w, top, w / 4, h, 4, 'none', edge(gold.base, 5)),
      ) +
      times(5, i => rect((i / 4 - 0.5) * w - 6, top + h, 12, r * 0.18, 2, wood.deep, edge(wood.dark, 2)))
    )
  },
}

/** The inside of a hall: red columns, silk above, something to look at, and a floor that runs to the middle. */
export function interior(
  w: number,
  h: number,
  {
    wall = '#8a5a48',
    floor = '#b98a5f',
    column = lacquer.base,
    silk = '#2c7069',
    mood = 'day' as Mood,
    back = 'moon' as keyof typeof hallBacks,
    horizon = 0.62,
  } = {},
): string {
  // Fifteen floor lines, 0.055 of the width apart at the wall and 0.21 at the front, give the
  // floor its depth. At a width of 1000 the first goes from 115 to -970, beyond the picture, so
  // that the front corners are filled as well.
  const y = h * horizon,
    planks = times(15, i => `M${n(w / 2 + (i - 7) * w * 0.055)},${n(y)} L${n(w / 2 + (i - 7) * w * 0.21)},${n(h)}`)
  // Dark, light and dark from left to right make the column look round. It goes 0.9 of its width
  // below the wall's foot, so it stands on the floor in front of the wall.
  const pole = (x: number, width: number) =>
    rect(
      x - width / 2,
      0,
      width,
      y + width * 0.9,
      0,
      linear([shade(column, 0.35), tint(column, 0.12), shade(column, 0.45)], 0),
      edge(shade(column, 0.7), 3),
    ) +
    rect(x - width / 2 - 4, y * 0.16, width + 8, width * 0.34, 4, sheen(gold), edge(gold.dark, 2.5)) +
    rect(x - width * 0.68, y + width * 0.62, width * 1.36, width * 0.42, 6, linear(['#e9dcc0', '#a39a8c']), edge(ink, 2.5))
  // Points from right to left, as text for the path. Even ones are handles at 0.19 of the wall's
  // height, odd ones the places at 0.1 where the silk is gathered.
  const swag = [0.86, 0.75, 0.62, 0.5, 0.38, 0.25, 0.14].map((k, i) => `${n(w * k)},${n(y * (i % 2 ? 0.1 : 0.19))}`)
  // The back gets half the wall's height twice: as its own place and as its distance to the floor,
  // so its foot meets the floor line. The columns are mirrored in pairs, the outer ones wider, and
  // the silk comes last to hide their upper ends.
  return (
    rect(0, 0, w, y + 2, 0, linear([shade(wall, 0.55), wall, tint(wall, 0.12)])) +
    stroke(
      times(9, i => `M${n((w * (i + 0.5)) / 9)},0 V${n(y)}`),
      alpha(shade(wall, 0.6), 0.35),
      4,
    ) +
    at(w / 2, y * 0.5, hallBacks[back](Math.min(w * 0.3, y * 0.36), mood, wall, y * 0.5)) +
    rect(0, y, w, h - y, 0, linear([tint(floor, 0.22), floor, shade(floor, 0.5)])) +
    stroke(planks, alpha(shade(floor, 0.6), 0.4), 3) +
    rect(0, y - 7, w, 14, 0, linear([wood.light, wood.dark])) +
    ellipse(w / 2, y + (h - y) * 0.34, w * 0.42, (h - y) * 0.22, alpha('#fff3cf', 0.16)) +
    each(
      [
        [0.075, 0.085],
        [0.205, 0.057],
      ],
      ([x, width]) => pole(w * x, w * width) + pole(w * (1 - x), w * width),
    ) +
    cel(
      `M-20,-20 H${w + 20} V${n(y * 0.1)} Q${swag[0]} ${swag[1]} Q${swag[2]} ${swag[3]} Q${swag[4]} ${swag[5]} Q${swag[6]} -20,${n(y * 0.1)}Z`,
      silk,
      stroke(`M0,${n(y * 0.06)} H${w}`, alpha(gold.base, 0.8), 4),
    )
  )
}

/** Rays that turn behind what is won; the origin is their middle. */
export const rays = (r: number, colour = '#ffe9a0', count = 12) =>
  ellipse(0, 0, r, r, radial([alpha(colour, 0.85), alpha(colour, 0.28), alpha(colour, 0)])) +
  times(count, i =>
    at(
      0,
      0,
      path(
        `M0,0 L${n(-r * 0.13)},${-r} H${n(r * 0.13)}Z`,
        radial(
          [
            [alpha(colour, 0.75), 0],
            [alpha(colour, 0.3), 0.6],
            [alpha(colour, 0), 1],
          ],
          0.5,
          1,
          1,
        ),
      ),
      1,
      (i * 360) / count,
    ),
  )

export const bamboo = (x: number, y: number, size = 1, leaf = '#5d9a5a') =>
  at(
    x,
    y,
    each(
      [
        [-22, 150, -3],
        [0, 190, 1],
        [24, 132, 5],
      ],
      ([dx, tall, lean]) => {
        // The stem bends by `lean` halfway up and by twice that at the tip, where the leaves are
        // fastened.
        const stem = `M${dx},0 q${lean},${-tall / 2} ${lean * 2},${-tall}`
        // A joint comes every 34 units: a stem of 150 has 4. Leaves are placed by their share of
        // the height from the tip downwards, and `s` turns each to the left or right.
        return (
          stroke(stem, shade(leaf, 0.6), 11) +
          stroke(stem, tint(leaf, 0.28), 6.5) +
          stroke(
            times(Math.floor(tall / 34), i => `M${dx + lean * 0.4 * i - 5},${-i * 34 - 18} h10`),
            shade(leaf, 0.5),
            2.6,
          ) +
          each(
            [
              [0, -1],
              [0.2, 1],
              [0.4, -1],
              [0.02, 1],
            ],
            ([t, s]) => cel(`M${dx + lean * 2},${-tall * (1 - t)} q${s * 26},-14 ${s * 46},6 q${s * -26},8 ${s * -46},-6Z`, leaf, '', 2.2),
          )
        )
      },
    ),
    size,
  )
/**
 * The origin lies on the ground line; the pale face at the upper left gives the stone its light.
 */
export const rock = (x: number, y: number, size = 1, colour = '#6f8f96') =>
  at(
    x,
    y,
    cel(
      'M-60,0 L-52,-34 L-26,-56 L8,-48 L26,-62 L50,-30 L64,0Z',
      colour,
      stroke('M-26,-56 L-16,-22 L-30,0 M26,-62 L18,-26 L34,0', alpha(ink, 0.3), 3) +
        path('M-52,-34 L-26,-56 L8,-48 L-10,-34Z', alpha('#ffffff', 0.25)),
      3,
    ),
    size,
  )
/**
 * The petals open in pairs, the widest first, and the upright one last, so that it lies in front.
 */
export const lotusPad = (x: number, y: number, size = 1, petal = '#f3a3ae') =>
  at(
    x,
    y,
    ellipse(0, 4, 52, 14, '#3f8f72', edge('#1f4f4a', 2.6)) +
      each([-62, 62, -36, 36, 0], t => at(0, -2, cel('M0,0 C-16,-14 -10,-40 0,-48 C10,-40 16,-14 0,0Z', petal, '', 2.4), 1, t)),
    size,
  )

/** A great old tree, 460 tall: a forked trunk and a crown of round tufts [x, y, radius]. Its roots are the origin. */
export function greatTree(tufts: number[][], leaf: string, seed = 5): string {
  const next = random(seed)
  // Ten blades for each tuft on average: each picks its tuft by chance, so the share varies. The
  // square root spreads them evenly, and 0.85 keeps them inside the rim.
  const leaves = times(tufts.length * 10, () => {
    const [x, y, r] = tufts[(next() * tufts.length) | 0],
      a = next() * 6.3,
      d = Math.sqrt(next()) * r * 0.85
    return `M${n(x + Math.cos(a) * d)},${n(y + Math.sin(a) * d * 0.8)} q7,-10 15,-2`
  })
  // The crown is drawn over the trunk and hides the ends of the branches, so the tufts should lie
  // around those ends, near (-144, -270), (0, -350) and (146, -292). As with `blossom`, all rims
  // come before all fillings.
  return (
    cel(
      'M-78,6 C-40,-14 -34,-70 -32,-140 C-40,-206 -96,-236 -150,-256 L-138,-282 C-84,-268 -44,-250 -18,-214 C-14,-260 -14,-300 -20,-350 H14 C14,-300 14,-262 22,-222 C52,-262 92,-282 140,-304 L152,-280 C104,-250 54,-216 36,-150 C34,-80 44,-16 84,6 C40,0 26,-6 4,-4 C-22,-6 -40,0 -78,6Z',
      wood.base,
      stroke(
        'M-14,-10 C-10,-70 -18,-110 -12,-190 M16,-12 C12,-70 22,-120 12,-200 M-34,-200 C-60,-226 -90,-244 -130,-262 M34,-190 C60,-230 100,-262 136,-282',
        alpha(wood.dark, 0.6),
        4.5,
      ),
    ) +
    each(tufts, ([x, y, r]) => ellipse(x, y, r + 4, r * 0.82 + 4, shade(leaf, 0.62))) +
    each(tufts, ([x, y, r]) => ellipse(x, y, r, r * 0.82, radial([tint(leaf, 0.5), leaf, shade(leaf, 0.25)], 0.4, 0.3, 0.75))) +
    stroke(leaves, alpha(tint(leaf, 0.7), 0.6), 3.4)
  )
}
