/** The classes that layouts name by their paths. */
export { ChampionRankCell as 'play/champion/ChampionRankCell' } from './ChampionRankCell'
export { ChampionTeam as 'play/champion/championships/ChampionTeam' } from './championships/ChampionTeam'
export { ChampionVS as 'play/champion/championships/ChampionVS' } from './championships/ChampionVS'
export { ChampionGuessCell as 'play/champion/championships/ChampionGuessCell' } from './championships/ChampionGuessCell'
export { ChampionRecordCell as 'play/champion/championships/ChampionRecordCell' } from './championships/ChampionRecordCell'
