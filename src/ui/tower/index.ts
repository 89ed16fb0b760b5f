export * from './TowerDetailUI'
export * from './TowerRankUI'
export * from './TowerTGRwdUI'
