/** The classes that layouts name by their paths. */
export { LevelUpCell as 'play/master/LevelUpCell' } from './LevelUpCell'
