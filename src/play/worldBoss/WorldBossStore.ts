import { TplMan } from '../../frame/tpl/TplMan'
import type { Bodies } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { Tries } from '../floors/Tries'

/** What its levels pay and the exchange takes, as an item string. */
export const TOKEN = '3:100066:0'

/** The world boss; the activity is missing until the server has told it. */
export const WorldBossStore = {
  activity: undefined as Bodies['1012.1']['data'] | undefined,
  /** The highest level that was felled in this week. */
  best: 0,
  tries: new Tries(FuncId.WORLD_BOSS),

  get levels(): Row<'WORLD_BOOS_LEVEL'>[] {
    return TplMan.getTplInfo(TplName.WORLD_BOOS_LEVEL) ?? []
  },

  /** What so much damage does in a fight: how many levels fall, and what is then left of the next one, from 0 to 1. */
  stateAt(hurt: number): { felled: number; hp: number } {
    const steps = WorldBossStore.levels.map(level => level.hurt),
      felled = steps.filter(step => step <= hurt).length,
      from = steps[felled - 1] ?? 0
    return { felled, hp: felled < steps.length ? 1 - (Math.max(0, hurt) - from) / (steps[felled] - from) : 0 }
  },

  /** The prizes of a level, as an item string. */
  prizeOf: (prizeGroup: number): string =>
    (TplMan.getTplInfo(TplName.WORLD_BOOS_PRIZE, null, { group: prizeGroup }) ?? []).map(({ rwd }) => rwd).join('#'),
}
