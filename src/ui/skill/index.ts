export * from './SkillPreviewUI'
export * from './SkillTipsUI'
