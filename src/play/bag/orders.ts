/** How the bag lists what is in it: the first question that tells two items apart decides, and where none does they stay as they are. */
import type { Fairy, FairyFrag, Fragment, MingGe, Prop } from '../../frame/data/Bag'
import type { OwnRune } from '../../frame/data/RuneBag'
import type { Equip } from '../../frame/util/EquipParser'
import { ItemType } from '../../protocol'
import { isReady } from './BagCell'

/**
 * Below 0 puts `a` first, above 0 puts `b` first, and 0 leaves it to the next question.
 */
type Order<T> = (a: T, b: T) => number
type Key<T> = (item: T) => number | boolean

/**
 * Booleans count as 0 and 1, so false comes first here and true comes first in `falling`.
 */
const rising =
  <T>(key: Key<T>): Order<T> =>
  (a, b) =>
    Number(key(a)) - Number(key(b))
const falling =
  <T>(key: Key<T>): Order<T> =>
  (a, b) =>
    Number(key(b)) - Number(key(a))
/**
 * The first answer other than 0 stays, and the orders after it aren't called: between props with
 * `canUse` 1 and 0 the type is not looked at.
 */
const by =
  <T>(...orders: Order<T>[]): Order<T> =>
  (a, b) =>
    orders.reduce((order, next) => order || next(a, b), 0)
/**
 * Never answers 0, so it has to be the last question.
 */
const byId: Order<{ _idHex: string }> = (a, b) => (a._idHex < b._idHex ? -1 : 1)

export const propSort = by<Prop>(
  falling(({ baseTpl }) => baseTpl.canUse),
  rising(({ baseTpl }) => baseTpl.type),
  falling(({ baseTpl }) => baseTpl.quality),
  falling(({ tid }) => tid),
)

const unmarked = by<Equip>(
  falling(({ baseTpl }) => baseTpl.quality),
  rising(({ baseTpl }) => baseTpl.type),
  falling(({ baseTpl }) => baseTpl.star),
  falling(({ tid }) => tid),
)
/**
 * By the third question both have a mark or neither has, so looking at `a` is enough. Marks rise:
 * 1 comes before 3.
 */
export const equipSort = by<Equip>(
  falling(({ baseTpl }) => !!baseTpl.isRefine),
  falling(({ campMark }) => !!campMark),
  (a, b) => (a.campMark ? a.campMark - b.campMark : unmarked(a, b)),
)

/** Any camp comes after all camps. */
const ANY = 6
/**
 * Camp 0 counts as 6 and so comes after camp 5.
 */
export const fragSort = by<Fragment>(
  falling(isReady),
  falling(({ fragTpl }) => fragTpl.star),
  rising(({ fragTpl }) => fragTpl.camp || ANY),
  falling(({ tid }) => tid),
)

export const runeSort = by<OwnRune>(
  falling(({ tid }) => tid),
  byId,
)

/**
 * A missing level counts as 0, so level 3 comes before it.
 */
export const mingGeSort = by<MingGe>(
  falling(({ baseTpl }) => baseTpl.power),
  falling(({ baseTpl }) => baseTpl.quality),
  rising(({ tid }) => tid),
  falling(({ level = 0 }) => level),
  byId,
)

const fairies = by<Fairy>(
  rising(({ baseTpl }) => baseTpl.protoId),
  falling(({ baseTpl }) => baseTpl.level),
)
const fragments = by<FairyFrag>(
  falling(isReady),
  rising(({ tid }) => tid),
)
/**
 * The second question is asked only between equal types, so the type of `a` decides for both.
 */
export const fairySort = by<Fairy | FairyFrag>(
  rising(({ type }) => type),
  (a, b) => (a.type === ItemType.FAIRY ? fairies(a as Fairy, b as Fairy) : fragments(a as FairyFrag, b as FairyFrag)),
)
