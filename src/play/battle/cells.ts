/** The classes that layouts name by their paths. */
export { BattleStatisCell as 'play/battle/BattleStatisCell' } from './BattleStatisCell'
export { BattleBuffCell1 as 'play/battle/battleBuff/BattleBuffCell1' } from './battleBuff/BattleBuffCell1'
export { BattleBuffCell2 as 'play/battle/battleBuff/BattleBuffCell2' } from './battleBuff/BattleBuffCell2'
export { BattleBuffCell3 as 'play/battle/battleBuff/BattleBuffCell3' } from './battleBuff/BattleBuffCell3'
