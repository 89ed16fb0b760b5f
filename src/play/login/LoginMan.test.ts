/*
 * Takes the login screen from its first request to the load of the game. The first test talks to a
 * running sandbox and has to wait for its replies; those that use login() get canned replies
 * within the request, so they can check the screen right after a tap. Both ways begin in start().
 * Alerts, passing notices and the preLoad command all end up in one list, which is emptied before
 * each test, so a single comparison shows both what the player heard and whether the game went on.
 */
import { join } from 'node:path'
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { startSandbox } from '../../../sandbox/main'
import { tempFolder } from '../../../test/folder'
import { LoginModule } from '../../boot/LoginModule'
import { type List, loader, parseHtml, stage } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { Logger } from '../../frame/Logger'
import { LogicModule } from '../../frame/LogicModule'
import { LoginAlert } from '../../frame/LoginAlert'
import { NetClient } from '../../frame/NetClient'
import { PlatformSdk } from '../platform/PlatformSdk'
import type { MasterEntry } from '../../protocol'
import { Managers } from '../Managers'
import { LoginMan } from './LoginMan'
import { noticeHtml } from './noticeHtml'
import { tap } from '../../workbench/hand'

LoginModule.register()
// a button that has no size of its own takes that of its picture
loader.atlas.pictures['img/baseUI/close.png'] = { size: [64, 68] }
const sandbox = await startSandbox({ dataFile: join(tempFolder(), 'players.json') })
afterAll(() => sandbox.close())

/** What the player was told, and which commands went out. */
let told: string[]
/**
 * The settings as they were at the start, put back before each test, because the platform test and
 * the login itself write to GlobalConfig.
 */
const config = { ...GlobalConfig }

beforeEach(() => {
  vi.restoreAllMocks()
  told = []
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(Logger, level).mockReturnValue()
  // The prefix tells an alert, which ends the login, from a notice in passing, after which the
  // player can try again.
  vi.spyOn(LoginAlert, 'show').mockImplementation(text => void told.push(`alert ${text}`))
  Object.assign(Managers, { noticeMan: { showNotice: (text: string) => told.push(`notice ${text}`) } })
  Object.assign(GlobalConfig, config, { loginSrv: `${sandbox.address}/directory`, noticeUrl: `${sandbox.address}/notice` })
})

/** The client starts anew. */
function start() {
  LogicModule.getIns().init()
  const man = new LoginMan()
  LogicModule.regCmd(GameCmd.PRE_LOAD, null, () => told.push('preLoad'))
  // The LoginMan made above hears this command and opens its screen, so it has to exist by now.
  LogicModule.exeCmd(GameCmd.LOGIN)
  return { man, ui: man.uiView }
}

function typeAccount(ui: LoginMan['uiView'], name = '青岚') {
  ui.dAcc.enter(name)
  ui.dPwd.enter('密码')
  tap(ui.dlogin)
}

/** However busy the machine is. */
const until = (check: () => void) => vi.waitFor(check, 10_000)

test('a new player registers, sees the notice once, and enters; the next time the account is known', async () => {
  const { man, ui } = start()
  await until(() => expect(ui.boxDev.visible).toBe(true))
  typeAccount(ui)
  await until(() => expect([ui.boxEnter.visible, ui.boxNotice.visible]).toEqual([true, true]))
  expect(ui.boxDev.visible).toBe(false)
  tap(ui.btnNoticeSure)
  expect(ui.boxNotice.visible).toBe(false)
  expect([ui.srvName.text, ui.roleName.text]).toEqual(['青云渡', '尚未创角'])
  tap(ui.btnEnter)
  await until(() => expect(told).toEqual(['preLoad']))
  expect(man.isOpen).toBe(false)
  expect(GameData.getIns()).toMatchObject({ zoneIndex: 1, zoneCode: 's1', gameServer: { url: expect.stringMatching('^ws://') } })

  const next = start().ui
  await until(() => expect(next.dAcc.text).toBe('青岚'))
  typeAccount(next)
  // Waits for the text of the notice as well: a hidden box alone could also mean that the reply is
  // still on its way.
  await until(() => expect([next.boxEnter.visible, next.htmlNotice.innerHTML]).toEqual([true, expect.stringContaining('<br>')]))
  expect(next.boxNotice.visible).toBe(false)
})

const role = (srvCode: string, masterIdHex: string, masterLevel: number, lastActiveTime: number): MasterEntry => {
  return { srvCode, masterIdHex, masterName: `甲${masterIdHex}`, masterLevel, lastActiveTime }
}
/**
 * Status 2 lets players in, 1 answers them with the maintenance notice, and 0 keeps the server out
 * of the folders until the corner was tapped often enough.
 */
const srv = (code: string, status: number, recommend: boolean, folder = '一') => ({ code, name: code, index: 1, status, recommend, folder })
const ok = (data: unknown) => ({ errorcode: 0, data })
/**
 * One successful reply for each request, so that a test replaces only those it is about. As exist
 * says true, register is not asked unless a test changes that.
 */
const good = {
  directory: ok({
    serverList: [{ enabled: true, scheme: 'http', host: 'h', port: 1 }],
    path: { login: 'login', gsList: 'list', connectTarget: 'target' },
  }),
  exist: ok(true),
  register: ok(null),
  login: ok({ token: 't', account: { platformCode: 'develop', channelCode: '' }, masterList: [] as MasterEntry[] }),
  list: ok([srv('甲', 2, false), srv('乙', 2, true), srv('丙', 1, false, '二'), srv('隐', 0, true)]),
  target: ok({ url: 'ws://h' }),
  notice: null,
}

/** Logs in at a server that gives these replies at once. Answers with the addresses that were asked. */
function login(replies: Partial<Record<keyof typeof good, unknown>>) {
  const asked: string[] = []
  vi.spyOn(NetClient, 'httpRequest').mockImplementation(async (address, caller, callback, params) => {
    // URLSearchParams would write a missing value as the word "undefined", so such parameters are
    // dropped first.
    const query = new URLSearchParams(Object.entries(params ?? {}).filter(([, v]) => v !== undefined) as [string, string][])
    asked.push(`${address}${params ? `?${query}` : ''}`)
    const name = address.split('?')[0].split('/').pop() as keyof typeof good
    // The callback runs before the request returns. The replies are read anew each time, so a test
    // may change them between two requests, and the copy keeps one login from altering what the
    // next one gets.
    callback.call(caller, structuredClone<unknown>({ ...good, ...replies }[name]) as never)
  })
  const started = start()
  if (GlobalConfig.loginType === 1) typeAccount(started.ui)
  return { ...started, asked }
}
const withRoles = (...masterList: MasterEntry[]) => ({ login: ok({ ...(good.login.data as object), masterList }) })

test('the server that a player most likely wants is chosen, with the role', () => {
  // The latest activity decides, not the level: 甲2, active at 7, wins over 乙3, which has level 99
  // but was active at 1. If the latest role is on a server that is not listed, 甲 is still chosen
  // and shows its role, but no role is sent.
  const cases: [roles: MasterEntry[], shown: string, sent: string | undefined, told: string][] = [
    [[], '乙 尚未创角', undefined, 'preLoad'],
    [[role('甲', '1', 9, 5), role('甲', '2', 3, 7), role('乙', '3', 99, 1)], '甲 甲2(3级)', '2', 'preLoad'],
    [[role('没', '1', 9, 5), role('甲', '2', 3, 1)], '甲 甲2(3级)', undefined, 'preLoad'],
    [[role('隐', '1', 9, 5)], '隐 尚未创角', undefined, 'notice 服务器维护中'],
    [[role('丙', '1', 9, 5)], '丙 甲1(9级)', '1', 'notice 服务器维护中'],
  ]
  for (const [roles, shown, sent, heard] of cases) {
    told = []
    const { man, ui } = login(withRoles(...roles))
    expect(`${ui.srvName.text} ${ui.roleName.text}`).toBe(shown)
    tap(ui.btnEnter)
    expect([shown, told]).toEqual([shown, [heard]])
    // For a server that is not open, enter() returns before it stores a role, so there is nothing
    // to compare.
    if (heard === 'preLoad') expect(GameData.getIns().loginMasterIdHex).toBe(sent)
    man.closeUI()
  }
})

test('the server box: folders, one server unfolded at a time, a role chosen by a tap, hidden servers for those who know', () => {
  const { ui, asked } = login(withRoles(role('甲', '1', 9, 5), role('甲', '2', 30, 1), role('丙', '3', 20, 1)))
  const { listFolder, elistServer } = ui
  const folders = () => listFolder.array!.map(f => [f.name, ...f.srvList.map(s => s.name)].join())
  const sizes = () => elistServer.array!.map(({ size }) => size)
  const row = (i: number) => elistServer.getCell(i)!.getChildByName('boxSrv')!

  tap(ui.imgSelect)
  expect([ui.boxStart.visible, ui.boxServer.visible]).toEqual([false, true])
  // A server can lie in several folders. 隐 is recommended too, yet appears in none of them while
  // it is hidden.
  expect(folders()).toEqual(['推荐,乙', '角色,甲,丙', '一,甲,乙', '二,丙'])
  tap(listFolder.getCell(1)!)
  tap(row(0).getChildByName('showRole')!)
  // 甲 has two roles: 80 + 2 × 50 = 180. The folded row keeps its 80.
  expect(sizes()).toEqual([180, 80])
  tap(row(1).getChildByName('showRole')!)
  // Unfolding 丙 with its one role gives 80 + 50 = 130 and folds 甲 up, so the second row moves back
  // to 80 below the first.
  expect([sizes(), row(1).localToStage(0, 0).y - row(0).localToStage(0, 0).y]).toEqual([[80, 130], 80])
  tap(elistServer.getCell(1)!.getChildByName<List>('listRole')!.getCell(0)!)
  expect([ui.boxStart.visible, ui.srvName.text, ui.roleName.text]).toEqual([true, '丙', '甲3(20级)'])

  // Nine taps just inside the corner, then two on its edges that do not count, as both coordinates
  // must be below 100. The tap at 0, 0 is thus the tenth.
  const corner = [...Array(9).fill([99, 99]), [100, 99], [99, 100]]
  for (const [x, y] of [...corner, [0, 0]]) {
    expect(folders()).not.toContain('一,甲,乙,隐')
    stage.input.press(x, y)
    stage.input.release(x, y)
    // The count of corner taps matters only when the folders are filled, so the server box is
    // opened again after each tap.
    tap(ui.imgSelect)
    tap(ui.btnSrvBack)
  }
  expect(folders()).toContain('一,甲,乙,隐')
  expect(ui.srvName.text).toBe('丙')

  // a server alone is chosen without a role, though its best one shows
  tap(ui.imgSelect)
  tap(listFolder.getCell(2)!)
  tap(row(0))
  expect(ui.roleName.text).toBe('甲2(30级)')
  // From here on no request is answered, so the entry stays under way: the second tap on the
  // button sends nothing.
  vi.spyOn(NetClient, 'httpRequest').mockImplementation(async address => void asked.push(address))
  tap(ui.btnEnter)
  tap(ui.btnEnter)
  // who is on his way to a server chooses no other
  tap(ui.imgSelect)
  expect(ui.boxServer.visible).toBe(false)
  expect(asked.filter(address => address.includes('target'))).toEqual(['http://h:1/target?srvCode=甲'])
  expect(GameData.getIns().loginMasterIdHex).toBeUndefined()
})

test('folders and their servers show from the first one on, wherever others were left', () => {
  // The twelve odd servers share one folder and the twelve even ones have a folder each, which
  // makes both lists long enough to scroll.
  const many = Array.from({ length: 24 }, (_, i) => srv(`${i}`, 2, false, `${i % 2 ? '一' : i}`)),
    { ui } = login({ list: ok(many) })
  const { listFolder, elistServer } = ui,
    left = () => [listFolder, elistServer].map(({ scroller }) => scroller.value)
  tap(ui.imgSelect)
  tap(listFolder.getCell(3)!)
  for (const { scroller } of [listFolder, elistServer]) scroller.value = 100
  expect(left()).toEqual([100, 100])
  listFolder.selectedIndex = 2
  // Another folder sends only the servers back to the top; opening the box again fills the folders
  // anew and resets both lists.
  expect(left()).toEqual([100, 0])
  tap(ui.btnSrvBack)
  tap(ui.imgSelect)
  expect(left()).toEqual([0, 0])
})

test('a server that has opened meanwhile lets in whoever has looked at the list again', () => {
  const replies = { list: ok([srv('甲', 1, true)]) },
    { ui } = login(replies)
  tap(ui.btnEnter)
  replies.list = ok([srv('甲', 2, true)])
  // Opening the box asks for the list again, and the chosen entry is replaced by the new one with
  // the same code. Otherwise enter() would still see status 1.
  tap(ui.imgSelect)
  tap(ui.btnSrvBack)
  tap(ui.btnEnter)
  expect(told).toEqual(['notice 服务器维护中', 'preLoad'])
})

test('every failure is told, also that of a reply that never came', () => {
  const refused = { errorcode: 1, errormsg: '不行' }
  const [noServer, noLogin, noList, noTarget] = ['未找到登录服务器', '登录失败', '获取游戏区服列表失败', '游戏服务器信息获取失败']
  // Null stands for the reply that never came. A refusal is told in the server's own words for
  // exist, register and target, but an account login has a fixed text.
  const cases: [request: keyof typeof good, reply: unknown, told: string][] = [
    ['directory', null, `alert ${noServer}`],
    ['directory', ok({ serverList: [{ enabled: false }] }), `alert ${noServer}`],
    ['exist', null, `notice ${noLogin}`],
    ['exist', refused, 'notice 不行'],
    ['register', null, `notice ${noLogin}`],
    ['register', refused, 'notice 不行'],
    ['login', null, `alert ${noLogin}`],
    ['login', refused, `alert ${noLogin}`],
    ['list', null, `alert ${noList}`],
    ['list', ok([]), 'alert 未找到可用的服务器'],
    ['target', null, `alert ${noTarget}`],
    ['target', ok(undefined), `alert ${noTarget}`],
    ['target', ok({ url: 'ftp://h' }), `alert ${noTarget}`],
    ['target', refused, 'alert 不行'],
  ]
  for (const [request, reply, heard] of cases) {
    told = []
    // A name is registered only when exist answers false, so the cases of register need that reply
    // as well.
    const { man, ui } = login({ ...(request === 'register' && { exist: ok(false) }), [request]: reply })
    if (request === 'target') tap(ui.btnEnter)
    const text = told.map(line => line.replace('，请稍后重新尝试', ''))
    expect([request, text, man.isOpen]).toEqual([request, [heard], true])
    // what is told in passing leaves the account to be typed again
    expect(ui.boxDev.visible).toBe(heard.startsWith('notice'))
  }
})

test('a notice counts as seen only when the player could see it', () => {
  const opens = (content: string, list = good.list) => login({ list, notice: ok({ title: '题', content }) }).ui.boxNotice.visible
  // Exactly 20 characters, as many as count at the end of a notice.
  const news = '新闻'.repeat(10)
  // An empty list leaves the box around the notice hidden, so this notice is not stored as seen
  // and opens once more below.
  opens(news, ok([]))
  // New words in front leave the last 20 characters alone, so the notice counts as known; one more
  // character at the end shifts them and makes it new.
  expect([opens(news), opens(news), opens(`只改了开头${news}`), opens(`${news}！`)]).toEqual([true, false, false, true])
})

test('nothing in a notice has a meaning but coloured pieces and line breaks', () => {
  // Spaces become no-break spaces, and 《 》 turn into plain angle brackets that open no tag. A
  // piece takes its colour only from hex digits: red leaves 甲 uncoloured, while 0a0 colours 乙, and
  // what follows the second # is dropped.
  const cases: [content: string, shown: [text: string, color?: string][]][] = [
    ['甲 <ff0000#乙 丙>\n丁', [['甲\u00a0'], ['乙\u00a0丙', '#ff0000'], ['\n丁']]],
    ['《b》<b>&lt;<img src=x>', [['<b><b>&lt;<img\u00a0src=x>']]],
    ['<red#甲><0a0#乙#丙>', [['甲'], ['乙', '#0a0']]],
    ['<0a0#<a href="x">《/span》>', [['<0a0#<a\u00a0href="x"></span>>']]],
  ]
  for (const [content, shown] of cases)
    expect(parseHtml(noticeHtml(content)).map(({ text, color }) => (color ? [text, color] : [text]))).toEqual(shown)
})

test('the platform vouches for the player, and hears which server was chosen', () => {
  const reported = vi.fn()
  vi.stubGlobal('Palisor', { save: reported })
  Object.assign(GlobalConfig, { loginType: 2, platform: 'morlan', gameId: '1' })
  const platform = vi.spyOn(PlatformSdk, 'login').mockReturnValue()
  const { ui, asked } = login({})
  expect([ui.btnLogin.visible, ui.boxDev.visible]).toEqual([true, false])
  tap(ui.btnLogin)
  tap(ui.btnLogin)
  // One call came from the directory reply and one from the first tap; the second tap met a
  // resting button, which wakes after 1000 ms.
  expect(platform).toHaveBeenCalledTimes(2)
  stage.step(1000)
  tap(ui.btnLogin)
  expect(platform).toHaveBeenCalledTimes(3)
  // each tap is answered in the end: a second login would make the first one's token void
  for (const [accepted] of platform.mock.calls as unknown as [(player: object) => void][])
    accepted({ openid: 'o', sign: 's', ts: 3, channelid: 'c', isanti: 0, gameid: '7' })
  expect(ui.btnLogin.visible).toBe(false)
  // Three acceptances lead to a single login. The player's game id 7 has replaced the configured 1
  // by then, and the list is asked with the platform code of the account in the login reply, not
  // with the configured one.
  expect(asked).toEqual([
    `${GlobalConfig.loginSrv}?platformCode=morlan`,
    'http://h:1/login?openId=o&sign=s&timestamp=3&channelCode=c&antiAddict=0&platformCode=morlan&gameId=7&clientType=0',
    'http://h:1/list?platformCode=develop&gameId=7',
    GlobalConfig.noticeUrl,
  ])
  tap(ui.btnEnter)
  expect(reported).toHaveBeenCalledWith(expect.objectContaining({ datatype: 1, serverid: '1', servername: '乙', rolename: '' }))
  // Restoring mocks does not bring back stubbed globals, so this is done separately.
  vi.unstubAllGlobals()
})
