import { clock } from '../engine/Clock'
import { guard } from '../engine/fault'
import type { MsgId, Sent } from '../protocol'
import type { CmdName, DataOf } from './GameCmd'
import { Logger } from './Logger'

// biome-ignore lint/suspicious/noExplicitAny: a handler knows the types of the keys it was registered for
type Fun = (data: any, key: any) => void
type Request = [id: MsgId, data: unknown]
type Table = Map<string, { caller: unknown; fun: Fun }[]>

/**
 * The client's switchboard: server messages by id, local commands by name.
 * Handlers run in the order in which they were registered, and stay for the life of the program.
 */
export class LogicModule {
  private static _ins?: LogicModule
  private msgs: Table = new Map()
  private cmds: Table = new Map()

  constructor() {
    if (LogicModule._ins) throw new Error('LogicModule是单例')
    LogicModule._ins = this
  }

  static getIns(): LogicModule {
    return LogicModule._ins ?? new LogicModule()
  }

  /** Takes requests to the server; it puts itself here. */
  static connection?: { sendMsg(id: MsgId, body?: unknown): boolean; isUnderWay(...ids: MsgId[]): boolean; readonly isBehind: boolean }

  /** Empties both tables; nothing may be registered before. */
  init() {
    this.msgs = new Map()
    this.cmds = new Map()
  }

  static regMsg(id: MsgId, caller: unknown, fun: Fun) {
    if (!add(LogicModule.getIns().msgs, id, caller, fun)) Logger.warn('重复注册msg：', id, caller, fun)
  }

  /** A message that nobody hears is named once. */
  static exeMsg(id: string, data?: unknown) {
    const { msgs } = LogicModule.getIns()
    if (!msgs.has(id)) {
      msgs.set(id, [])
      Logger.warn('nobody hears', id)
    }
    dispatch(msgs, id, data)
  }

  /** Who notes what is sent now. */
  private static note?: Request[]

  /** Answers whether it went out: while the connection is down, or the same is under way, nothing does. */
  static sendMsg<I extends MsgId>(id: I, ...[data]: Sent<I>): boolean {
    LogicModule.note?.push([id, data])
    const isSent = !!LogicModule.connection?.sendMsg(id, data)
    if (!isSent && !LogicModule.isUnderWay(id)) LogicModule.drop()
    return isSent
  }

  /**
   * For what pays, takes or decides by what the screen says: waits until the server is done with the last one, whatever that asked,
   * and after a lost connection until all data are back.
   */
  static sendAlone<I extends MsgId>(id: I, ...[data]: Sent<I>): boolean {
    if (LogicModule.connection?.isBehind) return LogicModule.drop()
    return !LogicModule.isUnderWay(id) && LogicModule.sendMsg(id, ...([data] as Sent<I>))
  }

  /** When the lost connection has last dropped what the player wanted. */
  static droppedAt = -Infinity

  private static drop(): false {
    LogicModule.droppedAt = clock.now
    return false
  }

  /** Whether the server is still dealing with one of these requests. */
  static isUnderWay(...ids: MsgId[]): boolean {
    return !!LogicModule.connection?.isUnderWay(...ids)
  }

  /** Runs something, and answers the requests that it has sent. What was dropped counts no more afterwards: whoever notes it can ask again. */
  static noteRequests(act: () => void): Request[] {
    const { note, droppedAt } = LogicModule,
      own: Request[] = []
    LogicModule.note = own
    try {
      act()
    } finally {
      Object.assign(LogicModule, { note, droppedAt })
    }
    return own
  }

  static regCmd(name: CmdName, caller: unknown, fun: Fun) {
    if (!add(LogicModule.getIns().cmds, name, caller, fun)) Logger.warn('重复注册cmd：', name, caller, fun)
  }

  static exeCmd<C extends CmdName>(name: C, ...[data]: undefined extends DataOf<C> ? [data?: DataOf<C>] : [data: DataOf<C>]) {
    dispatch(LogicModule.getIns().cmds, name, data)
  }

  static sendCmd = LogicModule.exeCmd
}

function add(table: Table, key: string, caller: unknown, fun: Fun): boolean {
  const list = table.get(key) ?? []
  if (list.some(entry => entry.caller === caller && entry.fun === fun)) return false
  table.set(key, list)
  list.push({ caller, fun })
  return true
}

function dispatch(table: Table, key: string, data: unknown) {
  const list = table.get(key) ?? []
  // by position and live length: a handler added meanwhile still runs, last
  for (let i = 0; i < list.length; i++) guard(list[i].caller, list[i].fun, data, key)
}
