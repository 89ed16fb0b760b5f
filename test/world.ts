/**
 * The whole client and a server of its own in one process, with no network and no screen between them.
 * A test presses what a player presses, and looks at what the screen then says.
 */
import './stage'
import type { WebSocket } from 'ws'
import { answer } from '../sandbox/server/answer'
import { ZONE } from '../sandbox/server/clock'
import { Player } from '../sandbox/server/Player'
import { type Account, Store } from '../sandbox/server/Store'
import { samples } from '../sandbox/templates'
import { clock, type Sprite } from '../src/engine'
import { GameData } from '../src/frame/GameData'
import { Logger } from '../src/frame/Logger'
import { LogicModule } from '../src/frame/LogicModule'
import { NetClient } from '../src/frame/NetClient'
import { Screens } from '../src/frame/Screens'
import { MsgBoxMan } from '../src/play/common/MsgBoxMan'
import { Managers } from '../src/play/Managers'
import '../src/play/registry'
import { BattleMsg, type Bodies, ChatMsg, FriendMsg, GMMsg, MasterMsg, type MsgId, SystemMsg, VideoMsg } from '../src/protocol'
import { DONE, unpackMsg } from '../src/protocol/wire'
import { tap } from '../src/workbench/hand'
import { useRows } from './rows'

export { tap, textOf } from '../src/workbench/hand'

Object.assign(Logger, { log: () => {} })

/** The server lives by the client's clock, in a time zone of its own: there it is a Monday, at noon. */
const BEGIN = Date.UTC(2024, 6, 1, 12) - ZONE
Date.now = () => BEGIN + clock.now + clock.slept
Object.assign(GameData.getIns(), { serverTime: Date.now(), zone: ZONE })
const MINUTE = 60_000,
  HOUR = 60 * MINUTE
/** Ms that a request is on its way. */
let lateness = 0
/** What the server says is lost on its way. */
let isDeaf = false

/** What the client only tells, and nobody waits for. */
const remarks: string[] = [
  BattleMsg.SET_PLAY_RATE,
  BattleMsg.SET_WATCH_REQ,
  ChatMsg.CHAT_PRIVATEDEL_ASK,
  FriendMsg.FRIEND_SEND_ASK,
  GMMsg.EXECUTE_REQ,
  MasterMsg.NOTE_BOOK_WRITE_REQ,
  VideoMsg.VIDEO_PLAY_REQ,
]
/** What answers all requests: a test may look on. */
export const server = { answer }
/** Requests to which the server has said nothing: whoever tapped stands there without a word. */
export const unanswered: string[] = []

/**
 * A player who stands in the city, without a guide at his side: with many heroes and goods, or one who has just made his role.
 * Popups open by themselves only if it `greets`.
 */
export function enterWorld({ isNew = false, greets = false } = {}): Player {
  const client = NetClient.getIns() as unknown as { receive(frame: Uint8Array): void },
    socket = {
      send(frame: Uint8Array) {
        told++
        if (!isDeaf) client.receive(frame)
      },
    },
    player = new Player(socket as WebSocket, new Store(''), { id: 'a' } as Account, 's1')
  let told = 0
  const ask = (id: string, body: unknown) => {
    const before = told
    if (!server.answer(player, id, body)) throw new Error(`nobody answers ${id}`)
    if (told === before && !remarks.includes(id)) unanswered.push(`${id} ${JSON.stringify(body)}`)
    socket.send(DONE)
  }
  const send = (frame: Uint8Array) => {
    const arrive = () => ask(...unpackMsg(frame))
    if (lateness) clock.once(lateness, player, arrive)
    else arrive()
  }
  Object.assign(client, { socket: { readyState: 1, send, close() {} }, hasConnected: true })
  GameData.getIns().openSrvTimeBase = player.store.openTime
  useRows({ ...samples, GUIDE: [] } as never)
  Managers.init()
  if (!greets) Managers.mainCityMan.openAtReturn = () => {}
  Managers.mainCityMan.openUI()
  LogicModule.sendMsg(MasterMsg.CREATE_MASTER_REQ, { name: '青岚', gender: 0 })
  if (!isNew) LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'veteran', params: [] })
  entered = player
  return player
}
let entered: Player

/** The player has a level, without the rise that would be celebrated. */
export function atLevel(level: number): void {
  entered.role.level = level
  entered.send(MasterMsg.LEVEL_EXP_REC, { level, exp: 0 })
  // what follows from it
  LogicModule.sendMsg(SystemMsg.HEART_BEAT_REQ)
}

/** Somebody else on the player's server, far on and with a phone of his own: what he asks, and what he was told last under each id. */
export function meetOther(player: Player, name: string) {
  const heard: Partial<Bodies> = {},
    socket = { send: (frame: Uint8Array) => Object.assign(heard, Object.fromEntries([unpackMsg(frame)])) } as unknown as WebSocket,
    other = new Player(socket, player.store, { id: name } as Account, player.srvCode)
  function ask<I extends MsgId>(id: I, body?: Bodies[I]) {
    if (!answer(other, id, body)) throw new Error(`nobody answers ${id}`)
    pass(16)
  }
  ask(MasterMsg.CREATE_MASTER_REQ, { name, gender: 1 })
  other.role.level = 50
  return { other, heard, ask }
}

/** From now on answers come so many ms late, as on a phone; 0 ends that. */
export function answerLate(ms = 150): void {
  lateness = ms
}

/** The connection breaks over what the player does: the server hears it, and its answer is lost. Then the client comes back, as `NetClient` does. */
export function loseAnswer(player: Player, act: () => void): void {
  const client = NetClient.getIns() as unknown as {
      socket: { readyState: number; send(frame: Uint8Array): void }
      comesBack: boolean
      lose(): void
      connect(): void
      opened(): void
    },
    { socket } = client
  isDeaf = true
  act()
  client.lose()
  // by itself it would look for a real server
  client.comesBack = false
  clock.clear(client, client.connect)
  player.leave()
  pass(500)
  isDeaf = false
  // who he is, the server knows
  let isNamed = false
  const named = (frame: Uint8Array) => (isNamed ? socket.send(frame) : (isNamed = true))
  client.socket = { readyState: 1, send: named }
  client.opened()
  client.socket = socket
  LogicModule.sendMsg(MasterMsg.INIT_INFO_REQ)
}

/** Taps something when the last rewards have been looked at. */
export function press(node: Sprite): void {
  while (Managers.comRwdMan.isOpen) {
    Managers.comRwdMan.closeUI()
    pass(200)
  }
  tap(node)
}

/** Closes whatever has come over the city: rises that are celebrated, for instance. Questions on the way are answered with no. */
export function backToCity(): void {
  while (Screens.open.at(-1) !== Managers.mainCityMan) {
    const screen = Screens.open.at(-1)!
    if (screen instanceof MsgBoxMan) tap(screen.uiView.btnCancel)
    else screen.closeUI()
    pass(200)
  }
}

/** Lets time go by, for the client and for the server. Of hours the phone sleeps through all but the last minute: no countdown counts them. */
export function pass(ms: number): void {
  const asleep = ms < HOUR ? 0 : ms - MINUTE
  clock.slept += asleep
  clock.step(ms - asleep)
}

/** Gives a tester's command, and lets its answer show. */
export function gm(id: string, ...params: (string | number)[]): void {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params: params.map(String) })
  pass(16)
}
