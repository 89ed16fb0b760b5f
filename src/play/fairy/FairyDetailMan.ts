/*
 * Fills a popup with one fairy's name, score, attributes and skill, and with the buttons that fit
 * where it was opened from. `show` opens the screen, then keeps the fairy, its wearer and the slot
 * on the instance; the private steps and the button handlers read them from there, so they rely on
 * `show` having run. A press leads to another screen or asks the server to take the fairy off, and
 * then the popup closes.
 */
import type { Taps } from '../../frame/BaseMan'
import type { Fairy } from '../../frame/data/Bag'
import type { HeroData } from '../../frame/data/HeroData'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import { HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { HeroFairyOnMan } from '../hero/fairy/HeroFairyOnMan'
import { Managers } from '../Managers'
import { FairyCostume2Man } from './FairyCostume2Man'
import { FairyCostumeMan } from './FairyCostumeMan'
import { FairyUtil } from './FairyUtil'

/** What there is to know about a fairy. `from`: 0 it lies in the bag, 1 the hero wears it in the slot, 2 it is only looked at. */
export class FairyDetailMan extends TipMan<'FairyDetail'> {
  static readonly getIns = single(() => new FairyDetailMan('FairyDetail'))
  private fairy!: Fairy
  private hero?: HeroData
  private pos?: number

  show(item: Item, from = 2, hero?: HeroData | null, pos?: number | null): void {
    this.openUI()
    const { _ui: ui } = this
    GridFactory.addItemGrid(item, ui.boxCtn).mouseEnabled = false
    const fairy = (this.fairy = item as Fairy),
      { name, quality, desc } = fairy.baseTpl,
      isWithOwner = !!hero && FairyUtil.isOwn(fairy, hero)
    // Assigned on every call, even when undefined or null, so that a fairy from the bag doesn't
    // keep the wearer and slot of the one shown before.
    Object.assign(this, { hero, pos })
    for (const label of [ui.labName, ui.labType]) label.color = QualityType.toColor2(quality)
    ui.labName.text = name
    // Has to follow the new name, whose width decides where the type label starts.
    ui.labType.x = ui.labName.x + ui.labName.textWidth + 8
    this.showOwner()
    ui.labCP.text = FairyUtil.getFairyCp(fairy)
    ui.listAttr.array = FairyUtil.getBaseAttr(fairy)
    this.showSkill(isWithOwner)
    this.showHandles(from)
    ui.boxTip.visible = !!desc && !isWithOwner
    ui.labDesc.innerHTML = StrUtil.str2Html(desc)
    this.stack(170, 10, ui.boxAttr, ui.boxSkill, ui.boxOprate, ui.boxTip)
  }

  protected override taps(): Taps<'FairyDetail'> {
    // Fairy, hero and slot are read at the press, not when the handlers are made, so they match
    // the latest `show`. `btnOff` and `btnExchange` can't do without hero and slot, and are
    // offered only for `from` 1.
    const then = (act: () => void) => () => {
        act()
        this.closeUI()
      },
      slot = () => ({ heroIdHex: this.hero!.idHex!, pos: this.pos! })
    return {
      btnLevelUp: then(() => FairyCostumeMan.getIns().show(this.fairy._idHex, this.hero?.idHex, this.pos)),
      btnResolve: then(() => FairyCostume2Man.getIns().show(this.fairy)),
      btnOn: then(() => Managers.heroMan.openByType(0)),
      btnOff: then(() => this.sendMsg(HeroMsg.FAIRY_OFF_REQ, slot())),
      btnExchange: then(() => HeroFairyOnMan.getIns().show(this.pos!, this.hero!.idHex!)),
    }
  }

  private showOwner() {
    const { labHeroTip, labHeroName } = this._ui,
      owner = FairyUtil.getFairyHero(this.fairy)
    labHeroTip.text = owner ? '专属:' : '通用仙器'
    labHeroName.apply({ text: owner?.name, visible: !!owner })
  }

  /** The skill works only with the hero whom the fairy belongs to. */
  private showSkill(isWithOwner: boolean) {
    // `next` is the first later star with a different skill; stars that merely repeat the present
    // one are passed over. Its grade is taken as one above the present: a grade 1 skill that
    // changes at star 4 reads "(4星可解锁2级技能)". While the skill is still locked, the tip names its
    // own star and grade instead.
    const { boxSkill, listSkill, skillTip } = this._ui,
      { skill = 0, enabled = false, level = 0 } = FairyCostumeMan.getSkill(this.fairy) ?? {},
      grade = TplMan.getTplInfo(TplName.SKILL, skill)?.level ?? 0,
      next = enabled && FairyUtil.getLine(this.fairy).find(row => row.level > this.fairy.baseTpl.level && row.skillId !== skill)
    boxSkill.visible = !!skill
    if (!skill) return
    listSkill.array = [{ tid: skill, enabled: enabled && isWithOwner }]
    if (!enabled) skillTip.text = `(${level}星可解锁${grade}级技能)`
    else skillTip.text = next ? `(${next.level}星可解锁${grade + 1}级技能)` : '(已满级)'
  }

  private showHandles(from: number) {
    const { boxOprate, btnLevelUp, btnResolve, btnOn, btnOff, btnExchange } = this._ui,
      raise = FairyUtil.isLevelUp(this.fairy) ? [btnLevelUp] : []
    // Raising needs a further star, and decomposing needs `canResolve`; putting on is offered for
    // anything in the bag.
    if (from === 0) this.pairs(boxOprate, [...raise, ...(this.fairy.baseTpl.canResolve ? [btnResolve] : []), btnOn])
    else this.pairs(boxOprate, from === 1 ? [...raise, btnOff, btnExchange] : [])
  }
}
