/*
 * Fills the talent part of the hero detail view: show gives both slots their position and hero,
 * sets their dots, and puts a lock in place of the second slot while the hero has too few stars.
 */
import type { ScreenView } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { GlobalId } from '../../protocol/GlobalId'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { SkillPreviewMan } from '../skill/SkillPreviewMan'
import { HeroUtil } from './HeroUtil'

/** The page with a hero's talents. */
export class HeroTalentPage {
  readonly taps = {
    btn2Tips: () => ExplainTipsMan.showById(126),
    btn2Preview: () => SkillPreviewMan.getIns().openUI(),
    btn2Shop: () => Managers.shopMan.openTabUi(3),
    // Repeats the label that show has written, so the notice names the same number of stars.
    box2Talent1Lock: () => Managers.noticeMan.showNotice(this.ui.lab2Talent1.text),
  }

  constructor(private readonly ui: ScreenView<'HeroDetail'>) {}

  show(heroData: HeroData): void {
    const { ui } = this,
      star = TplMan.getGlobalValue(GlobalId.TALENT_STARS[1]),
      isOpen = heroData.baseTpl.star >= star
    for (const pos of [0, 1] as const) {
      ui[`box2Talent${pos}`].dataSource = { pos, heroData }
      ui[`dotImgTalent${pos}`].visible = HeroUtil.canTalentLearnOrUpPos(pos, heroData)
    }
    ui.lab2Talent1.text = `${star}星开启`
    ui.box2Talent1.visible = isOpen
    ui.box2Talent1Lock.visible = !isOpen
  }
}
