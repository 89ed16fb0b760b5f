export { HeroMGGrid as 'play/mingGe/HeroMGGrid' } from './HeroMGGrid'
