import { BaseMan } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { type AttrMap, AttrType } from '../../frame/util/AttrType'
import { HeroUtil } from './HeroUtil'

const { CRT, CRT_P, CTR, CTR_R, CRT_R, HIT, DMG_R, EVA, HEAL, HEAL_P, DMG_P, PHY_P, MAG_P, PHY_R, MAG_R } = AttrType
const special = [CRT, CRT_P, CTR, CTR_R, CRT_R, HIT, DMG_R, EVA, HEAL, HEAL_P, DMG_P, PHY_P, MAG_P, PHY_R, MAG_R]
/** What everybody has of these without any attribute: critical hits do 150%, and all hit. */
const common: AttrMap = { [CRT_P]: 15000, [HIT]: 10000 }

/** All attributes of one of the player's heroes. */
export class HeroAttrDetailMan extends BaseMan<'HeroAttr'> {
  private static _ins?: HeroAttrDetailMan
  private hero!: HeroData
  protected override taps = () => ({})

  static getIns(): HeroAttrDetailMan {
    return (HeroAttrDetailMan._ins ??= new HeroAttrDetailMan('HeroAttr'))
  }

  show(hero: HeroData): void {
    this.hero = hero
    this.openUI()
  }

  override draw() {
    const attrs = HeroUtil.getAttr(this.hero)
    AttrType.mergeDic2Dic(attrs, common)
    AttrType.positiveAttr(attrs)
    this._ui.listBase.array = HeroUtil.getMainAttrs(attrs)
    this._ui.listSpecial.array = AttrType.filterAttrByType(special, attrs)
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
