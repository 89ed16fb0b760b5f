export * from './GuildJoinUI'
export * from './GuildUI'
export * from './leading'
export * from './members'
