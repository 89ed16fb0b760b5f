import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import type { Item } from '../../frame/util/TplQuery'
import { ItemType } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { type Choice, HeroChoice } from './HeroChoice'
import { HeroUtil } from './HeroUtil'

/** One unit of a prop that stands for a hero; its key is the id of the prop, ":" and the unit's number. */
export interface PropUnit extends Item {
  key: string
  otherTpl: Row<'UPSTARPROP'>
}
/** A hero, or a unit of a prop in its place, and whether it is chosen already. */
export type Material = { heroData: HeroData; selected: boolean } | { propData: PropUnit; selected: boolean }
type Answer = (heroIds: string[], unitKeys: string[]) => void

/** Chooses the heroes that something uses up. */
export class HeroMaterialMan extends PopupMan<'HeroMaterial'> {
  static readonly getIns = single(() => new HeroMaterialMan('HeroMaterial'))
  private choice!: HeroChoice
  private entries: Choice[] = []
  private tid = 0
  private num = 0
  private isHeld = true
  private handler!: Answer

  /**
   * @param tid whom the cost asks for, by the `HERO` row, and `num` how many
   * @param isLost whether the heroes go, and what they have cost comes back
   * @param isHeld whether locks and line-ups keep heroes out of it
   */
  show(candidates: Material[], tid: number, num: number, handler: Answer, isLost = true, isHeld = true): void {
    Object.assign(this, { entries: candidates.map(material => ({ ...material })), tid, num, handler, isHeld })
    this.openUI()
    this._ui.labReturn.visible = isLost
  }

  /** Who has gone meanwhile is no longer offered, and who is locked not chosen. */
  override draw() {
    this.entries = this.entries.filter(entry => this.isThere(entry))
    for (const entry of this.entries) {
      entry.lock = this.isHeld && entry.heroData && HeroUtil.checkLock(entry.heroData) ? 1 : 0
      entry.selected &&= !entry.lock
    }
    this.entries.sort((a, b) => a.lock! - b.lock!)
    // where there aren't enough, the last place leads to more
    const isShort = this.entries.filter(({ lock }) => !lock).length < this.num
    this.choice.show(isShort ? [...this.entries, null] : this.entries, this.num)
  }

  protected override initUI() {
    const { listCell, labNum } = this._ui
    this.choice = new HeroChoice(listCell, {
      full: '已选满',
      changed: () => (labNum.text = `${this.choice.chosen.length}/${this.num}`),
      more: () => PropGetInfoMan.getIns().showGetInfoDetail(this.tid, ItemType.HERO),
    })
  }

  protected override taps(): Taps<'HeroMaterial'> {
    return { btnOneKey: () => this.fillUp(), btnSelect: () => this.select() }
  }

  /** Takes the weakest heroes, then units of props, and last whoever is needed himself. */
  private fillUp() {
    const free = this.choice.entries.filter(({ lock }) => !lock),
      worth = new Map(free.map(entry => [entry, worthOf(entry)]))
    free.sort((a, b) => worth.get(a)! - worth.get(b)!)
    this.choice.choose(free.slice(0, this.num))
  }

  private select() {
    const { chosen } = this.choice
    this.closeUI()
    this.handler(
      chosen.flatMap(({ heroData }) => heroData?.idHex ?? []),
      chosen.flatMap(({ propData }) => propData?.key ?? []),
    )
  }

  private isThere({ heroData, propData }: Choice): boolean {
    const { hero, prop } = this.data.bag,
      [idHex, unit] = propData?.key.split(':') ?? []
    return heroData ? !!hero.getItem(heroData.idHex) : Number(unit) < (prop.getItem(idHex)?.num ?? 0)
  }
}

/** More than any hero's power. */
const DEAR = 1e12
const worthOf = ({ heroData }: Choice) => (heroData ? HeroUtil.getCP(heroData) + (HeroUtil.isNeeded(heroData) ? 2 * DEAR : 0) : DEAR)
