/*
 * Shows one artifact at a time, with its unlocking tasks until all artifacts are unlocked and with
 * ArtifactRaising from then on. Replies go into ArtifactStore, from which draw reads, while
 * openTid says which artifact is meant. The one-key level-up is a chain of request, reply and
 * pause, held together by oneKeyTid. It ends through stop, whatever the cause: a risen level, a
 * refusal, another artifact or tab, closing, or a lost connection.
 */
import { clock } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { ArtifactMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { LevelUpResultMan } from '../common/LevelUpResultMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { ArtifactAllMan } from './ArtifactAllMan'
import { ArtifactDataMan } from './ArtifactDataMan'
import { ArtifactGetMan } from './ArtifactGetMan'
import { ArtifactRaising } from './ArtifactRaising'
import { ArtifactSealMan } from './ArtifactSealMan'
import { ArtifactStore } from './ArtifactStore'

const RULES = 110
/** Of the model, whose flames would reach behind its name. */
const SIZE = 0.9
const DESCRIPTION = 2454
/** From a reply to the next request of the one-key level-up, in ms. */
const PAUSE = 500
/** Seconds for which a reset is thought over. */
const REST = 5

/** The player's artifacts, one at a time: what unlocks it, and once all are unlocked what raises it. */
export class ArtifactMan extends BaseMan<'Artifact'> {
  /** What shows, -1 until that is known. */
  private openTid = -1
  /** Whose level rises by itself, 0 for none. */
  private oneKeyTid = 0
  /** Whose level-up was asked for last: the reply doesn't name it. */
  private askedTid = 0
  private model?: UIEffect
  /**
   * Exists from initUI on, as it needs the built window.
   */
  private raising!: ArtifactRaising

  constructor() {
    super('Artifact')
  }

  /** Opens on the artifact that is next, or, when all are unlocked, on the last one that showed. */
  override openUI(): void {
    this.openUiTid()
  }

  /** The same on an artifact of the caller's choice. */
  openUiTid(tid = -1): void {
    // A call without a tid sets -1 while something is still locked, and afterOpen then picks the
    // artifact. With all unlocked the last openTid stays.
    if (tid > 0 || !ArtifactStore.isAllOk()) this.openTid = tid
    super.openUI()
  }

  /**
   * Ignores a tid that isn't in the list. While the window is closed the choice is just noted.
   */
  switchTid(tid: number): void {
    if (!ArtifactStore.allArtifactArr.includes(tid)) return
    this.openTid = tid
    if (this.isOpen) Screens.drawLater(this)
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(FuncId.ARTIFACT)
  }

  // the server refuses what it doesn't allow
  enableArtifact = (tid: number) => this.sendMsg(ArtifactMsg.ARTIFACT_ENABELE_ASK, { tid })
  upSkillArtifact = (tid: number) => this.sendAlone(ArtifactMsg.ARTIFACT_SKILLUP_ASK, { tid })
  upRefineArtifact = (tid: number) => this.sendAlone(ArtifactMsg.ARTIFACT_REFINEUP_ASK, { tid })
  upSealArtifact = (tid: number, num: number) => this.sendAlone(ArtifactMsg.ARTIFACT_SEALUP_ASK, { tid, num })
  reDoArtifact = (tid: number) => this.sendMsg(ArtifactMsg.ARTIFACT_REDO_ASK, { tid })
  upLevelArtifact(tid: number): void {
    // Must come before askedTid is set: a second tap would otherwise change it while the reply to
    // the first is still due, and leveled would show the wrong artifact.
    if (this.isUnderWay(ArtifactMsg.ARTIFACT_LEVELUP_ASK)) return
    this.askedTid = tid
    // If nothing was sent, no reply will carry a one-key run on, so it ends here.
    if (!this.sendAlone(ArtifactMsg.ARTIFACT_LEVELUP_ASK, { tid })) this.stop()
  }

  protected override hears(): Hears {
    return {
      [ArtifactMsg.ARTIFACT_DATA_REC]: ({ data }) => ArtifactStore.setArtifactData(data),
      [ArtifactMsg.ARTIFACT_ONE_REC]: ({ item }) => ArtifactStore.updateItem(item),
      [ArtifactMsg.ARTIFACT_ENABELE_REC]: ({ tid }) => this.unlocked(tid),
      [ArtifactMsg.ARTIFACT_LEVELUP_REC]: body => this.leveled(body),
      // the reply that the run waits for will never come
      [GameCmd.SOCKET_CLOSE]: () => this.stop(),
    }
  }

  override draw() {
    const { artifactNameLab, btnLeft, btnRight, artifactGetInfo, artifactUpInfo } = this._ui,
      { openTid: tid } = this,
      { enabled, level, refineLevel } = ArtifactStore.getArtifactById(tid),
      { name = '', model = '' } = TplMan.getTplInfo(TplName.ARTIFACT_BASE, tid) ?? {},
      isRaising = ArtifactStore.isAllOk()
    // Ends a run when another artifact shows. Without a run oneKeyTid is 0, and stop merely resets
    // the button.
    if (this.oneKeyTid !== tid) this.stop()
    btnRight.disabled = !enabled
    // The places go round, so at the first artifact this asks about the last one, and the way back
    // opens only once that is unlocked.
    btnLeft.disabled = !ArtifactStore.isOneOk(this.neighbour(-1))
    artifactNameLab.text = enabled ? ArtifactStore.getArtifactName(tid, level, refineLevel) : name
    this.showModel(model)
    artifactGetInfo.visible = !isRaising
    artifactUpInfo.visible = isRaising
    if (!isRaising) return this.drawUnlocking()
    // A run goes on only while the first tab is selected.
    if (this._ui.upTabType.selectedIndex) this.stop()
    this.raising.draw(tid)
  }

  protected override tell() {
    if (Managers.funcMan.checkFuncOpen(FuncId.ARTIFACT, false))
      RedDotMan.setDot(DotId.ARTIFACT_ENTER, this, ArtifactStore.artifactDotShow())
  }

  protected override initUI() {
    this.raising = new ArtifactRaising(this._ui)
    this._ui.upTabType.selectHandler = () => Screens.drawLater(this)
  }

  protected override taps(): Taps<'Artifact'> {
    return {
      btnLeft: () => this.switchTid(this.neighbour(-1)),
      btnRight: () => this.switchTid(this.neighbour(1)),
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnShow: () => ArtifactAllMan.getIns().openUI(),
      btnArtifact: () => ArtifactDataMan.getIns().openTidData(this.openTid),
      btnRedo: () => this.askForReset(),
      // it would offer what is used up
      btnSeal: () => this.isUnderWay(ArtifactMsg.ARTIFACT_SEALUP_ASK) || ArtifactSealMan.getIns().openTidSeal(this.openTid),
      btnHasGotGo: () => {
        this.closeUI()
        Managers.adventureMan.openUI()
      },
      btnUpLevel: () => this.upLevelArtifact(this.openTid),
      btnUpLevelOneKey: () => (this.oneKeyTid ? this.stop() : this.start()),
      btnUpSkillLevel: () => this.upSkillArtifact(this.openTid),
      btnUpRefine: () => this.upRefineArtifact(this.openTid),
    }
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(5)
    // Still -1 if no artifact was asked for while some are locked, or if none has shown yet.
    if (this.openTid <= 0) this.openTid = ArtifactStore.getShowTid()
    this._ui.upTabType.selectedIndex = 0
  }

  protected override afterClose() {
    this.stop()
  }

  /** The artifact so many places further, round and round. */
  private neighbour(step: number): number {
    const all = ArtifactStore.allArtifactArr
    // Adding the length keeps the index from going negative: of five, index 0 with step -1 gives
    // 4, and index 4 with step 1 gives 0.
    return all[(all.indexOf(this.openTid) + step + all.length) % all.length]
  }

  private showModel(path: string) {
    const { btnArtifact } = this._ui
    // One model serves all artifacts: it is built at the first draw, and later draws change only
    // its skin.
    this.model ??= btnArtifact
      .addChild(new UIEffect(path, true))
      .pos(btnArtifact.width / 2, btnArtifact.height / 2)
      .scale(SIZE)
    this.model.skin = path
  }

  private drawUnlocking() {
    // Asks for the skill row of level 1 whatever level the player's entry holds, so that a locked
    // artifact can show its skill too. If there is no row, the skill is 0 and the texts are empty.
    const { _ui: ui, openTid: tid } = this,
      { skillId = 0 } = ArtifactStore.getSkillRow(tid, { ...ArtifactStore.getArtifactById(tid), skillLevel: 1 }) ?? {},
      { name = '', desc = '' } = TplMan.getTplInfo(TplName.SKILL, skillId) ?? {},
      tasks = ArtifactStore.getTasks(tid),
      claimed = tasks.filter(ArtifactStore.isClaimed).length,
      isGot = ArtifactStore.isOneOk(tid),
      attrs = ArtifactStore.getArtifactAttr(tid)
    GridFactory.addSkillGrid({ tid: skillId }, ui.getInfoSkillGrid)
    ui.getInfoSkillName.text = name
    ui.getInfoSkillInfo.innerHTML = StrUtil.str2Html(desc, DESCRIPTION)
    ui.getInfoPctLab.innerHTML = `完成以上任务，解锁当前法宝（${StrUtil.getHtmlByColor(claimed, ColorDef.NORMAL_RED)}/${tasks.length}）`
    ui.artifactHasGot.visible = isGot
    ui.artifactList.visible = ui.getInfoPctLab.visible = !isGot
    ui.artifactList.array = tasks.map(String)
    ui.hasGotAttrCell0.dataSource = attrs[0]
    ui.hasGotAttrCell1.dataSource = attrs[1]
    // Unlocking has no button: drawing an artifact that is still locked with, say, 3 of 3 tasks
    // claimed sends the request. The reply leads to unlocked.
    if (!isGot && claimed === tasks.length) this.enableArtifact(tid)
  }

  /** Shows the new one, then the next that can be unlocked. */
  private unlocked(tid: number) {
    const all = ArtifactStore.allArtifactArr
    ArtifactGetMan.getIns().openTidUI(tid)
    // After the last one there is no next index, so the view stays where it is.
    if (tid !== all.at(-1)) this.switchTid(all[all.indexOf(tid) + 1])
  }

  /**
   * An accepted request that didn't raise the level continues a run after 500 ms. A risen level or
   * a refusal ends it, so one press of the button gains at most one level. The result window opens
   * just while this one is open.
   */
  private leveled({ ok, levelChange }: { ok: boolean; levelChange: boolean }) {
    if (levelChange && this.isOpen) LevelUpResultMan.getIns().openUpUi(ArtifactStore.getLevelUpData(this.askedTid))
    if (!ok || levelChange) this.stop()
    else if (this.oneKeyTid) clock.once(PAUSE, this, this.upLevelArtifact, [this.oneKeyTid])
  }

  private start() {
    // Set before the request, because upLevelArtifact may call stop at once, which must have the
    // last word on the tid and the label. If a single level-up is already under way, nothing is
    // sent here, and its reply carries the run on.
    this.oneKeyTid = this.openTid
    this._ui.btnUpLevelOneKey.label = '停止'
    this.upLevelArtifact(this.openTid)
  }

  /**
   * Also drops a request that waits for its pause. One that was already sent still gets its reply,
   * but with oneKeyTid at 0 no other follows.
   */
  private stop() {
    this.oneKeyTid = 0
    clock.clear(this, this.upLevelArtifact)
    // The connection can close before the window was ever built, and then there is no label to
    // reset.
    if (this._ui) this._ui.btnUpLevelOneKey.label = '一键升级'
  }

  private askForReset() {
    // Keeps the tid from the moment of the question, so the answer applies to that artifact even
    // if another shows by then.
    const { openTid } = this,
      question = '重铸法宝将回到初始状态，同时返还除金币外的所有资源，是否重铸？'
    // Without this a run would go on spending on the artifact while the player thinks the reset
    // over.
    this.stop()
    MsgBoxMan.show(question, sure => sure && this.reDoArtifact(openTid), '提示', '确定', '取消', REST)
  }
}
