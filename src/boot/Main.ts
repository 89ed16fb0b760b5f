import { loader, startDisplay, stats } from '../engine'
import { GlobalConfig } from '../frame/GlobalConfig'
import { LoginAlert } from '../frame/LoginAlert'
import { LogicModule } from '../frame/LogicModule'
import { NativeBridge } from '../frame/NativeBridge'
import { NetClient } from '../frame/NetClient'
import { ResMan } from '../frame/ResMan'
import type { VersionMap } from '../protocol/assets'
import { LoginModule } from './LoginModule'

/** Uncaught errors that raise an alert in debug mode; the others are only reported. */
const MOST_ALERTS = 5

const ATLAS_MAP = 'fileconfig.json'

/** Takes the client from an empty page to its modules. */
export class Main {
  private errors = 0

  async start(parent: HTMLElement): Promise<void> {
    addEventListener('error', event => this.failed(event.message, event.error))
    addEventListener('unhandledrejection', ({ reason }) => this.failed(String(reason), reason instanceof Error ? reason : undefined))
    Object.assign(globalThis, { zorvReportError: GlobalConfig.reportError.bind(GlobalConfig) })
    if (new URLSearchParams(location.search).get('debug') === 'true') stats.show()
    LoginModule.register()
    loader.basePath = GlobalConfig.basePath
    const maps = this.loadMaps()
    await startDisplay(parent).catch(error => {
      // the page itself has to say so
      Object.assign(parent, { textContent: '无法显示画面，点击重试', onclick: GlobalConfig.reload })
      throw error
    })
    // its splash would lie over whatever there is to say
    if (GlobalConfig.isNative) this.greetShell()
    if (!(await maps)) return LoginAlert.show('基础资源载入发生错误，点击确定重新尝试')
    if (GlobalConfig.isNativeIOS) await this.checkReview()
    ResMan.getIns().init()
    LogicModule.getIns().init()
    NetClient.getIns().init()
    LoginModule.init()
  }

  /** The names under which resources lie on the server, and the atlases that hold the pictures. Without them nothing can show. */
  private async loadMaps(): Promise<boolean> {
    const release = `?v=${GlobalConfig.version}`,
      named = { [ATLAS_MAP]: ATLAS_MAP + release }
    loader.versions = named
    // both at once, for the atlas map has mostly no other name
    let atlases = load(ATLAS_MAP)
    const versions = (await load(`version.json${release}`)) as VersionMap | null
    loader.versions = { ...named, ...versions }
    if (versions?.[ATLAS_MAP]) {
      loader.cancel(ATLAS_MAP)
      loader.clear(ATLAS_MAP)
      atlases = load(ATLAS_MAP)
    }
    return !!versions && !!(await atlases)
  }

  private greetShell() {
    keepAwake()
    document.addEventListener('visibilitychange', keepAwake)
    Object.assign(globalThis, { zorvJSBridge: NativeBridge })
    if (GlobalConfig.loginType === 2) NativeBridge.shell!.onBack = () => NativeBridge.call('exit')
    NativeBridge.initUUID()
    NativeBridge.initGameId()
    NativeBridge.initChannelId()
    NativeBridge.call('hideSplash')
  }

  /** Whether the app store is reviewing this build. */
  private async checkReview(): Promise<void> {
    await new Promise<void>(resolve => NativeBridge.initIOSVerifyVersion(resolve))
    const versions = (await load(`iosVerifyVersion.json?v=${Date.now()}`)) as Record<string, unknown> | null
    const reviewed = versions?.[NativeBridge.gameId]
    NativeBridge.isIOSVerify = reviewed !== undefined && String(reviewed) === String(NativeBridge.iosVerifyVersion)
  }

  private failed(message: string, error?: Error) {
    const stack = error?.stack ?? error?.message
    const before = this.errors++
    if (!stack) return
    if (GlobalConfig.debug && before < MOST_ALERTS) alert(`出错啦，请把此信息截图给研发商\n${message}\n${stack}`)
    GlobalConfig.reportError('errorStack', stack)
  }
}

/** A hidden page loses its hold on the screen. */
const keepAwake = () => void (document.hidden || navigator.wakeLock?.request('screen').catch(() => {}))
const load = (address: string) => new Promise<unknown>(resolve => loader.load(address, resolve))
