import { type Bodies, type ItemRecord, ItemType, type MingGeRecord, type PropRecord, type Slot } from '../../protocol'
import type { Row } from '../../protocol/tables'
import { EquipBag } from './EquipBag'
import { HeroStore } from './HeroStore'
import { type Entry, ItemBag, type Owned } from './ItemBag'
import { type OwnRune, RuneBag } from './RuneBag'

export type Prop = Owned<PropRecord, Row<'PROP'>>
/** Name and picture stand in the prop of the same id. */
export type Fragment = Owned<ItemRecord, Row<'PROP'>> & { fragTpl: Row<'FRAGMENT'> }
export type MingGe = Owned<MingGeRecord, Row<'MING_GE'>> & { qualityTpl: Row<'MING_GE_QUALITY'> }
export type Fairy = Owned<ItemRecord, Row<'FAIRY'>>
export type FairyFrag = Owned<ItemRecord, Row<'FAIRY_FRAGMENT'>>

const stores = {
  [ItemType.HERO]: 'hero',
  [ItemType.EQUIP]: 'equip',
  [ItemType.PROP]: 'prop',
  [ItemType.FRAGMENT]: 'fragment',
  [ItemType.RUNE]: 'rune',
  [ItemType.MING_GE]: 'mingGe',
  [ItemType.FAIRY]: 'fairy',
  [ItemType.FAIRYFRAG]: 'fairyFrag',
} as const

/** What lies in the bag or is worn in a numbered slot, and where a hero has it. */
interface Wearable {
  [ItemType.RUNE]: OwnRune
  [ItemType.MING_GE]: MingGe
  [ItemType.FAIRY]: Fairy
}
const slots = { [ItemType.RUNE]: 'runeDic', [ItemType.MING_GE]: 'mingGeDic', [ItemType.FAIRY]: 'fairyDic' } as const

/** Everything the player owns, by kind. What heroes wear is not here but with them. */
export class Bag {
  readonly hero = new HeroStore()
  readonly equip = new EquipBag()
  readonly prop = new ItemBag<Prop, PropRecord>(ItemType.PROP)
  readonly fragment = new ItemBag<Fragment>(ItemType.FRAGMENT)
  readonly rune = new RuneBag()
  readonly mingGe = new ItemBag<MingGe, MingGeRecord>(ItemType.MING_GE)
  readonly fairy = new ItemBag<Fairy>(ItemType.FAIRY)
  readonly fairyFrag = new ItemBag<FairyFrag>(ItemType.FAIRYFRAG)

  init(type: number, records: ItemRecord[]): void {
    this.of(type)?.init(records)
  }

  addNew(type: number, records: ItemRecord[]): void {
    this.of(type)?.addNew(records)
  }

  changeNum(type: number, changes: { _idHex: string; num: number }[]): void {
    this.of(type)?.changeNum(changes)
  }

  delete(type: number, idHexList: string[]): void {
    this.of(type)?.delete(idHexList)
  }

  getList(type: number) {
    return this.of(type)?.list ?? []
  }

  getNum(type: number, tid: number): number {
    return this.of(type)?.getNum(tid) ?? 0
  }

  /** A fairy, rune or soul by its id: in the bag or, with a hero, in that slot. Nothing where it isn't any more. */
  find<T extends keyof Wearable>(type: T, idHex: string, { heroIdHex, pos }: Partial<Slot> = {}): Wearable[T] | undefined {
    const item = heroIdHex ? this.hero.getItem(heroIdHex)?.[slots[type]][pos!] : this[stores[type]].getItem(idHex)
    return item?._idHex === idHex ? (item as Wearable[T]) : undefined
  }

  updateCapacity({ type, capacity, expandTimes }: Bodies['3.6']): void {
    if (type === ItemType.HERO) Object.assign(this.hero, { capacity, expandTimes })
  }

  private of(type: number) {
    return this[stores[type as keyof typeof stores]] as ItemBag<Entry> | undefined
  }
}
