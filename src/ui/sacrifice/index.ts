export * from './SacrificeFragUI'
export * from './SacrificeHeroUI'
export * from './SacrificeUI'
