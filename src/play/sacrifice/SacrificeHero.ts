import { BaseMan, type Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { SacrificeMsg } from '../../protocol'
import { holdBack } from '../common/holdBack'
import { HeroUtil } from '../hero/HeroUtil'
import { sacrificeReturns } from './returns'

/** Heroes of so many stars ask for some seconds of thought. */
const DEAR = 5,
  THOUGHT = 3

/** Shows what a sacrifice of heroes brings, before it happens. */
export class SacrificeHero extends BaseMan<'SacrificeHero'> {
  private static _ins?: SacrificeHero
  private heroDic: Record<string, HeroData> = {}

  static getIns(): SacrificeHero {
    return (SacrificeHero._ins ??= new SacrificeHero('SacrificeHero'))
  }

  show(heroDic: Record<string, HeroData>): void {
    this.heroDic = heroDic
    this.openUI()
    const heroes = Object.values(heroDic),
      isDear = heroes.some(({ baseTpl }) => baseTpl.star >= DEAR)
    this._ui.listItem.array = sacrificeReturns(heroes)
    this._ui.listItem.scrollTo(0)
    this._ui.tipBox.visible = isDear
    holdBack(this._ui.btnSure, '献祭', isDear ? THOUGHT : 0)
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }

  protected override taps(): Taps<'SacrificeHero'> {
    return { btnSure: () => this.confirm(), btnCancel: () => this.closeUI() }
  }

  protected override afterClose() {
    this.heroDic = {}
  }

  /** Who has gone meanwhile, or is locked, stays out of it. */
  private confirm() {
    const ids = Object.keys(this.heroDic).filter(id => {
      const hero = this.data.bag.hero.getItem(id)
      return hero && !HeroUtil.checkLock(hero)
    })
    if (ids.length) this.sendMsg(SacrificeMsg.HERO_SACRIFICE_REQ, { ids })
    this.closeUI()
  }
}
