/** The classes that layouts name by their paths. */
export { GuildExtCell as 'play/guild/GuildExtCell' } from './GuildExtCell'
export { GuildRankCell as 'play/guild/GuildRankCell' } from './GuildRankCell'
