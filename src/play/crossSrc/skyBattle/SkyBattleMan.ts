/*
 * Runs the ladder's main screen and its traffic with the server. Answers go into SkyBattleStore,
 * and draw and tell read them from there. A challenge, from a cell or from the quick button,
 * passes mayAct, waits for an earlier one to be answered and is sent at once or after an offer to
 * buy a try. The season's dates steer the rest: the countdown, a new login day and a reconnection
 * lead to new requests, so the store follows a season that begins or ends while the screen is
 * open.
 */
import { BaseMan, type Hears, type Taps } from '../../../frame/BaseMan'
import { GameCmd } from '../../../frame/GameCmd'
import { Screens } from '../../../frame/Screens'
import { CdTimer } from '../../../frame/util/CdTimer'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { WealthType } from '../../../frame/util/WealthType'
import { type Bodies, ItemType, MasterMsg, SkyBattleMsg, SystemMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { FightOwner } from '../../battle/FightOwner'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { Pause } from '../../common/Pause'
import { Managers } from '../../Managers'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'
import { SkyBattle1Man } from './SkyBattle1Man'
import { SkyBattle2Man } from './SkyBattle2Man'
import { SkyBattle3Man } from './SkyBattle3Man'
import { SkyBattle4Man } from './SkyBattle4Man'
import { SkyBattle5Man } from './SkyBattle5Man'
import { SkyBattle6Man } from './SkyBattle6Man'
import { SkyBattleBuyMan } from './SkyBattleBuyMan'
import type { Rival } from './SkyBattleCell'
import { SkyBattleStore } from './SkyBattleStore'

/** Between two refreshes of the opponents. */
const PAUSE = 3000
/** Countdowns go on for a moment, whatever is drawn meanwhile: when they are over the season has surely begun, or ended. */
const GRACE = 1000

/** The ladder, on which players of several servers climb. */
export class SkyBattleMan extends BaseMan<'SkyBattle'> {
  private readonly refresh = new Pause(PAUSE)
  private readonly fights = new FightOwner<Bodies['30000.4']>(this, {
    owns: funcId => funcId === FuncId.SKYBATTLE,
    showResult: (result, play, closed) => SkyBattle6Man.getIns().openOverUi(result, play, closed),
    // Opening the ladder asks for the place by itself, in afterOpen; in the other cases it is
    // asked for here.
    closed: (_result, { further }) => {
      if (further && !this.isOpen) this.openUI()
      else this.askPlace()
    },
  })

  constructor() {
    super('SkyBattle')
  }

  /** Gives the holder of a place a thumb, counted from 1. */
  admire(rank: number): void {
    this.sendMsg(SkyBattleMsg.ADMIRE_REQ, { rank })
  }

  /** Challenges somebody on the ladder. */
  fightToData({ rank }: Rival): void {
    // a list on its way may have somebody else at that place
    if (this.isUnderWay(SkyBattleMsg.DATA_REQ, SkyBattleMsg.MEM_REQ)) return
    this.challenge(() => this.sendAlone(SkyBattleMsg.FIGHT_REQ, { ladderLevel: rank }))
  }

  /**
   * The group of servers is looked at before the function itself. Callers that just want to know
   * pass false, and no notice appears.
   */
  override checkOpen(showTip = true): boolean {
    if (this.data.crossSrv.enabled) return Managers.funcMan.checkFuncOpen(FuncId.SKYBATTLE, showTip)
    if (showTip) Managers.noticeMan.showNotice('当前服务器还未进行跨服分组')
    return false
  }

  protected override hears(): Hears {
    const ask = () => this.ask()
    return {
      // The store's setter also takes over the dates, the tries and the thumbs of the day.
      [SkyBattleMsg.DATA_REC]: ({ data }) => (SkyBattleStore.data = data),
      [SkyBattleMsg.ONEKEY_REC]: ({ data }) => (SkyBattleStore.playTimes = data),
      [SkyBattleMsg.FIGHT_REC]: result => this.fights.end(result),
      [SkyBattleMsg.ADMIRE_REC]: ({ data }) => {
        SkyBattleStore.admireRanks = data
        // The answer settles the oldest thumb that waits, so this relies on answers coming in the
        // order of the requests.
        SkyBattleStore.thumbs.shift()
      },
      [MasterMsg.INIT_COMPLETE_REC]: () => !SkyBattleStore.data && ask(),
      [SkyBattleMsg.RECORD_REC]: ({ myData, allData }) => {
        if (myData) SkyBattleStore.myRecordData = myData
        if (allData) SkyBattleStore.allRecordData = allData
      },
      [SkyBattleMsg.MYRANK_REC]: ({ myRank }) => {
        // A missing place or 0 is dropped, while -1 passes, as it stands for no place. After the
        // season the last known rank stays.
        if (!myRank || !SkyBattleStore.isOpen) return
        SkyBattleStore.rank = myRank
        // While a fight is pending the old place must stay, since the result popup subtracts the
        // new one from it: from 150 to 120 makes 30. Taken over too early, the gain would be 0.
        if (!this.fights.isPending) SkyBattleStore.freshOldRank()
      },
      [GameCmd.FUNC_OPEN]: funcId => funcId === FuncId.SKYBATTLE && ask(),
      // what was bought or won meanwhile, and which thumbs have been counted
      [GameCmd.SOCKET_RECONNECTED]: () => {
        SkyBattleStore.thumbs = []
        ask()
      },
      [GameCmd.LOGIN_DAYS_CHANGE]: () => {
        if (!this.data.crossSrv.enabled) return
        // Read before the dates are cleared, for without them isOpen is false.
        const { isOpen } = SkyBattleStore
        SkyBattleStore.clearTime()
        if (this.isOpen && isOpen) this.sendMsg(SkyBattleMsg.MEM_REQ)
        else ask()
      },
    }
  }

  protected override taps(): Taps<'SkyBattle'> {
    return {
      // mayAct comes first, so a press that is refused for want of a season doesn't touch the
      // pause.
      btnRefresh: () => this.mayAct() && this.refresh.isOver() && this.sendMsg(SkyBattleMsg.MEM_REQ),
      btnOneKeyFight: () => this.challenge(() => this.sendAlone(SkyBattleMsg.ONEKEY_REQ)),
      btnAddFightTime: () => this.mayAct() && this.buyTries(),
      btnPostion: () => Managers.positionMan.openByFuncId(FuncId.SKYBATTLE),
      btnShop: () => SkyBattle4Man.getIns().openUI(),
      btnTop: () => SkyBattle1Man.getIns().openUI(),
      btnReport: () => SkyBattle2Man.getIns().openUI(),
      btnRank: () => SkyBattle3Man.getIns().openUI(),
      btnTip: () => SkyBattle5Man.getIns().openUI(),
    }
  }

  protected override initUI() {
    this.setLayer(0)
  }

  protected override afterOpen() {
    // the season may have begun, or the player may have won his way in
    this.ask()
    this.askPlace()
  }

  override draw() {
    const { _ui: ui } = this,
      { rank, isOpen } = SkyBattleStore,
      list = SkyBattleStore.getList()
    ui.leftFightTimeLab.text = SkyBattleStore.getFreeTimes()
    ui.leftBuyTimeLab.text = `（剩余购买次数：${SkyBattleStore.getLeftBuyTimes()}）`
    ui.rankLab.text = rank < 0 ? '暂无' : rank
    ui.moneyBox.dataSource = MoneyCellData.getWealthTypeData(WealthType.LADDER_SCORE, this.data.master.wallet.ladderScore)
    // Until the first data have come, the places keep what they show.
    if (list) {
      const places = [ui.fighterBox0, ui.fighterBox1, ui.fighterBox2, ui.fighterBox3, ui.fighterBox4]
      // Given three opponents in a running season, the places 3 and 4, counted from 0, get the
      // heroes of camps 4 and 5. Outside a season the list is ignored and heroes fill all five.
      for (const [i, place] of places.entries())
        place.dataSource = (isOpen && list[i]) || { rank: -1, heroId: SkyBattleStore.getHeroIdIndex(i) }
    }
    this.showTime()
  }

  /** Free tries wait for the player. */
  protected override tell() {
    const { isOpen, isAllow, startTime, overTime } = SkyBattleStore,
      on = this.checkOpen(false) && isOpen && isAllow && SkyBattleStore.getFreeTimes() > 0
    RedDotMan.setDot(DotId.SKYBATTLE_ENTER, this, on)
    RedDotMan.setDot(DotId.CORSSSRV_ENTER, this, on)
    // The dot changes with the clock, too, without any message: at the season's end while it runs,
    // else at its start.
    this.lookAgainAt(isOpen ? overTime : startTime)
  }

  /** Whether there is a season and the player is in it; if not, he hears why. */
  private mayAct(): boolean {
    // The first reason that holds wins. When none does, the chain ends in false, which means no
    // refusal.
    const refusal = !this.data.crossSrv.enabled
      ? '当前服务器还未进行跨服分组'
      : !SkyBattleStore.isOpen
        ? '周六00:00开启'
        : !SkyBattleStore.isAllow && '您未达到参赛条件'
    if (refusal) Managers.noticeMan.showNotice(refusal)
    return !refusal
  }

  /** With a free try at once, else for ingots, which the server takes with the request. */
  private challenge(send: () => void) {
    // until the last one is answered nobody knows whether the next costs something
    if (!this.mayAct() || this.isUnderWay(SkyBattleMsg.FIGHT_REQ, SkyBattleMsg.ONEKEY_REQ)) return
    // Whether he can pay is checked in the callback, by what he owns then and not when the
    // question appears.
    if (SkyBattleStore.getFreeTimes() > 0) send()
    else SkyBattleStore.tries.ask('进行一次挑战？', '今日挑战次数已用完', () => this.canPay() && send())
  }

  private buyTries() {
    const { tries } = SkyBattleStore
    // A number can be chosen from two tries on; for one or none the question, or its refusal, is
    // enough.
    if (tries.leftToBuy > 1) SkyBattleBuyMan.getIns().showBuyDetail(tries.times!, FuncId.SKYBATTLE)
    else
      tries.ask('购买一次挑战次数？', '本日购买次数已达上限', () => {
        if (this.canPay()) this.sendMsg(SystemMsg.BUY_PLAY_TIMES_REQ, { funcId: FuncId.SKYBATTLE })
      })
  }

  private canPay(): boolean {
    const isEnough = ItemUtil.getNumByType(ItemType.WEALTH, WealthType.M1) >= SkyBattleStore.tries.price
    if (!isEnough) Managers.noticeMan.showNotice('元宝不足')
    return isEnough
  }

  private ask() {
    if (this.checkOpen(false)) this.sendMsg(SkyBattleMsg.DATA_REQ)
  }

  private askPlace() {
    // Without data isAllow is false, so nothing is sent before the first DATA_REC.
    if (SkyBattleStore.isOpen && SkyBattleStore.isAllow) this.sendMsg(SkyBattleMsg.MYRANK_REQ)
  }

  private showTime() {
    // Dates are compared with a clock that is a second slow. At 0.1 s after the start, startTime
    // still counts as ahead, so a draw at that moment keeps the countdown on the start and turn
    // still runs. By the true clock it would jump to overTime, and nobody would ask for opponents.
    const { cdTimeBox, cdTimeTip, cdTimeLab } = this._ui,
      { startTime, overTime } = SkyBattleStore,
      now = TimeUtil.getTimeStamp() - GRACE,
      next = [startTime, overTime].find(time => time > now)
    // Cleared dates are 0. No next date is found then and the text would tell of an end, so the
    // box is hidden.
    cdTimeBox.visible = overTime > 0
    cdTimeTip.text = !next ? '活动已结束' : next === startTime ? '距离开始：' : '距离结束：'
    cdTimeLab.text = ''
    // The second taken off above is added again, so a start in 60 s is shown as 61.
    CdTimer.showLeft(cdTimeLab, next ? next + GRACE : 0, () => this.turn(), TimeUtil.getCdTimeStrByMs)
  }

  /** Opponents come with the season. */
  private turn() {
    this.ask()
    // The draw doesn't need the answer: the dates already in the store are enough to turn the
    // countdown from the start to the end.
    Screens.drawLater(this)
  }
}
