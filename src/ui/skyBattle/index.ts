export * from './SkyBattle2UI'
export * from './SkyBattle3UI'
export * from './SkyBattle5UI'
export * from './SkyBattle6UI'
