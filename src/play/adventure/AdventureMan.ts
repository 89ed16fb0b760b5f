/*
 * Runs the main screen of the story and keeps an idle fight going behind it. Messages from the
 * server fill AdventureStore and the master's missionId; draw, tell and the small drawing methods
 * then read both and work out what shows. The idle fights form a loop: askIdle sends the question
 * and sets awaits, the answer reaches watchIdle, and the end of that fight calls askIdle again.
 * Boss fights go through the FightOwner instead, and share the battle screen with the idle ones,
 * which therefore give way to whatever else is fought there.
 */
import { clock, loader, picturesOf, stage } from '../../engine'
import { SkeletonAni } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { AdventureMsg, type AdventureInfo, type BattleScript, type Bodies, ItemType } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'
import { AdvLoadingUI } from '../../ui/battle/AdvLoadingUI'
import { FightOwner } from '../battle/FightOwner'
import { GridFactory } from '../common/grid/GridFactory'
import { ProgBarBox } from '../common/ProgBarBox'
import { ProgCirBox } from '../common/item/ProgCirBox'
import { UIRole } from '../common/UIRole'
import { HeroTJDetailMan } from '../hero/HeroTJDetailMan'
import { Managers, Popups } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RankPlotMan } from '../rank/boards'
import { RedDotMan } from '../redDot/RedDotMan'
import { AdventureStore } from './AdventureStore'
import { AdvHangUpMan } from './AdvHangUpMan'
import { AdvLoadingMan } from './AdvLoadingMan'
import { AdvProfitMan } from './AdvProfitMan'

const MODEL_SIZE = 0.3
/** Ms after which the city has all that it needs. */
const REST = 2000
/** Of the entries on its screen. */
const dots = [DotId.ADV_TG_RWD, DotId.ADV_REWARDTASK, DotId.ADV_QUILCK, DotId.BODHITREE_ENTER]

/** The story: the player idles at the last stage that he has cleared, and fights the boss of the next one. */
export class AdventureMan extends BaseMan<'Adventure'> {
  override readonly showsAtOnce = true
  /**
   * Takes only fights begun for ADVENTURE_BOSS. A next fight is launched after a win that the
   * player wants to follow up; after a loss the chain of conditions stops and nothing is sent.
   */
  private readonly fights = new FightOwner<Bodies['7.6']>(this, {
    owns: funcId => funcId === FuncId.ADVENTURE_BOSS,
    ground: ({ combat }) => this.getBattleBg(combat),
    titleId: FuncId.ADVENTURE,
    hasNext: () => this.canFight,
    closed: ({ win }, { further }) => win && further && this.sendMsg(AdventureMsg.LAUNCH_BATTLE_REQ),
  })
  /** An idle fight was asked for and has not come. */
  private awaits = false
  /** Since the start of the program. */
  private wasOpen = false
  /**
   * Made in initUI, so nothing that draws the idle time may run before that.
   */
  private chest!: SkeletonAni
  /**
   * The motion that plays now. Each real name begins with "baoxiang", so the first draw finds a
   * difference and starts one.
   */
  private chestMotion = ''

  constructor() {
    super('Adventure')
    for (const dotId of dots) RedDotMan.collect(DotId.ADVENTURE_ENTER, dotId)
  }

  /** The address of the ground on which a stage is fought. */
  getBattleBg(stage: number): string {
    // Stage to chapter to picture: a missing stage, chapter or picture each ends at battle_bg1, so
    // a skin is named even for a stage that the tables don't have.
    const chapter = TplMan.getTplInfo(TplName.ADV_CHAPTER, AdventureStore.stageRow(stage)?.chapterId ?? '')
    return `common/${chapter?.pic ?? 'battle_bg1'}.jpg`
  }

  protected override hears(): Hears {
    return {
      [AdventureMsg.INFO_REC]: info => this.takeInfo(info),
      [AdventureMsg.BATTLE_RESULT_REC]: result => this.fights.end(result),
      // asked again after a lost connection, it would cut off the one that plays
      [AdventureMsg.HANG_BATTLE_REC]: ({ play }) => this.awaits && this.watchIdle(play),
      [AdventureMsg.GET_HANG_RWD_REC]: profit => AdvProfitMan.getIns().show(profit),
      // Only stored here: draw doesn't use it, tell reads its free turns for the dot.
      [AdventureMsg.QUICK_TIMES_REC]: quick => (AdventureStore.quick = quick),
      // the fight that was over the screen, or in it, is gone
      [GameCmd.CLOSE_UI]: ({ uiName }) => uiName === Managers.battleMan.uiClass && this.askIdle(),
      // Asks anew only when the answer was still due. A fight that already plays needs no
      // connection and goes on.
      [GameCmd.SOCKET_RECONNECTED]: () => this.awaits && this.askIdle(),
      [GameCmd.OPEN_UI]: ({ uiName }) => uiName === Managers.mainCityMan.uiClass && clock.once(REST, this, this.loadAhead),
    }
  }

  protected override taps(): Taps<'Adventure'> {
    const { funcMan } = Managers,
      /** What is closed says why. */
      enter = (funcId: number, open: () => void) => () => funcMan.checkFuncOpen(funcId) && open()
    return {
      btnWorldLevel: () => this.showWorldLevel(),
      btnTGRwd: () => Managers.advTGRwdMan.openUI(),
      btnBodhiTree: enter(FuncId.BODHI_TREE, () => Managers.bodhiTreeMan.openUI()),
      btnRank: enter(FuncId.RANK, () => RankPlotMan.getIns().openUI()),
      btnRewardTask: enter(FuncId.REWARDTASK, () => Managers.rewardTaskMan.openUI()),
      btnQuick: enter(FuncId.ADVENTURE_QUICK, () => Popups.AdvQuickMan.getIns().openUI()),
      btnPosition: () => Managers.positionMan.openByFuncId(FuncId.ADVENTURE_BOSS),
      // Needs no check of the level here, since draw shows this button only while canFight holds.
      btnBoss: () => this.sendMsg(AdventureMsg.LAUNCH_BATTLE_REQ),
      btnNeedLv: () => Managers.noticeMan.showNotice(this._ui.btnNeedLv.label),
      btnRwdExGet: () => this.sendMsg(AdventureMsg.ADV_RWDEX_REQ),
      boxRoleClick: () => this.showHero(),
      boxHangRwd: () => AdvHangUpMan.getIns().openUI(),
      timeRwd: () => Managers.adventureZxgiftMan.openUI(),
    }
  }

  /**
   * Works from missionId, the highest stage cleared. With 9 the ground and the chapter's name are
   * those of stage 9, while labStage names stage 10. With 0 both are stage 1, as idleRow doesn't
   * go below it.
   */
  override draw() {
    const { imgBg, labMapName, labStage, btnBoss, btnNeedLv, m2ProCirBox, labWorldLevel } = this._ui,
      { idleRow, nextRow } = AdventureStore,
      { master, crossSrv } = this.data
    imgBg.skin = this.getBattleBg(idleRow.id)
    labMapName.text = TplMan.getTplInfo(TplName.ADV_CHAPTER, idleRow.chapterId)?.name ?? ''
    labWorldLevel.text = `${crossSrv.worldLevel}级`
    labStage.text = nextRow ? `第${nextRow.id}关` : '已通关全部关卡'
    // At most one of the two buttons shows. If the boss needs level 30, a player of 29 sees
    // btnNeedLv and one of 30 sees btnBoss; after the last stage both are hidden.
    btnBoss.visible = this.canFight
    btnNeedLv.visible = !!nextRow && !this.canFight
    btnNeedLv.label = `${nextRow?.bossNeedLv}级可挑战`
    m2ProCirBox.dataSource = ProgCirBox.getProgBarData(master.wallet.m2, TplMan.getGlobalValue(GlobalId.MOST_TOKENS), false)
    this.drawIdleTime()
    this.drawExtra()
    this.drawGift()
  }

  /** What waits in the adventure; its other entries tell of theirs. */
  protected override tell() {
    const { quick, isChestFull, info } = AdventureStore
    // Free turns alone light this dot; turns that must be bought don't.
    RedDotMan.setDot(DotId.ADV_QUILCK, this, quick.free > 0 && Managers.funcMan.checkFuncOpen(FuncId.ADVENTURE_QUICK, false))
    RedDotMan.setDot(DotId.ADVENTURE_ENTER, this, isChestFull || this.hasExtra)
    // The chest fills by the passing of time, with no message to tell of it, so the dot has to be
    // worked out again at that moment. Paid at T with a limit of 3,600,000 ms, isChestFull turns
    // true at T + 3,600,000.
    this.lookAgainAt(info.lastHangGotTime + info.maxHangTime)
  }

  protected override initUI() {
    const { btnQuick, btnRewardTask, btnBodhiTree, btnRank, dotQuick, dotRewardTask, dotTGRwd, dotBodhiTree, boxChest } = this._ui
    this.chest = boxChest.addChild(new SkeletonAni('chest/guajibaoxiang'))
    const entries = [
      [FuncId.ADVENTURE_QUICK, btnQuick],
      [FuncId.REWARDTASK, btnRewardTask],
      [FuncId.BODHI_TREE, btnBodhiTree],
      [FuncId.RANK, btnRank],
    ] as const
    for (const [funcId, button] of entries) Managers.funcMan.regFuncImg(funcId, button)
    RedDotMan.regDot(DotId.ADV_QUILCK, dotQuick)
    RedDotMan.regDot(DotId.ADV_REWARDTASK, dotRewardTask)
    RedDotMan.regDot(DotId.ADV_TG_RWD, dotTGRwd)
    RedDotMan.regDot(DotId.BODHITREE_ENTER, dotBodhiTree)
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(-1)
    // Covers the first opening only. The flag is set right after and stays set for later openings,
    // while an idle fight is asked for at every one.
    if (!this.wasOpen) AdvLoadingMan.getIns().openUI()
    this.wasOpen = true
    this.askIdle()
  }

  /** Its loading screen is there at once then. */
  private loadAhead() {
    // Once the screen was open its loading screen has been shown, and there is nothing left to
    // prepare.
    if (!this.wasOpen) for (const picture of picturesOf(AdvLoadingUI)) loader.loadAhead(loader.fileOf(picture))
  }

  private takeInfo(info: AdventureInfo) {
    // The comparison has to come before missionId is overwritten below, or no change would ever be
    // seen.
    const { master } = this.data,
      isNew = master.missionId !== info.missionId
    AdventureStore.info = info
    master.missionId = info.missionId
    // Sent last, so that whoever hears it finds the store and the master both up to date. News
    // with the same missionId, such as after a payout, change the store without this command.
    if (isNew) this.sendCmd(GameCmd.MISSION_CHANGE)
  }

  /**
   * Reaching the needed level is enough, it need not be passed. False after the last stage, where
   * no row is left.
   */
  private get canFight(): boolean {
    const { nextRow } = AdventureStore
    return !!nextRow && this.data.master.level >= nextRow.bossNeedLv
  }

  private askIdle() {
    const { battleMan } = Managers
    // Another fight on the battle screen must not be replaced; an idle one there is no hindrance.
    // When this returns early, the closing of the battle screen or the next opening of this one
    // asks again.
    if (!this.isOpen || (battleMan.isOpen && battleMan.funcId !== FuncId.ADVENTURE_HANG_BATTLE)) return
    // Set before sending, as an answer is dropped unless awaits is true when it arrives.
    this.awaits = true
    this.sendMsg(AdventureMsg.HANG_BATTLE_REQ)
  }

  /** One fight after the other, behind everything. */
  private watchIdle(play: BattleScript) {
    const { battleMan } = Managers
    this.awaits = false
    // Checked a second time because the player may have left, or begun another fight, between
    // question and answer. The answer counts as received all the same, so awaits is already
    // cleared.
    if (!this.isOpen || (battleMan.isOpen && battleMan.funcId !== FuncId.ADVENTURE_HANG_BATTLE)) return
    // the darkness and the call to a fight would come back with every one
    play.watchTimes = 1
    // The last argument closes the loop: when this fight is over, the next one is asked for.
    battleMan.watchBattle(play, FuncId.ADVENTURE_HANG_BATTLE, this._ui.boxPlatform, () => this.askIdle())
  }

  private drawIdleTime() {
    const { maxHangTime } = AdventureStore.info,
      motion = `baoxiang${AdventureStore.chestSize + 1}`
    // news don't begin it anew
    if (motion !== this.chestMotion) this.chest.play(motion)
    this.chestMotion = motion
    CdTimer.start(maxHangTime, this._ui.labTime, this.showIdleTime, 2, '[hh]:[mm]:[ss]', AdventureStore.idleTime)
  }

  /**
   * An arrow in a field, since it is handed over as a callback and has to keep its this.
   */
  private readonly showIdleTime = (left: number, _isEnd: boolean, text: string) => {
    const { maxHangTime } = AdventureStore.info
    this._ui.labTime.text = text
    // The share of the time that has passed: 6 of 8 hours left give 0.25. Before any info has come
    // maxHangTime is 0, and the bar gets that 0 instead of a division by it.
    this._ui.progTime.value = maxHangTime && 1 - left / maxHangTime
  }

  /**
   * The first extra reward not yet taken is due once its stage is cleared: for stage 10, missionId
   * 9 gives false and 10 gives true.
   */
  private get hasExtra(): boolean {
    const { nextExtra } = AdventureStore
    return !!nextExtra && this.data.master.missionId >= nextExtra.id
  }

  private drawExtra() {
    const { boxRwdEx, imgRwdExUrl, labRwdExLevel, rwdExPro, boxRwdExGrid, boxRwdExModel, boxRoleClick, btnRwdExGet, dotRwd } = this._ui,
      { nextExtra } = AdventureStore
    boxRwdEx.visible = !!nextExtra
    // None is left to take. The box is hidden by now, and the rest needs a row.
    if (!nextExtra) return
    const { id, rwdTipUrl, rwdEx } = nextExtra,
      item = ItemUtil.parseItemStr(rwdEx),
      isHero = item.type === ItemType.HERO
    imgRwdExUrl.skin = rwdTipUrl
    labRwdExLevel.innerHTML = StrUtil.str2Html(`通关第${id}关`)
    rwdExPro.dataSource = ProgBarBox.getProgBarData(this.data.master.missionId, id)
    // The bar shows the way to the stage, the button and its dot take its place when that is
    // cleared.
    rwdExPro.visible = !this.hasExtra
    btnRwdExGet.visible = dotRwd.visible = this.hasExtra
    boxRwdExGrid.visible = !isHero
    boxRoleClick.visible = isHero
    // The box is kept from draw to draw, so the figure of an earlier hero has to go before an
    // ordinary item is shown.
    if (!isHero) UIRole.removeUIRole(boxRwdExModel)
    if (!isHero) return void GridFactory.addItemGrid(item, boxRwdExGrid)
    // The cast holds because everything but a hero has returned above.
    const { model, star } = item.baseTpl as Row<'HERO'>
    UIRole.addUIRole(model, boxRwdExModel, star).scale(MODEL_SIZE)
  }

  /** The next gift for time online. */
  private drawGift() {
    const { timeRwd, timeBoxCtn, timeRwdCdTxt } = this._ui,
      { next } = Managers.adventureZxgiftMan
    timeRwd.visible = !!next
    if (!next) return
    // Taps pass through the picture of the item to timeRwd, which opens the list of gifts.
    GridFactory.addItemGrid(ItemUtil.parseItemStr(next.row.rwd), timeBoxCtn).mouseEnabled = false
    // The timer wants the moment of the end, while left is a span from now. A gift 60,000 ms away
    // ends at serverTime + 60,000; at 0 the text says that it can be taken.
    CdTimer.showLeft(timeRwdCdTxt, this.data.serverTime + next.left, undefined, ms => (ms ? TimeUtil.getLeftStr(ms) : '可领取'))
  }

  /** The hero that the extra reward is, in the handbook. */
  private showHero() {
    // Relies on drawExtra, which shows boxRoleClick only when there is a next extra reward and it
    // is a hero.
    HeroTJDetailMan.getIns().showHero(ItemUtil.parseItemStr(AdventureStore.nextExtra!.rwdEx).tid)
  }

  /** It goes with the next tap. */
  private showWorldLevel() {
    const { boxWorldLevel } = this._ui
    // A second call would put another listener on the stage for the same box.
    if (boxWorldLevel.visible) return
    boxWorldLevel.visible = true
    // The tap that opens the box may still be on its way up to the stage. Listening from the next
    // frame on keeps it from closing the box at once.
    clock.nextFrame(this, () => stage.once('click', boxWorldLevel, () => (boxWorldLevel.visible = false)))
  }
}
