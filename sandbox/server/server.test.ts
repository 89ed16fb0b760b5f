/*
 * Runs the whole sandbox and plays it through real HTTP and WebSocket connections. The tests share
 * one server and one data file in a temporary folder, so those that play register an account under
 * a name of their own. Accounts and logins go through ask, while enter opens a game connection and
 * collects what the server sends. Its send waits until a request is answered in full, so a test
 * can read the result from got right afterwards.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { get } from 'node:http'
import { join } from 'node:path'
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { tempFolder } from '../../test/folder'
import {
  ConnectMsg,
  MasterMsg,
  GMMsg,
  SystemMsg,
  BagMsg,
  TaskMsg,
  TaskEventMsg,
  AdventureMsg,
  PayOrderMsg,
  MailMsg,
  RecruitMsg,
  HeroMsg,
  type Bodies,
  type LoginData,
  type LoginReply,
  type MsgId,
  type Sent,
} from '../../src/protocol'
import { packIdentity, packMsg, unpackMsg } from '../../src/protocol/wire'
import { startSandbox } from '../main'
import { samples } from '../templates'
import { clock } from './clock'
import { master, START } from './personal/master'
import { GOODS } from './veteran'

const folder = tempFolder()
const dataFile = join(folder, 'players.json')
/**
 * The data file lies beside this folder and not in it, so the last test can try to reach it by
 * climbing out.
 */
const resources = join(folder, 'res')
mkdirSync(resources)
writeFileSync(join(resources, 'a.json'), '{"a":1}')
/**
 * The accounts test puts a restarted sandbox in here, so the address has to be read anew for each
 * call and not kept.
 */
let sandbox = await startSandbox({ dataFile, resources })
afterEach(() => vi.restoreAllMocks())
afterAll(() => sandbox.close())

/**
 * A refusal has the same JSON shape as a success, so callers look at errorcode; the promise is not
 * rejected.
 */
const ask = async <T = unknown>(path: string, query: Record<string, string>): Promise<LoginReply<T>> =>
  (await fetch(`${sandbox.address}${path}?${new URLSearchParams(query)}`)).json()

/** A player with nothing but a connection. */
async function enter(token: string) {
  const socket = new WebSocket(sandbox.address.replace('http', 'ws') + '/game')
  // Only the latest body of each message id is held, as a newer one overwrites it.
  const got: { [I in MsgId]?: Bodies[I] } = {}
  // Counts requests that are still being answered: send adds one, and the empty frame that ends an
  // answer takes one off. At 0 all messages of the answer have arrived in got.
  let open = 0
  socket.on('message', (frame: Buffer) => (frame.length ? Object.assign(got, Object.fromEntries([unpackMsg(frame)])) : open--))
  socket.on('open', () => socket.send(packIdentity({ token, zoneCode: 's1' })))
  // The rest parameter ties the body to the message id, so the compiler knows which requests take
  // one.
  const send = async <I extends MsgId>(id: I, ...[body]: Sent<I>) => {
    open++
    socket.send(packMsg(id, body))
    await vi.waitFor(() => expect(open).toBe(0), 10_000)
  }
  // This message also comes when a token is refused, then with another code, so enter returns in
  // that case too. The id is wrapped in an array to be taken as one key and not as a path with
  // dots.
  await vi.waitFor(() => expect(got).toHaveProperty([ConnectMsg.SERVER_CONNECTED_REC]), 10_000)
  return { got, send, socket }
}

test('accounts: a password is needed, the last login counts, and a restart loses nothing', async () => {
  const player = { username: '青岚', password: '密码' }
  expect((await ask('/account/exist', player)).data).toBe(false)
  expect((await ask('/account/register', { username: '青岚' })).errorcode).toBe(1)
  expect((await ask('/account/register', player)).errorcode).toBe(0)
  expect((await ask('/account/register', player)).errorcode).toBe(1)
  expect(await ask('/login', { ...player, password: '错' })).toEqual({ errorcode: 1, errormsg: '账号或密码错误' })
  expect((await ask('/login', { openId: '青岚', sign: 'forged', timestamp: '1' })).errorcode).toBe(1)

  // Two logins in a row give two tokens. The later one makes the earlier void, which shows as code
  // 1 on connecting.
  const old = (await ask<LoginData>('/login', player)).data!
  const { token } = (await ask<LoginData>('/login', player)).data!
  expect((await enter(old.token)).got[ConnectMsg.SERVER_CONNECTED_REC]!.code).toBe(1)
  const first = await enter(token)
  await first.send(MasterMsg.CREATE_MASTER_REQ, { name: '青岚', gender: 1 })

  // Moves the server's clock to the next day, so that the restart has a shifted time to bring back
  // as well.
  await first.send(GMMsg.EXECUTE_REQ, { id: 'day', params: [] })
  await sandbox.close()
  // as in another process
  clock.ahead = 0
  // Starts from the same data file, so whatever is found from here on must have been written
  // before the close.
  sandbox = await startSandbox({ dataFile, resources })
  const again = await enter(token)
  // The shift was set to 0 above, so a time no earlier than that of the day change shows that it
  // was restored.
  expect(again.got[ConnectMsg.SERVER_CONNECTED_REC]!.timestamp).toBeGreaterThanOrEqual(first.got[SystemMsg.CROSS_TIME_REC]!.timestamp)
  await again.send(MasterMsg.INIT_INFO_REQ)
  expect(again.got[MasterMsg.PROFILE_INFO_REC]!.data.name).toBe('青岚')
  expect(again.got[MasterMsg.WALLET_REC]).toEqual(first.got[MasterMsg.WALLET_REC])
  expect((await ask<LoginData>('/login', player)).data!.masterList[0].masterName).toBe('青岚')
})

test('goods come and go as item strings say; what is short is told and nothing taken; unknown requests are logged once', async () => {
  await ask('/account/register', { username: '小满', password: '1' })
  const { got, send } = await enter((await ask<LoginData>('/login', { username: '小满', password: '1' })).data!.token)
  await send(MasterMsg.CREATE_MASTER_REQ, { name: '小满', gender: 0 })
  const { m0 } = got[MasterMsg.WALLET_REC]!.data
  const gm = (id: string, items: string) => send(GMMsg.EXECUTE_REQ, { id, params: [items] })
  // An item reads type:tid:number. The two lots of 100002 have to end up in one stack of 2 + 3 =
  // 5, while the two heroes become separate records.
  await gm('gain', '3:100002:2#3:100002:3#0:0:100#1:100403:2')
  expect(got[MasterMsg.WALLET_REC]!.data.m0).toBe(m0 + 100)
  expect(got[BagMsg.PROP_NEW_REC]!.list).toMatchObject([{ tid: 100002, num: 5 }])
  expect(got[BagMsg.HERO_NEW_REC]!.list).toMatchObject([{ tid: 100403, level: 1 }, { tid: 100403 }])
  // Either 4 alone could be paid from the 5 there are, but together they make 8. The price must
  // therefore be summed before anything is taken, and the 100 in the middle stay too.
  await gm('pay', '3:100002:4#0:0:100#3:100002:4')
  expect(got[SystemMsg.SHORTAGE_REC]).toMatchObject({ type: 3, tid: 100002 })
  expect(got[MasterMsg.WALLET_REC]!.data.m0).toBe(m0 + 100)
  // A stack shrinks, 5 - 4 = 1, while a hero is deleted by his id. The # at the end must do no
  // harm.
  await gm('pay', '3:100002:4#1:100403:1#')
  expect(got[BagMsg.CHANGE_NUM_REC]).toMatchObject({ type: 3, changes: [{ num: 1 }] })
  expect(got[BagMsg.DELETE_REC]).toMatchObject({ type: 1, _idHexList: [expect.any(String)] })
  for (const [id, wrong] of [
    ['gain', '3:x:1'],
    ['gain', '1:1001:1'],
    // any hero of ten stars
    ['gain', '1:101:1'],
    ['hour', '-30'],
    ['hour', '1e10'],
    ['vip', '1.5'],
  ]) {
    // The notice has to quote what was wrong; the first five characters are compared, such as
    // 1:100 of 1:1001:1.
    await gm(id, wrong)
    expect(got[SystemMsg.NOTICE_REC]!.text).toContain(wrong.slice(0, 5))
  }

  // The spy keeps the warnings off the console and counts them. Both requests still end with the
  // empty frame, or send would time out.
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  await send(MasterMsg.SYS_CONFIG_REQ)
  await send(MasterMsg.SYS_CONFIG_REQ)
  expect(warn.mock.calls).toEqual([['nobody answers', MasterMsg.SYS_CONFIG_REQ]])
})

test('a finished task pays once, and a player who stays on hears of the next day', async () => {
  await ask('/account/register', { username: '阿九', password: '1' })
  const { got, send } = await enter((await ask<LoginData>('/login', { username: '阿九', password: '1' })).data!.token)
  await send(MasterMsg.CREATE_MASTER_REQ, { name: '阿九', gender: 0 })
  // A function, because each wallet message puts a new body into got.
  const ingots = () => got[MasterMsg.WALLET_REC]!.data.m1,
    before = ingots(),
    claim = () => send(TaskMsg.TASK_ONE_GET, { funcId: 1013, taskId: 1 })
  // Comes before the task is finished, so it must pay nothing.
  await claim()
  expect(ingots()).toBe(before)
  await send(GMMsg.EXECUTE_REQ, { id: 'finish', params: [] })
  expect(got[TaskMsg.TASK_CHANGES_REC]!.changes[0]).toMatchObject({ tid: 1, done: true, got: false })
  // Claimed twice on purpose: a total of before + 50 shows that the second claim paid nothing.
  await claim()
  await claim()
  expect([ingots(), got[TaskMsg.TASK_CHANGES_REC]!.changes[0].got]).toEqual([before + 50, true])

  // The heartbeat gives the server's time before the jump, to measure the jump against.
  await send(SystemMsg.HEART_BEAT_REQ)
  const { timestamp } = got[SystemMsg.HEART_BEAT_REC]!
  expect(got[MasterMsg.ARCHIVE_REC]!.data.loginDays).toBe(1)
  await send(GMMsg.EXECUTE_REQ, { id: 'day', params: [] })
  expect(got[MasterMsg.ARCHIVE_REC]!.data.loginDays).toBe(2)
  // The command adds a day of 86,400,000 ms, and some real time passes as well, hence at least and
  // not exactly.
  expect(got[SystemMsg.CROSS_TIME_REC]!.timestamp - timestamp).toBeGreaterThanOrEqual(24 * 3600_000)
})

test('what is closed to a level is refused in words, and sold to nobody', async () => {
  await ask('/account/register', { username: '阿初', password: '1' })
  const { got, send } = await enter((await ask<LoginData>('/login', { username: '阿初', password: '1' })).data!.token)
  await send(MasterMsg.CREATE_MASTER_REQ, { name: '阿初', gender: 0 })
  const gm = (id: string, param: string) => send(GMMsg.EXECUTE_REQ, { id, params: [param] }),
    wallet = () => ({ ...got[MasterMsg.WALLET_REC]!.data })
  // With 5000 at hand, a refusal below is about the level and not about a shortage.
  await gm('gain', '0:1:5000')
  const before = wallet()
  const closed: [text: string, ask: () => Promise<void>][] = [
    ['主角等级10级开放', () => send(TaskEventMsg.QRLL_SHOP_BUY_REQ, { tid: 1, num: 1 })],
    ['主角等级6级开放', () => send(AdventureMsg.QUICK_REQ)],
    ['主角等级3级开放', () => send(TaskMsg.TASK_ONE_GET, { funcId: 1010, taskId: 1 })],
    ['主角等级18级开放', () => send(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: 1080 })],
  ]
  for (const [text, ask] of closed) {
    // Emptied first, so that the notice read below surely belongs to this request.
    got[SystemMsg.NOTICE_REC] = undefined
    await ask()
    expect(got[SystemMsg.NOTICE_REC]).toEqual({ text })
  }
  // An order is refused in the note of its own reply and not by a notice. The wallet is compared
  // only here, and so covers the four requests above as well.
  await send(PayOrderMsg.ORDER_REQ, { payItemId: 72101 })
  expect([got[PayOrderMsg.ORDER_REC]!.note, wallet()]).toEqual(['主角等级12级开放', before])
  // Level 6 is the very limit named in the refusal above, so the limit itself must already count
  // as open.
  await gm('level', '6')
  await send(AdventureMsg.QUICK_REQ)
  expect(wallet().m0).toBeGreaterThan(before.m0)
})

test('experience fills up to the next level, and a rise pays', async () => {
  await ask('/account/register', { username: '云儿', password: '1' })
  const { got, send } = await enter((await ask<LoginData>('/login', { username: '云儿', password: '1' })).data!.token)
  await send(MasterMsg.CREATE_MASTER_REQ, { name: '云儿', gender: 0 })
  const before = got[MasterMsg.WALLET_REC]!.data.m1
  // Together 260 experience. Level 3 with 10 left means that the first two levels take 250, and
  // the one message from 1 to 3 shows that a single gain can raise by two levels.
  for (const exp of ['90', '170']) await send(GMMsg.EXECUTE_REQ, { id: 'exp', params: [exp] })
  expect(got[MasterMsg.LEVEL_EXP_REC]).toEqual({ level: 3, exp: 10 })
  expect(got[MasterMsg.LEVEL_UP_RWD_REC]).toMatchObject({ oldLevel: 1, newLevel: 3 })
  expect(got[MasterMsg.WALLET_REC]!.data.m1).toBeGreaterThan(before)
  // Both go far beyond the table, and the level must stop at its last row.
  await send(GMMsg.EXECUTE_REQ, { id: 'level', params: ['9999'] })
  await send(GMMsg.EXECUTE_REQ, { id: 'exp', params: ['1000000'] })
  expect(got[MasterMsg.LEVEL_EXP_REC]!.level).toBe(samples.LEVEL!.length)
  // a tester may leave the field empty
  for (const [id, level] of [
    ['vip', '3'],
    ['vip', ''],
    ['level', ''],
  ])
    await send(GMMsg.EXECUTE_REQ, { id, params: [level] })
  // The empty fields changed nothing: the level is still the highest and the vip level still 3.
  expect([got[MasterMsg.LEVEL_EXP_REC]!.level, got[MasterMsg.VIP_DATA_REC]!.data.level]).toEqual([samples.LEVEL!.length, 3])
})

test('a visit that ends badly ends for one player alone', async () => {
  await ask('/account/register', { username: '阿散', password: '1' })
  const { token } = (await ask<LoginData>('/login', { username: '阿散', password: '1' })).data!,
    { send, socket } = await enter(token),
    told = vi.spyOn(console, 'error').mockReturnValue()
  await send(MasterMsg.CREATE_MASTER_REQ, { name: '阿散', gender: 0 })
  // Fails for a single call, so the next visit of the same player can end as usual.
  vi.spyOn(master, 'leave').mockImplementationOnce(() => {
    throw new Error('odd')
  })
  socket.close()
  // Waits for the error to be told, which also makes sure that the old visit is over before the
  // player enters again.
  await vi.waitFor(() => expect(told.mock.calls).toEqual([['a visit ended badly:', new Error('odd')]]), 10_000)
  const again = await enter(token)
  await again.send(MasterMsg.INIT_INFO_REQ)
  expect(again.got[MasterMsg.PROFILE_INFO_REC]!.data.name).toBe('阿散')
})

test('new roles and testers get things that exist', () => {
  // The order of this list matters: the type in an item string is the index into it, so 1 leads to
  // HERO and 3 to PROP.
  const { GLOBAL, HERO, EQUIP, PROP, FRAGMENT, RUNE, MING_GE, FAIRY, FAIRY_FRAGMENT } = samples,
    tables = [GLOBAL, HERO, EQUIP, PROP, FRAGMENT, RUNE, MING_GE, FAIRY, FAIRY_FRAGMENT] as { id: number }[][]
  // Wealth, type 0, is left out, so GLOBAL merely fills the first place of the list.
  const goods = `${START}#${GOODS}`.split('#').filter(item => !item.startsWith('0:'))
  // For 1:100403:2 this looks for 100403 among the ids of HERO; the number at the end is not used.
  for (const [type, tid] of goods.map(item => item.split(':').map(Number))) expect(tables[type].map(row => row.id)).toContain(tid)
})

test('a new player has four small heroes and a letter, and his first advanced draw brings five stars', async () => {
  await ask('/account/register', { username: '小角', password: '1' })
  const { got, send } = await enter((await ask<LoginData>('/login', { username: '小角', password: '1' })).data!.token)
  await send(MasterMsg.CREATE_MASTER_REQ, { name: '小角', gender: 0 })
  await send(MailMsg.MAIL_LIST_REQ)
  // The last two digits of a tid are read as stars, so 100403 counts as 3. The order of the heroes
  // is tested too.
  expect([got[BagMsg.HERO_INIT_REC]!.data.map(({ tid, level }) => [tid % 100, level]), got[MailMsg.MAIL_LIST_REC]!.list.length]).toEqual([
    [
      [3, 1],
      [3, 1],
      [2, 1],
      [1, 1],
    ],
    1,
  ])
  await send(GMMsg.EXECUTE_REQ, { id: 'level', params: ['2'] })
  await send(RecruitMsg.RECRUIT_CALL_ASK, { value: 5 })
  // Also demands that this draw brings exactly one hero.
  expect(got[RecruitMsg.RECRUIT_CALL_REC]!.result.heroes.map(tid => tid % 100)).toEqual([5])
})

test('what is forged, or comes from a connection that was replaced, changes nothing', async () => {
  await ask('/account/register', { username: '阿福', password: '1' })
  const { token } = (await ask<LoginData>('/login', { username: '阿福', password: '1' })).data!,
    old = await enter(token)
  await old.send(MasterMsg.CREATE_MASTER_REQ, { name: '阿福', gender: 0 })
  const [{ _idHex, level }] = old.got[BagMsg.HERO_INIT_REC]!.data
  // A fraction, NaN and the right level as a string. Each is still answered, since send returns,
  // but the hero must not be updated.
  for (const wanted of [level + 0.9, NaN, `${level + 1}` as never]) await old.send(HeroMsg.LEVEL_UP_REQ, { _idHex, level: wanted })
  expect(old.got[HeroMsg.UPDATE_BASE_REC]).toBeUndefined()

  // it has not heard yet that the player is elsewhere
  old.socket.pause()
  const { got, send } = await enter(token)
  // Goes straight to the socket, because send would wait for an answer that a paused connection
  // cannot read.
  old.socket.send(packMsg(GMMsg.EXECUTE_REQ, { id: 'exp', params: ['7'] }))
  // Gives the request time to reach the server; without the pause, the check below could pass
  // merely by being early.
  await new Promise(resolve => setTimeout(resolve, 100))
  await send(MasterMsg.INIT_INFO_REQ)
  // Had the old connection been obeyed, 7 would stand here.
  expect(got[MasterMsg.LEVEL_EXP_REC]!.exp).toBe(0)
  old.socket.resume()
})

test('resources are served, and nothing else is', async () => {
  // The get of Node sends the path as written, while fetch would resolve a part such as %2e%2e
  // before sending. Draining the reply with resume frees the connection.
  const status = (path: string) =>
    new Promise(answer => get({ port: new URL(sandbox.address).port, path }, reply => answer(reply.resume().statusCode)))
  vi.spyOn(console, 'error').mockReturnValue()
  // The query after the name must not keep the file from being found.
  expect(await (await fetch(sandbox.address + '/res/a.json?v=1')).json()).toEqual({ a: 1 })
  // Tries encoded ways out of the folder, an absolute path, the folder itself, a null byte, a
  // broken escape and paths outside /res. The path is compared along with the status so that a
  // failure names it.
  for (const path of [
    '/res/..%2fplayers.json',
    '/res/%2e%2e/players.json',
    `/res/${dataFile}`,
    '/res/',
    '/res/a.json%00',
    '/res/%zz',
    '//',
    '/players.json',
  ])
    expect([path, await status(path)]).toEqual([path, expect.toBeOneOf([400, 404])])
})
