import type { ScreenName } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { TplQuery } from '../../frame/util/TplQuery'
import { HeroUtil } from '../hero/HeroUtil'
import { PositionPanelMan } from '../position/PositionPanelMan'
import { type HeroEntry, PositionStore } from '../position/PositionStore'

/** A hero to choose from, the player's own or a friend's. */
export interface GuestEntry extends HeroEntry {
  cp: number
  /** 1 for a friend's. */
  hire: 0 | 1
  /** The share of health that earlier fights have left; left out for the unhurt. */
  hpExtend?: number
}

export const isFallen = ({ hpExtend }: GuestEntry) => hpExtend !== undefined && hpExtend <= 0

/** The player's own heroes and his guests, with what is left of their health by their ids. */
export function entriesOf(own: HeroData[], guests: HeroData[], health: Record<string, number>): GuestEntry[] {
  const entry = (hire: 0 | 1) => (heroData: HeroData) => ({
    heroData,
    hire,
    cp: HeroUtil.getCP(heroData),
    hpExtend: health[heroData.idHex!],
  })
  return [...own.map(entry(0)), ...guests.filter(TplQuery.isKnown).map(entry(1))]
}

/** The line-up for fights in which friends' heroes stand beside the player's own. Who has fallen stays out of it. */
export abstract class GuestPositionMan<S extends ScreenName> extends PositionPanelMan<S> {
  declare protected heroList: GuestEntry[]

  protected abstract get guests(): HeroData[]
  /** What is left of the heroes' health, by their ids. */
  protected get health(): Record<string, number> {
    return {}
  }

  protected override setData() {
    this.heroList = entriesOf(this.data.bag.hero.list, this.guests, this.health)
    this.posData = PositionStore.clonePosData(
      this.funcId,
      this.heroList.filter(hero => !isFallen(hero)),
    )
  }

  /** Friends' heroes first, then the strongest. */
  protected override heroSort(a: GuestEntry, b: GuestEntry): number {
    return b.hire - a.hire || b.cp - a.cp
  }

  protected override onHeroClick(hero: GuestEntry, index: number) {
    if (!isFallen(hero)) super.onHeroClick(hero, index)
  }

  protected override oneKeyTakeOnHeros() {
    super.oneKeyTakeOnHeros(this.heroList.filter(hero => !isFallen(hero)))
  }
}
