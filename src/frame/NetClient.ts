import { clock } from '../engine/Clock'
import { guard } from '../engine/fault'
import { pause } from '../engine/Loader'
import { BattleMsg, type Bodies, ConnectMsg, MasterMsg, type MsgId, SystemMsg } from '../protocol'
import { packIdentity, packMsg, REFUSED, unpackMsg } from '../protocol/wire'
import { DataMan } from './DataMan'
import { GameCmd } from './GameCmd'
import { GameData } from './GameData'
import { Logger } from './Logger'
import { LogicModule } from './LogicModule'
import { MsgDecoders } from './MsgDecoders'
import { OpenRequests } from './net/OpenRequests'
import { Traffic } from './net/Traffic'
import { Waits } from './net/Waits'
import { single } from './single'

/** Waits before a new attempt, in ms: each failure doubles the last one, up to the longest. */
const FIRST_WAIT = 1000
const LONGEST_WAIT = 10_000
const HEARTBEAT = 5000
/** A connection that has left so many heartbeats unanswered is dead. One is not enough: two fall due at once when a page wakes up. */
const PATIENCE = 2
/** So many heartbeats may pass before the server has greeted the client, and again before all data are there. */
const START_PATIENCE = 6
/** So far the server's time may seem off, since answers take different times: to follow each would make countdowns skip and repeat seconds. */
const TIME_SLACK = 1000
/** Ms for an answer when the device has woken, or has found a network: a connection that died meanwhile says nothing of it. */
const WAKING = 3000
/** So many connections in a row may break over a message that can't be read: the next ones would too. */
const MOST_UNREADABLE = 3
const SPEED_PERIOD = 1000
/** What switches say, and costs nothing. On, off and on again count, though the third says the same as the first. */
const settings: MsgId[] = [MasterMsg.NOTE_BOOK_WRITE_REQ, BattleMsg.SET_PLAY_RATE]
/** An HTTP request that takes longer has failed. */
const HTTP_TIMEOUT = 15_000
/** Ms after which one that found nobody is made again. */
const HTTP_RETRIES = [1000, 2000, 4000]

/** The client's only door to its servers: the lasting connection to the game server, and the HTTP requests of the login. */
export class NetClient {
  static readonly getIns = single(() => new NetClient())
  /** At most one at a time, be it open or on its way. */
  private socket?: WebSocket
  private traffic = new Traffic()
  private requests = new OpenRequests()
  /** Heartbeats since anything was heard. */
  private silence = 0
  /** Heartbeats that are left for what the client waits for at the start. */
  private left = Infinity
  /** Connections that failed since all data were there. */
  private failures = 0
  /** Connections in a row that broke over a message that can't be read. */
  private unreadable = 0
  private hasConnected = false
  /** The loss was announced and the connection is not back yet. */
  private isDown = false
  /** A new attempt is planned. */
  private comesBack = false

  constructor() {
    LogicModule.connection = this
  }

  init() {
    clock.loop(SPEED_PERIOD, this, this.tellSpeed)
    addEventListener('online', () => this.wake())
    document.addEventListener('visibilitychange', () => document.hidden || this.wake())
  }

  /** Checks the connection at once, or makes the next attempt now. */
  wake() {
    if (this.comesBack) return this.connect()
    if (!this.socket) return
    if (this.isOpen) this.ping()
    clock.once(WAKING, this, this.lose)
  }

  /** Connects to the chosen game server. A connection that is lost is made again, for ever, unless the server refuses the player or can't be understood. */
  connect() {
    if (this.socket) return
    const socket = new WebSocket(GameData.getIns().gameServer!.url)
    this.comesBack = false
    clock.clear(this, this.connect)
    socket.binaryType = 'arraybuffer'
    socket.onopen = () => this.opened()
    socket.onmessage = event => this.receive(new Uint8Array(event.data))
    socket.onclose = event => this.lose(event.code !== REFUSED)
    socket.onerror = () => {} // the close that follows says all
    this.socket = socket
    this.silence = 0
    this.left = START_PATIENCE
    clock.loop(HEARTBEAT, this, this.beat)
  }

  /**
   * Sends a message, or drops it while the connection is down. Kept for later, it would act on a state that the player
   * no longer sees, and a purchase pressed three times in vain would be made three times. The same request again, while
   * its answer is on its way, is dropped too. Whoever asks for something waits no longer for the next attempt.
   */
  sendMsg(id: MsgId, body?: unknown): boolean {
    if (this.comesBack) this.connect()
    if (!this.isOpen) {
      Logger.warn('not connected, dropped:', id)
      return false
    }
    if (id === MasterMsg.INIT_INFO_REQ) this.left = START_PATIENCE
    return this.request(id, body)
  }

  /** Whether the server is still dealing with one of these requests. */
  isUnderWay(...ids: MsgId[]): boolean {
    return this.isOpen && this.requests.has(...ids)
  }

  /** Whether the screens still show what was before the connection was lost. */
  get isBehind(): boolean {
    return this.failures > 0
  }

  /** Calls back with the decoded reply, or with null when there is none. The query may hold a password: it never reaches a log. */
  static async httpRequest<T>(
    address: string,
    caller: unknown,
    callback: (reply: T | null) => void,
    params?: Record<string, string | number | undefined> | null,
    method = 'get',
    kind: 'json' | 'text' = 'json',
  ) {
    let reply: T | null = null
    try {
      const query = new URLSearchParams()
      for (const [name, value] of Object.entries(params ?? {})) if (value !== undefined) query.set(name, String(value))
      const response = await ask(params ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address, method)
      if (response.ok) reply = await response[kind]()
      else Logger.warn('request failed:', address.split('?')[0], response.status)
    } catch (error) {
      Logger.warn('request failed:', address.split('?')[0], (error as Error).name)
    }
    guard(caller, callback, reply)
  }

  /** Whether there is a connection to the game server now. */
  get isOpen(): boolean {
    return this.socket?.readyState === WebSocket.OPEN
  }

  private opened() {
    const { token, zoneCode, loginMasterIdHex } = GameData.getIns()
    this.send(packIdentity({ token, zoneCode, masterIdHex: loginMasterIdHex }))
    this.silence = 0
    clock.clear(this, this.lose)
    this.requests = new OpenRequests()
    this.isDown = false
    const command = this.hasConnected ? GameCmd.SOCKET_RECONNECTED : GameCmd.SOCKET_CONNECTED
    this.hasConnected = true
    LogicModule.sendCmd(command)
  }

  private receive(frame: Uint8Array) {
    this.silence = 0
    clock.clear(this, this.lose)
    Waits.end(this)
    this.traffic.received(frame.length)
    if (!frame.length) return this.requests.end()
    try {
      const [id, body] = unpackMsg(frame)
      if (id === ConnectMsg.SERVER_CONNECTED_REC || id === MasterMsg.INIT_COMPLETE_REC) this.left = Infinity
      if (id === MasterMsg.INIT_COMPLETE_REC) this.failures = 0
      // some time after all data were there
      if (id === SystemMsg.HEART_BEAT_REC && !this.failures) this.unreadable = 0
      if (id === SystemMsg.HEART_BEAT_REC) this.setTime((body as Bodies[typeof id]).timestamp)
      else LogicModule.exeMsg(id, MsgDecoders.getIns().getDecodeData(id, body))
    } catch (error) {
      // what it told is lost, and comes again with all data
      globalThis.reportError(error)
      const isHopeless = ++this.unreadable === MOST_UNREADABLE
      this.lose(!isHopeless)
      if (isHopeless) LogicModule.sendCmd(GameCmd.SOCKET_UNREADABLE)
    }
  }

  private setTime(ms: number) {
    const data = GameData.getIns()
    if (Math.abs(ms - data.serverTime) <= TIME_SLACK) return
    data.serverTime = ms
    // what was over too early begins anew
    DataMan.dataChanged()
  }

  private request(id: MsgId, body?: unknown): boolean {
    if (!this.requests.begin(id, settings.includes(id) ? [body, clock.now] : body)) return false
    this.send(packMsg(id, body))
    Waits.begin(this)
    return true
  }

  private send(frame: Uint8Array<ArrayBuffer>) {
    this.socket!.send(frame)
    this.traffic.sent(frame.length)
  }

  private beat() {
    if (this.silence++ === PATIENCE || !--this.left) return this.lose()
    if (this.isOpen) this.ping()
  }

  /** The server answers at once, and after all that it was asked before. */
  private ping() {
    this.request(SystemMsg.HEART_BEAT_REQ)
  }

  /** Drops a connection that is closed, dead or never came about, and plans the next one. */
  private lose(comeBack = true) {
    const socket = this.socket!
    socket.onopen = socket.onmessage = socket.onclose = null
    socket.close()
    this.socket = undefined
    for (const plan of [this.beat, this.lose]) clock.clear(this, plan)
    Waits.end(this)
    this.comesBack = comeBack
    // half of the wait is left to chance, or all players would come back at once
    const wait = Math.min(LONGEST_WAIT, FIRST_WAIT * 2 ** this.failures++) * (0.5 + Math.random() / 2)
    if (comeBack) clock.once(wait, this, this.connect)
    if (this.isDown) return
    this.isDown = true
    LogicModule.sendCmd(GameCmd.SOCKET_CLOSE, comeBack)
  }

  private tellSpeed() {
    if (this.isOpen) LogicModule.sendCmd(GameCmd.NET_SPEED, this.traffic.next())
  }
}

/** The network may be gone for a moment. */
async function ask(address: string, method: string, [wait, ...later] = HTTP_RETRIES): Promise<Response> {
  try {
    return await fetch(address, { method, signal: AbortSignal.timeout(HTTP_TIMEOUT) })
  } catch (error) {
    if (!wait || !(error instanceof TypeError)) throw error
    await pause(wait)
    return ask(address, method, later)
  }
}
