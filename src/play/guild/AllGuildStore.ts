import type { GuildInfo } from '../../protocol'

/** The guilds that the server has listed. */
export const AllGuildStore = {
  /** By the position of a member. */
  POSITIONNAMES: ['成员', '副掌门', '掌门'],
  /** By their ids: those of searches too. */
  _allGuildData: {} as Record<string, GuildInfo>,
  /** Nothing until the server has told it. */
  _guildList: undefined as GuildInfo[] | undefined,
  /** What the last search has found. */
  found: [] as GuildInfo[],

  getOneGuildData: (guildIdHex: string): GuildInfo | undefined => AllGuildStore._allGuildData[guildIdHex],

  setList(list: GuildInfo[]): void {
    AllGuildStore._guildList = list
    AllGuildStore.add(list)
  },
  setFound(list: GuildInfo[]): void {
    AllGuildStore.found = list
    AllGuildStore.add(list)
  },

  add(list: GuildInfo[]): void {
    for (const guild of list) AllGuildStore._allGuildData[guild.guildIdHex] = guild
  },
}
