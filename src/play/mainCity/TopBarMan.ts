import { clock, type Sprite, stats, type TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { type CmdName, type Command, GameCmd, type NetSpeed } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type Bodies, ItemType, MasterMsg, type MsgId, type Received } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { Managers, Popups } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** The backdrop of a notch reaches a little below it. */
const OVERLAP = 4
/** Screens whose coming and going decides between ingots and hero experience. */
const HERO_DETAIL = 'HeroDetail',
  SHOP = 'Shop'

const kilo = (bytes: number) => `${(bytes / 1000).toFixed(2)}k`

/** The player's name, level, power and wealth along the upper edge, over all full screens. */
export class TopBarMan extends BaseMan<'TopBar'> {
  private openScreens = new Set<string>()

  constructor() {
    super('TopBar')
    // the money tree lights the dot beside the copper from its first message on
    Popups.GoldMan.getIns()
  }

  /** Puts something into the strip of the bulletin, which shows no more than its own rectangle. */
  addChildBulletin(sprite: Sprite): void {
    this._ui?.boxBulletin.addChild(sprite)
  }

  showBulletinBack(): void {
    if (this._ui) this._ui.bulletinBack.visible = true
  }

  hideBulletinBack(): void {
    if (this._ui) this._ui.bulletinBack.visible = false
  }

  protected override getMsgs(): MsgId[] {
    return [MasterMsg.PROFILE_INFO_REC, MasterMsg.WALLET_REC, MasterMsg.LEVEL_EXP_REC]
  }

  protected override getCmds(): CmdName[] {
    return [GameCmd.CP_CHANGE, GameCmd.OPEN_UI, GameCmd.CLOSE_UI, GameCmd.NET_SPEED]
  }

  /** Built before the player's data, it hears of a message earlier than they do: it shows what the message says. */
  protected override exeMsg(...[body, id]: Received<'2.31' | '2.41' | '2.100'>) {
    this.createUI()
    if (id === MasterMsg.PROFILE_INFO_REC) this.showProfile(body.data)
    else if (id === MasterMsg.WALLET_REC) this.showWallet(body.data)
    else this.showLevel(body)
  }

  protected override exeCmd(...[data, name]: Command<'CPChange' | 'openUI' | 'closeUI' | 'netSpeed'>) {
    if (name === GameCmd.CP_CHANGE) this.showPower()
    else if (name === GameCmd.NET_SPEED) this.showTraffic(data)
    else this.screenChanged(data.uiName, name === GameCmd.OPEN_UI)
  }

  protected override initUI() {
    const { _ui: ui } = this,
      { notchHeight } = ScreenAdapter
    this.setLayer(1, 2)
    if (notchHeight > ui.imgNotch.height - OVERLAP) ui.imgNotch.height = notchHeight + OVERLAP
    RedDotMan.regDot(DotId.TOP_WEATH_M0, ui.dotM0)
    ui.boxBulletin.clip = true
    ui.labSrvTime.visible = ui.boxSpeed.visible = GlobalConfig.debug
    ui.labSrvTime.on('doubleClick', this, this.hideDebug)
    if (GlobalConfig.debug) clock.loop(500, this, this.showTime)
    ui.pbExp.value = 0
    this.chooseWealth()
  }

  protected override onClick({ target }: TapEvent) {
    const { btnAddM0, btnAddM1, btnSpace, btnAddHeroExp, labSrvTime, boxSpeed } = this._ui
    if (target === btnAddM0) Popups.GoldMan.getIns().openUI()
    else if (target === btnAddM1) Managers.payMan.openUI()
    else if (target === btnSpace) Managers.spaceMan.openUI()
    else if (target === btnAddHeroExp) PropGetInfoMan.getIns().showGetInfoDetail(WealthType.HERO_EXP, ItemType.WEALTH)
    else if (target === labSrvTime) boxSpeed.visible = !boxSpeed.visible
  }

  private showProfile({ name, headIcon, headFrame }: Bodies['2.31']['data']) {
    const { txtName, imgHead, imgFrame } = this._ui,
      head = TplMan.getTplInfo(TplName.HEAD, headIcon),
      frame = TplMan.getTplInfo(TplName.HEAD_FRAME, headFrame)
    txtName.text = name
    if (head) imgHead.skin = ResMan.getUrl(ResType.IMAGE_ICON, `head${head.icon}`)
    if (frame) imgFrame.skin = ResMan.getUrl(ResType.IMAGE_ICON, `headbox${frame.icon}`)
  }

  private showWallet({ m0, m1, heroExp }: Bodies['2.41']['data']) {
    this._ui.labM0.text = StrUtil.num2Str(m0)
    this._ui.labM1.text = StrUtil.num2Str(m1)
    this._ui.labHeroExp.text = StrUtil.num2Str(heroExp)
  }

  private showLevel({ level, exp }: Bodies['2.100']) {
    const row = TplMan.getTplInfo(TplName.LEVEL, level)
    this._ui.txtLv.text = level
    // the last level leads to no other: its bar is full
    if (row) this._ui.pbExp.value = Number(row.exp) ? exp / Number(row.exp) : 1
  }

  private showPower() {
    this.createUI()
    this._ui.labCP.text = this.data.master.cp
  }

  private screenChanged(name: string, opened: boolean) {
    if (name !== HERO_DETAIL && name !== SHOP) return
    if (opened) this.openScreens.add(name)
    else this.openScreens.delete(name)
    if (this._ui) this.chooseWealth()
  }

  /** Who looks at a hero wants to know of hero experience, who is in the shop of ingots. */
  private chooseWealth() {
    const { m1Box, heroExpBox } = this._ui
    heroExpBox.visible = this.openScreens.has(HERO_DETAIL) && !this.openScreens.has(SHOP)
    m1Box.visible = !heroExpBox.visible
  }

  private showTime() {
    this._ui.labSrvTime.text = `服务器时间：${new Date(this.data.serverTime).toLocaleString()}`
  }

  private showTraffic({ inFlow, inFlowMax, outFlow, outFlowMax, inNum, inNumMax, outNum, outNumMax }: NetSpeed) {
    if (!this.isOpen) return
    const { _ui: ui } = this
    ui.inFlow.text = `下行流量：${kilo(inFlow)}(${kilo(inFlowMax)})`
    ui.outFlow.text = `上行流量：${kilo(outFlow)}(${kilo(outFlowMax)})`
    ui.inNum.text = `下行数量：${inNum}(${inNumMax})`
    ui.outNum.text = `上行数量：${outNum}(${outNumMax})`
  }

  private hideDebug() {
    this._ui.labSrvTime.visible = this._ui.boxSpeed.visible = false
    stats.hide()
  }
}
