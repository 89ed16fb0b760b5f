import { GameData } from '../../../frame/GameData'
import { GameCmd } from '../../../frame/GameCmd'
import { LogicModule } from '../../../frame/LogicModule'
import { TplMan } from '../../../frame/tpl/TplMan'
import { type Attr, type AttrMap, AttrType } from '../../../frame/util/AttrType'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import type { Totem } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { heroChecks } from '../heroChecks'
import { heroLocks } from '../heroLocks'

export type TotemData = Totem & { baseTpl: Row<'TOTEM'> }

export const nameOf = (tid: number) => TplMan.getTplInfo(TplName.TOTEM, tid)?.name ?? ''

/** The player's totems, one a camp. */
export const TotemStore = {
  totems: {} as Record<number, TotemData>,

  setData(totems: Totem[]): void {
    TotemStore.totems = Object.fromEntries(totems.flatMap(totem => read(totem) ?? []).map(totem => [totem.tid, totem]))
    LogicModule.sendCmd(GameCmd.TOTEM_INIT)
  },

  updateTotemData(totem: Totem): void {
    if (TotemStore.totems[totem.tid]) Object.assign(TotemStore.totems[totem.tid], totem)
    LogicModule.sendCmd(GameCmd.TOTEM_CHANGE)
  },

  getTotemData: (tid: number): TotemData | undefined => TotemStore.totems[tid],
  getLevelTpl: ({ tid, level }: Totem): Row<'TOTEM_LEVEL'> | undefined => TplMan.getTplInfo(TplName.TOTEM_LEVEL, tid)?.[level],
  getGradeTpl: (tid: number, grade: number): Row<'TOTEM_GRADE'> | undefined => TplMan.getTplInfo(TplName.TOTEM_GRADE, tid)?.[grade],

  /** What all injections together give. */
  getLevelAttr(totem: Totem): Attr[] {
    const attrs = AttrType.splitStr2Arr(TotemStore.getLevelTpl(totem)?.attr),
      each = TotemStore.getInjectAttr(totem)
    AttrType.mergeArr2Arr(
      attrs,
      each.map(({ type, value }) => ({ type, value: value * totem.injectNum })),
    )
    return attrs
  },

  /** What one injection gives at the present level. */
  getInjectAttr: (totem: Totem): Attr[] => AttrType.splitStr2Arr(TotemStore.getLevelTpl(totem)?.onceAttr),

  /** Of the level and the grade. */
  getTotalAttr(totem: Totem): AttrMap {
    const attrs = AttrType.splitStr2Dic(TotemStore.getGradeTpl(totem.tid, totem.grade)?.attr)
    AttrType.mergeArr2Dic(attrs, TotemStore.getLevelAttr(totem))
    return attrs
  },

  /** What heroes of a camp gain by its totem: by the player's own, or by that of a given list. */
  getTotalAttrById(camp: number, others: Totem[] | null = null): AttrMap {
    const totem = others ? others.find(({ tid }) => tid === camp) : TotemStore.totems[camp]
    return totem ? TotemStore.getTotalAttr(totem) : {}
  },

  checkDot: (tid: number): boolean => TotemStore.checkLevelDot(tid) || TotemStore.checkGradeDot(tid),

  /** Whether an injection can be paid that still does something. */
  checkLevelDot(tid: number): boolean {
    const totem = TotemStore.totems[tid],
      row = totem && TotemStore.getLevelTpl(totem)
    return !!row && !TotemStore.isFull(totem) && ItemUtil.checkEnough(row.costItem) && ItemUtil.checkEnough(row.costM0)
  },

  /** Whether the next grade can be paid, with heroes that nothing holds. */
  checkGradeDot(tid: number): boolean {
    const totem = TotemStore.totems[tid],
      row = totem && TotemStore.getGradeTpl(tid, totem.grade)
    if (!row || totem.grade >= totem.baseTpl.maxGrade || totem.level < row.needLevel || !ItemUtil.checkEnough(row.costItem)) return false
    const { tid: wanted, num } = ItemUtil.parseItemStr(row.costHero),
      { list } = GameData.getIns().bag.hero
    return heroChecks.getTargetHeroArr(wanted, list).filter(hero => !heroLocks.checkLock(hero)).length >= num
  },

  /** At its last level, with all injections made. */
  isFull: (totem: TotemData): boolean =>
    totem.level >= totem.baseTpl.maxLevel && totem.injectNum >= (TotemStore.getLevelTpl(totem)?.needTimes ?? 0),
}

/** A totem that the tables don't know is left out. */
function read(totem: Totem): TotemData | undefined {
  const baseTpl = TplMan.getTplInfo(TplName.TOTEM, totem.tid)
  return baseTpl ? { ...totem, baseTpl } : undefined
}
