import { TplMan } from '../../frame/tpl/TplMan'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'

/** The towers, by the functions of their fights. */
export const towers: Record<number, string> = {
  [FuncId.TOWER]: '玲珑塔',
  [FuncId.TOWER_REN]: '人族塔',
  [FuncId.TOWER_XIAN]: '仙族塔',
  [FuncId.TOWER_YAO]: '妖族塔',
  [FuncId.TOWER_SHEN]: '神族塔',
  [FuncId.TOWER_MO]: '魔族塔',
}
/** Names of fights; all others are called like their function. */
const names: Record<number, string> = {
  [FuncId.ADVENTURE]: '剧情副本',
  [FuncId.DAILY_FB]: '日常副本',
  [FuncId.EXPEDITION]: '昆仑秘境',
  [FuncId.TOTEM_FB]: '图腾圣殿',
  ...towers,
  [FuncId.MING_GE_FB]: '山海经',
  [FuncId.SAINT]: '搜神纪',
  [FuncId.WORLD_BOSS]: '世界BOSS',
  [FuncId.MAZE]: '天界迷宫',
  [FuncId.SKYBATTLE]: '天梯争霸',
  [FuncId.ZONE_BOSS]: '全服BOSS',
}

/** What was fought, for the results. */
export function fightTitle(funcId: number): string {
  const trial = TplMan.getTplInfo(TplName.RECK_LESS_TASK_BASE, null, { funId: funcId })?.at(-1)
  return `当前战斗：${names[funcId] ?? trial?.name ?? TplMan.getTplInfo(TplName.FUNC_OPEN, funcId)?.name ?? ''}`
}
