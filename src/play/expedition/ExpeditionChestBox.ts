/*
 * Joins a level to its chest on the screen: `updateState` keeps the state and shows it, and a tap
 * passes it to `tapChest` with the level's reward and the request that claims it.
 */
import { LogicModule } from '../../frame/LogicModule'
import { ExpeditionMsg } from '../../protocol'
import type { Chest } from '../common/Chest'
import { Managers } from '../Managers'
import { tapChest } from '../trial/tapChest'

/** The chest of a level: out of reach (0), to be claimed (1) or claimed (2). */
export class ExpeditionChestBox {
  private state = 0

  constructor(
    readonly level: number,
    private readonly box: Chest,
  ) {
    box.on('click', this, this.tap)
  }

  updateState(state: number): void {
    this.state = state
    this.box.dataSource = state
  }

  private tap() {
    // A level without a row ignores the tap.
    const row = Managers.expeditionMan.rowOf(this.level)
    if (row) tapChest(this.state, row.chest, () => LogicModule.sendMsg(ExpeditionMsg.GET_CHEST_REQ, { id: row.id }))
  }
}
