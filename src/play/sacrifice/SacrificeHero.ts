import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { SacrificeMsg } from '../../protocol'
import { holdBack } from '../common/holdBack'
import { HeroUtil } from '../hero/HeroUtil'
import { sacrificeReturns } from './returns'

/** Heroes of so many stars ask for some seconds of thought. */
const DEAR = 5,
  THOUGHT = 3

/** Shows what a sacrifice of heroes brings, before it happens. */
export class SacrificeHero extends PopupMan<'SacrificeHero'> {
  static readonly getIns = single(() => new SacrificeHero('SacrificeHero'))
  private heroes: HeroData[] = []

  show(heroDic: Record<string, HeroData>): void {
    this.heroes = Object.values(heroDic)
    this.openUI()
    holdBack(this._ui.btnSure, '献祭', this.isDear ? THOUGHT : 0)
  }

  /** Who has gone meanwhile, or is locked, stays out of it. */
  override draw() {
    this.heroes = this.heroes.filter(hero => this.data.bag.hero.getItem(hero.idHex) && !HeroUtil.checkLock(hero))
    if (!this.heroes.length) return this.closeUI()
    this._ui.listItem.array = sacrificeReturns(this.heroes)
    this._ui.tipBox.visible = this.isDear
  }

  protected override taps(): Taps<'SacrificeHero'> {
    return { btnSure: () => this.confirm(), btnCancel: () => this.closeUI() }
  }

  private get isDear(): boolean {
    return this.heroes.some(({ baseTpl }) => baseTpl.star >= DEAR)
  }

  private confirm() {
    if (this.sendAlone(SacrificeMsg.HERO_SACRIFICE_REQ, { ids: this.heroes.map(({ idHex }) => idHex!) })) this.closeUI()
  }
}
