/** Things of power: runes, destiny souls, fairies and artifacts. Icons lie around the origin, within 46 to each side. */
import { at, blur, clip, each, edge, ellipse, group, linear, path, type Point, radial, rect, stroke, times } from './svg'
import { alpha, azure, gold, ink, jade, lacquer, mix, shade, tint, wood } from './palette'
import { cel, gem, glint } from './paint'
import { star } from './ui'
import { beasts } from './hero/beast'
import { weapons } from './hero/gear'
import { headOf, parts } from './hero/hero'
import { roster } from './hero/roster'

// --- runes: a carved stone, its shape and its sign ---
const runes: Record<string, [stone: string, sign: string]> = {
  wind: [
    'M0,-44 C28,-44 44,-26 44,0 C44,28 26,44 0,44 C-28,44 -44,26 -44,0 C-44,-28 -26,-44 0,-44Z',
    'M-20,-6 H8 a8,8 0 1 0 -8,-8 M-22,5 H16 a8,8 0 1 1 -8,9',
  ],
  fire: [
    'M0,-46 C10,-26 40,-14 40,14 C40,34 22,44 0,44 C-22,44 -40,34 -40,14 C-40,-14 -10,-26 0,-46Z',
    'M0,24 C-20,20 -14,0 -2,-16 C2,-4 16,0 14,12 C12,22 4,24 0,24Z M0,24 q-6,-8 2,-16',
  ],
  water: ['M-22,-40 H22 L44,0 L22,40 H-22 L-44,0Z', 'M-22,-10 q11,-10 22,0 t22,0 M-22,4 q11,-10 22,0 t22,0 M-14,17 q7,-7 14,0 t14,0'],
  thunder: ['M0,-46 L42,0 L0,46 L-42,0Z', 'M6,-22 L-11,3 H3 L-5,22 L13,-4 H0Z'],
  hill: ['M-38,-38 Q0,-46 38,-38 Q46,0 38,38 Q0,46 -38,38 Q-46,0 -38,-38Z', 'M-24,16 L-8,-14 L1,2 L9,-18 L24,16Z M-14,24 H14'],
  moon: ['M0,-46 L36,-34 Q40,14 0,46 Q-40,14 -36,-34Z', 'M6,-24 C-16,-22 -20,8 0,18 C10,22 18,16 20,8 C4,12 -6,-8 6,-24Z'],
}
/**
 * The same outline is used twice: at full size for the pale stone and at 0.74 for the sunken dark
 * face, which leaves a rim of about 12 where the stone reaches 46. The sign is also stroked twice,
 * wide and blurred as a glow, then thin and bright on top. A new sign should keep within about 24
 * of the centre, as the present ones do, to stay on the sunken face.
 */
export const rune = (name: string, colour: string): string => {
  // A name that is not in the table gives undefined here, and taking it apart throws. The same
  // holds for the lookups in soul, fairy, artifactIcon and artifact; treasureNames lists the names
  // that each table knows.
  const [stone, sign] = runes[name]
  return (
    cel(stone, mix(colour, '#c9ccd0', 0.72), path('M-50,-50 H50 L-50,30Z', alpha('#ffffff', 0.3)), 3.6) +
    at(0, 0, cel(stone, shade(colour, 0.3), path('M-50,-50 H50 V-10 Q0,-26 -50,-10Z', alpha('#000000', 0.2)), 3.6), 0.74) +
    stroke(sign, alpha(tint(colour, 0.5), 0.6), 12, `filter="${blur(3)}"`) +
    stroke(sign, '#fffbe6', 4.6) +
    each(
      [
        [-34, -30],
        [32, 30],
      ],
      ([x, y]) => ellipse(x, y, 2.6, 2.6, alpha('#ffffff', 0.6)),
    )
  )
}

// --- destiny souls: the head of a beast before its stars ---
const souls: Record<string, [head: string, size: number, x: number, y: number, stars: Point[]]> = {
  dragon: [
    'dragon',
    0.3,
    -8,
    30,
    [
      [-34, -14],
      [-20, -34],
      [4, -30],
      [24, -36],
      [36, -12],
    ],
  ],
  phoenix: [
    'phoenix',
    0.34,
    0,
    30,
    [
      [-36, -4],
      [-26, -28],
      [0, -38],
      [26, -28],
      [36, -2],
    ],
  ],
  fox: [
    'ninetail',
    0.29,
    0,
    24,
    [
      [-36, 6],
      [-32, -22],
      [0, -36],
      [32, -20],
      [34, 8],
    ],
  ],
  wolf: [
    'wolf',
    0.29,
    0,
    24,
    [
      [-34, -18],
      [-10, -36],
      [14, -32],
      [36, -14],
      [30, 14],
    ],
  ],
  tortoise: [
    'tortoise',
    0.46,
    -2,
    34,
    [
      [-34, -8],
      [-14, -34],
      [10, -24],
      [32, -30],
      [36, 0],
    ],
  ],
  tiger: [
    '虎牙',
    0.32,
    -1,
    30,
    [
      [-36, -8],
      [-18, -32],
      [8, -38],
      [22, -22],
      [36, -26],
    ],
  ],
  ox: [
    '牯山',
    0.28,
    -1,
    28,
    [
      [-30, -28],
      [-38, 0],
      [0, -38],
      [38, 0],
      [28, -28],
    ],
  ],
  mouse: [
    '栗栗',
    0.3,
    -1,
    30,
    [
      [-38, 4],
      [-26, -30],
      [0, -24],
      [28, -32],
      [38, 2],
    ],
  ],
}
/**
 * The colour only affects the night sky inside the gold rim; the head, the stars and the rim keep
 * their own. Size, x and y of the table entry fit each head into the disc, because the heads come
 * from drawings made for whole figures.
 */
export const soul = (name: string, colour = '#6a86d0'): string => {
  // The head is looked up among the beasts first and, if there is none of that name, among the
  // heroes of the roster. The exclamation mark only quiets the type checker: when a hero such as
  // 虎牙 is renamed in the roster, the entry in souls has to follow, or parts is handed undefined.
  const [head, size, x, y, points] = souls[name],
    body = beasts[head]?.parts() ?? parts(roster.find(h => h.name === head)!)
  // Joining the list of points with L turns each inner pair into "x,y", so the dragon's path
  // begins M-34,-14L-20,-34. The line comes before the stars, which cover its bends, and the head
  // comes last, in front of both. The clip sits on the outer group and is therefore measured in
  // units of the icon, not of the scaled head: it ends at −60 + 98 = 38, which cuts the neck just
  // inside the disc of 39.
  return (
    ellipse(0, 0, 46, 46, linear([gold.light, gold.base, gold.deep]), edge(gold.dark, 3)) +
    ellipse(0, 0, 39, 39, radial([tint(colour, 0.25), shade(colour, 0.45), '#1d2348'], 0.5, 0.4, 0.6), edge('#1a1c3c', 2.6)) +
    stroke(`M${points.join('L')}`, alpha('#dfe9ff', 0.75), 2) +
    each(points, ([px, py]) => star(px, py, 5.5, '#fff0b0')) +
    group(at(x, y, headOf(body), size), `clip-path="${clip(rect(-60, -60, 120, 98, 0, '#000'))}"`)
  )
}

// --- fairies: magic treasures afloat in their own light ---
const petal = (x: number, t: number, c: string, y = 16) =>
  at(x, y, cel('M0,4 C-18,-10 -16,-34 0,-48 C16,-34 18,-10 0,4Z', c, stroke('M0,-40 V-8', alpha('#ffffff', 0.5), 3), 3), 1, t)
/**
 * The light colours the halo and the outlines of the glints; the art is drawn when fairy asks for
 * it. Gourd, fan, umbrella and flute borrow the heroes' weapons, moved, shrunk and turned to fit
 * the icon, so a change to those weapons shows here too. Within the other drawings order matters.
 * The four swords fan out from one point at (0, 30), and the case painted after them hides their
 * lower ends. The lotus goes from its outer petals to the middle one, which must lie in front.
 */
const fairies: Record<string, [light: string, art: () => string]> = {
  gourd: ['#f2b04a', () => at(6, 48, weapons.gourd('#d9893a'), 0.62, 8)],
  fan: ['#f08a7a', () => at(-4, 34, weapons.fan('#e0604a'), 0.54, 6)],
  bell: [
    '#f7d774',
    () =>
      cel('M-6,-46 H6 V-22 H-6Z', wood.base, stroke('M-8,-38 H8 M-8,-30 H8', gold.base, 3), 2.8) +
      cel(
        'M-34,24 C-26,8 -28,-24 0,-26 C28,-24 26,8 34,24 Q0,36 -34,24Z',
        '#e9b94a',
        stroke('M-34,14 Q0,26 34,14', gold.light, 4) + path('M-20,20 C-18,0 -18,-16 -6,-22 L-4,24Z', alpha('#ffffff', 0.5)),
      ) +
      ellipse(0, 32, 8, 8, gold.deep, edge(gold.dark, 2.8)) +
      stroke('M6,-42 Q22,-44 20,-30', lacquer.base, 4),
  ],
  mirror: [
    '#a9e0ea',
    () =>
      cel(
        'M-16,-38 H16 L38,-16 V16 L16,38 H-16 L-38,16 V-16Z',
        gold.base,
        stroke('M-9,-32 H9 M-9,32 H9 M-32,-9 V9 M32,-9 V9 M-28,-20 L-20,-28 M28,-20 L20,-28 M-28,20 L-20,28 M28,20 L20,28', gold.dark, 4),
      ) +
      ellipse(0, 0, 23, 23, linear(['#f4ffff', '#a9dbe3', '#5f9fc0'], 60), edge(gold.dark, 3.2)) +
      stroke('M-12,4 L4,-14 M-6,12 L14,-10', '#ffffffd0', 4.4) +
      stroke('M0,38 V46', lacquer.base, 5),
  ],
  umbrella: ['#e9a0b4', () => at(-16, 36, weapons.umbrella('#d05a7a'), 0.44, 22)],
  flute: ['#a8dcc0', () => at(-16, 16, weapons.flute('#58a68f'), 0.6, 45)],
  swords: [
    '#a9c4ea',
    () =>
      each([-26, -9, 9, 26], t => at(0, 30, cel('M-5,-30 L-4,-62 L0,-72 L4,-62 L5,-30Z M-9,-34 H9 V-28 H-9Z', '#e4eef4', '', 2.4), 1, t)) +
      cel(
        'M-24,-8 H24 L20,42 Q0,48 -20,42Z',
        wood.base,
        stroke('M-28,4 H28 M-24,30 H24', gold.base, 6) + path('M-9,8 L0,-2 L9,8 V22 L0,30 L-9,22Z', '#4f86c0', edge(ink, 2.4)),
      ),
  ],
  lotus: [
    '#f6c0cc',
    () =>
      petal(0, -66, '#ef9ab0') +
      petal(0, 66, '#ef9ab0') +
      petal(0, -34, '#f4afc0') +
      petal(0, 34, '#f4afc0') +
      petal(0, 0, '#fbd0da') +
      ellipse(0, 22, 34, 10, jade.base, edge(jade.dark, 3)) +
      gem(0, -8, 9, gold.base),
  ],
  pearl: [
    '#c9b4f2',
    () =>
      ellipse(0, -6, 30, 30, radial(['#ffffff', '#d9c4f7', '#9a74d8', '#5a3a9a'], 0.38, 0.3, 0.75), edge('#3f2a70', 3.4)) +
      cel(
        'M-36,14 C-30,42 30,42 36,14 C28,24 14,28 0,28 C-14,28 -28,24 -36,14Z',
        gold.base,
        stroke('M-28,22 Q0,38 28,22', gold.light, 3),
        3,
      ) +
      ellipse(-10, -18, 8, 6, '#ffffffd0'),
  ],
  sceptre: [
    '#c4e6a8',
    () =>
      at(
        -12,
        12,
        cel('M-6,-30 C2,-6 -10,12 -2,40 H8 C0,12 14,-6 6,-30Z', '#6fb08a', '', 3) +
          cel(
            'M0,-26 C-14,-18 -34,-24 -32,-40 C-30,-52 -14,-52 -12,-44 C-12,-58 12,-58 12,-44 C14,-52 30,-52 32,-40 C34,-24 14,-18 0,-26Z',
            '#7fc49a',
            stroke('M-22,-38 q8,-4 10,4 M22,-38 q-8,-4 -10,4', jade.dark, 3),
            3,
          ) +
          gem(0, -38, 7, lacquer.light) +
          gem(2, 42, 6, gold.base),
        1.05,
        38,
      ),
  ],
}
/**
 * Names must be keys of fairies, the same ones that treasureNames.fairy gives out.
 */
export const fairy = (name: string): string => {
  const [light, art] = fairies[name]
  // The halo and the bright arc are painted before the art and stay behind it, the three glints
  // after it. The halo has a radius of 48, slightly more than the icon's 46, but its colour has
  // faded to nothing by then, so no edge shows.
  return (
    ellipse(0, 2, 48, 48, radial([alpha('#ffffff', 0.95), alpha(tint(light, 0.4), 0.7), alpha(light, 0)])) +
    stroke('M-44,10 C-40,36 34,40 44,12', alpha('#fffbe6', 0.9), 4) +
    art() +
    each(
      [
        [-36, -28, 0.7],
        [38, -20, 0.9],
        [-38, 24, 0.5],
      ],
      ([x, y, k]) => glint(x, y, k, '#fffbe6', shade(light, 0.35)),
    )
  )
}

// --- artifacts: large, standing on the origin, about 230 tall ---
const relief = (d: string, c: string) => stroke(d, shade(c, 0.55), 7) + stroke(d, tint(c, 0.4), 3)
/**
 * Each thing has its foot near y = 0 and rises into negative y, which both artifactIcon and
 * artifact rely on when they place it. Parts are listed from back to front, and many hide the ends
 * of earlier ones: the flame of the cauldron starts at −150, below the rim of the bowl at −158,
 * which is painted later. In the lamp the outer petals come first, and the middle one, where the
 * angle is 0, is drawn at 0.92 of the size.
 */
const artifacts: Record<string, [light: string, art: () => string]> = {
  cauldron: [
    '#8fe0c0',
    () =>
      cel('M-60,-40 L-78,0 H-48 L-34,-36Z M60,-40 L78,0 H48 L34,-36Z', jade.deep) +
      cel(
        'M-90,-150 V-196 Q-72,-204 -56,-196 V-150 H-68 V-184 H-78 V-150Z M90,-150 V-196 Q72,-204 56,-196 V-150 H68 V-184 H78 V-150Z',
        jade.base,
      ) +
      path(
        'M-40,-150 C-60,-190 -20,-200 -24,-232 C0,-214 4,-240 10,-262 C26,-232 50,-210 44,-180 C56,-176 50,-156 40,-150Z',
        linear(['#fff3b0', '#ffb04a', '#e0562f']),
        edge(lacquer.dark, 4),
      ) +
      path('M-16,-150 C-26,-170 -4,-180 2,-204 C14,-184 24,-170 18,-150Z', '#fff6c8') +
      cel(
        'M-96,-158 H96 C98,-76 66,-30 0,-30 C-66,-30 -98,-76 -96,-158Z',
        jade.base,
        stroke('M-100,-134 H100', gold.base, 12) +
          relief('M-62,-110 h34 v26 h-18 v-12 M62,-110 h-34 v26 h18 v-12 M-14,-112 L0,-124 L14,-112 L0,-60Z', jade.base) +
          path('M-90,-150 C-90,-90 -70,-56 -44,-42 L-56,-120Z', alpha('#ffffff', 0.22)),
      ),
  ],
  pagoda: [
    '#f7d98a',
    () =>
      each([0, 1, 2, 3, 4], i => {
        // Half the width of the roof, and the floor line of the storey. From the lowest to the
        // highest storey w goes from 92 to 32 and y from −14 to −182. A roof ends 50 above its
        // floor line while the next storey starts 42 above it, so the upper wall overlaps the
        // ridge by 8. The spire is set by hand at −226, to meet the top ridge at −232; another
        // number of storeys means moving it.
        const w = 92 - i * 15,
          y = -14 - i * 42
        // The wall is 0.62 of the roof's half width and goes up to y − 30, past the eaves at y −
        // 24, so the roof painted over it leaves no gap. On the lowest storey the wall spans 57 to
        // each side under eaves of 92, and the three windows begin at about −39, −11 and 17. The
        // two gems sit 3 inside the tips of the eaves.
        return (
          cel(
            `M${-w * 0.62},${y} V${y - 30} H${w * 0.62} V${y}Z`,
            '#fbe6b4',
            times(3, k => rect(-w * 0.42 + k * w * 0.3, y - 22, w * 0.2, 22, 3, '#e0813a', edge(lacquer.dark, 2.6))),
          ) +
          cel(
            `M${-w},${y - 24} Q${-w * 0.6},${y - 30} ${-w * 0.5},${y - 50} H${w * 0.5} Q${w * 0.6},${y - 30} ${w},${y - 24} Q${w * 0.6},${y - 18} 0,${y - 20} Q${-w * 0.6},${y - 18} ${-w},${y - 24}Z`,
            i % 2 ? '#2f7f8f' : '#37909a',
            stroke(
              `M${-w * 0.3},${y - 50} L${-w * 0.5},${y - 18} M0,${y - 50} V${y - 18} M${w * 0.3},${y - 50} L${w * 0.5},${y - 18}`,
              alpha(azure.dark, 0.6),
              3,
            ),
          ) +
          gem(-w + 3, y - 20, 5, gold.base) +
          gem(w - 3, y - 20, 5, gold.base)
        )
      }) +
      cel('M-9,-226 L-5,-262 L0,-276 L5,-262 L9,-226Z', gold.base) +
      gem(0, -244, 10, '#7fe0e8') +
      cel('M-72,-16 H72 L84,0 H-84Z', '#d8cfb4'),
  ],
  bell: [
    '#ffd27a',
    () =>
      cel('M-20,-214 C-24,-250 24,-250 20,-214 L10,-214 C12,-232 -12,-232 -10,-214Z', gold.deep) +
      cel(
        'M-88,-22 C-74,-60 -80,-160 -56,-190 Q0,-226 56,-190 C80,-160 74,-60 88,-22 Q0,4 -88,-22Z',
        '#d99a3a',
        stroke('M-90,-42 Q0,-18 90,-42', gold.light, 8) +
          stroke('M-70,-154 Q0,-132 70,-154', gold.light, 8) +
          relief('M0,-128 V-56 M-56,-92 H56 M-66,-56 H66', '#d99a3a') +
          each([-42, -24, 24, 42], x => each([-116, -74], y => gem(x, y, 7, gold.base))) +
          path('M-70,-30 C-60,-70 -64,-150 -44,-184 L-24,-196 C-44,-150 -40,-70 -46,-22Z', alpha('#ffffff', 0.35)),
      ) +
      cel('M-94,-26 Q0,4 94,-26 L96,-10 Q0,20 -96,-10Z', gold.base) +
      ellipse(0, 2, 16, 12, gold.deep, edge(gold.dark, 4)),
  ],
  blade: [
    '#a9d4ff',
    () =>
      each([-1, 1], s =>
        cel(
          `M${s * 30},-30 C${s * 90},-60 ${s * 96},-150 ${s * 60},-200 C${s * 70},-150 ${s * 60},-100 ${s * 26},-70Z`,
          '#5f8fd0',
          stroke(`M${s * 34},-44 C${s * 76},-80 ${s * 80},-140 ${s * 64},-180`, '#d9ecff', 4),
        ),
      ) +
      cel(
        'M-22,-66 L-26,-220 L0,-268 L26,-220 L22,-66Z',
        '#dcebf4',
        path('M0,-280 V-50 H40 V-280Z', alpha('#4f7fb0', 0.5)) + relief('M0,-214 L10,-196 L0,-178 L-10,-196Z M0,-170 V-100', '#7fb0e0'),
      ) +
      cel('M-64,-84 Q-30,-60 0,-76 Q30,-60 64,-84 Q62,-44 20,-42 H-20 Q-62,-44 -64,-84Z', gold.base) +
      gem(0, -58, 15, '#4fc3e0') +
      cel('M-11,-42 H11 V-6 H-11Z', '#3a4f86', stroke('M-12,-32 H12 M-12,-20 H12', gold.base, 4)) +
      gem(0, 0, 13, gold.base),
  ],
  lamp: [
    '#ffc0cc',
    () =>
      path('M-24,-138 C-40,-176 -8,-196 0,-250 C14,-200 42,-176 26,-138Z', linear(['#ff9a5a', '#ffd86a', '#fff8d0']), edge('#c0562f', 4)) +
      path('M-8,-138 C-14,-160 0,-172 2,-196 C10,-172 16,-158 10,-138Z', '#ffffff') +
      each([-74, 74, -44, 44, 0], t =>
        at(
          0,
          -70,
          cel(
            'M-26,-4 C-48,-50 -26,-86 0,-106 C26,-86 48,-50 26,-4Z',
            tint('#ee8aa2', Math.abs(t) < 50 ? 0.25 : 0),
            stroke('M0,-94 V-20', alpha('#ffffff', 0.5), 4),
          ),
          t ? 1 : 0.92,
          t,
        ),
      ) +
      cel(
        'M-70,-78 Q0,-52 70,-78 C66,-40 34,-30 18,-28 V-16 H50 L58,0 H-58 L-50,-16 H-18 V-28 C-34,-30 -66,-40 -70,-78Z',
        jade.base,
        stroke('M-70,-70 Q0,-46 70,-70 M-56,-8 H56', gold.base, 7),
      ),
  ],
}
/**
 * Shrinks the standing drawing to 0.37 and moves its foot from the origin down to y = 46, the
 * lower edge of an icon. The lowest roof of the pagoda, 92 to each side, thus comes to about 34.
 * Any change to the size of an artifact shows here as well as on its dais.
 */
export const artifactIcon = (name: string): string => {
  const [light, art] = artifacts[name]
  return ellipse(0, 0, 48, 48, radial([alpha('#ffffff', 0.9), alpha(light, 0.6), alpha(light, 0)])) + at(0, 46, art(), 0.37)
}
/** An artifact as it stands on a screen, on the origin: its lit dais, and the thing that floats 34 above. */
export function artifact(name: string): { dais: string; thing: string } {
  const [light, art] = artifacts[name]
  // Both strings use the same origin, and the thing still stands on it: the lift of 34 is in
  // neither of them and is left to whoever places the thing. Paint the dais first. It also holds
  // the tall white halo and the beam that widens from 84 to 120 on each side, and these would wash
  // out the thing if they came on top.
  return {
    dais:
      ellipse(0, 6, 130, 32, alpha(ink, 0.3)) +
      cel('M-126,-8 Q0,30 126,-8 L112,16 Q0,48 -112,16Z', '#3f6f7a', stroke('M-120,2 Q0,38 120,2', gold.base, 6)) +
      ellipse(0, -8, 126, 26, linear(['#fff3d6', '#dcc795']), edge(gold.deep, 4)) +
      ellipse(0, -8, 92, 17, radial([light, alpha(light, 0)]), edge(alpha(gold.deep, 0.6), 3)) +
      ellipse(0, -140, 170, 190, radial([alpha('#ffffff', 0.85), alpha(light, 0.6), alpha(light, 0)])) +
      path('M-84,-8 L-120,-250 H120 L84,-8Z', linear([alpha(light, 0), alpha('#ffffff', 0.35)])),
    thing: art(),
  }
}
/** What there is, by kind. */
export const treasureNames = {
  rune: Object.keys(runes),
  soul: Object.keys(souls),
  fairy: Object.keys(fairies),
  artifact: Object.keys(artifacts),
}
