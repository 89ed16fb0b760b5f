/**
 * A hero is a short row of words. From it come separate parts with joints; a pose turns and moves the parts.
 * The same parts make the portrait, the standing model and every frame of a motion.
 */
import type { PoseInfo } from '../../../src/protocol/assets'
import { at, each, edge, ellipse, group, radial, stroke } from '../svg'
import { alpha, gold, mix, shade, tint } from '../palette'
import { glint } from '../paint'
import { face, fringe, fringes, hairBehind, hairOnTop, type Look } from './head'
import { backs } from './back'
import { arms, builds, elbow, foreArm, hand, leg, torsos, type Build, type Cloth } from './body'
import { ears, hats, weapons } from './gear'

export const camps = [
  { name: '人', colour: '#c98a3c' },
  { name: '仙', colour: '#4aa4b8' },
  { name: '妖', colour: '#6aa84c' },
  { name: '神', colour: '#e0b03c' },
  { name: '魔', colour: '#a04a8c' },
]

export interface Hero {
  name: string
  camp: 1 | 2 | 3 | 4 | 5 // 人 仙 妖 神 魔
  build: Build
  hair: [front: string, back: string, colour: string]
  eyes: Look
  head: [ears: string, hat: string, colour: string]
  cloth: [kind: string, main: string, second: string, trim: string]
  gear: [weapon: string, back: string, colour: string]
  star: number
  skin?: string
}

/** A part is drawn around its own origin, which sits at `joint` in its parent and is what the part turns about. */
export interface Part {
  name: string
  parent?: string
  joint: [x: number, y: number]
  art: string
}

/** What a rank adds to any hero: from 6 stars a gilded trim, from 8 light about the feet, from 10 a ring behind the head. */
const gilded = (trim: string, star: number) => (star < 6 ? trim : mix(trim, gold.base, 0.4))
const light = (colour: string) =>
  ellipse(0, 2, 128, 30, radial([alpha(colour, 0.95), alpha(colour, 0.7), alpha(colour, 0)])) +
  ellipse(0, 2, 104, 22, 'none', edge(alpha('#fff8e0', 0.9), 4)) +
  each(
    [
      [-112, -60, 1.3],
      [-96, -196, 1],
      [-122, -290, 1.4],
      [108, -30, 1],
      [124, -150, 1.3],
      [104, -318, 1.5],
    ],
    ([x, y, k]) => glint(x, y, k, '#fffbe6', shade(colour, 0.3)),
  )
const ring = () => stroke('M2,-212 a116,116 0 1 0 .1,0Z', gold.dark, 13) + stroke('M2,-212 a116,116 0 1 0 .1,0Z', gold.light, 7)

/** The parts in drawing order, the hindmost first. */
export function parts({ camp, build, hair, eyes, head, cloth, gear, star, skin = '#fcdcc0' }: Hero): Part[] {
  const [front, back, colour] = hair,
    [outfit, main, second, trim] = cloth,
    b = builds[build],
    bald = front === 'bald'
  const wear: Cloth = { main, second, trim: gilded(trim, star), skin }
  const part = (name: string, parent: string, x: number, y: number, art: string, sx = 1, sy = sx): Part => ({
    name,
    parent,
    joint: [x, y],
    art: art && sx * sy !== 1 ? group(art, `transform="scale(${sx} ${sy})"`) : art,
  })
  const hip = 104 - 104 * b.tall,
    step = leg(outfit, wear),
    upper = arms[outfit][0](wear),
    fore = foreArm(outfit, wear)
  const hairFront = hairOnTop(back, colour) + (bald ? '' : fringe(colour, ...fringes[front])) + hats[head[1]](head[2])
  return [
    part('light', 'root', 0, 104, star < 8 ? '' : light(tint(camps[camp - 1].colour, 0.35))),
    part('back', 'torso', 0, -84 * b.tall, (star < 10 ? '' : ring()) + backs[gear[1]](gear[2]), (b.trunk + b.tall) / 2),
    part('hairBack', 'head', 0, 0, hairBehind(back, colour), b.head),
    part('armBack', 'torso', -33 * b.trunk, -80 * b.tall, upper, b.arm),
    part('foreBack', 'armBack', elbow.x * b.arm, elbow.y * b.arm, fore, b.arm),
    part('legBack', 'root', -17 * b.trunk, hip, step, b.leg, b.tall),
    part('legFront', 'root', 19 * b.trunk, hip, step, b.leg, b.tall),
    part('torso', 'root', 0, hip, torsos[outfit](wear), b.trunk, b.tall),
    part('weapon', 'foreFront', hand.x * b.arm, hand.y * b.arm, weapons[gear[0]](gear[2])),
    part('armFront', 'torso', 38 * b.trunk, -78 * b.tall, upper, b.arm),
    part('foreFront', 'armFront', elbow.x * b.arm, elbow.y * b.arm, fore, b.arm),
    part('head', 'torso', 3 * b.trunk, -92 * b.tall, ears[head[0]](head[2], skin) + face(skin, eyes, colour, b.face, bald), b.head),
    part('hairFront', 'head', 0, 0, hairFront, b.head),
  ]
}

export const standing: PoseInfo = {
  armFront: { turn: -16 },
  foreFront: { turn: -70 },
  weapon: { turn: 102 },
  armBack: { turn: 12 },
  foreBack: { turn: -10 },
}

/** Draws parts in a pose, feet at the origin. The root lies 104 above the ground. */
export function assemble(all: Part[], pose: PoseInfo): string {
  const byName = new Map(all.map(p => [p.name, p]))
  const place = (name: string): string => {
    const part = byName.get(name),
      { turn = 0, x = 0, y = 0, sx = 1, sy = 1 } = pose[name] ?? {}
    const [jx, jy] = part?.joint ?? [0, -104]
    return (part ? place(part.parent!) : '') + `translate(${jx + x} ${jy + y}) rotate(${turn}) scale(${sx} ${sy}) `
  }
  return each(all, p => p.art && `<g transform="${place(p.name)}">${p.art}</g>`)
}
/** A hero, about 380 tall, looking to the right. */
export const figure = (hero: Hero, pose: PoseInfo = standing): string => assemble(parts(hero), pose)
/** Only the head, its neck at the origin. */
export const headOf = (all: Part[]): string =>
  assemble(
    all.filter(p => p.name === 'head' || p.parent === 'head').map(p => (p.name === 'head' ? { ...p, joint: [0, 104] } : p)),
    {},
  )
/** The figure with its face at the origin and of one size whatever the build: for portraits. */
export function bust(hero: Hero, pose: PoseInfo, size: number): string {
  const { trunk, tall, head } = builds[hero.build],
    k = size / head
  return at(-5 * trunk * k, (196 * tall + 76 * head) * k, figure({ ...hero, star: Math.min(hero.star, 7) }, pose), k)
}
export const shadow = (width = 74) =>
  ellipse(0, 0, width, width * 0.2, radial([alpha('#1d1322', 0.5), alpha('#1d1322', 0.32), alpha('#1d1322', 0)]))
