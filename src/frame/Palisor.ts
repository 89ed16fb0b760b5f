/** The platform's answer; 200 is success. */
export interface Answer<T = unknown> {
  status: number
  /** What to tell the player. */
  statusText?: string
  data?: T
}
type Done<T = unknown> = (answer: Answer<T>) => void

/** Who has logged in, for the login server. */
export interface PlatformLogin {
  /** The player's id at the platform. */
  openid: string
  /** Proves the login. */
  sign: string
  ts: string | number
  channelid: string
  /** The anti-addiction state. */
  isanti: string | number
  /** Replaces the configured one. */
  gameid?: string
}

/** What friends see of the game. */
export interface ShareInfo {
  title: string
  content: string
  imgurl: string
}

/** What the platform is told of the player: a number for the occasion, texts for all else. */
export type PlatformReport = Record<string, string | number>

/** What the publisher's platform puts on the page as `Palisor`. The native shell brings the like. */
export interface Palisor {
  login(done: Done<PlatformLogin>): void
  /** Only in the native shell. */
  logout?(): void
  pay(order: unknown, done: Done): void
  isSupport(what: 'share', done: Done): void
  setShareInfo(info: ShareInfo, done: Done): void
  share(info: ShareInfo, done: Done): void
  save(report: PlatformReport): void
}
