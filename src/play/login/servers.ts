import type { GameSrvEntry, MasterEntry } from '../../protocol'

export const SrvStatus = { HIDDEN: 0, OPEN: 2 }

/** A game server with the account's roles on it, the highest level first; without roles it has no list. */
export interface ServerEntry extends GameSrvEntry {
  roleList?: MasterEntry[]
}

export interface ServerFolder {
  name: string
  srvList: ServerEntry[]
}

/** The place of the folder with the player's own roles. */
export const PLAYED = 1

/** The mark of a server: open, crowded or under maintenance. */
export function signOf({ status, recommend }: ServerEntry): string {
  return `img/preUI/sign_${status !== SrvStatus.OPEN ? 'gray' : recommend ? 'green' : 'red'}.png`
}

/** Gives the servers their roles and sorts them: the recommended ones, those with roles, then the folders that they name themselves. */
export function sortServers(servers: ServerEntry[], roles: MasterEntry[], showHidden: boolean): ServerFolder[] {
  const byLevel = roles.toSorted((a, b) => b.masterLevel - a.masterLevel)
  const recommended: ServerFolder = { name: '推荐', srvList: [] },
    played: ServerFolder = { name: '角色', srvList: [] }
  const folders = [recommended, played]
  for (const server of servers) {
    if (server.status === SrvStatus.HIDDEN && !showHidden) continue
    const roleList = byLevel.filter(role => role.srvCode === server.code)
    if (roleList.length) server.roleList = roleList
    if (server.recommend) recommended.srvList.push(server)
    if (server.roleList) played.srvList.push(server)
    const folder = folders.find(({ name }) => name === server.folder) ?? { name: server.folder, srvList: [] }
    if (!folders.includes(folder)) folders.push(folder)
    folder.srvList.push(server)
  }
  played.srvList.sort((a, b) => b.roleList![0].masterLevel - a.roleList![0].masterLevel)
  return folders
}

/** Where the player was last, with the role; for a new player the first recommended server. */
export function likelyServer(servers: ServerEntry[], roles: MasterEntry[]): [server: ServerEntry, masterIdHex?: string] {
  const [last] = roles.toSorted((a, b) => b.lastActiveTime - a.lastActiveTime || b.masterLevel - a.masterLevel)
  const server = servers.find(({ code, recommend }) => (last ? code === last.srvCode : recommend))
  return server ? [server, last?.masterIdHex] : [servers[0]]
}
