export * from './RaceTower1UI'
export * from './RaceTowerUI'
