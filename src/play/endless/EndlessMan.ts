/*
 * Runs the endless trial on the client: the page before a run, the panel during it, the choice of
 * a blessing and the fights. Server messages put the run into EndlessData, and follow then shows
 * or hides the choice and its countdown. A chosen blessing comes back as a battle script for
 * fight, and its result passes through end and the fight owner to showResult, which holds the
 * finished fight until the next one or closes the run. Messages work on the stored run, so they
 * are handled while the screen is closed too.
 */
import type { Label } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type BattleScript, type Bodies, EndlessMsg, type RankEntry, RankMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { BattleFailMan } from '../battle/BattleFailMan'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { FriendStore } from '../friend/FriendStore'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { EndlessAidMan } from './EndlessAidMan'
import { EndlessBuffMan } from './EndlessBuffMan'
import { EndlessData } from './EndlessData'
import { EndlessFirstRwdMan } from './EndlessFirstRwdMan'
import { EndlessPositionMan } from './EndlessPositionMan'
import { EndlessRankMan } from './EndlessRankMan'
import { EndlessRewardMan } from './EndlessRewardMan'

type Result = Bodies['14.12']
/** The explanation text, and the row of what every day gives. */
const RULES = 803,
  DAILY = 2

/** Stage after stage, with a blessing before each, until nobody stands any more. The run goes on whether its screen is open or not. */
export class EndlessMan extends BaseMan<'Endless'> {
  private readonly fights = new FightOwner<Result>(this, {
    owns: funcId => funcId === FuncId.ENDLESS,
    platform: () => this._ui.platform,
    // Ten stages share a ground and nine grounds take turns: stage 10 has picture 1, stage 11
    // picture 2, and stage 91 starts again with picture 1.
    ground: ({ combat }) => EndlessData.getBattleBg(combat),
    showResult: (result, play, closed) => this.showResult(result, play, closed),
  })
  /** Closes the last fight, whose ground stays in sight until the next one comes. */
  private held?: () => void
  /** The player has ended the run, and waits for the answer. */
  private quits = false
  /** The best three. */
  private best: RankEntry[] = []

  constructor() {
    super('Endless')
    // The dot for one's own aid feeds both the entry and the aid button, so a single setDot in
    // tell lights the two.
    for (const entry of [DotId.ENDLESS, DotId.ENDLESS_AID]) RedDotMan.collect(entry, DotId.ENDLESS_MY_AID)
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.ENDLESS)
  }

  protected override hears(): Hears {
    return {
      [EndlessMsg.DATA_REC]: ({ data }) => {
        EndlessData.data = data
        // how the run ended may be lost with the connection
        const isAnswered = !this.isUnderWay(EndlessMsg.QUIT_CHALLENGE_REQ)
        // Data without a run mean that it ended unheard if a fight is still held. After a quit
        // this counts only when the request is no longer under way, as otherwise its own reply
        // will call leave.
        if (!data.run && (this.held || (this.quits && isAnswered))) this.leave()
        // The flag outlives this message only while the request is still pending. If the quit was
        // lost and the run goes on, it is dropped here.
        this.quits &&= !isAnswered
        this.follow()
      },
      [EndlessMsg.CHALLENGE_REC]: ({ run }) => EndlessData.setRun(run),
      [EndlessMsg.GET_BUFFS_REC]: ({ run }) => {
        EndlessData.setRun(run)
        this.follow()
      },
      [EndlessMsg.BATTLE_REC]: ({ play }) => this.fight(play),
      [EndlessMsg.RESULT_REC]: result => this.end(result),
      [EndlessMsg.QUIT_CHALLENGE_REC]: () => this.leave(),
      // Before any data have come the stage is written to a throwaway object and changes nothing.
      [EndlessMsg.GET_FIRST_RWD_REC]: ({ stage }) => Object.assign(EndlessData.data ?? {}, { gotFirst: stage }),
    }
  }

  protected override taps(): Taps<'Endless'> {
    return {
      tips: () => ExplainTipsMan.showById(RULES),
      btnAllRwd: () => EndlessRewardMan.getIns().openUI(),
      btnGetFirst: () => this.sendMsg(EndlessMsg.GET_FIRST_RWD_REQ),
      btnRank: () => EndlessRankMan.getIns().openUI(),
      btnActEndless: () => Managers.actCTEndlessMan.openUI(),
      btnAid: () => EndlessAidMan.getIns().openUI(),
      btnBattle: () => this.begin(),
      cBtnFirst: () => EndlessFirstRwdMan.getIns().openUI(),
      cQuit: () => this.quit(),
    }
  }

  override draw() {
    const { _ui: ui } = this,
      { data, run } = EndlessData
    ui.panel.visible = !run
    ui.challenge.visible = !!run
    // it has come while something else hid the trial
    if (run?.options && !EndlessBuffMan.getIns().isOpen) this.follow()
    if (run) this.drawRun()
    else if (data) this.drawPage(data)
  }

  protected override tell() {
    const isOpen = Managers.funcMan.checkFuncOpen(FuncId.ENDLESS, false)
    // Without data isFresh would be true, as there is neither a run nor a begun mark, so the dot
    // waits for them.
    RedDotMan.setDot(DotId.ENDLESS, this, isOpen && !!EndlessData.data && (EndlessData.canGetFirst || this.isFresh))
    RedDotMan.setDot(DotId.ENDLESS_MY_AID, this, isOpen && !!FriendStore.data && !FriendStore.getAidHero(FuncId.ENDLESS))
  }

  protected override initUI() {
    const { allRwd, dotAct, dotAid } = this._ui
    this.setLayer(0, 1)
    allRwd.array = ItemUtil.splitStr2Arr(TplMan.getTplInfo(TplName.ENDLESS_RWD_SHOW, DAILY)?.rwd)
    RedDotMan.regDot(DotId.ACT_TASK_ENDLESS_FUNC, dotAct)
    RedDotMan.regDot(DotId.ENDLESS_AID, dotAid)
  }

  protected override afterOpen() {
    this.askBest()
    // Shows at once what is already known; the request after it brings the server's present state.
    this.follow()
    this.sendMsg(EndlessMsg.GET_BUFFS_REQ)
  }

  protected override afterClose() {
    EndlessBuffMan.getIns().closeUI()
  }

  /** Today's first run is still to come. */
  private get isFresh(): boolean {
    return !EndlessData.run && !EndlessData.data?.begun
  }

  private drawPage({ top, start, passed }: Bodies['14.2']['data']) {
    const { _ui: ui } = this,
      next = EndlessData.getNextFirst()
    ui.boxFirstRwd.visible = !!next
    ui.labMaxLevel.visible = !next
    if (next) {
      ui.labFirstRwd.text = `第${next.id}关首通奖励`
      ui.htmlRecord.innerHTML = `最高纪录：第${top}关`
      // With a best stage of 3 and the next reward at 5 the text asks for 2 more stages.
      ui.htmlMoreLevel.innerHTML = EndlessData.canGetFirst ? '' : `再通关${next.id - top}关可领取`
      ui.listFirstRwd.array = ItemUtil.splitStr2Arr(next.firstRwd)
      ui.btnGetFirst.visible = EndlessData.canGetFirst
    }
    // Places that nobody holds yet show a placeholder name and no stage, which is also the look
    // before the ranking arrives.
    for (const [i, row] of [ui.rank0, ui.rank1, ui.rank2].entries()) {
      const entry = this.best[i]
      row.getChildByName<Label>('labName')!.text = entry?.owner.profile.name ?? '虚位以待'
      row.getChildByName<Label>('labLevel')!.text = entry ? `${entry.value}关` : ''
    }
    ui.dotBattle.visible = this.isFresh
    ui.btnActEndless.visible = Managers.actCTEndlessMan.actOpen
    ui.todayPass.text = `从${start}关开始,今天已通${passed}关`
  }

  private drawRun() {
    const { cLevel, cBuff, cListRwd, cNoneRwd, cBtnFirst, cHtmlFirst, cMaskFirst } = this._ui,
      { stage, boost, rwd } = EndlessData.run!,
      next = EndlessData.getNextFirst()
    cLevel.text = `第${stage}关`
    // A boost of 5 for type 3 reads as the name of that type with +5%. An empty boost joins to an
    // empty string and falls back to the word for none.
    cBuff.text =
      Object.entries(boost)
        .map(([type, share]) => `${AttrType.toName(type)}+${share}%`)
        .join(' ') || '暂无'
    cListRwd.array = ItemUtil.splitStr2Arr(rwd)
    cNoneRwd.visible = !rwd
    cBtnFirst.visible = !!next
    cHtmlFirst.innerHTML = `第${next?.id}关`
    cMaskFirst.visible = EndlessData.canGetFirst
  }

  /** Shows the choice that waits, and counts down to it: in the city while the screen is closed. */
  private follow() {
    const { run } = EndlessData
    // Each call starts over, so that two countdowns never run side by side; without a choice the
    // labels are cleared by a last call with 0.
    CdTimer.stop(this, this.countDown)
    if (!run?.options) return this.countDown(0, false)
    // whatever prepares for a run is too late
    for (const popup of [EndlessPositionMan, EndlessAidMan]) popup.getIns().closeUI()
    // A choice that comes while another screen covers the trial is not opened here. draw calls
    // this again once the trial shows.
    if (this.isOpen && Screens.isSeen(this)) EndlessBuffMan.getIns().openUI()
    CdTimer.start(run.until! - TimeUtil.getTimeStamp(), this, this.countDown)
  }

  private countDown(ms: number, isEnd: boolean) {
    const seconds = Math.round(ms / 1000)
    // The city shows the seconds only while the trial is closed. From 499 ms down they round to 0,
    // which clears the label.
    Managers.mainCityMan.showEndlessBuff(seconds && !this.isOpen ? `(${seconds}S)` : '')
    EndlessBuffMan.getIns().showTime(seconds)
    // Time is up, so the server is asked how the run goes on; its answer may be the next fight.
    if (isEnd) this.sendMsg(EndlessMsg.GET_BUFFS_REQ)
  }

  private askBest() {
    Managers.rankMan.ask(RankMsg.ENDLESS_REQ, { limit: 3 }, ({ list }) => {
      this.best = list
      Screens.drawLater(this)
    })
  }

  private fight(play: BattleScript) {
    const { run } = EndlessData,
      { held } = this
    // Must come before follow, which would otherwise start the countdown again and reopen the
    // choice.
    if (run) run.options = run.until = undefined
    this.follow()
    EndlessBuffMan.getIns().closeUI()
    // Forgotten before it is called, so the old fight is closed only once, and closed before the
    // new one is taken.
    this.held = undefined
    held?.()
    this.fights.take(FuncId.ENDLESS, play)
  }

  private end(result: Result) {
    // Stored first, because showResult calls follow, which reads the run from EndlessData.
    EndlessData.setRun(result.run)
    if (!result.run) this.askBest()
    this.fights.end(result)
  }

  /** A fight may show, or the ground of the last one, or nothing. */
  private leave() {
    EndlessData.setRun(undefined)
    this.askBest()
    this.quits = false
    // The held fight is dropped without its callback, as stopWatch below ends whatever is still
    // watched.
    this.held = undefined
    this.sendCmd(GameCmd.BATTLE_GIVEN_UP, { funcId: FuncId.ENDLESS })
    Managers.battleMan.stopWatch(FuncId.ENDLESS)
  }

  private showResult({ win, run, reward: { items } }: Result, play: BattleScript, closed: () => void) {
    // A run in the result means that the next choice waits: no popup appears and the fight stays
    // held. Without one the run is over, won or lost, and its items are shown.
    if (run) {
      this.held = closed
      // one tune goes through the whole run
      if (this.isOpen) SoundMan.playBGM('pve')
      this.follow()
    } else if (win) BattleVictoryMan.getIns().show(FuncId.ENDLESS, play, items, closed, undefined, false)
    else
      BattleFailMan.getIns().show(FuncId.ENDLESS, play, () => {
        // The gathered items of a lost run appear only after the defeat has been closed, and not
        // at all if there are none.
        closed()
        if (items.length) Managers.comRwdMan.show(items)
      })
  }

  private begin() {
    const { start = 1, passed = 0 } = EndlessData.data ?? {}
    // Start 1 with 3 passed looks for stage 4. Without such a row everything is cleared and a
    // notice appears.
    if (TplMan.getTplInfo(TplName.ENDLESS, start + passed))
      EndlessPositionMan.getIns().show(FuncId.ENDLESS, () => this.sendMsg(EndlessMsg.CHALLENGE_REQ))
    else Managers.noticeMan.showNotice('当前关卡全部完成，敬请期待后续')
  }

  private quit() {
    const id = EndlessMsg.QUIT_CHALLENGE_REQ,
      question = () => EndlessData.run && !this.isUnderWay(id) && '是否结束本次挑战？已累计的奖励将立即发放'
    // Remembers whether the request went out, so that data without a run can end the fight if the
    // reply is lost.
    MsgBoxMan.confirm(question, () => (this.quits = this.sendMsg(id)))
  }
}
