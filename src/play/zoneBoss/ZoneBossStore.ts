import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Bodies } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { Tries } from '../floors/Tries'

/** The boss of the whole server; both records are missing until the server has told them. */
export const ZoneBossStore = {
  activity: undefined as Bodies['1016.1']['data'] | undefined,
  fb: undefined as Bodies['1016.2']['data'] | undefined,
  tries: new Tries(FuncId.ZONE_BOSS),

  /** The level of the bonus on attack, 0 when its hour is over. */
  get buff(): number {
    const { buff = 0, buffTime = 0 } = ZoneBossStore.activity ?? {}
    return buffTime > TimeUtil.getTimeStamp() ? buff : 0
  },

  /** The chests along the bar, with their states as `Chest` has them. */
  get chests() {
    const { hp = 1, chests = [] } = ZoneBossStore.fb ?? {}
    return (TplMan.getTplInfo(TplName.QUANFU_BOSS_HP_RWD) ?? []).map((row, i) => ({
      ...row,
      state: chests.includes(i) ? 2 : hp * 100 > row.hp ? 0 : 1,
    }))
  },

  /** Today's boss can still be fought, or has left a chest. */
  get isWaiting(): boolean {
    const { fb, tries, chests } = ZoneBossStore
    return !!fb && ((fb.hp > 0 && tries.left > 0) || chests.some(({ state }) => state === 1))
  },
}
