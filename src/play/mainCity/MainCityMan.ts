import { clock, Image, type Label, type Sprite } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { PlatformCode } from '../../frame/def/PlatformCode'
import { type Screen, Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { Movement } from '../../uiScript/Movement'
import { ScaleClick } from '../../uiScript/ScaleClick'
import { Celebrations } from '../common/Celebrations'
import { Panorama } from '../common/Panorama'
import { Managers, Popups } from '../Managers'
import { open } from '../action/GameAction'
import { RedDotMan } from '../redDot/RedDotMan'
import { buildings, type Entry, entries } from './entries'
import { LimitActEnterMan } from './LimitActEnterMan'
import { MainTaskMan } from './MainTaskMan'
import { TopBtnId } from './TopBtnId'
import { TopButtons } from './TopButtons'

/** Features that are there for good: their activity buttons show as soon as the function is open. */
const lasting: [id: TopBtnId, funcId: FuncId][] = [
  [TopBtnId.TREASURE, FuncId.TREASURE],
  [TopBtnId.WELFARE, FuncId.SIGN],
  [TopBtnId.RECHARGE, FuncId.PAY],
  [TopBtnId.FOLLOW_WECHAT, FuncId.FOLLOW_WECHAT],
]

/** So far the city stands higher on a short screen: the buttons below cover no sign. */
const LIFT = 115
/** So many ms after the player's return popups open by themselves, unless a guide has come before, or he has gone on. */
const GREET_AFTER = 400

/** A popup that opens by itself while it is on offer. */
type Greeter = Screen & { readonly actOpen: boolean }

/** The city, from which everything is reached. */
export class MainCityMan extends BaseMan<'MainCity'> {
  override readonly isHome = true
  private topButtons!: TopButtons
  /** What opens at the next return, and whether it is still due then. */
  private readonly greeters = new Map<Greeter, () => boolean>()
  /** Whether a page lies over the city. */
  private isCovered = false

  constructor() {
    super('MainCity')
    // it has to hear when the player's data are complete
    LimitActEnterMan.getIns()
  }

  /** An activity button shows while anybody holds it on. */
  setTopBtnOpen(id: TopBtnId, owner: unknown, open: boolean): void {
    this.createUI()
    this.topButtons.hold(id, owner, open)
  }

  /**
   * The same until a moment, with the time left below the button; `Infinity` counts nothing, and 0 lets it go.
   * To be called in `tell()`, which runs once more a second after the time is up: if nothing has followed by then, `ended` runs.
   */
  holdUntil(id: TopBtnId, owner: unknown, end: number, ended?: () => void): void {
    this.createUI()
    this.topButtons.holdUntil(id, owner, end, ended)
  }

  /** Opens a popup when the player next returns to the city and no guide leads him, if it is still on offer, and due, then. */
  openAtReturn(man: Greeter, isDue = () => true): void {
    this.greeters.set(man, isDue)
  }

  /** The time left below an activity button; an empty text takes it away. */
  showCdTime(id: TopBtnId, text: string): void {
    this.createUI()
    this.topButtons.showCdTime(id, text)
  }

  showRuneGiftCdTime(text: string): void {
    this.showCdTime(TopBtnId.RUNE_GIFT, text)
  }

  showRuneReforgeGiftCdTime(text: string): void {
    this.showCdTime(TopBtnId.RUNEREFORGECARD, text)
  }

  /** How long a choice in the endless trial still waits; nothing hides the button that leads there. */
  showEndlessBuff(text: string): void {
    this.createUI()
    this._ui.boxEndlessBuff.visible = !!text
    this._ui.labEndlessCd.text = text
  }

  /** How many things wait behind a button: unread letters, for instance. */
  showNum(button: 'btnFriend' | 'btnMail' | 'btnChat', num: number): void {
    this.createUI()
    this._ui[`${button}NumBox`].visible = num > 0
    this._ui[`${button}NumLab`].text = Math.min(num, 99)
  }

  /** There is an envelope of the guild to grab. */
  showEnvelope(on: boolean): void {
    this.createUI()
    this._ui.guildEnvelopeBox.visible = on
  }

  /** Crossed swords over a building tell that a battle of its function goes on. */
  setInBattle(funcId: number, inBattle: boolean): void {
    this.createUI()
    const building = buildings.find(entry => entry[3] === funcId),
      area = building && this._ui[areaOf(building)]
    area?.getChildByName('battle')?.dispose()
    if (!area || !inBattle) return
    const swords = new Image('img/baseUI/CP.png').apply({ name: 'battle', width: 72, height: 72, centerX: 0, y: 40 })
    new Movement().attach(swords)
    area.addChild(swords)
  }

  showLimitAct(): void {
    this._ui.boxLimitActEnter.visible = true
  }

  hideLimitAct(): void {
    this._ui.boxLimitActEnter.visible = false
  }

  isHitLimitAct({ x, y }: { x: number; y: number }): boolean {
    const { btnLimitActEnter: button } = this._ui,
      at = button.stageToLocal(x, y)
    return at.x >= 0 && at.y >= 0 && at.x < button.width && at.y < button.height
  }

  /** Holds on the buttons of features that are there for good. Beginners are not led away from their first steps by any. */
  override draw() {
    this._ui.boxActivity.visible = !Managers.guideMan.isLeading
    for (const [id, funcId] of lasting) this.setTopBtnOpen(id, this, Managers.funcMan.checkFuncOpen(funcId, false))
  }

  protected override hears(): Hears {
    return {
      [GameCmd.OPEN_UI]: ({ uiName }) => this.followScreens(uiName === this.uiClass),
      [GameCmd.CLOSE_UI]: () => this.followScreens(),
    }
  }

  protected override initUI() {
    const { _ui: ui } = this
    ui.scroller = new Panorama(ui, [ui.boxLayer5, ui.boxLayer4, ui.boxLayer3, ui.boxLayer2, ui.boxLayer1], LIFT)
    for (const entry of entries) this.bind(ui[entry[0]], entry)
    // a press on a building shows on its sign
    for (const entry of buildings) new ScaleClick(ui[entry[0]]).attach(ui[areaOf(entry)])
    for (const [box, skin] of [
      [ui.boxEffect1, 'zhucheng/near'],
      [ui.boxEffect2, 'zhucheng/far'],
    ] as const)
      box.addChild(new UIEffect(skin)).pos(box.width / 2, box.height / 2)
    this.topButtons = new TopButtons(ui)
    Managers.funcMan.regFuncImg(FuncId.VIDEO, ui.btnVideo, 2)
    ui.btnBattleTest.visible = ui.btnGM.visible = GlobalConfig.platform === PlatformCode.DEVELOP
  }

  protected override afterOpen() {
    MainTaskMan.getIns().showIn(this._ui.mainTaskBox)
    Managers.bottomBarMan.selectEnter(0)
  }

  protected override taps(): Taps<'MainCity'> {
    const { btnExpand, boxExpand } = this._ui,
      enter = Object.fromEntries(entries.map(entry => [entry[0], () => this.enter(entry)]))
    return {
      ...(enter as Record<(typeof entries)[number][0], () => void>),
      ...Object.fromEntries(buildings.map(entry => [areaOf(entry), () => this.enter(entry)])),
      btnExpand: () => {
        boxExpand.visible = !boxExpand.visible
        btnExpand.skin = `img/baseUI/${boxExpand.visible ? 'collapse' : 'expand'}.png`
      },
      btnFold2: () => this.topButtons.fold(),
      btnLimitActEnter: () => LimitActEnterMan.getIns().clickToList(),
      btnFollowWechat: () => Popups.WeChatMan.getIns().openUI(),
      guildEnvelopeBox: () => Popups.GuildEnvelopeMan.getIns().openTabIndex(1),
    }
  }

  /** The player returns when the city opens, or when the last page over it has closed. */
  private followScreens(isBack = false) {
    const wasCovered = this.isCovered
    this.isCovered = Screens.open.some(({ placement }) => placement === 'full')
    if (isBack || (wasCovered && !this.isCovered)) clock.once(GREET_AFTER, this, this.greet)
  }

  /** They wait for one another, and for the next return where the player has gone on meanwhile. */
  private greet() {
    if (this.isAlone)
      for (const [man, isDue] of this.greeters)
        Celebrations.add(man, () => this.isAlone && this.greeters.delete(man) && man.actOpen && isDue() && man.openUI(), true)
  }

  /** Nothing is open over the city, and nobody leads the player. */
  private get isAlone(): boolean {
    return !Managers.guideMan.isOpen && Screens.open.every(screen => screen === this || screen.placement === 'standing')
  }

  /** Opens what lies behind a button, or tells why it is closed. */
  private enter([, target, , funcId]: Entry) {
    if (target && (!funcId || Managers.funcMan.checkFuncOpen(funcId))) open(typeof target === 'string' ? [target] : target)
  }

  /** Sets the red dot and the lock that a button may carry. Without a lock, it is grey while it is closed. */
  private bind(button: Sprite, [, , dotId, funcId = 0]: Entry) {
    const dot = button.getChildByName('dot'),
      lock = button.getChildByName('lock')
    if (dot && dotId) RedDotMan.regDot(dotId, dot)
    if (funcId) Managers.funcMan.regFuncImg(funcId, lock ?? button, lock ? 1 : 0)
    if (!lock) return
    const { worldLevel } = TplMan.getTplInfo(TplName.FUNC_OPEN, funcId) ?? {}
    lock.getChildByName<Label>('lab')!.text = Managers.funcMan.getOpenTip(funcId) || `世界等级${worldLevel}级开启`
  }
}

/** Where taps on the building itself count. */
const areaOf = ([button]: Entry) => button.replace('btn', 'box') as 'boxShop'
