export * from './HeroRuneOnUI'
export * from './RuneDetailUI'
export * from './RuneTipUI'
