import { int, table, text } from './table'

export const artifact = {
  /** `task`: what opens it. */
  ARTIFACT_BASE: table('神器基础', { id: int('id'), name: text('name'), model: text('model'), task: text('task') }),
  ARTIFACT_SKILL: table('神器技能'),
  ARTIFACT_LEVEL: table('神器等级'),
  ARTIFACT_REFINE: table('神器精炼'),
  ARTIFACT_SEAL: table('神器圣印'),
}
