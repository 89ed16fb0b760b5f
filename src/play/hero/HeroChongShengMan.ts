/*
 * Shows what a hero gives back when it is reset, and asks the server to do it. `show` keeps the
 * hero and opens the popup, `draw` works out the returns from level, grade and worn things
 * together with the terms in `today`, and the button sends the hero's id.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { WealthType } from '../../frame/util/WealthType'
import { type Bodies, HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { holdChanged } from '../common/holdBack'
import { Returns, STONE } from '../sacrifice/returns'

/** Takes a hero back to its beginning, with everything that was spent on its levels and grades. */
export class HeroChongShengMan extends PopupMan<'HeroChongSheng'> {
  static readonly getIns = single(() => new HeroChongShengMan('HeroChongSheng'))
  /** How often it was done today, and what the next time costs. */
  static today: Bodies['5.202'] = { times: 0, cost: '0:1:20', freeUntil: 0 }
  private hero!: HeroData

  show(hero: HeroData): void {
    this.hero = hero
    this.openUI()
  }

  override draw() {
    const { _ui: ui, hero } = this,
      { times, cost, freeUntil } = HeroChongShengMan.today,
      free = freeUntil > this.data.serverTime,
      levels = TplMan.getTplInfo(TplName.HERO_BACK_LEVEL, hero.level),
      grades = TplMan.getTplInfo(TplName.HERO_BACK_GRADE, hero.grade)
    // A hero that has left the bag, or that stands at level 1 without a grade, has nothing to give
    // back. A popup drawn again after the reset closes here too.
    if (!this.data.bag.hero.getItem(hero.idHex) || (hero.level === 1 && !hero.grade)) return this.closeUI()
    // M0 was spent on levels and on grades, so both sums go into one entry. A missing row counts
    // as 0 there.
    ui.prizeList.array = new Returns()
      .wealth(WealthType.HERO_EXP, levels?.cost1)
      .wealth(WealthType.M0, (levels?.cost2 ?? 0) + (grades?.m0 ?? 0))
      .prop(STONE, grades?.cost1)
      .append(hero.equipDic)
      .append(hero.runeDic)
      .append(hero.mingGeDic)
      .append(hero.fairyDic).items
    ui.labFreeTip.visible = free
    ui.boxTimes.visible = ui.moneyBox.visible = !free
    ui.timesLab.text = times
    ui.moneyBox.dataSource = MoneyCellData.getStrTypeData(cost, true)
    holdChanged(free ? '' : cost, ui.btnSure)
    // `free` is worked out only while drawing, so another look is due when the free time ends.
    this.lookAgainAt(freeUntil)
  }

  protected override taps(): Taps<'HeroChongSheng'> {
    return {
      btnSure: () => this.sendAlone(HeroMsg.HERO_REBORN_REQ, { _idHex: this.hero.idHex! }),
      btnTips: () => ExplainTipsMan.showById(314),
    }
  }
}
