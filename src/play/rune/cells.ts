/** The classes that layouts name by their paths. */
export { RuneLevelCell as 'play/rune/RuneLevelCell' } from './RuneLevelCell'
export { RuneTupoSelectCell as 'play/rune/RuneTupoSelectCell' } from './RuneTupoSelectCell'
