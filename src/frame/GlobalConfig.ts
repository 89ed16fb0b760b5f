import { faults } from '../engine/fault'
import { answer, type Callback } from '../engine/Handler'
import { device } from '../engine/device'
import { Logger } from './Logger'
import { NativeBridge } from './NativeBridge'
import { NetClient } from './NetClient'

/** What the boot page sets as `zorvConfig`. */
export interface PageConfig {
  /** Of the resources. */
  version: number
  /** At the publisher's platform. */
  gameId: string | number
  /** A `PlatformCode`. */
  platform: string
  /** Where the addresses of all resources begin. */
  basePath: string
  debug: boolean
  /** 1 by account, 2 through the platform. */
  loginType: number
  clientVersion: string
  /** A template file to load in place of the usual one. */
  templatesName?: string
  /** Addresses: the directory of the login servers, the login notice, the metadata of the client, and where error reports go. */
  loginSrv: string
  noticeUrl: string
  metaDataServer?: string
  reportUrl?: string
  /** Over what players share. */
  shareTitle: string
}

const defaults: PageConfig = {
  version: 0,
  gameId: '',
  platform: 'develop',
  basePath: '',
  debug: false,
  loginType: 1,
  clientVersion: '',
  loginSrv: '',
  noticeUrl: '',
  shareTitle: '',
}
/** Reports already sent: a fault that comes with every frame is sent once. */
const sent = new Set<string>()

/** The page's settings, what is known of the present run, and the ways to report an error and to start again. */
export const GlobalConfig = {
  ...defaults,
  ...(globalThis as { zorvConfig?: Partial<PageConfig> }).zorvConfig,
  isNative: !!NativeBridge.shell,
  isNativeIOS: !!NativeBridge.shell?.ios,
  /** The chosen game server. */
  zoneCode: '',
  zoneName: '',
  /** What the game server said: whether it takes the player, and whether there is a role. */
  serverConnected: false,
  masterCreated: false,
  /** How the login went, for those who look into a failed one. */
  loginLogArr: [] as string[],
  clickCount: 0,

  /** Writes a report to the log and sends it where the page says. */
  reportError(kind: string, text: string) {
    Logger.error(kind, text)
    const report = JSON.stringify({ kind, text, clientVersion: GlobalConfig.clientVersion })
    if (!GlobalConfig.reportUrl || sent.has(report)) return
    sent.add(report)
    fetch(GlobalConfig.reportUrl, { method: 'POST', body: report }).catch(() => {})
  },

  /** Starts the client again from the beginning. Without a network that waits: the browser would show a page of its own, which in a shell has no way back. */
  reload() {
    const begin = () => globalThis.location?.reload()
    if (device.isOffline) addEventListener('online', begin, { once: true })
    else begin()
  },

  /** Asks the metadata server for the least version it accepts. Without an answer the client counts as up to date. */
  checkClientVersionOutOfDate(handler: Callback<[boolean]>) {
    const { metaDataServer, clientVersion } = GlobalConfig
    if (!metaDataServer) return answer(handler, false)
    NetClient.httpRequest<{ leastVersion: string }>(`${metaDataServer}clientVersion.json`, null, reply =>
      answer(handler, !!reply?.leastVersion && clientVersion.localeCompare(reply.leastVersion, 'en', { numeric: true }) < 0),
    )
  },

  loginCheckLog(text: string) {
    GlobalConfig.loginLogArr.push(text)
  },
}

faults.report = GlobalConfig.reportError
device.native = GlobalConfig.isNative
