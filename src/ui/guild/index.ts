export * from './GuildUI'
