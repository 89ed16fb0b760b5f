import { type Attr, type AttrMap, AttrType } from '../../frame/util/AttrType'
import { HeroUtil } from './HeroUtil'

const { CRT, CRT_P, CTR, CTR_R, CRT_R, HIT, DMG_R, EVA, HEAL, HEAL_P, DMG_P, PHY_P, MAG_P, PHY_R, MAG_R } = AttrType
const special = [CRT, CRT_P, CTR, CTR_R, CRT_R, HIT, DMG_R, EVA, HEAL, HEAL_P, DMG_P, PHY_P, MAG_P, PHY_R, MAG_R]
/** What everybody has of these without any attribute: critical hits do 150%, and all hit. */
const common: AttrMap = { [CRT_P]: 15000, [HIT]: 10000 }

/** All attributes as the popups about them list them. */
export function listsOf(attrs: AttrMap): { listBase: Attr[]; listSpecial: Attr[] } {
  const shown = { ...attrs }
  AttrType.mergeDic2Dic(shown, common)
  AttrType.positiveAttr(shown)
  return { listBase: HeroUtil.getMainAttrs(shown), listSpecial: AttrType.filterAttrByType(special, shown) }
}
