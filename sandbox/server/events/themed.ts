/*
 * Turns three gathering events into quest lists by way of one factory. Tasks and rewards become
 * rows of the same list and are claimed through the same message; they differ in where their
 * progress comes from. The gathered prop is tied to the run, and its count in the bag is the
 * progress of the rewards.
 */
import { ItemType, type MsgOf, type Quests, TaskEventMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import type { QuestRow } from '../../../src/protocol/tables/offer'
import { themed as tables } from '../../templates/events/themed'
import { goesWith, owned } from '../bag/bag'
import { dailyIn, runOf } from '../offer/calendar'
import { quests } from '../offer/offers'
import type { Feature } from '../Player'
import type { Asked } from '../requests'

interface ThemedRules {
  funcId: number
  /** The prop that is gathered. */
  prop: number
  data: MsgOf<Quests>
  claim: Asked<{ tid: number }>
  /**
   * A `type` of 0 marks a task of the day; other tasks last for the whole run.
   */
  tasks: readonly (QuestRow & { type: number })[]
  rewards: readonly { id: number; num: number; rwd: string }[]
}

/** Something is gathered by tasks of each day and by payments, and brings rewards. With the run it goes. */
function gathering({ funcId, prop, data, claim, tasks, rewards }: ThemedRules): Feature {
  const during = runOf(funcId),
    today = dailyIn(during)
  goesWith(prop, during)
  // Only daily tasks get a period of their own, derived from the run; the other rows carry none
  // and rely on the `during` of the whole list. Rewards are given kind 0, by which `num`
  // recognises them.
  return quests({
    funcId,
    data,
    claim,
    rows: [...tasks.map(task => (task.type ? task : { ...task, during: today })), ...rewards.map(reward => ({ ...reward, kind: 0 }))],
    during,
    // For a reward this is the number of props owned: with 30 in the bag, a row asking for 50
    // stands at 30. Undefined for a task leaves the counting to `quests`.
    num: ({ role }, { kind }) => (kind ? undefined : owned(role, ItemType.PROP, prop)),
  })
}

/** Brocade bags, wonderland, merit book. */
export const themed: Feature[] = [
  gathering({
    funcId: FuncId.ACT_JNZM,
    prop: 100219,
    data: TaskEventMsg.JNZM_DATA_REC,
    claim: TaskEventMsg.JNZM_GET_RWD_REQ,
    tasks: tables.ACT_JNZM_TASK,
    rewards: tables.ACT_JNZM_RWD,
  }),
  gathering({
    funcId: FuncId.ACT_YYXJ,
    prop: 100220,
    data: TaskEventMsg.YYXJ_DATA_REC,
    claim: TaskEventMsg.YYXJ_GET_RWD_REQ,
    tasks: tables.ACT_YYXJ_TASK,
    rewards: tables.ACT_YYXJ_RWD,
  }),
  gathering({
    funcId: FuncId.ACT_GLB,
    prop: 100222,
    data: TaskEventMsg.GLB_DATA_REC,
    claim: TaskEventMsg.GLB_GET_RWD_REQ,
    tasks: tables.ACT_GLB_TASK,
    rewards: tables.ACT_GLB_RWD,
  }),
]
