import { clock, type LayoutNode, letMusicIn, loadAnims, loader, loadFonts, picturesOf } from '../engine'
import { GameCmd } from '../frame/GameCmd'
import { GameData } from '../frame/GameData'
import { GlobalConfig } from '../frame/GlobalConfig'
import { Logger } from '../frame/Logger'
import { LoginAlert } from '../frame/LoginAlert'
import { LogicModule } from '../frame/LogicModule'
import { NativeBridge } from '../frame/NativeBridge'
import { NetClient } from '../frame/NetClient'
import { ResMan } from '../frame/ResMan'
import { ResType } from '../frame/ResType'
import { TplMan } from '../frame/tpl/TplMan'
import { MsgBoxMan } from '../play/common/MsgBoxMan'
import { Managers } from '../play/Managers'
import { PrefaceMan } from '../play/preface/PrefaceMan'
import '../play/registry'
import { type Bodies, ConnectMsg, MasterMsg } from '../protocol'
import { ui } from '../ui'
import { StageConfig } from './StageConfig'

/** Ms for which the open city, or the story, waits for its pictures under the loading screen. */
const PATIENCE = 10_000
/** Ms for which the player's data wait to hear whether the client is too old: that question can get stuck alone. */
const VERSION_PATIENCE = 3000
/** Behind most pages. */
const PAGE = 'common/bg3.jpg'

/** Builds the features and leads the player from the login to the open city. */
export class PlayModule {
  private static _ins?: PlayModule
  /** Whether the client is too old: asked while the game loads, and again with every new connection. */
  private outdated?: Promise<boolean>

  /** @param first managers that are there already */
  static getIns(first: Record<string, object>): PlayModule {
    return (PlayModule._ins ??= new PlayModule(first))
  }

  private constructor(first: Record<string, object>) {
    Logger.log('PlayModule初始化')
    StageConfig.init()
    Managers.init(first)
    this.loadAhead()
  }

  /** What the city and the opening story need comes while the player logs in, then what most pages show, music, what moves in fights, and the fonts. */
  private loadAhead() {
    const pictures = [ui.MainCityUI, ui.MainTaskUI, ui.TopBarUI, ui.BottomBarUI, ui.PrefaceUI].flatMap(filesOf),
      { baseUI = [], shared = [] } = loader.atlas.atlases
    for (const address of [...baseUI, templates(), ...pictures, ...shared, PAGE]) loader.loadAhead(address)
    letMusicIn()
    loadAnims()
    void loadFonts()
  }

  /** The player has logged in. */
  load(): void {
    this.outdated = checkVersion()
    // whoever has no role sees the story, which covers the city, before it
    if (!GameData.getIns().loginMasterIdHex) for (const file of filesOf(ui.PrefaceUI)) loader.load(file)
    ResMan.load(ResType.ATLAS, 'baseUI', pages => {
      if (!pages) return this.failed('基础素材', '基础资源', 'baseUI', 1 / 5)
      Logger.log('baseUI加载完毕')
      this.loadTemplates()
    })
  }

  private loadTemplates() {
    Managers.loadingMan.updateProg('载入模板数据中...', 2 / 5)
    ResMan.load(ResType.TEMP, templates(), file => {
      if (!file) return this.templatesFailed()
      Logger.log('templates模板表载入完毕')
      Managers.loadingMan.updateProg('解析模板数据中...', 4 / 5)
      // small tables are parsed before `init` returns
      LogicModule.regCmd(GameCmd.TEMPLATES_PARSED, this, this.connect)
      TplMan.getIns().init(file as ArrayBuffer, () => this.templatesFailed())
    })
  }

  private templatesFailed() {
    this.failed('模板数据', '模板数据', 'templates', 2 / 5)
  }

  /** Ends the start in an alert, whose button begins it anew. */
  private failed(shown: string, told: string, file: string, share: number) {
    Managers.loadingMan.updateProg(`${shown}载入发生错误...`, share)
    LoginAlert.show(`${told}载入发生错误，点击确定重新尝试`)
    GlobalConfig.reportError('resLoadFail', `${file}加载失败`)
  }

  private connect() {
    Managers.loadingMan.updateProg('连接游戏服务器中...', 5 / 5)
    LogicModule.regMsg(ConnectMsg.SERVER_CONNECTED_REC, this, this.connected)
    LogicModule.regMsg(MasterMsg.INIT_COMPLETE_REC, this, () => {
      const seen = GlobalConfig.masterCreated ? undefined : filesOf(ui.PrefaceUI)
      Managers.loadingMan.endProg(() => loader.whenCalm(PATIENCE, () => Managers.loadingMan.closeUI(), seen))
    })
    LogicModule.regCmd(GameCmd.SOCKET_CONNECTED, this, this.openHub)
    LogicModule.regCmd(GameCmd.SOCKET_UNREADABLE, this, () => LoginAlert.show('服务器数据有误，点击确定重新尝试'))
    NetClient.getIns().connect()
  }

  /** Under the loading screen. */
  private openHub() {
    Managers.topBarMan.openUI()
    Managers.bottomBarMan.openUI()
    Managers.mainCityMan.openUI()
  }

  private async connected({ code, note, masterCreated, openTime, mergeTime, timestamp, zone = GameData.getIns().zone }: Bodies['1.1']) {
    GlobalConfig.serverConnected = code === 0
    if (code) return LoginAlert.show(note)
    Logger.log('服务器连接完毕')
    GlobalConfig.masterCreated = masterCreated
    const times = { openSrvTimeBase: openTime, combinedSrvTimeBase: mergeTime, serverTime: timestamp, zone }
    Object.assign(GameData.getIns(), { ...times, masterCreated })
    if (!masterCreated) PrefaceMan.getIns().openUI()
    LogicModule.sendCmd(GameCmd.SERVER_CONNECTED)
    const outdated = await Promise.race([this.outdated ?? checkVersion(), unknownVersion()])
    this.outdated = undefined
    if (outdated) this.askForUpdate()
    else LogicModule.sendMsg(MasterMsg.INIT_INFO_REQ)
  }

  private askForUpdate() {
    // it would lie over the question
    Managers.loadingMan.closeUI()
    MsgBoxMan.show('您的游戏客户端版本已经过时，点击确定将自动为您更新并重新登录游戏', () => GlobalConfig.reload())
  }
}

const templates = () => GlobalConfig.templatesName || (NativeBridge.isIOSVerify ? 'templates_iosVerify.bin' : 'templates.bin')
/** The files that the pictures of a screen lie in. */
const filesOf = (layout: LayoutNode) => picturesOf(layout).map(picture => loader.fileOf(picture))
const unknownVersion = () => new Promise<false>(answer => clock.once(VERSION_PATIENCE, answer, answer, [false]))
const checkVersion = () => new Promise<boolean>(answer => GlobalConfig.checkClientVersionOutOfDate(answer))
