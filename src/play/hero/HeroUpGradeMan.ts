/*
 * Previews one step in grade for the hero passed to show, and sends the request for it. Each draw
 * compares the hero with a copy one grade higher, so both sides come from the same calculations.
 * The popup closes on confirming, without waiting for an answer, or on a redraw that finds the
 * hero gone or its grade changed.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { WealthType } from '../../frame/util/WealthType'
import { HeroMsg, ItemType } from '../../protocol'
import { HeroUtil } from './HeroUtil'

/** Shows what the next grade of a hero brings and costs. */
export class HeroUpGradeMan extends PopupMan<'HeroUpGrade'> {
  static readonly getIns = single(() => new HeroUpGradeMan('HeroUpGrade'))
  private hero!: HeroData
  /** The grade that the hero had when the popup opened. */
  private grade?: number

  show(hero: HeroData): void {
    this.hero = hero
    this.grade = this.owned?.grade
    this.openUI()
  }

  override draw() {
    // Without a row for the next grade both costs are shown as 0.
    const { _ui: ui, hero } = this,
      next = hero.as({ grade: hero.grade + 1 }),
      { costM0 = 0, costItem = 0 } = HeroUtil.getGradeTpl(next) ?? {}
    // The bag is asked again on each draw: opened at grade 2, the popup closes once the bag says
    // 3.
    if (!this.owned || this.owned.grade !== this.grade) return this.closeUI()
    ui.labCurLv.text = HeroUtil.getLevelCap(hero)
    ui.labNextLv.text = HeroUtil.getLevelCap(next)
    ui.listAttr.array = HeroUtil.compareMainAttrs(hero, next)
    ui.boxCostM0.dataSource = { type: ItemType.WEALTH, tid: WealthType.M0, num: costM0 }
    ui.boxCostItem.dataSource = { type: ItemType.WEALTH, tid: WealthType.UP_GRADE_STONE, num: costItem }
    this.showSkill(next)
  }

  protected override taps(): Taps<'HeroUpGrade'> {
    return { btnUp: () => this.confirm() }
  }

  private get owned() {
    return this.data.bag.hero.getItem(this.hero.idHex)
  }

  private confirm() {
    this.sendMsg(HeroMsg.GRADE_UP_REQ, { _idHex: this.hero.idHex! })
    this.closeUI()
  }

  private showSkill(next: HeroData) {
    const { boxSkill, boxNone } = this._ui,
      skill = HeroUtil.getNewSkill(this.hero, next)
    boxSkill.visible = !!skill
    boxNone.visible = !skill
    boxSkill.dataSource = skill && { tid: skill.id }
  }
}
