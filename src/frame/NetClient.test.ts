/*
 * Drives the real NetClient against a sandbox server and small local servers, and checks what it
 * hands to LogicModule, when it connects again and when it gives up. Both outlets of LogicModule
 * are replaced by recorders, so `told` holds what came out, in order. Network traffic takes real
 * time and is awaited, while the client's own waits pass through clock.step. The first two tests
 * share the client of getIns and must run in this order: the second cuts the connection that the
 * first has made. Later tests that need a client make their own, with fresh counters.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, beforeEach, expect, type MockInstance, test, vi } from 'vitest'
import { WebSocket, WebSocketServer } from 'ws'
import { startSandbox } from '../../sandbox/main'
import { tempFolder } from '../../test/folder'
import { clock } from '../engine/Clock'
import { MasterMsg, ConnectMsg, BagMsg, CrossSrvMsg, SystemMsg, type GameServerInfo, type LoginData, type LoginReply } from '../protocol'
import { DONE, packMsg } from '../protocol/wire'
import { GameData } from './GameData'
import { LogicModule } from './LogicModule'
import { NetClient } from './NetClient'

const dataFile = join(tempFolder(), 'players.json')
let sandbox: Awaited<ReturnType<typeof startSandbox>>
/** What the client told its managers: ids of messages and names of commands, in order. */
let told: string[]
let reported: MockInstance
/** Every connection that the client has tried. */
const sockets: WebSocket[] = []

// NetClient looks WebSocket up globally at each connect, and isOpen reads the static OPEN, which
// the subclass inherits. restoreAllMocks leaves a stubbed global in place. `sockets` is never
// emptied, so tests compare with a length read just before.
vi.stubGlobal(
  'WebSocket',
  class extends WebSocket {
    constructor(address: string) {
      super(address)
      sockets.push(this)
    }
  },
)

const ask = <T>(path: string, params?: Record<string, string>) =>
  new Promise<T>(answer => NetClient.httpRequest<LoginReply<T>>(sandbox.address + path, null, reply => answer(reply!.data!), params))
const until = (key: string) => vi.waitFor(() => expect(told).toContain(key), 10_000)

beforeAll(async () => {
  sandbox = await startSandbox({ dataFile })
  await ask('/account/register', { username: '小满', password: 'a&b=c' })
  // connect needs the address in gameServer, and the greeting frame the token and the zone, so all
  // three must be there before the first test.
  const data = GameData.getIns()
  data.token = (await ask<LoginData>('/login', { username: '小满', password: 'a&b=c' })).token
  data.gameServer = await ask<GameServerInfo>('/target', { srvCode: 's1' })
  data.zoneCode = 's1'
})
beforeEach(() => {
  told = []
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
  reported = vi.spyOn(globalThis, 'reportError').mockReturnValue()
  // as much as there is: waits are whole
  vi.spyOn(Math, 'random').mockReturnValue(1 - 2 ** -53)
  // `told` is looked up at each call, so a test may start a new array halfway.
  vi.spyOn(LogicModule, 'exeMsg').mockImplementation(id => void told.push(id))
  vi.spyOn(LogicModule, 'sendCmd').mockImplementation(name => void told.push(name))
})
afterEach(() => vi.restoreAllMocks())
afterAll(() => sandbox.close())

test('a new player connects, creates a role and gets its data in order', async () => {
  const net = NetClient.getIns()
  net.connect()
  net.sendMsg(MasterMsg.INIT_INFO_REQ) // too early: dropped
  await until(ConnectMsg.SERVER_CONNECTED_REC)
  net.sendMsg(MasterMsg.INIT_INFO_REQ)
  await until(MasterMsg.INIT_COMPLETE_REC)
  expect(told).toEqual(['socket_connected', ConnectMsg.SERVER_CONNECTED_REC, MasterMsg.INIT_COMPLETE_REC])

  told = []
  net.sendMsg(MasterMsg.CREATE_MASTER_REQ, { name: '青岚', gender: 1 })
  await until(MasterMsg.INIT_COMPLETE_REC)
  expect(told[0]).toBe(MasterMsg.CREATE_MASTER_REC)
  expect(told).toEqual(
    expect.arrayContaining([
      MasterMsg.ID_HEX_REC,
      MasterMsg.PROFILE_INFO_REC,
      MasterMsg.WALLET_REC,
      MasterMsg.VIP_DATA_REC,
      MasterMsg.LEVEL_EXP_REC,
      MasterMsg.CP_REC,
      BagMsg.HERO_INIT_REC,
      BagMsg.RUNE_INIT_REC,
      CrossSrvMsg.CROSSSRV_DATA_REC,
    ]),
  )
  expect(LogicModule.exeMsg).toHaveBeenCalledWith(BagMsg.RUNE_INIT_REC, []) // decoded
})

test('the plug is pulled: the client keeps trying with growing waits, or when the player wants something, and comes back', async () => {
  // connect has set the client's onclose before this listener is added, so once the promise
  // resolves, lose has run and the next attempt is planned.
  const net = NetClient.getIns(),
    failed = (i: number) => new Promise(closed => sockets[i].once('close', closed))
  sandbox.game.stop()
  await until('socket_close')
  // All data had arrived, so `failures` stood at 0: the waits are 1000 * 2 ** 0, then ** 1, then
  // ** 2.
  for (const wait of [1000, 2000, 4000]) {
    const { length } = sockets
    clock.step(wait - 1)
    expect(sockets).toHaveLength(length)
    clock.step(1)
    expect(sockets).toHaveLength(length + 1)
    await failed(length)
  }
  const { length } = sockets
  // The first tap finds an attempt planned and makes it at once, which clears comesBack. The other
  // two find a socket on its way, so they are dropped without opening more.
  for (let tap = 0; tap < 3; tap++) net.sendMsg(MasterMsg.INIT_INFO_REQ)
  expect(sockets).toHaveLength(length + 1)
  await failed(length)
  sandbox.game.start()
  // This was the fifth loss in a row: 1000 * 2 ** 4 would be 16,000, which LONGEST_WAIT cuts to
  // 10,000.
  clock.step(16_000)
  await until(ConnectMsg.SERVER_CONNECTED_REC)
  // before that, the server may still have had something to say
  expect(told.slice(told.indexOf('socket_close'))).toEqual(['socket_close', 'socket_reconnected', ConnectMsg.SERVER_CONNECTED_REC])
})

test('a server that falls silent is left, one that refuses the player is not asked again', async () => {
  clock.reset()
  const silent = new WebSocketServer({ port: 0 })
  const data = GameData.getIns()
  const { gameServer } = data
  data.gameServer = { url: `ws://127.0.0.1:${(silent.address() as AddressInfo).port}` }
  // A new client has hasConnected unset, so it tells socket_connected and not socket_reconnected.
  new NetClient().connect()
  await until('socket_connected')
  clock.step(60_000) // a page that slept
  expect(told).toEqual(['socket_connected', 'netSlow'])
  // The long step has left `silence` at 2 without a loss. The next beat finds it equal to PATIENCE
  // and drops the connection.
  clock.step(5000)
  expect(told).toEqual(['socket_connected', 'netSlow', 'netSlow', 'socket_close'])
  silent.close()

  clock.reset()
  told = []
  Object.assign(data, { gameServer, token: 'forged' })
  new NetClient().connect()
  await until('socket_close')
  const { length } = sockets
  // The refusal reaches lose as comeBack = false, so no attempt is planned, however long the clock
  // runs.
  clock.step(100_000)
  expect(told).toEqual(['socket_connected', ConnectMsg.SERVER_CONNECTED_REC, 'socket_close'])
  expect(sockets).toHaveLength(length)
})

test('a phone that wakes leaves a dead connection after three seconds, and makes a new one at once', async () => {
  clock.reset()
  const dead = new WebSocketServer({ port: 0 }),
    data = GameData.getIns(),
    { gameServer } = data,
    net = new NetClient()
  data.gameServer = { url: `ws://127.0.0.1:${(dead.address() as AddressInfo).port}` }
  net.connect()
  await until('socket_connected')
  // The socket still counts as open, so wake pings and plans lose in 3000 ms. That is before the
  // first heartbeat at 5000, so only this deadline can end the connection here.
  net.wake()
  clock.step(2999)
  expect(told).not.toContain('socket_close')
  clock.step(1)
  expect(told).toContain('socket_close')
  const { length } = sockets
  // The loss has planned an attempt in 1000 ms; wake makes it without any step of the clock.
  net.wake()
  expect(sockets).toHaveLength(length + 1)
  await once(sockets[length], 'open')
  clock.reset()
  data.gameServer = gameServer
  dead.close()
})

test('a start that comes to nothing begins anew, later each time until all data were there', async () => {
  clock.reset()
  const server = new WebSocketServer({ port: 0 }),
    data = GameData.getIns(),
    { gameServer } = data,
    [alive, greeting, complete] = [
      packMsg(SystemMsg.HEART_BEAT_REC, { timestamp: 0 }),
      packMsg(ConnectMsg.SERVER_CONNECTED_REC, {}),
      packMsg(MasterMsg.INIT_COMPLETE_REC),
    ],
    net = new NetClient()
  // what the server says besides, after how many heartbeats the client gives it up, and for how long
  const starts: [said: Uint8Array, beats: number, wait: number][] = [
    [alive, 6, 1000],
    [greeting.subarray(0, -1), 0, 2000],
    [greeting, 6, 4000],
    [complete, 3, 1000],
  ]
  data.gameServer = { url: `ws://127.0.0.1:${(server.address() as AddressInfo).port}` }
  net.connect()
  // The first start is answered but never greeted, so `left` falls from 6 to 0 on the sixth beat.
  // The cut greeting fails in unpackMsg and needs no beat. The whole greeting lifts the limit, but
  // INIT_INFO_REQ sets it to 6 again. The last has all its data, which puts `failures` back to 0
  // and the wait to 1000; it then dies of silence on the third beat.
  for (const [said, beats, wait] of starts) {
    const [socket] = (await once(server, 'connection')) as [WebSocket],
      client = sockets.at(-1)!
    // The client's first frame is its identity, so it has run opened by now.
    await once(socket, 'message')
    socket.send(said)
    await once(client, 'message')
    if (said === greeting) net.sendMsg(MasterMsg.INIT_INFO_REQ)
    // Any frame resets `silence`, so these starts can fail only through `left`.
    if (said !== complete) socket.on('message', () => socket.send(DONE))
    for (let i = 0; i < beats; i++) {
      // `said` and `i` stand on both sides only to show in a failure which start and beat it was.
      expect([said, i, told]).toEqual([said, i, expect.not.arrayContaining(['socket_close'])])
      clock.step(5000)
      // The answer must be in before the next beat, or silence would end the connection first. The
      // last beat closes it, so no answer is awaited.
      if (said !== complete && i < beats - 1) await once(client, 'message')
    }
    expect(told).toContain('socket_close')
    told = []
    const { length } = sockets
    clock.step(wait - 1)
    expect(sockets).toHaveLength(length)
    clock.step(1)
    expect(sockets).toHaveLength(length + 1)
  }
  clock.reset()
  data.gameServer = gameServer
  server.close()
})

test('the third connection in a row that breaks over an unreadable message is the last', () => {
  clock.reset()
  const net = new NetClient() as unknown as { socket: object; connect(): void; receive(frame: Uint8Array): void },
    connect = vi.spyOn(net, 'connect').mockReturnValue(),
    [alive, complete, cut] = [
      packMsg(SystemMsg.HEART_BEAT_REC, { timestamp: 0 }),
      packMsg(MasterMsg.INIT_COMPLETE_REC),
      packMsg(ConnectMsg.SERVER_CONNECTED_REC, {}).subarray(0, -1),
    ],
    logins = [[cut], [complete, cut], [complete, alive, cut], [alive, cut], [complete, cut]]
  // `unreadable` goes 1, 2, then back to 0 and up to 1, then 2, 3. Only the third login resets it,
  // as its heartbeat comes after all data. In the fourth, `failures` is still 1 when the heartbeat
  // arrives, so the count stays.
  for (const said of logins) {
    expect(told).not.toContain('socket_unreadable')
    net.socket = { close() {} }
    for (const message of said) net.receive(message)
    // Longer than any wait, so a planned connect is called before the next login. The last login
    // plans none, hence one call fewer than there are logins.
    clock.step(30_000)
  }
  expect(told).toContain('socket_unreadable')
  expect([connect, reported].map(({ mock }) => mock.calls.length)).toEqual([logins.length - 1, logins.length])
})

test('the client keeps its time while it is off by no more than answers take', () => {
  const data = GameData.getIns(),
    net = new NetClient() as unknown as { receive(frame: Uint8Array): void }
  // 5130 and 4900 are off by 130 and 100, within TIME_SLACK, and change nothing. 6100 is off by
  // 1100 and is taken over.
  data.serverTime = 5000
  for (const [timestamp, time] of [
    [5130, 5000],
    [4900, 5000],
    [6100, 6100],
  ]) {
    net.receive(packMsg(SystemMsg.HEART_BEAT_REC, { timestamp }))
    expect(data.serverTime).toBe(time)
  }
})

test('a request outlives a moment without a network, a failed one calls back with nothing, and no log tells its query', async () => {
  // The pauses between attempts run on the client's clock: 1000, 2000 and 4000 ms pass in about 70
  // ms of real time.
  const time = setInterval(() => clock.step(1000), 10)
  let lost = 0
  const server = createServer((request, response) => {
    if (request.url === '/broken?password=secret') response.end('{')
    else if (request.url === '/cut?password=secret') response.destroy()
    else if (request.url === '/lost?password=secret') lost++ ? response.end('"found"') : response.destroy()
    else if (request.url === '/asks?a=1&password=secret') response.end('"found"')
    else response.writeHead(500).end('{}')
  })
  await once(server.listen(0), 'listening')
  const base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  // Only a fetch that throws a TypeError is made again. `/lost` succeeds on its second attempt,
  // while `/cut` fails four times. `/broken` and `/error` did get a response, so they are asked
  // once. `/asks` has a query already, so the parameters must follow with an ampersand.
  const cases: [address: string, reply: string | null][] = [
    [`${base}/lost`, 'found'],
    [`${base}/asks?a=1`, 'found'],
    [`${base}/broken`, null],
    [`${base}/cut`, null],
    [`${base}/error`, null],
    ['no address', null],
  ]
  for (const [address, reply] of cases) {
    const caller = {}
    const callback = vi.fn(function (this: unknown) {
      expect(this).toBe(caller)
    })
    await NetClient.httpRequest(address, caller, callback, { password: 'secret' }, 'get', 'json')
    expect(callback.mock.calls).toEqual([[reply]])
  }
  const log = vi.mocked(console.warn).mock.calls.flat().join()
  expect(log).toContain('/broken')
  expect(log).not.toContain('secret')
  clearInterval(time)
  server.close()
})
