/** Equipment in five tiers, from plain to splendid. Clothes and helmets are shown with the very pieces that the heroes wear. */
import { at, edge, ellipse, flip, path, radial, stroke } from './svg'
import { alpha, gold, lacquer, mix, shade } from './palette'
import { cel, gem } from './paint'
import { backs } from './hero/back'
import { arms, torsos } from './hero/body'
import { ears, hats } from './hero/gear'

/**
 * The colours feed all four drawers, while blade and guard are path data for the sword alone. The
 * optional fields double as switches: their mere presence adds parts to a piece.
 */
interface Tier {
  main: string
  second: string
  /** The metal of guards and hems. */
  metal: string
  /**
   * Drawn upright with the tip at negative y. The base must stay at y 24, where the guard covers
   * its flat end.
   */
  blade: string
  guard: string
  /**
   * Looked up in both arms and torsos, so the name has to exist in each; the type is a plain
   * string and does not check it.
   */
  outfit: string
  /** How much the outfit is reduced to fit an icon. */
  fit: number
  /** Cape and wings of the two highest tiers; the highest is splendid on top. */
  cape?: string
  /**
   * Colours the wings on the boots. When set, it also gives the helmet horns and enlarges the gem
   * in the sword's guard from 5 to 8.
   */
  wing?: string
  splendid?: boolean
}
/**
 * Tier n sits at index n - 1, so the order matters. The metals matter too: sword, clothes and
 * boots compare them with gold.base to choose richer details.
 */
const tiers: Tier[] = [
  {
    main: '#a37a52',
    second: '#d9c29a',
    metal: '#d9c29a',
    outfit: 'tunic',
    fit: 0.56,
    blade: 'M-8,24 L-7,-38 L0,-50 L7,-38 L8,24Z',
    guard: 'M-14,22 H14 V30 H-14Z',
  },
  {
    main: '#6f8ea6',
    second: '#d3dee4',
    metal: '#d3dee4',
    outfit: 'robe',
    fit: 0.44,
    blade: 'M-8,24 L-8,-48 L0,-62 L8,-48 L8,24Z',
    guard: 'M-20,20 Q0,30 20,20 L18,32 Q0,38 -18,32Z',
  },
  {
    main: '#3f9a86',
    second: '#dcefe0',
    metal: gold.base,
    outfit: 'armour',
    fit: 0.5,
    blade: 'M-9,24 L-12,-44 L0,-66 L12,-44 L9,24Z',
    guard: 'M-24,14 Q-8,26 0,20 Q8,26 24,14 Q22,36 0,36 Q-22,36 -24,14Z',
  },
  {
    main: '#7d57b0',
    second: '#f0cf7a',
    metal: gold.base,
    outfit: 'armour',
    fit: 0.48,
    cape: '#4a3a86',
    wing: '#f2f0fa',
    blade: 'M-9,24 L-13,-10 L-8,-18 L-13,-46 L0,-68 L13,-46 L8,-18 L13,-10 L9,24Z',
    guard: 'M-30,8 Q-14,24 0,16 Q14,24 30,8 Q30,30 12,36 H-12 Q-30,30 -30,8Z',
  },
  {
    main: '#b5352c',
    second: '#f4c652',
    metal: gold.base,
    outfit: 'armour',
    fit: 0.46,
    cape: '#8d1f2a',
    wing: '#ffe9a8',
    splendid: true,
    blade: 'M-9,24 L-15,-6 L-9,-14 L-16,-42 L0,-72 L16,-42 L9,-14 L15,-6 L9,24Z',
    guard: 'M-36,0 Q-16,20 0,12 Q16,20 36,0 L30,18 L36,26 Q20,38 0,38 Q-20,38 -36,26 L-30,18Z',
  },
]

/**
 * Builds the sword upright, then turns the whole by 45 degrees so that it lies across the icon.
 */
function sword(t: Tier): string {
  const fire = 'M-26,20 C-34,-20 -20,-40 -24,-64 C-10,-56 -8,-72 0,-92 C8,-72 10,-56 24,-64 C20,-40 34,-20 26,20Z'
  // The first tier is recognised by its metal and takes far more of its second colour, 0.7 against
  // 0.18. The shading covers x 0 to 20, enough for the widest half blade of 16.
  const blade = cel(
    t.blade,
    mix('#dbe6ec', t.second, t.metal === tiers[0].metal ? 0.7 : 0.18),
    path('M0,-90 V40 H20 V-90Z', alpha(shade(t.main, 0.1), 0.45)) +
      (t.metal === gold.base ? stroke('M0,-40 V16', alpha(t.main, 0.8), 4) : ''),
    3,
  )
  const grip = cel('M-5,32 H5 V52 H-5Z', shade(t.main, 0.3), stroke('M-6,38 H6 M-6,45 H6', t.second, 2.4), 2.6) + gem(0, 55, 5.5, t.metal)
  const glow = t.splendid ? path(fire, radial(['#fff3b0', '#ff9a4acc', '#ff5a2a00'], 0.5, 0.5, 0.55)) : ''
  // Order is depth: the guard comes after blade and grip to hide where they meet, and its gem
  // comes last.
  return at(-4, 4, glow + blade + grip + cel(t.guard, t.metal, '', 3) + gem(0, 27, t.wing ? 8 : 5, t.main), 1, 45)
}

function clothes(t: Tier): string {
  // The hero's pieces expect a skin colour; a dark shade of the cloth keeps the empty garment from
  // showing flesh.
  const cloth = { main: t.main, second: t.second, trim: t.metal === gold.base ? gold.base : shade(t.main, 0.3), skin: shade(t.main, 0.6) }
  const [upper, fore] = arms[t.outfit],
    sleeve = upper(cloth) + at(2, 30, fore(cloth))
  // Both points mirror around x 3, where the gem sits too: -44 pairs with 50, and -70 with 76.
  const collar = 'M-44,-100 Q-66,-120 -70,-142 Q-46,-128 -24,-112Z M50,-100 Q72,-120 76,-142 Q52,-128 30,-112Z'
  // The torso follows the sleeves and so covers their shoulder ends. Scales multiply: the cape of
  // tier 4 ends at 0.86 * 0.48, about 0.41.
  return at(
    0,
    20,
    (t.cape ? at(0, -80, backs.cape(t.cape), 0.86) : '') +
      at(-38, -78, flip(sleeve), 1, 20) +
      at(42, -78, sleeve, 1, -20) +
      torsos[t.outfit](cloth) +
      (t.splendid ? gem(3, -52, 14, '#ff8a3c') + cel(collar, gold.base, '', 3) : ''),
    t.fit,
  )
}

const strawHat = () =>
  at(
    -1,
    66,
    ellipse(4, -132, 132, 34, '#8a5f2a', edge('#4a2f1a', 4)) +
      hats.straw('') +
      stroke('M-40,-124 Q-30,-70 4,-60 Q38,-70 48,-124', lacquer.base, 7),
    0.36,
  )
/**
 * The pheasant plumes lie behind the helm and the phoenix before it; with both, the scale drops to
 * 0.33 to make room.
 */
const helmet = (t: Tier) =>
  at(
    -1,
    62,
    (t.splendid ? at(0, 6, hats.pheasant(lacquer.light)) : '') +
      hats.helm(mix(t.main, t.second, t.wing ? 0.12 : 0.4)) +
      (t.wing ? ears.horns(gold.base, '') : '') +
      (t.splendid ? at(0, 14, hats.phoenix('#7fd0d8')) : ''),
    t.splendid ? 0.33 : 0.37,
  )

function boots(t: Tier): string {
  // Either toe must end at y 30, because the outline goes on from there as a level sole.
  const toe = t.metal === gold.base ? 'C34,4 52,4 50,-8 C58,2 58,26 48,30' : 'C34,6 46,12 46,24 Q46,30 40,30'
  const shaft = cel(
    `M-18,-34 Q0,-28 18,-34 L19,2 ${toe} H-18 Q-26,28 -22,18Z`,
    t.main,
    path('M-40,16 Q10,6 60,18 V40 H-40Z', shade(t.main, 0.25)) +
      stroke('M-30,28 H60', '#fff3dc', 6) +
      stroke('M-22,-28 Q0,-21 22,-28', t.metal, 6) +
      stroke('M-20,-2 Q0,6 20,-2', t.second, 4),
  )
  const wing = 'M-14,-14 C-34,-18 -44,-34 -46,-46 C-36,-42 -30,-42 -26,-40 C-26,-48 -24,-54 -18,-60 C-10,-48 -8,-30 -14,-14Z'
  const one =
    shaft +
    (t.wing
      ? cel(wing, t.wing, stroke('M-18,-20 L-38,-38 M-16,-24 L-20,-50', alpha(shade(t.main, 0.3), 0.6), 2.4), 2.8) + gem(4, -8, 5, t.second)
      : '')
  // The smaller boot is drawn first, so the nearer one overlaps it.
  return at(-20, -2, one, 0.78) + at(4, 16, one, 0.86)
}

/**
 * All four drawers take a single Tier, which lets gear and coloured call any of them by name.
 * Piece follows from these keys.
 */
const draw = { weapon: sword, cloth: clothes, helmet, shoes: boots }
export type Piece = keyof typeof draw
/** A piece of a tier, 1 to 5. */
export const gear = (piece: Piece, tier: number): string => (piece === 'helmet' && tier === 1 ? strawHat() : draw[piece](tiers[tier - 1]))
/** A piece in colours of one's own, in the manner of the middle tiers. */
const coloured = (piece: Piece, tier: number) => (main: string, second?: string) =>
  draw[piece]({ ...tiers[tier - 1], main, second: second || tiers[tier - 1].metal })
/**
 * Tier 3 brings gold metal but neither cape nor wings; tier 2 gives the shoes a pale metal and so
 * the low, rounded toe.
 */
export const equipment = {
  weapon: coloured('weapon', 3),
  cloth: coloured('cloth', 3),
  helmet: coloured('helmet', 3),
  shoes: coloured('shoes', 2),
}
