import { type Bodies, type HeroLock, type HeroRecord, type ItemRecord, ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { type Row, TplName } from '../../protocol/tables'
import { type CmdName, type DataOf, GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'
import { TplMan } from '../tpl/TplMan'
import { type Equip, EquipParser } from '../util/EquipParser'
import { type Item, TplQuery } from '../util/TplQuery'
import type { Fairy, MingGe } from './Bag'
import { type OwnRune, RuneBag } from './RuneBag'

/** A hero's record, or for the handbook only what it would be. */
type Source = Partial<HeroRecord> & { tid: number }
type Talent = { tid: number; pos: number; tpl: Row<'HERO_TALENT'> | null }
type Fetter = { heroIdHex: string; tid: number }
type SlotCmd = { [C in CmdName]: DataOf<C> extends { idHex: string; pos: number } ? C : never }[CmdName]

/**
 * A hero with everything it wears, by slot: the player's own, somebody else's, or one of the handbook, which wears nothing.
 * An icon takes it as an item.
 */
export class HeroData {
  readonly type = ItemType.HERO
  /** The record as the server sent it, which for other players' heroes holds attributes and combat power. */
  origin!: Source
  tid!: number
  num!: number
  level!: number
  grade!: number
  /** 0 for none. */
  skin!: number
  baseTpl!: Row<'HERO'>
  idHex?: string
  lock?: HeroLock
  equipDic: Record<number, Equip> = {}
  talentDic: Record<number, Talent> = {}
  runeDic: Record<number, OwnRune> = {}
  mingGeDic: Record<number, MingGe> = {}
  fairyDic: Record<number, Fairy> = {}
  fetterDic: Record<number, Fetter> = {}

  constructor(record: Source) {
    this.read(record)
  }

  get equipList(): Equip[] {
    return Object.values(this.equipDic)
  }

  /** Whether other heroes serve it as fetters. */
  get isFetter(): boolean {
    return Object.keys(this.fetterDic).length > 0
  }

  /** Whether it serves another hero as a fetter. */
  get isFetterHero(): boolean {
    return !!this.lock?.fetter
  }

  /** Takes over a whole record. Without an id it is nobody's, and wears nothing. */
  read(record: Source): void {
    const { tid, num = 0, level = 0, grade = 0, skin = 0, _idHex, lock, equip, talent, rune, birthChart, fairy, fetter } = record
    Object.assign(this, { origin: record, num, level, grade, skin })
    this.updateTid(tid)
    if (!_idHex) return
    this.idHex = _idHex
    this.lock = lock
    this.equipDic = wearAll(equip?.equipMap, EquipParser.parseData)
    this.talentDic = Object.fromEntries((talent?.list ?? []).map(t => [t.pos, HeroData.toTalent(t)]))
    this.runeDic = wearAll(rune?.map, RuneBag.toRune)
    this.mingGeDic = wearAll(birthChart?.map, soul => complete<MingGe>(soul, ItemType.MING_GE))
    this.fairyDic = wearAll(fairy?.fairyMap, worn => complete<Fairy>(worn, ItemType.FAIRY))
    this.fetterDic = { ...fetter?.map }
  }

  /** Takes off what it wears; talents and fairies stay. */
  clearExtData(): void {
    this.equipDic = {}
    this.runeDic = {}
    this.mingGeDic = {}
    this.fetterDic = {}
  }

  /** After a fall to fewer stars: talents whose slots are closed again go too. */
  clearStar(): void {
    for (const [pos, id] of GlobalId.TALENT_STARS.entries()) if (this.baseTpl.star < TplMan.getGlobalValue(id)) delete this.talentDic[pos]
    this.clearExtData()
  }

  /** The same hero as it would be with these values. It shares everything else with this one, so nothing else may be changed. */
  as({ tid, ...values }: Partial<Pick<HeroData, 'tid' | 'level' | 'grade'>>): HeroData {
    const hero: HeroData = Object.assign(Object.create(HeroData.prototype), this, values)
    if (tid) hero.updateTid(tid)
    return hero
  }

  /** A hero that gains a star becomes the hero of another row; while the tables don't know that, it stays what it was. */
  updateTid(tid: number): void {
    const baseTpl = TplMan.getTplInfo(TplName.HERO, tid) ?? undefined
    if (TplQuery.isKnown({ type: this.type, tid, baseTpl }) || !this.baseTpl) Object.assign(this, { tid, baseTpl })
  }

  takeOnMingGe(body: Bodies['5.102']): void {
    wear(this.mingGeDic, body.pos, complete(body.birthChart, ItemType.MING_GE))
    tell(GameCmd.HERO_MING_GE_ON, body)
  }

  takeOffMingGe(body: Bodies['5.104']): void {
    delete this.mingGeDic[body.pos]
    tell(GameCmd.HERO_MING_GE_OFF, body)
  }

  takeOnFairy(body: Bodies['5.302']): void {
    wear(this.fairyDic, body.pos, complete(body.fairy, ItemType.FAIRY))
    tell(GameCmd.HERO_FAIRY_ON, body)
  }

  takeOffFairy(body: Bodies['5.304']): void {
    delete this.fairyDic[body.pos]
    tell(GameCmd.HERO_FAIRY_OFF, body)
  }

  levelUpFairy({ heroIdHex, pos, fairy }: Bodies['5.312']): void {
    if (!this.fairyDic[pos!] || !fairy) return
    wear(this.fairyDic, pos!, complete(fairy, ItemType.FAIRY))
    tell(GameCmd.HERO_FAIRY_LEVEL_UP, { heroIdHex: heroIdHex!, pos: pos! })
  }

  takeOnFetter(body: Bodies['5.502']): void {
    this.fetterDic[body.pos] = body.fetter
    tell(GameCmd.HERO_FETTER_ON, body)
  }

  takeOffFetter(body: Bodies['5.504']): void {
    delete this.fetterDic[body.pos]
    tell(GameCmd.HERO_FETTER_OFF, body)
  }

  static toTalent({ tid, pos }: { tid: number; pos: number }): Talent {
    return { tid, pos, tpl: TplMan.getTplInfo(TplName.HERO_TALENT, tid) }
  }
}

/** Puts an item into a slot, in place of the old one. */
export function wear<T extends Item>(slots: Record<number, T>, slot: number, item: T): void {
  if (TplQuery.isKnown(item)) slots[slot] = item
  else delete slots[slot]
}

function wearAll<R, T extends Item>(records: Record<number, R> | undefined, make: (record: R) => T): Record<number, T> {
  const slots: Record<number, T> = {}
  for (const [slot, record] of Object.entries(records ?? {})) wear(slots, Number(slot), make(record))
  return slots
}

/** Makes the client's item of a record, in place. */
function complete<T extends Item>(record: ItemRecord, type: number): T {
  const item = Object.assign(record as Item, { type })
  TplQuery.queryItem(item)
  return item as T
}

function tell(command: SlotCmd, { heroIdHex, pos }: { heroIdHex: string; pos: number }) {
  LogicModule.sendCmd(command, { idHex: heroIdHex, pos })
}
