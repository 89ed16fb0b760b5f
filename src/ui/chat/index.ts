export * from './ChatLinkUI'
export * from './ChatUI'
export * from './HeroShareUI'
