export * from './TotemFBDetailUI'
export * from './TotemFBRankUI'
export * from './TotemFBRuleUI'
export * from './TotemFBUI'
