import type { ArtifactRecord } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { artifact as tables } from '../../templates/artifact'
import { rowOf } from '../../templates/rows'
import { keep, type Role } from '../Store'

/** An artifact that nobody has done anything to. */
export const untouched = { level: 1, levelWishValue: 0, skillLevel: 1, refineLevel: 0, sealNum: 0 }

/** The artifacts of a role, and the props that were used on each. */
export const artifactsOf = keep('artifact', () => ({
  list: tables.ARTIFACT_BASE.map(({ id }): ArtifactRecord => ({ tid: id, enabled: false, ...untouched })),
  used: {} as Record<number, Record<number, number>>,
}))

/** The row of an artifact at a level of the table. */
export const stepOf = <T extends 'ARTIFACT_LEVEL' | 'ARTIFACT_SKILL' | 'ARTIFACT_REFINE'>(table: T, tid: number, level: number) =>
  rowOf(table, tid * 100 + level)!

/** What a line-up's artifact adds to each of its heroes: by its level, by its skill levels and by its seals. */
export function artifactAttrs(role: Role, tid = 0): string {
  const own = artifactsOf(role).list.find(record => record.tid === tid && record.enabled)
  if (!own) return ''
  const { level, skillLevel, sealNum } = own,
    skills = tables.ARTIFACT_SKILL.filter(row => row.tid === tid && row.level <= skillLevel),
    seals = Array.from({ length: sealNum }, () => rowOf('GLOBAL', GlobalId.ARTIFACT_SEAL_ATTR)!.value)
  return [stepOf('ARTIFACT_LEVEL', tid, level).attrTotal, ...skills.map(({ attr }) => attr), ...seals].filter(Boolean).join('#')
}
