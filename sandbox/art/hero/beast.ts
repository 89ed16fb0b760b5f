/** Beasts and bosses: other parts, but of the same form and under the same names as a hero's, so that they move by the same motions. */
import type { PoseInfo } from '../../../src/protocol/assets'
import { at } from '../svg'
import * as big from './bosses'
import { assemble, standing, type Part } from './hero'
import * as small from './monsters'

/** Height against a hero's, and how far the limbs follow a motion: 1 is as far as a hero's. */
export const beasts: Record<string, { title: string; size: number; swing: number; parts: () => Part[] }> = {
  slime: { title: '胶胶', size: 0.9, swing: 1, parts: small.slime },
  mushroom: { title: '菇阿伞', size: 0.95, swing: 0.8, parts: small.mushroom },
  wisp: { title: '磷火儿', size: 0.95, swing: 1, parts: small.wisp },
  paper: { title: '纸兵', size: 1, swing: 1, parts: small.paperSoldier },
  crab: { title: '蟹都尉', size: 1.05, swing: 0.9, parts: small.crab },
  wolf: { title: '霜脊', size: 1.1, swing: 0.55, parts: big.wolf },
  ninetail: { title: '九绫', size: 1.5, swing: 0.5, parts: big.ninetail },
  tortoise: { title: '负岳', size: 1.5, swing: 0.35, parts: big.tortoise },
  phoenix: { title: '朱翎', size: 1.5, swing: 0.4, parts: big.phoenix },
  golem: { title: '磐公', size: 1.55, swing: 0.7, parts: big.golem },
  treant: { title: '槐阿公', size: 1.55, swing: 0.6, parts: big.treant },
  dragon: { title: '沧溟君', size: 1.55, swing: 0.6, parts: big.dragon },
  demon: { title: '魇主', size: 1.6, swing: 1, parts: big.demon },
}

/** A hero's pose as a beast takes it: from its own stance, by its share. With a weapon it stands as heroes do. */
export function ownPose(pose: PoseInfo, swing: number, armed: boolean): PoseInfo {
  const turned = (part: string, turn = 0) => {
    const still = standing[part]?.turn ?? 0
    return (armed ? still : 0) + (turn - still) * (part === 'root' ? 1 : swing)
  }
  return Object.fromEntries(Object.entries(pose).map(([part, move]) => [part, { ...move, turn: turned(part, move?.turn) }]))
}
export function beast(name: string, pose: PoseInfo = standing): string {
  const { size, swing, parts } = beasts[name],
    all = parts()
  return at(
    0,
    0,
    assemble(
      all,
      ownPose(
        pose,
        swing,
        all.some(p => p.name === 'weapon'),
      ),
    ),
    size,
  )
}
