/** The classes that layouts name by their paths. */
export { SkillPreviewCell as 'play/skill/SkillPreviewCell' } from './SkillPreviewCell'
export { SkillCell as 'play/skill/SkillCell' } from './SkillCell'
export { SkillCell as 'play/skill/SkillCell1' } from './SkillCell'
export { SkillCell2 as 'play/skill/SkillCell2' } from './SkillCell2'
export { SkillCell2 as 'play/skill/SkillCell3' } from './SkillCell2'
export { SkillLabelCell as 'play/skill/SkillLabelCell' } from './SkillLabelCell'
