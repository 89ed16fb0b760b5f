/*
 * Hands the hero to both deputy boxes, lists the attributes that its deputies bring, and shows the
 * empty notice when that list has no entry. It keeps no hero, so fresh data needs another `show`.
 */
import type { ScreenView } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { HeroUtil } from './HeroUtil'

/** The page with a hero's deputies, and what they give it. */
export class HeroFetterPage {
  readonly taps = { btn4Tip: () => ExplainTipsMan.showById(193) }

  constructor(private readonly ui: ScreenView<'HeroDetail'>) {}

  show(heroData: HeroData): void {
    const { ui } = this,
      attrs = HeroUtil.getHeroFetterAttr(heroData)
    for (const pos of [1, 2] as const) ui[`box4Fetter${pos}`].dataSource = { pos, heroData }
    ui.list4Attr.array = attrs
    ui.noAnythingBox.visible = !attrs.length
  }
}
