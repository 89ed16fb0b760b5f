import { ActivityPoints } from '../../frame/data/ActivityPoints'
import { type MsgId, type Received, TaskMsg } from '../../protocol'
import { LaterMan } from '../LaterMan'

const messages = [TaskMsg.TASK_ITEM_REC, TaskMsg.TASK_ACTIVE_REC, TaskMsg.TASK_WEEKACTIVE_REC] as const

/** The book of daily and weekly tasks, achievements and challenges. */
export class AchievementMan extends LaterMan {
  protected override getMsgs(): MsgId[] {
    return [...messages]
  }

  protected override exeMsg(...[body, id]: Received<(typeof messages)[number]>) {
    if (id === TaskMsg.TASK_ITEM_REC) this.data.task.updateItem(body.funcId, [body.item])
    else if (id === TaskMsg.TASK_ACTIVE_REC) ActivityPoints.active = body.active
    else ActivityPoints.weekActive = body.active
  }
}
