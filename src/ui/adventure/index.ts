export * from './AdventureUI'
export * from './AdvHangUpUI'
export * from './AdvProfitUI'
export * from './AdvQuickUI'
