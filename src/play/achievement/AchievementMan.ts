import { ActivityPoints } from '../../frame/data/ActivityPoints'
import type { Hears } from '../../frame/DataMan'
import { TaskMsg } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** The book of daily and weekly tasks, achievements and challenges. */
export class AchievementMan extends LaterMan {
  protected override hears(): Hears {
    return {
      [TaskMsg.TASK_ITEM_REC]: ({ funcId, item }) => this.data.task.updateItem(funcId, [item]),
      [TaskMsg.TASK_ACTIVE_REC]: ({ active }) => (ActivityPoints.active = active),
      [TaskMsg.TASK_WEEKACTIVE_REC]: ({ active }) => (ActivityPoints.weekActive = active),
    }
  }
}
