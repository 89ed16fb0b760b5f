/** The classes that layouts name by their paths. */
export { GuildRankCell as 'play/guild/GuildRankCell' } from './GuildRankCell'
