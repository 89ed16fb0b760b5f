export { HeroMaterialCell as 'play/sacrifice/SacrificeHeroCell' } from '../hero/HeroMaterialCell'
