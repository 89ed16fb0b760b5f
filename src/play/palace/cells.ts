/** The classes that layouts name by their paths. */
export { GuestCell as 'play/palace/view/PalaceHeroCell', GuestCell as 'play/palace/view/PalaceLifeCell' } from '../trial/GuestCell'
export { AttrCell as 'play/palace/view/PalaceSkillAttrCell' } from '../common/AttrCell'
export { PalaceTile as 'play/palace/PalaceTile' } from './PalaceTile'
export {
  PalaceStarHeroCell as 'play/palace/view/PalaceStarHeroCell',
  StarAttrCell as 'play/palace/view/PalaceSkillAttrCell2',
} from './star/cells'
export { PalaceAidCell as 'play/palace/view/PalaceAidCell' } from './view/PalaceAidMan'
export { PalaceShopCell as 'play/palace/view/PalaceShopCell' } from './view/PalaceShopMan'
export {
  PalaceBuffBossCell as 'play/palace/view/PalaceBuffBossCell',
  PalaceBuffCell as 'play/palace/view/PalaceBuffCell',
  PalaceBuffChooseCell as 'play/palace/view/PalaceBuffChooseCell',
} from './view/TalismanCell'
