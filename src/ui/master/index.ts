export * from './AddCPUI'
export * from './LevelUpUI'
