import { randomBytes } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import type { Profile, VipData } from '../../src/protocol'
import { now } from './clock'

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

/** An account's role on one game server. */
export interface Role {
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
  /** What the features keep, by their names. */
  kept: Record<string, unknown>
}

/** How a feature reaches what it keeps of a role. `start` gives what a new role has, and what an old one lacks. */
export function keep<T extends object>(feature: string, start: () => T) {
  const complete = new WeakSet<Role>()
  return (role: Role): T => {
    if (!complete.has(role)) role.kept[feature] = { ...start(), ...(role.kept[feature] as T) }
    complete.add(role)
    return role.kept[feature] as T
  }
}

/** The same for what begins anew every day. */
export function keepDaily<T extends object>(feature: string, start: () => T) {
  const keptOf = keep(feature, () => ({ day: '', ...start() }))
  return (role: Role): T => {
    const kept = keptOf(role),
      day = new Date(now()).toDateString()
    return kept.day === day ? kept : Object.assign(kept, start(), { day })
  }
}

/** Everything that outlives the sandbox, in one file. */
export class Store {
  /** When the game servers opened. */
  openTime = Date.now()
  accounts: Account[] = []
  roles: Role[] = []
  private timer?: NodeJS.Timeout
  private saved = ''

  constructor(private readonly file: string) {
    try {
      Object.assign(this, JSON.parse(readFileSync(file, 'utf8')))
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw new Error(`${file} holds no players: ${error}`)
    }
  }

  /** Saves soon, once for all changes of the moment. */
  save() {
    this.timer ??= setTimeout(() => this.flush(), 50)
  }

  /** Saves what is still waiting to be saved. The old file stays whole until the new one is. */
  flush() {
    if (!this.timer) return
    clearTimeout(this.timer)
    this.timer = undefined
    const { openTime, accounts, roles } = this
    const text = JSON.stringify({ openTime, accounts, roles })
    if (text === this.saved) return
    mkdirSync(dirname(this.file), { recursive: true })
    writeFileSync(this.file + '.new', text, { mode: 0o600 })
    renameSync(this.file + '.new', this.file)
    this.saved = text
  }
}
