import { isDeepStrictEqual } from 'node:util'
import {
  BagMsg,
  type ItemCount,
  type ItemRecord,
  ItemType,
  MasterMsg,
  type MsgId,
  type PropRecord,
  SystemMsg,
  type Wallet,
  walletFields,
} from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import type { TplKey } from '../../../src/protocol/tables'
import { common } from '../../templates/common'
import { Kind as Counted } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { now } from '../clock'
import type { During } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { newRune } from './runeRoll'
import { keep, newId, type Role } from '../Store'

interface Kind {
  /** Names all there are. */
  table: TplKey
  /** The messages that carry all entries and new ones. */
  all: MsgId
  added: MsgId
  /** What a new entry has besides its id and count. */
  more?: (tid: number) => object
  /** Whether every piece is an entry of its own. */
  single?: (tid: number) => boolean
}

/** What a hero has who has just joined. */
export const newHero = () => ({
  level: 1,
  grade: 0,
  skin: 0,
  lock: { manual: false, heroReplace: false, limitChange: false, fetter: false },
  equip: { equipMap: {} },
  talent: { list: [] },
  rune: { map: {} },
  birthChart: { map: {} },
})

const kinds: Record<number, Kind> = {
  [ItemType.HERO]: { table: 'HERO', all: BagMsg.HERO_INIT_REC, added: BagMsg.HERO_NEW_REC, more: newHero, single: () => true },
  [ItemType.EQUIP]: { table: 'EQUIP', all: BagMsg.EQUIP_INIT_REC, added: BagMsg.EQUIP_NEW_REC, more: () => ({ campMark: 0 }) },
  [ItemType.PROP]: { table: 'PROP', all: BagMsg.PROP_INIT_REC, added: BagMsg.PROP_NEW_REC },
  [ItemType.FRAGMENT]: { table: 'FRAGMENT', all: BagMsg.FRAGMENT_INIT_REC, added: BagMsg.FRAGMENT_NEW_REC },
  [ItemType.RUNE]: {
    table: 'RUNE',
    all: BagMsg.RUNE_INIT_REC,
    added: BagMsg.RUNE_NEW_REC,
    more: newRune,
    single: tid => !rowOf('RUNE', tid)!.isFood,
  },
  [ItemType.MING_GE]: {
    table: 'MING_GE',
    all: BagMsg.MING_GE_INIT_REC,
    added: BagMsg.MING_GE_NEW_REC,
    single: tid => rowOf('MING_GE', tid)!.type > 0,
  },
  [ItemType.FAIRY]: { table: 'FAIRY', all: BagMsg.FAIRY_INIT_REC, added: BagMsg.FAIRY_NEW_REC, single: () => true },
  [ItemType.FAIRYFRAG]: { table: 'FAIRY_FRAGMENT', all: BagMsg.FAIRYFRAG_INIT_REC, added: BagMsg.FAIRYFRAG_NEW_REC },
}

const bagOf = keep('bag', () => ({
  wallet: Object.fromEntries(Object.values(walletFields).map(field => [field, 0])) as unknown as Wallet,
  items: {} as Record<number, ItemRecord[]>,
  capacity: 100,
  expandTimes: 0,
}))

/** What a role owns of a kind. */
export const itemsOf = (role: Role, type: number): ItemRecord[] => (bagOf(role).items[type] ??= [])

/** Whether one more hero finds a place. Who draws several may go beyond it once; what is given always comes. */
export const hasRoom = (role: Role) => itemsOf(role, ItemType.HERO).length < bagOf(role).capacity
export const NO_ROOM = '英雄位置已满，请扩充位置或献祭英雄'

export function owned(role: Role, type: number, tid: number): number {
  if (type === ItemType.WEALTH) return bagOf(role).wallet[walletFields[tid]] ?? 0
  return itemsOf(role, type).reduce((sum, item) => sum + (item.tid === tid ? item.num : 0), 0)
}

const M1 = 1
/** The player's experience is told among the currencies, but the wallet doesn't hold it. */
const EXP = 3

/** Whether a request may ask for so many: nobody owns a thousand million of anything, and item strings can't hold what that would cost. */
export const isCount = (num: number) => num > 0 && num < 1e9

/** Gives the player what an item string names. `look`: what these pieces have and others of their kind don't, such as an end. */
export function gain(player: Player, items: string, look?: object) {
  for (const { type, tid, num } of parse(items))
    if (type === ItemType.WEALTH && tid === EXP) player.changed('exp', num)
    else if (type === ItemType.WEALTH) setWealth(player, tid, owned(player.role, type, tid) + num)
    else add(player, type, tid, num, look)
}

/** Takes what an item string names: all of it, or nothing when something is short. */
export function pay(player: Player, cost: string): boolean {
  const items = parse(cost)
  const short = items.find(({ type, tid, num }) => owned(player.role, type, tid) < num)
  if (short) player.send(SystemMsg.SHORTAGE_REC, short)
  else
    for (const { type, tid, num } of items) {
      take(player, type, tid, num)
      if (type === ItemType.WEALTH && tid === M1) player.changed('counted', { kind: Counted.SPENT, num })
    }
  return !short
}

/** The entries of an item string; an item named twice counts once, with both counts. */
export function parse(items: string) {
  const sums = new Map<string, number>()
  for (const entry of items.split('#').filter(Boolean)) {
    const [, item, num] = /^(\d+:\d+):(\d+)$/.exec(entry) ?? []
    if (!item) throw new Error(`"${entry}" is no item`)
    sums.set(item, (sums.get(item) ?? 0) + Number(num))
  }
  return [...sums].flatMap(([item, num]) => (num ? { type: Number(item.split(':')[0]), tid: Number(item.split(':')[1]), num } : []))
}

/** The item string of such entries. */
export const itemString = (items: ItemCount[]) => items.map(({ type, tid, num }) => `${type}:${tid}:${num}`).join('#')

/** An item string as often as that. Each item then stands in it once. */
export const times = (items: string, count: number) => itemString(parse(items).map(item => ({ ...item, num: item.num * count })))

function setWealth(player: Player, tid: number, num: number) {
  const { wallet } = bagOf(player.role)
  if (!walletFields[tid]) throw new Error(`the wallet does not hold currency ${tid}`)
  wallet[walletFields[tid]] = num
  player.send(MasterMsg.WALLET_REC, { data: wallet })
}

/** Props that are worth something in an event alone, and when that goes on. */
const ofEvents = new Map<number, During>()
/** Lets what a player has of a prop go with the run of its event. */
export const goesWith = (tid: number, during: During) => void ofEvents.set(tid, during)

/** An item string without what is worth nothing after an event. */
export const lasting = (items: string) => itemString(parse(items).filter(({ type, tid }) => type !== ItemType.PROP || !ofEvents.has(tid)))

/** The player as he would be with these props besides: to reckon with, for what happens to him is lost. */
export function holding(player: Player, items: string): Player {
  const bag = bagOf(player.role),
    props = [...itemsOf(player.role, ItemType.PROP), ...parse(items).filter(({ type }) => type === ItemType.PROP)],
    kept = { ...player.role.kept, bag: { ...bag, items: { ...bag.items, [ItemType.PROP]: props } } }
  return Object.assign(Object.create(player), { role: { ...player.role, kept } })
}

const lookOf = ({ role }: Player, type: number, tid: number) => {
  const during = type === ItemType.PROP && ofEvents.get(tid)
  return during ? { expireTime: during(role)?.end ?? now() } : {}
}

function add(player: Player, type: number, tid: number, num: number, look: object = lookOf(player, type, tid)) {
  const { table, added, more, single } = kinds[type]
  // who only stands for any hero of a star is nobody
  if (!(type === ItemType.HERO ? rowOf('HERO', tid)?.protoId : rowOf(table, tid))) throw new Error(`没有物品 ${type}:${tid}`)
  const make = (num: number): ItemRecord => ({ _idHex: newId(), tid, num, ...more?.(tid), ...look })
  if (!single?.(tid)) return putBack(player, type, make(num))
  const list = Array.from({ length: num }, () => make(1))
  itemsOf(player.role, type).push(...list)
  player.send(added, { list } as never)
  if (type === ItemType.HERO) player.changed('heroes')
}

/** Takes so many units of an entry. */
export function spend(player: Player, type: number, idHex: string, num: number) {
  const item = itemsOf(player.role, type).find(({ _idHex }) => _idHex === idHex)!
  setNum(player, type, item, item.num - num)
}

/** Takes one unit out of the bag, as a record of its own. */
export function takeOut<T extends ItemRecord>(player: Player, type: number, idHex: string): T | undefined {
  const item = itemsOf(player.role, type).find(({ _idHex }) => _idHex === idHex) as T | undefined
  if (!item) return
  const unit = { ...item, _idHex: item.num > 1 ? newId() : idHex, num: 1 }
  setNum(player, type, item, item.num - 1)
  return unit
}

/** Puts such a unit back, to those like it, and answers where it lies. */
export function putBack(player: Player, type: number, unit: ItemRecord): ItemRecord {
  const { _idHex, num, ...look } = unit,
    alike = kinds[type].single?.(unit.tid)
      ? undefined
      : itemsOf(player.role, type).find(item => isDeepStrictEqual({ ...item, _idHex: 0, num: 0 }, { ...look, _idHex: 0, num: 0 }))
  if (alike) setNum(player, type, alike, alike.num + num)
  else itemsOf(player.role, type).push(unit)
  if (!alike) player.send(kinds[type].added, { list: [unit] } as never)
  return alike ?? unit
}

function take(player: Player, type: number, tid: number, num: number) {
  if (type === ItemType.WEALTH) return setWealth(player, tid, owned(player.role, type, tid) - num)
  const stacks = itemsOf(player.role, type).filter(item => item.tid === tid)
  for (const item of stacks.sort((a, b) => endOf(a) - endOf(b))) {
    const part = Math.min(num, item.num)
    num -= part
    if (part) setNum(player, type, item, item.num - part)
  }
}

/** What runs out is used up first. */
const endOf = ({ expireTime }: PropRecord) => expireTime || Number.MAX_SAFE_INTEGER

/** Takes away the props whose time is up. */
export function dropExpired(player: Player) {
  const gone = itemsOf(player.role, ItemType.PROP).filter(prop => endOf(prop) <= now())
  if (gone.length) discard(player, ItemType.PROP, gone)
}

function setNum(player: Player, type: number, item: ItemRecord, num: number) {
  item.num = num
  if (num) player.send(BagMsg.CHANGE_NUM_REC, { type, changes: [{ _idHex: item._idHex, num }] })
  else discard(player, type, [item])
}

/** Takes whole entries from the player. */
export function discard(player: Player, type: number, gone: ItemRecord[]) {
  const items = itemsOf(player.role, type)
  for (const item of gone) items.splice(items.indexOf(item), 1)
  player.send(BagMsg.DELETE_REC, { type, _idHexList: gone.map(({ _idHex }) => _idHex) })
  if (type === ItemType.HERO) player.changed('heroes')
}

const slotRules = [GlobalId.HERO_SLOT_PRICE, GlobalId.HERO_SLOT_PRICE_STEP, GlobalId.HERO_SLOT_TIMES, GlobalId.HERO_SLOT_NUM]

/** How testers write items. */
export const ITEMS = '类型:编号:数量，多项以#相连。货币的类型为0，如 0:1:500 为500元宝'

export const bag: Feature = {
  enter(player) {
    dropExpired(player)
    const { wallet, capacity, expandTimes } = bagOf(player.role)
    player.send(MasterMsg.WALLET_REC, { data: wallet })
    player.send(BagMsg.CAPACITY_REC, { type: ItemType.HERO, capacity, expandTimes })
    for (const type in kinds) player.send(kinds[type].all, { data: itemsOf(player.role, Number(type)) } as never)
    player.changed('heroes')
  },
  answers: {
    [BagMsg.ADD_CAPACITY_REQ](player, { type }) {
      const kept = bagOf(player.role),
        [first, step, times, slots] = slotRules.map(id => Number(common.GLOBAL.find(row => row.id === id)!.value))
      if (type !== ItemType.HERO || !pay(player, `0:1:${first + step * Math.floor(kept.expandTimes / times)}`)) return
      kept.expandTimes++
      kept.capacity += slots
      player.send(BagMsg.CAPACITY_REC, { type, capacity: kept.capacity, expandTimes: kept.expandTimes })
    },
  },
}
