export * from './boards'
export * from './RankUI'
