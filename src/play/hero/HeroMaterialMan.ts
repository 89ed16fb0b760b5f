import type { HeroData } from '../../frame/data/HeroData'
import type { Item } from '../../frame/util/TplQuery'
import type { Row } from '../../protocol/tables'
import { LaterMan } from '../LaterMan'

/** One unit of a prop that stands for a hero; its key is the id of the prop, ":" and the unit's number. */
export interface PropUnit extends Item {
  key: string
  otherTpl: Row<'UPSTARPROP'>
}
/** A hero, or a unit of a prop in its place, and whether it is chosen already. */
export type Material = { heroData: HeroData; selected: boolean } | { propData: PropUnit; selected: boolean }

/** Chooses the heroes that something uses up. */
export class HeroMaterialMan extends LaterMan {
  private static picker?: HeroMaterialMan

  static override getIns(): HeroMaterialMan {
    return (HeroMaterialMan.picker ??= new HeroMaterialMan())
  }

  /** @param tid whom the cost asks for, by the `HERO` row, and `num` how many */
  show(_candidates: Material[], _tid: number, _num: number, _handler: (heroIds: string[], unitKeys: string[]) => void): void {
    this.openUI()
  }
}
