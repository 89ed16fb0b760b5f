export * from './BattleTestUI'
export * from './BattleUI'
export * from './LearnFromUI'
