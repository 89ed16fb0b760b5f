/*
 * Answers the client's HTTP requests on the way into the game, by a table of paths whose functions
 * return plain objects for the caller to send as JSON. A client reads the directory, logs in by
 * password or by a signed platform identity, and asks for the address of an open server. Both ways
 * of logging in end in the same step, which issues a token. The game server later passes that
 * token back to learn whose connection it is, so accounts and tokens live in the store that both
 * share.
 */
import { createHash, createHmac, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import type { Directory, GameServerInfo, GameSrvEntry, LoginData, LoginNotice, LoginReply } from '../../src/protocol'
import { type Account, newId, type Store } from './Store'

/**
 * Only status 2 lets players in: s1 and s2 can be entered, while s11 and s12 are listed but
 * refused.
 */
export const servers: GameSrvEntry[] = [
  { code: 's1', index: 1, name: '青云渡', status: 2, recommend: true, folder: '1-10区' },
  { code: 's2', index: 2, name: '桃花坞', status: 2, recommend: false, folder: '1-10区' },
  { code: 's11', index: 11, name: '听雪崖', status: 1, recommend: false, folder: '11-20区' },
  { code: 's12', index: 12, name: '未央台', status: 0, recommend: false, folder: '11-20区' },
]

const notice: LoginNotice = {
  title: '尊敬的上仙：',
  content: '欢迎来到云卷仙灵！\n\n这里是<c0392b#试玩区服>，所有角色都只保存在您自己的电脑上。\n\n祝您修行愉快！',
}

/** Signs for the publisher platform, which this server also stands in for. */
const platformSecret = randomBytes(32)
/**
 * The secret is drawn anew at each start, so a signature from before a restart no longer matches.
 */
const platformSign = (openId: string, ts: string) => createHmac('sha256', platformSecret).update(`${openId}\n${ts}`).digest('hex')

type Query = Record<string, string | undefined>
type Answer = (query: Query, host: string) => object

const data = <T>(data: T): LoginReply<T> => ({ errorcode: 0, data })
const refuse = (errormsg: string): LoginReply<never> => ({ errorcode: 1, errormsg })
const hash = (text: string) => createHash('sha256').update(text).digest('hex')

/** The directory of login servers, the one login server in it, and the notice. */
export class LoginServer {
  /** By path. All are plain GET requests. */
  readonly answers: Record<string, Answer> = {
    '/directory': (_, host) => this.directory(new URL(`http://${host}`)),
    '/notice': () => data(notice),
    '/account/exist': ({ username }) => data(!!this.find('develop', username)),
    '/account/register': query => this.register(query),
    '/login': query => (query.openId ? this.platformLogin(query) : this.login(query)),
    '/servers': () => data(servers),
    '/target': ({ srvCode }, host) => this.target(srvCode, host),
    /** The publisher platform's word for a player: what its page object hands to the client at login. */
    '/platform': ({ openid = '' }) => {
      // The same string must be signed and sent, because the login recomputes the signature from
      // what the client brings back.
      const ts = String(Date.now())
      return data({ openid, ts, sign: platformSign(openid, ts), channelid: 'sandbox', isanti: 0 })
    },
  }

  constructor(private readonly store: Store) {}

  /** The account that a token was given to last. */
  whose(token: string): Account | undefined {
    // The store holds only the digest of a token, so the one presented is hashed before comparing.
    return this.store.accounts.find(account => account.token === hash(token))
  }

  /**
   * Checked both when the client asks for an address and when its connection is admitted; a
   * missing code matches no server.
   */
  isOpen(srvCode?: string): boolean {
    return servers.some(({ code, status }) => code === srvCode && status === 2)
  }

  private directory({ hostname, port }: URL): LoginReply<Directory> {
    // URL leaves the port empty when it is the default for http: "localhost:8000" gives "8000",
    // plain "localhost" gives 80.
    return data({
      serverList: [{ enabled: true, scheme: 'http', host: hostname, port: port || 80 }],
      path: { login: 'login', gsList: 'servers', connectTarget: 'target' },
    })
  }

  /**
   * Names are unique only within a platform code, so both must match.
   */
  private find(platformCode: string, name?: string): Account | undefined {
    return this.store.accounts.find(account => account.platformCode === platformCode && account.name === name)
  }

  /**
   * Registering issues no token; the client still has to log in.
   */
  private register({ username, password }: Query): LoginReply<unknown> {
    if (!username || !password) return refuse('账号和密码不能为空')
    if (this.find('develop', username)) return refuse('账号已存在')
    this.create('develop', username, password)
    return data(true)
  }

  private login({ username, password = '' }: Query): LoginReply<LoginData> {
    const account = this.find('develop', username)
    // timingSafeEqual throws on unequal lengths, so the 32 bytes derived here must agree with the
    // length used when the account was created.
    if (!account || !timingSafeEqual(scryptSync(password, account.salt, 32), Buffer.from(account.password, 'hex')))
      return refuse('账号或密码错误')
    return this.enter(account)
  }

  private platformLogin({ openId = '', sign, timestamp = '' }: Query): LoginReply<LoginData> {
    if (sign !== platformSign(openId, timestamp)) return refuse('平台登录验证失败')
    // The first valid platform login creates the account. Its random password is never asked for,
    // since password login looks only among 'develop' accounts.
    return this.enter(this.find('morlan', openId) ?? this.create('morlan', openId, newId()))
  }

  private create(platformCode: string, name: string, password: string): Account {
    const salt = randomBytes(16).toString('hex')
    // scrypt takes the salt as hex text, not as decoded bytes; login must pass it in the same
    // form.
    const account = { id: newId(), platformCode, name, salt, password: scryptSync(password, salt, 32).toString('hex'), token: '' }
    this.store.accounts.push(account)
    this.store.save()
    return account
  }

  /** Gives the account a new token; the one before is worth nothing from now on. */
  private enter(account: Account): LoginReply<LoginData> {
    const token = randomBytes(32).toString('hex')
    account.token = hash(token)
    this.store.save()
    // Roles from all servers are listed, each with its srvCode, as no server has been chosen yet.
    const masterList = this.store.roles
      .filter(role => role.account === account.id)
      .map(({ srvCode, _idHex, profile, level, lastActiveTime }) => {
        return { srvCode, masterIdHex: _idHex, masterName: profile.name, masterLevel: level, lastActiveTime }
      })
    return data({ token, account: { platformCode: account.platformCode }, masterList })
  }

  private target(srvCode: string | undefined, host: string): LoginReply<GameServerInfo> {
    // The address reuses the host the client asked for, since HTTP and game connections share one
    // port.
    return this.isOpen(srvCode) ? data({ url: `ws://${host}/game` }) : refuse('服务器维护中')
  }
}
