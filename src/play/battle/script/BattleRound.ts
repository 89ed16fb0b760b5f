import type { ActionEntry } from '../../../protocol'
import { type BattleAction, readAction } from './BattleAction'

/** A round of a fight. */
export class BattleRound {
  /** Its steps in their order. */
  readonly actionList: BattleAction[]

  constructor(actions: ActionEntry[]) {
    this.actionList = actions.map(readAction)
  }

  getAct(index: number): BattleAction {
    return this.actionList[index]
  }
}
