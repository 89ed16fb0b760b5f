/** The classes that layouts name by their paths. */
export { TreasureBoxCell as 'play/treasure/TreasureBoxCell' } from './TreasureBoxCell'
export { TreasureChanceCell as 'play/treasure/TreasureChanceCell' } from './TreasureChanceCell'
export { TreasureLogCell as 'play/treasure/TreasureLogCell' } from './TreasureLogCell'
export { TreasurePropCell as 'play/treasure/TreasurePropCell' } from './TreasurePropCell'
