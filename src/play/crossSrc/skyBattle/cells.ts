/** The classes that layouts name by their paths. */
export { SkyBattleRecordCell as 'play/crossSrc/skyBattle/SkyBattleRecordCell' } from './SkyBattleRecordCell'
