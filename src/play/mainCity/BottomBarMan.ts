import type { TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

const dots = {
  dotCity: DotId.CITY_ENTER,
  dotHero: DotId.HERO_ENTER,
  dotBag: DotId.BAG_ENTER,
  dotExper: DotId.LI_LIAN_ENTER,
  dotGuild: DotId.GUILD_ENTER,
  dotArtifact: DotId.ARTIFACT_ENTER,
  dotAdventure: DotId.ADVENTURE_ENTER,
} as const
/** The features behind the tabs, in their order. */
const features = ['mainCityMan', 'heroMan', 'bagMan', 'liLianMan', 'guildMan', 'artifactMan'] as const
const NONE = -1

/** The tabs at the foot of the screen, and the way to the adventure among them. */
export class BottomBarMan extends BaseMan<'BottomBar'> {
  constructor() {
    super('BottomBar')
  }

  /** Marks a tab without opening its screen: a screen calls it when it has opened. None is marked with -1. */
  selectEnter(index: number): void {
    this.createUI()
    this._ui.tabEnter.selectedIndex = index
  }

  protected override initUI() {
    this.setLayer(0, 2)
    // a tab is marked when its screen has really opened
    this._ui.tabEnter.checkHandler = () => false
    this._ui.tabEnter.selectHandler = index => this.mark(index)
    this.mark(this._ui.tabEnter.selectedIndex)
    for (const [name, id] of Object.entries(dots)) RedDotMan.regDot(id, this._ui[name as keyof typeof dots])
  }

  protected override onClick({ target }: TapEvent) {
    const { tabEnter, btnAdventure } = this._ui
    // the marked tab leads back to its screen too, when another one lies over it
    const tab = features.findIndex((_, index) => target.name === `item${index}`)
    if (target === btnAdventure) this.enter('adventureMan', NONE)
    else if (target.parent === tabEnter) this.enter(features[tab], tab)
  }

  /** Lays a light behind a tab. */
  private mark(index: number) {
    const { boxSelect, tabEnter } = this._ui,
      tab = tabEnter.getChildByName(`item${index}`)
    boxSelect.visible = !!tab
    if (tab) boxSelect.x = tab.x
  }

  private enter(feature: (typeof features)[number] | 'adventureMan', tab: number) {
    Managers[feature].openUI()
    if (Managers[feature].isOpen) this.selectEnter(tab)
  }
}
