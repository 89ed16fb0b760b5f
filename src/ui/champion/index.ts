export * from './ChampionShipsUI'
