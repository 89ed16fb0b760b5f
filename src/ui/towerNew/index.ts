export * from './RaceTowerUI'
