/** The figures of heroes and beasts by model id. Tables of heroes and monsters take their rows from here; a hero's portrait is "icon/head" + id + ".png". */
import type { Figure } from './press/animation'
import { beasts, ownPose } from './hero/beast'
import { type Hero, type Part, parts } from './hero/hero'
import { motions } from './hero/motion'
import { roster } from './hero/roster'

export interface Model {
  id: number
  name: string
  /** 1 to 5: 人 仙 妖 神 魔. */
  camp: number
  star: number
  /** The family of the skills that suit it: "se_sword_1.wav" is heard with the effects "skill/sword_1" and "skill/sword_all_1". */
  skills: Family
}
export type Family = 'sword' | 'heavy' | 'arrow' | 'fire' | 'ice' | 'thunder' | 'wind' | 'water' | 'heal' | 'shield' | 'curse' | 'bell'

const families: Record<Family, string> = {
  sword: 'sword',
  heavy: 'hammer axe mace ladle',
  arrow: 'bow',
  fire: 'lantern gourd spear',
  ice: 'mirror glaive',
  thunder: 'beads trident',
  wind: 'fan flute umbrella sabre',
  water: 'brush lute',
  heal: 'staff whisk hoe',
  shield: 'book',
  curse: 'cane scythe ring',
  bell: 'bell',
}
const suiting = (weapon: string) => (Object.keys(families) as Family[]).find(family => families[family].split(' ').includes(weapon))!

export const heroModels: Model[] = roster.map(({ name, camp, star, gear }, i) => ({
  id: 1001 + i,
  name,
  camp,
  star,
  skills: suiting(gear[0]),
}))
const wild: Record<string, [camp: number, skills: Family]> = {
  slime: [3, 'water'],
  mushroom: [3, 'curse'],
  wisp: [5, 'fire'],
  paper: [1, 'sword'],
  crab: [3, 'heavy'],
  wolf: [3, 'ice'],
  ninetail: [3, 'curse'],
  tortoise: [4, 'shield'],
  phoenix: [4, 'fire'],
  golem: [1, 'heavy'],
  treant: [2, 'heal'],
  dragon: [4, 'thunder'],
  demon: [5, 'curse'],
}
export const beastModels: Model[] = Object.entries(beasts).map(([name, { title, size }], i) => ({
  id: 2001 + i,
  name: title,
  camp: wild[name][0],
  star: size > 1.2 ? 8 : 4,
  skills: wild[name][1],
}))

/** A hero fills the model box of the detail screen; in battle it stands at 0.38 of that. */
const MODEL_SCALE = 1.1
const root: Part = { name: 'root', joint: [0, -104], art: '' }

/** What shines about high ranks is an effect of its own, so the figure goes without. */
const heroFigure = (hero: Hero): Figure => ({
  parts: [root, ...parts({ ...hero, star: Math.min(hero.star, 7) })],
  motions: Object.fromEntries(Object.entries(motions).map(([name, track]) => [name, [track]])),
  scale: MODEL_SCALE,
})
function beastFigure({ parts, swing, size }: (typeof beasts)[string]): Figure {
  const all = parts(),
    armed = all.some(part => part.name === 'weapon')
  const own = (track: (typeof motions)['idle']) => ({
    ...track,
    keys: track.keys.map(([share, pose]) => [share, ownPose(pose, swing, armed)] as [number, typeof pose]),
  })
  return {
    parts: [root, ...all],
    motions: Object.fromEntries(Object.entries(motions).map(([name, track]) => [name, [own(track)]])),
    scale: MODEL_SCALE * size,
  }
}

/** By the name under which the client asks for them. */
export const modelFigures: Record<string, () => Figure> = Object.fromEntries([
  ...heroModels.map(({ id }, i) => [`${id}/${id}`, () => heroFigure(roster[i])]),
  ...beastModels.map(({ id }, i) => [`${id}/${id}`, () => beastFigure(Object.values(beasts)[i])]),
])

/** Beasts whose shape a hero can take. */
export const shapes: [hero: string, beast: string][] = [
  ['狐十七', '九绫'],
  ['沧澜', '沧溟君'],
  ['赤羽', '朱翎'],
  ['玄甲公', '负岳'],
  ['灰牙', '霜脊'],
  ['炎魁', '魇主'],
  ['石岳', '磐公'],
  ['松翁', '槐阿公'],
]
