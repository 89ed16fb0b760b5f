import type { Hears, ScreenView, Taps } from '../../../frame/BaseMan'
import { GameData } from '../../../frame/GameData'
import { CdTimer } from '../../../frame/util/CdTimer'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TimeUtil } from '../../../frame/util/TimeUtil'
import { type Calls, ItemType, type RecruitResult } from '../../../protocol'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import type { Milestone } from '../../common/ChestCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { Managers } from '../../Managers'
import { OfferMan, type OfferRules } from '../../offer/OfferMan'
import { isWaiting } from '../../offer/quests'
import { findRow } from '../../offer/rows'
import { RecruitGetMan } from '../../recruit/RecruitGetMan'
import { RedDotMan } from '../../redDot/RedDotMan'
import { isTask, type Run } from '../run'
import { EliteCallTipsMan } from './EliteCallTipsMan'

type Screen = 'EliteCall' | 'LimitEliteCall'
type CallRun = Run<Calls, 'ELITECALL_BASE' | 'LIMITELITECALLBASE'>

/** The requests of a call, its tables, its dot for milestones, and the page that sells what it costs. */
interface CallRules<R extends CallRun> extends Pick<OfferRules<R>, 'dots' | 'sign'> {
  data: '1003.1' | '1017.1'
  read(body: never): R | undefined
  call: '1003.3' | '1017.3'
  result: '1003.4' | '1017.4'
  claim: '1003.5' | '1017.5'
  types: 'ELITECALL_TYPE' | 'LIMITELITECALLTYPE'
  prizes: 'ELITECALL_PRIZE' | 'LIMITELITECALLPRIZE'
  prizeDot: number
  shop: 'actLuckMan' | 'actGiftLingYuMan'
}

/** One call, and ten. */
const ONE = 1,
  TEN = 2

/** The base of events in which heroes are called, one of them more often, and for certain after so many calls. Milestones pay besides. */
export abstract class CallMan<S extends Screen, R extends CallRun> extends OfferMan<S, R> {
  protected abstract override get rules(): CallRules<R>
  /** The hero who comes more often, and the weight that he has beside that of everybody. */
  abstract getPickHeroData(): { heroId: number; power: number } | undefined
  /** Opens what the milestones pay. */
  protected abstract showPrizes(): void

  /** The row of the run, if one goes on. */
  get actTpl(): R['tpl'] | undefined {
    return this.srvData?.tpl
  }

  getCurCallTime(): number {
    return this.srvData?.times ?? 0
  }

  /** What so many calls pay, the fewest first. */
  get milestones(): Milestone[] {
    const { prizes, claim } = this.rules
    return this.srvData!.list.filter(task => !isTask(task)).flatMap(({ tid, done, got }) => {
      const row = findRow(prizes, tid)
      return row ? { num: row.times, rwd: row.rwd, state: got ? 2 : Number(done), claim: () => this.sendMsg(claim, { tid }) } : []
    })
  }

  protected override hears(): Hears {
    return { ...super.hears(), [this.rules.result]: ({ result }: { result: RecruitResult }) => this.show(result) }
  }

  protected override taps(): Taps<S> {
    return {
      btnTip: () => EliteCallTipsMan.getIns().showDetail(),
      prizeGrid: () => this.showPrizes(),
      btnOne: () => this.call(ONE),
      btnTen: () => this.call(TEN),
    } as unknown as Taps<S>
  }

  override draw() {
    const { fields: ui, isFree } = this,
      { left, freeTime, tpl, end } = this.srvData!,
      dateOf = (day: number) =>
        TimeUtil.getTimeStmapStr(GameData.getIns().openSrvTime + (day - 1) * TimeUtil.ONEDAYMILLISECONDS, '[MM]月[DD]日')
    ui.oneMoneyBox.dataSource = this.costOf(ONE)
    ui.tenMoneyBox.dataSource = this.costOf(TEN)
    ui.oneFreeTip.visible = isFree
    ui.oneMoneyBox.visible = !isFree
    // the last free call is that of the last day
    ui.freeCdTimeBox.visible = !isFree && freeTime < end
    if (!isFree) CdTimer.showLeft(ui.freeCdTimeLab, freeTime)
    ui.campTimesLab.text = `${left}`
    ui.activeTime.text = `${dateOf(tpl.startDay)}-${dateOf(tpl.endDay)}`
    const heroId = this.getPickHeroData()?.heroId
    if (heroId) GridFactory.addItemGrid({ type: ItemType.HERO, tid: heroId }, ui.picHeroGrid).mouseEnabled = false
    this.showNextPrize()
  }

  protected override initUI() {
    super.initUI()
    RedDotMan.regDot(this.rules.prizeDot, this.fields.dotPrize)
  }

  protected override get ready(): boolean {
    return this.isFree || this.hasPrize
  }

  protected override tell() {
    super.tell()
    RedDotMan.setDot(this.rules.prizeDot, this, this.actOpen && this.hasPrize)
    if (this.actOpen) this.lookAgainAt(this.srvData!.freeTime)
  }

  /** Leads to what calls cost. */
  protected buyMore() {
    Managers[this.rules.shop].openUI()
  }

  private get isFree(): boolean {
    return !!this.srvData && this.srvData.freeTime <= TimeUtil.getTimeStamp()
  }

  private get hasPrize(): boolean {
    return this.srvData!.list.some(task => !isTask(task) && isWaiting(task))
  }

  private costOf(type: number) {
    return MoneyCellData.getStrTypeData(findRow(this.rules.types, type)!.cost, true)
  }

  private call(type: typeof ONE | typeof TEN) {
    const { item } = this.costOf(type)
    if ((type === ONE && this.isFree) || ItemUtil.getNumByType(item.type!, item.tid) >= item.num!) {
      this.sendAlone(this.rules.call, { type })
      return
    }
    RecruitGetMan.getIns().closeUI()
    Managers.noticeMan.showNotice(`${item.baseTpl!.name}不足`)
    this.buyMore()
  }

  private show(result: RecruitResult) {
    const type = result.type as typeof ONE | typeof TEN
    RecruitGetMan.getIns().showGetInfoList(result, { cost: this.costOf(type), run: () => this.call(type) })
  }

  /** The first milestone that is still to come, or the last. */
  private showNextPrize() {
    const { prizeGrid, prizeLab, prizeProg } = this.fields,
      { milestones } = this,
      next = milestones.find(({ state }) => !state) ?? milestones.at(-1),
      times = this.getCurCallTime()
    if (!next) return
    GridFactory.addItemGrid(ItemUtil.parseItemStr(next.rwd), prizeGrid).mouseEnabled = false
    prizeLab.text = `下一阶段:\n${times}/${next.num}`
    prizeProg.value = times / next.num
  }

  /** Both screens have these. */
  private get fields() {
    return this._ui as unknown as ScreenView<'EliteCall'>
  }
}
