export * from './ExpeditionChooseUI'
export * from './ExpeditionDetailUI'
export * from './ExpeditionPositionUI'
export * from './ExpeditionUI'
