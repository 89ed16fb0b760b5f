import { answer, type Callback, clock, DESIGN_HEIGHT, type Sprite, stage } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { NetClient } from '../../frame/NetClient'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { SoundMan } from '../../frame/SoundMan'
import { Storage } from '../../frame/Storage'
import { TplMan } from '../../frame/tpl/TplMan'
import { BattleMsg, type BattleScript } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { Managers } from '../Managers'
import { PositionCampMan } from '../position/PositionCampMan'
import { BattlebuffMan } from './battleBuff/BattlebuffMan'
import { BattleInfo, stopBattleMusic } from './BattleInfo'
import { BattleLoadingMan } from './BattleLoadingMan'
import { BattleShow, isBoss } from './BattleShow'
import { BattleStatisMan } from './BattleStatisMan'
import { BattlePlay } from './script/BattlePlay'
import type { BattleActor } from './stage/BattleActor'
import { BattleAuxAnim } from './stage/BattleAuxAnim'
import { battleClock } from './stage/BattleClock'
import { BattlePlotMan } from './stage/BattlePlotMan'
import { BattleResLoader } from './stage/BattleResLoader'
import { BattleTween } from './stage/BattleTween'
import { EffectAnim } from './stage/EffectAnim'
import { FlyWordQueue } from './stage/FlyWordQueue'
import { blacken } from './staging/SceneEffects'
import { testTaps } from './testTaps'
import { VideoType } from './VideoType'

const FASTER = 1.3,
  RATE_KEY = 'battleRate'
/** From the display's lower edge to the information bar. */
const BAR_BOTTOM = 270
/** For how long a result may keep the player waiting: a connection that has died says so before, and the result comes with the next one. */
const PATIENCE = 16_000
/** By how much the buttons lie lower where the whole screen is theirs: a thumb reaches them there. */
const THUMB = 140

/**
 * Shows finished fights for all features that have some, one at a time. A feature hands over the script and hears
 * when it has been shown; it then shows its own result over the last picture and closes the screen.
 */
export class BattleMan extends BaseMan<'Battle'> {
  override readonly showsAtOnce = true
  /** Whose fight is shown, 0 for nobody's. */
  funcId = 0
  play?: BattlePlay
  private videoType: number = VideoType.LIVE
  private endCallBack?: Callback | null
  private show?: BattleShow
  private info!: BattleInfo
  /** The showing is over, and its result has not come. */
  private asksResult = false
  /** He is let go if it doesn't come soon. */
  private isPatient = false
  private doubleRate = false

  constructor() {
    super('Battle')
    // it hears of reports from the start
    BattleStatisMan.getIns()
  }

  /**
   * Shows a script in place of what was shown before.
   * @param platform a box to show it in, which it leaves when that leaves the display; else it takes the whole screen
   * @param endCallBack hears of the end in place of the server
   */
  watchBattle(script: BattleScript, funcId: number, platform?: Sprite | null, endCallBack?: Callback | null, videoType: number = 0): void {
    if (this._ui) this.cleanAll()
    Object.assign(this, { funcId, endCallBack, videoType })
    this.setWatch(true)
    this.createUI()
    // another ground would be fetched for nothing
    this._ui.imgBg.skin = ''
    script.watchTimes = (script.watchTimes ?? 0) + 1
    const play = new BattlePlay()
    play.parse(script)
    this.play = play
    this.openIn(platform)
    this.info.setBattleInfo(play, funcId, videoType !== VideoType.LIVE)
    this.growGround()
    const round = play.getStartRoundIndex(this.elapsed(script)),
      show = this.createShow(round)
    if (!platform) BattleLoadingMan.getIns().await(play)
    BattleResLoader.loadPlayRes(play, () => this.begin(show), round)
  }

  /** Fetches what a fight shows that will be watched soon. */
  prepare(script: BattleScript): void {
    const play = new BattlePlay()
    play.parse(script)
    this.createUI()
    BattleResLoader.loadPlayRes(play)
  }

  /** Ends the showing and leaves the screen open, for the result alone. */
  stopPlay(funcId: number): void {
    if (!this.checkWatching(funcId)) return
    closePopups()
    this.cleanPlay()
    stopBattleMusic()
  }

  /** Closes the screen, or gives back what was fetched for a fight that nobody has watched. */
  stopWatch(funcId: number): void {
    if (this.checkWatching(funcId)) this.closeUI()
    else if (!this.isOpen) BattleResLoader.clean()
  }

  checkWatching(funcId: number): boolean {
    return this.isOpen && funcId === this.funcId
  }

  getActor(pid: number): BattleActor | undefined {
    return this.show?.field.actorDic[pid]
  }

  isBossBattle(): boolean {
    return isBoss(this.funcId)
  }

  getBossDamage(): number {
    return this.info?.getBossDamage() ?? 0
  }

  /** Over the scene, for what features want to add; emptied with every fight. */
  get boxSlot(): Sprite {
    return this._ui.boxSlot
  }

  /** The round that shows, counted from 0. */
  get roundIndex(): number {
    return this.show?.roundIndex ?? 0
  }

  /** For heroes: a buff that shows over the whole side has come or gone. */
  updateTeamBuff(actor: BattleActor): void {
    this.show?.updateTeamBuff(actor)
  }

  /** For heroes: one has died or come back for good. */
  checkLifeChangeEnd(pid: number): void {
    this.show?.checkLifeChangeEnd(pid)
  }

  /** Heroes, effects and waits go by one clock. */
  get playRate(): number {
    return battleClock.playRate
  }
  set playRate(value: number) {
    battleClock.playRate = value
    this._ui.btnPalyRate.label = value === 1 ? 'X1' : 'X2'
  }

  get pause(): boolean {
    return battleClock.paused
  }
  set pause(value: boolean) {
    battleClock.paused = value
  }

  protected override hears(): Hears {
    return {
      [GameCmd.BATTLE_BOSS_INIT]: ({ hpCur, funcId }) => this.isOpen && this.info.initBoss(hpCur, funcId),
      [GameCmd.BATTLE_BOSS_CURHP]: ({ hpCur }) => this.isOpen && this.info.updateBoss(hpCur),
      // the question may have been lost with the connection, and nobody else would end the fight
      [GameCmd.SOCKET_RECONNECTED]: () => this.isOpen && this.asksResult && this.end(false),
      [GameCmd.SOCKET_CLOSE]: () => this.stopWaiting(),
    }
  }

  protected override initUI() {
    const { _ui: ui } = this
    this.info = new BattleInfo(ui)
    ui.boxTest.visible = GlobalConfig.debug
    // somebody else may have played on this phone
    this.hurry(this.canHurry && Storage.get(RATE_KEY) === 'true')
    Object.assign(ui.boxDark, { visible: false, alpha: 0 })
    stage.on('resize', this, this.onResize)
  }

  protected override taps(): Taps<'Battle'> {
    const showCamps = (side: 'a' | 'b') => () => this.play && PositionCampMan.getIns().show(this.play.getTeamCamp(side))
    return {
      btnPalyRate: () => this.toggleRate(),
      btnSkip: () => this.skip(),
      btnVideoClose: () => this.closeVideo(),
      btnBuff: () => this.play && BattlebuffMan.getIns().show(this.play),
      btnCampA: showCamps('a'),
      btnCampB: showCamps('b'),
      ...testTaps(this._ui, this),
    }
  }

  protected override afterOpen() {
    this._ui.btnPalyRate.gray = !this.canHurry
    this.onResize()
  }

  protected override afterClose() {
    closePopups()
    this.cleanAll()
    SoundMan.playBGM()
  }

  /** The server ends the fight for the player; until its result comes, the showing goes on. */
  skip(): void {
    this.end(true)
  }

  /** For testers: shows the same script from another round on. */
  goRound(roundIndex: number): void {
    if (!this.play || roundIndex >= this.play.roundList.length) return
    this.cleanShow()
    this.createShow(roundIndex).startShow()
  }

  /** The scene stays in the middle below the notch, and the bar keeps to the display's lower edge. */
  private onResize() {
    const { displayHeight, notchHeight } = ScreenAdapter
    if (!this.isOpen) return
    this._ui.boxInfo.bottom = BAR_BOTTOM - (displayHeight - notchHeight - DESIGN_HEIGHT) / 2
    this._ui.boxButtons.y = this.container ? 0 : THUMB
    this.growGround()
    blacken(this._ui.boxDark)
  }

  /** On long phones the page behind would take the taps above and below it. A host has a ground of its own. */
  private growGround() {
    const { imgBg } = this._ui,
      { displayWidth, displayHeight, notchHeight } = ScreenAdapter,
      { width, height } = imgBg
    imgBg.scale(this.container || !height ? 1 : Math.max(1, displayWidth / width, (displayHeight + notchHeight) / height))
  }

  private get canHurry(): boolean {
    return this.data.master.level >= rateLevel()
  }

  private toggleRate() {
    if (!this.canHurry) return Managers.noticeMan.showNotice(`${rateLevel()}级开放加速功能`)
    this.hurry(!this.doubleRate)
    this.sendMsg(BattleMsg.SET_PLAY_RATE, { quick: this.doubleRate })
    Storage.set(RATE_KEY, `${this.doubleRate}`)
  }

  private hurry(quick: boolean) {
    this.doubleRate = quick
    this.playRate = quick ? FASTER : 1
  }

  private openIn(platform: Sprite | null | undefined) {
    if (platform) this.setLayer(0, 0, 0, 0, platform)
    else this.setLayer(0, 1, 0, 2)
    this.openUI()
  }

  /** Ms of battle time that have passed already. */
  private elapsed({ startTime, endTime }: BattleScript): number {
    const { serverTime } = this.data,
      isRunning = this.videoType === VideoType.LIVE || (this.videoType === VideoType.JOIN && serverTime < endTime)
    return isRunning ? (serverTime - startTime) * this.playRate : 0
  }

  private createShow(startRoundIndex: number): BattleShow {
    this.show = new BattleShow(this._ui, this.play!, this.funcId, startRoundIndex, () => this.battleEnd())
    return this.show
  }

  private begin(show: BattleShow) {
    BattleLoadingMan.getIns().closeUI()
    show.open()
  }

  private battleEnd() {
    const { funcId, videoType, endCallBack, show } = this
    this.setWatch(false)
    if (endCallBack) answer(endCallBack)
    else if (videoType === VideoType.LIVE) this.end(false)
    // who was told may show the next fight already
    if (videoType !== VideoType.LIVE && funcId !== FuncId.PREFACE_BATTLE && show === this.show) this.closeUI()
  }

  /** The player has seen all of it, or wants to see no more. The question may get lost with the connection: then it is asked again. */
  private end(skip: boolean) {
    this.asksResult = true
    if (NetClient.getIns().isOpen) this.wait()
    this.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId: this.funcId, skip })
  }

  /** An impatient thumb doesn't put off the end of it. */
  private wait() {
    if (!this.isPatient) clock.once(PATIENCE, this, this.giveUp)
    this.isPatient = true
  }

  private stopWaiting() {
    clock.clear(this, this.giveUp)
    this.isPatient = false
  }

  /** Many fights have no other way out than their result. */
  private giveUp() {
    if (this.videoType !== VideoType.LIVE) return
    Managers.noticeMan.showNotice('战斗已结束')
    this.sendCmd(GameCmd.BATTLE_GIVEN_UP, { funcId: this.funcId })
    this.closeUI()
  }

  private closeVideo() {
    const { show } = this
    answer(this.endCallBack)
    if (show === this.show) this.closeUI()
  }

  /** Tells the server whether the player watches; replays are no matter of its. */
  private setWatch(value: boolean) {
    const { funcId, videoType } = this
    if (videoType === VideoType.LIVE && funcId) this.sendMsg(BattleMsg.SET_WATCH_REQ, { func: funcId, value })
  }

  private cleanAll() {
    this.sendCmd(GameCmd.BATTLE_CLEAN, { funcId: this.funcId })
    this.play = undefined
    this.info.clean()
    this.cleanPlay()
    this.setWatch(false)
    Object.assign(this, { funcId: 0, videoType: VideoType.LIVE, endCallBack: undefined })
  }

  private cleanPlay() {
    this.cleanShow()
    BattleResLoader.clean()
  }

  private cleanShow() {
    this.stopWaiting()
    BattleTween.clearAll()
    EffectAnim.disposeAll()
    BattleAuxAnim.disposeAll()
    FlyWordQueue.clear()
    BattlePlotMan.insCloseUI()
    BattleLoadingMan.getIns().closeUI()
    this.show?.clean()
    this.show = undefined
    this.pause = this.asksResult = false
  }
}

/** What explains a fight goes with it. */
function closePopups() {
  for (const popup of [BattlebuffMan, PositionCampMan]) popup.getIns().closeUI()
}

/** The role's level from which fights can run faster. */
const rateLevel = () => TplMan.getGlobalValue(GlobalId.BATTLE_RATE_LEVEL)
