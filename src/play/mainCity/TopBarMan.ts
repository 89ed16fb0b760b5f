import { clock, type Sprite, stats } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd, type NetSpeed } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { ItemType } from '../../protocol'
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

  override draw() {
    const { _ui: ui } = this,
      { name, profile, wallet, level, exp, cp } = this.data.master
    // it opens before the server has sent them
    if (!name) return
    const head = TplMan.getTplInfo(TplName.HEAD, profile.headIcon),
      frame = TplMan.getTplInfo(TplName.HEAD_FRAME, profile.headFrame),
      row = TplMan.getTplInfo(TplName.LEVEL, level)
    ui.txtName.text = name
    if (head) ui.imgHead.skin = ResMan.getUrl(ResType.IMAGE_ICON, `head${head.icon}`)
    if (frame) ui.imgFrame.skin = ResMan.getUrl(ResType.IMAGE_ICON, `headbox${frame.icon}`)
    ui.txtLv.text = level
    // the last level leads to no other: its bar is full
    if (row) ui.pbExp.value = Number(row.exp) ? exp / Number(row.exp) : 1
    ui.labCP.text = cp
    ui.labM0.text = StrUtil.num2Str(wallet.m0)
    ui.labM1.text = StrUtil.num2Str(wallet.m1)
    ui.labHeroExp.text = StrUtil.num2Str(wallet.heroExp)
  }

  protected override hears(): Hears {
    return {
      [GameCmd.OPEN_UI]: ({ uiName }) => this.screenChanged(uiName, true),
      [GameCmd.CLOSE_UI]: ({ uiName }) => this.screenChanged(uiName, false),
      [GameCmd.NET_SPEED]: speed => this.isOpen && this.showTraffic(speed),
    }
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

  protected override taps(): Taps<'TopBar'> {
    const { boxSpeed } = this._ui
    return {
      btnAddM0: () => Popups.GoldMan.getIns().openUI(),
      btnAddM1: () => Managers.payMan.openUI(),
      btnSpace: () => Managers.spaceMan.openUI(),
      btnAddHeroExp: () => PropGetInfoMan.getIns().showGetInfoDetail(WealthType.HERO_EXP, ItemType.WEALTH),
      labSrvTime: () => (boxSpeed.visible = !boxSpeed.visible),
    }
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
