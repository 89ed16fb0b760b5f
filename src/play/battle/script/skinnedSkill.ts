import type { Row } from '../../../protocol/tables'
import { BattlePlay } from './BattlePlay'

type Replaceable = 'castSound' | 'settleSound' | 'startSound' | 'flyEffect' | 'castEffect' | 'startEffect' | 'beatenEffect'

/** Where to read something about a skill: in the row of the skin (0 for none) if that says anything of it, else in the skill's own. */
export function skinnedSkill(skill: Row<'SKILL'>, skin: number, field: Replaceable) {
  const skinned = skin ? BattlePlay.getSkinSkillTpl(skin, skill.id) : undefined
  return skinned?.[field].length ? skinned : skill
}
