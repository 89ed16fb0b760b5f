/*
 * Shows the hero to be had for points and lets the player draw him. The button turns gray while
 * VIP level or points fall short, yet a tap still runs recruit, which tells the reason or passes
 * the draw on to recruitMan. Both limits come from the table row of the points draw.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { RecruitData } from './RecruitData'

/** Stands for any hero of five stars. */
const PRIZE = 999050

/** The draw that the player has earned by others. */
export class RecruitPointMan extends PopupMan<'RecruitPoint'> {
  static readonly getIns = single(() => new RecruitPointMan('RecruitPoint'))

  override draw() {
    const { heroGrid, tipLab, btnRecruit } = this._ui,
      { vip } = this.row
    GridFactory.addItemGrid({ type: ItemType.HERO, tid: PRIZE, num: 1 }, heroGrid)
    tipLab.visible = vip > 0
    tipLab.text = `(VIP${vip}方可召唤)`
    btnRecruit.gray = this.data.master.vip < vip || this.isShort
  }

  protected override taps(): Taps<'RecruitPoint'> {
    return { btnRecruit: () => this.recruit() }
  }

  private recruit() {
    const { vip } = this.row
    // The VIP level is checked first, so a player who lacks both hears only of that.
    if (this.data.master.vip < vip) return Managers.noticeMan.showNotice(`vip${vip}方可召唤`)
    if (this.isShort) return Managers.noticeMan.showNotice('积分不足')
    // it says itself what else is missing
    if (Managers.recruitMan.recruitHero(RecruitData.POINTS)) this.closeUI()
  }

  private get isShort(): boolean {
    // Until the recruit data has arrived the points count as 0.
    return (RecruitData.getRecruitData()?.points ?? 0) < this.row.points
  }

  private get row() {
    return TplMan.getTplInfo(TplName.RECRUIT, RecruitData.POINTS)!
  }
}
