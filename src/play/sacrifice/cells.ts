export { HeroMaterialCell as 'play/sacrifice/SacrificeHeroCell' } from '../hero/HeroMaterialCell'
export { SacrificeFragCell as 'play/sacrifice/SacrificeFragCell' } from './SacrificeFragCell'
export { SacrificeMergeHeroCell as 'play/sacrifice/SacrificeMergeHeroCell' } from './SacrificeMergeHeroCell'
