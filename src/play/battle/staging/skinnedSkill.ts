import type { Row } from '../../../protocol/tables'
import { BattlePlay } from '../script/BattlePlay'

/** Where to read something about a skill: in the row of the skin (0 for none) if that says anything of it, else in the skill's own. */
export function skinnedSkill(skill: Row<'SKILL'>, skin: number, field: 'castSound' | 'settleSound' | 'castEffect' | 'flyEffect') {
  const skinned = skin ? BattlePlay.getSkinSkillTpl(skin, skill.id) : undefined
  return skinned?.[field].length ? skinned : skill
}
