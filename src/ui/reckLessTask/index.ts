export * from './Manhuang1UI'
export * from './Manhuang2UI'
export * from './ManhuangUI'
export * from './ReckLessVIdeoUI'
