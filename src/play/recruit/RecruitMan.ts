import { clock } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import { RecruitMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { type Money, MoneyCellData } from '../common/cell/MoneyCellData'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { PulseAni } from '../common/PulseAni'
import { ComStrongerMan } from '../ComStronger/ComStrongerMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { RecruitData } from './RecruitData'
import { RecruitGetMan } from './RecruitGetMan'
import { RecruitPointMan } from './RecruitPointMan'
import { RecruitRuleMan } from './RecruitRuleMan'

const { BASIC0, BASIC1, FRIEND0, FRIEND1, HEIGHT0, HEIGHT1, POINTS } = RecruitData
/** The draws of each tab: one hero, or ten. */
const tabs = [
  [BASIC0, BASIC1],
  [FRIEND0, FRIEND1],
  [HEIGHT0, HEIGHT1],
] as const
const ADVANCED = 2
/** Ms for which a request may wait for its answer before another one is sent. */
const PATIENCE = 2000

/** Draws of heroes: checks whether the player can pay, and leaves the rest to the server. */
export class RecruitMan extends BaseMan<'Recruit'> {
  /** The tab that shows first. */
  private tarTab = ADVANCED
  /** When the last unanswered draw was asked for, in ms; 0 for none. */
  private callTime = 0
  /** The draw that was last asked for, or offered for ingots. */
  private showClickType = 0
  private preLoadOk = false
  /** Once the player has seen the screen, these alone no longer call him there: points, and draws that he could pay. */
  private isShowPointsDot = false
  private isShowHasPropDot = false

  constructor() {
    super('Recruit')
  }

  /** 0 basic, 1 for friendship, 2 advanced. */
  openTab(tab = ADVANCED): void {
    this.tarTab = tab
    this.openUI()
    this.tarTab = ADVANCED
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.HERO_RECRUIT)
  }

  refreshRecruitData(): void {
    this.sendMsg(RecruitMsg.RECRUIT_DATA_ASK)
  }

  /** Draws, if the player has room for a hero and can pay. False when he can't, or is asked first whether he wants to. */
  recruitHero(type: number): boolean {
    const row = rowOf(type),
      data = RecruitData.getRecruitData()
    if (!data) return false
    if (this.data.bag.hero.isFull) {
      Managers.noticeMan.showNotice('英雄位置已满，请扩充位置或献祭英雄')
      return false
    }
    if (type === POINTS ? data.points >= row.points : isFree(type) || this.canPay(type)) {
      this.realRecruit(type)
      return true
    }
    if ((type === HEIGHT0 || type === HEIGHT1) && WealthType.isEnough(WealthType.M1, row.m1)) this.offer(type)
    return false
  }

  realRecruit(type: number) {
    const now = TimeUtil.getTimeStamp()
    if (now > this.callTime && now - this.callTime < PATIENCE) {
      RecruitGetMan.getIns().isNeting = false
      return Managers.noticeMan.showNotice('你点击过于频繁，稍候再试！')
    }
    this.showClickType = type
    this.callTime = now
    // what doesn't go out keeps nobody waiting
    if (!this.sendAlone(RecruitMsg.RECRUIT_CALL_ASK, { value: type })) this.callTime = 0
  }

  /** What a draw takes now: advanced ones take ingots while there are too few tickets. */
  costOf(type: number): Money {
    const { propNum, friendship, m1 } = rowOf(type),
      ticket = ticketOf(type)
    if (friendship) return MoneyCellData.getWealthTypeData(WealthType.FRIENDSHIP, friendship, true)
    return m1 && !WealthType.isEnough(ticket, propNum, false)
      ? MoneyCellData.getWealthTypeData(WealthType.M1, m1, true)
      : MoneyCellData.getWealthTypeData(ticket, propNum, true)
  }

  protected override hears(): Hears {
    return {
      // its answer may be lost
      [GameCmd.SOCKET_RECONNECTED]: () => (this.callTime = 0),
      [RecruitMsg.RECRUIT_DATA_REC]: ({ data }) => RecruitData.setRecruitData(data),
      [RecruitMsg.RECRUIT_CALL_REC]: ({ result }) => {
        this.callTime = 0
        const { type } = result
        RecruitGetMan.getIns().showGetInfoList(
          result,
          type === POINTS ? undefined : { cost: this.costOf(type), run: () => this.recruitHero(type) },
        )
      },
    }
  }

  protected override taps(): Taps<'Recruit'> {
    const draw = (count: 0 | 1) => this.recruitHero(tabs[this._ui.tabType.selectedIndex][count])
    return {
      btnOne: () => draw(0),
      btnTen: () => draw(1),
      btnPoints: () => RecruitPointMan.getIns().openUI(),
      btnHelp: () => RecruitRuleMan.getIns().openUI(),
      btnStrong: () => ComStrongerMan.getIns().openUI(),
    }
  }

  override draw() {
    const { oneMoneyBox, tenMoneyBox, cdTimeBox, freeCdTime, freeTip, discount, recruitTypeImg, recruitTypeScroll, tabType } = this._ui,
      tab = tabType.selectedIndex,
      [one, ten] = tabs[tab]
    if (!RecruitData.getRecruitData()) return
    recruitTypeImg.skin = pictureOf('bg_state', tab)
    recruitTypeScroll.skin = pictureOf('scroll', tab)
    freeTip.visible = isFree(one)
    oneMoneyBox.visible = !freeTip.visible
    oneMoneyBox.dataSource = this.costOf(one)
    tenMoneyBox.dataSource = this.costOf(ten)
    discount.visible = tenMoneyBox.dataSource.item.tid === WealthType.M1
    cdTimeBox.visible = !!statusOf(one) && !freeTip.visible
    if (cdTimeBox.visible)
      CdTimer.showLeft(freeCdTime, TimeUtil.getTimeStamp() + waitOf(one), () => Screens.drawLater(this), TimeUtil.getCdTimeStrByMs)
    this.showPoints()
  }

  protected override tell() {
    const data = RecruitData.getRecruitData()
    if (!data || !Managers.funcMan.checkFuncOpen(FuncId.HERO_RECRUIT, false)) return
    const basicFree = isFree(BASIC0),
      heightFree = isFree(HEIGHT0),
      nextFree = Math.min(
        ...[BASIC0, HEIGHT0]
          .filter(statusOf)
          .map(waitOf)
          .filter(ms => ms > 0),
      ),
      { points, vip } = rowOf(POINTS),
      pointsFull = data.points >= points
    if (pointsFull && this.data.master.vip >= vip) this.isShowPointsDot = false
    if (!basicFree && !heightFree && ![BASIC0, FRIEND0, HEIGHT0].some(canAfford)) this.isShowHasPropDot = true
    const entry = basicFree || heightFree || (pointsFull && !this.isShowPointsDot) || !this.isShowHasPropDot
    for (const [dot, on] of [
      [DotId.CITY_ENTER, entry],
      [DotId.RECRUIT_ENTER, entry],
      [DotId.RECRUIT_BASIC, basicFree],
      [DotId.RECRUIT_HEIGHT, heightFree],
      [DotId.RECRUIT_POINTS, pointsFull],
    ] as const)
      RedDotMan.setDot(dot, this, on)
    this.lookAgainAt(TimeUtil.getTimeStamp() + nextFree)
  }

  protected override initUI() {
    const { tabType, dotBasic, dotHeight, dotPoints, effectBox } = this._ui
    this.setLayer(0, 1)
    tabType.selectHandler = () => Screens.drawLater(this)
    RedDotMan.regDot(DotId.RECRUIT_BASIC, dotBasic)
    RedDotMan.regDot(DotId.RECRUIT_HEIGHT, dotHeight)
    RedDotMan.regDot(DotId.RECRUIT_POINTS, dotPoints)
    effectBox.addChild(new UIEffect('zhaomu/choujiang', true)).pos(effectBox.width / 2, effectBox.height * 0.58)
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = this.tarTab
    this.isShowPointsDot = this.isShowHasPropDot = true
    this.tell()
    if (this.preLoadOk) return
    this.preLoadOk = true
    clock.once(150, this, () => RecruitGetMan.getIns().preLoadEffect())
  }

  protected override afterClose() {
    RecruitGetMan.getIns().isNeting = false
  }

  private showPoints() {
    const { pointsCirBox, pointsBack } = this._ui,
      now = RecruitData.getRecruitData()!.points,
      max = rowOf(POINTS).points
    pointsCirBox.dataSource = { now, max, percent: false }
    pointsBack.visible = now >= max
    if (pointsBack.visible) PulseAni.start(pointsBack)
    else PulseAni.stop(pointsBack)
  }

  /** Whether there is enough of what the draw takes first. Where ingots could take its place, nobody is led away to find more. */
  private canPay(type: number): boolean {
    const { propNum, friendship, m1 } = rowOf(type)
    return friendship ? WealthType.isEnough(WealthType.FRIENDSHIP, friendship) : WealthType.isEnough(ticketOf(type), propNum, !m1)
  }

  /** Offers to draw for ingots. */
  private offer(type: number) {
    const { m1, moneyExp } = rowOf(type)
    this.showClickType = type
    MsgBoxMan.confirm(
      () => `是否使用元宝${m1}<br>购买${moneyExp}英雄经验（同时附赠${type === HEIGHT0 ? 1 : 10}次英雄招募）`,
      () => this.tipCallBack(true),
    )
  }

  /** The offer may have been made over the last result, which makes room for the next. */
  private tipCallBack(sure: boolean) {
    const result = RecruitGetMan.getIns()
    if (!sure) return
    if (result.isOpen) {
      result.isNeting = true
      result.closeUI()
    }
    this.realRecruit(this.showClickType)
  }
}

const rowOf = (type: number) => TplMan.getTplInfo(TplName.RECRUIT, type)!
const ticketOf = (type: number) => (type === BASIC0 || type === BASIC1 ? WealthType.RECRUITPROP : WealthType.RECRUITPROPHIGHT)
const pictureOf = (name: string, tab: number) => ResMan.getUrl(ResType.IMAGE, `herorecruit/${name}${tab || ''}.png`)

/** How far a kind is that is free now and then; no other is. */
const statusOf = (type: number) => (type === BASIC0 || type === HEIGHT0 ? RecruitData.getRecruitTypeData(type) : undefined)

/** Ms until the next free draw; 0 or less when there is one. */
function waitOf(type: number): number {
  const { freeTimes, lastRefreshTime } = statusOf(type)!
  return freeTimes > 0 ? 0 : rowOf(type).freeTime * 1000 + lastRefreshTime - TimeUtil.getTimeStamp()
}
const isFree = (type: number) => !!statusOf(type) && waitOf(type) <= 0

function canAfford(type: number): boolean {
  const { propNum, friendship } = rowOf(type)
  return friendship ? WealthType.isEnough(WealthType.FRIENDSHIP, friendship, false) : WealthType.isEnough(ticketOf(type), propNum, false)
}
