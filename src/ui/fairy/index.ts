export * from './FairyCostumeUI'
export * from './FairyDetailUI'
export * from './FairyFragTipUI'
export * from './HeroFairyOnUI'
