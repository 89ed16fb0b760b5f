import { randomBytes } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import type { Profile, VipData } from '../../src/protocol'
import { clock, dateOf, now, tellHistory } from './clock'

export const newId = () => randomBytes(12).toString('hex')

export interface Account {
  id: string
  platformCode: string
  name: string
  /** Neither passwords nor tokens are kept, only what proves them. */
  salt: string
  password: string
  token: string
}

/** Whoever features keep something of, by their names. */
interface Keeper {
  kept: Record<string, unknown>
}

/** An account's role on one game server. */
export interface Role extends Keeper {
  _idHex: string
  srvCode: string
  /** The account's id. */
  account: string
  createTime: number
  lastActiveTime: number
  loginDays: number
  profile: Profile
  level: number
  exp: number
  vip: Omit<VipData, 'daily'>
  paid: number
  noteBook: Record<string, number>
}

/** A game server, with what belongs to all who play there. */
interface World extends Keeper {
  srvCode: string
}
/** By their codes: those of the store that was made last. */
let worlds: Record<string, World> = {}

/** How a feature reaches what it keeps of a role, or of a guild. `start` gives what a new one has, and what an old one lacks. */
export function keep<T extends object, K extends Keeper = Keeper>(feature: string, start: (keeper: K) => T) {
  const complete = new WeakSet<K>()
  return (keeper: K): T => {
    if (!complete.has(keeper)) keeper.kept[feature] = { ...start(keeper), ...(keeper.kept[feature] as T) }
    complete.add(keeper)
    return keeper.kept[feature] as T
  }
}

const dayOf = (ms: number) => dateOf(ms).toISOString().slice(0, 10)
/** The same for what begins anew every day. A fight that goes on over midnight finds its own day by the moment of its beginning. */
export function keepDaily<T extends object>(feature: string, start: () => T) {
  const keptOf = keep(feature, () => ({ day: '', ...start() })),
    before = new WeakMap<Keeper, T & { day: string }>()
  return (keeper: Keeper, moment?: number): T => {
    const kept = keptOf(keeper),
      day = dayOf(now())
    if (kept.day !== day) {
      before.set(keeper, { ...kept })
      Object.assign(kept, start(), { day })
    }
    if (!moment || dayOf(moment) === day) return kept
    const last = before.get(keeper)
    // of the days before nobody knows any more
    return last?.day === dayOf(moment) ? last : { ...start(), day: dayOf(moment) }
  }
}

/** The same for what belongs to a game server, found by its code. */
export function keepWorld<T extends object>(feature: string, start: (srvCode: string) => T) {
  const keptOf = keep(feature, ({ srvCode }: World) => start(srvCode))
  return (srvCode: string): T => keptOf((worlds[srvCode] ??= { srvCode, kept: {} }))
}

/** Ms until what could not be written is tried again. */
const AGAIN = 5000

/** Everything that outlives the sandbox, in one file. */
export class Store {
  /** When the game servers opened. */
  openTime = Date.now()
  /** When they were last joined with others, 0 for never. */
  mergeTime = 0
  accounts: Account[] = []
  roles: Role[] = []
  private worlds: typeof worlds = {}
  private timer?: NodeJS.Timeout
  private saved = ''

  constructor(private readonly file: string) {
    try {
      const { ahead = 0, ...kept } = JSON.parse(readFileSync(file, 'utf8'))
      Object.assign(this, kept)
      clock.ahead = ahead
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw new Error(`${file} holds no players: ${error}`)
    }
    worlds = this.worlds
    tellHistory(this)
  }

  /** Saves soon, once for all changes of the moment. */
  save(wait = 50) {
    this.timer ??= setTimeout(() => this.tryFlush(), wait)
  }

  /** A full disk ends nobody's game. */
  private tryFlush() {
    try {
      this.flush()
    } catch (error) {
      console.error(`players are not saved: ${error}`)
      this.save(AGAIN)
    }
  }

  /** Saves what is still waiting to be saved. The old file stays whole until the new one is. */
  flush() {
    if (!this.timer) return
    clearTimeout(this.timer)
    this.timer = undefined
    const { openTime, mergeTime, accounts, roles, worlds } = this
    const text = JSON.stringify({ openTime, mergeTime, ahead: clock.ahead, accounts, roles, worlds })
    if (text === this.saved) return
    mkdirSync(dirname(this.file), { recursive: true })
    writeFileSync(this.file + '.new', text, { mode: 0o600 })
    renameSync(this.file + '.new', this.file)
    this.saved = text
  }
}
