/** The classes that layouts name by their paths. */
export { SkyBattleCell as 'play/crossSrc/skyBattle/SkyBattleCell' } from './SkyBattleCell'
export { SkyBattleRecordCell as 'play/crossSrc/skyBattle/SkyBattleRecordCell' } from './SkyBattleRecordCell'
