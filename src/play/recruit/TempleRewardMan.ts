import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { byRate, ratesOf } from './odds'
import { RecruitData } from './RecruitData'

/** Between the parts of the page, and how far a heading's band stands above its words. */
const GAP = 15,
  BAND = 8

/** How likely each prize of a fortune is: those of five stars, then those of four. */
export class TempleRewardMan extends PopupMan<'TempleReward'> {
  static readonly getIns = single(() => new TempleRewardMan('TempleReward'))
  protected override taps = () => ({})
  /** The groups of each fortune with their chances. */
  private rewardCfgData = new Map<number, ReturnType<typeof groupsOf>>()

  /** Opens on the page of a fortune; 0 for the first. */
  openDetailUi(type = 0): void {
    this.openUI()
    this._ui.tabType.turnTo((type || 1) - 1)
  }

  openIdUi(type: number): void {
    const groups = this.rewardCfgData.get(type)
    if (!groups) return
    const [first, second] = groups,
      { tip0, heroList0, tipBack1, tip1, heroList1, tipPan } = this._ui,
      rateOf = (isHero: boolean) =>
        first.heroArr.reduce((sum, prize) => sum + (!prize.type === isHero ? Number(prize.gl) : 0), 0).toFixed(0)
    heroList0.array = first.heroArr
    heroList1.array = groups.slice(1).flatMap(({ heroArr }) => heroArr)
    tip0.text = `5星英雄(英雄掉落概率为${rateOf(true)}%,碎片掉落概率${rateOf(false)}%)`
    tipBack1.visible = tip1.visible = heroList1.visible = !!second
    if (second) tip1.text = `4星英雄(英雄掉落概率为${second.gl}%)`
    tip1.y = heroList0.y + heroList0.height + GAP
    tipBack1.y = tip1.y - BAND
    heroList1.y = tip1.y + tip1.height + GAP
    tipPan.refresh()
    tipPan.scroller.value = 0
  }

  protected override initUI() {
    for (const { id, group } of TplMan.getTplInfo(TplName.TEMPLE_TYPE)!) this.rewardCfgData.set(id, groupsOf(group))
    this._ui.tabType.selectHandler = index => this.openIdUi(index + 1)
  }
}

/** The prizes of a fortune by its groups, the likeliest first. */
function groupsOf(text: string) {
  const rows = TplMan.getTplInfo(TplName.TEMPLE_GROUP)!,
    groups = RecruitData.strArr2Num(text).map(({ id, power }) => ({ power, heroArr: rows.filter(({ group }) => group === id) }))
  return ratesOf(groups, 2).map(({ gl, heroArr }) => ({ gl, heroArr: heroArr.sort(byRate) }))
}
