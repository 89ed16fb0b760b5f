export { ComStrongerCell as 'play/ComStronger/ComStrongerCell' } from './ComStrongerCell'
export { ComStrongerHeroCell as 'play/ComStronger/ComStrongerHeroCell' } from './ComStrongerHeroCell'
