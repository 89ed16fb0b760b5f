/** The classes that layouts name by their paths. */
export { BattleStatisCell as 'play/battle/BattleStatisCell' } from './BattleStatisCell'
