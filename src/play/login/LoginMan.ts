import { md5 } from 'js-md5'
import { clock, type Label, stage, type TapEvent } from '../../engine'
import { SkeletonAni } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameIdDef } from '../../frame/def/GameIdDef'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig, type PageConfig } from '../../frame/GlobalConfig'
import { LoginAlert } from '../../frame/LoginAlert'
import type { PlatformLogin } from '../../frame/Palisor'
import { PlatformSdk } from '../platform/PlatformSdk'
import { Occasion, report } from '../platform/report'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { SoundMan } from '../../frame/SoundMan'
import { Storage } from '../../frame/Storage'
import type { Directory, GameServerInfo, LoginData, LoginNotice, MasterEntry } from '../../protocol'
import { Managers } from '../Managers'
import type { ServerItem } from './LoginServerCell'
import { loginRequests, type Reply } from './loginRequests'
import { noticeHtml } from './noticeHtml'
import { likelyServer, PLAYED, type ServerEntry, type ServerFolder, SrvStatus, signOf, sortServers } from './servers'

/** Under which the device remembers the last account typed and the last notice seen. */
const ACCOUNT_KEY = 'dAcc',
  NOTICE_KEY = 'md5_notice_old'
/** A notice is new when so many characters at its end are. */
const NOTICE_END = 20
/** So many taps into the corner of the stage let testers see hidden servers. */
const CORNER_TAPS = 10,
  CORNER = 100
/** Heights in the list of servers. */
const SERVER_ROW = 80,
  ROLE_ROW = 50
/** Ms for which the platform's login button rests after a tap. */
const LOGIN_REST = 1000

/** What the boot page may say of this screen besides. */
interface LoginSettings extends PageConfig {
  /** Stands in the password field at the start. */
  devPassword?: string
  /** Who publishes the game, and with whose leave. */
  rightsHolder?: string
  publicationNo?: string
  operator?: string
  approvalNo?: string
}

const LOGIN_FAILED = '登录失败，请稍后重新尝试'

/**
 * Takes the player from the first screen to a game server: a login server is picked, the player logs in by account or through
 * the platform, chooses a server, and enters. What fails for good ends in an alert, whose button starts the client again.
 */
export class LoginMan extends BaseMan<'Login'> {
  override readonly showsAtOnce = true
  private _masterList: MasterEntry[] = []
  private showUnOpenServer = 0
  /** Once an account was found or made, names are no longer checked. */
  private _devAccExist = false
  private autoChosen = false
  private serverReqing = false
  /** A login is under way, or done. */
  private isLoggingIn = false
  private _account?: LoginData['account']
  private _srvList: ServerEntry[] = []
  private _folderList: ServerFolder[] = []
  private _selectSrv?: ServerEntry
  private _selectMaster?: string
  private noticeDigest = ''
  private modelEffect?: SkeletonAni

  constructor() {
    super('Login')
  }

  protected override hears(): Hears {
    return { [GameCmd.LOGIN]: () => this.begin() }
  }

  private begin() {
    ResMan.load(ResType.ATLAS, 'preUI', () => {
      this.openUI()
      loginRequests.directory(reply => this.pickLoginServer(reply))
    })
  }

  protected override initUI(): void {
    // its background fills the place beside the notch too
    this._ui.top = -ScreenAdapter.notchHeight
    const settings: LoginSettings = GlobalConfig
    this._ui.labVer.text = `版本号：${settings.clientVersion}`
    this._ui.dPwd.text = settings.devPassword
    for (const name of ['rightsHolder', 'publicationNo', 'operator', 'approvalNo'] as const) {
      const line = this._ui.boxZizhi.getChildByName<Label>(name)!
      line.visible = !!settings[name]
      line.text += settings[name]
    }
    this._ui.listFolder.selectHandler = index => this.showFolder(index)
  }

  protected override afterOpen(): void {
    SoundMan.playMusic('bgm_launch.mp3')
    stage.on('click', this, this.countCorner)
    this._ui.boxZizhi.visible = String(GlobalConfig.gameId) !== GameIdDef.OVERSEAS
    this.modelEffect ??= this._ui.boxModel.addChild(new SkeletonAni('denglu/denglu')).pos(375, 1300)
  }

  protected override afterClose(): void {
    stage.off('click', this, this.countCorner)
    this.modelEffect?.dispose()
    this.modelEffect = undefined
  }

  protected override taps(): Taps<'Login'> {
    const { boxNotice } = this._ui,
      closeNotice = () => (boxNotice.visible = false)
    return {
      dlogin: () => this.loginByAccount(),
      btnLogin: () => this.loginAgain(),
      imgSelect: () => this.openServers(),
      btnSrvBack: () => this.showStart(true),
      btnEnter: () => this.enter(),
      btnNotice: () => (boxNotice.visible = true),
      btnNoticeClose: closeNotice,
      btnNoticeSure: closeNotice,
    }
  }

  private countCorner({ stageX, stageY }: TapEvent) {
    if (stageX < CORNER && stageY < CORNER) this.showUnOpenServer++
  }

  private pickLoginServer(reply: Reply<Directory>) {
    const servers = reply?.data?.serverList?.filter(({ enabled }) => enabled)
    if (!servers?.length) return LoginAlert.show('未找到登录服务器，请稍后重新尝试')
    // the first and the last one get half as many players as those between
    const { scheme, host, port } = servers[Math.round(Math.random() * (servers.length - 1))]
    this.data.loginServer = { url: `${scheme}://${host}:${port}`, path: reply!.data!.path }
    if (GlobalConfig.loginType !== 1) return this.loginThroughPlatform()
    this._ui.boxDev.visible = true
    this._ui.dAcc.text = Storage.get(ACCOUNT_KEY)
  }

  /** A name that nobody has yet is registered on the way. */
  private loginByAccount() {
    const name = this._ui.dAcc.text,
      password = this._ui.dPwd.text
    if (this.isLoggingIn) return
    this.isLoggingIn = true
    if (this._devAccExist) return this.sendAccount(name, password)
    loginRequests.exist(name, reply => {
      if (!this.accepts(reply)) return
      if (reply!.data) this.sendAccount(name, password)
      else loginRequests.register(name, password, reply => this.accepts(reply) && this.sendAccount(name, password))
    })
  }

  /** Tells the player what is wrong, who can then type something else. */
  private accepts(reply: Reply<unknown>): boolean {
    if (reply && !reply.errorcode) return true
    this.isLoggingIn = false
    Managers.noticeMan.showNotice(reply?.errormsg || LOGIN_FAILED)
    return false
  }

  private sendAccount(name: string, password: string) {
    this._devAccExist = true
    loginRequests.login(name, password, reply => {
      this.loggedIn(reply, LOGIN_FAILED)
      Storage.set(ACCOUNT_KEY, name)
      this._ui.boxDev.visible = false
      loginRequests.notice(reply => this.showNotice(reply))
    })
  }

  /** However often the player has asked the platform, its first yes counts: another login would make this one's token void. */
  private loginThroughPlatform() {
    const { btnLogin } = this._ui
    btnLogin.visible = true
    PlatformSdk.login((player: PlatformLogin) => {
      if (this.isLoggingIn) return
      this.isLoggingIn = true
      btnLogin.visible = false
      GlobalConfig.gameId = player.gameid || GlobalConfig.gameId
      loginRequests.platformLogin(player, reply => this.loggedIn(reply, reply?.errormsg || LOGIN_FAILED))
      loginRequests.notice(reply => this.showNotice(reply))
    })
  }

  private loginAgain() {
    const { btnLogin } = this._ui
    btnLogin.mouseEnabled = false
    clock.once(LOGIN_REST, this, () => (btnLogin.mouseEnabled = true))
    this.loginThroughPlatform()
  }

  private loggedIn(reply: Reply<LoginData>, failure: string) {
    if (reply?.errorcode !== 0 || !reply.data) return LoginAlert.show(failure)
    const { token, account, masterList } = reply.data
    this.data.token = token
    this._account = account
    this._masterList = masterList ?? []
    this.askServers()
  }

  private askServers() {
    loginRequests.servers(this._account!, reply => this.showServers(reply))
  }

  private showServers(reply: Reply<ServerEntry[]>) {
    // the player has entered meanwhile
    if (!this.isOpen) return
    if (reply?.errorcode !== 0 || !reply.data) return LoginAlert.show('获取游戏区服列表失败，请稍后重新尝试')
    if (!reply.data.length) return LoginAlert.show('未找到可用的服务器，请稍后重新尝试')
    this._srvList = reply.data
    this._ui.boxEnter.visible = true
    this.noticeSeen()
    this.fillFolders()
    if (!this.autoChosen) this.choose(...likelyServer(this._srvList, this._masterList))
    this.autoChosen = true
  }

  private fillFolders() {
    const { listFolder } = this._ui
    this._folderList = sortServers(this._srvList, this._masterList, this.showUnOpenServer >= CORNER_TAPS)
    const chosen = this._folderList.flatMap(folder => folder.srvList).find(({ code }) => code === this._selectSrv?.code)
    if (chosen) this.showChosen((this._selectSrv = chosen))
    listFolder.array = this._folderList
    listFolder.scrollTo(0)
    listFolder.selectedIndex = 0
    this.showFolder(0)
  }

  private showFolder(index: number) {
    const items: ServerItem[] = this._folderList[index].srvList.map((srvInfo, i) => ({
      srvInfo,
      expand: false,
      size: SERVER_ROW,
      expandHandler: () => this.expand(items, i),
      selectHandler: (server, masterIdHex) => this.choose(server, masterIdHex),
    }))
    this._ui.elistServer.array = items
    this._ui.elistServer.scrollTo(0)
    this._ui.labNone.visible = !items.length && index === PLAYED
  }

  /** Unfolds the roles of one server, or folds them up again. All others are folded up. */
  private expand(items: ServerItem[], index: number) {
    for (const [i, item] of items.entries()) {
      item.expand = i === index && !item.expand
      item.size = SERVER_ROW + (item.expand ? ROLE_ROW * (item.srvInfo.roleList?.length ?? 0) : 0)
    }
    this._ui.elistServer.refresh()
  }

  /** Not while the player enters one of them. */
  private openServers() {
    if (this.serverReqing) return
    this.showStart(false)
    this.askServers()
  }

  /** Shows the start box, or the server box in its place. */
  private showStart(visible: boolean) {
    this._ui.boxStart.visible = visible
    this._ui.boxServer.visible = !visible
  }

  private choose(server: ServerEntry, masterIdHex?: string) {
    this._selectSrv = server
    this._selectMaster = server.roleList && masterIdHex
    this.showChosen(server)
    this.showStart(true)
  }

  private showChosen(server: ServerEntry) {
    const { srvName, imgState, roleName } = this._ui
    const roles = server.roleList ?? []
    const role = roles.find(({ masterIdHex }) => masterIdHex === this._selectMaster) ?? roles[0]
    srvName.text = server.name
    imgState.skin = signOf(server)
    roleName.text = role ? `${role.masterName}(${role.masterLevel}级)` : '尚未创角'
  }

  private enter() {
    if (!this._selectSrv) return
    const { status, code, index, name } = this._selectSrv
    if (status !== SrvStatus.OPEN) return Managers.noticeMan.showNotice('服务器维护中')
    if (this.serverReqing) return
    this.serverReqing = true
    loginRequests.connectTarget(code, reply => this.leave(reply))
    Object.assign(this.data, { zoneIndex: index, zoneCode: code, zoneName: name, loginMasterIdHex: this._selectMaster })
    Object.assign(GlobalConfig, { zoneCode: code, zoneName: name })
  }

  /** The login is over: the game loads. */
  private leave(reply: Reply<GameServerInfo>) {
    this.serverReqing = false
    const failure = '游戏服务器信息获取失败，请稍后重新尝试'
    if (reply?.errorcode) return LoginAlert.show(reply.errormsg || failure)
    if (!reply?.data || !/^wss?:/.test(reply.data.url)) return LoginAlert.show(failure)
    this.data.gameServer = reply.data
    this.closeUI()
    this.sendCmd(GameCmd.PRE_LOAD)
    report(Occasion.SRV_SELECT)
  }

  private showNotice(reply: Reply<LoginNotice>) {
    if (!this.isOpen || !reply?.data) return
    const { content, title } = reply.data
    const { htmlNotice, labTitle, boxNotice } = this._ui
    htmlNotice.innerHTML = noticeHtml(content)
    labTitle.text = title
    this.noticeDigest = md5([...content].slice(-NOTICE_END).join(''))
    if (this.noticeDigest !== Storage.get(NOTICE_KEY)) boxNotice.visible = true
    this.noticeSeen()
  }

  /** A notice opens by itself until it was really seen: its box lies in one that waits for the server list. */
  private noticeSeen() {
    const { boxEnter, boxNotice } = this._ui
    if (boxEnter.visible && boxNotice.visible && this.noticeDigest) Storage.set(NOTICE_KEY, this.noticeDigest)
  }
}
