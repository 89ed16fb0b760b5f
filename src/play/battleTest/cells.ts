/** The classes that layouts name by their paths. */
export { BattleTestCell as 'play/battleTest/BattleTestCell' } from './BattleTestCell'
