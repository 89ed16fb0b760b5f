/*
 * Shows another player's hero in the same view that HeroAttrDetailMan uses, but with the box of
 * bonuses and a greater height. The attributes are taken as received and not reckoned here. They
 * are written into the view right after opening and not kept, so each showing needs the data
 * again.
 */
import { PopupMan } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { JobType } from '../../frame/def/JobType'
import { single } from '../../frame/single'
import { CampType } from '../../frame/util/CampType'
import type { HeroBg } from '../../protocol'
import { PalaceStarStore } from '../palace/star/PalaceStarStore'
import { listsOf } from './heroAttrLists'

/** Lights that make a level of a guild's skill. */
const LIGHTS = 6
/** With the bonuses. */
const HEIGHT = 886

/** All attributes of somebody else's hero, as the server sent them, and what of his player counts in them. */
export class HeroAttrMan extends PopupMan<'HeroAttr'> {
  static readonly getIns = single(() => new HeroAttrMan('HeroAttr'))
  protected override taps = () => ({})

  show(hero?: HeroData, heroBg?: HeroBg): void {
    const attrs = hero?.origin.attr?.total?.raw
    // Without attributes or bonuses the page doesn't open at all.
    if (!attrs || !heroBg) return
    this.openUI()
    const { _ui: ui } = this,
      { listBase, listSpecial } = listsOf(attrs)
    ui.listBase.array = listBase
    ui.listSpecial.array = listSpecial
    this.showBonuses(heroBg)
  }

  protected override initUI() {
    this._ui.boxBonus.visible = true
    this._ui.height = HEIGHT
  }

  private showBonuses(heroBg: HeroBg) {
    const { _ui: ui } = this,
      { guildSkillJob: job, guildSkillLevel, guildSkillLightTime, totemCamp, totemLevel, totemGrade, starChartLightTime } = heroBg,
      chart = PalaceStarStore.getStarLevelObjForOther(job, starChartLightTime)
    ui.guildName.text = `仙盟技能等级-${JobType.toName(job)}`
    // Turns level and lights into one count: level 3 with 4 lights gives 2 × 6 + 4 = 16. Level 0
    // is caught first, as the formula would go below zero.
    ui.guildLevel.text = `Lv.${guildSkillLevel ? (guildSkillLevel - 1) * LIGHTS + guildSkillLightTime : 0}`
    ui.totemName.text = `${CampType.getName(totemCamp)}之图腾等级`
    ui.totemLevel.text = `Lv.${totemLevel}(${totemGrade}阶)`
    ui.palaceStarName.text = `星宿图-${JobType.toName(job)}`
    // A missing chart and a starType of 0 both read as not unlocked.
    ui.palaceStarLevel.text = chart && chart.starType > 0 ? `Lv.${chart.starType}(${chart.starLevel}阶)` : '未解锁'
  }
}
