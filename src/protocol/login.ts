/** What the client asks over HTTP before it connects to a game server. */

/** The login server's reply: `errorcode` 0 and the data, or another code and a text for the player. */
export interface LoginReply<T> {
  errorcode: number
  errormsg?: string
  data?: T
}

/** Where the login servers are, and under which paths they answer. */
export interface Directory {
  serverList: { enabled: boolean; scheme: string; host: string; port: number | string }[]
  path: { login: string; gsList: string; connectTarget: string }
}

export interface LoginData {
  token: string
  account: { platformCode: string; channelCode?: string }
  masterList: MasterEntry[]
}

/** A role of the account, on one of the game servers. */
export interface MasterEntry {
  srvCode: string
  masterIdHex: string
  masterName: string
  masterLevel: number
  lastActiveTime: number
}

export interface GameSrvEntry {
  code: string
  index: number
  name: string
  /** 2 open, 0 hidden, anything else under maintenance. */
  status: number
  recommend: boolean
  folder: string
}

/** The connect target: the WebSocket address of a game server. */
export interface GameServerInfo {
  url: string
}

export interface LoginNotice {
  title: string
  content: string
}
