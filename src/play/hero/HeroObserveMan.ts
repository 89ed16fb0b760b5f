import type { Sprite } from '../../engine'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Item, TplQuery } from '../../frame/util/TplQuery'
import type { HeroBg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { GridFactory } from '../common/grid/GridFactory'
import type { ItemGrid } from '../common/grid/ItemGrid'
import { EquipDetailMan } from '../equip/EquipDetailMan'
import { FairyDetailMan } from '../fairy/FairyDetailMan'
import { SkillCell } from '../skill/SkillCell'
import { HeroAttrDetailMan } from './HeroAttrDetailMan'
import { HeroAttrMan } from './HeroAttrMan'
import { HeroUtil } from './HeroUtil'

/** Only looked at: nothing can be done to what the hero wears. */
const LOOKED_AT = 2

/** Whose hero it is: the player's own, somebody's with what the server tells of him, or somebody's of whom it tells nothing. */
type Owner = 'self' | HeroBg | 'stranger'

/** The card of a hero: the player's own, or somebody else's with what the server knows of it. */
export class HeroObserveMan extends PopupMan<'HeroObserve'> {
  static readonly getIns = single(() => new HeroObserveMan('HeroObserve'))
  private hero?: HeroData
  private heroBg: Owner = 'self'

  show(hero?: HeroData, heroBg: Owner | null = 'self'): void {
    if (!hero || !TplQuery.isKnown(hero) || !heroBg) return
    Object.assign(this, { hero, heroBg })
    this.openUI()
  }

  override draw() {
    const hero = this.hero!,
      { _ui: ui } = this,
      { name, maxGrade, skill } = hero.baseTpl
    GridFactory.addItemGrid(hero, ui.boxIcon).mouseEnabled = false
    ui.labName.text = name
    ui.listMaxGrade.repeatX = maxGrade
    ui.listGrade.repeatX = hero.grade
    ui.listGrade.visible = hero.grade > 0
    ui.listSkill.array = SkillCell.getSkills(skill, hero)
    ui.btnAttr.visible = this.heroBg !== 'stranger'
    this.showWorth(hero)
    this.showTalents(hero)
    for (const part of [1, 2, 3, 4] as const) putOwn(ui[`imgEquip${part}`], hero.equipDic[part])
    for (const pos of [1, 2] as const) {
      put(ui[`boxRune${pos}`], hero.runeDic[pos], 'Rune')
      putOwn(ui[`boxFairy${pos}`], hero.fairyDic[pos], 'fairy')
    }
    for (const pos of [1, 2, 3, 4, 5, 6] as const) put(ui[`boxMG${pos}`].getChildByName('boxCtn')!, hero.mingGeDic[pos], '')
  }

  protected override taps(): Taps<'HeroObserve'> {
    return {
      btnAttr: () => this.showAttrs(),
      imgEquip1: () => this.showEquip(1),
      imgEquip2: () => this.showEquip(2),
      imgEquip3: () => this.showEquip(3),
      imgEquip4: () => this.showEquip(4),
      boxFairy1: () => this.showFairy(1),
      boxFairy2: () => this.showFairy(2),
    }
  }

  protected override afterClose() {
    this.hero = undefined
  }

  /** Of an own hero all is reckoned here; of any other one the server has said it. */
  private showWorth(hero: HeroData) {
    const { listAttr, labCP } = this._ui,
      { attr, power = 0 } = hero.origin,
      isOwn = this.heroBg === 'self',
      attrs = isOwn ? HeroUtil.getAttr(hero) : attr?.total?.raw
    labCP.text = isOwn ? HeroUtil.getCP(hero, attrs) : power
    listAttr.array = attrs ? HeroUtil.getMainAttrs(attrs) : []
  }

  private showTalents({ baseTpl, talentDic }: HeroData) {
    const { _ui: ui } = this,
      slots = GlobalId.TALENT_STARS.filter(id => baseTpl.star >= TplMan.getGlobalValue(id)).length
    ui.labTalent.visible = !slots
    for (const pos of [0, 1] as const) {
      const box = ui[`boxTalent${pos}`],
        talent = talentDic[pos]
      box.visible = pos < slots
      if (talent) GridFactory.addSkillGrid({ tid: talent.tid }, box)
      else GridFactory.removeGrid(box)
    }
  }

  private showAttrs() {
    const { hero, heroBg } = this
    if (heroBg === 'self') HeroAttrDetailMan.getIns().show(hero!)
    else if (heroBg !== 'stranger') HeroAttrMan.getIns().show(hero, heroBg)
  }

  private showEquip(part: number) {
    EquipDetailMan.getIns().show(this.hero!.equipDic[part], LOOKED_AT, this.hero)
  }

  private showFairy(pos: number) {
    FairyDetailMan.getIns().show(this.hero!.fairyDic[pos], LOOKED_AT, this.hero, pos)
  }
}

/** Shows what lies in a slot, or that it is empty. With a `ground` the slot is the frame of the icon, one for each quality or always the same. */
function put(slot: Sprite, worn: Item | undefined, ground?: string): ItemGrid | undefined {
  if (ground) slot.apply({ skin: `img/grid/bg_${ground}${worn?.baseTpl?.quality ?? 0}.png` })
  const icon = worn && GridFactory.addItemGrid(worn, slot)
  if (ground !== undefined) icon?.hideBg()
  if (!worn) GridFactory.removeGrid(slot)
  return icon
}

/** The same where a tap is the card's affair, not the icon's: what it tells depends on the hero. */
function putOwn(slot: Sprite, worn: Item | undefined, ground?: string) {
  put(slot, worn, ground)?.apply({ mouseEnabled: false })
  slot.mouseEnabled = !!worn
}
