import { int, mapTable, table, text } from './table'

/** What an artifact's next step costs in props and in copper. */
const step = { tid: int('tid'), level: int('level'), isTop: int('isTop'), costPropNum: int('costPropNum'), costM0: int('costM0') }

/** Levels, skills and refinement stand by artifact, then by their own level. */
export const artifact = {
  /** `task`: what opens it. */
  ARTIFACT_BASE: table('神器基础', { id: int('id'), name: text('name'), model: text('model'), task: text('task') }),
  /** `totalWish`: the wish value at which the level is complete, counted from the first one. */
  ARTIFACT_LEVEL: mapTable(
    '神器等级',
    { id: int('id'), ...step, totalWish: int('totalWish'), attrTotal: text('attrTotal') },
    'tid',
    'level',
  ),
  /** `artifactLevel`: what the artifact needs for the next skill level. */
  ARTIFACT_SKILL: mapTable(
    '神器技能',
    {
      id: int('id'),
      ...step,
      skillId: int('skillId'),
      desc: text('desc'),
      hurt: int('hurt'),
      attr: text('attr'),
      artifactLevel: int('artifactLevel'),
    },
    'tid',
    'level',
  ),
  ARTIFACT_REFINE: mapTable('神器精炼', { id: int('id'), ...step, hurt: int('hurt') }, 'tid', 'level'),
  /** How many seals an artifact of a level takes. */
  ARTIFACT_SEAL: table('神器圣印', { level: int('level'), propNumLimit: int('propNumLimit') }),
}
