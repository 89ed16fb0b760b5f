/*
 * Gathers a team for one task and asks the server to send it once it fits. `show` stores the task,
 * its row and the sorted heroes before the popup opens, since `draw` reads all of them. Taps
 * change `chosen` and then request a redraw; `draw` derives the lists, the free places and the
 * colour from that state. Who is out is asked of `RewardTaskData` at each draw, so news that
 * arrives meanwhile is taken in.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { ColorDef } from '../../frame/def/ColorDef'
import type { HeroData } from '../../frame/data/HeroData'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type RewardTask, RewardTaskMsg } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { RewardTaskData } from './RewardTaskData'

/** A hero to choose from. */
export interface Candidate {
  heroData: HeroData
  isChosen: boolean
  isOut: boolean
}

/** Chooses who goes on an errand. */
export class RewardTaskDispatchMan extends PopupMan<'RewardTaskDispatch'> {
  static readonly getIns = single(() => new RewardTaskDispatchMan('RewardTaskDispatch'))
  private task!: RewardTask
  private row!: Row<'REWARDTASK_DATA'>
  private chosen: HeroData[] = []
  /** All own heroes: free ones first, the strongest first. */
  private heroes: HeroData[] = []

  show(task: RewardTask): void {
    // Power is worked out once per hero, because the comparison below runs many times for each.
    const { list } = this.data.bag.hero,
      power = new Map(list.map(hero => [hero, HeroUtil.getCP(hero)]))
    this.task = task
    this.row = RewardTaskData.rowOf(task)
    this.chosen = []
    // A free hero counts 0 and one who is out 1, so power decides only where both are alike. The
    // sorted copy leaves the bag's own list in its order.
    this.heroes = list.toSorted(
      (a, b) => Number(RewardTaskData.isOut(a)) - Number(RewardTaskData.isOut(b)) || power.get(b)! - power.get(a)!,
    )
    this.openUI()
  }

  protected override taps(): Taps<'RewardTaskDispatch'> {
    return { btnOneKey: () => this.chooseAll(), btnSend: () => this.send() }
  }

  protected override initUI() {
    const { listCamp, listHero, sendHeroList } = this._ui
    // Entry 0 is no camp: `draw` filters by camp only when the selected item isn't 0.
    listCamp.array = [0, 1, 2, 3, 4, 5]
    listCamp.selectHandler = () => {
      listHero.scrollTo(0)
      Screens.drawLater(this)
    }
    listHero.clickHandler = candidate => this.choose(candidate)
    sendHeroList.clickHandler = hero => hero && this.drop(hero)
  }

  protected override afterOpen() {
    this._ui.listCamp.selectedIndex = 0
  }

  protected override afterClose() {
    this.chosen = []
  }

  override draw() {
    // `send` doesn't close the popup; it closes here, once the task is no longer on offer.
    if (!RewardTaskData.isOffered(this.task)) return this.closeUI()
    // somebody may have left on another errand
    this.chosen = this.chosen.filter(hero => !RewardTaskData.isOut(hero))
    const { listCamp, listHero, noAnythingBox, cdTimeLab, m2MoneyBox, sendHeroList, sendCampList, heroOkLab } = this._ui,
      { row, chosen, heroes } = this,
      camp = listCamp.selectedItem,
      shown = heroes.filter(({ baseTpl }) => !camp || baseTpl.camp === camp)
    listHero.array = shown.map(heroData => ({ heroData, isChosen: chosen.includes(heroData), isOut: RewardTaskData.isOut(heroData) }))
    noAnythingBox.visible = !shown.length
    cdTimeLab.text = TimeUtil.getCdTimeStrByMs(row.time * 1000)
    m2MoneyBox.dataSource = MoneyCellData.getWealthTypeData(WealthType.M2, row.cost, true)
    // Free places are filled up with null: one hero chosen for three places gives [hero, null,
    // null]. The click handler passes over the nulls.
    sendHeroList.array = Array.from({ length: row.heroNum }, (_, i) => chosen[i] ?? null)
    sendCampList.array = [...RewardTaskData.campsOf(row).map(camp => ({ camp })), { star: row.star }]
    heroOkLab.color = RewardTaskData.fits(row, chosen) ? ColorDef.NORMAL_GREEN : ColorDef.NORMAL_RED
  }

  private choose({ heroData, isChosen, isOut }: Candidate) {
    if (isOut) return Managers.noticeMan.showNotice('该英雄正在执行任务')
    // Tested before the size of the team, so that a tap can still take a hero out when all places
    // are filled.
    if (isChosen) return this.drop(heroData)
    if (this.chosen.length === this.row.heroNum) return Managers.noticeMan.showNotice('派遣人数已满')
    this.chosen.push(heroData)
    Screens.drawLater(this)
  }

  private drop(hero: HeroData) {
    this.chosen = this.chosen.filter(other => other !== hero)
    Screens.drawLater(this)
  }

  private chooseAll() {
    // The new team replaces the earlier choice as a whole. When no team meets the conditions, the
    // earlier choice stays as it was.
    const team = RewardTaskData.choose(
      this.row,
      this.heroes.filter(hero => !RewardTaskData.isOut(hero)),
    )
    if (!team) return Managers.noticeMan.showNotice('没有满足条件的英雄')
    this.chosen = team
    Screens.drawLater(this)
  }

  private send() {
    const { task, row, chosen } = this
    // The button works with an unfit or empty team too, so the conditions are tested again before
    // anything is sent.
    if (!RewardTaskData.fits(row, chosen)) return Managers.noticeMan.showNotice('派遣的英雄未达成条件')
    this.sendMsg(RewardTaskMsg.REWARDTASK_GET_ASK, { _idHex: task._idHex, heros: chosen.map(({ idHex }) => idHex!) })
  }
}
