import { Managers } from '../../Managers'
import type { BattleBuff } from '../script/BattleBuff'

/** Buffs of one template that a hero holds. */
export type BuffGroup = BattleBuff[]

/** What a hero of the fight holds now and players may see, by template. */
export const groupsOf = (pid: number): BuffGroup[] =>
  Object.values(Managers.battleMan.getActor(pid)?.getBuffDic() ?? {}).filter(([{ tpl }]) => tpl?.show)
