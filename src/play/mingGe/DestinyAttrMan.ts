/*
 * Sums up the souls of one hero in a popup: show() turns away a hero without any, and fill()
 * gathers the data, opens the screen and then stacks the boxes.
 */
import { PopupMan } from '../../frame/PopupMan'
import type { MingGe } from '../../frame/data/Bag'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { Managers } from '../Managers'
import { MingGeUtil } from './MingGeUtil'

const GAP = 12,
  BELOW = 60

/** Everything that the souls of a hero give: their attributes, the suits that they make, and their skills. */
export class DestinyAttrMan extends PopupMan<'DestinyAttr'> {
  static readonly getIns = single(() => new DestinyAttrMan('DestinyAttr'))
  protected override taps = () => ({})

  show(hero: HeroData): void {
    const souls = Object.values(hero.mingGeDic)
    if (souls.length) this.fill(hero, souls)
    else Managers.noticeMan.showNotice('未装备兽魂')
  }

  private fill(hero: HeroData, souls: MingGe[]) {
    const attrs: Attr[] = []
    for (const soul of souls) {
      // Random attributes count for each soul, base attributes only for base souls. All are merged
      // into the one array.
      if (MingGeUtil.isBase(soul)) AttrType.mergeArr2Arr(attrs, MingGeUtil.getBaseAttr(soul))
      AttrType.mergeArr2Arr(attrs, MingGeUtil.getRandomAttr(soul))
    }
    this.openUI()
    // The other souls, those that are not base, supply the skills.
    const { _ui: ui } = this,
      skills = souls.filter(soul => !MingGeUtil.isBase(soul)).map(MingGeUtil.getSkill)
    ui.listAttr.array = AttrType.sort(attrs)
    ui.listSuit.array = MingGeUtil.getSuits(hero)
    ui.listSkill.array = skills
    ui.boxSkill.visible = skills.length > 0
    // Each box starts 12 below the one above, so the positions are worked out from top to bottom,
    // after the lists are filled.
    ui.boxSuit.y = ui.boxAttr.y + ui.boxAttr.height + GAP
    ui.boxSkill.y = ui.boxSuit.y + ui.boxSuit.height + GAP
    // Without skills their box is hidden and must not add to the height, so the panel ends 60
    // below the suits.
    const last = skills.length ? ui.boxSkill : ui.boxSuit
    ui.height = last.y + last.height + BELOW
  }
}
