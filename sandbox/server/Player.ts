import type { WebSocket } from 'ws'
import { type Bodies, type GMCommand, MasterMsg, type MsgId, type Sent } from '../../src/protocol'
import { packMsg } from '../../src/protocol/wire'
import type { Kind } from '../templates/kinds'
import { now } from './clock'
import { features } from './features'
import { lackOf } from './functions'
import { arrive } from './presence'
import type { Brought } from './requests'
import type { Account, Role, Store } from './Store'

/** What features of a player concern one another with, and what there is to say of it. */
export interface Changes {
  level: undefined
  heroes: undefined
  /** The player has gained or lost his guild. */
  guild: undefined
  /** He says that he lives elsewhere. */
  moved: undefined
  /** Experience of the player, to be counted. */
  exp: number
  /** The client has told that it is there: what others do by themselves, they do now. */
  beat: undefined
  /** A request was answered, a heartbeat too; what features show is still to be told. */
  answered: undefined
  /** Something that tasks count has happened so many times. */
  counted: { kind: Kind; num: number }
  /** The copper that a prayer has cost, or that a pill has saved. */
  prayed: number
  /** So many pieces of equipment were made at the forge. */
  forged: number
  /** A rune was rolled anew. */
  reforged: undefined
  recruited: { heroes: number[] }
  /** A floor, level or mission, by the function of its mode. */
  cleared: { funcId: number; floor: number }
  swept: { funcId: number; floor: number }
}
type Change = keyof Changes

/** Something that is sold for real money. */
export interface Sale {
  name: string
  /** In yuan. */
  rmb: number
  /** What the player gets, as an item string. */
  rwd: string
  /** For features that count their purchases. */
  paid?(player: Player): void
}

/** Something that testers may do. */
export interface Command extends Pick<GMCommand, 'name' | 'desc'> {
  /** Captions of what it asks for. */
  params?: string[]
  run(player: Player, params: string[]): unknown
}

/** What a feature does on the server. */
export interface Feature {
  /** The function it belongs to: while that is closed to a player, it refuses his requests and sells him nothing. */
  funcId?: number
  /** Sends what the client must know of it from the start. */
  enter?(player: Player): void
  /** His connection has closed. */
  leave?(player: Player): void
  /** Its answers to requests, by their id. */
  answers?: { [I in MsgId]?: (player: Player, body: Brought<I>) => void }
  /**
   * What the client knows of it, by message: sent at the start, and behind an answer when it has changed. What several features show is one
   * body. It names moments: ms that are left would have changed each time.
   */
  shows?: { [I in MsgId]?: (player: Player) => Partial<Bodies[I]> }
  /** What it sells under a payment id, if it does, or why not now. */
  sells?(payItemId: number, player: Player): Sale | string | undefined
  /** What follows for it when something has changed, whoever changed it. */
  after?: { [C in Change]?: (player: Player, data: Changes[C]) => void }
  /** What testers can't bring about by playing: commands by their ids, in groups of the testers' menu. */
  commands?: Record<string, Record<string, Command>>
}

type Show = (player: Player) => object
/** What features show, by message. */
const shown = new Map<MsgId, Show[]>()
for (const { shows = {} } of features)
  for (const [id, show] of Object.entries(shows) as [MsgId, Show][]) shown.set(id, [...(shown.get(id) ?? []), show])

/** Somebody who is connected to a game server. */
export class Player {
  /** Missing until the player creates it. */
  role!: Role
  /** When he has last asked for anything: without a network a phone leaves its connection standing. */
  heardAt = now()
  /** What was last sent of that which features show, by message. */
  private readonly told = new Map<MsgId, Uint8Array>()

  constructor(
    private readonly socket: WebSocket,
    readonly store: Store,
    readonly account: Account,
    readonly srvCode: string,
  ) {}

  /** Whether the connection still stands. */
  get isThere(): boolean {
    return !(this.socket.readyState > this.socket.OPEN)
  }

  send<I extends MsgId>(id: I, ...[body]: Sent<I>) {
    this.socket.send(packMsg(id, body))
  }

  /** Sends what features show and the client doesn't know yet. */
  tellNews() {
    for (const id of shown.keys()) this.show(id, this.told.get(id))
  }

  /** Answers a request for what features show, also when nothing has changed. */
  tell(id: MsgId) {
    this.show(id)
  }

  private show(id: MsgId, known?: Uint8Array) {
    const frame = packMsg(id, Object.assign({}, ...shown.get(id)!.map(show => show(this))))
    if (known && !Buffer.compare(frame, known)) return
    this.told.set(id, frame)
    this.socket.send(frame)
  }

  /** Tells all features of a change. */
  changed<C extends Change>(what: C, ...[data]: undefined extends Changes[C] ? [] : [Changes[C]]) {
    for (const feature of features) feature.after?.[what]?.(this, data as Changes[C])
  }

  /** What a payment id stands for now, or why it can't be had; nobody may sell it. */
  findSale(payItemId: number): Sale | string | undefined {
    for (const { funcId, sells } of features) {
      const sale = sells?.(payItemId, this)
      if (sale) return lackOf(this, funcId) || sale
    }
    return undefined
  }

  /** What testers may do, each with its group and its id. */
  get commands() {
    return features.flatMap(({ commands = {} }) =>
      Object.entries(commands).flatMap(([group, list]) => Object.entries(list).map(([id, command]) => ({ group, id, command }))),
    )
  }

  /** Sends all the player's data. */
  enter() {
    if (this.role) {
      arrive(this)
      for (const feature of features) feature.enter?.(this)
      this.told.clear()
      this.tellNews()
    }
    this.send(MasterMsg.INIT_COMPLETE_REC)
  }

  leave() {
    if (this.role) for (const feature of features) feature.leave?.(this)
  }
}
