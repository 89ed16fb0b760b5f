/*
 * Passes what the client asks for on to the publisher's platform and turns its replies into
 * callbacks or messages to the player. Two instances of one class differ only in where they find
 * the platform: on the page or in the native shell. A reply counts as success only with status
 * 200; failed logins and payments are told to the player, a refused share is not.
 */
import { answer, type Callback } from '../../engine/Handler'
import { escapeHtml } from '../../engine/text/markup'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { Logger } from '../../frame/Logger'
import { LoginAlert } from '../../frame/LoginAlert'
import { NativeBridge } from '../../frame/NativeBridge'
import type { Answer, Palisor, PlatformLogin, PlatformReport, ShareInfo } from '../../frame/Palisor'

const OK = 200

/** The publisher's platform. Callbacks run only when it has done what it was asked for. */
class MorlanSdk {
  /**
   * The platform is looked up anew at each call, so it may appear after this module has loaded.
   */
  constructor(private find: () => Palisor | undefined) {}

  login(callback: Callback<[PlatformLogin]>) {
    const platform = this.find()
    this.trace(`morlan登录开始,${!!platform},${!!platform?.login}`)
    if (!platform?.login) return LoginAlert.show('未找到平台登录接口，请稍后重新尝试')
    platform.login(reply => {
      // hideSign is applied at each depth of the reply, so a sign inside data is masked as well.
      this.trace(`morlan登录回调,${JSON.stringify(reply, hideSign)}`)
      if (reply.status === OK) answer(callback, reply.data!)
      else LoginAlert.show('平台登录失败，请稍后重新尝试')
    })
  }

  /** A web page has nothing to leave. */
  logout() {
    if (GlobalConfig.isNative) this.find()?.logout?.()
  }

  pay(order: unknown) {
    this.find()?.pay(order, ({ status, statusText }) => {
      // The platform's own text comes first; without one, a success stays silent and a failure
      // gets the general text.
      const text = statusText || (status === OK ? '' : '支付失败，请稍后重新尝试')
      // A failure is shown twice; only the box is given escaped text, the notice gets it as it
      // came.
      if (status !== OK) MsgBoxMan.show(escapeHtml(text))
      if (text) Managers.noticeMan.showNotice(text)
    })
  }

  checkCanShare(callback: Callback<[boolean]>) {
    const platform = this.find()
    if (platform) platform.isSupport('share', ({ status }) => answer(callback, status === OK))
    else answer(callback, false)
  }

  /** Tells the platform what friends will see. */
  setShareCallback(callback: Callback) {
    this.find()?.setShareInfo(shareInfo(), whenOk(callback))
  }

  share(callback: Callback) {
    this.find()?.share(shareInfo(), whenOk(callback))
  }

  reportSrvSelect(report: PlatformReport) {
    this.save('选服', report)
  }
  reportCreateRole(report: PlatformReport) {
    this.save('创角', report)
  }
  reportSrvLogin(report: PlatformReport) {
    this.save('登陆', report)
  }
  reportLevelUp(report: PlatformReport) {
    this.save('升级', report)
  }

  private save(occasion: string, report: PlatformReport) {
    Logger.log('morlan数据上报', occasion, report)
    this.find()?.save(report)
  }

  /** Logins from the desktop window of WeChat fail in ways of their own. */
  private trace(text: string) {
    if (/MicroMessenger/i.test(navigator.userAgent) && !/Mobile/i.test(navigator.userAgent)) GlobalConfig.loginCheckLog(text)
  }
}

/** In a web page. */
export const MorlanWebSdk = new MorlanSdk(() => (globalThis as { Palisor?: Palisor }).Palisor)
export const MorlanNativeSdk = new MorlanSdk(() => NativeBridge.shell?.platform)

/** What proves a login is nobody else's business. */
const hideSign = (key: string, value: unknown) => (key === 'sign' ? '***' : value)
/**
 * Drops a refusal silently: the caller hears nothing, unlike in checkCanShare.
 */
const whenOk =
  (callback: Callback) =>
  ({ status }: Answer) =>
    status === OK && answer(callback)

function shareInfo(): ShareInfo {
  const { shareTitle, basePath } = GlobalConfig,
    picture = new URL(`${basePath}icon/Appicon.png`, globalThis.location?.href)
  return { title: shareTitle, content: '登录即送五星英雄，轻松开局，一路前行！', imgurl: picture.href }
}
