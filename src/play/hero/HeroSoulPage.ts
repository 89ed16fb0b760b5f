/*
 * Fills the soul part of the hero detail view: show keeps the hero, gives it to six slots with
 * their positions and lists its main attributes. The view belongs to the caller, and the red dot
 * is registered once, in the constructor.
 */
import type { ScreenView } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Popups } from '../Managers'
import { DestinyAttrMan } from '../mingGe/DestinyAttrMan'
import { DestinyTuJMan } from '../mingGe/DestinyTuJMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { HeroUtil } from './HeroUtil'

/** The page with a hero's destiny souls. */
export class HeroSoulPage {
  readonly taps = {
    btn3Tips: () => ExplainTipsMan.showById(135),
    btn3Pray: () => Popups.MingGePrayMan.getIns().openUI(),
    btn3Shop: () => Popups.DestinyShopMan.getIns().openUI(),
    btn3TJ: () => DestinyTuJMan.getIns().openUI(),
    btn3Attr: () => DestinyAttrMan.getIns().show(this.hero),
  }
  /**
   * Unset until the first show, whatever the type says; btn3Attr reads it at the moment of the tap
   * and so gets the hero shown last.
   */
  private hero!: HeroData

  constructor(private readonly ui: ScreenView<'HeroDetail'>) {
    RedDotMan.regDot(DotId.MING_GE_PRAY1, ui.dot3Pray)
  }

  show(heroData: HeroData): void {
    this.hero = heroData
    for (const pos of [1, 2, 3, 4, 5, 6] as const) this.ui[`boxMG${pos}`].dataSource = { pos, heroData }
    this.ui.list3Attr.array = HeroUtil.getMainAttrs(HeroUtil.getAttr(heroData))
  }
}
