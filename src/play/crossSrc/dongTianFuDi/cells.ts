/** The classes that layouts name by their paths. */
export { DongTianFuDiHeroCell as 'play/crossSrc/dongTianFuDi/view/DongTianFuDiHeroCell' } from './view/DongTianFuDiHeroCell'
export { DongTianFuDiMainCell as 'play/crossSrc/dongTianFuDi/view/DongTianFuDiMainCell' } from './view/DongTianFuDiMainCell'
export { DongTianFuDiRwdCell as 'play/crossSrc/dongTianFuDi/view/DongTianFuDiRwdCell' } from './view/DongTianFuDiRwdCell'
