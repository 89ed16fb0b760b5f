/** Effects as functions of time: t runs from 0 to 1, so any number of frames can be drawn. The origin is the point of impact or the feet. */
import { at, blur, clip, each, ellipse, group, linear, path, type Point, radial, stroke, times } from './svg'
import { random } from '../random'
import { alpha, gold, lacquer, shade, tint } from './palette'
import { cel, glint } from './paint'

/**
 * Full strength from t = 1/9 to 2/3 and nothing at 0 and 1, so an effect starts and ends unseen:
 * 0.05 gives 0.45, 0.8 gives 0.6. The outer limits keep a t beyond the range at 0.
 */
const fade = (t: number) => Math.max(0, Math.min(1, t * 9, (1 - t) * 3))
/**
 * `flat` below 1 squashes the disc into light lying on the ground. Callers multiply their fade
 * into `strength`, since the glow knows nothing of time.
 */
const glow = (r: number, colour: string, strength: number, flat = 1) =>
  ellipse(
    0,
    0,
    r,
    r * flat,
    radial([alpha('#ffffff', strength), alpha(tint(colour, 0.5), strength * 0.8), alpha(colour, strength * 0.35), alpha(colour, 0)]),
  )

/** A crescent cut that sweeps round, thins out and throws sparks. */
export function slash(colour: string, t: number, size = 1): string {
  // Swells from about 19 at the start to 48 at t = 0.38 and is down to 2 from 0.88 on, so the cut
  // thins to a line before it goes out. `n` and `bits` are constants set further down, so slash
  // may be called only once this module has loaded.
  const thick = 46 * Math.sin(Math.PI * Math.min(1, 0.12 + t)) + 2
  // Two curves between the same end points. The way back has its control point 2.1 * w lower, and
  // a curve of this kind follows by half, so the middle is about as thick as `w` while the ends
  // stay sharp.
  const crescent = (r: number, w: number) =>
    `M${-r},${r * 0.35} Q${-r * 0.2},${-r * 1.15} ${r},${-r * 0.2} Q${-r * 0.05},${n(-r * 1.15 + w * 2.1)} ${-r},${r * 0.35}Z`
  // Stands at the right end of the crescent of radius 116, so the sparks leave from the point of
  // the cut and turn along with it.
  const tip = at(
    116,
    -24,
    bits(9, 17, t, 120, () => path('M-12,0 L0,-3 L12,0 L0,3Z', alpha('#ffffff', fade(t))), 20),
  )
  // From a blurred halo inward to a thin white line, each crescent smaller than the one before.
  // The whole sweeps from -80 to 40 degrees.
  return at(
    0,
    0,
    path(crescent(126, thick * 1.1), alpha(colour, 0.6 * fade(t)), `filter="${blur(9)}"`) +
      path(crescent(121, thick), alpha(shade(colour, 0.4), fade(t))) +
      path(crescent(116, thick * 0.84), linear([alpha(colour, fade(t)), alpha(tint(colour, 0.55), fade(t)), alpha(colour, fade(t))], 20)) +
      path(crescent(108, thick * 0.5), alpha('#ffffff', fade(t))) +
      path(crescent(78, thick * 0.24), alpha('#ffffff', 0.85 * fade(t))) +
      tip,
    size,
    n(-80 + t * 120),
  )
}
/** A jagged flash with sparks flying out, for hits. */
export function burst(colour: string, t: number, size = 1): string {
  // The same seed for each frame keeps spikes and sparks in their places while only `reach` grows,
  // quickly at first: 34, then 66 at a quarter of the time, 98 at the end. The numbers are drawn
  // in a fixed order, spikes before sparks; one more draw in between would reshape all that
  // follows.
  const next = random(11),
    reach = 34 + 64 * Math.sqrt(t)
  // 0.571 is an eleventh of a full turn, so the count and the step belong together. The shift of
  // each angle breaks the regular star.
  const spikes = Array.from({ length: 11 }, (_, i) => ({ angle: i * 0.571 + next() * 0.3, far: 0.72 + next() * 0.62 }))
  // One outline at scale `k`, with a notch at 0.42 after each spike. Stacked from 1.12 down to
  // 0.56, the copies make a dark rim, the colour, a lighter band and a white core.
  const flash = (k: number, fill: string) =>
    path(
      'M' +
        spikes
          .map(({ angle, far }) =>
            [
              [angle, far],
              [angle + 0.3, 0.42],
            ]
              .map(([a, r]) => `${(Math.cos(a) * r * k * reach).toFixed(1)},${(Math.sin(a) * r * k * reach).toFixed(1)}`)
              .join('L'),
          )
          .join('L') +
        'Z',
      fill,
    )
  const sparks = times(14, () => {
    const a = next() * 6.28,
      d = reach * (0.9 + next() * 0.7),
      r = 5 * (1 - t) + 1
    return ellipse(+(Math.cos(a) * d).toFixed(1), +(Math.sin(a) * d).toFixed(1), r, r, alpha(tint(colour, 0.6), fade(t)))
  })
  // The four flashes share one opacity on their group. Faded one by one, the lower ones would
  // shine through the upper ones.
  return at(
    0,
    0,
    ellipse(0, 0, reach * 1.3, reach * 1.3, radial([alpha(colour, 0.7 * fade(t)), alpha(colour, 0)])) +
      `<g opacity="${fade(t).toFixed(2)}">${flash(1.12, shade(colour, 0.25))}${flash(1, colour)}${flash(0.8, tint(colour, 0.5))}${flash(0.56, '#ffffff')}</g>` +
      sparks,
    size,
  )
}

/**
 * One decimal is enough for places and keeps the drawn text short. It is too coarse for an
 * opacity, which would move in steps of a tenth.
 */
const n = (v: number) => Math.round(v * 10) / 10
/** Grows fast from 0 to 1 within the share `by` of the time, with a small swing beyond. */
const pop = (t: number, by = 0.3) => (t >= by ? 1 : 1.12 * Math.sin((t / by) * 2.04))
/**
 * A second clock that waits until `from` and then runs from 0 to 1 in the time left: with from =
 * 0.5, t = 0.75 gives 0.5. `from` must stay below 1, or the division fails.
 */
const later = (t: number, from: number) => Math.max(0, (t - from) / (1 - from))
/** Bits that fly out from the middle and fall. */
const bits = (count: number, seed: number, t: number, reach: number, draw: (turn: number, size: number) => string, fall = 60) => {
  // Seeded anew for each call, so a bit keeps its angle, distance and size from frame to frame. t
  // must not be negative because of the square root.
  const next = random(seed)
  return times(count, () => {
    const a = next() * 6.28,
      d = reach * (0.4 + next() * 0.8) * Math.sqrt(t),
      size = 0.6 + next() * 0.7
    // Outward the way follows the root of t, downward its square: at a quarter of the time a bit
    // is half way out but has fallen only a sixteenth. A negative `fall` makes the bits rise, as
    // in fire and levelUp. 57 turns radians roughly into degrees.
    return at(
      n(Math.cos(a) * d),
      n(Math.sin(a) * d * 0.8 + fall * t * t),
      draw(n(a * 57), size),
      n(size * (1 - t * 0.6)),
      n(a * 57 + t * 200),
    )
  })
}
/**
 * Fades the finished group as one picture, so layers inside do not shine through each other.
 * Scaling by 100 around `n` keeps three decimals: 0.4567 becomes 0.457.
 */
const veil = (body: string, strength: number) => group(body, `opacity="${n(strength * 100) / 100}"`)
/**
 * The foot is centred on the origin and the tip stands at `lean`, `h` above it. The last curve
 * rounds the foot a little below 0.
 */
const tongue = (w: number, h: number, lean: number) =>
  `M${n(-w)},0 C${n(-w * 1.3)},${n(-h * 0.45)} ${n(lean - w * 0.2)},${n(-h * 0.5)} ${n(lean)},${n(-h)} C${n(lean + w * 0.5)},${n(-h * 0.5)} ${n(w * 1.3)},${n(-h * 0.4)} ${n(w)},0 Q0,${n(w * 0.7)} ${n(-w)},0Z`

/** Tongues of flame that shoot up, tear off and leave smoke. */
export function fire(t: number, colour = '#ff7a2c'): string {
  // The flames are highest at t = 0.4 and shrink to nothing shortly before the end. From 0.5 on
  // `torn` lifts and narrows them.
  const next = random(5),
    height = Math.sin(Math.PI * Math.min(1, 0.14 + t * 0.9)),
    torn = later(t, 0.5)
  // Four numbers are drawn per tongue, in the order y, w, h, lean, so moving these properties
  // changes the shape of the fire. Tongue 4 stands in the middle and is favoured; the outermost
  // keep 0.52 of their drawn height. The sine makes each sway out of step with its neighbours.
  const tongues = Array.from({ length: 9 }, (_, i) => ({
    x: (i - 4) * 20 * (0.7 + t * 0.5),
    y: -torn * (30 + next() * 120) + 8 - Math.abs(i - 4) * 4,
    w: (20 + next() * 12) * (1 - torn * 0.7),
    h: (110 + next() * 120) * (1 - Math.abs(i - 4) * 0.12) * height,
    lean: (next() - 0.5) * 50 + (i - 4) * 6 + Math.sin(t * 12 + i) * 12,
  }))
  // Draws the same tongues again, each scaled about its own foot, so rim, body and core stay
  // nested while they move.
  const layer = (k: number, fill: string) => each(tongues, f => at(n(f.x), n(f.y), path(tongue(f.w * k, f.h * k, f.lean * k), fill)))
  return (
    at(0, -30, glow(150, colour, 0.8 * fade(t))) +
    times(6, i =>
      ellipse(
        n((i - 2.5) * 32 + Math.sin(i * 3) * 12),
        n(-90 - 130 * t - (i % 3) * 26),
        n(14 + 26 * t),
        n(12 + 22 * t),
        alpha('#8a7484', 0.6 * later(t, 0.35) * fade(t)),
      ),
    ) +
    veil(layer(1.12, shade(colour, 0.5)) + layer(1, colour) + layer(0.74, '#ffc64a') + layer(0.46, '#fff6cf'), fade(t)) +
    bits(14, 7, t, 150, () => ellipse(0, 0, 6, 6, alpha('#ffd86a', fade(t))), -120)
  )
}
/**
 * Widest at 0.72 of its height. The inner path lights the left side from foot to tip.
 */
const crystal = (long: number, w: number, colour: string) =>
  cel(
    `M${n(-w)},0 L${n(-w * 1.15)},${n(-long * 0.72)} L0,${n(-long)} L${n(w * 1.15)},${n(-long * 0.72)} L${n(w)},0 Q0,10 ${n(-w)},0Z`,
    colour,
    path(`M0,10 V${n(-long)} L${n(-w * 1.3)},${n(-long * 0.7)} L${n(-w)},10Z`, alpha('#ffffff', 0.55)),
    3,
  )
const chip = (large: boolean, colour: string) =>
  cel(large ? 'M-12,10 L-2,-26 L14,8Z' : 'M-8,6 L0,-14 L9,5Z', tint(colour, 0.3), path('M-12,10 L-2,-26 L0,9Z', '#ffffffb0'), 2.4)
/** Crystals that spring from the ground and burst. */
export function ice(t: number, colour = '#7fcdf0'): string {
  const next = random(3),
    broken = later(t, 0.6),
    rim = 'M-104,0 Q-60,-26 0,-26 Q60,-26 104,0 Q60,24 0,24 Q-60,24 -104,0Z'
  // The order is the painting order: outer crystals first, the upright one last and in front. The
  // last three, which lean least, get 50 more height.
  const grown = each([-62, -38, 58, 34, -18, 16, 0], (turn, i) => {
    // Each crystal starts 0.02 after the one before; the last begins at 0.12 and stands at 0.42,
    // well before the breaking at 0.6. Without the limit at 0 those still waiting would get a
    // negative height.
    const long = (84 + next() * 40 + (i > 3 ? 50 : 0)) * pop(Math.max(0, t - i * 0.02), 0.3)
    return at(n(turn * 0.5), 6, crystal(long, 15 + next() * 8 + (i === 6 ? 6 : 0), colour), 1, turn * 0.62)
  })
  // Crystals vanish within the first fifth of `broken`, from t = 0.6 to 0.68, while the chips are
  // already flying, so the one passes into the other. Bits hand over sizes from about 0.6 to 1.3,
  // and those above 1 take the large chip.
  return (
    glow(120, colour, 0.7 * fade(t), 0.36) +
    stroke(rim, alpha('#f4ffff', 0.8 * fade(t)), 4) +
    veil(grown, Math.max(0, 1 - broken * 5)) +
    (broken
      ? at(
          0,
          -70,
          veil(
            bits(18, 9, broken, 190, (_, k) => chip(k > 1, colour), 90),
            fade(t),
          ),
        )
      : '')
  )
}
/** A bolt from above; it changes its way several times and leaves sparks. */
export function lightning(t: number, colour = '#8f7bff'): string {
  // The seed changes with each sixth of the time, so the bolt holds one way for some frames and
  // then jumps to another.
  const next = random(20 + Math.floor(t * 6)),
    steps = 8
  // Nine points from -330 down to 0. The swing narrows on the way, from 37 to either side at the
  // top to about 17 at the last point but one, and the end is fixed at x = 0 so that the bolt
  // strikes the origin.
  const way: Point[] = Array.from({ length: steps + 1 }, (_, i) => [
    n(i === steps ? 0 : (next() - 0.5) * 74 * (1 - i / steps / 1.6)),
    n(-330 + (330 * i) / steps),
  ])
  // A point written into the text becomes "x,y", so a branch starts right on the bolt. `from` must
  // be an index of `way`, 0 to 8.
  const branch = (from: number, side: number) =>
    `M${way[from]} l${n(side * (20 + next() * 24))},${n(18 + next() * 20)} l${n(side * -6)},14 l${n(side * (24 + next() * 20))},${n(20 + next() * 16)}`
  // The bolt is gone from 0.62 on. Until then it dims to 0.7 in every third twelfth of the time,
  // from 0.17 to 0.25 and from 0.42 to 0.5.
  const line = `M${way.join('L')} ${branch(2, -1)} ${branch(4, 1)} ${branch(6, -1)}`,
    lit = t < 0.62 ? (Math.floor(t * 12) % 3 === 2 ? 0.7 : 1) : 0
  // Five small sparks a fifth of a turn apart, on a flattened circle that widens from 52 to 92.
  // They outlast the bolt.
  const ring = times(5, i => {
    const a = i * 1.257 + t * 3,
      r = 52 + 40 * t
    return stroke(`M${n(Math.cos(a) * r)},${n(Math.sin(a) * r * 0.4 - 14)} l10,-12 l2,12 l12,-10`, alpha('#e9e4ff', fade(t)), 3.4)
  })
  return (
    glow(n(70 + 60 * t), colour, fade(t), 0.5) +
    (lit
      ? veil(
          stroke(line, colour, 34, `filter="${blur(10)}"`) +
            stroke(line, shade(colour, 0.35), 21) +
            stroke(line, tint(colour, 0.45), 13) +
            stroke(line, '#ffffff', 6),
          lit,
        ) + at(0, -6, burst(colour, Math.min(0.6, t), 0.62))
      : '') +
    ring
  )
}
/** Blades of wind that turn about each other in a column and carry leaves. */
export function wind(t: number, colour = '#7fdcb4'): string {
  // Both arcs join the same two points. 0.8 and 0.6 of `r` lie on the circle of radius `r`; the
  // flatter arc back leaves a crescent.
  const blade = (r: number) =>
    `M${n(-r)},0 A${n(r)},${n(r)} 0 0 1 ${n(r * 0.8)},${n(-r * 0.6)} A${n(r * 1.16)},${n(r * 1.16)} 0 0 0 ${n(-r)},0Z`
  // The blades turn inside the group and the group is flattened afterwards, so they seem to circle
  // on a level seen from the side. Flattening each blade before its turn would make it tumble.
  // Higher levels are wider: level 4 grows from 93 to 139.
  const level = (i: number) => {
    const r = (40 + i * 19) * (0.8 + 0.4 * t),
      turn = i * 100 + t * 560
    return group(
      each([0, 180], half =>
        at(
          0,
          0,
          path(blade(r * 1.08), shade(colour, 0.45)) + path(blade(r), tint(colour, 0.2)) + path(blade(r * 0.9), '#ffffff'),
          1,
          n(turn + half),
        ),
      ),
      `transform="translate(${n(Math.sin(i + t * 8) * 9)} ${-12 - i * 46}) rotate(-7) scale(1 .36)"`,
    )
  }
  const leaf = () =>
    path(
      'M-12,0 C-5,-11 9,-10 14,0 C7,8 -5,8 -12,0Z',
      alpha('#9ccf62', fade(t)),
      `stroke="${alpha('#2c5f2b', fade(t))}" stroke-width="2.4"`,
    )
  return (
    at(0, -90, glow(130, colour, 0.45 * fade(t))) +
    veil(each([0, 1, 2, 3, 4], level), fade(t)) +
    at(0, -110, bits(10, 12, t, 190, leaf, 10))
  )
}
/** A wave as on old scrolls: it rolls in, curls over and breaks into foam. */
export function water(t: number, colour = '#4fb4dc'): string {
  // Up by a third of the time, then down from 0.62, slowly at first: at t = 0.81 three quarters of
  // the height are left.
  const rise = pop(t, 0.34) * (1 - later(t, 0.62) ** 2),
    foam = '#f2fdff'
  // The foot lies near y = 0, so scaling the height presses the wave down onto the ground and not
  // into its middle.
  const wave =
    'M-150,12 C-118,-20 -96,-110 -30,-156 C40,-200 128,-164 124,-98 C120,-52 62,-46 56,-84 C54,-104 78,-114 88,-98 C82,-128 36,-128 26,-90 C18,-44 70,-12 140,12 Q0,34 -150,12Z'
  const ring = (r: number, w: number) => ellipse(0, 10, n(r), n(r * 0.24), 'none', `stroke="${alpha(foam, fade(t))}" stroke-width="${w}"`)
  const drop = () =>
    path(
      'M0,-13 C10,0 10,10 0,10 C-10,10 -10,0 0,-13Z',
      alpha('#d9f6ff', fade(t)),
      `stroke="${alpha(shade(colour, 0.45), fade(t))}" stroke-width="2.6"`,
    )
  // The foam is laid twice: first circles with a dark rim, then slightly lower ones without, which
  // cover the inner rims so that one outline remains. The height is kept at 0.04 or more, so the
  // scale does not reach zero.
  return (
    glow(150, colour, 0.6 * fade(t), 0.3) +
    ring(90 + 70 * t, 6) +
    group(
      cel(
        wave,
        colour,
        stroke(
          'M-120,14 C-90,-20 -70,-100 -16,-132 C40,-160 96,-140 100,-104 M-84,18 C-56,-20 -48,-80 -4,-106 M-40,20 C-24,-10 -20,-40 4,-66',
          alpha(foam, 0.8),
          8,
        ) + stroke('M10,16 C0,-20 0,-60 24,-96', shade(colour, 0.35), 10),
        5,
      ) +
        each(
          [
            [-48, -152, 17],
            [-14, -176, 21],
            [28, -188, 23],
            [70, -180, 22],
            [106, -156, 20],
            [126, -122, 17],
            [126, -90, 13],
          ],
          ([x, y, r]) => ellipse(x, y, r, r * 0.9, foam, `stroke="${shade(colour, 0.55)}" stroke-width="4"`),
        ) +
        each(
          [
            [-40, -146, 15],
            [-10, -168, 19],
            [28, -180, 21],
            [66, -172, 20],
            [99, -150, 18],
            [118, -118, 15],
          ],
          ([x, y, r]) => ellipse(x, y, r, r * 0.9, foam),
        ),
      `transform="translate(${n(-70 + 90 * t)} 0) scale(${n(0.75 + 0.2 * rise)} ${Math.max(0.04, Math.round(rise * 100) / 100)})" opacity="${n(fade(t))}"`,
    ) +
    at(20, -120, bits(16, 8, later(t, 0.25), 190, drop, 170))
  )
}
/** A creeping cloud with bubbles. */
export function poison(t: number, colour = '#8a5ab8'): string {
  // The puffs are drawn once and shared by the three passes of `cloud`, so rim, body and light
  // fall on the same places.
  const next = random(6),
    puffs = Array.from({ length: 10 }, () => ({ x: (next() - 0.5) * 170, y: -next() * 90, r: 24 + next() * 24, green: next() > 0.5 }))
  // `grow` is added and not multiplied, which gives large and small puffs a rim of equal width. At
  // t = 0 the smallest half height is about 12.1, so the pass with -12 just stays above zero; a
  // larger cut would give a negative radius.
  const cloud = (grow: number, colourOf: (green: boolean) => string) =>
    each(puffs, p =>
      ellipse(
        n(p.x * (0.6 + 0.5 * t)),
        n(p.y - 30 * t),
        n(p.r * (0.6 + 0.6 * pop(t, 0.35)) + grow),
        n(p.r * 0.84 * (0.6 + 0.6 * pop(t, 0.35)) + grow),
        colourOf(p.green),
      ),
    )
  // All rims are painted before any body, so the puffs melt into one cloud with an outline round
  // the whole.
  return (
    veil(
      cloud(4, () => shade(colour, 0.55)) +
        cloud(0, green => (green ? '#7fae4a' : colour)) +
        at(
          -5,
          -7,
          cloud(-12, green => (green ? '#b4d977' : tint(colour, 0.3))),
        ),
      0.92 * fade(t),
    ) +
    times(8, i => {
      // Each bubble starts at another share of the way and begins again at the foot when it passes
      // 1: bubble 0 is at 0.65 when t = 0.5. Its rim fades towards the top.
      const up = (i * 0.29 + t * 1.3) % 1
      return ellipse(
        n(Math.sin(i * 2.3) * 78),
        n(-20 - up * 150),
        5 + (i % 3) * 3,
        5 + (i % 3) * 3,
        alpha('#d6f59a', 0.5 * fade(t)),
        `stroke="${alpha('#4a6a20', fade(t) * (1 - up))}" stroke-width="2.4"`,
      )
    })
  )
}
/** A column of light from above, with falling feathers. */
export function holy(t: number, colour = '#ffd86a'): string {
  const wide = 70 * pop(t, 0.3)
  return (
    glow(130, colour, 0.9 * fade(t), 0.36) +
    path(
      `M${n(-wide * 0.7)},-360 H${n(wide * 0.7)} L${n(wide * 1.25)},0 Q0,26 ${n(-wide * 1.25)},0Z`,
      linear([alpha(colour, 0), alpha(tint(colour, 0.5), 0.75 * fade(t)), alpha('#ffffff', 0.9 * fade(t))]),
    ) +
    path(
      `M${n(-wide * 0.3)},-360 H${n(wide * 0.3)} L${n(wide * 0.5)},4 H${n(-wide * 0.5)}Z`,
      linear([alpha('#ffffff', 0), alpha('#ffffff', fade(t))]),
    ) +
    each([0, 0.5], d => {
      // Both rings sink from -300 to 0, half a way apart, and start again at the top.
      const y = -300 * (1 - ((t * 1.2 + d) % 1)),
        ring = (w: number, c: string) =>
          ellipse(0, n(y), n(wide * 1.15), n(wide * 0.32), 'none', `stroke="${alpha(c, fade(t))}" stroke-width="${w}"`)
      return ring(11, shade(colour, 0.3)) + ring(6, '#fffbe6')
    }) +
    each(
      [
        [-70, 0],
        [52, 0.3],
        [-24, 0.55],
        [84, 0.7],
      ],
      ([x, d]) =>
        at(
          x,
          n(-250 + ((t + d) % 1) * 230),
          path(
            'M-16,8 C-10,-8 8,-14 20,-10 C14,4 0,12 -16,8Z',
            alpha('#ffffff', fade(t)),
            `stroke="${alpha(gold.deep, fade(t))}" stroke-width="2"`,
          ),
          1,
          n(Math.sin(t * 6 + x) * 24),
        ),
    )
  )
}
/** Leaves and crosses of light that rise round the healed. */
export function heal(t: number, colour = '#7fd65a'): string {
  const next = random(31)
  return (
    glow(112, colour, 0.75 * fade(t), 0.34) +
    ellipse(0, 0, n(50 + 46 * t), n(16 + 13 * t), 'none', `stroke="${alpha('#f4ffdc', fade(t))}" stroke-width="5"`) +
    times(12, i => {
      // Steps of 0.618 spread the twelve signs over the height without visible rows. `light` falls
      // to 0 over the upper half, which hides the jump back to the foot.
      const up = (i * 0.618 + t * 0.9) % 1,
        a = next() * 6.28 + up * 2,
        light = fade(t) * Math.min(1, (1 - up) * 2)
      // Signs 0, 3, 6 and 9 are leaves, the others crosses in two tones. They draw in from 86 to
      // 60 as they climb.
      return at(
        n(Math.cos(a) * (86 - up * 26)),
        n(-up * 240 + Math.sin(a) * 14),
        i % 3
          ? path(
              'M-6,-16 H6 V-6 H16 V6 H6 V16 H-6 V6 H-16 V-6 H-6Z',
              alpha(i % 2 ? '#eaffc9' : tint(colour, 0.25), light),
              `stroke="${alpha(shade(colour, 0.55), light)}" stroke-width="3"`,
            )
          : path(
              'M-14,6 C-8,-12 8,-14 16,-8 C14,6 0,14 -14,6Z',
              alpha(colour, light),
              `stroke="${alpha(shade(colour, 0.55), light)}" stroke-width="3"`,
            ),
        0.7 + (i % 4) * 0.16,
      )
    })
  )
}
/** A sphere of scales round the protected, with a light that runs over it. */
export function shield(t: number, colour = '#5fc0e8'): string {
  // One outline for the filling, the clip and both rims. It ends just below the feet, so growing
  // about the origin keeps the sphere on the ground.
  const ball = 'M0,-236 C76,-236 128,-180 128,-110 C128,-40 76,10 0,10 C-76,10 -128,-40 -128,-110 C-128,-180 -76,-236 0,-236Z'
  // Odd rows are shifted by 26, half a scale, as on a roof. The rows run past the ball on both
  // sides, and the clip cuts them off.
  const scales = times(6, row => times(6, i => `M${-156 + i * 52 + (row % 2) * 26},${-206 + row * 38} q26,40 52,0`))
  // The strip of light starts wholly left of the ball and ends wholly right of it, so it is seen
  // neither appearing nor stopping. The rims come after the clipped group and cover its cut edge.
  return at(
    0,
    0,
    veil(
      path(
        ball,
        radial([
          [alpha('#ffffff', 0), 0.35],
          [alpha(colour, 0.35), 0.75],
          [alpha(tint(colour, 0.45), 0.95), 1],
        ]),
      ) +
        group(
          stroke(scales, alpha('#ffffff', 0.5), 3.4) + path(`M${n(-330 + t * 560)},-250 h70 l-90,280 h-70Z`, alpha('#ffffff', 0.55)),
          `clip-path="${clip(`<path d="${ball}"/>`)}"`,
        ) +
        stroke(ball, shade(colour, 0.4), 11) +
        stroke(ball, '#f4ffff', 5) +
        path('M-92,-150 C-84,-196 -46,-216 -14,-218 C-46,-200 -66,-176 -70,-142Z', alpha('#ffffff', 0.85)),
      fade(t),
    ),
    n(0.6 + 0.4 * pop(t, 0.25)),
  )
}
/** Bullets fly to the right with the origin in their middle; t only makes the trail flicker. */
export const bullets: Record<string, (t: number) => string> = {
  // 12.6 is about two full turns in radians, so the tail is at t = 1 where it was at 0 and the
  // flight can be looped without a jump.
  arrow: t =>
    path(`M-30,-7 L${n(-130 - 20 * Math.sin(t * 12.6))},0 L-30,7Z`, linear([alpha('#ffffff', 0), alpha('#e9fbff', 0.9)], 0)) +
    cel('M-62,-4 H30 V4 H-62Z', '#b5803f', '', 2.8) +
    cel('M28,-13 L60,0 L28,13 L36,0Z', '#dbe8ee', '', 2.8) +
    cel('M-66,-14 L-40,-14 L-32,-2 H-56Z M-66,14 L-40,14 L-32,2 H-56Z', lacquer.light, '', 2.6),
  fireball: t => {
    // `k` changes the width and the length of the tails but not the x of the head at 30, so the
    // three layers meet at the front.
    const trail = (k: number) =>
      `M30,0 C30,${-30 * k} -6,${-40 * k} -40,${-24 * k} L${n(-96 * k - 10 * Math.sin(t * 12.6))},${-30 * k} L-70,${-8 * k} L${n(-140 * k - 12 * Math.cos(t * 12.6))},0 L-70,${10 * k} L${n(-92 * k + 10 * Math.sin(t * 12.6))},${30 * k} L-40,${24 * k} C-6,${40 * k} 30,${30 * k} 30,0Z`
    return (
      ellipse(0, 0, 66, 66, radial([alpha('#ff9a4a', 0.7), alpha('#ff7a2c', 0)])) +
      path(trail(1.1), '#a02a1c') +
      path(trail(1), '#ff7a2c') +
      path(trail(0.72), '#ffc64a') +
      ellipse(4, 0, 17, 16, '#fff8dc')
    )
  },
  orb: t =>
    path('M10,-22 C-40,-26 -90,-10 -130,0 C-90,10 -40,26 10,22Z', linear([alpha('#b79af0', 0), alpha('#8f6ae0', 0.85)], 0)) +
    ellipse(6, 0, 56, 56, radial([alpha('#d9c4ff', 0.8), alpha('#8f6ae0', 0)])) +
    ellipse(6, 0, 27, 27, radial(['#ffffff', '#cdb0ff', '#7a4fd0', '#4a2a90'], 0.4, 0.35, 0.7), `stroke="#34206a" stroke-width="3.4"`) +
    at(6, 0, stroke('M-40,0 A40,14 0 0 0 40,0', '#fff6ff', 4), 1, n(t * 360)),
  // The swing has the same sign in both curves, so the trail sways up and down instead of
  // swelling.
  talisman: t =>
    path(
      `M-20,-20 C-60,${n(-26 + 8 * Math.sin(t * 12.6))} -100,-8 -140,0 C-100,8 -60,${n(26 + 8 * Math.sin(t * 12.6))} -20,20Z`,
      linear([alpha('#ffe49a', 0), alpha('#ffd04a', 0.8)], 0),
    ) +
    ellipse(6, 0, 62, 46, radial([alpha('#fff3b0', 0.9), alpha('#ffd04a', 0)])) +
    cel(
      'M-42,-20 Q0,-28 46,-18 V20 Q0,12 -42,22Z',
      '#f7d774',
      stroke('M-30,-4 H34 M-18,-14 V14 M-4,-12 Q8,0 -4,12 M16,-12 V12 M26,-10 L10,10', lacquer.base, 4),
      3.2,
    ),
}
/** Light that shoots up with rings and stars when a hero rises a level. */
export function levelUp(t: number, colour = '#ffc84a'): string {
  // Quick at first, then slowing: half the time gives 0.75 of the way.
  const up = 1 - (1 - t) ** 2,
    beam = (w: number, fill: string) => path(`M${-w},6 L${n(-w * 0.8)},-330 H${n(w * 0.8)} L${w},6 Q0,${n(w * 0.5)} ${-w},6Z`, fill)
  const ring = (share: number) => {
    // The ring with share 0.4 starts higher and wraps to the ground once `up` passes 0.6. Light
    // falls from 1 to 0.4 on the way up, so the wrap is softened.
    const y = -300 * ((up + share) % 1),
      light = fade(t) * Math.min(1, 1.4 - ((up + share) % 1))
    return (
      ellipse(0, n(y), 92, 27, 'none', `stroke="${alpha(shade(colour, 0.35), light)}" stroke-width="11"`) +
      ellipse(0, n(y), 92, 27, 'none', `stroke="${alpha('#fff8dc', light)}" stroke-width="6"`)
    )
  }
  return (
    glow(136, colour, fade(t), 0.36) +
    beam(84, linear([alpha(colour, 0), alpha(colour, 0.6 * fade(t))])) +
    beam(44, linear([alpha('#ffffff', 0), alpha('#fffbe6', 0.9 * fade(t))])) +
    ring(0) +
    ring(0.4) +
    bits(14, 15, t, 170, () => glint(0, 0, 1, alpha('#fffbe6', fade(t)), alpha(shade(colour, 0.4), fade(t))), -260)
  )
}
/** A charm circle on the ground with light rising from it: skills, healing, levelling up. */
export function circle(colour: string, t: number, size = 1): string {
  // A fixed seed keeps the wisps in place between frames; each takes three numbers, for x, start
  // and height.
  const next = random(9),
    ring = (r: number, w: number) => ellipse(0, 0, r, r * 0.3, 'none', `stroke="${alpha(tint(colour, 0.45), fade(t))}" stroke-width="${w}"`)
  const signs = times(8, i => {
    // Eight signs an eighth of a turn apart, moving on by 2 radians in all. 76 by 23 has nearly
    // the flatness of the rings and runs between those of 62 and 92.
    const a = (i * Math.PI) / 4 + t * 2
    return at(+(Math.cos(a) * 76).toFixed(1), +(Math.sin(a) * 23).toFixed(1), path('M0,-7 L9,0 L0,7 L-9,0Z', alpha('#ffffff', fade(t))))
  })
  const wisps = times(12, () => {
    // Each wisp climbs 130 once in the whole time from its own starting height. Its strength goes
    // with 1 - rise, so it is out when it wraps to the ground.
    const x = (next() * 2 - 1) * 78,
      rise = (next() + t) % 1,
      h = 26 + next() * 46
    return path(
      `M${(x - 3).toFixed(0)},${(-rise * 130).toFixed(0)} q3,${(-h).toFixed(0)} 3,${(-h).toFixed(0)} q3,${h.toFixed(0)} 3,${h.toFixed(0)}Z`,
      alpha(tint(colour, 0.6), fade(t) * (1 - rise)),
    )
  })
  return at(
    0,
    0,
    glow(104, colour, 0.75 * fade(t), 0.34) +
      ring(92, 4) +
      ring(62, 2.5) +
      signs +
      path('M-70,0 L-52,-170 H52 L70,0Z', linear([alpha(colour, 0), alpha(tint(colour, 0.4), 0.5 * fade(t))])) +
      wisps,
    size,
  )
}
