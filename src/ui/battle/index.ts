export * from './BattleTestUI'
export * from './BattleUI'
