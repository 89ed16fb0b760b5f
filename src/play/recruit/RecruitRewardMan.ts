/*
 * Lists the heroes of one kind of draw in a popup, each with its chance.
 */
import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { byRate, ratesOf } from './odds'
import { RecruitData } from './RecruitData'

/** Whom a draw can bring, the likeliest first. */
export class RecruitRewardMan extends PopupMan<'RecruitReward'> {
  static readonly getIns = single(() => new RecruitRewardMan('RecruitReward'))
  protected override taps = () => ({})

  show(type: number): void {
    this.openUI()
    const { heroList } = this._ui,
      groups = ratesOf(RecruitData.getRecruitGroupData(type).groupArr, 3)
    // Sorting follows the flattening, so heroes of different groups mix by chance. A hero 305
    // would become the item string 1:305:1.
    heroList.array = groups
      .flatMap(({ heroArr }) => heroArr)
      .sort(byRate)
      .map(({ heroId, gl }) => ({ prize: `1:${heroId}:1`, gl }))
  }
}
