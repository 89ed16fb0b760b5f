/** The classes that layouts name by their paths. */
export { GuildExtCell as 'play/guild/GuildExtCell' } from './GuildExtCell'
export { GuildRankCell as 'play/guild/GuildRankCell' } from './GuildRankCell'
export { GuildJoinCell as 'play/guild/GuildJoinCell' } from './GuildJoinCell'
export { GuildManifesto1Cell as 'play/guild/GuildManifesto1Cell' } from './GuildManifesto1Cell'
export { GuildSetUpCell as 'play/guild/GuildSetUpCell' } from './GuildSetUpCell'
export { GuildApplyCell as 'play/guild/GuildApplyCell' } from './GuildApplyCell'
export { GuildMemberCell as 'play/guild/GuildMemberCell' } from './GuildMemberCell'
export { GuildSkillCell as 'play/guild/skill/GuildSkillCell' } from './skill/GuildSkillCell'
