/*
 * Offers the talents that are new to a hero and asks the server for the chosen one. Opening stores
 * the slot and the hero, and selecting another talent redraws the popup. Learning merely sends the
 * request: the popup closes in a later drawing, once it finds the slot filled or the hero gone
 * from the bag.
 */
import { stage } from '../../../engine'
import { PopupMan, type Taps } from '../../../frame/PopupMan'
import type { HeroData } from '../../../frame/data/HeroData'
import { Screens } from '../../../frame/Screens'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { StrUtil } from '../../../frame/util/StrUtil'
import { TalentMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { GridFactory } from '../../common/grid/GridFactory'
import { HeroUtil } from '../HeroUtil'

/** Teaches a hero a talent, of a family that it doesn't know yet. */
export class TalentLearnMan extends PopupMan<'TalentLearn'> {
  static readonly getIns = single(() => new TalentLearnMan('TalentLearn'))
  private pos = 0
  private hero!: HeroData

  show(pos: number, hero: HeroData): void {
    // Stored before opening, because drawing reads both.
    Object.assign(this, { pos, hero })
    this.openUI()
    this._ui.listSkill.selectedIndex = 0
  }

  /** The slot is filled when the server has answered. */
  override draw() {
    const { _ui: ui, hero, pos } = this
    if (!this.data.bag.hero.getItem(hero.idHex) || hero.talentDic[pos]) return this.closeUI()
    // The selection has to be read before the list gets its new array. The same talent may now
    // stand elsewhere, and -1 means that it is no longer offered.
    const talents = HeroUtil.getNewTalents(hero),
      chosen = talents.indexOf(ui.listSkill.selectedItem!)
    ui.listSkill.array = talents
    // A talent that is still offered stays selected; otherwise -1 becomes 0 and the first takes
    // its place.
    ui.listSkill.selectedIndex = Math.max(0, chosen)
    // the hero has learned it elsewhere
    if (chosen < 0) stage.input.shift(ui.btnLearn)
    const talent = ui.listSkill.selectedItem,
      skill = TplMan.getTplInfo(TplName.SKILL, talent?.skillId ?? 0)
    // With nothing left to learn there is no selection, and the details below have nothing to
    // show.
    if (!talent) return
    GridFactory.addSkillGrid({ tid: talent.id }, ui.boxCtn)
    ui.labName.text = talent.name
    ui.labDesc.innerHTML = StrUtil.str2Html(skill?.desc ?? '')
    ui.listCost.array = talent.learnCost.split('#')
  }

  protected override initUI() {
    this._ui.listSkill.selectHandler = () => Screens.draw(this)
  }

  protected override taps(): Taps<'TalentLearn'> {
    return { btnLearn: () => this.learn() }
  }

  private learn() {
    const { pos, hero } = this,
      talent = this._ui.listSkill.selectedItem
    if (talent) this.sendMsg(TalentMsg.LEARN_REQ, { heroIdHex: hero.idHex!, pos, tid: talent.id })
  }
}
