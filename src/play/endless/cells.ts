/** The classes that layouts name by their paths. */
export { EndlessBuffCell as 'play/endless/EndlessBuffCell' } from './EndlessBuffCell'
export { EndlessBuffHeroCell as 'play/endless/EndlessBuffHeroCell' } from './EndlessBuffHeroCell'
export { GuestCell as 'play/endless/EndlessPositionCell' } from '../trial/GuestCell'
