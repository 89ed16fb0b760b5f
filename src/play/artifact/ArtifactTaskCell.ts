/*
 * Shows one unlock task as under way, claimable or claimed, and offers the button that fits. The
 * table row is looked up from the task id at each access, so the click handlers, wired once, act
 * on the task that the cell holds at that moment.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TaskMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { papers } from '../../ui/pieces'
import { GameAction } from '../action/GameAction'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { ArtifactStore } from './ArtifactStore'

/** A task that unlocks an artifact, with its reward; it gets the task's id. */
export class ArtifactTaskCell extends BaseCell<string> {
  override built(): void {
    this.part('btnGet')!.on('click', this, () =>
      LogicModule.sendMsg(TaskMsg.TASK_ONE_GET, { funcId: FuncId.ARTIFACT, taskId: Number(this.dataSource) }),
    )
    this.part('btnGo')!.on('click', this, () => GameAction.leaveFor(this.row.actionId))
  }

  protected override fill(id: string): void {
    const { info, num, rwd } = this.row,
      taskId = Number(id),
      now = GameData.getIns().task.taskData[FuncId.ARTIFACT]?.find(({ tid }) => tid === taskId)?.num ?? 0,
      isClaimed = ArtifactStore.isClaimed(taskId),
      canClaim = ArtifactStore.canClaim(taskId)
    GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), this.part('prizeGrid')!)
    // At most one of the two flags is set, because a claimed task no longer counts as claimable.
    this.set('paper', { skin: papers[isClaimed ? 2 : canClaim ? 1 : 0] })
    // Progress is capped at the goal, so 30 of 25 reads 25/25.
    this.set('info', { text: `${info}(${Math.min(now, num)}/${num})` })
    this.set('okTag', { visible: isClaimed })
    this.set('btnGet', { visible: canClaim })
    this.set('dot', { visible: canClaim })
    // Together with okTag and btnGet this leaves exactly one of the three visible.
    this.set('btnGo', { visible: !isClaimed && !canClaim })
  }

  private get row() {
    return TplMan.getTplInfo(TplName.TASK_DATA, this.dataSource)!
  }
}
