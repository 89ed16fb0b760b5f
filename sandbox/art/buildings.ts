/** The eleven buildings of the city. Each stands on the origin, 230 to 290 wide; its name hangs on a separate board. */
import { goods } from './items'
import { figure, shadow } from './hero/hero'
import { roster } from './hero/roster'
import { alpha, azure, gold, ink, jade, lacquer, shade, tint, wood } from './palette'
import { banner, cloud, hall, lantern, roof, terrace } from './scene'
import { at, each, edge, ellipse, flip, linear, path, radial, rect, stroke, times } from './svg'
import { star } from './ui'
import { cel, gem, sheen } from './paint'

/**
 * The rim is the same colour at no strength, so the light runs out without a visible edge.
 * `strength` sets the middle alone.
 */
const glow = (r: number, colour: string, strength = 0.9) =>
  ellipse(0, 0, r, r, radial([alpha(tint(colour, 0.6), strength), alpha(colour, 0)]))
/**
 * The foot of the flame is the origin and the tip stands at -54, so `size` makes it grow upward
 * from where it is placed.
 */
export const fire = (size = 1) =>
  at(
    0,
    0,
    glow(40, '#ffb04a') +
      path('M-16,0 C-30,-26 -8,-30 -4,-54 C10,-38 30,-26 16,0Z', '#ff9a2e', edge(lacquer.base, 3)) +
      path('M-7,0 C-12,-14 0,-18 2,-30 C10,-18 14,-10 7,0Z', '#fff0a0'),
    size,
  )
/**
 * The flame is drawn before the bowl, whose rim at -48 hides the flame's foot at -46. At half size
 * the tip reaches -73.
 */
const brazier = (x: number, y: number) =>
  at(
    x,
    y,
    cel('M-5,0 L-8,-40 H8 L5,0Z', wood.base, '', 2.6) +
      at(0, -46, fire(0.5)) +
      cel('M-18,-48 H18 Q14,-34 0,-34 Q-14,-34 -18,-48Z', gold.base, '', 2.6),
  )
/**
 * `x` is the middle and the foot stands on 0. The base stone juts out 4 on either side, 22 wide
 * under a pillar of 14. In the gate the outer pillars, 96 high, end inside the beam that spans -98
 * to -86, so their tops stay hidden; change the two together.
 */
const pillar = (x: number, h: number, w = 14) =>
  rect(x - w / 2, -h, w, h, 2, sheen(lacquer, 0), edge(lacquer.dark, 2.4)) +
  rect(x - w / 2 - 4, -14, w + 8, 14, 3, '#e3d8bb', edge(ink, 2.4))

const moonlight = radial(['#ffffff', '#fff0b0', '#8fd8d0'])
/** The sign in the moon door, and the light behind it. */
export const moonSign = () => stroke('M-16,0 a16,16 0 1 1 16,18 a9,9 0 1 1 4,-14', '#58a68f', 3.4)
/**
 * Fits the ring of the gate: there the radii are 44 and 50 with a rim 7 wide, which reaches 3.5
 * inward to 40.5 and 46.5. A disc of 41 by 47 just closes that opening.
 */
export const moonDoor = () => ellipse(0, 0, 41, 47, moonlight)

/** Recruitment: a triple gate round a shining moon door. */
export const gate = () =>
  terrace(260, 18) +
  at(
    0,
    -18,
    at(0, -62, glow(92, '#ffd98a')) +
      ellipse(0, -56, 44, 50, moonlight, edge(gold.base, 7)) +
      at(0, -56, moonSign()) +
      pillar(-104, 96) +
      pillar(104, 96) +
      pillar(-58, 128) +
      pillar(58, 128) +
      rect(-112, -98, 224, 12, 2, '#3f94ad', edge(ink, 2.4)) +
      at(-84, -100, roof(44, 30, 'teal', 0.5)) +
      at(84, -100, roof(44, 30, 'teal', 0.5)) +
      rect(-66, -140, 132, 20, 2, lacquer.base, edge(lacquer.dark, 2.4)) +
      at(0, -142, roof(124, 44, 'teal', 0.5)),
  )

/** A smithy: an open fire below a red roof, a smoking chimney behind. */
export const forge = () =>
  at(62, -104, cel('M-16,0 V-66 H16 V0Z', '#8d7f78', stroke('M-20,-20 H20 M-20,-42 H20', alpha(ink, 0.4), 2.4))) +
  cloud(66, -176, 0.16) +
  cloud(84, -196, 0.22) +
  cloud(108, -220, 0.28) +
  hall(164, 1, 'red', 62) +
  at(0, -22, fire())

/** A shop with an awning and goods before the door. */
export const shop = () =>
  hall(172, 1, 'gold', 60) +
  path('M-76,-58 H76 L90,-34 H-90Z', '#fff4da', edge(ink, 2.6)) +
  each([-64, -32, 0, 32, 64], x => path(`M${x - 8},-58 h16 l${3 + x * 0.03},24 h-20Z`, lacquer.light)) +
  lantern(-84, -52, 0.9) +
  lantern(84, -52, 0.9) +
  at(-50, -10, goods.gourd(), 0.36) +
  at(-28, -8, goods.peach(), 0.3) +
  at(50, -8, goods.chest(), 0.4)

/** A round fighting stage between two flags. */
export const arena = () =>
  ellipse(0, 6, 142, 40, '#8d8fa0', edge(ink, 3)) +
  ellipse(0, -6, 142, 40, linear(['#f1e7cd', '#cfc3a2']), edge(ink, 3)) +
  ellipse(0, -6, 112, 29, 'none', edge(lacquer.base, 4)) +
  ellipse(0, -6, 40, 10, lacquer.base, edge(gold.base, 3)) +
  banner(-128, -6, '武', lacquer.base, 0.8) +
  at(128, -6, flip(banner(0, 0, '', jade.deep, 0.8))) +
  at(0, -20, shadow(54) + figure(roster[7]), 0.2) +
  at(52, -4, figure(roster[10]), 0.19)

export const pagoda = () => hall(112, 4, 'teal', 40)
export const temple = () => brazier(-112, 0) + brazier(112, 0) + hall(136, 2, 'violet', 46)

/** Sacrifice: a great tripod burns on a stepped altar. */
export const altar = () =>
  terrace(250, 22) +
  at(0, -22, terrace(178, 20)) +
  at(0, -42, terrace(112, 16)) +
  brazier(-108, -20) +
  brazier(108, -20) +
  at(0, -112, glow(110, '#ffd27a', 0.8)) +
  at(0, -94, goods.tripod(), 1.5) +
  each([-1, 1], s => stroke(`M${s * 60},-150 q${s * 14},-16 0,-30 q${s * -10},-14 ${s * 6},-28`, alpha('#fff3d0', 0.8), 5))

/** The wandering merchant's tent, violet and gold. */
export const tent = () => {
  // Ridge at -172, eaves at 118 to either side on -70, hem on 0. The stripes and the golden trim
  // below repeat these numbers, so a new outline needs new numbers there too.
  const cloth = 'M0,-172 C-16,-120 -64,-86 -118,-70 L-104,0 H104 L118,-70 C64,-86 16,-120 0,-172Z'
  // Painted from back to front. The stripes run from -176 to 4, a little past ridge and hem, so no
  // gap shows at the ends; the one for i = 2 is 72 to 104 at the eaves and 70 to 98 at the hem.
  // The scallops of the trim, four of 30 and four of 29, add up to 236 and so end exactly on the
  // right eave at 118.
  return (
    stroke('M0,-168 V-196', wood.dark, 6) +
    path('M2,-196 L40,-186 L2,-174Z', lacquer.light, edge(lacquer.dark, 2.4)) +
    cel(
      cloth,
      '#7a5ea8',
      each([-2, 0, 2], i =>
        path(
          `M0,-176 Q${i * 18},-110 ${i * 44 - 16},-66 L${i * 42 - 14},4 H${i * 42 + 14} L${i * 44 + 16},-66 Q${i * 18 + 10},-110 0,-176Z`,
          '#f0cf86',
        ),
      ),
    ) +
    path('M-34,0 Q-38,-62 0,-78 Q38,-62 34,0Z', radial(['#fff3b4', '#f7a94a', '#7a3a4a'], 0.5, 0.7, 0.8), edge(shade('#7a5ea8', 0.7), 3)) +
    path('M-34,0 Q-38,-62 0,-78 Q-14,-44 -22,0Z M34,0 Q38,-62 0,-78 Q14,-44 22,0Z', '#5a4388', edge(shade('#7a5ea8', 0.7), 2.4)) +
    stroke('M-118,-70 q15,16 30,0 q15,16 30,0 q15,16 29,0 q15,16 29,0 q15,16 29,0 q15,16 29,0 q15,16 30,0 q15,16 30,0', gold.base, 5) +
    lantern(-92, -58, 0.8) +
    lantern(92, -58, 0.8) +
    at(-74, -14, goods.chest(), 0.5) +
    at(72, -12, goods.bag(), 0.46) +
    star(0, -128, 13)
  )
}

/**
 * Five arms, 72 degrees apart, drawn about the middle of the disc, so the whole can be turned
 * without leaving its place.
 */
export const whirl = () =>
  ellipse(0, 0, 68, 68, radial(['#ffffff', '#a9ecf2', '#3f7fc0', '#32306a'])) +
  each([0, 72, 144, 216, 288], t => at(0, 0, stroke('M6,0 C26,-8 40,-30 30,-58', alpha('#ffffff', 0.65), 4), 1, t))

/** The way to other worlds: a stone ring round whirling light. */
export const portal = () => {
  // The origin is the middle of the stone, so `turn` leaves it where it stands. The lower side is
  // 7 narrower than the upper one, which makes a wedge whose narrow side faces the middle of the
  // ring.
  const stone = (x: number, y: number, w: number, h: number, turn: number) =>
    at(
      x,
      y,
      cel(
        `M${-w / 2},${-h / 2} H${w / 2} L${w / 2 - 3},${h / 2} H${-w / 2 + 4}Z`,
        '#8ba0a8',
        stroke(`M${-w / 4},-6 h${w / 2} M0,-6 v12`, alpha('#d6fff4', 0.7), 2.6),
      ),
      1,
      turn,
    )
  // Twelve stones on a circle of 78 have 40.8 of arc each, and a stone is 38 wide, so narrow
  // joints stay open. They reach in to 64.5 and cover the rim of the whirl, whose radius is 68.
  const ring = times(12, i => {
    // Sine for x and minus cosine for y put stone 0 at the top and go clockwise. This angle and
    // the turn of i * 30 are the same step in radians and degrees; another count of stones must
    // change both.
    const a = (i * Math.PI) / 6
    // toFixed gives a string, and the plus makes it a number again. Stone 3 lands on 78, -92 with
    // a turn of 90.
    return stone(+(Math.sin(a) * 78).toFixed(1), +(-92 - Math.cos(a) * 78).toFixed(1), 38, 27, i * 30)
  })
  return (
    terrace(240, 22) +
    at(0, -92, glow(128, '#5fc4e0', 0.9)) +
    at(0, -92, whirl()) +
    ring +
    each(
      [-1, 1],
      s =>
        at(s * 112, -70, cel('M-12,0 L-6,-26 L10,-20 L14,2 L2,14Z', '#7f95a0', '', 2.6)) +
        at(s * 104, -150, cel('M-8,0 L0,-14 L9,-2 L2,9Z', '#7f95a0', '', 2.4)),
    )
  )
}

/** Carved beast poles before a low hall. */
export const totems = () => {
  // `y` is the lower edge of a face 42 high. Eyes keep their size while their distance follows
  // `w`, so below a half width of about 14.4 they would run into each other. The pupils sit nearer
  // the middle, at 0.4 against 0.45 of `w`, and make the face squint.
  const face = (y: number, colour: string, w: number) =>
    at(
      0,
      y,
      cel(`M${-w},0 Q${-w - 5},-22 ${-w},-42 H${w} Q${w + 5},-22 ${w},0Z`, colour, path(`M${-w},-12 H${w} V0 H${-w}Z`, alpha(ink, 0.25))) +
        ellipse(-w * 0.45, -26, 6.5, 7.5, '#fff8df', edge(ink, 2.2)) +
        ellipse(w * 0.45, -26, 6.5, 7.5, '#fff8df', edge(ink, 2.2)) +
        ellipse(-w * 0.4, -25, 2.6, 3.6, ink) +
        ellipse(w * 0.4, -25, 2.6, 3.6, ink) +
        path(`M${-w * 0.5},-13 H${w * 0.5} L${w * 0.3},-5 L0,-11 L${-w * 0.3},-5Z`, '#fff8df', edge(ink, 1.8)),
    )
  // Colours run from the ground up, one face of 42 for each. The wings hang on the top face: with
  // two colours they spring from between -50 and -70 and point out to -96. The list needs at least
  // one colour, for with none the minus signs written before the numbers would double and break
  // the path. Faces come after the wings and cover their roots.
  const pole = (colours: string[], w: number, wing: string) =>
    cel(
      `M${-w},-${colours.length * 42 - 14} L${-w * 2.7},-${colours.length * 42 + 12} L${-w * 1.1},-${colours.length * 42 - 34}Z M${w},-${colours.length * 42 - 14} L${w * 2.7},-${colours.length * 42 + 12} L${w * 1.1},-${colours.length * 42 - 34}Z`,
      wing,
      '',
      2.8,
    ) +
    each(colours, (c, i) => face(-i * 42, c, w)) +
    at(0, -colours.length * 42, gem(0, -9, 10, gold.base))
  // The hall comes first and the middle pole last, so it stands in front: 8 lower, wider and 126
  // high against 84 for the two at the sides.
  return (
    at(0, 0, hall(190, 1, 'green', 58, 3)) +
    at(-104, 2, pole(['#b5654a', '#5f9a6a'], 19, gold.base)) +
    at(104, 2, pole(['#4f8fa8', '#d9a03a'], 19, gold.base)) +
    at(0, 8, pole(['#6a5696', '#c9503a', '#58a68f'], 24, '#e9c46a'))
  )
}

/** An observatory: the golden rings of the sky turn on a round tower. */
export const observatory = () => {
  // Dark at 8 under gold at 4.4 leaves a rim of 1.8 on either side. Without a fill, the rings
  // drawn earlier show through the later ones.
  const ring = (rx: number, ry: number, turn: number) =>
    `<g transform="rotate(${turn})">${ellipse(0, 0, rx, ry, 'none', edge(gold.dark, 8))}${ellipse(0, 0, rx, ry, 'none', edge(gold.base, 4.4))}</g>`
  // The stand is drawn before the rings and the gem after them, so the rings pass in front of the
  // stem and the gem sits on top where they cross.
  return (
    hall(142, 1, 'violet', 66, 3) +
    at(
      0,
      -196,
      glow(92, '#b9a2f0', 0.8) +
        cel('M-34,62 Q0,46 34,62 L28,74 H-28Z M-5,20 H5 V58 H-5Z', gold.base, '', 2.8) +
        ring(54, 54, 0) +
        ring(54, 18, -24) +
        ring(20, 54, 18) +
        gem(0, 0, 15, azure.base) +
        each(
          [
            [-66, -36],
            [70, -22],
            [-44, 44],
            [34, -66],
          ],
          ([x, y]) => star(x, y, 8, '#fff0a0'),
        ),
    )
  )
}
