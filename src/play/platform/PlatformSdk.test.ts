/*
 * Checks how PlatformSdk hands calls on, with a stub in place of the page's platform. Each test
 * starts in a web page on the publisher's platform, with replies of status 200; by changing reply,
 * Palisor or GlobalConfig it makes up the other cases. What reached the platform is gathered in
 * asked, and what the player would read in told.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { LoginAlert } from '../../frame/LoginAlert'
import type { Answer, Palisor } from '../../frame/Palisor'
import { PlatformCode } from '../../frame/def/PlatformCode'
import { PlatformSdk } from './PlatformSdk'

/** What the platform was asked for, and what the player was told. */
let asked: unknown[][], told: string[], reply: Answer

beforeEach(() => {
  asked = []
  told = []
  reply = { status: 200, statusText: '<好>', data: { openid: 'o1', sign: 'secret' } }
  const ask =
    (name: string) =>
    (...args: unknown[]) => {
      // The callback is the last argument. It is called at once with the reply of that moment, so
      // tests can change reply between calls and check without waiting.
      const done = args.pop() as (answer: Answer) => void
      asked.push([name, ...args])
      done(reply)
    }
  const names = ['login', 'pay', 'isSupport', 'setShareInfo', 'share'] as const
  vi.stubGlobal('Palisor', Object.fromEntries(names.map(name => [name, ask(name)])) as unknown as Palisor)
  vi.spyOn(LoginAlert, 'show').mockImplementation(text => void told.push(`alert ${text}`))
  vi.spyOn(MsgBoxMan, 'show').mockImplementation(text => void told.push(`box ${text}`))
  // Assigned, not spied on, so restoreAllMocks() leaves it in place; the next test assigns it
  // anew.
  Object.assign(Managers, { noticeMan: { showNotice: (text: string) => told.push(`notice ${text}`) } })
  Object.assign(GlobalConfig, { platform: PlatformCode.MORLAN, isNative: false, shareTitle: '封神', basePath: 'res/' })
})
afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test('a login is answered only when the platform accepted it, and its signature stays out of the trace', () => {
  const accepted = vi.fn()
  // The login steps are traced only for this kind of user agent: WeChat without Mobile.
  vi.stubGlobal('navigator', { userAgent: 'Windows MicroMessenger' })
  PlatformSdk.login(accepted)
  expect(accepted.mock.calls).toEqual([[reply.data]])
  expect(GlobalConfig.loginLogArr).toEqual([
    'morlan登录开始,true,true',
    expect.stringMatching(/^morlan登录回调,.*"openid":"o1","sign":"\*\*\*"/),
  ])
  reply = { status: 500 }
  PlatformSdk.login(accepted)
  // No platform at all, and one without login: both give the same alert.
  for (const page of [undefined, {}]) {
    vi.stubGlobal('Palisor', page)
    PlatformSdk.login(accepted)
  }
  expect(accepted).toHaveBeenCalledOnce()
  expect(told).toEqual(['alert 平台登录失败，请稍后重新尝试', ...Array(2).fill('alert 未找到平台登录接口，请稍后重新尝试')])
})

test('a payment shows its answer, a failed one in the confirm box too', () => {
  PlatformSdk.pay({ id: 7 })
  reply.status = 400
  PlatformSdk.pay({ id: 8 })
  expect(asked).toEqual([
    ['pay', { id: 7 }],
    ['pay', { id: 8 }],
  ])
  reply = { status: 200 }
  PlatformSdk.pay({ id: 9 })
  // Payment 7 gives a notice, 8 the box and a notice, and 9, a success without text, nothing.
  expect(told).toEqual(['notice <好>', 'box &lt;好&gt;', 'notice <好>'])
})

test('friends see the configured title, and a picture that they can load; only what succeeded is answered', () => {
  vi.stubGlobal('location', { href: 'http://play/game/index.html?a=1' })
  const answers: unknown[] = []
  const tryAll = () => {
    PlatformSdk.checkCanShare(can => answers.push(can))
    PlatformSdk.setShareCallback(() => answers.push('set'))
    PlatformSdk.share(() => answers.push('shared'))
  }
  tryAll()
  reply.status = 400
  tryAll()
  // The first round succeeds three times; in the second only the question about sharing is
  // answered, with false.
  expect(answers).toEqual([true, 'set', 'shared', false])
  const info = { title: '封神', content: expect.any(String), imgurl: 'http://play/game/res/icon/Appicon.png' }
  expect(asked.slice(0, 3)).toEqual([
    ['isSupport', 'share'],
    ['setShareInfo', info],
    ['share', info],
  ])
})

test('in a web page there is no platform to log out of', () => {
  const logout = vi.fn()
  vi.stubGlobal('Palisor', { logout })
  // The platform offers logout, but isNative is false, so it is left alone.
  PlatformSdk.logout()
  expect(logout).not.toHaveBeenCalled()
})

test('in development nobody logs in through a platform, and logging out starts the client again', () => {
  GlobalConfig.platform = PlatformCode.DEVELOP
  const reload = vi.spyOn(GlobalConfig, 'reload').mockReturnValue(),
    shared = vi.fn()
  // No callback comes of this login; share() below is answered by DevelopSdk without asking the
  // platform.
  PlatformSdk.login(shared)
  PlatformSdk.logout()
  expect([reload.mock.calls.length, shared.mock.calls.length]).toEqual([1, 0])
  PlatformSdk.share(shared)
  expect([asked, shared.mock.calls.length]).toEqual([[], 1])
})
