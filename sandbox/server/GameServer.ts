import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { type WebSocket, WebSocketServer } from 'ws'
import { ConnectMsg } from '../../src/protocol'
import { DONE, packMsg, REFUSED, unpackIdentity, unpackMsg } from '../../src/protocol/wire'
import { now, ZONE } from './clock'
import { answer } from './answer'
import type { LoginServer } from './LoginServer'
import { Player } from './Player'
import type { Store } from './Store'

/** So many kinds of requests that nobody answers are told of: a forger makes up as many as he likes. */
const TOLD = 100

/** All open game servers in one: admits players and hands their requests to the features. */
export class GameServer {
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: 1 << 16 })
  private readonly players = new Map<WebSocket, Player>()
  private readonly unanswered = new Set<string>()
  private isRunning = true

  constructor(
    private readonly store: Store,
    private readonly login: LoginServer,
  ) {}

  start() {
    this.isRunning = true
  }

  /** Pulls the plug: every connection breaks, and none comes about until the server starts again. */
  stop() {
    this.isRunning = false
    for (const socket of this.sockets.clients) {
      this.dismiss(socket)
      socket.terminate()
    }
  }

  /** Takes a connection over from the HTTP server. */
  connect(request: IncomingMessage, stream: Duplex, head: Buffer) {
    if (!this.isRunning) return stream.destroy()
    this.sockets.handleUpgrade(request, stream, head, socket => {
      socket.on('error', () => socket.terminate())
      socket.on('close', () => this.dismiss(socket))
      socket.on('message', frame => this.receive(socket, frame as Buffer))
    })
  }

  private dismiss(socket: WebSocket) {
    const player = this.players.get(socket)
    if (!player) return
    try {
      player.leave()
    } catch (error) {
      console.error('a visit ended badly:', error)
    }
    this.players.delete(socket)
    this.store.save()
  }

  private receive(socket: WebSocket, frame: Buffer) {
    // who was sent away may still have something on its way
    if (socket.readyState !== socket.OPEN) return
    const player = this.players.get(socket)
    try {
      if (player) this.answer(player, ...unpackMsg(frame))
      else this.admit(socket, frame)
    } catch (error) {
      console.error('a request failed:', error)
    }
    if (player) socket.send(DONE)
  }

  private admit(socket: WebSocket, frame: Buffer) {
    const { token, zoneCode, masterIdHex } = unpackIdentity(frame)
    const account = this.login.whose(token)
    if (!account) return this.greet(socket, '登录已失效，请重新登录')
    if (!this.login.isOpen(zoneCode)) return this.greet(socket, '服务器维护中')
    for (const [other, player] of this.players)
      if (player.account === account) {
        this.greet(other, '您的账号已在别处登录')
        // this visit ends before the next one begins
        this.dismiss(other)
      }
    const player = new Player(socket, this.store, account, zoneCode)
    const roles = this.store.roles.filter(role => role.account === account.id && role.srvCode === zoneCode)
    player.role = roles.find(role => role._idHex === masterIdHex) ?? roles[0]
    this.players.set(socket, player)
    this.greet(socket, '', !!player.role)
  }

  /** The first message, or the last: who is refused is told why, and does not come back by itself. */
  private greet(socket: WebSocket, refusal: string, masterCreated = false) {
    const { openTime, mergeTime } = this.store
    const body = { code: refusal ? 1 : 0, note: refusal, masterCreated, openTime, mergeTime, timestamp: now(), zone: ZONE }
    socket.send(packMsg(ConnectMsg.SERVER_CONNECTED_REC, body))
    if (refusal) socket.close(REFUSED)
  }

  private answer(player: Player, id: string, body: unknown) {
    if (answer(player, id, body)) this.store.save()
    else if (!this.unanswered.has(id) && this.unanswered.size < TOLD) {
      this.unanswered.add(id)
      console.warn('nobody answers', id)
    }
  }
}
