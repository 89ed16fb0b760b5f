export * from './ChampionShipsUI'
export * from './ChampionUI'
export * from './popups'
