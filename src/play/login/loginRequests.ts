import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { NativeBridge } from '../../frame/NativeBridge'
import { Waits } from '../../frame/net/Waits'
import { NetClient } from '../../frame/NetClient'
import type { PlatformLogin } from '../../frame/Palisor'
import { PlatformCode } from '../../frame/def/PlatformCode'
import type { Directory, GameServerInfo, GameSrvEntry, LoginData, LoginNotice, LoginReply } from '../../protocol'

/** What comes back; nothing when the request failed on its way. */
export type Reply<T> = LoginReply<T> | null
type Done<T> = (reply: Reply<T>) => void
type Query = Parameters<typeof NetClient.httpRequest>[3]

/** The player waits for the answer. */
function get<T>(address: string, done: Done<T>, query?: Query) {
  const wait = {},
    answered = (reply: Reply<T>) => {
      Waits.end(wait)
      done(reply)
    }
  Waits.begin(wait)
  NetClient.httpRequest(address, null, answered, query)
}
/** Asks the login server that was picked. */
const ask = <T>(path: string, done: Done<T>, query?: Query) => get<T>(`${GameData.getIns().loginServer!.url}/${path}`, done, query)
const paths = () => GameData.getIns().loginServer!.path

/** Everything that is asked before there is a connection to a game server. */
export const loginRequests = {
  /** Where the login servers are. */
  directory: (done: Done<Directory>) => get(GlobalConfig.loginSrv, done, { platformCode: GlobalConfig.platform }),

  notice: (done: Done<LoginNotice>) => NetClient.httpRequest(GlobalConfig.noticeUrl, null, done),

  /** Whether there is an account of that name. */
  exist: (username: string, done: Done<boolean>) => ask('account/exist', done, { username }),

  register: (username: string, password: string, done: Done<unknown>) =>
    ask('account/register', done, { nickname: username, username, password, platformCode: PlatformCode.DEVELOP }),

  login: (username: string, password: string, done: Done<LoginData>) =>
    ask(paths().login, done, { username, password, platformCode: PlatformCode.DEVELOP, IMEI: 'test' }),

  /** Logs in whom the platform vouches for. */
  platformLogin({ openid, sign, ts, channelid, isanti }: PlatformLogin, done: Done<LoginData>) {
    const { platform, gameId, isNative } = GlobalConfig
    const player = { openId: openid, sign, timestamp: ts, channelCode: channelid, antiAddict: isanti }
    const device = isNative ? { clientType: 1, IMEI: NativeBridge.uuid } : { clientType: 0 }
    ask(paths().login, done, { ...player, platformCode: platform, gameId, ...device })
  },

  /** The game servers that an account may see. */
  servers({ platformCode, channelCode }: LoginData['account'], done: Done<GameSrvEntry[]>) {
    const ext = NativeBridge.isIOSVerify ? 'iosVerify' : 'ios'
    ask(paths().gsList, done, {
      platformCode,
      channelCode: channelCode || undefined,
      gameId: GlobalConfig.gameId || undefined,
      ext: GlobalConfig.isNativeIOS ? ext : undefined,
    })
  },

  /** How to connect to a game server, whose code stands in the address as it is. */
  connectTarget: (srvCode: string, done: Done<GameServerInfo>) => ask(`${paths().connectTarget}?srvCode=${srvCode}`, done),
}
